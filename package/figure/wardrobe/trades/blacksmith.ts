import { mix, Path, tone } from '../../../art/Ink';
import { limbPath } from '../../body';
import type { Part } from '../../Look';
import { inHand } from '../carrying';
import { WOOD } from '../materials';
import { rod } from '../sticks';

/** A very thick near arm in a fireproof glove. */
export const smithArm = (glove: string, wide = 2): Part => ({
  after: 'nearArm',
  draw(ink, body) {
    const { near, look, size, hand } = body;
    const width = look.build.arm * size * wide;
    const skin = tone(look.skin);
    ink.shape(limbPath(near, width, 0, 0.68), skin);
    const [x, y] = near.root;
    ink.shape(Path.circle(x, y + 0.4 * size, width * 1.12), skin);
    for (const [dx, dy] of [
      [-1.6, 1],
      [1.4, 2.6],
      [0.4, -1.4],
    ])
      ink.flat(Path.circle(x + dx * size, y + dy * size, 0.75 * size), mix(look.skin, '#7a2a1a', 0.5));
    ink.shape(limbPath(near, width * 1.12, 0.66, 0.9), tone(glove));
    ink.shape(
      hand.blob(
        [
          [-4.6, -3.8],
          [1, -5],
          [4.8, -3.4],
          [5.2, 2.4],
          [2, 4.8],
          [-4, 4],
        ],
        0.16,
      ),
      tone(glove),
      { gloss: true },
    );
    for (const at of [-1.6, 1.4])
      ink.line(
        hand.line([
          [at, 0.4],
          [at + 0.2, 4],
        ]),
        tone(glove).line,
        ink.lineWidth * 0.9,
      );
  },
});

/** A forge hammer on a handle as long as a leg, its face still red. */
export const forgeHammer = (glow: string, length = 30): Part =>
  inHand((ink, hand) => {
    ink.shape(rod(hand, -10, length, 1.3), tone(WOOD));
    ink.shape(
      hand.polygon([
        [length - 4.6, -8],
        [length + 4.6, -8],
        [length + 5, 6],
        [length + 2, 10],
        [length - 2, 10],
        [length - 5, 6],
      ]),
      tone('#4a4854'),
      { gloss: true },
    );
    ink.shape(
      hand.polygon([
        [length - 5.2, -10],
        [length + 5.2, -10],
        [length + 4.8, -6],
        [length - 4.8, -6],
      ]),
      tone(glow),
    );
    ink.flat(
      hand.polygon([
        [length - 3.6, -9.2],
        [length + 3.6, -9.2],
        [length + 3.2, -7.8],
        [length - 3.2, -7.8],
      ]),
      '#ffe28a',
    );
  });

/** A short pipe that glows by itself, and its curl of smoke. */
export const pipe = (glow: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.band(
        [
          [6.4, 4.6],
          [10.4, 6],
          [13, 5],
        ],
        [0.7, 0.8, 0.9],
      ),
      tone('#4a2c20'),
      { line: ink.lineWidth * 0.8 },
    );
    ink.shape(
      head.polygon([
        [11.4, 1],
        [15.4, 1],
        [14.8, 6],
        [12, 6],
      ]),
      tone('#6a3a24'),
      { line: ink.lineWidth * 0.8 },
    );
    ink.flat(head.ellipse(13.4, 1, 2, 1.1), glow);
  },
});

/** Rivets in a belt, straight from the coals. */
export const hotRivets = (glow: string): Part => ({
  after: 'hips',
  draw(ink, { hips, look }) {
    const wide = look.build.hips;
    for (const x of [-0.7, -0.1, 0.5, 1])
      ink.shape(hips.ellipse(wide * x, -2.9, 1.3), tone(glow), { line: ink.lineWidth * 0.6 });
  },
});

/** An apron's bib over a cloth that is wound round the chest. */
export const bib = (leather: string, cloth: string): Part => ({
  after: 'trunk',
  draw(ink, body) {
    const { chest, look } = body;
    const s = look.build.shoulders;
    ink.shape(
      chest.blob(
        [
          [-s * 0.98, 2.6],
          [s * 0.2, 3.6],
          [s * 1.04, 2.4],
          [s * 1.06, 8],
          [s * 0.2, 9.2],
          [-s * 0.94, 8],
        ],
        0.1,
      ),
      tone(cloth),
    );
    ink.line(
      chest.line([
        [-s * 0.9, 5.4],
        [s * 0.2, 6.4],
        [s, 5],
      ]),
      tone(cloth).shade,
      ink.lineWidth * 0.8,
    );
    for (const x of [-0.2, 0.8])
      ink.line(
        chest.line([
          [s * x, 6],
          [s * (x * 0.7), -2],
        ]),
        tone(leather).line,
        2 * body.size,
      );
    ink.shape(
      chest.blob(
        [
          [-s * 0.3, 5.4],
          [s * 0.94, 5],
          [s * 0.84, 18],
          [-s * 0.5, 18],
        ],
        0.08,
      ),
      tone(leather),
    );
  },
});

/** A large earring. */
export const earring = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.line(head.ellipse(-2.6, 6.6, 2.9, 3.3), '#2a1418', 2.5 * head.size);
    ink.line(head.ellipse(-2.6, 6.6, 2.9, 3.3), color, 1.4 * head.size);
  },
});
