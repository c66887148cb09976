import type { Drawing } from '../art/Drawing';
import { Ink, mix, n } from '../art/Ink';
import { ELEMENTS } from '../figure/elements';
import type { Look } from '../figure/Look';

/** Width and height of the pattern, which repeats in all directions. */
const PATTERN_SIZE = 240;

/** The background of a super move: the fighter's colour with the repeated motif of its element. */
export function wallpaper(look: Look): Drawing {
  const deep = mix(look.accent, '#240a26', 0.72);
  const [core, edge] = [mix(look.accent, '#ffffff', 0.25), mix(look.accent, '#1c1030', 0.25)];
  const motif = (step: number) => {
    const ink = new Ink();
    ELEMENTS[look.element](ink, { step, fade: 0, grounded: false, core, edge, look });
    // The ids of the two drawings must differ, since they are shown side by side.
    return ink.drawing().svg.replaceAll(/(id="|url\(#)(\w+)/g, `$1m${step}$2`);
  };
  const quarter = PATTERN_SIZE / 4;
  const places = [
    [quarter, quarter, 0, -18],
    [quarter * 3, quarter, 1, 24],
    // Drawn on both edges, one half on each.
    [0, quarter * 3, 0, 24],
    [PATTERN_SIZE, quarter * 3, 0, 24],
    [quarter * 2, quarter * 3, 1, -18],
  ] as const;
  const shown = places.map(
    ([x, y, which, turn]) =>
      `<use href="#motif${which}" transform="translate(${n(x)} ${n(y)}) rotate(${turn}) scale(.86)"/>`,
  );
  const weave = [0, 1, 2, 3, 4, 5, 6, 7]
    .map((i) => `M${i * 60 - 240} ${PATTERN_SIZE}L${i * 60} 0h22L${i * 60 - 218} ${PATTERN_SIZE}Z`)
    .join('');
  const svg =
    `<defs><g id="motif0">${motif(0)}</g><g id="motif1">${motif(2)}</g></defs>` +
    `<path d="M0 0H${PATTERN_SIZE}V${PATTERN_SIZE}H0Z" fill="${deep}"/>` +
    `<path d="${weave}" fill="${mix(deep, look.accent, 0.1)}"/><g opacity=".24">${shown.join('')}</g>`;
  return { svg, x: 0, y: 0, width: PATTERN_SIZE, height: PATTERN_SIZE };
}
