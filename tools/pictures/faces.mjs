// @ts-check
// Portraits of players and of those who have quests for them, as SVG.
import { openPeeps } from "@dicebear/collection";
import { createAvatar } from "@dicebear/core";
import { newcomers, players, questGivers } from "../picture-list.mjs";
import { paper } from "../scenes/inks.mjs";

const skins = ["ffdbb4", "edb98a", "d08b5b", "ae5d29", "8f5d40"];
const posters = ["d9694a", "4fa3a5", "e0a13c", "7a8fd0", "6aa56f", "b58ac4"];

/** @param {object} options */
export const portrait = (options) =>
  createAvatar(openPeeps, {
    maskProbability: 0,
    skinColor: skins,
    scale: 92,
    ...options,
  }).toString();

/**
 * @param {string} head
 * @param {number} index
 */
export const player = (head, index) =>
  portrait({
    seed: head,
    head: [head],
    face: ["calm", "cheeky", "cute", "driven", "serious", "smile"],
    facialHairProbability: head.startsWith("short") || head.startsWith("shaved") ? 50 : 0,
    backgroundColor: [posters[index % posters.length]],
  });

/** @param {(typeof questGivers)[string]} looks */
export const looksOf = ({ head, face, facialHair, accessories, colour }) => ({
  seed: head,
  head: [head],
  face: [face],
  clothingColor: [colour],
  facialHair: [facialHair],
  facialHairProbability: facialHair ? 100 : 0,
  accessories: [accessories],
  accessoriesProbability: accessories ? 100 : 0,
});

/**
 * @param {(typeof questGivers)[string]} looks
 * @param {number} index
 */
export const questGiver = (looks, index) =>
  portrait({ ...looksOf(looks), backgroundColor: [posters[index % posters.length]] });

/** Faces side by side, with a seam of paper round each. */
export const newcomersStrip = () => {
  const faces = newcomers.map((id, index) => {
    const face = player(players[id - 1] ?? "", id - 1).replace(
      "<svg ",
      '<svg width="60" height="60" ',
    );
    const frame = '<rect x="2" y="2" width="56" height="56" rx="16"';
    return `
      <g transform="translate(${index * 68.5})">
        <clipPath id="face${index}">${frame}/></clipPath>
        <g clip-path="url(#face${index})">${face.replaceAll("viewboxMask", `mask${index}`)}</g>
        ${frame} fill="none" stroke="${paper}" stroke-width="4"/>
      </g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 334 60">${faces.join("")}</svg>`;
};
