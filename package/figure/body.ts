import type { Drawing } from '../art/Drawing';
import { Ink, mix, Path, type Pt, type Tone, tone } from '../art/Ink';
import { drawFist, drawPalm } from './hands';
import { drawBrows, drawFace } from './head';
import { type Body, type Limbs, ORDER } from './Look';
import type { Limb } from './rig';
import { turnOf } from './rig';
import { Space } from './Space';

/** Width of every outline, in stage pixels. */
const LINE = 0.8;

type Layer = (typeof ORDER)[number];

/** A body with all that it wears, from the farthest to the nearest. */
export function drawBody(body: Body, view: ConstructorParameters<typeof Ink>[2] = null): Drawing {
  // Seen from near, lines grow less than the rest.
  const near = Math.max(1, body.size * 0.46);
  const ink = new Ink(LINE * near, [1.5 * near, -1.1 * near], view);
  for (const layer of ORDER) {
    OWN[layer]?.(ink, body);
    for (const part of body.look.parts) if (part.after === layer) part.draw(ink, body);
  }
  return ink.drawing();
}

const OWN: Partial<Record<Layer, (ink: Ink, body: Body) => void>> = {
  farArm: (ink, body) => {
    drawArm(ink, body, body.far, body.farHand, true);
  },
  legs: (ink, body) => {
    drawLeg(ink, body, body.back, true);
    drawLeg(ink, body, body.front, false);
  },
  trunk: (ink, body) => {
    ink.shape(trunk(body), tone(body.look.top ?? body.look.skin));
  },
  neck: (ink, body) => {
    const { shoulders } = body.look.build;
    const neck = body.chest.band(
      [
        [0, 0.5],
        [1.2, -4.6],
      ],
      [shoulders * 0.36, 2.3],
      false,
    );
    ink.shape(neck, tone(body.look.skin));
  },
  head: (ink, body) => drawFace(ink, body.head, body.look, body.face),
  hat: (ink, body) => drawBrows(ink, body.head, body.look, body.face),
  nearArm: (ink, body) => drawArm(ink, body, body.near, body.hand, false),
};

/** The outline of the trunk; clothes that fit closely use it too, a little wider. */
export function trunk({ chest, hips, look }: Body, more = 0, down = 3): Path {
  const { shoulders, waist, hips: hip, belly } = look.build;
  const [s, w, h] = [shoulders + more, waist + more, hip + more];
  return Path.blob(
    [
      chest.at(-s * 0.55, -2),
      chest.at(s * 0.55, -1.8),
      chest.at(s * 0.98, 1.6),
      chest.at(s * 0.95 + belly * 0.3, 6),
      chest.at(w + belly, 11),
      hips.at(h + belly * 0.55, -1.4),
      hips.at(h, down),
      hips.at(-h, down),
      hips.at(-h * 1.02, -1.2),
      chest.at(-w * 0.98, 10.5),
      chest.at(-s * 0.95, 5),
      chest.at(-s * 0.97, 0.8),
    ],
    0.15,
  );
}

const lerp = (a: Pt, b: Pt, share: number): Pt => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];

/** Two halves with a joint that one sees. */
export function limbPath({ root, joint, end }: Limb, width: number, from = 0, to = 1): Path {
  const whole: [Pt, number][] = [
    [root, 1.02],
    [lerp(root, joint, 0.5), 1.08],
    [lerp(root, joint, 0.88), 0.95],
    [joint, 0.95],
    [lerp(joint, end, 0.3), 0.98],
    [lerp(joint, end, 0.72), 0.82],
    [end, 0.7],
  ];
  const kept = whole.filter((_, i) => i / 6 >= from - 0.01 && i / 6 <= to + 0.01);
  return Path.band(
    kept.map(([point]) => point),
    kept.map(([, share]) => share * width),
  );
}

const shaded = (color: string, far: boolean): Tone => tone(far ? mix(color, '#231a44', 0.26) : color);

function drawArm(ink: Ink, body: Body, limb: Limb, hand: Space, far: boolean): void {
  const { look, size } = body;
  drawCovered(ink, limb, look.build.arm * size, look.sleeves, look.skin, far);
  const wrist = new Space(hand.x, hand.y, turnOf(limb.joint, limb.end), size);
  const isFree = !look.parts.some(({ after }) => after === (far ? 'farArm' : 'held'));
  const drawHand = body.open && isFree ? drawPalm : drawFist;
  drawHand(ink, wrist, look.build.hand, shaded(look.skin, far));
}

/** An arm or a leg in its cloth; where the cloth ends, skin goes on. */
function drawCovered(ink: Ink, limb: Limb, width: number, cloth: Limbs, skin: string, far: boolean): void {
  const wide = cloth.wide ?? 1;
  const { upper, lower } = cloth;
  if (upper === lower) {
    ink.shape(limbPath(limb, width * (upper === skin ? 1 : wide)), shaded(upper, far));
  } else {
    ink.shape(limbPath(limb, width * (lower === skin ? 1 : wide), 0.5), shaded(lower, far));
    ink.shape(limbPath(limb, width * (upper === skin ? 1 : wide * 1.04), 0, 0.5), shaded(upper, far));
  }
  if (upper !== skin) drawFolds(ink, limb, width * wide, shaded(upper, far));
}

/** Cloth gathers where a limb bends: two short folds from the inside of the joint. */
function drawFolds(ink: Ink, { root, joint, end }: Limb, width: number, dye: Tone): void {
  const middle = lerp(root, end, 0.5);
  const [dx, dy] = [middle[0] - joint[0], middle[1] - joint[1]];
  const bent = Math.hypot(dx, dy);
  if (bent < width * 0.7) return;
  const [ux, uy] = [(dx / bent) * width, (dy / bent) * width];
  for (const [to, share] of [
    [root, 0.24],
    [end, 0.2],
  ] as const) {
    const [x, y] = lerp(joint, to, share);
    const fold: Pt[] = [
      [x + ux * 0.82, y + uy * 0.82],
      [joint[0] - ux * 0.12, joint[1] - uy * 0.12],
    ];
    ink.line(Path.stroke(fold), dye.line, ink.lineWidth * 0.55, 0.75);
  }
}

/** Where a foot stands: flat on the ground, or as its shin leads it. */
export function footSpace({ joint, end }: Limb, size: number): Space {
  const onGround = end[1] > -4.2 * size;
  return new Space(end[0], end[1], onGround ? 0 : (turnOf(joint, end) - 90) * 0.85, size);
}

function drawLeg(ink: Ink, { look, size }: Body, limb: Limb, far: boolean): void {
  drawCovered(ink, limb, look.build.leg * size, look.trousers, look.skin, far);
  const foot = footSpace(limb, size * look.build.foot);
  const leather = shaded(look.shoes, far);
  ink.shape(
    foot.blob(
      [
        [-2.9, -2.2],
        [2, -2.4],
        [3.6, -0.5],
        [6.8, 0.2],
        [7.9, 1.7],
        [7.2, 2.8],
        [-2.9, 2.8],
        [-3.6, 0.6],
      ],
      0.13,
    ),
    leather,
  );
  if (look.shoes === look.skin) {
    for (const x of [5.2, 6.3])
      ink.line(
        foot.line([
          [x, 1.2],
          [x + 0.3, 2.4],
        ]),
        leather.line,
        ink.lineWidth * 0.5,
      );
    return;
  }
  ink.line(
    foot.line([
      [-3, 1.8],
      [2, 1.9],
      [7.6, 2],
    ]),
    leather.line,
    ink.lineWidth * 0.6,
    0.8,
  );
}
