import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { Log } from '../engine/Log';
import { Resources } from '../engine/Resources';
import type { Sound } from '../engine/Sounds';
import { Setting } from './Setting';
import { SoundCtrl } from './SoundCtrl';
import { SRess } from './SRess';
import { UtilSound } from './UtilSound';

const { files } = Resources;
/** The sounds that start and stop, and the files that are fetched. */
let log: string[] = [];

const sound = (name: string): Sound => ({
  play: (_start, loops) => {
    log.push(loops === 0 ? `${name} endlessly` : name);
    return { stop: () => void log.push(`-${name}`) };
  },
});

const addLoaded = (...keys: string[]) => {
  for (const key of keys) Resources.put(key, sound(key));
};

/** Waits for fetched sounds to start, then returns and clears the log. */
const arrival = async () => {
  await new Promise((resolve) => setTimeout(resolve));
  return log.splice(0);
};

beforeEach(() => {
  Log.quiet = true;
  log = [];
  Resources.clear();
  UtilSound.dealMoreSameConfig.clear();
  UtilSound.dealMoreSameConfigSound.clear();
  UtilSound.soundingFight = '';
  SoundCtrl._singleSound = null;
  SRess.init();
  Resources.files = {
    ...files,
    sound: async (url) => {
      log.push(`fetch ${url}`);
      if (url.includes('snd_hit1')) throw new Error('lost');
      return sound(url);
    },
  };
});

afterEach(() => {
  Resources.files = files;
  Setting._sound = true;
});

describe('sounds by name', () => {
  test.each([
    ['snd_hit2', 'resource/assets/RES/effect/snd_hit2.mp3'],
    ['l_101', 'resource/assets/RES/fightui/l_101.mp3'],
    ['click', 'resource/assets/sounds/click.mp3'],
    ['hero_zivex_sele_l_29', 'resource/assets/subPackage/main/hero_seles/sounds/hero_zivex_sele_l_29.mp3'],
  ])('%s is fetched from its folder once', async (name, address) => {
    UtilSound.playSound(name);
    expect(await arrival()).toEqual([`fetch ${address}`, address]);
    UtilSound.playSound(name);
    expect(log.filter((entry) => !entry.startsWith('-'))).toEqual([address]);
  });

  test('a sound of a resource group is played from there, and a listed one also from its file', async () => {
    addLoaded('hero_x_l_5_mp3', 'toast_mp3');
    UtilSound.playSound('hero_x_l_5');
    UtilSound.playSound('nobody');
    UtilSound.playSound('toast');
    const toast = 'resource/assets/sounds/toast.mp3';
    expect(await arrival()).toEqual(['hero_x_l_5_mp3', `fetch ${toast}`, 'toast_mp3', toast]);
  });

  test('a sound that fails to load is silent, and the next call fetches it again', async () => {
    const fetch = 'fetch resource/assets/RES/effect/snd_hit1.mp3';
    UtilSound.playSound('snd_hit1');
    expect(await arrival()).toEqual([fetch]);
    UtilSound.playSound('snd_hit1');
    expect(await arrival()).toEqual([fetch]);
  });

  test('playUISound stops the last play of a sound, and playSound lets it overlap', () => {
    addLoaded('own_mp3');
    for (const play of [UtilSound.playSound, UtilSound.playSound, UtilSound.playUISound]) play('own');
    expect(log).toEqual(['own_mp3', 'own_mp3', '-own_mp3', 'own_mp3']);
  });

  test('on the selection screen a new voice stops the last one', async () => {
    const file = 'resource/assets/subPackage/main/hero_seles/sounds/hero_zivex_sele_l_29.mp3';
    const own = 'hero_folem_sele_snd_call2_mp3';
    addLoaded(own);
    SoundCtrl.I.playMivraSound('hero_zivex_sele', 'l_29');
    await arrival();
    SoundCtrl.I.playMivraSound('hero_folem_sele', 'snd_call2');
    SoundCtrl.I.playMivraSound('hero_zivex_sele', 'l_29');
    expect(await arrival()).toEqual([`-${file}`, own, `-${own}`, file]);
  });
});

test('footsteps repeat after three, and continue their sequence while the sound is off', async () => {
  const walk = async (steps: number) => {
    for (let i = 0; i < steps; i++) SoundCtrl.I.playWalk();
    return (await arrival()).filter((entry) => !entry.startsWith('fetch')).map((entry) => entry.at(-5));
  };
  const [first, second, third] = await walk(3);
  expect([first, second, third].sort()).toEqual(['1', '2', '3']);
  Setting._sound = false;
  expect(await walk(2)).toEqual([]);
  Setting._sound = true;
  expect(await walk(2)).toEqual([third, first]);
});

describe('music', () => {
  test('only one track plays at a time, and it starts again when it is requested again', () => {
    addLoaded('bgmusic_mp3', 'select_mp3');
    UtilSound.playMusic();
    UtilSound.playFightMusic('select_mp3');
    UtilSound.playFightMusic('select_mp3');
    UtilSound.playMusic();
    const [menu, select] = ['bgmusic_mp3', 'select_mp3'];
    expect(log).toEqual([
      `${menu} endlessly`,
      ...[`-${menu}`, `${select} endlessly`],
      ...[`-${select}`, `${select} endlessly`],
      ...[`-${select}`, `-${menu}`, `${menu} endlessly`],
    ]);
    expect([UtilSound.soundingFight, UtilSound.bgMusicIsPlaying]).toEqual([menu, true]);
  });

  test('a track that is not loaded is silent and changes nothing', () => {
    UtilSound.playMusic();
    UtilSound.playFightMusic();
    expect([log, UtilSound.soundingFight, UtilSound.dealMoreSameConfig.size]).toEqual([[], '', 0]);
    addLoaded('music_mazir_mp3');
    UtilSound.playFightMusic();
    expect(log).toEqual(['music_mazir_mp3 endlessly']);
  });

  test('stopUISound also stops a track, by the name of its sound', () => {
    addLoaded('continue_mp3');
    UtilSound.playFightMusic('continue_mp3');
    UtilSound.stopUISound('continue');
    expect(log).toEqual(['continue_mp3 endlessly', '-continue_mp3']);
  });

  test('nothing plays while the sound is off', async () => {
    addLoaded('bgmusic_mp3', 'select_mp3', 'own_mp3');
    Setting._sound = false;
    UtilSound.playMusic();
    UtilSound.playFightMusic('select_mp3');
    UtilSound.playUISound('own');
    UtilSound.playUISound('click');
    expect(await arrival()).toEqual([]);
  });
});
