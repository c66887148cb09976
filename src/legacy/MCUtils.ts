import type { MivraClip } from '../foundation/MivraClip';

/** Helpers for movie clips. */
export class MCUtils {
  static hasFrameLabel(clip: MivraClip, label: string): boolean {
    return clip.hasLabel(label);
  }
}
