import { Dice } from '../../art/Dice';
import { mix, Path, type Pt } from '../../art/Ink';
import type { Piece } from '../Stage';
import { type Air, Brush } from './Brush';

const CLOTHES = ['#b85c4c', '#4c7c8c', '#d09c4c', '#7c6c9c', '#5c8c64', '#a86c84'] as const;
const SKIN = ['#e8b890', '#c89468', '#f0c8a0'] as const;
const HAIR = '#2c2434';

type Hat = 'bun' | 'straw' | 'cap' | 'scarf';
const HATS: readonly Hat[] = ['bun', 'straw', 'cap', 'bun', 'scarf'];

function drawHead(brush: Brush, [hx, hy]: Pt, size: number, skin: string): void {
  brush.flat(Path.circle(hx, hy, size, size * 1.08), skin);
  brush.flat(
    Path.blob([
      [hx - size * 1.08, hy + size * 0.2],
      [hx - size * 0.9, hy - size * 0.9],
      [hx, hy - size * 1.3],
      [hx + size * 0.9, hy - size * 0.9],
      [hx + size * 1.08, hy + size * 0.2],
      [hx + size * 0.5, hy - size * 0.4],
      [hx - size * 0.5, hy - size * 0.4],
    ]),
    HAIR,
  );
}

function drawHat(brush: Brush, [hx, hy]: Pt, size: number, hat: Hat, felt: string): void {
  if (hat === 'bun') brush.flat(Path.circle(hx, hy - size * 1.45, size * 0.42), HAIR);
  if (hat === 'cap') brush.flat(Path.circle(hx, hy - size * 0.75, size * 1.05, size * 0.55), felt);
  if (hat === 'scarf') brush.flat(Path.circle(hx, hy - size * 0.6, size * 1.1, size * 0.35), '#e8dcc0');
  if (hat === 'straw') {
    const brim: Pt[] = [
      [hx - size * 2, hy - size * 0.3],
      [hx, hy - size * 1.75],
      [hx + size * 2, hy - size * 0.3],
      [hx, hy - size * 0.05],
    ];
    brush.flat(Path.polygon(brim), '#d8b468');
    brush.flat(Path.polygon([brim[1], brim[2], brim[3]]), '#ecd08c');
  }
}

/** A person of the town, `tall` pixels from the waist up. `joy` tells how far the arms are raised. */
function neighbour(brush: Brush, x: number, waist: number, tall: number, seed: number, joy: number): void {
  const dice = new Dice(seed);
  const cloth = CLOTHES[Math.floor(dice.between(0, 5.99))];
  const skin = SKIN[seed % SKIN.length];
  const wide = tall * dice.between(0.17, 0.23);
  const up = waist - joy * tall * 0.07;
  const neck = up - tall * 0.7;
  for (const way of [-1, 1]) {
    const shoulder: Pt = [x + way * wide * 0.8, neck + tall * 0.1];
    const hand: Pt = [
      x + way * wide * (1.5 + 0.25 * joy),
      neck + tall * (0.42 - joy * dice.between(0.62, 0.78)),
    ];
    const elbow: Pt = [x + way * wide * 1.75, neck + tall * (0.28 - joy * 0.22)];
    brush.flat(
      Path.band([shoulder, elbow, hand], [tall * 0.06, tall * 0.055, tall * 0.04]),
      mix(cloth, HAIR, 0.18),
    );
    brush.flat(Path.circle(hand[0], hand[1], tall * 0.045), skin);
  }
  const hem = waist + tall * 0.5;
  for (const way of [-1, 1])
    brush.flat(Path.circle(x + way * wide * 0.5, hem + tall * 0.08, wide * 0.45, tall * 0.06), HAIR);
  brush.wash(
    Path.polygon([
      [x - wide * 0.95, waist - tall * 0.1],
      [x + wide * 0.95, waist - tall * 0.1],
      [x + wide * 1.1, hem],
      [x - wide * 1.1, hem],
    ]),
    mix(cloth, HAIR, 0.3),
    mix(cloth, HAIR, 0.5),
  );
  brush.wash(
    Path.blob([
      [x - wide * 0.55, neck],
      [x + wide * 0.55, neck],
      [x + wide * 1.05, neck + tall * 0.16],
      [x + wide, waist],
      [x - wide, waist],
      [x - wide * 1.05, neck + tall * 0.16],
    ]),
    mix(cloth, '#fff0d0', 0.14),
    cloth,
  );
  brush.line(
    Path.open([
      [x - wide * 0.3, neck],
      [x + wide * 0.1, neck + tall * 0.2],
    ]),
    mix(cloth, '#fff0d0', 0.5),
    tall * 0.025,
  );
  const head: Pt = [x, neck - tall * 0.12];
  const size = tall * 0.125;
  drawHead(brush, head, size, skin);
  drawHat(brush, head, size, HATS[seed % HATS.length], mix(cloth, HAIR, 0.4));
  // Only a shouting mouth is visible from here.
  if (joy > 0.5) brush.flat(Path.circle(x, head[1] + size * 0.42, size * 0.28, size * 0.3), '#8c3c3c');
}

/** How far the arms are raised, from 0 to 1: two pictures of watching, each for four people in turn. */
const WATCHING = [
  [0, 0, 0.12, 0],
  [0.12, 0, 0, 0.08],
] as const;
/** The same for the three pictures of cheering after a hit. */
const CHEERING = [0.45, 1, 0.7] as const;

/** People who watch the fight, pale like everything behind it. They cheer when a hit lands. */
export function onlookers(
  x: number,
  foot: number,
  count: number,
  seed: number,
  air: Air,
  depth = 0.85,
): Piece {
  const tall = 30;
  const gap = tall * 0.66;
  const picture = (step: number) => {
    const brush = new Brush(seed, air);
    for (let i = 0; i < count; i++) {
      const dice = new Dice(seed * 31 + i * 7);
      // Every fourth person hardly cheers.
      const joy =
        step < 2
          ? WATCHING[step][i % 4]
          : CHEERING[(step + i * (seed % 3 ? 1 : 2)) % 3] * (i % 4 === 3 ? 0.3 : 1);
      const size = tall * dice.between(0.86, 1.1);
      neighbour(brush, (i + 0.5) * gap + dice.between(-3, 3), -size * 0.56, size, seed * 5 + i * 3, joy);
    }
    return brush.cut(-tall * 0.4, -tall * 2.2, (count + 0.6) * gap, 0);
  };
  const pictures = [0, 1, 2, 3, 4].map(picture);
  return { drawing: pictures[0], frames: pictures.slice(1), hold: 4, cheers: true, x, y: foot, depth };
}
