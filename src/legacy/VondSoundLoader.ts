import { Resources } from '../engine/Resources';
import type { Sound } from '../engine/Sounds';
import { AddressCache } from './AddressCache';

/** Loads sounds and returns them by address. */
export class VondSoundLoader {
  private readonly sounds = new AddressCache<Sound>((url) => Resources.loadSound(url));

  getSound(id: string): Sound | null {
    return this.sounds.get(id);
  }

  loadSounds(
    urls: readonly string[],
    back: (() => void) | null = null,
    process: ((share: number) => void) | null = null,
  ): Promise<void> {
    return this.sounds.load(urls, back, process);
  }
}
