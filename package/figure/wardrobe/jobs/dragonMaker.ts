import { type Pt, tone } from '../../../art/Ink';
import { trunk } from '../../body';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { inHand, onBack } from '../carrying';

/** Scales of red paper, glued on in rows. */
export const paperScales = (color: string, edge: string): Part => ({
  after: 'trunk',
  draw(ink, body) {
    ink.shape(trunk(body, 0.9), tone(color));
    const { chest, look, size } = body;
    const s = look.build.shoulders;
    [2, 6, 10, 14].forEach((y, row) => {
      for (const x of row % 2 ? [-0.5, 0.1, 0.7] : [-0.8, -0.2, 0.4])
        ink.line(
          chest.line([
            [x * s, y - 2],
            [x * s + 1.6, y + 1],
            [x * s + 3.4, y - 2],
          ]),
          edge,
          1.1 * size,
        );
    });
  },
});

/** The neck of a dragon on bamboo ribs, half covered in paper, its head already finished. */
export const paperDragon = (color: string, gold: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 20);
    const spine: Pt[] = [
      [-4, 12],
      [-14, 4],
      [-18, -9],
      [-13, -22],
      [-4, -30],
    ];
    ink.shape(back.band(spine, [1, 1, 1, 1, 1]), tone('#d9b25a'));
    spine.slice(0, 4).forEach(([x, y], i) => {
      const [nx, ny] = spine[i + 1];
      for (const share of [0.35, 0.85]) {
        const rib = back.pin(x + (nx - x) * share, y + (ny - y) * share, turnOf([x, y], [nx, ny]));
        ink.line(rib.ellipse(0, 0, 1.8, 6.4), '#3a2418', 2.3 * back.size);
        ink.line(rib.ellipse(0, 0, 1.8, 6.4), '#ecd08a', 1.1 * back.size);
      }
    });
    ink.shape(
      back.band([spine[2], [-17, -16], spine[3], [-8, -27], spine[4]], [5.4, 6, 6, 5.6, 5.4], false),
      tone(color),
      { gloss: true },
    );
    const head = new Space(...back.at(-1, -32), back.turn * 0.4 - 4, back.size);
    for (const [x, y, turn] of [
      [-4, -6, -62],
      [0, -7, -42],
    ]) {
      const horn = head.pin(x, y, turn);
      ink.shape(
        horn.band(
          [
            [0, 0],
            [0, -7],
            [3, -12],
          ],
          [1.6, 1.3, 0.3],
        ),
        tone(gold),
      );
    }
    ink.shape(
      head.blob(
        [
          [-8, 3],
          [-13, -1],
          [-8, -2.4],
          [-11, -7],
          [-5, -7],
          [2, -8.6],
          [8, -4.6],
          [16, -5.6],
          [19.4, -2],
          [18, 1],
          [8, 1.4],
          [3, 3],
          [10, 5],
          [15, 4.4],
          [13, 8],
          [4, 8.6],
          [-4, 7],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    for (const x of [8.6, 12, 15.4])
      ink.flat(
        head.polygon([
          [x - 1.4, 0.6],
          [x + 1.4, 0.4],
          [x, 4],
        ]),
        '#ffffff',
      );
    ink.shape(head.ellipse(4, -3.6, 2.8), tone('#ffffff'), { line: ink.lineWidth * 0.7 });
    ink.flat(head.ellipse(4.8, -3.4, 1.3), '#1a1018');
    ink.line(
      head.line([
        [1, -7],
        [5, -7.6],
        [8, -5],
      ]),
      gold,
      1.7 * head.size,
    );
  },
});

/** Three claws of gilded bamboo on the hand. */
export const dragonClaw = (color: string, gold: string): Part =>
  inHand((ink, hand) => {
    for (const turn of [-34, 0, 34]) {
      const claw = hand.pin(4, 0, turn);
      ink.shape(
        claw.band(
          [
            [0, 0],
            [7, -1.6],
            [13, 2.4],
          ],
          [2, 1.7, 0.2],
        ),
        tone(gold),
      );
    }
    ink.shape(hand.ellipse(3, 0, 5.4, 5.8), tone(color), { gloss: true });
  });

/** Glue on the nose. */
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
