/*
 * Supplies gallery blocks about persons: faces, equipment, comments, opponents, levels and
 * countdowns, all with invented data. Most blocks return the same content on each draw; the levels
 * keep their experience in this module and ask for a redraw after a tap. The countdowns aim at
 * times fixed when the module loads. The exported table gives each block its heading, and the
 * gallery spreads it among its own.
 */
import { html } from "lit-html";
import { countdown } from "../scripts/formats/durations";
import { bodySigns } from "../scripts/templates/parts/body-signs";
import { card, panel } from "../scripts/templates/parts/card";
import { comments } from "../scripts/templates/parts/comments";
import type { Content } from "../scripts/templates/parts/content";
import { countdownTo } from "../scripts/templates/parts/countdown";
import { equipment } from "../scripts/templates/parts/equipment";
import { type Item, itemTile } from "../scripts/templates/parts/item-tile";
import { levelMeter, levelRing } from "../scripts/templates/parts/level-meter";
import { face, personRow, roundButton } from "../scripts/templates/parts/person";
import { sides } from "../scripts/templates/parts/sides";
import { writing } from "../scripts/templates/parts/writing";

const longName = "Donaudampfschifffahrtsgesellschaftskapitänswitwe";

/**
 * The round buttons are made once at loading and handed to the rows that need them; refuse stands
 * in two rows.
 */
const message = roundButton({ hook: "js-a", icon: "chat", label: "Write" });
const accept = roundButton({ hook: "js-a", icon: "check-green", label: "Accept", isMain: true });
const refuse = roundButton({ hook: "js-a", icon: "close", label: "Refuse" });

/**
 * Three faces from bare to full: the default size without a level, a middle one with level and
 * mayor's sign, and a large one marked as one's own.
 */
const faces = () =>
  card(
    panel(html`
      <div class="c-row">
        ${face({ avatar: "5_avatar", isOnline: false })}
        ${face({ avatar: "7_avatar", size: 56, level: 12, isMayor: true, isOnline: true })}
        ${face({ avatar: "10_avatar", size: 96, level: 4, isOwn: true })}
      </div>
    `),
  );

/**
 * Buttons may be a single one or an array. The last person has neither id nor avatar, to show the
 * row without them.
 */
const persons = () =>
  card([
    personRow({
      id: 1,
      name: "Mira Holt",
      text: "Lindholm",
      avatar: "3_avatar",
      isOnline: true,
      buttons: message,
    }),
    personRow({
      id: 2,
      name: longName,
      text: `${longName} | ${longName}`,
      avatar: "5_avatar",
      isOnline: false,
      buttons: [accept, refuse],
    }),
    personRow({ id: 3, name: "Old Tom of the Mill", avatar: "7_avatar", value: "1 254" }),
    personRow({ name: "Somebody without a profile", text: "Greystone", buttons: refuse }),
  ]);

/**
 * Makes a comment by somebody else, which cannot be changed. Callers override single fields by
 * spreading the result and naming theirs after it.
 */
const said = (body: string, username: string, censored = false) => ({
  comment: { id: 1, user_id: 1, body, censored, User: { avatar: "3_avatar", username } },
  city: "Lindholm",
  time: "22.12, 19:05",
  canChange: false,
});

/**
 * Covers a plain comment, one with a line break that may be changed, and a censored one whose body
 * is empty and whose name and city are overlong.
 */
const talk = () => [
  comments([
    said("And who pays the farmers?", "Jonas"),
    { ...said("I work there.\nThe bread is good.", "Anna"), canChange: true },
    { ...said("", longName, true), city: longName },
  ]),
  card(
    panel(html`
      <div class="c-write">
        ${writing({ label: "Comment", text: "It grows\nwith the lines", send: { hook: "js-a" } })}
      </div>
    `),
  ),
];

/**
 * The fields in more come last, so a caller can replace the hook or the picture as well as add a
 * state or a count.
 */
const item = (name: string, more: Partial<Item> = {}) =>
  itemTile({ src: `/img/items/${name}.png`, name, hook: "js-a", ...more });

const signs = bodySigns({ injured: { light: 1 }, eatEffects: ["Fish"] });

/**
 * The first figure wears things in five slots and shows signs of the body; the second is dimmed,
 * has one broken weapon, and passes no signs at all.
 */
const equipped = () => [
  equipment({
    avatar: "10",
    name: "Anna",
    text: "Citizen | Lindholm",
    signs,
    worn: {
      head_inventory: item("helmet"),
      torso_inventory: item("vest"),
      first_ring_inventory: item("ring"),
      first_weapon_inventory: item("rifle", { state: "warning" }),
      quick_inventory_1: item("bullets", { count: 300 }),
    },
  }),
  equipment({
    avatar: "4",
    name: longName,
    text: `${longName} | ${longName}`,
    worn: { first_weapon_inventory: item("rifle", { state: "broken" }) },
    isDimmed: true,
  }),
];

/**
 * Lies outside the block because levels() runs anew on each draw; kept inside, the experience
 * would fall back to 130 every time.
 */
const state = { experience: 130 };

/**
 * Needs redraw from the gallery: its listener on the document heeds only buttons, while here a tap
 * anywhere on the card counts.
 */
const levels = (redraw: () => void) => {
  const baker = { name: "Baker", level: 3, experience: state.experience, needed: 400 };
  const grow = () => {
    // Nothing stops the growth at the 400 needed: after five taps it is 380, after six 430, and
    // the level stays 3. The overfull meter can thus be seen, too.
    state.experience += 50;
    redraw();
  };
  return html`
    <div class="c-card" @click=${grow}>
      ${panel(levelMeter(baker))}
      ${panel(html`
        <div class="c-row">
          ${levelRing(baker)} ${levelRing({ ...baker, name: "Strength", level: 100, experience: 0 })}
        </div>
      `)}
    </div>
  `;
};

/**
 * In seconds, as the countdowns count, and fixed once: a redraw lets them run on instead of
 * starting them again.
 */
const start = Math.floor(Date.now() / 1000);

/**
 * The times left are more than a day (100,000 seconds are 1 day, 3 hours, 46 minutes and 40
 * seconds), just over a minute, a few seconds, and none, which is a countdown over from the start.
 */
const times = () =>
  card(
    [100_000, 70, 5, 0].map((left) =>
      panel(countdownTo({ until: start + left, form: countdown, hook: "js-a" })),
    ),
  );

const opponents = () =>
  card(
    sides(
      {
        picture: face({ avatar: "3_avatar", size: 96 }),
        name: "Won",
        text: "Captain Bartholomew Brandt-Lindqvist",
      },
      { picture: face({ avatar: "5_avatar", size: 96 }), name: "Lost", text: "Ida", hasLost: true },
    ),
  );

/** People, what they are good at, and what they wait for. */
export const people: Readonly<Record<string, (redraw: () => void) => Content>> = {
  Faces: faces,
  "What they wear": equipped,
  People: persons,
  "What they say": talk,
  "Two against each other": opponents,
  "Levels, which grow with a tap": levels,
  "Time that runs out": times,
};
