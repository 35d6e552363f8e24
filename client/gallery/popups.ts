/*
 * Holds example calls of the popup templates, each under the name by which the gallery opens it.
 * Every entry is a function, so its content is made only when the gallery draws that popup, and
 * again on each redraw while it is open. The bonuses and features are built once and shared by the
 * entries that need them. Amounts and texts are chosen large or long in places to strain the
 * layout.
 */
import type { Bonus } from "../scripts/requests/bonuses";
import { buyPopup } from "../scripts/templates/common/buy-popup";
import { confirmationPopup } from "../scripts/templates/common/confirmation-popup";
import { energyPopup } from "../scripts/templates/common/energy-popup";
import { infoPopup } from "../scripts/templates/common/info-popup";
import { injuryPopup } from "../scripts/templates/common/injury-popup";
import { levelUpAdditionBonuses } from "../scripts/templates/common/level-up-addition-bonuses";
import { levelUpFirstPopup } from "../scripts/templates/common/level-up-first-popup";
import { registrationBonus } from "../scripts/templates/common/registration-bonus";
import { simpleSelectDialog } from "../scripts/templates/common/simple-select-dialog";
import { successPopup } from "../scripts/templates/common/success-popup";
import { jobDone } from "../scripts/templates/job/job-done";
import { jobReport } from "../scripts/templates/job/job-done-2";
import { button } from "../scripts/templates/parts/button";
import type { Content } from "../scripts/templates/parts/content";
import { gains } from "../scripts/templates/parts/gains";
import { message } from "../scripts/templates/parts/message";
import { picture } from "../scripts/templates/parts/picture";
import { rewardPopup } from "../scripts/templates/parts/reward";

/**
 * Ends with a space so that the copies made by repeat() do not run together. The report of the
 * work uses it as well, as a single overlong line.
 */
const longText =
  "Die Donaudampfschifffahrtsgesellschaft konnte Ihren Antrag auf Aktienausgabe nicht annehmen, weil das Stammkapital von 999999999999999 zd noch nicht eingezahlt ist. ";

/**
 * Each key repeats the id of its bonus. Only the item brings an image of its own; the energy and
 * the currency come without one.
 */
const bonuses: Readonly<Record<string, Bonus>> = {
  1: {
    id: 1,
    type: "item",
    image: "/img/icons/action/drink.png",
    title: "Energy drink",
    text: "x2",
  },
  2: { id: 2, type: "energy", title: "Energy", text: "+100%" },
  3: { id: 3, type: "zd", title: "dAdizuro", text: "+600" },
};

/**
 * Turns the list of names into an object keyed by name. The id is the place in the list, from 0
 * for port to 5 for business, and the picture follows from the name, as in menu-port.png.
 */
const features = Object.fromEntries(
  ["port", "airport", "parties", "news", "hospital", "business"].map((name, id) => [
    name,
    {
      ConfigLevelAccess: {
        id,
        image: `menu-${name}.png`,
        title: name,
        description: "Something new to do in the city",
      },
    },
  ]),
);

/**
 * A key is at once the title of a row in the gallery, its data-shown and the value of shown in the
 * address. Renaming one breaks addresses that use the old name.
 */
export const popups: Readonly<Record<string, () => Content>> = {
  // Sets lacksEnergy, which the long message below leaves out, so the two show the popup with and
  // without it.
  Message: () => infoPopup({ msg: "Not enough energy", lacksEnergy: true }),
  "Long message": () => infoPopup({ msg: longText.repeat(9) }),
  Question: () => confirmationPopup("License renewal price 100 zg"),
  Success: () => successPopup({ msg: "Purchase completed", amount: 500, currency: "zg" }),
  // A price of twelve digits, to see whether it still fits beside the name and the picture.
  Purchase: () =>
    buyPopup({
      name: "Doctor's licence",
      category: "Licences",
      img: "./images/menu/menu-hospital.png",
      price: 999_999_999_999,
      currency: "zd",
    }),
  // The spread of keys() gives the numbers 0 to 19, so the choices run from Day 0 to Day 19.
  // Object keys are strings, while the selected 3 is a number.
  Choice: () =>
    simpleSelectDialog({
      values: Object.fromEntries([...Array(20).keys()].map((day) => [day, `Day ${day}`])),
      selected: 3,
    }),
  "Level-up": () =>
    levelUpFirstPopup({
      level: 12,
      bonuses,
      opened: features,
      additionBonuses: {},
      quick_reg_lock: false,
    }),
  "Additional award": () => levelUpAdditionBonuses(bonuses),
  "Registration bonus": () => registrationBonus({ bonuses }),
  "Work done": () =>
    jobDone({
      company_id: 1,
      today_production_points: 12.6,
      exp: 50,
      profession_exp: 10,
      salary: 120,
    }),
  "Nothing gained": () =>
    rewardPopup({
      kind: "nothing",
      sun: picture({ src: "./images/icons/action/experience.png", size: 96 }),
      title: "A quiet day",
      content: message("Your workout has brought nothing this time"),
      actions: button({ hook: "js-a", text: "Well done" }),
    }),
  "Something lost": () =>
    rewardPopup({
      kind: "loss",
      sun: picture({ src: "./images/icons/action/health.png", size: 96 }),
      title: "You have lost",
      content: gains([
        {
          src: "./images/icons/action/health.png",
          name: "Health",
          amount: "-25",
          isLoss: true,
        },
        { src: "./images/icons/action/experience.png", name: "Experience", amount: "+1" },
      ]),
      actions: button({ hook: "js-a", text: "Well done" }),
    }),
  "Report of the work": () =>
    jobReport({
      user_production_coefficient: 1.2,
      user_energy_spent: 100,
      CityEffects: [{ description: "Power plants of the city", value: "+5%" }],
      UserEffects: [{ description: longText, value: "-19%" }],
      user_production_points: 12.6,
      salary_per_production_point: 10.5,
      tax: 10,
      salary: 999_999_999_999_999,
    }),
  // Two sorts of injuries at once, with different counts, and the effect they have together as a
  // number of its own.
  Injuries: () => injuryPopup({ injured: { light: 2, height: 1 }, traumasEffect: 19 }),
  // The end is in seconds like the other times here, hence the division by 1000. It lies 90,000
  // seconds ahead, which is 25 hours and so more than a day, and it is reckoned from now on each
  // call: a redraw moves it on.
  Food: () =>
    energyPopup({
      recoveryTime: 45,
      items: [
        {
          classField: "Food",
          item: [{ className: "Fish", name: "Smoked eel", category_id: 5 }],
          end: Date.now() / 1000 + 90_000,
          bonus: 45,
        },
      ],
    }),
};
