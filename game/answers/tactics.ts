/*
 * Translates between the nested forms the client uses for clone tactics and the world's record of
 * one choice per topic. Outgoing presets pass through presetReply and tacticReply; incoming
 * choices are picked apart by partOf, checked by choose and gathered by byTopic. Both directions
 * depend on the order of topics, since an assignment's id is its topic's position counted from 1.
 */
import type {
  Assignment,
  Preset,
  Tactic as SentTactic,
} from "../../client/scripts/requests/replies/takeovers";
import type { Received } from "../http/read-form";
import { said, translated } from "../words/said";
import type { Player } from "../world/player";
import {
  choose,
  presets,
  questions,
  type Tactic,
  type Tactics,
  type Topic,
  topics,
} from "../world/war/tactics";
import { type Answers, text, whole } from "./answer";

/**
 * The id under which the player's own tactics are listed after the ready-made presets. It must
 * differ from the ids in presets for the client to tell them apart.
 */
const ownPreset = 100;

/** How clones can fight. A tactic goes by its id in fights, too. */
export const tactics: Answers = {
  "military.cloneTactics": (_, player) => ({
    presets: [
      ...presets.map((preset) => presetReply(preset, player)),
      presetReply(
        {
          id: ownPreset,
          title: said("USER_TACTIC"),
          tactics: player.world.takeovers.tactics.of(player),
        },
        player,
        { user_id: player.id },
      ),
    ],
    tactic_groups: topics.map((topic) => ({
      CloneTacticGroup: {
        type: topic,
        title: translated(questions[topic].title, player.locale),
        description: translated(questions[topic].description, player.locale),
      },
      CloneTactic: Object.values(questions[topic].answers).map((tactic) =>
        tacticReply(tactic, player),
      ),
    })),
  }),

  "military.saveCustomTactics"({ associationsData }, player) {
    // Each member wraps its fields in one more object, which is taken off here. A member without
    // that wrapper becomes undefined.
    const sent = membersOf(associationsData).map((one) =>
      partOf(one, "CloneTacticPresetAssociation"),
    );
    const chosen = topics.map((topic, index) => {
      // Undoes the numbering of presetReply: the topic at index 1 looks for id 2. The order in
      // which the assignments were sent does not matter, and the first match wins.
      const assignment = sent.find((one) => whole(partOf(one, "id")) === index + 1);
      const tactic = whole(partOf(assignment, "clone_tactic_id"));
      return [topic, choose(topic, tactic, parameterOf(assignment))] as const;
    });
    // Saving comes after every topic has been through choose, so a throw for one topic leaves the
    // stored tactics as they were.
    player.world.takeovers.tactics.save(player, byTopic(chosen));
    return {};
  },
};

/** What is sent with clones, by topic. */
export const tacticsFrom = (sent: Received | undefined): Tactics =>
  byTopic(
    topics.map((topic) => {
      // Here the choices are keyed by topic name and the tactic id is in "type", unlike the
      // numbered assignments of a saved preset.
      const one = partOf(sent, topic);
      return [topic, choose(topic, whole(partOf(one, "type")), parameterOf(one))] as const;
    }),
  );

/**
 * The cast holds because both callers map over the whole of topics. A shorter list would pass the
 * compiler and leave topics undefined.
 */
const byTopic = (choices: readonly (readonly [Topic, Tactics[Topic]])[]) =>
  Object.fromEntries(choices) as Tactics;

/**
 * A plain string or a missing field counts as having no members.
 */
const membersOf = (sent: Received | undefined): readonly Received[] =>
  typeof sent === "object" ? Object.values(sent) : [];

/**
 * Gives undefined instead of throwing when there is nothing to look into, so that lookups can be
 * chained.
 */
const partOf = (sent: Received | undefined, name: string): Received | undefined =>
  typeof sent === "object" ? (sent as Readonly<Record<string, Received>>)[name] : undefined;

/**
 * Reads leading digits in base 10, so "12" gives 12, while a text without any gives NaN, which
 * choose receives as it is.
 */
const parameterOf = (sent: Received | undefined) =>
  Number.parseInt(text(partOf(sent, "parameter_value")), 10);

/**
 * The parameter of a tactic is the title of its setting. Without one, parameter_type is left out
 * and parameter_title is built from an empty text.
 */
const tacticReply = ({ id, title, parameter }: Tactic, { locale }: Player): SentTactic => ({
  id,
  title: translated(title, locale),
  type: String(id),
  ...(parameter && { parameter_type: "integer" }),
  parameter_title: translated(parameter ?? "", locale),
});

const presetReply = (
  { id, title, tactics }: (typeof presets)[number],
  player: Player,
  owner?: { readonly user_id: number },
): Preset => ({
  CloneTacticPreset: { id, title: translated(title, player.locale), ...owner },
  CloneTacticPresetAssociation: topics.map((topic, index): Assignment => {
    // This parameter is the chosen value, not the title found on the tactic itself. A 0 is sent as
    // "0"; just a missing value becomes an empty string.
    const { tactic, parameter } = tactics[topic];
    return {
      id: index + 1,
      clone_tactic_id: tactic.id,
      parameter_value: String(parameter ?? ""),
      CloneTacticGroup: { type: topic },
      CloneTactic: tacticReply(tactic, player),
    };
  }),
});
