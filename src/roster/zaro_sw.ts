import type { FighterTable } from '../fighter/script/FighterTable';
import { zaro } from './zaro';

const [, second] = zaro.forms;

/** The transformed `zaro` as a fighter of its own. */
export const zaro_sw: FighterTable = {
  id: 'zaro_sw',
  faces: zaro.faces,
  forms: [{ ...second, hits: second.hits }],
  gaps: zaro.gaps,
};
