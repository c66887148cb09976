import { SoundCtrl } from '../foundation/SoundCtrl';

export const FighterVoice = { HURT: 0, HURT_FLY: 1, DIE: 2 } as const;

/** Plays a fighter's cries: after a heavy hit, when knocked away, and at death. */
export class FighterVoiceCtrler {
  private readonly voices = new Map<number, string>();

  setVoice(slot: number, voice: string): void {
    this.voices.set(slot, voice);
  }

  playVoice(slot: number, clipName: string): void {
    const voice = this.voices.get(slot);
    if (voice) SoundCtrl.I.playEffectSound(`${clipName}_${voice}`);
  }

  destory(): void {
    this.voices.clear();
  }
}
