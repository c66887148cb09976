import type { SoundChannel } from '../engine/Sounds';
import { SRess } from './SRess';
import { UtilSound } from './UtilSound';

/** The sounds of a fight: effects, voices, footsteps, calls, and the frame sounds of clips. */
export class SoundCtrl {
  static _singleSound: SoundChannel | null = null;
  static closeSeleSoundFlag = false;
  private static instance: SoundCtrl | null = null;

  private _step = 1;

  static get I(): SoundCtrl {
    SoundCtrl.instance ??= new SoundCtrl();
    return SoundCtrl.instance;
  }

  playEffectSound(name: string | null | undefined): void {
    if (name) SRess.playSound(name);
  }

  /**
   * Plays a frame sound of a clip: a shared effect, or a sound of its fighter or assist. Other clips have no sounds of
   * their own.
   */
  playMivraSound(clipName: string, sound: string): void {
    if (!UtilSound.soundflag || !sound) return;
    if (SRess.effect_sound_obj.has(sound)) this.playEffectSound(sound);
    else if (clipName.includes('sele')) this.playMivraSeleSound(clipName, sound);
    else if (clipName.includes('hero') || clipName.includes('assist'))
      this.playEffectSound(`${clipName}_${sound}`);
  }

  playMivraSeleSound(clipName: string, sound: string): void {
    if (UtilSound.soundflag) SRess.playSound(`${clipName}_${sound}`);
  }

  /** Plays the next of three footsteps. All fighters share the sequence. */
  playWalk(): void {
    if (!UtilSound.soundflag) return;
    const name = `step${this._step}`;
    this._step = (this._step % 3) + 1;
    SRess.playSound(name);
  }

  playStartSound(name: string): void {
    UtilSound.playCacheSound(name);
  }

  playSwcSound(name: string): void {
    this.playStartSound(name);
  }

  // Screens start their music with `UtilSound`. These requests of a fight have no effect.
  playAssetSound(_name?: string): void {}
  playAssetSoundRandom(_names?: readonly string[]): void {}
  BGM(_name?: string): void {}
  pauseBGM(): void {}
  resumeBGM(): void {}
  loadFightBGM(_name?: string): void {}
  playFightBGM(_name?: string): void {}
  unloadFightBGM(): void {}
  sndSelect(): void {}
  sndConfrim(): void {}
}
