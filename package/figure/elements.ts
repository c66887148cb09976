import { blade, brick, bun, glass, handful, parcel, ware } from './loose/goods';
import { cotton, crack, dust, rock, smoke } from './loose/ground';
import type { Draw } from './loose/Life';
import { bird, cane, leaf } from './loose/living';
import { burst, clone, ring, slashes, wave } from './loose/strokes';
import { flame, gust, ice, lightning, water } from './loose/weather';

/** Drawings of what can be thrown or summoned, by the names that looks and tables use. */
export const ELEMENTS = {
  leaf,
  cane,
  bird,
  flame,
  water,
  ice,
  lightning,
  gust,
  rock,
  crack,
  smoke,
  dust,
  cotton,
  slashes,
  burst,
  wave,
  ring,
  clone,
  blade,
  ware,
  parcel,
  brick,
  bun,
  glass,
  // Handfuls of small things from a character's trade.
  cog: handful('cog'),
  chain: handful('chain'),
  dough: handful('dough'),
  sherd: handful('sherd'),
  bee: handful('bee'),
  ticket: handful('ticket'),
  petal: handful('petal'),
  bubble: handful('bubble'),
  bone: handful('bone'),
  door: handful('door'),
  horse: handful('horse'),
} as const satisfies Record<string, Draw>;

export type Element = keyof typeof ELEMENTS;

export const isElement = (word: string | undefined): word is Element =>
  word !== undefined && word in ELEMENTS;
