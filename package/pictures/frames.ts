import type { Drawing } from '../art/Drawing';
import { n, type Pt } from '../art/Ink';
import { GOLD, INK } from '../hud/lettering';

const path = (points: readonly Pt[]): string => `M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}Z`;

/** The frame of a portrait beside its health bar. The portrait is cut to the same shape. */
const FACE: readonly Pt[] = [
  [3, 3],
  [104, 3],
  [98, 62],
  [14, 62],
  [3, 50],
];

/** The offset of the frame on the portrait, and the scale at which it is shown. */
const [DOWN, SCALE] = [6, 0.95];
export const faceShape: string = path(FACE.map(([x, y]) => [x * SCALE, y * SCALE + DOWN]));

/** The horizontal and vertical scale at which the game shows `faceMask`. */
const [WIDE, HIGH] = [0.39 / 0.8, 0.42 / 0.8];
/** The same shape as a mask, with which the game cuts portraits on the screen. */
export const faceMask: Drawing = {
  svg: `<path d="${path(FACE.map(([x, y]) => [(x * SCALE) / WIDE, ((y - 3) * SCALE) / HIGH]))}" fill="#ffffff"/>`,
  x: 0,
  y: 0,
  width: 204,
  height: 108,
};

const edge = (d: string): string =>
  `<linearGradient id="rim" x2="0" y2="1"><stop stop-color="#fff0b8"/><stop offset=".5" stop-color="${GOLD}"/><stop offset="1" stop-color="#a8642c"/></linearGradient>` +
  `<path d="${d}" fill="none" stroke="${INK}" stroke-width="6" stroke-linejoin="round"/><path d="${d}" fill="none" stroke="url(#rim)" stroke-width="2.8" stroke-linejoin="round"/>`;

export const faceFrame: Drawing = {
  svg: edge(path(FACE)),
  x: 0,
  y: 0,
  width: 108,
  height: 66,
};

/** The frame of the assist's icon. */
export const friendFrame: Drawing = {
  svg: edge('M2.5 2.5H41.5V39.5H2.5Z'),
  x: 0,
  y: 0,
  width: 44,
  height: 42,
};
