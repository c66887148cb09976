import type { FighterTable } from '../fighter/script/FighterTable';
import { zaro } from './zaro';

const [, second] = zaro.forms;

/** The rat catcher as he is after the change, from the first round on. What he learnt before it he keeps. */
export const zaro_sw: FighterTable = {
  id: 'zaro_sw',
  faces: zaro.faces,
  forms: [{ ...second, hits: second.hits }],
  gaps: zaro.gaps,
};
