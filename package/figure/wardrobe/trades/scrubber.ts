import { mix, Path, type Pt, tone } from '../../../art/Ink';
import { toeSpace } from '../../body';
import type { Part } from '../../Look';
import { Space } from '../../Space';
import { broadInHand } from '../carrying';
import { inShade, NIGHT, PALE_WOOD } from '../materials';

/** A wooden bucket that swings from the fist, full to the brim. */
export const bucket = (hoops: string, water: string, far = false): Part =>
  broadInHand({ at: [14, 0], radius: 7.5, far }, (ink, hand) => {
    const dye = tone(far ? mix(PALE_WOOD, NIGHT, 0.2) : PALE_WOOD);
    ink.shape(
      hand.band(
        [
          [8, -6.6],
          [2, -4],
          [0, 0],
          [2, 4],
          [8, 6.6],
        ],
        [0.7, 0.8, 0.8, 0.8, 0.7],
      ),
      tone('#6a6a76'),
    );
    ink.shape(
      hand.blob(
        [
          [7, -7.4],
          [21, -5.8],
          [21.6, 0],
          [21, 5.8],
          [7, 7.4],
        ],
        0.06,
      ),
      dye,
      { gloss: true },
    );
    for (const y of [-3.6, 0.6, 4.4])
      ink.line(
        hand.line([
          [9, y * 1.2],
          [20.4, y],
        ]),
        dye.shade,
        0.7 * hand.size,
      );
    for (const [x, wide] of [
      [11, 6.7],
      [18, 5.9],
    ])
      ink.line(
        hand.line([
          [x, -wide],
          [x + 0.5, 0],
          [x, wide],
        ]),
        hoops,
        1.7 * hand.size,
      );
    ink.shape(hand.ellipse(7.2, 0, 1.7, 7), tone(water), { gloss: true });
  });

/** A wet cloth, folded on the head. */
export const foldedCloth = (color: string, stripe: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [y, wide] of [
      [-9, 7.4],
      [-11.6, 6.6],
    ])
      ink.shape(
        head.blob(
          [
            [-wide, y - 1],
            [0, y - 2.4],
            [wide, y - 0.8],
            [wide + 0.8, y + 1.8],
            [0, y + 1],
            [-wide - 0.8, y + 1.8],
          ],
          0.1,
        ),
        tone(color),
      );
    ink.line(
      head.line([
        [-4, -13.4],
        [-4.6, -7.6],
      ]),
      stripe,
      1.8 * head.size,
    );
  },
});

/** A moustache like a broom. */
export const broomMoustache = (color: string): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.shape(
      head.polygon([
        [7.4, 2.6],
        [10.8, 4.4],
        [11, 7.8],
        [9, 6.8],
        [8.4, 8.8],
        [6.4, 7],
        [4.8, 9],
        [3.2, 7],
        [0.8, 8.8],
        [0.2, 6.4],
        [-2.2, 7],
        [1.4, 3.4],
      ]),
      tone(color),
    );
  },
});

/** A long towel over both shoulders; its striped ends hang to the knee. */
export const shawl = (color: string, stripe: string, length = 24): Part[] => {
  const end = (name: string, after: Part['after'], x: number): Part => ({
    after,
    tail: {
      name,
      links: Array.from({ length: 3 }, () => length / 3),
      fall: [0, 1],
      weight: 0.75,
      root: ({ chest }) => chest.at(x, 0),
    },
    draw(ink, { tails, size }) {
      const points = tails[name];
      const wide = points.map(() => 3.7 * size);
      ink.shape(Path.band(points, wide, false), tone(color));
      const [[ax, ay], [bx, by]] = [points[2], points[3]];
      const long = Math.hypot(bx - ax, by - ay) || 1;
      const [nx, ny] = [(-(by - ay) / long) * 3.4 * size, ((bx - ax) / long) * 3.4 * size];
      for (const share of [0.4, 0.75]) {
        const [x, y] = [ax + (bx - ax) * share, ay + (by - ay) * share];
        ink.line(
          Path.stroke([
            [x - nx, y - ny],
            [x + nx, y + ny],
          ]),
          stripe,
          1.5 * size,
        );
      }
    },
  });
  return [
    end('towelFar', 'hips', 9.2),
    {
      after: 'neck',
      draw(ink, { chest, look }) {
        const s = look.build.shoulders;
        ink.shape(
          chest.blob(
            [
              [-s * 0.86, 1],
              [-s * 0.7, -4.6],
              [0, -5.4],
              [s * 0.8, -4.2],
              [s * 1.04, 1],
              [s * 0.5, 2],
              [-s * 0.3, 2.4],
            ],
            0.14,
          ),
          tone(color),
        );
      },
    },
    end('towelNear', 'hips', -4.2),
  ];
};

/** A loincloth with a flap in front, waves on it when there is a second colour. */
export const loincloth = (color: string, waves = ''): Part => ({
  after: 'hips',
  draw(ink, { hips, look, size, drag }) {
    const { hips: w, belly } = look.build;
    ink.shape(
      hips.blob(
        [
          [-w * 1.16, -4.6],
          [w * 1.04 + belly * 0.7, -4.8],
          [w * 1.06 + belly * 0.6, 1],
          [w * 0.5, 5.4],
          [-w * 0.4, 5.4],
          [-w * 1.2, 1],
        ],
        0.1,
      ),
      tone(color),
    );
    const flap = new Space(...hips.at(w * 0.36, -2), drag[0] * -2, size);
    ink.shape(
      flap.blob(
        [
          [-4.6, 0],
          [4.6, 0],
          [5.2, 13],
          [-5, 13.6],
        ],
        0.06,
      ),
      tone(color),
    );
    if (!waves) return;
    for (const y of [4, 8])
      ink.line(
        flap.line([
          [-4, y + 1],
          [-2, y - 1],
          [0, y + 1],
          [2, y - 1],
          [4, y + 1],
        ]),
        waves,
        1.2 * size,
      );
  },
});

/** Wooden clogs: they stay down when the heel comes up. */
export const clogs = (color: string): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const sole = toeSpace(body[which], body.size * body.look.build.foot);
      ink.shape(
        sole.polygon([
          [-8.6, -1.8],
          [4.2, -1.8],
          [3.6, 0.3],
          [-8.2, 0.3],
        ]),
        tone(which === 'back' ? inShade(color) : color),
      );
    }
  },
});

/** Transparent steam over the shoulders. */
export const steam = (color: string): Part => ({
  after: 'behind',
  draw(ink, { chest, look, size, drag }) {
    const s = look.build.shoulders;
    for (const [from, high, bend] of [
      [-0.2, 34, 4],
      [-1, 25, -4],
      [0.7, 27, -3],
    ]) {
      const [x, y] = chest.at(s * from, 2);
      const up = new Space(x, y, 0, size);
      const wisp = [0, 0.25, 0.5, 0.75, 1].map(
        (share, i): Pt => [
          [0, -bend, bend * 0.6, -bend * 0.4, bend][i] + drag[0] * share * 1.4,
          -high * share,
        ],
      );
      ink.flat(up.band(wisp, [6, 7, 5.6, 3.8, 0.6]), color, 0.55);
      ink.flat(up.band(wisp, [3, 3.8, 2.8, 1.7, 0.3]), '#ffffff', 0.75);
    }
  },
});

/** A towel, twisted to a rope and knotted over the brow. */
export const twistedTowel = (color: string, stripe: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, turn] of [
      [2.6, -26],
      [5, 30],
    ]) {
      const end = head.pin(x, -7.6, turn);
      ink.shape(
        end.blob(
          [
            [-1.2, 0],
            [-2.4, -5.4],
            [0, -7],
            [2.2, -5],
            [1.2, 0],
          ],
          0.12,
        ),
        tone(color),
      );
      ink.line(
        end.line([
          [-1.8, -4.6],
          [1.6, -4.4],
        ]),
        stripe,
        1.5 * head.size,
      );
    }
    const at = (share: number, up = 0): Pt => [
      -8.8 + 17 * share,
      -2.6 - share * 3 - Math.sin(share * 3) * 1.8 + up,
    ];
    ink.shape(
      head.band(
        [0, 0.33, 0.66, 1].map((share) => at(share)),
        [2, 2.2, 2.2, 2],
      ),
      tone(color),
    );
    for (const share of [0.1, 0.3, 0.5, 0.92])
      ink.line(head.line([at(share - 0.05, 1.8), at(share + 0.05, -1.8)]), stripe, 1.3 * head.size);
    ink.shape(head.ellipse(3.8, -7, 2.8, 2.5), tone(color), { gloss: true });
  },
});
