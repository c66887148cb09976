import type { Sound, SoundChannel } from '../engine/Sounds';

/** One piece of music, over and over again. */
export class VondBGSounder {
  private static _i: VondBGSounder | null = null;
  /** Played last: `play` without another one begins it again. */
  sound: Sound | null = null;
  playing = false;
  private _snd: Sound | null = null;
  private _channel: SoundChannel | null = null;
  private _volume = 1;
  /** Seconds into the music at which it was paused; null while it is to be heard. */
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
  /** Only what has been paused. */
  resume(): void {
    if (this.pausedAt !== null) this.playsnd(this.pausedAt);
  }

  toogle(): void {
    if (this.playing) this.stop();
    else this.play();
  }
}
