import { mix, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { turnOf } from '../../rig';
import { Space } from '../../Space';
import { BRIGHT_BRASS, STEEL } from '../materials';

/** A spoked wheel on the arm: shield and saw. One sees through it. */
export const wheel = (color: string, { radius = 14, far = false } = {}): Part => ({
  after: far ? 'farArm' : 'front',
  draw(ink, { near, far: other, size }) {
    const { joint, end } = far ? other : near;
    // Seen from near, it leaves the face free.
    const low = size > 2 ? 7 * size : 0;
    const [x, y] = [end[0] * 1.1 - joint[0] * 0.1, end[1] * 1.1 - joint[1] * 0.1 + low];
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

/** A number on the vest, as the town wants it. */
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
    ink.line(
      chest.line([
        [-2.2, 6],
        [-2.2, 10.6],
      ]),
      color,
      1.5 * size,
    );
    ink.line(chest.ellipse(2, 8.2, 1.5, 2.2), color, 1.4 * size);
  },
});
