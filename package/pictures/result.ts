import type { Drawing } from '../art/Drawing';
import { collage } from './collage';
import type { Pictures } from './contract';
import { answer, bubble, gate, gatePosts, laneLamp, lanternFrame, lanternPaper, litTown } from './gate';
import { words } from './plates';

const painted = (text: string, size: number) =>
  words(text, size, '#ffcf6a', { brush: true, fill: ['#ffe9a4', '#ffc04c'], weight: 0.16 });

/** The title of the ending. The gleam shows only on its opaque parts, so it has no background. */
const endTitle: Drawing = collage(
  400,
  120,
  [
    '<text font-family="Ma Shan Zheng" font-size="98" text-anchor="middle" y="34" fill="#ffc04c" stroke="#1a1224" stroke-width="9" stroke-linejoin="round" paint-order="stroke">满城灯火</text>',
  ],
  -200,
  -60,
);

const gleam: Drawing = {
  svg: '<path d="M44 0H74L36 140H6Z" fill="#fffbe8" opacity=".9"/><path d="M20 0H32L-6 140H-18ZM58 0" fill="#fffbe8" opacity=".6" transform="translate(10 0)"/>',
  x: 0,
  y: 0,
  width: 80,
  height: 140,
};

/** Pictures of the screens after a fight. */
export const pictures: Pictures = {
  density: 2,
  drawings: {
    successBg: gate(),
    endingBg: litTown(),
    gatePosts: gatePosts(),
    laneLamp: laneLamp(),
    heroBox: lanternFrame,
    heroPaper: lanternPaper,
    winner: painted('今晚你点灯', 46),
    infoBubble: bubble,
    continue1: answer('接着打', true),
    continue2: answer('接着打', false),
    exit1: answer('收摊', true),
    exit2: answer('收摊', false),
    lossYes: answer('再来', true),
    lossNo: answer('算了', true),
    endTitle,
    endTitle0: gleam,
  },
};
