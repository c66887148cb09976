import type { Display } from '../engine/Display';

/** A view that fills the window, or a layer over one. */
export interface Istage {
  display(): Display | null;
  build(): void;
  /** Called when the view can be seen. */
  afterBuild(): void;
  /** Calls `back` when the view has ended. */
  destory(back?: (() => void) | null): void;
}
