import type { Drawing } from '../art/Drawing';
import { GOLD, INK } from '../hud/lettering';

const [WIDTH, HEIGHT] = [408, 150];

const disc = (y: number, rx: number, color: string, more = ''): string =>
  `<ellipse cx="${WIDTH / 2}" cy="${y}" rx="${rx}" ry="${rx * 0.25}" fill="${color}"${more}/>`;

/** The drum on which a chosen fighter stands. */
export const podium: Drawing = {
  svg:
    disc(94, 200, INK) +
    `<path d="M8 62V90A196 49 0 0 0 400 90V62Z" fill="#8c2f2a" stroke="${INK}" stroke-width="6"/>` +
    `<path d="M9 78A195 49 0 0 0 399 78" fill="none" stroke="${GOLD}" stroke-width="7" stroke-dasharray="2 26" stroke-linecap="round"/>` +
    disc(58, 196, '#e9d6ac', ` stroke="${INK}" stroke-width="6"`) +
    disc(58, 168, '#f4e7c6', ` stroke="${GOLD}" stroke-width="6"`),
  x: 0,
  y: 0,
  width: WIDTH,
  height: HEIGHT,
};

/** A ring that grows and fades round something that a new player should notice. */
export const ripple: Drawing = {
  svg:
    `<circle cx="150" cy="150" r="132" fill="none" stroke="${INK}" stroke-width="30" opacity=".5"/>` +
    `<circle cx="150" cy="150" r="132" fill="none" stroke="${GOLD}" stroke-width="18"/>`,
  x: 0,
  y: 0,
  width: 300,
  height: 300,
};
