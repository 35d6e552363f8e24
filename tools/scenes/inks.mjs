// @ts-check

/**
 * What a place is printed with: its sky, its sun, the far and the near city, the dark ink in which the
 * ground of its screens is laid too, and one ink that pops.
 * @typedef {Readonly<Record<"sky" | "sun" | "far" | "near" | "dark" | "pop", string>>} Inks
 */

/** @returns {Inks} */
const print = (
  /** @type {string[]} */ ...[sky = "", sun = "", far = "", near = "", dark = "", pop = ""]
) => ({
  sky,
  sun,
  far,
  near,
  dark,
  pop,
});

export const inks = {
  home: print("#ff9470", "#ffe09a", "#ee6f63", "#a33a67", "#2c1440", "#2fb7a8"),
  work: print("#ffb638", "#fff0b8", "#f58a30", "#b04632", "#35132b", "#e8503a"),
  market: print("#35cbb4", "#e2f7b6", "#1ea59b", "#126a75", "#0b2b3d", "#ff6a4a"),
  companies: print("#a5cfe0", "#ffa45c", "#74a6c4", "#3c6488", "#15273f", "#e8623c"),
  laboratory: print("#c8ec52", "#fbffd9", "#86cc58", "#2b8070", "#0e3040", "#ff5d8f"),
  stadium: print("#6fda7c", "#f6ffc2", "#3bb572", "#1c7560", "#0c2f38", "#ff7a3d"),
  hospital: print("#ffb4bc", "#fff2e6", "#f48a99", "#b9476f", "#381538", "#e63950"),
  house: print("#a3b4ff", "#ffe6a0", "#7081dc", "#464aa2", "#1d1a4a", "#ff7d5c"),
  port: print("#66c5f7", "#ffb45e", "#3b9bdb", "#1f5f9f", "#0d2547", "#f2553d"),
  airport: print("#d3bcff", "#fff0d2", "#ab8fe8", "#6a52b0", "#261b54", "#ff6d6d"),
  "city-hall": print("#bb93f5", "#ffdc6b", "#9468d8", "#5f3a9e", "#261446", "#f2b32e"),
  parties: print("#ff7fb2", "#ffe36e", "#e24f94", "#922a77", "#34103f", "#35c4d8"),
  press: print("#e9dfc6", "#f0543f", "#bdb49c", "#63677a", "#1d2338", "#f0543f"),
  military: print("#eebc5a", "#e64a34", "#c08f42", "#6c6338", "#252a1f", "#e64a34"),
  tactical: print("#c9cb84", "#f6efc0", "#9fa862", "#5c6f45", "#1c2b24", "#e64a34"),
  shop: print("#ffdf45", "#ff6f91", "#ffb02e", "#c2417d", "#34134a", "#ff4f7d"),
  friends: print("#8de8d8", "#ff9a7d", "#55c3bd", "#2b7b8d", "#102c44", "#ff7a62"),
  profile: print("#ffc79e", "#ff7f66", "#f09a7c", "#97506f", "#2b1a3c", "#3fb8a6"),
};

export const paper = "#fff4de";
export const lamp = "#ffd35a";
