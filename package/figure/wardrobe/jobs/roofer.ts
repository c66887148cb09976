import { polar, radians } from '../../../art/forms';
import { mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { onBack } from '../carrying';
import { inShade, NIGHT } from '../materials';

/** A piece of tiled roof on the back, its corners turned up. */
export const roofBack = (color: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const { x, y, turn, size } = onBack(body, 26);
    const roof = new Space(x - 12 * size, y - 6 * size, turn * 0.45 - 24, size);
    const dark = tone(mix(color, NIGHT, 0.42));
    ink.shape(
      roof.blob(
        [
          [-11, -13],
          [11, -13],
          [15, 4],
          [22, 7],
          [14, 11],
          [-14, 11],
          [-22, 7],
          [-15, 4],
        ],
        0.07,
      ),
      dark,
    );
    // Each row of tiles ends in a stamped disc.
    for (let i = 0; i < 6; i++) {
      const side = (i - 2.5) / 2.5;
      const foot: Pt = [side * 17, 10.6 - Math.abs(side) ** 3 * 3.4];
      const dye = i % 2 ? color : mix(color, '#dfe9f6', 0.24);
      ink.shape(roof.band([[side * 9.4, -12], [side * 11.6, -1], foot], [1.7, 2.1, 2.5], false), tone(dye), {
        line: ink.lineWidth * 0.8,
      });
      ink.shape(roof.ellipse(...foot, 2.9), tone(mix(color, '#f2f7ff', 0.5)), { line: ink.lineWidth * 0.8 });
    }
    ink.shape(
      roof.band(
        [
          [-17, -18.6],
          [-12, -13.4],
          [0, -12.4],
          [12, -13.4],
          [17, -18.6],
        ],
        [0.6, 2.6, 2.8, 2.6, 0.6],
      ),
      dark,
      { gloss: true },
    );
  },
});

/** Tiles strapped to chest and shins. */
export const tileMail = (color: string): Part[] => [
  {
    after: 'legs',
    draw(ink, body) {
      for (const which of ['back', 'front'] as const) {
        const { joint, end } = body[which];
        const shin = new Space(joint[0], joint[1], turnOf(joint, end), body.size);
        const dye = which === 'back' ? inShade(color) : color;
        ink.shape(
          shin.blob(
            [
              [-2.4, -2.6],
              [-1, -5.4],
              [6, -5],
              [12, -3.6],
              [12, 0.6],
              [5, 1.6],
              [-1.6, 1.4],
            ],
            0.12,
          ),
          tone(dye),
          { gloss: true },
        );
      }
    },
  },
  {
    after: 'hips',
    draw(ink, { chest, look }) {
      const s = look.build.shoulders;
      for (const [y, shade] of [
        [9, 0.16],
        [4.4, 0.08],
        [-0.2, 0],
      ])
        ink.shape(
          chest.blob(
            [
              [-s * 0.5, y - 1],
              [s * 0.96, y - 1.6],
              [s * 1.26, y + 3.8],
              [s * 0.4, y + 5.8],
              [-s * 0.56, y + 4.4],
            ],
            0.13,
          ),
          tone(mix(color, NIGHT, shade)),
          { line: ink.lineWidth * 0.8 },
        );
    },
  },
];

/** A curved roof tile in the fist, used as a blade. */
export const tileBlade = (color: string, far = false): Part => ({
  after: far ? 'farArm' : 'held',
  inFarHand: far,
  draw(ink, body) {
    const hand = far ? body.farHand : body.hand;
    const dye = far ? mix(color, NIGHT, 0.24) : color;
    const arc = (r: number, x: number, y: number): Pt[] =>
      [-82, -42, 0, 42, 82].map((turn) => polar(r, radians(turn), 2 + x, y));
    const [rim, rear] = [arc(12, 0, 0), arc(12, -6, -5)];
    ink.shape(
      hand.blob([...rear, ...rim.slice(3).reverse(), ...arc(8, 0, 0).reverse()], 0.1),
      tone(mix(dye, NIGHT, 0.3)),
    );
    ink.shape(hand.band(arc(10, 0, 0), [2, 2.3, 2.4, 2.3, 2], false), tone(mix(dye, '#eaf2ff', 0.3)), {
      gloss: true,
    });
  },
});

/** A ridge tile, worn as a helmet and tied under the chin. */
export const ridgeTile = (slate: string, cord: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.line(
      head.line([
        [-3.4, -4],
        [-1.4, 5],
        [2.4, 8.4],
      ]),
      cord,
      1.3 * head.size,
    );
    const dye = tone(slate);
    ink.shape(
      head.blob(
        [
          [14.6, -5.6],
          [11, -11.4],
          [2, -14.8],
          [-8, -13.4],
          [-14.4, -7],
          [-16.6, -1.6],
          [-8, -4.6],
          [2, -6.8],
          [9, -6.4],
        ],
        0.12,
      ),
      dye,
      { gloss: true },
    );
    for (const [x, y, up] of [
      [-7.4, -5, 7],
      [0.6, -6.8, 7.2],
    ])
      ink.line(
        head.line([
          [x, y],
          [x + 1.4, y - up],
        ]),
        dye.line,
        1 * head.size,
      );
    ink.shape(head.ellipse(13.4, -6.4, 3.3), tone(mix(slate, '#ffffff', 0.25)));
    ink.flat(head.ellipse(13.4, -6.4, 1.3), dye.line);
  },
});
