import type { Display } from '../../engine/Display';
import { MivraClip } from '../../foundation/MivraClip';

/** Returns the clip at the end of a path of names. */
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

/** Plays or hides a clip. A hidden clip is stopped, because each of its changes would update the whole scene. */
export function blink(clip: MivraClip, on: boolean): void {
  clip.visible = on;
  if (!on) clip.stop();
  else if (!clip.isPlay) clip.gotoAndPlay(1);
}

/** Returns the next length of a bar on its way to a value. `down` and `up` are the shares of the way per step. */
export function ease(from: number, to: number, down: number, up = down): number {
  const gap = to - from;
  if (Math.abs(gap) < 0.01) return to;
  return from + gap * (gap < 0 ? down : up);
}
