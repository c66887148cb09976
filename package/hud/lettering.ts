import type { Drawing } from '../art/Drawing';
import { mix } from '../art/Ink';

export const INK = '#1a1224';
export const GOLD = '#f2c65c';
export const PAPER = '#fff4d6';
export const SEAL = '#c8321e';

export interface Letters {
  readonly brush?: boolean;
  /** The colours at the top and at the foot of the letters. */
  readonly fill?: readonly [high: string, low: string];
  readonly rim?: string;
  /** Width of the outline, as a share of the size. */
  readonly weight?: number;
  readonly slant?: number;
  /** Colour of a second outline round the first. */
  readonly halo?: string;
}

/** Estimates the width of a text. A Latin letter takes about two thirds of a Chinese one. */
const widthOf = (text: string, size: number): number =>
  [...text].reduce((sum, letter) => sum + (letter.charCodeAt(0) > 255 ? 1 : 0.6), 0) * size;

/** Draws a text centred on 0, 0. Its dark outline keeps it readable on any background. */
export function lettering(
  text: string,
  size: number,
  color: string,
  {
    brush = false,
    fill = [mix(color, '#ffffff', 0.4), color],
    rim = INK,
    weight = 0.2,
    slant = 0,
    halo,
  }: Letters = {},
): Drawing {
  const face = brush ? 'font-family="Ma Shan Zheng"' : 'font-family="Noto Sans SC" font-weight="900"';
  const common = `${face} font-size="${size}" text-anchor="middle" y="${size * 0.36}"`;
  const outline = (stroke: string, width: number, dy = 0) =>
    `<text ${common} transform="translate(0 ${dy})" fill="${stroke}" stroke="${stroke}" stroke-width="${width}" stroke-linejoin="round">${text}</text>`;
  const letters =
    `<linearGradient id="paint" x2="0" y2="1"><stop offset=".25" stop-color="${fill[0]}"/><stop offset=".8" stop-color="${fill[1]}"/></linearGradient>` +
    (halo ? outline(halo, size * (weight + 0.12)) : '') +
    outline(rim, size * weight, size * 0.025) +
    `<text ${common} fill="url(#paint)">${text}</text>`;
  const wide = widthOf(text, size) + size * (0.5 + Math.abs(slant) / 60);
  const svg = slant ? `<g transform="skewX(${-slant})">${letters}</g>` : letters;
  return { svg, x: -wide / 2, y: -size * 0.72, width: wide, height: size * 1.44 };
}
