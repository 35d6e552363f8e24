// @ts-check
import { backdrop } from "../backdrop.mjs";
import { box, cat, ground, line, rounded, shape, street } from "../brush.mjs";
import { lamp, paper } from "../inks.mjs";

/** @param {import("../inks.mjs").Inks} c */
export default function draw(c) {
  /** @type {(x: number, w: number) => string} */
  const frame = (x, w) =>
    line(`M${x} 12h${w}v84h${-w}zM${x + w / 2} 12v84`, paper, 5) + box(x - 6, 95, w + 12, 6, paper);
  // The same value as the sky ink of `house`, written out here because `sky` is replaced for the
  // view outside.
  const wall = "#a3b4ff";
  // The spread comes first so that the three darker inks win over those of the place, and only for
  // the backdrop. The wall then covers everything except three openings: under the even-odd rule a
  // point inside both the wall and a window outline stays unpainted. Each `frame` repeats the x
  // and width of its opening, 96, -230 and 420 by 190, so they must change together.
  return (
    backdrop(
      { ...c, sky: "#3d3f98", far: "#5358b8", near: "#2b2b74" },
      { from: 330, sun: [236, 42, 22], base: 98, scale: 0.3 },
    ) +
    shape(
      `M-330-60H720V${ground}H-330zM96 12v84h190V12zM-230 12v84h190V12zM420 12v84h190V12z`,
      wall,
      'fill-rule="evenodd" ',
    ) +
    frame(96, 190) +
    frame(-230, 190) +
    frame(420, 190) +
    // Curtains, a plant, a lamp with its light.
    shape("M80 6h34q0 50-22 96H80z", c.pop) +
    shape("M302 6h-34q0 50 22 96h12z", c.pop) +
    box(70, 4, 242, 5, c.dark) +
    shape(`M330 58L300 ${ground}h88z`, "#fff3c4", 'fill-opacity=".6"') +
    line(`M344 ${ground}V52`, c.dark, 2.5) +
    shape("M328 58l7-24h18l7 24z", lamp) +
    box(332, ground - 3, 24, 3, c.dark) +
    shape(`M20 ${ground}l-3-22h26l-3 22z`, c.pop) +
    shape(
      "M30 118Q8 104 8 78q20 8 22 34Q28 84 44 66q12 26-12 52Q40 98 58 94q-2 20-26 24z",
      "#3fb8a6",
    ) +
    // The sofa.
    rounded(128, 92, 134, 36, 11, c.pop) +
    rounded(116, 104, 28, 30, 9, "#e2603f") +
    rounded(246, 104, 28, 30, 9, "#e2603f") +
    rounded(142, 112, 106, 20, 5, "#ff9a7a") +
    box(126, 133, 5, 5, c.dark) +
    box(258, 133, 5, 5, c.dark) +
    shape("M222 95l19 5-5 17-19-5z", lamp) +
    rounded(-180, 96, 100, 42, 9, "#3fb8a6") +
    rounded(470, 96, 100, 42, 9, c.pop) +
    street(c) +
    cat(178, 113, c.dark)
  );
}
