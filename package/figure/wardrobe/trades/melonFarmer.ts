import { type Ink, mix, type Path, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { besideFace } from '../carrying';
import { NIGHT } from '../materials';

const RIND = '#2f8f3c';

function melonAt(ink: Ink, at: Space, radius: number, dark = 0): void {
  const rind = mix(RIND, NIGHT, dark);
  ink.shape(at.ellipse(0, 0, radius * 1.08, radius), tone(rind), { gloss: true });
  for (const x of [-0.66, -0.2, 0.3, 0.74]) {
    const bend = x * radius;
    const high = radius * Math.sqrt(1 - x * x) * 0.94;
    ink.line(
      at.line([
        [bend * 0.8, -high],
        [bend * 1.14, -high * 0.3],
        [bend * 1.02, high * 0.3],
        [bend * 0.8, high],
      ]),
      mix('#123f28', NIGHT, dark),
      radius * 0.2 * at.size,
    );
  }
}

/** A melon like a cart wheel on the forearm. In an opened hand it is split: red, with pips. */
export const melon = (radius: number, far = false): Part => ({
  after: far ? 'farArm' : 'held',
  inFarHand: far,
  draw(ink, body) {
    const hand = far ? body.farHand : besideFace(body.hand, body.head, { at: [radius * 0.72, 0], radius });
    const { x, y, turn, size } = hand.pin(radius * 0.72, far ? -radius * 0.3 : 0);
    const at = new Space(x, Math.min(y, -radius * size), turn, size);
    if (far || !body.unfolded) {
      melonAt(ink, at, radius, far ? 0.22 : 0);
      return;
    }
    const half = (r: number): Path =>
      at.blob(
        [
          [0, -r * 1.1],
          [r * 0.8, -r * 0.8],
          [r * 1.14, 0],
          [r * 0.8, r * 0.8],
          [0, r * 1.1],
        ],
        0.13,
      );
    ink.shape(half(radius), tone(RIND));
    ink.flat(half(radius * 0.84), '#f4f7d0');
    ink.flat(half(radius * 0.72), '#ff4d5e');
    for (const [x, y] of [
      [0.24, -0.5],
      [0.5, -0.16],
      [0.24, 0.1],
      [0.5, 0.34],
      [0.2, 0.6],
    ])
      ink.flat(at.ellipse(x * radius, y * radius, 0.9, 0.6), '#2a1418');
  },
});

/** A very wide straw hat. */
export const sunHat = (color: string, wide = 19): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [-wide, -1.6],
          [-wide * 0.5, -7.4],
          [-4, -12.6],
          [1, -15.4],
          [5.4, -12.8],
          [wide * 0.56, -8],
          [wide + 1, -3],
          [wide * 0.5, -3.2],
          [0, -3],
          [-wide * 0.5, -1],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    const dark = tone(color).shade;
    for (const share of [0.36, 0.68])
      ink.line(
        head.line([
          [-wide * share * 0.92, -14.6 + share * 13.4],
          [0, -14 + share * 11],
          [wide * share, -14.8 + share * 12.4],
        ]),
        dark,
        0.8 * head.size,
      );
  },
});

/** Bushy white eyebrows. */
export const caterpillars = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, y, long] of [
      [3.4, -3, 3.6],
      [8, -3.2, 2],
    ])
      ink.shape(
        head.blob(
          [
            [x - long, y + 1.6],
            [x - long * 0.4, y - 1.2],
            [x + long * 0.6, y - 0.9],
            [x + long, y + 1.2],
            [x, y + 0.8],
          ],
          0.16,
        ),
        tone(color),
        { line: ink.lineWidth * 0.6 },
      );
  },
});
