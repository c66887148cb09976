import { tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { onBack } from '../carrying';

/** A soft cap that falls over backwards and ends in a pompom. */
export const pompomCap = (color: string, ball: string, radius = 4.2): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [8.4, -4.2],
          [7, -9.6],
          [0, -12.4],
          [-9, -13.4],
          [-17, -9],
          [-19, -2.4],
          [-14, -3.6],
          [-10.4, -5],
          [-9.2, -1.6],
          [-2, -3.6],
          [4, -4.4],
        ],
        0.13,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(head.ellipse(-18, 0.6, radius), tone(ball), { gloss: true });
  },
});

/** A mask that is pushed up on the brow. */
export const maskUp = (color: string, paint: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const face = head.pin(6.4, -9, -38);
    ink.shape(
      face.blob(
        [
          [-4.6, -2.6],
          [0, -4.6],
          [4.4, -2.4],
          [3.6, 2.6],
          [0, 4],
          [-4, 2.4],
        ],
        0.15,
      ),
      tone(color),
      { gloss: true },
    );
    for (const x of [-1.8, 1.9]) ink.flat(face.ellipse(x, -0.6, 1.1, 0.9), '#14101c');
    ink.line(
      face.line([
        [-2, 2],
        [0, 2.6],
        [2, 1.8],
      ]),
      paint,
      0.9 * face.size,
    );
  },
});

/** A short sword on the back, its hilt behind the neck. */
export const backSword = (sheath: string, trim: string, length = 38): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 24).pin(-4.6, 4, -146);
    ink.shape(
      back.band(
        [
          [-length * 0.4, 0],
          [length * 0.4, 0],
        ],
        [2, 2.3],
      ),
      tone(sheath),
      { gloss: true },
    );
    ink.shape(
      back.band(
        [
          [length * 0.42, -4],
          [length * 0.42, 4],
        ],
        [1.3, 1.3],
      ),
      tone(trim),
    );
    ink.shape(
      back.band(
        [
          [length * 0.46, 0],
          [length * 0.72, 0],
        ],
        [1.5, 1.9],
      ),
      tone(trim),
    );
  },
});

/** Toggles up the side, from the hip to the neck. */
export const toggles = (color: string): Part => ({
  after: 'hips',
  draw(ink, { chest, look }) {
    const wide = look.build.shoulders;
    for (const y of [1, 4.6, 8.2, 11.8])
      ink.line(
        chest.line([
          [wide * 0.05, y],
          [wide * 0.75, y - 0.5],
        ]),
        color,
        1.3 * chest.size,
      );
  },
});
