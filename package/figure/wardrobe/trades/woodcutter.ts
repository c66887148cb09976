import { type Ink, n, Path, type Pt, tone } from '../../../art/Ink';
import { limbPath, toeSpace, trunk } from '../../body';
import type { Body, Part } from '../../Look';
import { CLOSE } from '../../mien';
import { drawMouth } from '../../mouth';
import { BEARD, drawHair } from '../../near/locks';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { inShade, SILVER } from '../materials';

/** The lines of a checked shirt, on the trunk and along the arms. */
export function checks(dark: string): Part[] {
  const clipped = (ink: Ink, name: string, cloth: Path, lines: readonly Path[], width: number) =>
    ink.raw(
      `<clipPath id="${name}"><path d="${cloth.d}"/></clipPath><g clip-path="url(#${name})"><path d="${lines
        .map(({ d }) => d)
        .join('')}" fill="none" stroke="${dark}" stroke-width="${n(width)}" stroke-opacity=".8"/></g>`,
    );
  return [
    {
      after: 'trunk',
      draw(ink, body) {
        const { chest, size } = body;
        const lines = [1, 6, 11, 16, 21].map((y) =>
          chest.line([
            [-14, y],
            [14, y],
          ]),
        );
        for (const x of [-5.4, -0.4, 4.6])
          lines.push(
            chest.line([
              [x, -4],
              [x, 24],
            ]),
          );
        clipped(ink, 'checked', trunk(body), lines, 1.7 * size);
      },
    },
    ...(['far', 'near'] as const).map(
      (which): Part => ({
        after: which === 'far' ? 'farArm' : 'nearArm',
        draw(ink, { [which]: limb, look, size }) {
          const wide = look.build.arm * size * (look.sleeves.wide ?? 1);
          const { root, joint, end } = limb;
          const lines: Path[] = [];
          for (const [from, to] of [
            [root, joint],
            [joint, end],
          ] as const) {
            const bone = new Space(...from, turnOf(from, to), size);
            lines.push(
              bone.line([
                [5.4, -9],
                [5.4, 9],
              ]),
            );
          }
          clipped(ink, `${which}Checked`, limbPath(limb, wide, 0, 1, true), lines, 1.5 * size);
        },
      }),
    ),
  ];
}

/** Leather straps that hold the trousers up. */
export const braces = (color: string): Part => ({
  after: 'trunk',
  draw(ink, { chest, hips, look, size }) {
    const s = look.build.shoulders;
    for (const [x, low] of [
      [s * 0.62, 0.66],
      [-s * 0.24, -0.3],
    ]) {
      const strap = Path.stroke([
        chest.at(x, -1.6),
        chest.at(x + 0.6, 7),
        hips.at(look.build.hips * low, -2.6),
      ]);
      ink.line(strap, '#2a1418', 3.6 * size);
      ink.line(strap, color, 2.3 * size);
    }
  },
});

/** A round cap of fur, the flap down over the ear. */
export const furCap = (color: string, crown: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [6.8, -7],
          [5, -13.4],
          [-1, -15.4],
          [-7, -13.4],
          [-9, -7],
        ],
        0.16,
      ),
      tone(crown),
      { gloss: true },
    );
    const tufts = (points: readonly Pt[]) => head.blob(points, 0.12);
    ink.shape(
      [
        tufts([
          [10.4, -5],
          [10.6, -8.4],
          [8.4, -10.4],
          [4.4, -11.4],
          [0, -11.8],
          [-5, -11.2],
          [-9.4, -9],
          [-12, -5],
          [-8, -3.6],
          [-5, -5],
          [-2, -4.4],
          [1, -6],
          [4, -5],
          [7, -6],
        ]),
        tufts([
          [-2.4, -5],
          [-1.8, -1],
          [-2.8, 3],
          [-3, 5.4],
          [-5.4, 5],
          [-7.4, 7],
          [-8.6, 4.4],
          [-11.4, 4],
          [-10.4, 0],
          [-12, -3],
          [-9, -6],
        ]),
      ],
      tone(color),
      { gloss: true },
    );
  },
});

/** A long double-bitted axe. At rest it lies across the neck, behind the head. */
export function felling(color: string, steel = SILVER, length = 52): Part[] {
  const isCarried = ({ hand, chest, size }: Body): boolean =>
    hand.y < chest.y + 3 * size && Math.abs(hand.turn + 6) < 12;
  const axe = (ink: Ink, held: Space) => {
    const to = length * 0.76;
    const hand = held;
    ink.shape(
      hand.band(
        [
          [-length * 0.2, 0],
          [to + 4, 0],
        ],
        [1.4, 1.4],
      ),
      tone(color),
    );
    ink.shape(
      hand.blob(
        [
          [to - 3, 0],
          [to - 4.6, -6],
          [to - 7.4, -11],
          [to, -13.4],
          [to + 7.4, -11],
          [to + 4.6, -6],
          [to + 3, 0],
          [to + 4.6, 6],
          [to + 7.4, 11],
          [to, 13.4],
          [to - 7.4, 11],
          [to - 4.6, 6],
        ],
        0.12,
      ),
      tone(steel),
      { gloss: true },
    );
    ink.flat(hand.ellipse(to, 0, 2.4, 5.4), '#b3261e');
  };
  return [
    {
      after: 'held',
      draw(ink, body) {
        if (!isCarried(body)) axe(ink, body.hand);
      },
    },
    {
      after: 'behind',
      draw(ink, body) {
        if (isCarried(body)) axe(ink, body.hand);
      },
    },
  ];
}

/** Boots for slippery trunks: iron teeth under the toes. */
export const logBoots = (color: string, iron = '#d0d8e2'): Part => ({
  after: 'legs',
  draw(ink, body) {
    for (const which of ['back', 'front'] as const) {
      const [leather, steel] = which === 'back' ? [inShade(color), inShade(iron)] : [color, iron];
      ink.shape(limbPath(body[which], body.look.build.leg * body.size * 1.22, 0.66, 1, true), tone(leather));
      const toes = toeSpace(body[which], body.size * body.look.build.foot);
      const teeth = [-2, 1, 4].flatMap((x): Pt[] => [
        [x - 1.5, -1.5],
        [x, 0.3],
      ]);
      ink.flat(toes.polygon([...teeth, [5.4, -1.5]]), steel);
    }
  },
});

/** A bushy beard with wood chips in it. */
export const bush = (color: string, chip: string): Part => ({
  after: 'head',
  draw(ink, { head, look, face }) {
    const hair = head.blob(
      [
        [-3.4, 0.6],
        [-1.4, 3.6],
        [2.4, 3],
        [5.4, 3.6],
        [8.2, 3],
        [9.4, 5.4],
        [8.6, 8],
        [10, 10.4],
        [7.6, 12],
        [7, 15.4],
        [4, 14.6],
        [1.6, 17],
        [-0.6, 14],
        [-4, 14],
        [-4, 10.4],
        [-6.4, 8],
        [-5, 4],
      ],
      0.15,
    );
    drawHair(ink, head, hair, color, BEARD, { gloss: true });
    if (head.size > CLOSE) drawMouth(ink, head, look, face);
    else if (face === 'shout' || face === 'laugh' || face === 'hurt')
      ink.shape(head.ellipse(5.6, 6.4, 2.2, 1.9), tone('#7a1c28'), { line: ink.lineWidth * 0.7 });
    else ink.stroke([head.at(3, 5.8), head.at(5.6, 6.4), head.at(8, 5.6)], tone(color).line, 1.2 * head.size);
    for (const [x, y, turn] of [
      [0.4, 8.6, 20],
      [5.4, 11, -30],
      [2, 13.4, 70],
    ]) {
      const piece = head.pin(x, y, turn);
      ink.flat(
        piece.polygon([
          [-1.9, -0.8],
          [1.9, -1],
          [1.6, 1],
          [-1.7, 0.8],
        ]),
        chip,
      );
    }
  },
});
