import { radians } from '../../../art/forms';
import { Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { inShade } from '../materials';
import { links } from './silk';

/** Sleeves whose mouths hang down from the wrists, lined in another colour. */
export function wideSleeves(color: string, lining: string, { deep = 15, from = 0.25 } = {}): Part[] {
  return (['far', 'near'] as const).map(
    (which): Part => ({
      after: which === 'far' ? 'farArm' : 'nearArm',
      draw(ink, { [which]: { joint, end }, size, drag }) {
        const along = (share: number, x = 0, y = 0): Pt => [
          joint[0] + (end[0] - joint[0]) * share + x * size,
          joint[1] + (end[1] - joint[1]) * share + y * size,
        ];
        const low = (share: number, down: number): Pt => {
          const [x, y] = along(share, 0, down);
          return [x + drag[0], Math.min(y + drag[1], -size)];
        };
        const [cloth, inside] = which === 'far' ? [inShade(color), inShade(lining)] : [color, lining];
        const shape = [
          along(from, 0, -3),
          along(0.92, 0, -3.2),
          low(1, deep),
          low(0.5, deep * 0.86),
          along(from, 0, 3),
        ];
        ink.shape(Path.blob(shape, 0.09), tone(cloth));
        ink.line(Path.stroke([low(1, deep - 1.6), low(0.52, deep * 0.86 - 1.8)]), inside, 2.2 * size);
      },
    }),
  );
}

/** A stick that burns at its end. */
export const brand = (core: string, edge: string, length = 32): Part => ({
  after: 'held',
  draw(ink, body) {
    const { size } = body;
    const hand = body.hand;
    ink.shape(
      hand.band(
        [
          [-8, 0],
          [length, 0],
        ],
        [1, 1.5],
      ),
      tone('#5a2c1c'),
    );
    const [x, y] = hand.at(length, 0);
    // Fire goes up, wherever the stick points.
    const up = (dx: number, dy: number): Pt => [x + dx * size, y + dy * size];
    ink.shape(
      Path.blob(
        [
          up(-4.4, 1),
          up(-5, -4),
          up(-2.6, -6),
          up(-2, -12),
          up(1.6, -8),
          up(3.4, -10),
          up(4.8, -3),
          up(3.6, 2.4),
          up(0, 3.6),
        ],
        0.13,
      ),
      tone(edge),
    );
    ink.flat(Path.blob([up(-2.2, 1), up(-1.6, -4), up(0.6, -5.4), up(2.4, -2), up(1.6, 1.6)], 0.15), core);
  },
});

/** A train like a peacock's, half unfolded behind her: its eyes glow and its tips burn. */
export const peacockTrain = (color: string, ember: string, eye: string, length = 38): Part => ({
  after: 'behind',
  tail: {
    name: 'train',
    links: links(length, 3),
    fall: [-0.86, 0.5],
    weight: 1,
    root: ({ hips }) => hips.at(-2, -2),
  },
  draw(ink, { tails, size }) {
    const [root, ...spine] = tails.train;
    const feathers = [66, 44, 22, 0].map((up, k) => {
      const turn = radians(up);
      const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
      const long = 1 - k * 0.03;
      return spine.map(([x, y]): Pt => {
        const [dx, dy] = [(x - root[0]) * long, (y - root[1]) * long];
        return [root[0] + dx * cos - dy * sin, Math.min(root[1] + dx * sin + dy * cos, -7.6 * size)];
      });
    });
    for (const feather of feathers) {
      const [x, y] = feather[2];
      const tip = new Space(x, y, turnOf(feather[1], feather[2]), size);
      // Sparks have eaten its rim.
      const rim: Pt[] = [
        [-7, -3.6],
        [1, -7.4],
        [9.4, -6.4],
        [7.6, -2],
        [13, 0],
        [7.6, 2],
        [9.4, 6.4],
        [1, 7.4],
        [-7, 3.6],
      ];
      ink.shape(
        [
          Path.band(
            [root, ...feather],
            [2.2, 3.4, 4, 3.6].map((width) => width * size),
            false,
          ),
          tip.blob(rim, 0.1),
        ],
        tone(ember),
      );
      ink.flat(tip.ellipse(1, 0, 5.6, 5), color);
      ink.flat(tip.ellipse(1.8, 0, 4.2, 3.7), '#14666e');
      ink.flat(tip.ellipse(2.4, 0, 2, 1.8), eye);
      ink.line(Path.stroke([root, ...feather.slice(0, 2)]), color, 2 * size);
    }
  },
});

/** Tongues of fire along a hem. */
export const burningHem = (core: string, edge: string, length = 26): Part => ({
  after: 'hips',
  draw(ink, { hips, front, back, size, drag }) {
    // Who lies has put it out.
    if (Math.abs(hips.turn) > 35) return;
    const low = Math.min(-size, hips.y + length * size);
    const [l, r] = [
      Math.min(front.end[0], back.end[0]) - 7 * size,
      Math.max(front.end[0], back.end[0]) + 9 * size,
    ];
    const points: Pt[] = [[l, low]];
    for (let i = 0; i < 5; i++) {
      const x = l + ((r - l) * (i + 0.5)) / 5;
      points.push(
        [x - 1.6 * size + drag[0] * 0.3, low - (i % 2 ? 7 : 10) * size],
        [l + ((r - l) * (i + 1)) / 5, low - 3 * size],
      );
    }
    points.push([r, low]);
    ink.flat(Path.blob(points, 0.08), edge);
    ink.flat(
      Path.blob(
        points.map(([x, y]): Pt => [x, low + (y - low) * 0.5]),
        0.08,
      ),
      core,
    );
  },
});
