import { lerp } from '../../../art/forms';
import { mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { type Limb, turnOf } from '../../rig';
import { Space } from '../../Space';
import { BRIGHT_BRASS, STEEL } from '../materials';

/**
 * Returns the middle of a wheel on the forearm, so that it does not cover the face: moved towards the elbow, and if
 * that is not enough, away from the face.
 */
function besideHead(head: Space, { joint, end }: Limb, radius: number): Pt {
  const [fx, fy] = head.at(3, 0.6);
  const wanted = radius + 4.4 * head.size;
  const free = ([x, y]: Pt) => Math.hypot(x - fx, y - fy);
  const places = [1.1, 0.75, 0.4, 0.05].map((share) => lerp(joint, end, share));
  const [x, y] =
    places.find((place) => free(place) >= wanted) ?? places.reduce((a, b) => (free(b) > free(a) ? b : a));
  const far = free([x, y]) || 1;
  const more = Math.max(0, Math.min(wanted - far, radius * 0.8)) / far;
  return [x + (x - fx) * more, y + (y - fy) * more];
}

/** A spoked wheel on the arm, used as a shield and as a saw. The gaps between the spokes are transparent. */
export const wheel = (color: string, { radius = 14, far = false } = {}): Part => ({
  after: far ? 'farArm' : 'front',
  draw(ink, { near, far: other, head, size }) {
    const { joint, end } = far ? other : near;
    const [x, y] = far ? lerp(joint, end, 1.1) : besideHead(head, near, radius * size);
    const at = new Space(x, Math.min(y, -(radius + 1.6) * size), turnOf(joint, end), size);
    const rim = far ? mix(color, '#231a44', 0.3) : color;
    for (let i = 0; i < 8; i++) {
      const turn = (i * Math.PI) / 4 + 0.3;
      const spoke: Pt[] = [
        [0, 0],
        [Math.cos(turn) * radius, Math.sin(turn) * radius],
      ];
      ink.line(at.line(spoke), '#2a2430', 1.5 * size);
      ink.line(at.line(spoke), far ? '#9aa6b8' : STEEL, 0.7 * size);
    }
    ink.line(at.ellipse(0, 0, radius), '#1c1622', 5 * size);
    ink.line(at.ellipse(0, 0, radius), '#3c3a48', 3.4 * size);
    ink.line(at.ellipse(0, 0, radius - 1.9), rim, 1.5 * size);
    ink.shape(at.ellipse(0, 0, 2.5), tone(BRIGHT_BRASS));
  },
});

/** A round bell on the headband, so that everybody gets out of the way. */
export const browBell = (): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    ink.shape(head.ellipse(2.4, -6, 3.3), tone(BRIGHT_BRASS), { gloss: true });
    ink.shape(head.ellipse(2.6, -6, 1.1), tone('#8a5a1c'), { line: ink.lineWidth * 0.6 });
  },
});

/** The number 8 on the vest. It looks the same when the fighter is mirrored. */
export const numberOn = (color: string, ground: string): Part => ({
  after: 'trunk',
  draw(ink, { chest, size }) {
    ink.shape(
      chest.polygon([
        [-4.4, 4],
        [5, 4],
        [5, 12.4],
        [-4.4, 12.4],
      ]),
      tone(ground),
      { line: ink.lineWidth * 0.7 },
    );
    ink.line(chest.ellipse(0.3, 6.7, 1.4, 1.1), color, 1.3 * size);
    ink.line(chest.ellipse(0.3, 9.7, 1.8, 1.3), color, 1.3 * size);
  },
});
