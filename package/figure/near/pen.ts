import type { Ink, Pt } from '../../art/Ink';
import type { Space } from '../Space';

export type Pen = (points: readonly Pt[], width: number, alpha?: number, color?: string) => void;

/** Returns a pen for a face: the larger the face, the broader the lines. */
export const penOn =
  (ink: Ink, head: Space, usual: string): Pen =>
  (points, width, alpha = 1, color = usual) => {
    ink.stroke(head.all(points), color, width * head.size, alpha);
  };
