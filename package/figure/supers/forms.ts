import { flock, horses } from './beasts';
import { canopy, drying } from './cloth';
import { dragon } from './dragon';
import type { Form } from './Field';
import { bloom, geyser, stroke, tower, wave } from './forces';
import { boar, hound, ox } from './gallop';
import { hand } from './hand';
import { serpent } from './serpent';
import { bell, fan, hail } from './toolForms';
import { kiln, pagoda, stall, steps } from './town';
import { fireworks, lanterns, signs, stamp, toll } from './wares';
import { timber, wheel } from './woods';

/** The forms that a super move can take. */
export const FORMS = {
  wave,
  tower,
  bloom,
  geyser,
  stroke,
  boar,
  hound,
  ox,
  horses,
  serpent,
  dragon,
  flock,
  hand,
  steps,
  pagoda,
  kiln,
  stall,
  signs,
  lanterns,
  drying,
  toll,
  stamp,
  wheel,
  timber,
  hail,
  fireworks,
  fan,
  bell,
  canopy,
} as const satisfies Record<string, Form>;

export type FormName = keyof typeof FORMS;
