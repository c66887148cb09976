import type { Drawing } from '../art/Drawing';
import { INK } from '../hud/lettering';

/** Every character that the keyboard menus write with this font. */
const SIGNS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789%?!.,:-∞ ';
const SIZE = 26;

/** Returns the width of a character, as a share of the font size. */
function widthOf(sign: string): number {
  if ('Iijl.,:!'.includes(sign)) return 0.36;
  if (' -ftr'.includes(sign)) return 0.42;
  if ('MWm%∞'.includes(sign)) return 0.92;
  return /[A-Zw]/.test(sign) ? 0.67 : 0.58;
}

/** A brass letter with a dark outline. Its picture is as wide as the letter, so that letters can stand side by side. */
function letter(sign: string): Drawing {
  const [width, height] = [Math.round(SIZE * widthOf(sign)) + 2, SIZE + 8];
  const text = (paint: string) =>
    `<text x="${width / 2}" y="${SIZE}" font-family="Noto Sans SC" font-weight="900" font-size="${SIZE}" text-anchor="middle" ${paint}>${sign}</text>`;
  const brass =
    '<linearGradient id="brass" x2="0" y2="1"><stop offset=".3" stop-color="#fff3c8"/><stop offset=".85" stop-color="#f2a83c"/></linearGradient>';
  return {
    svg: `${brass}${text(`fill="${INK}" stroke="${INK}" stroke-width="4" stroke-linejoin="round"`)}${text('fill="url(#brass)"')}`,
    x: 0,
    y: 0,
    width,
    height,
  };
}

/** Returns the pictures of the letters by character code: "A" is "65". */
export const bitmapFont = (): Map<string, Drawing> =>
  new Map([...SIGNS].map((sign) => [String(sign.codePointAt(0)), letter(sign)]));
