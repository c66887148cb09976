import type { Pt } from '../../art/Ink';
import type { Face } from '../Pose';

/** How the close-up of a super move shows a mood: the fighter's posture, the camera and the light. */
export interface Shot {
  readonly lean: number;
  readonly head: number;
  /** How near the camera is, how far it is tilted, and where in the picture the middle of the skull lies. */
  readonly near: number;
  readonly roll: number;
  readonly at: Pt;
  /** Points from the face to the light. */
  readonly light: Pt;
  /** The side on which the fighter's own glow lights the edge. */
  readonly rim: Pt;
}

const DAY: Pt = [1.5, -1.1];
const BELOW: Pt = [1.3, 1.2];
const BEHIND: Pt = [-1.6, -0.8];

export const SHOTS: Readonly<Record<Face, Shot>> = {
  calm: { lean: 16, head: -4, near: 1.26, roll: 5, at: [0.46, 0.49], light: DAY, rim: [3.4, 0.8] },
  fierce: { lean: 30, head: 0, near: 1.46, roll: 3, at: [0.42, 0.43], light: BELOW, rim: [-2, -3] },
  shout: { lean: 30, head: -24, near: 1.26, roll: -7, at: [0.46, 0.45], light: BELOW, rim: [1.2, -3.6] },
  hurt: { lean: 10, head: 12, near: 1.2, roll: 8, at: [0.46, 0.5], light: BEHIND, rim: [3, 2.4] },
  smile: { lean: 22, head: -8, near: 1.3, roll: 7, at: [0.44, 0.47], light: DAY, rim: [3.4, -1.6] },
  shut: { lean: 10, head: 10, near: 1.3, roll: 5, at: [0.46, 0.47], light: BEHIND, rim: [3, 2.4] },
  laugh: { lean: -6, head: -12, near: 1.24, roll: 4, at: [0.46, 0.46], light: DAY, rim: [2.4, -3] },
  proud: { lean: -8, head: 2, near: 1.32, roll: -7, at: [0.48, 0.48], light: BEHIND, rim: [3, 2.4] },
  sad: { lean: 14, head: 8, near: 1.36, roll: -4, at: [0.44, 0.47], light: BEHIND, rim: [3, 2.4] },
  wink: { lean: 8, head: 8, near: 1.36, roll: 8, at: [0.44, 0.48], light: DAY, rim: [3.4, 0.8] },
};

/** The faces that a character shows in close-ups of super moves, by the character's usual face. */
export const TEMPERS: Readonly<Record<Face, readonly Face[]>> = {
  calm: ['calm', 'shout', 'proud', 'fierce', 'shut'],
  fierce: ['fierce', 'shout', 'proud', 'calm', 'smile'],
  shout: ['shout', 'fierce', 'laugh', 'proud', 'calm'],
  hurt: ['sad', 'shout', 'fierce', 'calm', 'shut'],
  smile: ['smile', 'shout', 'wink', 'fierce', 'calm'],
  shut: ['shut', 'shout', 'calm', 'fierce', 'proud'],
  laugh: ['laugh', 'fierce', 'wink', 'shout', 'proud'],
  proud: ['proud', 'fierce', 'smile', 'shout', 'shut'],
  sad: ['sad', 'shout', 'shut', 'fierce', 'calm'],
  wink: ['wink', 'shout', 'laugh', 'fierce', 'proud'],
};
