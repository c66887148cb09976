import type { Drawing } from '../art/Drawing';
import { GOLD, SEAL } from '../hud/lettering';
import type { Pictures } from './contract';
import { laneAtDusk } from './lane';
import { board, TIMBER } from './paper';
import { plate, words } from './plates';

/** A paper windmill that turns while the game loads. */
const windmill: Drawing = {
  svg: `${['#f0643c', '#ffc23c', '#58b8d8', '#6fcf8c']
    .map(
      (color, i) =>
        `<g transform="translate(16 16) rotate(${i * 90})"><path d="M0 0L14 -13Q4 -16 -1 -14Z" fill="${color}" stroke="#1a1224" stroke-linejoin="round"/><path d="M0 0L14 -13L5 -6Z" fill="#1a1224" opacity=".25"/></g>`,
    )
    .join('')}<circle cx="16" cy="16" r="2.4" fill="#fff4d6" stroke="#1a1224"/>`,
  x: 0,
  y: 0,
  width: 32,
  height: 32,
};

const BAR = [420, 22] as const;

/** Two soft lights, a bar's length apart: when one leaves the bar, the next one enters. */
function glints([length, height]: typeof BAR): Drawing {
  const reach = 70;
  const light = (x: number) =>
    `<rect x="${x - reach}" y="3" width="${reach * 2}" height="${height - 6}" fill="url(#light)"/>`;
  const width = (length + reach) * 2;
  const stops = [0, 0.7, 0].map(
    (alpha, i) => `<stop offset="${i / 2}" stop-color="${GOLD}" stop-opacity="${alpha}"/>`,
  );
  const svg = `<linearGradient id="light">${stops.join('')}</linearGradient>${light(width / 2)}${light(width / 2 + length)}`;
  return { svg, x: 0, y: 0, width, height };
}

/** Pictures that are shown while the game loads. */
export const pictures: Pictures = {
  density: 1.5,
  drawings: {
    bg_jpg: laneAtDusk(),
    barbg: plate(...BAR),
    barfront: glints(BAR),
    barpic: windmill,
    bartext: words('载入中', 18),
    retryBtn: board('再试一次', 190, 56, SEAL, 34),
    newBtn: board('换上新版', 190, 56, SEAL, 34),
    homeBtn: board('回主页', 190, 56, TIMBER, 34),
  },
};
