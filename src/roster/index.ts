import type { FighterTable } from '../fighter/script/FighterTable';
import { dervo } from './dervo';
import { folem } from './folem';
import { garis } from './garis';
import { gosil } from './gosil';
import { mamin } from './mamin';
import { pimux } from './pimux';
import { riru2 } from './riru2';
import { siran } from './siran';
import { tuzal } from './tuzal';
import { vidax } from './vidax';

/** Every fighter that can be played, by id. */
export const ROSTER: Readonly<Record<string, FighterTable>> = Object.fromEntries(
  [dervo, folem, garis, gosil, mamin, pimux, riru2, siran, tuzal, vidax].map((table) => [table.id, table]),
);
