import { GLIMPSE, GLIMPSES } from '../../src/fighter/FighterLabel';
import type { Form } from '../../src/fighter/script/FighterTable';

/** With room for them behind the last move, where nothing gets by itself. */
export const withGlimpses = (form: Form): Form => ({
  ...form,
  length: form.length + GLIMPSES.length,
  moves: [...form.moves, { label: GLIMPSE, from: form.length }],
});
