import { mix, Path, type Pt, tone } from '../../../art/Ink';
import { footSpace, toeSpace } from '../../body';
import type { Part } from '../../Look';
import { BALL } from '../../rig';
import { pastFace } from '../carrying';

/** Only one foot has a shoe. */
export const oneShoe = (color: string, which: 'front' | 'back' = 'front'): Part => ({
  after: 'legs',
  draw(ink, body) {
    const size = body.size * body.look.build.foot * 1.08;
    const [foot, toes] = [footSpace(body[which], size), toeSpace(body[which], size)];
    const at = (x: number, y: number): Pt =>
      x > BALL[0] ? toes.at(x - BALL[0], y - BALL[1]) : foot.at(x, y);
    const sole: Pt[] = [
      at(-3.2, -1.6),
      at(2.6, -1.4),
      at(6.6, -0.2),
      at(8.2, 1.4),
      at(7.4, 2.8),
      at(-3.4, 2.8),
    ];
    ink.shape(Path.blob(sole, 0.12), tone(which === 'back' ? mix(color, '#231a44', 0.26) : color));
  },
});

/** Sleeves made for longer arms: they hang over the hands. */
export const hangingSleeves = (color: string, length = 15, width = 3.2): Part[] =>
  (['far', 'near'] as const).map((which): Part => {
    const name = `${which}Sleeve`;
    return {
      after: which === 'far' ? 'farArm' : 'front',
      tail: {
        name,
        links: Array.from({ length: 3 }, () => length / 3),
        fall: [-0.05, 1],
        weight: 0.6,
        root: (body) => body[which].end,
      },
      draw(ink, { tails, size, head, [which]: limb }) {
        const [[ax, ay], [bx, by]] = [limb.joint, limb.end];
        const start: Pt = [ax + (bx - ax) * 0.55, ay + (by - ay) * 0.55];
        const shade = which === 'far' ? mix(color, '#231a44', 0.26) : color;
        const widths = [0.8, 1.15, 1.2, 1.15, 1.1].map((share) => share * width * size);
        const points = [start, ...tails[name]].map(([x, y], i): Pt => [x, Math.min(y, -widths[i] * 0.6)]);
        // A sleeve that falls from a raised hand doesn't hide the face.
        const seen = which === 'far' ? points : points.map((point) => pastFace(point, head, width * size));
        ink.shape(Path.band(seen, widths, false), tone(shade));
      },
    };
  });

/** A paper flower as large as half a head. */
export const paperFlower = (color: string, heart: string, x: number, y: number, radius = 4): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    for (let i = 0; i < 5; i++) {
      const turn = (i * Math.PI * 2) / 5 - 0.5;
      ink.shape(
        head.ellipse(x + Math.cos(turn) * radius * 0.7, y + Math.sin(turn) * radius * 0.7, radius * 0.62),
        tone(color),
        { line: ink.lineWidth * 0.8 },
      );
    }
    ink.shape(head.ellipse(x, y, radius * 0.42), tone(heart), { line: ink.lineWidth * 0.7 });
  },
});
