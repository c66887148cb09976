import { Clock } from '../../src/engine/Clock';
import { stage } from '../../src/engine/Stage';
import { Touches } from '../../src/engine/Touches';
import { FightSetup } from '../../src/fight/FightSetup';
import { Random } from '../../src/fight/Random';
import { SceneManager } from '../../src/foundation/SceneManager';
import { openByName } from '../../src/screens/byName';
import { FightloadScene } from '../../src/screens/FightloadScene';
import { openScene } from '../../src/screens/openScene';

/** The part of the test of mishaps that runs on the page. */

export { loseContext } from './pictures';

export function openHome(): void {
  openByName('home');
}

/** Opens a fight against this fighter, whose files are not loaded yet. */
export function loadFightAgainst(hero: string): void {
  FightSetup.hero2 = hero;
  openScene(new FightloadScene());
}

/** Draws a frame and returns a small copy with few colours, so that rounding differences don't matter. */
export function smallPicture(): number[] {
  globalThis.step?.(0);
  const small = new OffscreenCanvas(16, 9).getContext('2d')!;
  small.drawImage(document.querySelector('canvas')!, 0, 0, 16, 9);
  return [...small.getImageData(0, 0, 16, 9).data].map((value) => Math.round(value / 32));
}

/** Taps random places with three fingers at once. Returns the names of all screens that this has opened. */
export async function tapWildly(): Promise<string[]> {
  const [random, touches, seen] = [new Random(7), new Touches(stage), new Set<string>()];
  for (let taps = 0; taps < 500; taps++) {
    const places = [1, 2, 3].map(
      (finger) => [finger, random.next() * stage.stageWidth, random.next() * stage.stageHeight] as const,
    );
    // The first tap selects, the second one confirms.
    for (let times = 0; times < 2; times++) {
      for (const place of places) touches.begin(...place);
      Clock.step(1 + Math.floor(random.next() * 5));
      for (const place of places) touches.end(...place);
    }
    Clock.step(Math.floor(random.next() * 20));
    await new Promise((go) => setTimeout(go));
    const { currentScene, layer_scene } = SceneManager.Instance;
    const current = currentScene!.constructor.name;
    seen.add(current);
    const known: readonly unknown[] = [currentScene, ...layer_scene];
    const leftover = stage.children.find((shown) => !known.includes(shown));
    if (leftover) throw new Error(`${leftover.constructor.name} was left under ${current}`);
  }
  return [...seen];
}
