import type { FighterTable } from '../fighter/script/FighterTable';
import { folem } from './folem';
import { pimux } from './pimux';

/** Every fighter that can be played, by id. */
export const ROSTER: Readonly<Record<string, FighterTable>> = Object.fromEntries(
  [folem, pimux].map((table) => [table.id, table]),
);
