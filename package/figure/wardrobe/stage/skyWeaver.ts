import { lerp, radians } from '../../../art/forms';
import { Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { hem } from '../clothes';
import { SWING } from '../drape';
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
      // Sparks have burnt holes into the rim.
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

/** Number of flames along a hem. */
const TONGUES = 6;

/** Tongues of fire along the hem of a skirt of this length and width. */
export const burningHem = (core: string, edge: string, length = 26, wide = 8.4): Part => ({
  after: 'hips',
  tail: SWING,
  draw(ink, body) {
    const { hips, size, look } = body;
    // The fire is out when she lies on the ground.
    if (hips.y > -9 * size) return;
    const low = hem(body, length, wide + look.build.hips - 5.2);
    const at = (share: number): Pt => {
      const i = Math.min(low.length - 2, Math.floor(share * (low.length - 1)));
      return lerp(low[i], low[i + 1], share * (low.length - 1) - i);
    };
    const up = (share: number, high: number): Pt => {
      const [x, y] = at(share);
      const far = Math.hypot(hips.x - x, hips.y - y) || 1;
      return [x + ((hips.x - x) / far) * high * size, y + ((hips.y - y) / far) * high * size];
    };
    const flames = (high: number): Path => {
      const tongues = Array.from({ length: TONGUES }, (_, i): Pt[] => [
        up((i + 0.35) / TONGUES, (i % 2 ? 7 : 10) * high),
        up((i + 1) / TONGUES, 2.4 * high),
      ]);
      return Path.blob([...tongues.flat(), ...low.map((_, i) => at(1 - i / (low.length - 1)))], 0.08);
    };
    ink.flat(flames(1), edge);
    ink.flat(flames(0.5), core);
  },
});
