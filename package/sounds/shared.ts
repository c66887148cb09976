import { EFFECT_SOUNDS, FIGHT_UI_SOUNDS, INTERFACE_SOUNDS } from '../../src/foundation/soundCatalogue';
import type { PackageSource, SoundSource } from '../maker/sources';
import { soundOf } from './index';

/** The folders in which the game looks for the sounds of its catalogue. */
const FOLDERS: Readonly<Record<string, readonly string[]>> = {
  'RES/effect': EFFECT_SOUNDS,
  'RES/fightui': FIGHT_UI_SOUNDS,
  sounds: INTERFACE_SOUNDS,
};

/** Sounds that aren't in the catalogue, but are loaded with their group. */
const GROUPED = ['snd_hit11', 'continue0', 'gameover0', 'acradeEnd', 'capsule_item'];

export function sharedSounds(): PackageSource {
  const faults: string[] = [];
  const made = (names: readonly string[]): SoundSource[] =>
    names.flatMap((name) => {
      const sound = soundOf(name);
      if (!sound) faults.push(`package/sounds: nobody made "${name}"`);
      return sound ?? [];
    });
  const calls = Object.fromEntries(Object.entries(FOLDERS).map(([folder, names]) => [folder, made(names)]));
  return { sounds: made(GROUPED), calls, faults };
}
