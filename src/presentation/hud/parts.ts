import type { Display } from '../../engine/Display';
import { MivraClip } from '../../foundation/MivraClip';

/** A clip inside a part of the HUD's movie. */
export function clipIn(parent: MivraClip, ...path: string[]): MivraClip {
  let clip = parent;
  for (const name of path) {
    const child = clip.getChildMovie(name);
    if (!(child instanceof MivraClip)) throw new Error(`The HUD has no clip "${name}" in "${clip._mcName}".`);
    clip = child;
  }
  return clip;
}

export function partOf(parent: MivraClip, name: string): Display {
  const child = parent.getChildMovie(name);
  if (!child) throw new Error(`The HUD has no part "${name}" in "${parent._mcName}".`);
  return child;
}

/** What isn't seen needn't move: each change has the whole screen arranged anew. */
export function blink(clip: MivraClip, on: boolean): void {
  clip.visible = on;
  if (!on) clip.stop();
  else if (!clip.isPlay) clip.gotoAndPlay(1);
}

/** Moves a bar towards its value, faster down than up as a rule; it snaps to it in the end. */
export function ease(from: number, to: number, down: number, up = down): number {
  const gap = to - from;
  if (Math.abs(gap) < 0.01) return to;
  return from + gap * (gap < 0 ? down : up);
}
