import { Dice } from '../art/Dice';
import type { Drawing } from '../art/Drawing';
import { type Ink, mix, Path, type Pt, tone } from '../art/Ink';
import type { Body } from '../figure/Look';
import { POSES } from '../figure/poses';
import { GOLD, INK, SEAL } from '../hud/lettering';
import { look as pozus } from '../looks/pozus';
import { box } from '../stages/scenery/land';
import { actor } from './actors';
import { at, collage, inked } from './collage';
import type { Pictures } from './contract';
import { brushed, cord, LACQUER, PALE, paper, plank, printed, TIMBER } from './paper';

/* The settings: the booth of the fee collector. Drawn for a screen that is 600 high. */

interface Row {
  readonly title: string;
  /** Width of the paper strip with the value. */
  readonly wide: number;
  readonly values: readonly (readonly [value: string, says: string])[];
}

const ROWS: readonly Row[] = [
  {
    title: '声音',
    wide: 222,
    values: [
      ['打开', '锣鼓一响，半条街都知道。'],
      ['关上', '悄悄地打，别吵醒茶馆的猫。'],
    ],
  },
  {
    title: '按钮',
    wide: 262,
    values: [
      ['若有若无', '淡得只剩影子，全凭手感。'],
      ['隐隐约约', '看得见擂台，也找得到手。'],
      ['半透半显', '一半给对手，一半给拇指。'],
      ['明明白白', '老街坊都这么用。'],
      ['清清楚楚', '头一回来，就选它。'],
    ],
  },
  {
    title: '对手',
    wide: 350,
    values: [
      ['打瞌睡的学徒', '他昨晚没睡好，多担待。'],
      ['刚出师的伙计', '会三招，忘了两招。'],
      ['摆摊的街坊', '收摊早，下手也不重。'],
      ['掌勺师傅', '他让过别人三招，不会让你。'],
      ['镇场子的老手', '眨一下眼，他已经在你身后。'],
      ['点灯的人', '这条巷子里，没人赢过他两回。'],
    ],
  },
  {
    title: '体力',
    wide: 128,
    values: [
      ['一半', '几下就见分晓。'],
      ['平常', '刚好打出一身汗。'],
      ['两倍', '够你把招都使一遍。'],
      ['三倍', '先吃饱再来。'],
      ['五倍', '打到灯油烧干。'],
    ],
  },
  {
    title: '时间',
    wide: 128,
    values: [
      ['30 秒', '一锅水还没开。'],
      ['60 秒', '一炷短香。'],
      ['90 秒', '慢慢来，有茶。'],
      ['不限', '打到有人躺下为止。'],
    ],
  },
  { title: '保存', wide: 40, values: [['', '记在账上，回到巷口。']] },
];

/** Index of the row that saves the settings. */
const SAVE_ROW = 5;
const ROW_HEIGHT = 45;

/** A bead of the abacus as a button: "-" at one end of a row, "+" at the other. */
const bead = (x: number, sign: '-' | '+'): string =>
  at(
    x,
    ROW_HEIGHT / 2,
    inked(2, [-1.2, -3], (ink) => {
      const [r, high] = [16, 14];
      const half: Pt[] = [
        [-r, 0],
        [-r * 0.5, -high],
        [r * 0.5, -high],
      ];
      ink.shape(Path.blob([...half, ...half.map(([x, y]): Pt => [-x, -y])], 0.08), tone('#f0b43a'));
      ink.flat(box(-6.5, -1.8, 13, 3.6), INK);
      if (sign === '+') ink.flat(box(-1.8, -6.5, 3.6, 13), INK);
    }),
  );

function titleOf({ title }: Row, i: number): Drawing {
  const isSave = i === SAVE_ROW;
  const wide = isSave ? 88 : 128;
  const wood = inked(2.4, [0, -3.6], (ink) => {
    const board = plank(2, 2, wide - 4, ROW_HEIGHT - 4, { corner: 5, seed: i + 2 });
    ink.shape(board, tone(isSave ? SEAL : '#6a4c9c'));
  });
  const words = brushed(title, {
    size: isSave ? 36 : 34,
    color: PALE,
    x: isSave ? wide / 2 : 47,
    y: ROW_HEIGHT / 2,
  });
  return collage(wide, ROW_HEIGHT, [wood, words, isSave ? '' : bead(wide - 21, '-')]);
}

function stripOf({ wide, values }: Row, i: number, value: number): Drawing {
  const isSave = i === SAVE_ROW;
  const strip = inked(2.4, [0, -3.6], (ink) => {
    ink.shape(
      plank(2, 2, wide - 4, ROW_HEIGHT - 4, { corner: 4, seed: i + 12 }),
      paper('#ffdc8c', '#f0a23a'),
    );
    const tick: Pt[] = [
      [10, 22],
      [17, 31],
      [30, 12],
    ];
    if (isSave) ink.line(Path.stroke(tick), INK, 5.4);
    const dots = values.length > 2 ? values.length : 0;
    for (let k = 0; k < dots; k++) {
      const [x, y, r] = [(wide - 35) / 2 + (k - (dots - 1) / 2) * 12.5, 35, 4.4];
      const dot: Pt[] = [
        [x - r, y],
        [x, y - r],
        [x + r, y],
        [x, y + r],
      ];
      ink.flat(Path.polygon(dot), k <= value ? SEAL : '#5c3c50', k <= value ? 1 : 0.35);
    }
  });
  if (isSave) return collage(wide, ROW_HEIGHT, [strip]);
  const y = values.length > 2 ? 16 : ROW_HEIGHT / 2;
  const words = printed(values[value][0], { size: 22, color: INK, x: (wide - 35) / 2, y });
  return collage(wide, ROW_HEIGHT, [strip, words, bead(wide - 21, '+')]);
}

/** The collector's remark on a value, which ends where the row ends. */
function remark(text: string): Drawing {
  const wide = text.length * 20 + 8;
  return collage(wide, 28, [
    printed(text, { size: 20, color: PALE, x: wide - 4, y: 13, anchor: 'end', rim: 2 }, 700),
  ]);
}

const JOINTS = [-320, -274, -188, -112, -24, 56, 132, 204, 272, 320];

/** The booth: planks between two posts. In stage pixels, with x measured from the middle. */
function booth(): string {
  const dice = new Dice(8);
  return inked(2, [-2, -2], (ink) => {
    ink.flat(box(-320, 0, 640, 482), INK);
    for (const [i, x] of JOINTS.slice(0, -1).entries()) {
      const next = JOINTS[i + 1];
      const board = Path.polygon([
        [x + 1.5, 0],
        [next, 0],
        [next + dice.between(-0.6, 0.6), 480],
        [x + 1.5, 480],
      ]);
      ink.flat(board, mix('#6a3c50', '#3a2448', 0.25 + dice.between(0, 0.3)));
      for (let k = 0; k < 4; k++) {
        const [px, y] = [x + dice.between(0.15, 0.85) * (next - x), dice.between(30, 400)];
        const [bend, long] = [px + dice.between(-2, 2), dice.between(40, 120)];
        ink.line(
          Path.stroke([
            [px, y],
            [bend, y + long / 2],
            [bend, y + long],
          ]),
          '#2c1a38',
          1.4,
          0.5,
        );
      }
      if (i > 0 && i < 8)
        for (const y of [38, 452]) ink.flat(Path.circle((x + next) / 2, y, 2.6), '#c89a5c', 0.8);
    }
    for (const way of [-1, 1])
      ink.shape(plank(way * 309 - 9, -10, 18, 500, { corner: 2, seed: 4, off: 0.3 }), tone(LACQUER), {
        lit: [-3, 0],
      });
  });
}

const STRIPES = 15;

const awning = (): string =>
  inked(1.8, [0, -3], (ink) => {
    const wide = 637 / STRIPES;
    for (let i = 0; i < STRIPES; i++) {
      const x = -318.5 + i * wide;
      const hem: Pt[] = [
        [x, -12],
        [x + wide, -12],
        [x + wide, 12],
        [x + wide * 0.75, 21],
        [x + wide * 0.5, 23],
        [x + wide * 0.25, 21],
        [x, 12],
      ];
      ink.shape(Path.blob(hem, 0.08), tone(i % 2 ? '#f2d8ac' : '#c8402e'));
    }
  });

const plaque = (): string =>
  inked(2.4, [-2, -3], (ink) => {
    for (const x of [214, 258])
      cord(ink, [
        [x, 10],
        [x, 52],
      ]);
    ink.shape(plank(200, 48, 72, 124, { corner: 5, seed: 3 }), tone(TIMBER));
    ink.line(plank(206, 54, 60, 112, { corner: 4, seed: 5, off: 0.6 }), GOLD, 1.8);
    for (const [i, sign] of ['设', '置'].entries())
      ink.raw(brushed(sign, { size: 50, color: PALE, x: 236, y: 84 + i * 52 }));
  });

const BEADS = [
  [-0.3, 1.5, 3.3],
  [0.2, 1.9, 3.6],
  [-0.4, 1.4, 3.5],
  [-0.3, 1.6, 3.6],
  [0.1, 1.8, 3.5],
  [-0.4, 1.4, 3.2],
  [-0.2, 1.9, 3.6],
  [-0.3, 1.5, 3.3],
];

/** The collector's abacus, large enough to be read. */
function abacus(ink: Ink, { hand }: Body): void {
  const frame = (edge: number) =>
    hand.polygon([
      [-2.5 + edge, -6 + edge],
      [28 - edge, -6 + edge],
      [28 - edge, 6 - edge],
      [-2.5 + edge, 6 - edge],
    ]);
  ink.shape(frame(0), tone(TIMBER), { line: 2.6 });
  ink.flat(frame(1.6), '#2a1a2c');
  for (const [i, low] of BEADS.entries()) {
    const x = 1.4 + i * 3.28;
    ink.line(
      hand.line([
        [x, -4.3],
        [x, 4.3],
      ]),
      '#b98a5a',
      2,
    );
    for (const y of [i % 3 ? -3.5 : -2.9, ...low])
      ink.shape(hand.ellipse(x, y, 1.42, 0.8), tone(y < -2 ? '#e8553a' : '#f0b43a'), {
        line: 1.1,
        lit: [-0.8, -1.2],
      });
  }
  const bar: Pt[] = [
    [-0.6, -2],
    [26.4, -2],
    [26.4, -1.3],
    [-0.6, -1.3],
  ];
  ink.flat(hand.polygon(bar), '#b0744a');
}

const collector = (): Drawing => {
  const parts = pozus.parts.map((part, i) =>
    i === pozus.parts.length - 1 ? { ...part, draw: abacus } : part,
  );
  const pose = {
    ...POSES.stand,
    lean: 10,
    head: 4,
    near: [15, 9],
    far: [18, 13],
    arm: -15,
    face: 'smile',
  } as const;
  return actor({ ...pozus, parts }, pose, { size: 8, wind: [-1, 0], rim: [0, 0] }).drawing;
};

/** The collector, who leans in from the right. */
const settingBgR = (): Drawing => {
  const { svg, x, width } = collector();
  // Mirrored, so that the picture begins with the abacus.
  return collage(500, 600, [at(x + width, 800, svg, ' scale(-1 1)')]);
};

export const pictures: Pictures = {
  density: 1.5,
  drawings: {
    settingBg: collage(
      800,
      600,
      [
        `<g transform="scale(1.25)">${booth()}</g>`,
        `<g transform="scale(1.25)">${awning()}</g>`,
        `<g transform="scale(1.25)">${plaque()}</g>`,
      ],
      -400,
    ),
    setBgR: settingBgR(),
    ...Object.fromEntries(
      ROWS.flatMap((row, i) => [
        [`set${i}`, titleOf(row, i)],
        ...row.values.flatMap(([, says], v) => [
          [`set${i}${v + 1}`, stripOf(row, i, v)],
          [`setTxt${i}${v + 1}`, remark(says)],
        ]),
      ]),
    ),
  },
};
