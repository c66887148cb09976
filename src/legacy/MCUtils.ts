import type { MivraClip } from '../foundation/MivraClip';

/** Questions to a movie clip. */
export class MCUtils {
  static hasFrameLabel(clip: MivraClip, label: string): boolean {
    return clip.hasLabel(label);
  }
}
