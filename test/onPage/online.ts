import { Clock } from '../../src/engine/Clock';
import { Keyboard } from '../../src/engine/Keyboard';
import { Log } from '../../src/engine/Log';
import { GameCtrl } from '../../src/fight/GameCtrl';
import { GameData } from '../../src/fight/GameData';
import { hashFight } from '../../src/fight/hashFight';
import { SceneManager } from '../../src/foundation/SceneManager';
import { LanLine } from '../../src/netplay/LanLine';
import { MatchLayer } from '../../src/netplay/MatchLayer';
import type { FightResult } from '../../src/screens/FightResult';
import { FightWaitScene } from '../../src/screens/FightWaitScene';
import { GameScene } from '../../src/screens/GameScene';
import { RESULT } from '../../src/screens/RESULT';

/** The part of the test of online fights that runs on the page. */

/** Hashes of the fight's state after each frame. `fight` returns them and removes them from here. */
const hashes: string[] = [];

const pause = (milliseconds: number) => new Promise((go) => setTimeout(go, milliseconds));
const current = () => SceneManager.Instance.currentScene;

/** Records a hash of the fight's state after each frame. */
export function watch(): void {
  const { render } = GameCtrl.prototype;
  GameCtrl.prototype.render = function () {
    render.call(this);
    if (this.isRunning) hashes.push(hashFight());
  };
  // Without drawing and logging the page runs ten times faster.
  delete globalThis.step;
  Log.quiet = true;
}

/**
 * Runs the page in real time until the fight opens. The clock stops while the page waits for the opponent to load: the
 * page would give up after ten seconds, and a busy machine may need longer.
 */
export async function goToFight(): Promise<void> {
  const end = performance.now() + 90_000;
  while (!(current() instanceof GameScene)) {
    if (performance.now() > end) throw new Error(`No fight came on ${current()?.constructor.name}`);
    // A few hits are enough for a match.
    GameData.I.config.fighterHP = 0.1;
    if (!(current() instanceof FightWaitScene) || MatchLayer.PVP_RES_OK) Clock.step();
    await pause(Clock.FRAME_MS);
  }
}

/** Runs at the opponent and presses random keys, to the result or for some frames. Returns the hash of each frame. */
export async function fight(side: 1 | 2, frames?: number): Promise<string[]> {
  const most = frames ?? Infinity;
  const keys = [...'JJJUOLK'].map((letter) => `Key${letter}`);
  while (current() instanceof GameScene && hashes.length < most) {
    const key = keys[Math.floor(Math.random() * keys.length)];
    const [one, two] = GameCtrl.I.currentFighters();
    const toOther = one?.x < two?.x === (side === 1) ? 'KeyD' : 'KeyA';
    Keyboard.press(toOther);
    Clock.step(3);
    Keyboard.release(toOther);
    for (const act of ['press', 'release'] as const) {
      Keyboard[act](key);
      Clock.step(2);
      // The room disconnects a player who sends too many messages a second.
      await pause(12);
    }
  }
  return hashes.splice(0, most);
}

/** Breaks the connection as a change of network does: the room does not know it yet. */
export function changeNetwork(): void {
  (MatchLayer['connection'] ?? LanLine.I['connection'])!['room'].dropConnection();
}

export function hasWon(): boolean {
  return (current() as FightResult)['_resultFlag'] !== RESULT.FAILOR;
}

/** Undoes the low health of `goToFight`: the opponent's page accepts only values that a player can choose. */
export function resetHealth(): void {
  GameData.I.config.fighterHP = 1;
}

export async function waitForRoom(): Promise<void> {
  while (!MatchLayer.isInRoom) await pause(10);
}
