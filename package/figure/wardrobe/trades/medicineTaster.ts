import { type Ink, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { broadInHand } from '../carrying';

/** A gourd that hangs from its neck, which is at 0, 0. y points down. */
function drawGourd(ink: Ink, at: Space, color: string, cord: string): void {
  const body: Pt[] = [
    [-1, 0],
    [1, 0],
    [2.3, 2.6],
    [1.5, 4.6],
    [4, 7.4],
    [3.2, 11],
    [0, 12.2],
    [-3.2, 11],
    [-4, 7.4],
    [-1.5, 4.6],
    [-2.3, 2.6],
  ];
  ink.shape(at.blob(body, 0.16), tone(color), { gloss: true });
  ink.line(
    at.line([
      [-1.7, 4.6],
      [0, 5.2],
      [1.7, 4.6],
    ]),
    cord,
    1.1 * at.size,
  );
  ink.shape(at.ellipse(0, -0.7, 1.2, 1.1), tone(cord), { line: ink.lineWidth * 0.7 });
}

/** Gourds of different sizes round the belt, and the largest on the back. */
export const gourds = (colors: readonly string[], cord: string): Part[] => [
  {
    after: 'behind',
    draw(ink, body) {
      const { chest, size } = body;
      // The gourd hangs down however he bends, and stands on the ground beside him when he has fallen.
      const y = Math.min(chest.y - 8 * size, -28 * size);
      drawGourd(ink, new Space(chest.x - 16 * size, y, 12, size * 2.1), colors[0], cord);
    },
  },
  {
    after: 'hips',
    draw(ink, { hips, drag }) {
      // On a lying fighter the gourds turn with the hips instead of hanging down.
      const swing = hips.y > -16 * hips.size ? 0 : -hips.turn + drag[0] * 2;
      for (const [i, [x, y, size]] of (
        [
          [-8, -2.6, 0.95],
          [7.4, -2.4, 0.8],
          [-3.4, -1.8, 0.66],
          [2.2, -1.8, 1.2],
        ] as const
      ).entries())
        drawGourd(ink, hips.pin(x, y, swing + (i % 2 ? -9 : 8), size), colors[(i + 1) % colors.length], cord);
    },
  },
];

/** A gourd as a club, held by its neck. */
export const gourdClub = (color: string, cord: string, far = false): Part =>
  broadInHand({ at: [15, 0], radius: 7.5, far }, (ink, hand) =>
    drawGourd(ink, hand.pin(-1, 0, -90, 1.9), color, cord),
  );

/** An empty bottle. y points from its neck to its foot. */
function drawBottle(ink: Ink, at: Space, color: string): void {
  const glass: Pt[] = [
    [-1, 0],
    [1, 0],
    [1.2, 3],
    [2.9, 4.8],
    [2.9, 10.4],
    [-2.9, 10.4],
    [-2.9, 4.8],
    [-1.2, 3],
  ];
  ink.shape(at.blob(glass, 0.08), tone(color), { gloss: true });
  ink.shape(at.ellipse(0, -0.4, 1.3, 1), tone('#b5824a'), { line: ink.lineWidth * 0.7 });
  ink.flat(at.ellipse(0, 7.6, 2, 1.7), '#f6eed8').flat(at.ellipse(0, 7.6, 1, 0.8), '#c8402e');
}

export const bottle = (color: string): Part =>
  broadInHand({ at: [14, 0], radius: 6 }, (ink, hand) => drawBottle(ink, hand.pin(-2, 0, -90, 2), color));

/** Empty bottles on a chain that trails behind the hips. */
export const bottleChain = (colors: readonly string[], length = 44): Part => ({
  after: 'behind',
  tail: {
    name: 'bottles',
    links: Array.from({ length: 5 }, () => length / 5),
    fall: [-0.96, -0.12],
    weight: 0.2,
    root: ({ hips }) => hips.at(-4, -3),
  },
  draw(ink, { tails, size }) {
    const chain = tails.bottles;
    ink.line(Path.stroke(chain), '#2a2430', 1.8 * size);
    ink.line(Path.stroke(chain), '#c9d2dc', 0.8 * size);
    for (let i = 1; i < chain.length; i++) {
      const [x, y] = chain[i];
      const at = new Space(x, y, turnOf(chain[i - 1], chain[i]) - 90 + (i % 2 ? 52 : -44), size);
      drawBottle(ink, at, colors[i % colors.length]);
    }
  },
});

/** Pale copies of the body behind a fast fighter. */
export const afterImage = (color: string): Part => ({
  after: 'behind',
  draw(ink, body) {
    const { look, size, head, chest, hips } = body;
    for (const [far, alpha] of [
      [15, 0.3],
      [8, 0.5],
    ]) {
      const back = ([x, y]: Pt): Pt => [x - far * size, y];
      const moved = (path: Path) => ink.flat(path, color, alpha);
      moved(
        Path.blob(
          [
            [-7, -6],
            [2, -9],
            [8, -3],
            [6, 8],
            [-5, 6],
          ].map(([x, y]) => back(head.at(x, y))),
        ),
      );
      moved(
        Path.band(
          [chest.at(0, -2), chest.at(0, 8), hips.at(0, 0)].map(back),
          [look.build.shoulders, look.build.waist, look.build.hips].map((wide) => wide * size),
        ),
      );
      for (const limb of [body.front, body.back])
        moved(
          Path.band(
            [limb.root, limb.joint, limb.end].map(back),
            [1.5, 1.3, 1].map((share) => share * look.build.leg * size),
          ),
        );
    }
  },
});

/** A tongue that hangs out. */
export const tongue = (color = '#ee6f86'): Part => ({
  after: 'head',
  draw(ink, { head }) {
    ink.shape(
      head.blob(
        [
          [4.4, 5],
          [6.8, 4.8],
          [7.2, 7.6],
          [5.9, 9.2],
          [4.6, 7.8],
        ],
        0.16,
      ),
      tone(color),
      { line: ink.lineWidth * 0.7 },
    );
  },
});

/** Leaves that grow in place of hair. */
export const sprouts = (color: string, stem = '#4f7a2a'): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (const [x, y, turn, long] of [
      [-5, -7, -58, 11],
      [4, -8, 44, 10],
      [-1, -9, -8, 15],
    ]) {
      const leaf = head.pin(x, y, turn);
      ink.shape(
        leaf.blob(
          [
            [0, 1],
            [-long * 0.34, -long * 0.42],
            [-long * 0.2, -long * 0.86],
            [0.6, -long * 1.16],
            [long * 0.26, -long * 0.8],
            [long * 0.32, -long * 0.36],
          ],
          0.14,
        ),
        tone(color),
        { gloss: true },
      );
      ink.line(
        leaf.line([
          [0, 0],
          [0.3, -long * 0.8],
        ]),
        stem,
        0.9 * head.size,
      );
    }
  },
});

/** Veins that shine through the skin of both arms. */
export const veins = (color: string): Part => ({
  after: 'nearArm',
  draw(ink, { near, size, look }) {
    const wide = look.build.arm * size * 0.5;
    const [[rx, ry], [jx, jy], [ex, ey]] = [near.root, near.joint, near.end];
    const mid = (share: number, side: number): Pt => [
      jx + (ex - jx) * share - ((ey - jy) / (10 * size)) * wide * side,
      jy + (ey - jy) * share + ((ex - jx) / (10 * size)) * wide * side,
    ];
    ink.stroke(
      [[rx + (jx - rx) * 0.3, ry + (jy - ry) * 0.3], [jx, jy], mid(0.3, 0.8), mid(0.5, -0.5), mid(0.85, 0.3)],
      color,
      1.9 * size,
    );
    ink.stroke([mid(0.3, 0.8), mid(0.62, 1)], color, 1.3 * size);
  },
});

/** Stains on the chest. */
export const stains = (color: string, where: readonly Pt[]): Part => ({
  after: 'hips',
  draw(ink, { chest }) {
    for (const [i, [x, y]] of where.entries())
      ink.flat(chest.ellipse(x, y, 2.2 + (i % 2), 1.8 + (i % 3) * 0.4), color, 0.8);
  },
});
