import type { Drawing } from '../art/Drawing';
import { n, type Pt } from '../art/Ink';
import { drawBody } from '../figure/body';
import type { Look } from '../figure/Look';
import type { Pose } from '../figure/Pose';
import type { Joints } from '../figure/rig';
import { bodyAtRest } from '../figure/stance';
import { pile } from './collage';

interface Staging {
  readonly size: number;
  /** Direction in which hair and cloth are blown. */
  readonly wind?: Pt;
  /** Offset of the light that shines round the outline from behind. */
  readonly rim?: Pt;
  readonly light?: string;
  /** Leaves out the tool, which is the last part of a look. */
  readonly emptyHanded?: boolean;
}

/** Draws a fighter or assist for a poster, with the feet on 0, 0. The joints tell where the hands are. */
export function actor(
  look: Look,
  pose: Pose,
  { size, wind = [-1.6, 0], rim = [3, -2.4], light = '#ffd27a', emptyHanded = false }: Staging,
): { drawing: Drawing; joints: Joints } {
  const worn = emptyHanded ? { ...look, parts: look.parts.slice(0, -1) } : look;
  const body = bodyAtRest(pose, worn, size, wind);
  const { svg, x, y, width, height } = drawBody(body);
  const [r, g, b] = [1, 3, 5].map((i) => n(Number.parseInt(light.slice(i, i + 2), 16) / 255));
  const glow = `<filter id="rim" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 ${r} 0 0 0 0 ${g} 0 0 0 0 ${b} 0 0 0 1 0"/></filter>`;
  const behind = `${glow}<g transform="translate(${rim.map(n).join(' ')})" filter="url(#rim)">${pile([svg])}</g>`;
  const [dx, dy] = [Math.abs(rim[0]), Math.abs(rim[1])];
  const drawing = { svg: behind + svg, x: x - dx, y: y - dy, width: width + dx * 2, height: height + dy * 2 };
  return { drawing, joints: body };
}
