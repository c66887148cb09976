import type { Display } from '../engine/Display';

/** One view that fills the window, or lies over one that does. */
export interface Istage {
  display(): Display | null;
  build(): void;
  /** It can be seen. */
  afterBuild(): void;
  /** Calls back when it is over. */
  destory(back?: (() => void) | null): void;
}
