import { Log } from './Log';
import { type Sound, type SoundChannel, Sounds } from './Sounds';

/**
 * A long track. It is fetched when it is first played, so that no fight waits for it, and decoded only while it plays,
 * because that takes twenty times the memory.
 */
export class Music implements Sound {
  private file: Promise<ArrayBuffer> | null = null;

  constructor(
    private readonly fetch: () => Promise<ArrayBuffer>,
    private readonly seconds: number,
  ) {}

  play(start = 0, loops = 1): SoundChannel {
    let channel: SoundChannel | null = null;
    let wanted = true;
    let volume = 1;
    this.unpack()
      .then((track) => {
        if (!wanted) return;
        channel = track.play(start, loops);
        if (volume !== 1) channel.volume = volume;
      })
      .catch((error) => Log.warn('a track is missing', error));
    return {
      stop() {
        wanted = false;
        channel?.stop();
        channel = null;
      },
      get volume() {
        return volume;
      },
      set volume(value: number) {
        volume = value;
        if (channel) channel.volume = value;
      },
      get position() {
        return channel?.position ?? start;
      },
    };
  }

  private async unpack(): Promise<Sound> {
    this.file ??= this.fetch();
    try {
      // Decoding empties the buffer, so it gets a copy.
      return await Sounds.decode((await this.file).slice(0), this.seconds);
    } catch (error) {
      this.file = null;
      throw error;
    }
  }
}
