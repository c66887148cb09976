import { polar, radians } from '../../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { inHand } from '../carrying';

const LIGHTS = ['#21e0c8', '#ff4fa0', '#ffd23a', '#6f8cff'] as const;

/** A flower cut out of leather, with light behind it. */
function cutFlower(ink: Ink, at: Space, radius: number, light: string): void {
  for (let i = 0; i < 5; i++) {
    const turn = (i * Math.PI * 2) / 5 - Math.PI / 2;
    ink.flat(
      at.ellipse(Math.cos(turn) * radius * 0.62, Math.sin(turn) * radius * 0.62, radius * 0.42),
      light,
    );
  }
}

/** Holes in a robe of leather: coloured light falls through them. */
export const cutRobe = (length: number): Part => ({
  after: 'hips',
  draw(ink, { chest, hips, front, back, size }) {
    const knee: Pt = [(front.joint[0] + back.joint[0]) / 2, (front.joint[1] + back.joint[1]) / 2];
    const turn = turnOf([hips.x, hips.y], knee) - 90;
    const cloth = new Space(hips.x, hips.y, turn * 0.6, size);
    [
      [-3, 5, 2.7],
      [4, 6.4, 2.5],
      [-6, 12.6, 3],
      [1, 13.4, 3.3],
      [7.6, 13.2, 2.8],
    ].forEach(([x, y, r], i) => {
      const at = cloth.pin(x, (y * length) / 18);
      if (at.y < -3 * size) cutFlower(ink, at, r, LIGHTS[i % LIGHTS.length]);
    });
    cutFlower(ink, chest.pin(1.4, 5), 3, LIGHTS[2]);
    for (const x of [-3.6, 0, 3.6]) ink.flat(hips.ellipse(x, -3.4, 1.2, 0.7), LIGHTS[0]);
  },
});

/** A crown of cut leather like a peacock's fan. */
export const cutCrown = (black: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const rays = 7;
    const at = (i: number, r: number) => polar(r, radians(-172 + i * 24), -0.6, -3);
    const edge = Array.from({ length: rays }, (_, i): Pt[] => [
      at(i - 0.32, 15),
      at(i, 20),
      at(i + 0.32, 15),
    ]).flat();
    ink.shape(head.polygon([at(-0.5, 7), ...edge, at(rays - 0.5, 7), [0, -4]]), tone(black));
    for (let i = 0; i < rays; i++) {
      ink.flat(head.ellipse(...at(i, 14.6), 1.7), LIGHTS[i % LIGHTS.length]);
      ink.flat(head.ellipse(...at(i, 10), 0.9), LIGHTS[(i + 1) % LIGHTS.length]);
    }
  },
});

/** Rivets at the joints of a leather figure, and slits along its sleeves and shins. */
export const rivets = (light: string): Part[] =>
  (['back', 'front', 'far', 'near'] as const).map(
    (which): Part => ({
      after: which === 'far' ? 'farArm' : which === 'near' ? 'nearArm' : 'legs',
      draw(ink, { [which]: { root, joint, end }, size }) {
        const shade = which === 'far' || which === 'back' ? mix(light, '#14102a', 0.5) : light;
        const along = (a: Pt, b: Pt, share: number): Pt => [
          a[0] + (b[0] - a[0]) * share,
          a[1] + (b[1] - a[1]) * share,
        ];
        ink.line(Path.open([along(root, joint, 0.35), along(root, joint, 0.72)]), shade, 1.2 * size);
        ink.line(Path.open([along(joint, end, 0.3), along(joint, end, 0.78)]), shade, 1.2 * size);
        ink.flat(Path.circle(...joint, 1.3 * size), shade);
      },
    }),
  );

/** Three thin rods, as on a shadow puppet: two lead away from the body, the third is the weapon. */
export const rods = (wood: string, grip: string, length = 40): Part[] => {
  const rod = (ink: Ink, from: Pt, to: Pt, size: number): void => {
    const far = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    const [ux, uy] = [((to[0] - from[0]) / far) * size, ((to[1] - from[1]) / far) * size];
    const end: Pt = [to[0] + ux * 9, to[1] + uy * 9];
    ink.shape(Path.band([from, to], [0.55 * size, 0.55 * size]), tone(wood), { line: ink.lineWidth * 0.7 });
    ink.shape(Path.band([to, end], [1.2 * size, 1.5 * size]), tone(grip));
  };
  return [
    {
      after: 'behind',
      draw: (ink, { neck, chest, farHand, size }) => {
        const [x, y] = chest.at(-26, -12);
        rod(ink, neck, [x, Math.min(y, -3 * size)], size);
        rod(ink, [farHand.x, farHand.y], [x, Math.min(y - 5 * size, -6 * size)], size);
      },
    },
    inHand((ink, hand) => rod(ink, hand.at(length * 0.7, 0), hand.at(-length * 0.1, 0), hand.size)),
  ];
};
