import { clamp } from '../../../../src/engine/clamp';
import { type Ink, mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Body, Part } from '../../Look';
import { Space } from '../../Space';
import { onBack } from '../carrying';

const FUR = '#8d7f78';
const SNOUT = '#e6dccb';

/** What distinguishes one dog from another. */
interface DogStyle {
  /** The colour of collar and lead. */
  readonly collar: string;
  /** The colour of a small lamp on the collar. Without it there is no lamp. */
  readonly lamp?: string;
  /** The colour of the fur. The default is `FUR`. */
  readonly fur?: string;
}

/** Draws the lead through these points. */
const drawLead = (ink: Ink, color: string, size: number, points: readonly Pt[]): void => {
  ink.line(Path.stroke(points), '#2a1c20', 2.3 * size);
  ink.line(Path.stroke(points), color, 1.2 * size);
};

/** Draws a small lamp with a glow around it. */
export const drawLamp = (ink: Ink, at: Space, x: number, y: number, color: string, r = 1.9): void => {
  ink.flat(at.ellipse(x, y, r * 3.4), color, 0.2);
  ink.flat(at.ellipse(x, y, r * 2.1), color, 0.3);
  ink.shape(at.ellipse(x, y, r), tone(mix(color, '#ffffff', 0.5)), { line: ink.lineWidth * 0.8 });
};

/** A square head with one ear. 0, 0 is the middle of the skull. */
function dogHead(ink: Ink, at: Space, { collar, lamp, fur = FUR }: DogStyle): void {
  ink.shape(
    at.band(
      [
        [-6.4, 5.4],
        [1.4, 7.8],
      ],
      [1.9, 1.9],
    ),
    tone(collar),
  );
  if (lamp) drawLamp(ink, at, 2.6, 9.6, lamp);
  ink.shape(
    at.blob(
      [
        [-5.4, -4.4],
        [-7.4, -12.6],
        [-3.4, -10.8],
        [-0.4, -5.4],
      ],
      0.1,
    ),
    tone(mix(fur, '#2a1c20', 0.35)),
  );
  ink.shape(
    at.blob(
      [
        [-6.6, -4.8],
        [-1, -7],
        [1, -8.4],
        [2, -6.6],
        [5.6, -5.4],
        [6.6, -1],
        [5, 5.6],
        [1, 7.4],
        [-2, 5.8],
        [-4, 8],
        [-5.4, 5],
        [-8.4, 5.4],
        [-7.2, 1],
      ],
      0.1,
    ),
    tone(fur),
  );
  ink.shape(
    at.blob(
      [
        [3, -0.6],
        [8, -2],
        [12, -1.2],
        [12.4, 2],
        [10.6, 5.6],
        [8.6, 4.8],
        [6.6, 7.8],
        [4.6, 5.4],
        [2.4, 6],
      ],
      0.1,
    ),
    tone(SNOUT),
  );
  ink.shape(at.ellipse(11.8, -1, 1.7, 1.4), tone('#2a1c24'), { line: ink.lineWidth * 0.5 });
  ink.line(
    at.line([
      [11, 2.8],
      [8, 3],
      [5.8, 1.8],
    ]),
    '#3a2428',
    0.8 * at.size,
  );
  ink.flat(at.ellipse(4, -2.4, 1.4, 1.5), '#1c1018');
  ink.line(
    at.line([
      [1.4, -4.4],
      [4, -4.6],
      [6.4, -3],
    ]),
    SNOUT,
    1.5 * at.size,
  );
}

/** A shaggy, square body on four short legs. 0, 0 is the ground below it, and `step` swings the legs. */
function dogBody(ink: Ink, at: Space, step: number, { fur = FUR }: DogStyle): void {
  const leg = (x: number, swing: number, shade: string) =>
    ink.shape(
      at.band(
        [
          [x, -8],
          [x + swing * 0.5, -4],
          [x + swing, -1.6],
          [x + swing + 1.6, -1.4],
        ],
        [2.8, 2.2, 1.9, 1.5],
      ),
      tone(shade),
    );
  const dark = mix(fur, '#231a44', 0.3);
  leg(-7.4, -step, dark);
  leg(7, step, dark);
  ink.shape(
    at.band(
      [
        [-10, -15],
        [-14, -18],
        [-14.4, -23],
        [-11.6, -25],
      ],
      [2.2, 2.6, 2.4, 0.5],
    ),
    tone(fur),
  );
  leg(-9.4, step, fur);
  leg(5, -step, fur);
  ink.shape(
    at.blob(
      [
        [-11.8, -17],
        [-4, -18.6],
        [6, -19.4],
        [10, -14],
        [9, -7],
        [6.6, -4.4],
        [4.4, -6.6],
        [1.6, -3.8],
        [-1, -6.4],
        [-4, -3.8],
        [-6, -6.2],
        [-9.6, -4.2],
        [-10.4, -8],
        [-13, -9.4],
      ],
      0.09,
    ),
    tone(fur),
  );
}

/** Height of the ground below a fighter, or of the feet in a leap. */
const floorOf = ({ front, back, size }: Body): number =>
  Math.min(0, Math.max(front.end[1], back.end[1]) + 4 * size);

/** The dog beside the fighter, on a lead. */
export const dogAtHeel = (style: DogStyle): Part => ({
  after: 'front',
  draw(ink, body) {
    const { front, back, hips, hand, size } = body;
    const x = Math.min(back.end[0], hips.x) - 8 * size;
    const step = clamp((front.end[0] - back.end[0]) / size / 5 - 3, -4, 4);
    const dog = new Space(x, floorOf(body), floorOf(body) < -6 ? -14 : 0, size);
    const head = dog.pin(8.4, -21, -4);
    drawLead(ink, style.collar, size, [
      head.at(-3, 6),
      [(x + hand.x) / 2, Math.max(hand.y, head.y) + 3 * size],
      [hand.x, hand.y],
    ]);
    dogBody(ink, dog, step, style);
    dogHead(ink, head, style);
  },
});

/** The dog alone. */
export const dogAlone = (style: DogStyle): Part => ({
  after: 'front',
  draw(ink, { hips, size }) {
    const dog = new Space(hips.x, hips.y, 0, size);
    dogBody(ink, dog, 0, style);
    dogHead(ink, dog.pin(8.4, -21, -4), style);
  },
});

/** The dog on the fighter's back, with its chin on the shoulder. */
export const dogOnBack = (style: DogStyle): Part[] => [
  {
    after: 'behind',
    draw(ink, body) {
      const back = onBack(body, 20);
      ink.shape(
        back.band(
          [
            [-12, 15],
            [-18, 18],
            [-22, 14],
            [-22, 8.6],
          ],
          [2.6, 2.8, 2.4, 0.5],
        ),
        tone(FUR),
      );
      ink.shape(
        back.blob(
          [
            [-2, -6],
            [-12, -7],
            [-17.4, 0],
            [-16, 3.4],
            [-18.6, 7.4],
            [-16, 10.4],
            [-17, 14.4],
            [-11, 18],
            [-4, 16],
          ],
          0.1,
        ),
        tone(FUR),
      );
    },
  },
  {
    after: 'front',
    draw(ink, body) {
      const back = onBack(body, 20);
      ink.shape(
        back.band(
          [
            [-8, 2],
            [-3, 2.4],
            [-0.6, 6],
          ],
          [2.4, 2.2, 2.3],
        ),
        tone(FUR),
      );
      dogHead(ink, back.pin(-14.6, -2.6, -back.turn * 0.6 - 14), style);
    },
  },
];

/** The dog stands on the fighter, who wears the collar, and holds the lead in its mouth. */
export const dogInCharge = (style: DogStyle): Part => ({
  after: 'behind',
  draw(ink, body) {
    const { chest, neck, size } = body;
    const [x, y] = chest.at(-6.6, 3);
    const dog = new Space(x - 5 * size, Math.min(y, -14 * size), clamp(chest.turn - 70, -16, 6), size * 1.08);
    const head = dog.pin(9.4, -22, -dog.turn - 8, 1.08);
    dogBody(ink, dog, 2.4, style);
    dogHead(ink, head, style);
    drawLead(ink, style.collar, size, [
      head.at(8, 3.4),
      [(head.x + neck[0]) / 2 + 12 * size, (head.y + neck[1]) / 2],
      neck,
    ]);
  },
});

/** A dog's collar round the fighter's neck. */
export const dogCollar = (color: string, tags: readonly string[] = []): Part => ({
  after: 'neck',
  draw(ink, { chest }) {
    ink.shape(
      chest.band(
        [
          [-4, -3.4],
          [0.6, -1.8],
          [4.8, -3],
        ],
        [1.6, 1.7, 1.6],
      ),
      tone(color),
    );
    tags.forEach((tag, i) => {
      ink.shape(chest.ellipse(-0.8 + i * 3, 1.4 + (i % 2), 1.7), tone(tag), { line: ink.lineWidth * 0.7 });
    });
  },
});
