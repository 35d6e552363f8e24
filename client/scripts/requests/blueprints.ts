/*
 * Describes the requests for blueprints and their logos as data, from the designers' settings to
 * the lists and the making of new ones. Lists and settings are marked as not cached. The three
 * lists of logos differ only in their address and share one reader, so a change to that reader
 * affects them all.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/blueprints"));

/**
 * The ampersand stands inside the brackets with the group, so an empty or absent group takes it
 * away too and the address ends in ?page=1. For blueprints.logo.create, data is the name of a
 * single option instead of a map from fields to options.
 */
export const blueprints = {
  "blueprints.create": {
    url: "/blueprints/create.json",
    method: "POST",
    data: { blueprint: "blueprint" },
    required: ["blueprint"],
    invalidate: ["blueprints.list"],
    after: { header: "quiet" },
  },
  "blueprints.duplicate": {
    url: "/blueprints/duplicate.json",
    method: "POST",
    data: { blueprintId: "blueprintId" },
    required: ["blueprintId"],
    after: { header: "quiet" },
  },
  "blueprints.get_config": {
    url: "/blueprints/get_config.json",
    cache: false,
    reply: replies("designerConfig"),
  },
  "blueprints.list": {
    url: "/blueprints/list.json?page={page=1}",
    cache: false,
    reply: replies("blueprints"),
  },
  "blueprints.logo.list": {
    url: "/blueprints/logo/list.json?[group={group!}&]page={page=1}",
    cache: false,
    reply: replies("logotypes"),
  },
  "blueprints.logo.moderation_list": {
    url: "/blueprints/logo/moderation_list.json?[group={group!}&]page={page=1}",
    cache: false,
    reply: replies("logotypes"),
  },
  "blueprints.logo.user_list": {
    url: "/blueprints/logo/user_list.json?[group={group!}&]page={page=1}",
    cache: false,
    reply: replies("logotypes"),
  },
  "blueprints.logo.check_code": {
    url: "/blueprints/logo/check_code.json",
    method: "POST",
    isRepeatable: true,
    data: { logo_id: "logoId", code: "code" },
    required: ["logoId", "code"],
    reply: replies("codeCheck"),
  },
  "blueprints.logo.create": {
    url: "/blueprints/logo/create.json",
    method: "POST",
    data: "logo",
    required: ["logo"],
  },
  "blueprints.logo.get_config": {
    url: "/blueprints/logo/get_config.json",
    cache: false,
    reply: replies("logotypeConfig"),
  },
} as const satisfies Record<string, RequestDescription>;
