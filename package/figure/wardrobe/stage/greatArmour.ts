import { Path, type Pt, tone } from '../../../art/Ink';
import { footSpace, limbPath } from '../../body';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { onBack } from '../carrying';
import { GOLD, inShade, SILVER } from '../materials';

/** Boots for generals: white soles as thick as a brick. */
export const highSoles = (color: string, sole = '#fbf6ea'): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const [leather, white] = which === 'back' ? [inShade(color), inShade(sole)] : [color, sole];
      ink.shape(limbPath(body[which], body.look.build.leg * body.size * 1.3, 0.6), tone(leather));
      const foot = footSpace(body[which], body.size * body.look.build.foot);
      ink.shape(
        foot.blob(
          [
            [-4.4, -0.6],
            [2, -0.4],
            [8.8, 0],
            [8.4, 2.9],
            [2, 2.9],
            [-4, 2.9],
          ],
          0.07,
        ),
        tone(white),
      );
    }
  },
});

/** Four pennants on the back, the sign of a general. */
export const backFlags = (color: string, rim: string, length = 36): Part => ({
  after: 'behind',
  draw(ink, body) {
    const back = onBack(body, 10);
    const poles = (bend: number) =>
      [-66, -96, -126, -156].map((turn) => back.pin(-3, 3, turn - Math.sign(back.turn) * bend));
    const isFree = (pole: Space) => pole.at(length + 4, 0)[1] < 0 && pole.at(length * 0.58, -19)[1] < 0;
    // The ground bends the poles up under a fighter who lies on them.
    const bend = [0, 15, 30, 45, 60, 75].find((by) => poles(by).every(isFree)) ?? 90;
    for (const pole of poles(bend)) {
      ink.shape(
        pole.band(
          [
            [2, 0],
            [length + 4, 0],
          ],
          [0.8, 0.5],
        ),
        tone(GOLD),
      );
      const cloth = (out: number): Pt[] => [
        [length + out * 0.3, out * 0.4],
        [length * 0.42 - out, out * 0.4],
        [length * 0.58, -17 - out * 1.6],
      ];
      ink.shape(pole.polygon(cloth(0.6)), tone(rim));
      ink.flat(pole.polygon(cloth(-2.2)), color);
      ink.flat(pole.ellipse(length * 0.66, -5.6, 2), rim);
    }
  },
});

/** Round plates over both shoulders, their rims beaded. */
export const shoulderPlates = (color: string, rim: string, size = 1): Part[] =>
  (['far', 'near'] as const).map(
    (which): Part => ({
      after: which === 'far' ? 'farArm' : 'nearArm',
      draw(ink, body) {
        const { root, joint } = body[which];
        const arm = new Space(root[0], root[1], turnOf(root, joint) - 90, body.size * size);
        const [plate, edge] = which === 'far' ? [inShade(color), inShade(rim)] : [color, rim];
        for (const [y, wide] of [
          [6.4, 5],
          [3, 5.8],
          [-0.4, 6],
        ])
          ink.shape(
            arm.blob(
              [
                [-wide, y],
                [-wide * 0.8, y - 4],
                [0, y - 5.4],
                [wide * 0.8, y - 4],
                [wide, y],
                [wide * 0.5, y + 2.4],
                [-wide * 0.5, y + 2.4],
              ],
              0.15,
            ),
            tone(plate),
            { gloss: true },
          );
        for (const x of [-4.2, -1.4, 1.4, 4.2]) ink.flat(arm.ellipse(x, 7.4, 1.1), edge);
      },
    }),
  );

/** A belt as high as a hand, with a tiger's stripes. */
export const tigerBelt = (color: string, stripe = '#1c1420'): Part => ({
  after: 'hips',
  draw(ink, { hips, look, size }) {
    const { hips: wide, belly } = look.build;
    const [l, r] = [-wide * 1.2, wide * 1.2 + belly];
    ink.shape(
      hips.blob(
        [
          [l, -6.4],
          [(l + r) / 2, -5.6],
          [r, -6.6],
          [r, -0.6],
          [(l + r) / 2, 0.4],
          [l, -0.4],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    for (const share of [0.16, 0.36, 0.56, 0.76, 0.94]) {
      const x = l + (r - l) * share;
      ink.stroke([hips.at(x - 1, -6), hips.at(x + 0.6, -3), hips.at(x - 0.6, -0.4)], stripe, 2.1 * size);
    }
  },
});

/** Long tongues of padded armour over the legs. */
export const armourSkirt = (color: string, rim: string, length = 18): Part => ({
  after: 'hips',
  draw(ink, { hips, front, back, size, look, drag }) {
    const wide = look.build.hips;
    const tongue = (root: number, knee: Pt, dye: string) => {
      const top = hips.at(root, -3);
      const turn = turnOf(top, [knee[0] + drag[0], knee[1]]) * 0.7 + 90 * 0.3 - 90;
      const panel = new Space(top[0], top[1], turn, size);
      ink.shape(
        panel.blob(
          [
            [-wide * 0.72, 0],
            [wide * 0.72, 0],
            [wide * 0.95, length * 0.8],
            [0, length],
            [-wide * 0.95, length * 0.8],
          ],
          0.08,
        ),
        tone(dye),
      );
      ink.line(
        panel.line([
          [wide * 0.78, length * 0.72],
          [0, length * 0.88],
          [-wide * 0.78, length * 0.72],
        ]),
        rim,
        1.5 * size,
      );
      for (const y of [0.26, 0.5])
        for (const x of [-0.4, 0.4]) ink.flat(panel.ellipse(x * wide, y * length, 0.9), rim);
    };
    tongue(-wide * 0.66, back.joint, inShade(color));
    tongue(wide * 0.62, front.joint, color);
  },
});

/** A spear for a whole stage, a red beard below its tip. */
export const beardedSpear = (beard: string, length = 66): Part => ({
  after: 'held',
  draw(ink, body) {
    const { size } = body;
    const [from, to] = [-length * 0.42, length * 0.5];
    const hand = body.hand;
    ink.shape(
      hand.band(
        [
          [from, 0],
          [to, 0],
        ],
        [1.1, 1.1],
      ),
      tone('#f2e6c8'),
    );
    const [x, y] = hand.at(to - 1, 0);
    const down = (dx: number, dy: number): Pt => {
      const [px, py] = hand.at(to - 8 + dx, dy);
      return [px, Math.min(py + 3 * size, -0.5)];
    };
    ink.shape(
      Path.blob(
        [[x, y - 2 * size], hand.at(to + 1, 2), down(3, 7), down(-3, 9), down(-8, 6), hand.at(to - 8, 0)],
        0.1,
      ),
      tone(beard),
    );
    ink.shape(
      hand.blob(
        [
          [to, -1.4],
          [to + 4, -3.4],
          [to + 13, 0],
          [to + 4, 3.4],
          [to, 1.4],
        ],
        0.06,
      ),
      tone(SILVER),
      { gloss: true },
    );
  },
});

/** A helmet with the face of a tiger: ears, stripes, teeth over the brow. */
export const tigerHelmet = (color: string, stripe = '#1c1420'): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, y] of [
      [-8, -13],
      [5.4, -14.4],
    ]) {
      ink.shape(head.ellipse(x, y, 4.2), tone(color), { gloss: true });
      ink.flat(head.ellipse(x + 0.4, y + 0.4, 2.1), '#fff4dc');
    }
    ink.shape(
      head.blob(
        [
          [9.6, -4.6],
          [9.4, -10],
          [4.6, -14.4],
          [-3, -15],
          [-9.4, -11],
          [-11, -3],
          [-12.6, 3.4],
          [-7.4, 5.4],
          [-4.4, 2],
          [-3.6, -3.4],
          [2, -5],
        ],
        0.13,
      ),
      tone(color),
      { gloss: true },
    );
    for (const [ax, ay, bx, by] of [
      [-0.6, -15, 0.4, -10.6],
      [-10, -9, -5.4, -8],
      [-11, -3.4, -6.4, -3.6],
      [-11.4, 1.6, -7, 0.6],
    ])
      ink.stroke(
        [head.at(ax, ay), head.at((ax + bx) / 2, (ay + by) / 2 + 0.5), head.at(bx, by)],
        stripe,
        2.6 * head.size,
      );
    for (const [x, y] of [
      [3, -9.6],
      [7.6, -8.8],
    ]) {
      ink.flat(head.ellipse(x, y, 1.6, 1.4), '#f6ff9a');
      ink.flat(head.ellipse(x + 0.4, y, 0.6, 1.2), stripe);
    }
    for (const x of [2, 5, 8])
      ink.shape(
        head.polygon([
          [x - 1.3, -5.8],
          [x + 1.3, -5.8],
          [x, -2.6],
        ]),
        tone('#fffaf0'),
        { line: ink.lineWidth * 0.6 },
      );
  },
});
