import { type Ink, mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { onBack } from '../carrying';

/** A striped cushion with four small ears. */
function drawCushion(ink: Ink, at: Space, wide: number, high: number, color: string): void {
  const quarter: Pt[] = [
    [0, -high * 1.04],
    [wide * 0.72, -high * 0.94],
    [wide * 1.12, -high * 1.14],
    [wide * 0.98, -high * 0.7],
    [wide * 1.06, 0],
  ];
  const right = [
    ...quarter,
    ...quarter
      .slice(1, 4)
      .map(([x, y]): Pt => [x, -y])
      .reverse(),
    [0, high * 1.04] as Pt,
  ];
  const left = right.slice(1, -1).map(([x, y]): Pt => [-x, y]);
  ink.shape(at.blob([...right, ...left.reverse()], 0.12), tone(mix(color, '#ffffff', 0.62)), { gloss: true });
  for (const x of [-0.5, 0.06, 0.62])
    ink.line(
      at.line([
        [wide * x, -high * 0.84],
        [wide * x * 1.16, 0],
        [wide * x, high * 0.84],
      ]),
      color,
      wide * 0.2 * at.size,
    );
}

/** Cushions on knees and elbows, a small one in front and a large one on the back. */
export const cushions = (color: string, string: string): Part[] => [
  {
    after: 'behind',
    draw(ink, body) {
      drawCushion(ink, onBack(body, 24).pin(-12, 2, -14), 11, 17, mix(color, '#231a44', 0.12));
    },
  },
  {
    after: 'hips',
    draw(ink, { chest, look }) {
      const { waist, belly } = look.build;
      const at = chest.pin(waist * 0.5 + belly, 9.4, -4);
      drawCushion(ink, at, 7.6, 6.6, color);
      ink.line(
        at.line([
          [-12, 1.6],
          [-5, 3],
          [0, 3.4],
          [7.6, 2.4],
        ]),
        string,
        1.2 * at.size,
      );
    },
  },
  ...(['back', 'front', 'far', 'near'] as const).map((which): Part => {
    const isArm = which === 'near' || which === 'far';
    return {
      after: which === 'far' ? 'farArm' : which === 'near' ? 'nearArm' : 'legs',
      draw(ink, { [which]: { root, joint, end }, size }) {
        const shade = which === 'far' || which === 'back' ? mix(color, '#231a44', 0.26) : color;
        const at = new Space(...joint, turnOf(root, end), size);
        drawCushion(ink, at, isArm ? 4.4 : 5.2, isArm ? 4.2 : 5.2, shade);
      },
    };
  }),
];

/** A wig that has slid over one ear. */
export const slippedWig = (color: string, pin: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const wig = head.pin(-4.6, -2.6, -44);
    ink.shape(
      wig.blob(
        [
          [10.4, 0.4],
          [9.6, -6],
          [4, -9.6],
          [-3, -9],
          [-9.6, -5],
          [-12, 3],
          [-14.4, 12],
          [-10.6, 11],
          [-9.4, 16],
          [-6.4, 9],
          [-5.6, 2],
          [0, -1.6],
          [4, 0.4],
          [6.4, -1.6],
        ],
        0.1,
      ),
      tone(color),
      { gloss: true },
    );
    ink.shape(wig.ellipse(1, -12.4, 5, 4.4), tone(color), { gloss: true });
    ink.shape(
      wig.band(
        [
          [-8, -15.4],
          [9, -9.6],
        ],
        [0.8, 0.8],
      ),
      tone(pin),
    );
    ink.shape(wig.ellipse(-8.4, -15.6, 2), tone(pin));
  },
});

/** A loose stage cable, still live. */
export const cable = (color: string, spark: string): Part => ({
  after: 'behind',
  tail: {
    name: 'cable',
    links: Array.from({ length: 6 }, () => 6.5),
    fall: [-0.75, 0.66],
    weight: 0.8,
    root: ({ hips }) => hips.at(-5, -1),
  },
  draw(ink, { tails, size }) {
    const points = tails.cable.map(([x, y]): Pt => [x, Math.min(y, -1.2 * size)]);
    ink.shape(
      Path.band(
        points,
        points.map(() => 1.1 * size),
      ),
      tone(color),
    );
    const [x, y] = points[points.length - 1];
    const rays = Array.from({ length: 14 }, (_, i): Pt => {
      const [turn, r] = [(i * Math.PI) / 7, (i % 2 ? 2.4 : i % 4 ? 5.6 : 7.4) * size];
      return [x + Math.cos(turn) * r, Math.min(-0.5, y - 2 * size + Math.sin(turn) * r)];
    });
    ink.shape(Path.polygon(rays), tone(spark), { line: ink.lineWidth * 0.7 });
    ink.flat(Path.circle(x, y - 2 * size, 1.8 * size), '#ffffff');
  },
});
