import { clamp } from '../../../src/engine/clamp';
import { lerp } from '../../art/forms';
import { mix, Path, type Pt, tone } from '../../art/Ink';
import { footSpace, limbPath, trunk } from '../body';
import type { Body, Part } from '../Look';
import type { Limb } from '../rig';
import { SWING, swung } from './drape';

/**
 * A closely fitting piece over the trunk: vest, bodice, breastplate. `open` bares the skin in front: up to 0.8 it is the
 * depth of a neckline, from 0.8 on the whole front is open.
 */
export function vest(color: string, { open = 0, wide = 0.6, trim = '' } = {}): Part {
  return {
    after: 'trunk',
    draw(ink, body) {
      ink.shape(trunk(body, wide), tone(color));
      const { shoulders, waist, belly } = body.look.build;
      if (open > 0) {
        const front = waist + belly;
        const bare: Pt[] =
          open < 0.8
            ? [
                [shoulders * 0.9, 4],
                [waist * 0.95 + belly, 11 * open],
                [shoulders * 0.34, 9 * open],
              ]
            : [
                [shoulders + belly * 0.4, 4],
                [front + 0.6, 11],
                [front * 0.96, 17],
                [0, 17],
                [shoulders * 0.06, 8],
              ];
        const skin = body.chest.blob([[shoulders * 0.1, -2.2], [shoulders * 0.62, -1.6], ...bare], 0.12);
        ink.shape(skin, tone(body.look.skin), { line: ink.lineWidth * 0.7 });
      }
      if (trim)
        ink.line(
          body.chest.line([
            [shoulders * 0.2, -1.6],
            [shoulders * 0.5, 5],
            [waist * 0.6, 12],
          ]),
          trim,
          1.1 * body.size,
        );
    },
  };
}

/** Turn of the hips, in degrees, below which a fighter lies on the back and cloth falls flat over the knees. */
const LYING_TURN = -60;
/** How much lower each point of a hem hangs than its length says, from back to front. This makes the folds. */
const FOLDS = [-1, 1, -0.4, 1, -1.2];

/**
 * Returns the points of a hem from back to front. It hangs between straight down and the direction of the legs, and
 * lags behind in a leap. The side that is blown against the legs stays with them.
 */
export function hem(body: Body, length: number, wide: number): Pt[] {
  const { hips, front, back, size } = body;
  const knees = [front.joint, back.joint].map(([x, y]): Pt => [x - hips.x, y - hips.y]);
  const middle: Pt = [(knees[0][0] + knees[1][0]) / 2, (knees[0][1] + knees[1][1]) / 2];
  // On the lap of a sitting fighter cloth lies along the thighs.
  const low = clamp(-hips.y / size - 7, 0, 8);
  const lies = hips.turn < LYING_TURN && -hips.y < 14 * size;
  const [ax, ay] = [middle[0] * 0.6, lies ? 0 : middle[1] * 0.6 + low * size];
  const far = Math.sqrt(ax * ax + ay * ay) || 1;
  const [ux, uy] = [ax / far, ay / far];
  const share = Math.min(1, length / 15);
  const across = knees.map(([x, y]) => (x * uy - y * ux) * share).sort((a, b) => a - b);
  const [late, lift] = swung(body, length);
  const full = wide + (Math.abs(lift) / size) * 0.5;
  const left = Math.min(-full * size, across[0] - wide * 0.45 * size);
  const right = Math.max(full * size, across[1] + wide * 0.45 * size);
  return FOLDS.map((fold, i): Pt => {
    const at = i / (FOLDS.length - 1);
    const side = left + (right - left) * at;
    const down = (length + fold * share) * size;
    const loose = 0.3 + 0.7 * (late < 0 ? 1 - at : at);
    return [
      hips.x + ux * down + uy * side + late * loose,
      Math.min(hips.y + uy * down - ux * side + lift * (0.5 + 0.5 * loose), -0.8 * size),
    ];
  });
}

/** The edge of a panel between belt and hem. Cloth bends: its lower half lags behind. */
const seam = (belt: Pt, low: Pt, late: number): Pt => {
  const [x, y] = lerp(belt, low, 0.55);
  return [x - late * 0.2, y];
};

/** Skirt, apron or the tails of a coat, from the belt down; `split` opens it in front. */
export function skirt(
  color: string,
  length: number,
  { wide = 6.6, split = false, trim = '', high = 3.2, after = 'hips' as Part['after'] } = {},
): Part {
  return {
    after,
    tail: SWING,
    draw(ink, body) {
      const { hips, look, size } = body;
      const belt = look.build.hips;
      const low = hem(body, length, wide + belt - 5.2);
      const [late] = swung(body, length);
      const [from, to] = [
        hips.at(-belt * 1.02, -high),
        hips.at(belt * 1.04 + look.build.belly * 0.7, -high - 0.2),
      ];
      const panel = (points: readonly Pt[], shade: string) => ink.shape(space(points), tone(shade));
      const [behind, before] = [seam(from, low[0], late), seam(to, low[4], late * 0.3)];
      if (split) {
        const inner: Pt = [low[2][0] - size, low[2][1]];
        panel(
          [from, hips.at(belt * 0.3, -high - 0.2), inner, low[1], low[0], behind],
          mix(color, '#1c1438', 0.14),
        );
        panel(
          [hips.at(belt * 0.1, -high - 0.2), to, before, low[4], low[3], [low[2][0] + size, low[2][1]]],
          color,
        );
      } else {
        panel([from, to, before, ...[...low].reverse(), behind], color);
      }
      const above = (point: Pt, high: number) => lerp(point, [hips.x, hips.y], high / length);
      const folds: Pt[][] = [[hips.at(-belt * 0.2, 1), above(low[1], 2.4)]];
      if (length > 10) folds.push([hips.at(belt * 0.5, 2), above(low[3], 2.6)]);
      for (const [top, end] of folds)
        ink.line(line([top, seam(top, end, late), end]), tone(color).shade, 0.7 * size, 0.9);
      if (trim) ink.line(line(low.map((point) => above(point, 1.3))), trim, 1.2 * size);
    },
  };
}

const space = (points: readonly Pt[]) => Path.blob(points, 0.09);
const line = (points: readonly Pt[]) => Path.stroke(points);

export function belt(color: string, { buckle = '', height = 2.6 } = {}): Part {
  return {
    after: 'hips',
    draw(ink, { hips, look }) {
      const { hips: wide, belly } = look.build;
      const [l, r] = [-wide * 1.1, wide * 1.1 + belly * 0.8];
      ink.shape(
        hips.blob(
          [
            [l, -4.4],
            [(l + r) / 2, -3.6],
            [r, -4.8],
            [r, -4.8 + height],
            [(l + r) / 2, -3.4 + height],
            [l, -4.2 + height],
          ],
          0.1,
        ),
        tone(color),
        { line: ink.lineWidth * 0.8 },
      );
      if (buckle)
        ink.shape(hips.ellipse(wide * 0.5 + belly * 0.6, -2.9, 1.5, 1.4), tone(buckle), {
          line: ink.lineWidth * 0.6,
        });
    },
  };
}

/** A scarf or neckerchief round the neck; `ends` is the length of its flying ends, 0 for none. */
export function scarf(color: string, { ends = 0, width = 1.9 } = {}): Part[] {
  const loop: Part = {
    after: 'neck',
    draw(ink, { chest }) {
      ink.shape(
        chest.blob(
          [
            [-4.4, -3],
            [-1, -4.6],
            [3.4, -4.4],
            [5.2, -1.6],
            [3.2, 0.6],
            [-1, 0.8],
            [-4.6, -0.4],
          ],
          0.16,
        ),
        tone(color),
        {
          gloss: true,
        },
      );
    },
  };
  if (ends === 0) return [loop];
  return [ribbon('scarf', color, { length: ends, width, root: [-3.6, -1.4], fall: [-0.72, 0.42] }), loop];
}

/** A strip of cloth that gets wider towards its free end, which is cut like a swallow's tail. */
function strip(points: readonly Pt[], halfWidths: readonly number[]): Path {
  const last = points.length - 1;
  const [[px, py], [x, y]] = [points[last - 1], points[last]];
  const long = Math.hypot(x - px, y - py) || 1;
  const [dx, dy] = [(x - px) / long, (y - py) / long];
  const end = halfWidths[last];
  const [left, right]: [Pt[], Pt[]] = [[], []];
  points.forEach(([cx, cy], i) => {
    const [ax, ay] = points[Math.max(0, i - 1)];
    const [bx, by] = points[Math.min(last, i + 1)];
    const far = Math.hypot(bx - ax, by - ay) || 1;
    const [nx, ny] = [(-(by - ay) / far) * halfWidths[i], ((bx - ax) / far) * halfWidths[i]];
    left.push([cx + nx, cy + ny]);
    right.push([cx - nx, cy - ny]);
  });
  const corner = ([cx, cy]: Pt, on: number): Pt => [cx + dx * end * on, cy + dy * end * on];
  const [a, b] = [corner(left[last], 1.1), corner(right[last], 0.7)];
  const notch: Pt = [x - dx * end * 0.35, y - dy * end * 0.35];
  // A point that is given twice makes a corner.
  return Path.blob([...left, a, a, notch, notch, b, b, ...right.reverse()], 0.15);
}

/** A band of cloth that flies from the chest or the head. */
export function ribbon(
  name: string,
  color: string,
  {
    length = 18,
    width = 1.8,
    root = [-4, -1] as Pt,
    fall = [-0.6, 0.6] as Pt,
    weight = 0.15,
    from = 'chest' as 'chest' | 'hips' | 'head',
    after = 'behind' as Part['after'],
    tip = '',
  } = {},
): Part {
  const links = Array.from({ length: 5 }, () => length / 5);
  return {
    after,
    tail: { name, links, fall, weight, root: (body) => body[from].at(...root) },
    draw(ink, { tails, size }) {
      const widths = tails[name].map((_, i) => width * size * (0.72 + 0.34 * Math.min(1, i / 2)));
      // A long ribbon lies on the ground and does not sink into it.
      const points = tails[name].map(([x, y], i): Pt => [x, Math.min(y, -widths[i] * 0.8)]);
      const dye = tone(color);
      ink.shape(tip ? Path.band(points, widths, false) : strip(points, widths), dye);
      if (width > 2.6) ink.stroke(points.slice(1), dye.shade, ink.lineWidth * 1.5, 0.9);
      if (tip) {
        const [x, y] = points[points.length - 1];
        ink.shape(Path.circle(x, y, width * 1.25 * size), tone(tip));
      }
    },
  };
}

/** Wraps round the lower legs or forearms, as climbers and fighters wear them. */
export function wraps(
  color: string,
  limbs: readonly ('near' | 'far' | 'front' | 'back')[],
  { from = 0.66, to = 1 } = {},
): Part[] {
  return limbs.map((which): Part => {
    const isArm = which === 'near' || which === 'far';
    const far = which === 'far' || which === 'back';
    return {
      after: which === 'far' ? 'farArm' : which === 'near' ? 'nearArm' : 'legs',
      draw(ink, body) {
        const limb: Limb = body[which];
        const width = (isArm ? body.look.build.arm : body.look.build.leg) * body.size * 1.14;
        const shade = far ? mix(color, '#231a44', 0.26) : color;
        ink.shape(limbPath(limb, width, from, to), tone(shade), { line: ink.lineWidth * 0.8 });
        const [jx, jy] = limb.joint;
        const [ex, ey] = limb.end;
        for (const share of [0.5, 0.72]) {
          const [x, y] = [jx + (ex - jx) * share, jy + (ey - jy) * share];
          const long = Math.hypot(ex - jx, ey - jy) || 1;
          const [nx, ny] = [-(ey - jy) / long, (ex - jx) / long];
          ink.line(
            line([
              [x - nx * width * 0.8, y - ny * width * 0.8],
              [x + nx * width * 0.8, y + ny * width * 0.8],
            ]),
            tone(shade).shade,
            ink.lineWidth * 0.6,
          );
        }
      },
    };
  });
}

/** Boots that reach up the shin. */
export function boots(color: string, { trim = '' } = {}): Part {
  return {
    after: 'legs',
    draw(ink, body) {
      for (const which of ['back', 'front'] as const) {
        const shade = which === 'back' ? mix(color, '#231a44', 0.26) : color;
        const limb = body[which];
        ink.shape(limbPath(limb, body.look.build.leg * body.size * 1.2, 0.66), tone(shade));
        if (!trim) continue;
        const foot = footSpace(limb, body.size);
        ink.line(
          foot.line([
            [-2.8, 0.4],
            [1, 0.7],
            [4.6, 1],
          ]),
          trim,
          0.9 * body.size,
        );
      }
    },
  };
}

/** A cloak or coat that hangs down the back and flies when the fighter moves. */
export function cloak(color: string, length: number, { lining = '', wide = 9 } = {}): Part {
  const name = `cloak${length}`;
  return {
    after: 'behind',
    tail: {
      name,
      links: Array.from({ length: 4 }, () => length / 4),
      fall: [-0.26, 0.96],
      weight: 0.45,
      root: (body) => body.chest.at(-3, 0),
    },
    draw(ink, { tails, chest, size, look }) {
      const spine = tails[name];
      const shoulders = look.build.shoulders;
      // The edges lie on both sides of the line along which the cloak hangs or flies.
      const edge = (side: 1 | -1): Pt[] =>
        spine.slice(1).map(([x, y], i) => {
          const [px, py] = spine[i];
          const long = Math.hypot(x - px, y - py) || 1;
          const out = wide * (side < 0 ? 0.55 + i * 0.16 : 0.62 + i * 0.14) * size * side;
          const low = -1.4 * size;
          return [x + ((y - py) / long) * out, Math.min(low, y - ((x - px) / long) * out)];
        });
      const [left, right] = [edge(-1), edge(1)];
      const hem = hemOf(right[right.length - 1], left[left.length - 1], spine, size);
      const shape = [
        chest.at(shoulders * 0.7, -2.2),
        ...right,
        ...hem,
        ...left.slice().reverse(),
        chest.at(-shoulders * 1.15, -1),
      ];
      const dye = tone(color);
      ink.shape(Path.blob(shape, 0.12), dye);
      // Two folds run from the shoulders into the hem.
      const folds = () => {
        for (const [share, i] of [
          [0.34, 1],
          [0.66, 3],
        ] as const) {
          const along = spine.slice(1).map((_, k) => lerp(right[k], left[k], share));
          ink.stroke(
            [...along.slice(0, -1), lerp(along[along.length - 1], hem[i], 0.8)],
            dye.line,
            ink.lineWidth * 1.2,
            0.8,
          );
        }
      };
      if (!lining) return folds();
      const inner = [
        chest.at(shoulders * 0.7, 1),
        ...right.map(([x, y]): Pt => [x - 1.2 * size, y - 1.4 * size]),
        spine[3],
        spine[1],
      ];
      ink.flat(Path.blob(inner, 0.12), lining, 0.95);
      folds();
    },
  };
}

/** The lower edge of a cloak between its two corners, in three folds. */
function hemOf(from: Pt, to: Pt, spine: readonly Pt[], size: number): Pt[] {
  const [[px, py], [x, y]] = spine.slice(-2);
  const long = Math.hypot(x - px, y - py) || 1;
  return [1, -0.6, 1.5, -0.6, 0.8].map((out, i): Pt => {
    const [hx, hy] = lerp(from, to, (i + 0.5) / 5);
    const far = (out * 1.9 * size) / long;
    return [hx + (x - px) * far, Math.min(hy + (y - py) * far, -0.8 * size)];
  });
}

/** A stand-up collar of the height `high`, or with `fur` a fur collar. */
export function collar(color: string, { high = 3, fur = false } = {}): Part {
  return {
    after: 'neck',
    draw(ink, { chest, look }) {
      const s = look.build.shoulders * 0.72;
      if (fur) {
        const bumps: Pt[] = [];
        for (let i = 0; i <= 6; i++) bumps.push([-s + (i / 6) * s * 2.1, -2.6 - (i % 2) * 1.9]);
        for (let i = 6; i >= 0; i--) bumps.push([-s + (i / 6) * s * 2.1, 1.2 + (i % 2) * 1.4]);
        ink.shape(chest.blob(bumps, 0.2), tone(color));
        return;
      }
      ink.shape(
        chest.blob(
          [
            [-s, 0.4],
            [-s * 0.9, -high - 1],
            [s * 0.1, -high + 0.8],
            [s * 1.02, -high - 0.6],
            [s, 0.6],
            [s * 0.2, 2.8],
          ],
          0.1,
        ),
        tone(color),
      );
    },
  };
}
