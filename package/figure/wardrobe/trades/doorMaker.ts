import { clamp } from '../../../../src/engine/clamp';
import { type Pt, tone } from '../../../art/Ink';
import type { Body, Part } from '../../Look';
import { BEARD, drawHair } from '../../near/locks';
import { Space } from '../../Space';
import { aboveGround } from '../carrying';
import { BRIGHT_BRASS } from '../materials';

/** How far the heavy door swings back and forward from upright, in degrees. */
const MAX_LEAN = { back: -78, forward: 112 };
/** Direction of the hand at the end of an attack, in degrees. */
const STRIKE_END = 208;

/**
 * Limits the swing of the door. The hand may go on round behind the back: the door then comes up the way it went down.
 */
function swungDoor({ hand, chest, size }: Body, points: readonly Pt[]): Space {
  const isFighting = Math.abs(chest.turn) < 55 && size < 2;
  if (!isFighting) return hand;
  const turned = hand.turn + 90;
  const back = clamp((360 - turned) / (360 - STRIKE_END), 0, 1);
  const lean = turned > MAX_LEAN.forward ? MAX_LEAN.forward * back : Math.max(turned, MAX_LEAN.back);
  if (lean === turned) return hand;
  return aboveGround(new Space(hand.x, hand.y, lean - 90, hand.size), points);
}

/** A lacquered door, taller than the fighter, with warm light behind it. */
export const door = (color: string, { low = -32, high = 47, half = 10 } = {}): Part => ({
  after: 'behind',
  draw(ink, body) {
    const { size } = body;
    const at = swungDoor(
      body,
      [low, high].flatMap((x) => [-half - 2, half + 2].map((y): Pt => [x, y])),
    );
    const box = (x0: number, x1: number, y0: number, y1: number) =>
      at.polygon([
        [x0, y0],
        [x1, y0],
        [x1, y1],
        [x0, y1],
      ]);
    // The frame, the light in the gap, and the door itself in front.
    ink.shape(box(low, high, -half - 1, half + 1), tone('#4a1a1c'));
    ink.flat(box(low + 1.6, high - 2, half - 2.2, half), '#ffd76a');
    ink.shape(box(low + 1.4, high - 2.2, -half + 0.4, half - 2.4), tone(color), { gloss: true });
    const dark = tone(color).shade;
    for (const [x0, x1] of [
      [low + 5, low + 27],
      [low + 45, high - 5.6],
    ])
      ink.line(box(x0, x1, -half + 3.4, half - 5.6), dark, 1.2 * size);
    for (let i = 0; i < 3; i++)
      for (const y of [-half + 4, half - 6]) ink.flat(at.ellipse(low + 32 + i * 4, y, 1.2), BRIGHT_BRASS);
    ink.shape(box(high - 1.8, high + 1.8, -half - 3.4, half + 3.4), tone('#3a1a20'));
    ink.shape(at.ellipse(low + 36, -1, 2), tone(BRIGHT_BRASS), { line: ink.lineWidth * 0.7 });
    ink.line(at.ellipse(low + 33, -1, 3.4), '#3a1a1c', 2.2 * size);
    ink.line(at.ellipse(low + 33, -1, 3.4), BRIGHT_BRASS, 1.2 * size);
  },
});

/** Grey whiskers down to the jaw; the crown is bare. */
export const muttonChops = (color: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    drawHair(
      ink,
      head,
      head.blob(
        [
          [-2, -3.4],
          [-6.6, -4.4],
          [-9.4, -1],
          [-9, 3.4],
          [-6.8, 4],
          [-6, 7],
          [-2.6, 6.8],
          [-1.4, 10.2],
          [2, 8.4],
          [3.4, 5.4],
          [0.6, 3.6],
          [-1, 1],
        ],
        0.11,
      ),
      color,
      BEARD,
      { gloss: true },
    );
  },
});

/** Keys on a strap from shoulder to belt. */
export const keys = (color: string, strap: string): Part => ({
  after: 'front',
  draw(ink, { chest, look, size }) {
    const wide = look.build.shoulders;
    const way = (share: number): Pt => [wide * 0.5 - share * wide * 1.5, -2 + share * 18];
    ink.line(chest.line([way(0), way(0.5), way(1)]), '#2a1c20', 3 * size);
    ink.line(chest.line([way(0), way(0.5), way(1)]), strap, 1.8 * size);
    for (let i = 1; i < 4; i++) {
      const [x, y] = way(0.16 + i / 5);
      const key = chest.pin(x, y, -chest.turn * 0.8 + (i % 2 ? 8 : -8));
      ink.shape(
        key.polygon([
          [-0.7, 1],
          [0.7, 1],
          [0.7, 5],
          [2.6, 5],
          [2.6, 7.2],
          [-0.7, 7.2],
        ]),
        tone(color),
        { line: ink.lineWidth * 0.7 },
      );
      ink.shape(key.ellipse(0, 0.4, 2), tone(color), { line: ink.lineWidth * 0.7 });
      ink.flat(key.ellipse(0, 0.4, 0.8), strap);
    }
  },
});

/** A door knocker on the chest. */
export const knocker = (color: string): Part => ({
  after: 'front',
  draw(ink, { chest, size }) {
    ink.line(chest.ellipse(7, 6, 3.4), '#2a1c20', 3 * size);
    ink.line(chest.ellipse(7, 6, 3.4), color, 1.7 * size);
    ink.shape(chest.ellipse(7, 2.2, 2), tone(color), { line: ink.lineWidth * 0.7 });
  },
});
