import { BRIEF_POSES, BRIEF_POSES_LABEL } from '../../src/fighter/FighterLabel';
import type { Form } from '../../src/fighter/script/FighterTable';

/** Adds frames for the short reactions behind the last move, where no clip arrives by itself. */
export const withBriefPoses = (form: Form): Form => ({
  ...form,
  length: form.length + BRIEF_POSES.length,
  moves: [...form.moves, { label: BRIEF_POSES_LABEL, from: form.length }],
});
