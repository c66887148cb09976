import { type Ink, mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { aboveGround, broadInHand, inHand } from '../carrying';
import { WOOD } from '../materials';
import { rod } from '../sticks';

/** Transparent shoulder pieces of blown sugar. */
export const candyShoulders = (color: string): Part[] =>
  (['farArm', 'nearArm'] as const).map((after) => ({
    after,
    draw(ink, { near, far, chest, size }) {
      const [x, y] = (after === 'farArm' ? far : near).root;
      const at = new Space(x, y, chest.turn, size);
      const pieces: Pt[][] = [
        [
          [-5, 2],
          [-9.4, -7],
          [-2, -3.6],
        ],
        [
          [-3.6, -1],
          [-2.6, -11.4],
          [2.4, -3],
        ],
        [
          [0, -2],
          [6.4, -8.6],
          [5, 2],
        ],
      ];
      for (const piece of pieces) ink.shape(at.polygon(piece), tone(color), { gloss: true });
      ink.shape(
        at.blob(
          [
            [-5.6, 4],
            [-4.8, -2.6],
            [0, -4.6],
            [5, -2.4],
            [5.4, 4],
            [0, 2.4],
          ],
          0.14,
        ),
        tone(mix(color, '#ffffff', 0.3)),
        { gloss: true },
      );
    },
  }));

/** Sugar animals on sticks, in a tray that hangs behind the hip. */
export const sugarTray = (color: string): Part => ({
  after: 'behind',
  draw(ink, { hips, drag, size }) {
    const tray = aboveGround(hips.pin(-10, -3, drag[0] * 2), [
      [-11, 0],
      [-11, -22],
    ]);
    const sweet = tone(color);
    const sticks: readonly (readonly [number, number, number])[] = [
      [-8, -15, -26],
      [-2, -22, -12],
      [5, -13, 2],
    ];
    sticks.forEach(([x, y, turn], i) => {
      const at = tray.pin(x, 0, turn);
      ink.line(
        at.line([
          [0, 0],
          [0, y],
        ]),
        '#f6e6c0',
        1.3 * size,
      );
      const beast = at.pin(0, y, 0, 1.3);
      const shapes: Pt[][] = [
        // A fish, a hare, a bird.
        [
          [5, 0],
          [1, -3.8],
          [-3, -1],
          [-6.4, -4],
          [-6.4, 4],
          [-3, 1],
          [1, 3.8],
        ],
        [
          [-4, 4],
          [-4, -1],
          [-2.6, -8.4],
          [-0.4, -3],
          [2, -8.4],
          [3.8, -1.6],
          [4, 4],
        ],
        [
          [6, -3.6],
          [2.4, -5],
          [-0.6, -1.6],
          [-7, -3],
          [-4, 3.6],
          [2.4, 3.6],
        ],
      ];
      ink.shape(beast.blob(shapes[i], 0.13), sweet, { gloss: true });
    });
    ink.shape(
      tray.blob(
        [
          [-11, -2.4],
          [7, -2.4],
          [6, 3.4],
          [-10, 3.4],
        ],
        0.07,
      ),
      tone(WOOD),
      { gloss: true },
    );
  },
});

function bubble(ink: Ink, at: Space, color: string, radius: number): void {
  ink.shape(
    at.blob(
      [
        [-radius * 1.2, 0],
        [-radius * 0.6, -radius * 0.86],
        [radius * 0.2, -radius],
        [radius, -radius * 0.4],
        [radius * 0.96, radius * 0.5],
        [radius * 0.1, radius],
        [-radius * 0.64, radius * 0.8],
      ],
      0.17,
    ),
    tone(color),
    { gloss: true },
  );
  ink.flat(
    at.ellipse(radius * 0.2, radius * 0.1, radius * 0.6, radius * 0.56),
    mix(color, '#fff0b8', 0.5),
    0.8,
  );
  ink.flat(at.ellipse(-radius * 0.3, -radius * 0.5, radius * 0.28, radius * 0.18), '#ffffff', 0.95);
}

/** A large bubble of blown sugar by itself. */
export const sugarBubble = (color: string): Part => inHand((ink, hand) => bubble(ink, hand, color, 14));

/** A long pipe with a bubble of hot sugar at its end. */
export const blowPipe = (color: string, radius = 8): Part =>
  broadInHand({ at: [16 + radius, 0], radius }, (ink, hand) => {
    ink.shape(rod(hand, -9, 17, 1), tone('#6a6a76'));
    bubble(ink, hand.pin(16 + radius, 0), color, radius);
  });

/** Spun sugar that is piled up on the head in three turns. */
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
