/*
 * Answers requests about designing blueprints and about logotypes for them. What the client sends
 * is first brought into a known shape, then passed to inventions or logotypes in the world, which
 * hold the state. Lists are filtered first and cut into pages after that, so that the word on a
 * next page fits the chosen group.
 */
import { byKey, number, partsOf, record, text as textIn } from "../../client/scripts/requests/read";
import type {
  DesignerConfig,
  Logotype as LogotypeReply,
} from "../../client/scripts/requests/replies/blueprints";
import type { Received } from "../http/read-form";
import { named } from "../words/said";
import { designerConfig } from "../world/inventions";
import {
  commissionOf,
  type Logotype,
  logotypeGroups,
  logotypeRules,
  logotypeStatus,
} from "../world/logotypes";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type Answers, inSeconds, money, text, whole } from "./answer";
import { itemTypeReply } from "./inventory";
import { pageOf } from "./page";

const entriesPerPage = 8;

/**
 * The shape of a design. Properties have two levels, property and then resource id with its
 * amount; a base parameter may be null, as for one that is left unset.
 */
const order = record({
  type: textIn,
  class: textIn,
  properties: byKey(byKey(number)),
  base_parameters: byKey((sent) => (sent === null ? null : number(sent))),
  title: textIn,
  description: textIn,
  logo_id: number,
  logo_code: textIn,
});

function orderIn(sent: Received | undefined) {
  try {
    // Broken JSON and JSON of the wrong shape both end in the catch, so the player gets an
    // ordinary refusal and not a failure of the server.
    return order(JSON.parse(text(sent)));
  } catch {
    throw new Refusal();
  }
}

export const laboratory: Answers = {
  "blueprints.list"({ page }, player) {
    const own = player.world.inventions.of(player);
    const { items, nextPage } = pageOf(own, page, entriesPerPage);
    return {
      list: items.map(({ id, name, price, resources, product }) => ({
        id,
        name,
        price,
        resourcesTotal: resources,
        prodItemType: itemTypeReply(product),
      })),
      has_next: nextPage,
    };
  },

  "blueprints.get_config": (_, player) => configFor(player),

  "blueprints.create"({ blueprint }, player) {
    // The order is read before invent is called, so a malformed one can't cost anything.
    player.world.inventions.invent(player, orderIn(blueprint));
    return {};
  },

  "blueprints.duplicate"({ blueprintId }, player) {
    player.world.inventions.duplicate(whole(blueprintId), player);
    return {};
  },

  "blueprints.logo.get_config": (_, { locale }) => ({
    categories: mapped(logotypeGroups, (group) => named(group, locale)),
    min_price: logotypeRules.minPrice,
    comission: logotypeRules.commission,
    create_price: logotypeRules.creation.amount,
    create_currency: 1,
    create_max_quantity: 0,
  }),

  "blueprints.logo.list": ({ group, page }, { world }) =>
    pageOfLogotypes(inGroup(world.logotypes.onOffer, group), page),

  "blueprints.logo.user_list"({ group, page }, player) {
    // The author's list holds every status, while the public list takes only what is on offer. It
    // is reversed below, so the last entries come first.
    const own = player.world.logotypes.all.filter(({ author }) => author === player);
    const { list, has_next } = pageOfLogotypes(inGroup(own.toReversed(), group), page);
    // The common reply tells only whether there is a code. The author may see it, so it is put
    // back here by id; an empty code becomes undefined and drops out of the JSON.
    const codes = new Map(own.map(({ id, code }) => [id, code]));
    return {
      list: list.map((one) => ({ ...one, code: codes.get(one.id) || undefined })),
      has_next,
    };
  },

  "blueprints.logo.moderation_list": ({ group, page }, { world }) =>
    pageOfLogotypes(
      inGroup(
        world.logotypes.all.filter(({ status }) => status === logotypeStatus.onModeration),
        group,
      ),
      page,
    ),

  "blueprints.logo.check_code": ({ logoId, code }, { world }) => ({
    status: world.logotypes.opens(whole(logoId), text(code)),
  }),

  "blueprints.logo.create"({ logo }, player) {
    const { image, category, price, quantity, code } = partsOf(logo);
    const file = textIn(image);
    // Must come before create: a file that is no proper picture is refused here, before a logotype
    // exists or its author has paid.
    player.world.uploads.demandPicture(file);
    player.world.logotypes.create({
      author: player,
      image: `/attachments/logotypes/${file}`,
      group: textIn(category),
      price: money(textIn(price)),
      quantity: whole(textIn(quantity)),
      code: textIn(code),
    });
    return {};
  },
};

/**
 * Keeps the keys and changes only the values, in a new object.
 */
const mapped = <Value, New>(
  values: Readonly<Record<string, Value>>,
  change: (value: Value) => New,
): Record<string, New> =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, change(value)]));

/** What players design by, in words of their language. */
function configFor({ locale }: Player): DesignerConfig {
  const inWords = (name: string) => named(name, locale);
  const titled = <Part extends { readonly title: string }>(part: Part) => ({
    ...part,
    title: inWords(part.title),
  });
  const { types, config, itemCategories } = designerConfig;
  // designerConfig is shared by all players, so translated copies are built level by level;
  // writing into it would leave one player's language for the next.
  return {
    ...designerConfig,
    types: mapped(types, inWords),
    itemCategories: mapped(itemCategories, inWords),
    config: mapped(config, (classes) =>
      classes.map((one) => ({
        ...titled(one),
        properties: mapped(one.properties, titled),
        item_type_attributes: mapped(one.item_type_attributes, titled),
      })),
    ),
  };
}

/**
 * No group, or an empty one, means all groups.
 */
const inGroup = (logotypes: readonly Logotype[], group: Received | undefined) =>
  logotypes.filter((one) => !text(group) || one.group === text(group));

function pageOfLogotypes(logotypes: readonly Logotype[], page: Received | undefined) {
  const { items, nextPage } = pageOf(logotypes, page, entriesPerPage);
  return { list: items.map(logotypeReply), has_next: nextPage };
}

/**
 * The quantity is what is left and initial_quantity what the author ordered: after one of 2 uses
 * they are 1 and 2.
 */
const logotypeReply = (logotype: Logotype): LogotypeReply => ({
  id: logotype.id,
  image: logotype.image,
  quantity: logotype.left,
  initial_quantity: logotype.quantity,
  user: { username: logotype.author.name },
  user_id: logotype.author.id,
  currency: 1,
  price: logotype.price,
  comission: commissionOf(logotype),
  status: logotype.status,
  published: inSeconds(logotype.published),
  hasCode: logotype.code !== "",
});
