import type { Ink, Pt } from '../../art/Ink';
import type { Space } from '../Space';

export type Pen = (points: readonly Pt[], width: number, alpha?: number, color?: string) => void;

/** Draws on a face: the nearer that is, the broader its lines. */
export const penOn =
  (ink: Ink, head: Space, usual: string): Pen =>
  (points, width, alpha = 1, color = usual) => {
    ink.stroke(head.all(points), color, width * head.size, alpha);
  };
