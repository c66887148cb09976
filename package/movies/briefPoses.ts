import { BRIEF_POSES, BRIEF_POSES_LABEL } from '../../src/fighter/FighterLabel';
import type { Form } from '../../src/fighter/script/FighterTable';

/** Adds the frames of the short reactions after the last move, so that no other move plays into them. */
export const withBriefPoses = (form: Form): Form => ({
  ...form,
  length: form.length + BRIEF_POSES.length,
  moves: [...form.moves, { label: BRIEF_POSES_LABEL, from: form.length }],
});
