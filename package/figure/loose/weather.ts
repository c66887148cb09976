import { Dice } from '../../art/Dice';
import { polar, TURN } from '../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { bolt, crystal, splinter, star, flame as tongue } from '../../effects/shapes';
import { type Draw, GROUND } from './Life';

/** A ball with a ragged tail behind it. */
function comet(ink: Ink, color: string, r: number, long: number, step: number): void {
  const front = Array.from({ length: 7 }, (_, i): Pt => polar(r, -1.8 + i * 0.6, 14, 0));
  const tip = (i: number, y: number): Pt => [-long + Math.sin(step * 2.1 + i * 2) * 9, y * r];
  const tail: Pt[] = [tip(0, 0.85), [-r * 0.5, r * 0.38], tip(1, 0.12), [-r * 0.4, -r * 0.3], tip(2, -0.74)];
  ink.flat(Path.blob([...front, ...tail], 0.14), color);
}

export const flame: Draw = (ink, { step, fade, grounded, core, edge }) => {
  const colors = [mix(edge, '#a81400', 0.62), edge, mix(edge, '#ffe46a', 0.75), core];
  if (!grounded) {
    colors.forEach((color, i) => {
      comet(ink, color, [34, 27, 19, 11][i] * (1 - fade * 0.4), [50, 36, 22, 6][i], step + i * 0.4);
    });
    return;
  }
  const foot = GROUND;
  const dice = new Dice(3);
  const tongues = Array.from({ length: 9 }, (_, i) => {
    const x = ((i * 4) % 9) * 9.5 - 38;
    return { x, high: (1.2 - Math.abs(x) / 58) * dice.between(0.8, 1.1), i };
  });
  for (const [layer, share] of [1, 0.72, 0.42, 0.2].entries()) {
    const color = colors[layer];
    for (const { x, high, i } of tongues) {
      const flicker = 1 + Math.sin(step * 2.1 + i * 1.7) * 0.16;
      const tall = 84 * high * flicker * (0.3 + share * 0.7) * (1 - fade * 0.55);
      const lean = Math.sin(step * 1.7 + i) * 8;
      ink.flat(
        tongue(x, foot - fade * 14 - Math.abs(x) * 0.1, 15 * share * (1 - fade * 0.5), tall, lean),
        color,
      );
    }
  }
  for (let i = 0; i < 6; i++)
    ink.flat(
      Path.circle(dice.between(-40, 40), -dice.between(10, 44) - (step % 3) * 2, 1.8),
      i % 2 ? core : edge,
    );
};

export const water: Draw = (ink, { step, fade, grounded, core, edge }) => {
  if (!grounded) {
    const colors = [mix(edge, '#0c3a6a', 0.5), edge, mix(edge, core, 0.6), core];
    colors.forEach((color, i) => {
      comet(ink, color, [33, 29, 18, 8][i] * (1 - fade * 0.4), [50, 42, 20, 2][i], step);
    });
    return;
  }
  const foot = GROUND;
  const dice = new Dice(13);
  const jets = [
    [-0.62, 0.8],
    [0.6, 0.76],
    [-1, 0.5],
    [1, 0.54],
    [0, 1],
  ];
  for (const [i, [lean, high]] of jets.entries()) {
    const up = high * (1 - fade * 0.75) * 88 + Math.sin(step * 2.1 + i * 1.7) * 5;
    const spine: Pt[] = [
      [lean * 13, foot - 9],
      [lean * 18, foot - up * 0.5],
      [lean * 28, foot - up * 0.9],
      [lean * 41, foot - up * (lean === 0 ? 1.04 : 0.92)],
    ];
    const jet = (share: number) =>
      Path.band(
        spine,
        [13, 10, 7, 1.5].map((wide) => wide * share * (1 - fade * 0.4)),
      );
    ink.shape(jet(1), tone(i < 2 ? mix(edge, '#0c3a6a', 0.3) : edge, 0.7), { line: 1.5 });
    ink.flat(jet(0.36), mix(edge, core, 0.7));
  }
  for (const [x, r] of [
    [-34, 8],
    [34, 9],
    [-19, 12],
    [20, 11],
    [1, 12],
  ])
    ink.shape(Path.circle(x * (1 + fade * 0.3), foot - 4, r * (1 - fade * 0.4), r * 0.7), tone(core, 0.5), {
      line: 1.2,
    });
  for (let i = 0; i < 9; i++) {
    const [x, y] = polar(dice.between(34, 50), -Math.PI * dice.between(0.12, 0.88), 0, 6 + fade * 20);
    ink.shape(Path.circle(x * 0.92, y + (step % 3) * 2, dice.between(1.8, 3.6)), tone(edge, 0.6), {
      line: 0.9,
    });
  }
};

export const ice: Draw = (ink, { step, fade, grounded, core, edge }) => {
  const dice = new Dice(9);
  const count = grounded ? 9 : 11;
  const order = Array.from({ length: count }, (_, i) => (i * 4) % count);
  for (const i of order) {
    const angle = grounded ? -Math.PI * (0.1 + (0.8 * i) / (count - 1)) : (i / count) * TURN;
    const upright = grounded ? 1 - Math.abs(i / (count - 1) - 0.5) * 0.8 : 0.56;
    const long = (grounded ? 92 : 84) * upright * dice.between(0.86, 1.06);
    const from: Pt = grounded ? [(i / (count - 1) - 0.5) * -34, GROUND] : [0, 0];
    if (fade > 0.2) {
      for (const share of [0.35, 0.8]) {
        const [x, y] = polar(long * (share + fade * 0.2), angle, from[0], from[1] + fade * 14);
        ink.shape(
          splinter(x, Math.min(y, GROUND), 10 * (1.1 - fade), angle + step),
          tone(i % 2 ? edge : core),
          { line: 1 },
        );
      }
      continue;
    }
    const [body, facet] = crystal(from, angle, long, 7 + upright * 4);
    ink.shape(body, tone(mix(edge, '#2a6ad0', 0.3)), { line: 1.4 });
    ink.flat(facet, mix(edge, core, 0.55)).line(facet, core, 1);
  }
  if (fade > 0) return;
  const [x, y] = polar(24, step * 2.1, 0, grounded ? 4 : 0);
  ink.flat(star({ x, y, count: 4, length: 13, heart: 0.12, seed: 2 }), '#ffffff');
};

/** Lightning from the sky, in another place each time, or a flying ball that throws off bolts. */
export const lightning: Draw = (ink, { step, fade, grounded, core, edge }) => {
  const wide = 1 - fade * 0.8;
  const forks = Array.from({ length: grounded ? 5 : 7 }, (_, i): [from: Pt, to: Pt, width: number] => {
    if (!grounded) return [polar(9, i * 0.9 + step), polar(i % 2 ? 48 : 36, i * 0.9 + step + 0.2), 4.6];
    const x = [0, -30, 30, -14, 18][i];
    return [[x * 0.4, -50], [x + ((step * 5 + i * 3) % 9) - 4, GROUND], i ? 3.6 : 8];
  });
  const dark = mix(edge, '#1a1040', 0.45);
  for (const [share, color] of [
    [1.7, dark],
    [1, edge],
    [0.45, core],
  ] as const)
    for (const [i, [from, to, width]] of forks.entries())
      ink.flat(bolt(from, to, width * share * wide, step * 9 + i, 0.2), color);
  const size = 15 * wide;
  ink.flat(
    star({ y: grounded ? GROUND - 4 : 0, count: 9, length: size * 1.7, heart: 0.3, seed: step }),
    edge,
  );
  ink.flat(star({ y: grounded ? GROUND - 4 : 0, count: 9, length: size, heart: 0.36, seed: step }), core);
};

export const gust: Draw = (ink, { step, fade, core, edge }) => {
  for (let i = 0; i < 5; i++) {
    const y = -36 + i * 18;
    const x = -50 + ((step * 11 + i * 17) % 26);
    const curl = i % 2 ? 9 : -9;
    const spine: Pt[] = [
      [x, y + curl * 0.5],
      [x + 26, y - curl * 0.4],
      [x + 52, y + curl * 0.3],
      [x + 66, y - curl],
      [x + 56, y - curl * 1.6],
      [x + 50, y - curl * 0.8],
    ];
    ink.flat(
      Path.band(
        spine,
        [0.4, 3.6, 4.4, 3.4, 2, 0.4].map((w) => w * (1 - fade * 0.7)),
      ),
      i % 2 ? core : edge,
      0.95,
    );
  }
};
