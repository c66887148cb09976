import { clamp } from '../../src/engine/clamp';
import type { Drawing } from '../art/Drawing';
import { lerp } from '../art/forms';
import { Ink, isPale, mix, Path, type Pt, type Tone, tone } from '../art/Ink';
import { drawBrows } from './eyes';
import { drawGrip, drawHand } from './hands';
import { drawFace } from './head';
import { type Body, type Limbs, ORDER } from './Look';
import { CLOSE } from './mien';
import { BALL, type Limb, turnOf } from './rig';
import { Space } from './Space';

/** Width of the lines inside a figure and of its contour, in stage pixels. */
export const LINE = 0.66;
export const CONTOUR = 1.05;
/** Opacity of the highlights on cloth and skin. */
const SHEEN = 0.5;

type Layer = (typeof ORDER)[number];

/** Draws a body with all that it wears and holds, from back to front. */
export function drawBody(
  body: Body,
  view: ConstructorParameters<typeof Ink>[2] = null,
  [lightX, lightY]: Pt = [1.5, -1.1],
): Drawing {
  // In close-ups lines grow less than the rest.
  const near = Math.max(1, body.size * 0.36);
  const ink = new Ink(LINE * near, [lightX * near, lightY * near], view, SHEEN);
  for (const layer of ORDER) {
    BODY_LAYERS[layer]?.(ink, body);
    for (const part of body.look.parts) if (part.after === layer) part.draw(ink, body);
  }
  return ink.drawing(0.5, CONTOUR * near);
}

/** Draws the parts of the body itself. Clothes, hair and tools are drawn between them. */
const BODY_LAYERS: Partial<Record<Layer, (ink: Ink, body: Body) => void>> = {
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
    // In close-ups the whole neck is wider for broad shoulders, otherwise only its lower end.
    const [root, top] = body.size > CLOSE ? [0.44, 0.42] : [0.36, 2.3 / shoulders];
    const neck = body.chest.band(
      [
        [0, 0.5],
        [1.2, -4.6],
      ],
      [shoulders * root, shoulders * top],
      false,
    );
    ink.shape(neck, tone(body.look.skin));
    // The shadow of the chin.
    ink.flat(
      body.chest.band(
        [
          [0.9, -5],
          [0.5, -2.2],
        ],
        [2, 2.1],
        false,
      ),
      tone(body.look.skin).shade,
      0.8,
    );
  },
  head: (ink, body) => drawFace(ink, body.head, body.look, body.face),
  hat: (ink, body) => drawBrows(ink, body.head, body.look, body.face),
  nearArm: (ink, body) => {
    const { look, farHand, helps } = body;
    ink.cast(
      limbPath(body.near, look.build.arm * body.size * 1.1 * (look.sleeves.wide ?? 1)),
      trunk(body, 1),
      [-1.9 * body.size, 2.1 * body.size],
    );
    if (helps === 'before') drawGrip(ink, farHand, look.build.hand, shaded(look.gloves ?? look.skin, true));
    drawArm(ink, body, body.near, body.hand, false);
  },
};

/** Returns the outline of the trunk. Tight clothes use it too, `more` pixels wider. */
export function trunk({ chest, hips, look }: Body, more = 0, down = 3): Path {
  const { shoulders, waist, hips: hip, belly } = look.build;
  const [s, w, h] = [shoulders + more, waist + more, hip + more];
  // The chest stands out in front, the seat behind, and the small of the back is hollow.
  return Path.blob(
    [
      chest.at(-s * 0.5, -2.2),
      chest.at(s * 0.52, -2),
      chest.at(s * 0.98, 1),
      chest.at(s * 1.06 + belly * 0.3, 5),
      chest.at(w * 0.96 + belly, 11),
      hips.at(h * 0.94 + belly * 0.6, -1.6),
      hips.at(h * 0.92, down),
      hips.at(-h * 0.98, down),
      hips.at(-h * 1.12, -0.4),
      chest.at(-w * 0.9, 10.8),
      chest.at(-s * 0.98, 5.2),
      chest.at(-s * 0.98, 0.8),
    ],
    0.16,
  );
}

/**
 * Half widths of a limb from its root to its end, as shares of its width: first on the outer side of the joint, then on
 * the inner side. They show thigh and calf, shoulder and forearm; cloth hides these and is wider at its end.
 */
const FORMS = {
  leg: [
    [1.12, 1.14, 0.98, 0.92, 0.8, 0.7, 0.66],
    [1.14, 1.04, 0.84, 0.8, 1.08, 0.78, 0.62],
  ],
  arm: [
    [1.2, 1.02, 0.86, 0.94, 1.04, 0.82, 0.68],
    [0.94, 1.16, 0.9, 0.8, 1.04, 0.78, 0.66],
  ],
  cloth: [
    [1.1, 1.06, 0.98, 1.02, 0.96, 0.92, 0.92],
    [1.02, 1.08, 0.96, 0.9, 1, 0.96, 0.94],
  ],
} as const;

/** Returns the outline of an arm or a leg, or of the part between two shares of its length. */
export function limbPath(limb: Limb, width: number, from = 0, to = 1, cloth = false): Path {
  const { root, joint, end, kind, side } = limb;
  const line = [
    root,
    lerp(root, joint, 0.5),
    lerp(root, joint, 0.88),
    joint,
    lerp(joint, end, 0.3),
    lerp(joint, end, 0.72),
    end,
  ];
  const [outside, inside] = FORMS[cloth ? 'cloth' : kind];
  const at = (place: number) => {
    const i = clamp(Math.floor(place), 0, 5);
    const mix = (values: readonly number[]) =>
      (values[i] + (values[i + 1] - values[i]) * (place - i)) * width;
    return { point: lerp(line[i], line[i + 1], place - i), out: mix(outside), in: mix(inside) };
  };
  const places = line.flatMap((_, i) => (i / 6 >= from - 0.01 && i / 6 <= to + 0.01 ? [i] : []));
  // A cuff is shorter than the distance between two of these points: it gets points of its own.
  const kept = (places.length > 1 ? places : [from * 6, (from + to) * 3, to * 6]).map(at);
  const points = kept.map(({ point }) => point);
  // The two sides differ in width, so the middle of the band is moved aside.
  const middle = points.map(([x, y], i): Pt => {
    const [ax, ay] = points[Math.max(0, i - 1)];
    const [bx, by] = points[Math.min(points.length - 1, i + 1)];
    const long = Math.hypot(bx - ax, by - ay) || 1;
    const aside = ((kept[i].out - kept[i].in) / 2) * side;
    return [x - ((by - ay) / long) * aside, y + ((bx - ax) / long) * aside];
  });
  return Path.band(
    middle,
    kept.map((at) => (at.out + at.in) / 2),
  );
}

const shaded = (color: string, far: boolean): Tone => tone(far ? mix(color, '#231a44', 0.26) : color);

function drawArm(ink: Ink, body: Body, limb: Limb, hand: Space, far: boolean): void {
  const { look, size } = body;
  drawCovered(ink, limb, look.build.arm * size, look.sleeves, look.skin, far);
  const skin = shaded(look.gloves ?? look.skin, far);
  const [x, y] = limb.end;
  const helps = far && body.helps;
  if (helps || look.parts.some((part) => (far ? part.inFarHand : part.after === 'held'))) {
    // A pole may slide through the hand, but the hand stays at the end of the arm.
    drawGrip(ink, new Space(x, y, hand.turn, size), look.build.hand, skin);
    return;
  }
  const wrist = new Space(x, y, turnOf(limb.joint, limb.end), size);
  drawHand(body.hands[far ? 1 : 0], ink, wrist, look.build.hand, skin);
}

/** Draws an arm or a leg with its cloth, and skin where the cloth ends. */
function drawCovered(ink: Ink, limb: Limb, width: number, cloth: Limbs, skin: string, far: boolean): void {
  const wide = cloth.wide ?? 1;
  const { upper, lower } = cloth;
  const piece = (color: string, from = 0, to = 1) => {
    const isSkin = color === skin;
    ink.shape(limbPath(limb, width * (isSkin ? 1 : wide), from, to, !isSkin), shaded(color, far), {
      gloss: false,
      lit: [ink.light[0] * 1.5, ink.light[1] * 1.5],
    });
  };
  if (upper === lower) {
    piece(upper);
  } else {
    piece(lower, 0.5);
    piece(upper, 0, 0.5);
  }
  if (!far) drawShine(ink, limb, width * wide, [tone(upper), tone(lower)]);
  if (lower === skin) drawMuscle(ink, limb, width, shaded(skin, far), upper === skin);
  if (upper !== skin) drawFolds(ink, limb, width * wide, shaded(upper, far));
}

/** Draws a highlight on each half of the limb that faces the light. */
function drawShine(ink: Ink, { root, joint, end }: Limb, width: number, dyes: readonly [Tone, Tone]): void {
  for (const [i, [from, to]] of [
    [root, joint],
    [joint, end],
  ].entries()) {
    const long = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    const [nx, ny] = [(to[1] - from[1]) / long, (from[0] - to[0]) / long];
    const [lx, ly] = ink.light;
    const lit = (nx * lx + ny * ly) / Math.hypot(lx, ly);
    const aside = Math.sign(lit) * width * 0.5;
    const at = (share: number): Pt => {
      const [x, y] = lerp(from, to, share);
      return [x + nx * aside, y + ny * aside];
    };
    if (Math.abs(lit) > 0.3 && !isPale(dyes[i].base))
      ink.stroke([at(0.06), at(0.5), at(0.92)], dyes[i].light, ink.lineWidth * 2.8, SHEEN);
  }
}

/** Draws the muscle of the forearm or calf, and with `whole` that of the shoulder. */
function drawMuscle(
  ink: Ink,
  { root, joint, end, side }: Limb,
  width: number,
  skin: Tone,
  whole: boolean,
): void {
  const along = (a: Pt, b: Pt, share: number, aside: number): Pt => {
    const long = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    const [x, y] = lerp(a, b, share);
    const out = aside * width * side;
    return [x - ((b[1] - a[1]) / long) * out, y + ((b[0] - a[0]) / long) * out];
  };
  const calf = [along(joint, end, 0.2, -0.1), along(joint, end, 0.42, -0.34), along(joint, end, 0.62, -0.3)];
  ink.stroke(calf, skin.shade, ink.lineWidth * 1.1);
  if (!whole) return;
  const shoulder = [
    along(root, joint, 0.3, 0.75),
    along(root, joint, 0.44, 0.2),
    along(root, joint, 0.4, -0.3),
  ];
  ink.stroke(shoulder, skin.shade, ink.lineWidth * 1.2);
}

/** Draws two short folds on the inside of a bent joint. */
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
    ink.stroke([fold[0], lerp(fold[0], fold[1], 0.5), fold[1]], dye.shade, ink.lineWidth * 1.8);
  }
}

/** Returns the space of a foot. A standing foot is flat or on its toes, any other follows its shin. */
export const footSpace = ({ joint, end, heel }: Limb, size: number): Space =>
  new Space(end[0], end[1], heel ?? (turnOf(joint, end) - 90) * 0.85, size);

/** Returns the space of the toes, which stay on the ground when the heel comes up. */
export const toeSpace = (limb: Limb, size: number): Space =>
  footSpace(limb, size).pin(BALL[0], BALL[1], -(limb.heel ?? 0));

function drawLeg(ink: Ink, { look, size }: Body, limb: Limb, far: boolean): void {
  drawCovered(ink, limb, look.build.leg * size, look.trousers, look.skin, far);
  // The trunk, and what hangs from it, throws a shadow on the thigh.
  ink.flat(
    limbPath(limb, look.build.leg * size * 0.98 * (look.trousers.wide ?? 1), 0, 0.3, true),
    shaded(look.trousers.upper, far).shade,
    0.7,
  );
  const foot = footSpace(limb, size * look.build.foot);
  const toes = toeSpace(limb, size * look.build.foot);
  const at = (x: number, y: number): Pt => (x > BALL[0] ? toes.at(x - BALL[0], y - BALL[1]) : foot.at(x, y));
  const leather = shaded(look.shoes, far);
  ink.shape(
    Path.blob(
      [
        at(-2.6, -2.6),
        at(1.8, -2.6),
        at(3.4, -0.8),
        at(6.6, -0.2),
        at(8.1, 1.4),
        at(7.4, 2.8),
        at(4.4, 2.8),
        at(0.6, 2.4),
        at(-3, 2.8),
        at(-3.8, 0.8),
      ],
      0.13,
    ),
    leather,
  );
  if (look.shoes === look.skin) {
    for (const x of [5.2, 6.3])
      ink.line(Path.stroke([at(x, 1.2), at(x + 0.3, 2.4)]), leather.line, ink.lineWidth * 0.5);
    return;
  }
  ink.line(
    Path.stroke([at(-3.2, 1.7), at(1, 1.5), at(4.5, 1.9), at(7.6, 1.9)]),
    leather.line,
    ink.lineWidth * 0.6,
    0.8,
  );
}
