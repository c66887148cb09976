import { type Ink, type Pt, tone } from '../../art/Ink';
import type { Part } from '../Look';
import type { Space } from '../Space';
import { STEEL, WOOD } from './materials';

/** The canopy of an umbrella on its stick, seen from the side. */
function drawCanopy(ink: Ink, hand: Space, color: string, length: number): void {
  const [rim, wide] = [length * 0.56, length * 0.72];
  ink.shape(
    hand.band(
      [
        [2, 0],
        [length, 0],
      ],
      [0.8, 0.6],
    ),
    tone(WOOD),
  );
  const bays = [-1, -0.42, 0.3, 1];
  const edge = bays.flatMap((side, i): Pt[] => {
    const next = bays[i + 1];
    const point: Pt = [rim - (1 - side * side) * 3, side * wide];
    return next === undefined ? [point] : [point, [rim + 1.6, ((side + next) / 2) * wide]];
  });
  const dome: Pt[] = [
    [length * 0.78, wide * 0.82],
    [length * 0.95, wide * 0.42],
    [length * 1.01, 0],
    [length * 0.95, -wide * 0.42],
    [length * 0.78, -wide * 0.82],
  ];
  ink.shape(hand.blob([...edge, ...dome], 0.13), tone(color), { gloss: true });
  for (const side of [-0.42, 0.3])
    ink.stroke(
      [hand.at(length, 0), hand.at(length * 0.86, side * wide * 0.8), hand.at(rim - 2, side * wide)],
      tone(color).line,
      ink.lineWidth * 1.3,
    );
  ink.shape(
    hand.band(
      [
        [length, 0],
        [length + 4, 0],
      ],
      [0.9, 0.3],
    ),
    tone(STEEL),
    { line: ink.lineWidth * 0.7 },
  );
}

/** An umbrella: handle, ribs and a pointed ferrule; open, it is a roof and a shield. */
export function umbrella(color: string, length = 34): Part {
  return {
    after: 'held',
    draw(ink, { hand, unfolded }) {
      ink.shape(
        hand.band(
          [
            [-8, 2.8],
            [-8.6, 0.2],
            [-6, 0],
            [3, 0],
          ],
          [0.8, 0.8, 0.8, 0.9],
        ),
        tone(WOOD),
      );
      if (unfolded) {
        drawCanopy(ink, hand, color, length);
        return;
      }
      ink.shape(
        hand.blob(
          [
            [3, -1.4],
            [7, -3.1],
            [length * 0.55, -2.4],
            [length * 0.9, -0.7],
            [length * 0.9, 0.7],
            [length * 0.55, 2.4],
            [7, 3.1],
            [3, 1.4],
          ],
          0.12,
        ),
        tone(color),
        { gloss: true },
      );
      for (const y of [-1.1, 0.9])
        ink.line(
          hand.line([
            [6, y * 1.6],
            [length * 0.86, y * 0.3],
          ]),
          tone(color).shade,
          ink.lineWidth * 0.6,
        );
      ink.shape(
        hand.band(
          [
            [length * 0.88, 0],
            [length + 3, 0],
          ],
          [0.8, 0.25],
        ),
        tone(STEEL),
        { line: ink.lineWidth * 0.7 },
      );
    },
  };
}
