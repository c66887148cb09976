import type { AssistCommand, Rows } from '../fighter/script/commands';
import type { HitRow, LooseClip, Part } from '../fighter/script/FighterTable';

/** The complete rules of an assist: its hits, and its rows by frame. */
export interface AssistTable {
  readonly id: string;
  readonly hits: readonly HitRow[];
  /** Number of frames. The assist waits on the first one and leaves on the last one. */
  readonly length: number;
  readonly labels?: Readonly<Record<string, number>>;
  readonly frames: Rows<AssistCommand>;
  readonly parts: readonly Part[];
  readonly clips?: Readonly<Record<string, LooseClip>>;
}
