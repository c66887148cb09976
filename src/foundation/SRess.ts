import { Resources } from '../engine/Resources';
import type { Sound } from '../engine/Sounds';
import { SubConfig } from '../platform/SubConfig';
import { sdkConfig } from '../platform/sdkConfig';
import { Setting } from './Setting';
import { SoundCtrl } from './SoundCtrl';
import { EFFECT_SOUNDS, FIGHT_UI_SOUNDS, INTERFACE_SOUNDS, SELECTION_VOICES } from './soundCatalogue';
import { UtilSound } from './UtilSound';

const PARALLEL_LOADS = 4;

/**
 * Plays sounds by name. The sounds in the lists below are single files, loaded when they are needed. All others come
 * with a resource group.
 */
export class SRess {
  static readonly effect_sound_mp3 = EFFECT_SOUNDS;
  static readonly fightui_sound_mp3 = FIGHT_UI_SOUNDS;
  static readonly sounds_sound_mp3 = INTERFACE_SOUNDS;
  static readonly hero_sele_mp3 = SELECTION_VOICES;
  /** The same lists as sets, filled by `init`. */
  static readonly effect_sound_obj = new Set<string>();
  static readonly fightui_sound_obj = new Set<string>();
  static readonly sounds_sound_obj = new Set<string>();
  static readonly hero_sele_obj = new Set<string>();

  static init(): void {
    for (const name of SRess.effect_sound_mp3) SRess.effect_sound_obj.add(name);
    for (const name of SRess.fightui_sound_mp3) SRess.fightui_sound_obj.add(name);
    for (const name of SRess.sounds_sound_mp3) SRess.sounds_sound_obj.add(name);
    for (const name of SRess.hero_sele_mp3) SRess.hero_sele_obj.add(name);
  }

  static playSound(name: string, stopFlag = false): void {
    if (!Setting._sound || !UtilSound.soundflag || !name) return;
    if (isSelectionVoice(name)) {
      if (SoundCtrl.closeSeleSoundFlag && ['vm', 'windows'].includes(sdkConfig.channel)) return;
      SoundCtrl._singleSound?.stop();
      SoundCtrl._singleSound = null;
    }
    if (stopFlag) UtilSound.dealMoreSameConfig.get(`${name}_mp3`)?.stop();
    const folder = SRess.folderOf(name);
    if (folder) void SRess.playPathSound(name, folder);
    SRess.playCacheSound(name);
  }

  static async playPathSound(name: string, folder: string): Promise<void> {
    const address = `${folder}/${name}.mp3`;
    try {
      const sound = UtilSound.dealMoreSameConfigSound.get(address) ?? (await SRess.load(address));
      SRess.start(name, address, sound);
    } catch {
      // A sound that fails to load stays silent. The next call requests it again.
    }
  }

  private static async load(address: string): Promise<Sound> {
    const sound = await Resources.loadSound(address);
    UtilSound.dealMoreSameConfigSound.set(address, sound);
    return sound;
  }

  /**
   * Loads the sounds of fights in advance, so that the first hit is heard in time. Only a few load at once, which
   * leaves bandwidth for files that the player is waiting for.
   */
  static async fetchAhead(): Promise<void> {
    const names = [...SRess.effect_sound_obj, ...SRess.fightui_sound_obj, ...SRess.sounds_sound_obj].values();
    const fetchOneByOne = async () => {
      for (const name of names) await SRess.load(`${SRess.folderOf(name)}/${name}.mp3`).catch(() => {});
    };
    await Promise.all(Array.from({ length: PARALLEL_LOADS }, fetchOneByOne));
  }

  static playCacheSound(name: string): void {
    const key = `${name}_mp3`;
    const sound = UtilSound.dealMoreSameConfigSound.get(key) ?? Resources.getSound(key);
    if (!sound) return;
    UtilSound.dealMoreSameConfigSound.set(key, sound);
    SRess.start(name, key, sound);
  }

  private static start(name: string, key: string, sound: Sound): void {
    const channel = sound.play(0, 1);
    if (isSelectionVoice(name)) SoundCtrl._singleSound = channel;
    else UtilSound.dealMoreSameConfig.set(key, channel);
  }

  private static folderOf(name: string): string | null {
    if (SRess.effect_sound_obj.has(name)) return 'resource/assets/RES/effect';
    if (SRess.fightui_sound_obj.has(name)) return 'resource/assets/RES/fightui';
    if (SRess.sounds_sound_obj.has(name)) return 'resource/assets/sounds';
    return SRess.hero_sele_obj.has(name) ? `${SubConfig.getFileUrl('hero_seles')}sounds` : null;
  }
}

/** Whether it is a voice of the selection screen. Only the latest of them is heard. */
const isSelectionVoice = (name: string): boolean => name.indexOf('_sele_') > 0;
