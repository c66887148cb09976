import type { AssistTable } from './AssistTable';
import { babal } from './babal';
import { basix } from './basix';
import { bemor } from './bemor';
import { dodes } from './dodes';
import { dusis } from './dusis';
import { duvux } from './duvux';
import { fadus } from './fadus';
import { farax } from './farax';
import { fosox } from './fosox';
import { lepor } from './lepor';
import { lurur } from './lurur';
import { pazil } from './pazil';
import { pefal } from './pefal';
import { pozus } from './pozus';
import { ruvex_folax } from './ruvex_folax';
import { ruvex_white2 } from './ruvex_white2';
import { siran } from './siran';
import { sotex } from './sotex';
import { suber } from './suber';
import { vesix } from './vesix';
import { vuvel } from './vuvel';
import { vuves } from './vuves';
import { zepes } from './zepes';

const called = [
  babal,
  basix,
  bemor,
  dodes,
  dusis,
  duvux,
  fadus,
  farax,
  fosox,
  lepor,
  lurur,
  pazil,
  pefal,
  pozus,
  ruvex_folax,
  ruvex_white2,
  siran,
  sotex,
  suber,
  vesix,
  vuvel,
  vuves,
  zepes,
];

/** The assists that can be chosen, by id. The other tables in this folder are ready, but not offered yet. */
export const ASSISTS: Readonly<Record<string, AssistTable>> = Object.fromEntries(
  called.map((table) => [table.id, table]),
);
