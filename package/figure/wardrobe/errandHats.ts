import { mix, type Pt, tone } from '../../art/Ink';
import type { Part } from '../Look';
import { inHand } from './tools';

/** The knitted cap of the harbour, rolled up once: below it one hears the gulls, above it is where the pay is. */
export const dockersCap = (wool: string, roll: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const dome: Pt[] = [
      [10, -5.8],
      [8.4, -11.4],
      [2, -15.4],
      [-6, -15],
      [-11, -9.4],
      [-11.6, -3.4],
    ];
    ink.shape(head.blob(dome, 0.14), tone(wool), { gloss: true });
    for (const [x, lean] of [
      [-6.4, -1.6],
      [-1.4, -0.6],
      [3.8, 0.6],
    ])
      ink.line(
        head.line([
          [x, -6.8],
          [x - lean, -13.4],
        ]),
        tone(wool).shade,
        1 * head.size,
      );
    ink.shape(
      head.band(
        [
          [-12, -3.4],
          [-2, -6.2],
          [10.8, -7.4],
        ],
        [2.5, 2.7, 2.3],
      ),
      tone(roll),
    );
  },
});

/** Black, so that nobody sees him on the stage; the veil is thrown back, since he wants to see. */
export const stageHood = (cloth: string, lining: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.polygon([
        [8.6, -6.6],
        [5, -15.4],
        [-7, -19.4],
        [-19.4, -14.4],
        [-17, -6],
        [-10, -8.4],
      ]),
      tone(lining),
    );
    ink.shape(
      head.blob(
        [
          [8.8, -4.8],
          [7, -10.4],
          [0, -13.2],
          [-8, -11.4],
          [-12, -5],
          [-11.4, 3],
          [-12.6, 11],
          [-4, 12.6],
          [1.6, 9.8],
          [-2.6, 6.4],
          [-4, 1],
          [-1.6, -4.2],
          [3.4, -5.6],
        ],
        0.12,
      ),
      tone(cloth),
      { gloss: true },
    );
    ink.line(
      head.line([
        [8, -5],
        [3.2, -6.2],
        [-2, -4.4],
        [-4.4, 1],
        [-2.8, 6.8],
        [1, 9.6],
      ]),
      lining,
      1 * head.size,
    );
  },
});

/** A ridge tile, tied under the chin: what falls from roofs can fall on this. */
export const ridgeTile = (slate: string, cord: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.line(
      head.line([
        [-3.4, -4],
        [-1.4, 5],
        [2.4, 8.4],
      ]),
      cord,
      1.3 * head.size,
    );
    const dye = tone(slate);
    ink.shape(
      head.blob(
        [
          [14.6, -5.6],
          [11, -11.4],
          [2, -14.8],
          [-8, -13.4],
          [-14.4, -7],
          [-16.6, -1.6],
          [-8, -4.6],
          [2, -6.8],
          [9, -6.4],
        ],
        0.12,
      ),
      dye,
      { gloss: true },
    );
    for (const [x, y, up] of [
      [-7.4, -5, 7],
      [0.6, -6.8, 7.2],
    ])
      ink.line(
        head.line([
          [x, y],
          [x + 1.4, y - up],
        ]),
        dye.line,
        1 * head.size,
      );
    ink.shape(head.ellipse(13.4, -6.4, 3.3), tone(mix(slate, '#ffffff', 0.25)));
    ink.flat(head.ellipse(13.4, -6.4, 1.3), dye.line);
  },
});

/** Hair into which the sugar has dripped: it was spun once round the stick, and stayed. */
export const spunHair = (sugar: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const dye = tone(sugar);
    const turns: readonly (readonly [x: number, y: number, wide: number, high: number])[] = [
      [-0.8, -9.4, 11.4, 4.2],
      [-1.4, -14.8, 8.6, 3.9],
      [-0.4, -19.6, 5.6, 3.3],
    ];
    ink.shape(
      head.band(
        [
          [-3, -20.6],
          [0.4, -24.6],
          [4.6, -25],
          [5, -22.6],
        ],
        [2.8, 2, 1.3, 0.4],
      ),
      dye,
    );
    for (const [x, y, wide, high] of [...turns].reverse()) {
      ink.shape(head.pin(x, y, -9).ellipse(0, 0, wide, high), dye, { gloss: true });
      ink.flat(
        head.pin(x + wide * 0.4, y - high * 0.35, -4).ellipse(0, 0, wide * 0.26, high * 0.2),
        '#fffbe6',
        0.85,
      );
    }
  },
});

/** The fool's white patch: whoever speaks for two puppets paints himself as the third. */
export const foolsPatch = (ground: string, rouge: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.flat(
      head.blob(
        [
          [5.5, -2.6],
          [6.3, -2.6],
          [7.6, 0.4],
          [8.8, 1.6],
          [7.6, 3.2],
          [3.4, 4],
          [0.6, 3],
          [1, 1.4],
          [4, 2.5],
          [5.7, 1],
        ],
        0.1,
      ),
      ground,
      0.95,
    );
    ink.flat(head.ellipse(0.4, 5.2, 1.8, 1.3), rouge, 0.85);
  },
});

/** The general's own crown, for whoever has carved the general: a plate of gold and a ball on each side. */
export const stageCrown = (gold: string, ball: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.polygon([
        [9.6, -5.4],
        [11, -12],
        [5.4, -11],
        [1.4, -19],
        [-3, -12],
        [-11, -14.4],
        [-10.6, -4.4],
        [-1, -6.6],
      ]),
      tone(gold),
      { gloss: true },
    );
    for (const [x, y, r] of [
      [11, -13, 2.6],
      [1.4, -20.4, 3.2],
      [-11.6, -15.6, 2.8],
    ])
      ink.shape(head.ellipse(x, y, r), tone(ball), { gloss: true });
    ink.shape(head.ellipse(1.2, -10.4, 2.4), tone(ball), { line: ink.lineWidth * 0.7 });
  },
});

/** The nose of whoever glues paper all day. */
export const paste = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [7, 0.4],
          [9.4, 0.2],
          [9.2, 2.6],
          [7.6, 4.8],
          [6.6, 2.4],
        ],
        0.16,
      ),
      tone(color),
      { line: ink.lineWidth * 0.6 },
    );
  },
});

/** The visor of whoever looks at small things by lamplight. */
export const visor = (green: string, strap: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.band(
        [
          [-10.4, -4],
          [-2, -6.4],
          [8.8, -6.2],
        ],
        [1.5, 1.6, 1.5],
      ),
      tone(strap),
    );
    ink.shape(
      head.polygon([
        [2, -7.6],
        [9, -7.4],
        [17, -3.2],
        [14.8, -2],
        [8.4, -4.4],
        [2, -5],
      ]),
      tone(green),
      { gloss: true },
    );
  },
});

/** One hat of several, when the others are off. */
export const workHat = (
  color: string,
  { wide = 11.6, high = 6, at: [x, y, turn] = [0, -6, -7] } = {},
): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const at = head.pin(x, y, turn);
    ink.shape(
      at.blob(
        [
          [-wide * 0.62, 0],
          [-wide * 0.58, -high],
          [0, -high - 1.6],
          [wide * 0.58, -high],
          [wide * 0.62, 0],
        ],
        0.12,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(
      at.band(
        [
          [-wide - 1, 1.4],
          [0, -0.6],
          [wide + 2.4, 0.8],
        ],
        [1.2, 2, 1.3],
      ),
      tone(color),
    );
  },
});

/** The morning's rolling pin, in the hand. */
export const pinInHand = (): Part =>
  inHand((ink, hand) => {
    const rod = (from: number, to: number, wide: number) =>
      hand.band(
        [
          [from, 0],
          [to, 0],
        ],
        [wide, wide],
      );
    ink.shape(rod(-4, 27, 1.3), tone('#8a5a34'));
    ink.shape(rod(5, 22, 3.6), tone('#e8c088'), { gloss: true });
  });
