import { Log } from '../engine/Log';
import { Resources } from '../engine/Resources';
import type { Sound, SoundChannel } from '../engine/Sounds';
import { Setting } from './Setting';
import { SRess } from './SRess';

const MENU_TRACK = 'bgmusic_mp3';

/** Plays the music, one track at a time, and holds the caches and the switch for all sounds. */
export class UtilSound {
  /** The latest channel of each sound, by URL or resource key. */
  static readonly dealMoreSameConfig = new Map<string, SoundChannel>();
  static readonly dealMoreSameConfigSound = new Map<string, Sound>();
  static soundflag = true;
  /** The key of the track started last. */
  static soundingFight = '';
  static bgMusicIsPlaying = false;
  static fightMusicIsPlaying = false;

  static playMusic(): void {
    if (!Setting._sound || !UtilSound.soundflag) return;
    UtilSound.stop(UtilSound.soundingFight);
    UtilSound.stop(MENU_TRACK);
    UtilSound.bgMusicIsPlaying = UtilSound.startTrack(MENU_TRACK);
    if (UtilSound.bgMusicIsPlaying) UtilSound.soundingFight = MENU_TRACK;
  }

  static playFightMusic(track = 'music_mazir_mp3'): void {
    if (!Setting._sound) return;
    if (UtilSound.dealMoreSameConfig.has(UtilSound.soundingFight)) {
      UtilSound.stop(UtilSound.soundingFight);
      UtilSound.bgMusicIsPlaying = false;
    }
    if (!UtilSound.soundflag || !UtilSound.startTrack(track)) return;
    UtilSound.soundingFight = track;
    UtilSound.fightMusicIsPlaying = true;
  }

  static playSound(name = 'click'): void {
    SRess.playSound(name);
  }

  /** Like `playSound`, but stops the last play of the sound first. */
  static playUISound(name = 'click'): void {
    SRess.playSound(name, true);
  }

  /** The same as `playSound`. Fights call it by this name. */
  static playCacheSound(name: string): void {
    SRess.playSound(name);
  }

  static stopUISound(name = 'click'): void {
    if (!Setting._sound) return;
    const channel = UtilSound.dealMoreSameConfig.get(`${name}_mp3`);
    Log.info('stop', name, channel ? 'playing' : 'not playing');
    channel?.stop();
  }

  /** Stops the music until a screen starts it again. */
  static stopTrack(): void {
    UtilSound.stop(UtilSound.soundingFight);
    UtilSound.bgMusicIsPlaying = false;
  }

  static forget(key: string): void {
    UtilSound.dealMoreSameConfig.delete(key);
    UtilSound.dealMoreSameConfigSound.delete(key);
  }

  private static stop(key: string): void {
    UtilSound.dealMoreSameConfig.get(key)?.stop();
  }

  /** Starts a track. Returns false if it isn't loaded, and changes nothing then. */
  private static startTrack(key: string): boolean {
    const sound = UtilSound.dealMoreSameConfigSound.get(key) ?? Resources.getSound(key);
    if (!sound) return false;
    UtilSound.dealMoreSameConfigSound.set(key, sound);
    UtilSound.dealMoreSameConfig.set(key, sound.play(0, 0));
    return true;
  }

  // Nothing calls this yet.

  static clickMusicBtn(): void {
    UtilSound.soundflag = !UtilSound.soundflag;
    if (UtilSound.soundflag) {
      UtilSound.bgMusicIsPlaying = UtilSound.startTrack(MENU_TRACK);
    } else {
      UtilSound.stop(MENU_TRACK);
      UtilSound.bgMusicIsPlaying = false;
    }
  }
}
