import type { MivraClip } from './MivraClip';

export class MCUtils {
  static hasFrameLabel(clip: MivraClip, label: string): boolean {
    return clip.hasLabel(label);
  }
}
