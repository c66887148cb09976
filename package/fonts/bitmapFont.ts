import type { Drawing } from '../art/Drawing';
import { INK } from '../hud/lettering';

/** Every sign that the keyboard menus write in Latin letters. */
const SIGNS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789%?!.,:-∞ ';
const SIZE = 26;

/** How far a sign reaches, as a share of the size. */
function reach(sign: string): number {
  if ('Iijl.,:!'.includes(sign)) return 0.36;
  if (' -ftr'.includes(sign)) return 0.42;
  if ('MWm%∞'.includes(sign)) return 0.92;
  return /[A-Zw]/.test(sign) ? 0.67 : 0.58;
}

/** A letter of brass with a dark rim. Its picture is as wide as it reaches, so that letters stand side by side. */
function letter(sign: string): Drawing {
  const [width, height] = [Math.round(SIZE * reach(sign)) + 2, SIZE + 8];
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

/** Pictures of letters under their codes: "A" is "65". */
export const bitmapFont = (): Map<string, Drawing> =>
  new Map([...SIGNS].map((sign) => [String(sign.codePointAt(0)), letter(sign)]));
