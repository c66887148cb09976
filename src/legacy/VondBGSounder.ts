import type { Sound, SoundChannel } from '../engine/Sounds';

/** Plays one piece of music in a loop. */
export class VondBGSounder {
  private static _i: VondBGSounder | null = null;
  /** The sound that was played last. `play` without an argument starts it again. */
  sound: Sound | null = null;
  playing = false;
  private _snd: Sound | null = null;
  private _channel: SoundChannel | null = null;
  private _volume = 1;
  /** Position at which the music was paused, in seconds; null unless it is paused. */
  private pausedAt: number | null = null;

  static get I(): VondBGSounder {
    VondBGSounder._i ??= new VondBGSounder();
    return VondBGSounder._i;
  }

  get volume(): number {
    return this._volume;
  }
  set volume(value: number) {
    this._volume = value;
    if (this._channel) this._channel.volume = value;
  }

  play(sound: Sound | null = this.sound): void {
    if (this._snd || !sound) return;
    this.sound = this._snd = sound;
    this.playing = true;
    this.playsnd();
  }

  playsnd(from = 0): void {
    this._channel = this._snd?.play(from, 0) ?? null;
    this.pausedAt = null;
    if (this._volume !== 1) this.volume = this._volume;
  }

  stop(): void {
    this._channel?.stop();
    this._channel = this._snd = this.pausedAt = null;
    this.playing = false;
  }

  pause(): void {
    if (!this._channel || this.pausedAt !== null) return;
    this.pausedAt = this._channel.position ?? 0;
    this._channel.stop();
  }
  /** Does nothing unless the music is paused. */
  resume(): void {
    if (this.pausedAt !== null) this.playsnd(this.pausedAt);
  }

  toogle(): void {
    if (this.playing) this.stop();
    else this.play();
  }
}
