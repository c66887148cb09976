import { mix, Path, type Pt, tone } from '../../../art/Ink';
import { limbPath } from '../../body';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { inHand } from '../carrying';

/** Colours the arm on one side only. */
export const sleeve = (
  color: string,
  { which = 'far' as 'far' | 'near', wide = 1.3, to = 1 } = {},
): Part => ({
  after: which === 'far' ? 'farArm' : 'nearArm',
  draw(ink, body) {
    const shade = which === 'far' ? mix(color, '#231a44', 0.26) : color;
    ink.shape(limbPath(body[which], body.look.build.arm * body.size * wide, 0, to, true), tone(shade));
  },
});

/** A robe that covers the farther shoulder and falls across the body. */
export const halfRobe = (color: string, trim: string): Part => ({
  after: 'trunk',
  draw(ink, { chest, hips, look }) {
    const { shoulders: s, hips: h } = look.build;
    const edge: Pt[] = [chest.at(-s * 0.1, -3), chest.at(-s * 0.3, 6), hips.at(-h * 1.3, 1)];
    ink.shape(
      Path.blob(
        [
          ...edge,
          hips.at(-h * 0.6, 4),
          hips.at(h * 1.2, 4),
          chest.at(s * 1.3, 10),
          chest.at(s * 1.5, 2),
          chest.at(s * 0.9, -3.6),
        ],
        0.1,
      ),
      tone(color),
    );
    ink.line(Path.stroke(edge), trim, 1.6 * chest.size);
  },
});

/** A helmet like a small temple: two roofs with their corners turned up, and a pearl. */
export const templeHelmet = (roof: string, gold: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const eaves = (y: number, wide: number, high: number): Pt[] => {
      const half: Pt[] = [
        [wide * 0.34, y - high * 1.4],
        [wide * 0.56, y - high * 0.7],
        [wide, y - high * 1.15],
        [wide * 0.78, y - high * 0.1],
        [wide * 0.4, y + 0.5],
      ];
      return [...half, ...half.map(([x, at]): Pt => [-x, at]).reverse()];
    };
    ink.shape(
      head.blob(
        [
          [-4.6, -3],
          [-8, -2.4],
          [-10.6, 4.8],
          [-6.4, 5.8],
          [-4.6, 2],
        ],
        0.1,
      ),
      tone(roof),
    );
    ink.shape(
      head.polygon([
        [-8.6, -3.4],
        [-7.4, -10],
        [7, -10.4],
        [8.6, -5.4],
        [0, -4.2],
      ]),
      tone(gold),
      { gloss: true },
    );
    ink.shape(head.blob(eaves(-9, 16, 5), 0.07), tone(roof), { gloss: true });
    ink.shape(
      head.polygon([
        [-4.6, -15],
        [4.8, -15],
        [4.4, -19],
        [-4.2, -19],
      ]),
      tone('#c22a2a'),
    );
    ink.shape(head.blob(eaves(-18, 10.5, 4.4), 0.07), tone(roof), { gloss: true });
    ink.shape(head.ellipse(0, -26.4, 2.6, 3), tone(gold), { gloss: true });
    ink.flat(head.ellipse(0.4, -7.2, 1.9), '#c22a2a');
  },
});

/** Scale armour on the nearer side, with a shoulder as round as a shield. */
export const scales = (steel: string, trim: string): Part[] => [
  {
    after: 'trunk',
    draw(ink, { chest, look }) {
      const dark = tone(steel).shade;
      const wide = look.build.shoulders;
      for (const y of [3, 6.4, 9.8])
        ink.line(
          chest.line(
            Array.from({ length: 7 }, (_, i): Pt => [-wide * 0.9 + i * wide * 0.28, y + (i % 2) * 1.8]),
          ),
          dark,
          0.8 * chest.size,
        );
    },
  },
  {
    after: 'front',
    draw(ink, { near, size }) {
      const plate = new Space(...near.root, turnOf(near.root, near.joint), size);
      ink.shape(
        plate.blob(
          [
            [-5.4, 0],
            [-3, -6.4],
            [5, -6],
            [10, -3.4],
            [11, 0],
            [10, 3.4],
            [5, 6],
            [-3, 6.4],
          ],
          0.14,
        ),
        tone(steel),
        { gloss: true },
      );
      for (const far of [1, 4.8, 8.2])
        ink.line(
          plate.line([
            [far - 1, -5 + far * 0.2],
            [far + 1.2, -2],
            [far, 0],
            [far + 1.2, 2],
            [far - 1, 5 - far * 0.2],
          ]),
          tone(steel).shade,
          0.9 * size,
        );
      ink.shape(plate.ellipse(-2.4, 0, 2.2), tone(trim), { line: ink.lineWidth * 0.7 });
    },
  },
];

/** A buckle like a drum. */
export const drumBuckle = (skin: string, rim: string, radius = 5): Part => ({
  after: 'hips',
  draw(ink, { hips, look }) {
    const x = look.build.hips * 0.5;
    ink.shape(hips.ellipse(x, -2, radius), tone(rim), { gloss: true });
    ink.shape(hips.ellipse(x + 0.3, -2, radius * 0.66), tone(skin), { line: ink.lineWidth * 0.7 });
    for (let i = 0; i < 8; i++) {
      const turn = (i * Math.PI) / 4;
      ink.flat(
        hips.ellipse(x + Math.cos(turn) * radius * 0.84, -2 + Math.sin(turn) * radius * 0.84, 0.6),
        '#fff0b0',
      );
    }
  },
});

/** The blade of a halberd on a grip that is much too short for it. */
export const warBlade = (steel: string, trim: string, length = 32): Part =>
  inHand((ink, hand) => {
    ink.shape(
      hand.band(
        [
          [-11, 0],
          [9, 0],
        ],
        [1.3, 1.3],
      ),
      tone('#7a2030'),
    );
    ink.shape(hand.ellipse(-11.4, 0, 2), tone(trim));
    ink.shape(
      hand.blob(
        [
          [8, 2],
          [12, 5.4],
          [20, 6.6],
          [length - 3, 3],
          [length + 1, -7],
          [length - 7, -3.4],
          [18, -2.6],
          [15, -6.6],
          [13, -2.4],
          [8, -2],
        ],
        0.1,
      ),
      tone(steel),
      { gloss: true },
    );
    ink.shape(hand.ellipse(8.6, 0, 2.4, 3.6), tone(trim), { gloss: true });
  });
