import { clamp } from '../../../../src/engine/clamp';
import { type Ink, mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { aboveGround, onBack } from '../carrying';
import { BRASS, NIGHT } from '../materials';

const WING: readonly Pt[] = [
  [1, 2],
  [-1, -6],
  [-7, -18],
  [-16, -27],
  [-24, -25],
  [-24, -13],
  [-15, -3],
  [-6, 3],
];

/** A beetle's open wings of tin, with gauze wings below them and a lamp at every dot. */
export const beetleWings = (color: string, lamp = '#ffe25a'): Part => ({
  after: 'behind',
  draw(ink, body) {
    const { turn, y } = body.chest;
    // On the ground one wing lies beside the head and the other along the legs, pressed together.
    const lying = clamp((Math.abs(turn) - 45) / 30, 0, 1);
    const pressed = lying * clamp((26 + y / body.size) / 14, 0, 1);
    const flat = onBack(body, 12 * (1 - lying));
    const back = new Space(flat.x, flat.y, turn, body.size * (1 - pressed * 0.42));
    const open = (angle: number): Space => {
      const wing = back.pin(-3, 2, angle, 1.42);
      const low = Math.max(...WING.map(([px, py]) => wing.at(px, py)[1]));
      return new Space(wing.x, wing.y - Math.max(0, low + 1.5) - 4 * lying * body.size, wing.turn, wing.size);
    };
    if (lying < 0.5) drawGauze(ink, back, body.size);
    for (const [wing, dye] of [
      [open(14 + 46 * lying), mix(color, NIGHT, 0.3)],
      [open(-46 - 50 * lying), color],
    ] as const) {
      ink.shape(wing.blob(WING, 0.16), tone(dye), { gloss: true });
      ink.stroke([wing.at(-3, -1), wing.at(-11, -10), wing.at(-20, -21)], '#d8ff9a', 2 * body.size, 0.8);
      for (const [x, y] of [
        [-8, -14],
        [-15, -22],
        [-20, -14],
      ]) {
        ink.shape(wing.ellipse(x, y, 2), tone(lamp), { line: ink.lineWidth * 0.8 });
        ink.flat(wing.ellipse(x + 0.3, y - 0.4, 0.8), '#ffffff');
      }
    }
  },
});

const GAUZE: readonly Pt[] = [
  [-2, 4],
  [-18, 6],
  [-34, 15],
  [-30, 23],
  [-12, 17],
];

function drawGauze(ink: Ink, chest: Space, size: number): void {
  const back = aboveGround(chest, GAUZE);
  ink.shape(back.blob(GAUZE, 0.14), tone('#cfeee0'), { gloss: true });
  for (const [x, y] of [
    [-30, 16],
    [-27, 21],
  ])
    ink.line(
      back.line([
        [-4, 5],
        [x, y],
      ]),
      '#6fae98',
      0.7 * size,
    );
}

/** Feelers, with a knob at each end. */
export const feelers = (color: string, knob: string): Part => ({
  after: 'hat',
  draw(ink, { head, drag }) {
    for (const [x, far] of [
      [5, 14],
      [-1, -5],
    ]) {
      const line: Pt[] = [
        [x, -7],
        [x + 1, -17],
        [far - drag[0] * 0.4, -23],
      ];
      ink.shape(head.band(line, [0.9, 0.8, 0.7]), tone(color), { line: ink.lineWidth * 0.8 });
      ink.shape(head.ellipse(line[2][0], line[2][1], 1.9), tone(knob), { gloss: true });
    }
  },
});

/** A clockwork beetle, as large as a super move shows it. */
export const tinBeetle = (color: string): Part => ({
  after: 'behind',
  draw(ink, { chest }) {
    // The key in its back, wound up three times.
    for (const x of [-9, 1]) ink.line(chest.ellipse(x, -22, 3.6), tone(BRASS).line, 4.4 * chest.size);
    for (const x of [-9, 1]) ink.line(chest.ellipse(x, -22, 3.6), BRASS, 2.6 * chest.size);
    ink.shape(chest.ellipse(-4, -16, 1.6, 7), tone(BRASS));
    for (const x of [-9, -1, 7])
      ink.shape(
        chest.band(
          [
            [x, 4],
            [x + 3, 10],
            [x + 1, 15],
          ],
          [1.6, 1.3, 0.8],
        ),
        tone('#3a3440'),
      );
    ink.shape(
      chest.band(
        [
          [14, -2],
          [22, -5],
          [24, -13],
        ],
        [2.6, 2, 0.6],
      ),
      tone('#3a3440'),
    );
    ink.shape(chest.ellipse(13, 2, 6, 5.4), tone(BRASS), { gloss: true });
    ink.flat(chest.ellipse(15.6, 0.6, 1.6, 2), '#1a1320');
    ink.shape(
      chest.blob(
        [
          [11, 6],
          [10, -6],
          [0, -13],
          [-13, -9],
          [-18, 4],
          [-14, 8],
        ],
        0.16,
      ),
      tone(color),
      { gloss: true },
    );
    ink.line(
      chest.line([
        [10, -3],
        [-3, -4],
        [-17, 3],
      ]),
      tone(color).line,
      1,
    );
  },
});
