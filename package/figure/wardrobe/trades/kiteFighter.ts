import { type Ink, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { drawHair, HAIR } from '../../near/locks';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { aboveGround, inHand } from '../carrying';
import { STEEL } from '../materials';

/** A paper swallow seen from below, its beak up. */
function drawSwallow(ink: Ink, kite: Space, paper: string, tips: string): void {
  const fork: Pt[] = [
    [3, 8],
    [10, 25],
    [1.4, 13],
  ];
  ink.shape(kite.polygon(both(fork)), tone(tips));
  const wing: Pt[] = [
    [2.4, -8],
    [13, -11],
    [25, -6],
    [33, 5],
    [20, 2],
    [11, 5],
    [3, 7],
  ];
  ink.shape(kite.blob(both(wing), 0.07), tone(paper), { gloss: true });
  for (const side of [-1, 1]) {
    ink.flat(
      kite.blob(
        [
          [side * 21, -7.6],
          [side * 26, -5],
          [side * 32, 3.8],
          [side * 21, 1.4],
        ],
        0.08,
      ),
      tips,
    );
    ink.flat(kite.ellipse(side * 12.5, -3.4, 3.2, 2.8), '#fff4dc');
    ink.line(
      kite.line([
        [side * 3, -6],
        [side * 20, -3],
      ]),
      tone(paper).line,
      0.5 * kite.size,
    );
  }
  ink.shape(
    kite.blob(
      [
        [0, -15.5],
        [3.6, -10],
        [3.4, 4],
        [0, 11],
        [-3.4, 4],
        [-3.6, -10],
      ],
      0.14,
    ),
    tone(tips),
    { gloss: true },
  );
  ink.flat(kite.ellipse(0, -7.6, 2, 2.4), paper);
}

const both = (points: readonly Pt[]): Pt[] => [...points, ...points.map(([x, y]): Pt => [-x, y]).reverse()];

/** A kite in the air above the fighter, on a line from the far hand. */
export const kite = (paper: string, tips: string, high = 41): Part => ({
  after: 'behind',
  tail: {
    name: 'kite',
    links: Array.from({ length: 4 }, () => high / 4),
    fall: [-0.62, -0.78],
    weight: 0.5,
    root: ({ chest }) => chest.at(-2, -3),
  },
  draw(ink, { tails, farHand, size }) {
    const [x, y] = tails.kite[tails.kite.length - 1];
    const tilt = turnOf(tails.kite[0], [x, y]) + 90;
    const at = aboveGround(
      new Space(x, y, tilt * 0.4 + 40, size),
      both([
        [34, 5],
        [10, 26],
      ]),
    );
    ink.line(Path.open([[farHand.x, farHand.y], at.at(0, 0)]), '#2a2430', 1.1 * size);
    ink.line(Path.open([[farHand.x, farHand.y], at.at(0, 0)]), '#ffffff', 0.6 * size);
    drawSwallow(ink, at, paper, tips);
  },
});

/** The same kite in flight, as large as a super move shows it. */
export const flyingKite = (paper: string, tips: string): Part =>
  inHand((ink, hand) => drawSwallow(ink, hand.pin(16, 0, 90), paper, tips));

/** A reel of glass-rubbed line with a blade round half its rim. */
export const reel = (color: string, far = false): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.blob(
        [
          [-3, -6],
          [4, -8.6],
          [10.6, -5],
          [13, 3],
          [9, -1],
          [4, -3.6],
        ],
        0.14,
      ),
      tone(STEEL),
      { gloss: true },
    );
    ink.shape(hand.ellipse(3, 0, 5), tone(color));
    ink.shape(hand.ellipse(3, 0, 2.6), tone('#fff4dc'), { line: ink.lineWidth * 0.6 });
  }, far);

/** Spools on both hips. */
export const spools = (color: string, line: string): Part => ({
  after: 'hips',
  draw(ink, { hips, look }) {
    const wide = look.build.hips;
    for (const x of [-wide * 1.1, wide * 0.9]) {
      ink.shape(hips.ellipse(x, 0.4, 3.3, 4.6), tone(color));
      ink.shape(hips.ellipse(x + 0.5, 0.4, 1.9, 3), tone(line), { line: ink.lineWidth * 0.6 });
    }
  },
});

/** Short hair that the wind has blown over the brow. */
export const blownHair = (color: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    drawHair(
      ink,
      head,
      head.blob(
        [
          [-4.6, 1.4],
          [-8.6, 2.6],
          [-7.8, -0.6],
          [-9.4, -4.6],
          [-5.6, -9.4],
          [1, -11.4],
          [8, -11.8],
          [15.4, -8.6],
          [11, -8],
          [14, -4.4],
          [8.4, -5.6],
          [8.6, -3],
          [4.4, -5.2],
          [1.4, -3],
          [-1.6, -4.4],
          [-3.4, -1],
        ],
        0.07,
      ),
      color,
      HAIR,
      { gloss: true },
    );
  },
});
