import type { AssistCommand, Rows } from '../fighter/script/commands';
import type { HitRow, LooseClip, Part } from '../fighter/script/FighterTable';

/** An assist, whole: his hits, and what he does on which frame of his one movie. */
export interface AssistTable {
  readonly id: string;
  readonly hits: readonly HitRow[];
  /** Frames of the movie; he rests on the first and leaves on the last. */
  readonly length: number;
  readonly labels?: Readonly<Record<string, number>>;
  readonly frames: Rows<AssistCommand>;
  readonly parts: readonly Part[];
  readonly clips?: Readonly<Record<string, LooseClip>>;
}
