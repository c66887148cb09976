import { mix, Path, type Pt, tone } from '../../../art/Ink';
import type { Part } from '../../Look';
import { inHand } from '../carrying';
import { IRON, RED_WOOD } from '../materials';
import { lath } from '../sticks';

/** A rake for fires, its teeth still hot. */
export const fireRake = (glow: string, length = 52): Part =>
  inHand((ink, hand) => {
    const end = length * 0.66;
    lath(ink, hand, [-length * 0.34, 0], [end, 0], IRON, 1.15);
    lath(ink, hand, [-length * 0.34, 0], [-length * 0.2, 0], RED_WOOD, 1.5);
    for (const y of [-9, -3, 3, 9])
      ink.shape(
        hand.band(
          [
            [end, y],
            [end + 4, y],
            [end + 9, y * 1.06],
          ],
          [1.7, 1.6, 0.4],
        ),
        tone(glow),
        { gloss: true },
      );
    ink.shape(
      hand.band(
        [
          [end, -11],
          [end, 11],
        ],
        [1.9, 1.9],
        false,
      ),
      tone(mix(glow, IRON, 0.45)),
      { gloss: true },
    );
  });

/** A leather apron up to the chest. `glow` is the colour of its hot upper edge. */
export const bib = (color: string, glow = ''): Part => ({
  after: 'hips',
  draw(ink, { chest, hips }) {
    const points: Pt[] = [
      chest.at(-1.4, 2.4),
      chest.at(5.4, 2.2),
      chest.at(6.8, 8),
      hips.at(6.2, -2),
      hips.at(-4.8, -2),
      chest.at(-3.6, 8),
    ];
    ink.line(Path.stroke([chest.at(-1, 3), chest.at(-1.6, -3)]), tone(color).line, 1.6 * chest.size);
    ink.line(Path.stroke([chest.at(5, 3), chest.at(3, -3)]), tone(color).line, 1.6 * chest.size);
    ink.shape(Path.blob(points, 0.08), tone(color), { gloss: true });
    if (glow) ink.line(Path.stroke([chest.at(-1, 3.6), chest.at(5, 3.4)]), glow, 0.9 * chest.size);
  },
});

/** A cowlick with glowing tips. */
export const smoulder = (core: string, edge: string): Part => ({
  after: 'hat',
  draw(ink, { head }) {
    const [x, y] = head.at(-2.6, -19);
    ink.flat(Path.circle(x, y, 4.6 * head.size), edge, 0.35);
    ink.shape(
      head.blob(
        [
          [-5.6, -17.4],
          [-6.4, -21.6],
          [-3.4, -26.6],
          [-2.6, -22.4],
          [0.6, -21.4],
          [-0.6, -17.6],
        ],
        0.15,
      ),
      tone(edge, 0.4),
      { line: ink.lineWidth * 0.7 },
    );
    ink.flat(head.ellipse(-3, -19.4, 1.3, 1.9), core);
  },
});
