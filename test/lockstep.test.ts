import { afterEach, expect, test, vi } from 'vitest';
import { Arena } from '../simulation/Arena';
import { GameMode } from '../src/content/GameMode';
import { PlayerCtrl } from '../src/control/PlayerCtrl';
import { Clock } from '../src/engine/Clock';
import { Stage } from '../src/engine/Stage';
import { GameCtrl } from '../src/fight/GameCtrl';
import { GameData } from '../src/fight/GameData';
import { hashFight } from '../src/fight/hashFight';
import { UNSEEN } from '../src/fight/UnseenViews';
import { type InputPack, packOf } from '../src/fighter/InputPack';
import { SceneManager } from '../src/foundation/SceneManager';
import { FromServer } from '../src/netplay/FromServer';
import { MatchLayer } from '../src/netplay/MatchLayer';
import { Msg } from '../src/netplay/Msg';
import type { FrameMessage } from '../src/netplay/roomMessages';
import { screenHooks } from '../src/netplay/screenHooks';
import { GameScene } from '../src/screens/GameScene';

/** Frames as the server sends them. Both players press new buttons on every fifth frame. */
function recording(length: number): FrameMessage[] {
  const buttons: (keyof InputPack)[][] = [
    ['_right'],
    ['_attack'],
    ['_attack'],
    ['_skill'],
    ['_dash'],
    ['_superSkill'],
    ['_jump'],
    ['_down', '_attack'],
  ];
  return Array.from({ length }, (_, i): FrameMessage => {
    if (i % 5 !== 0) return i + 1;
    const one = holding(...buttons[Math.floor(i / 5) % buttons.length]);
    return [i + 1, [one], [holding(i % 90 < 60 ? '_left' : '_attack')]];
  });
}

const holding = (...held: (keyof InputPack)[]) => Msg.compress(packOf((key) => held.includes(key))) as number;

let arena: Arena;
let frames: FromServer;
afterEach(() => {
  arena?.close();
  vi.restoreAllMocks();
});

async function open(): Promise<void> {
  frames = new FromServer();
  vi.spyOn(MatchLayer, 'hearFrames').mockReturnValue(frames);
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_PEOPLE, fighters: ['mamin', 'folem'], seed: 4 });
}

/** Delivers frames without new presses. */
function deliver(from: number, to: number): void {
  for (let id = from; id <= to; id++) frames.hear(id);
}

/** Delivers the frames in groups of `burst`. Returns a hash of the fight's state after each frame. */
async function replay(recorded: readonly FrameMessage[], burst: number): Promise<Map<number, string>> {
  await open();
  const states = new Map<number, string>();
  const fight = GameCtrl.I;
  const run = fight.render.bind(fight);
  fight.render = () => {
    run();
    if (fight.isRunning) states.set(fight.getRunid(), hashFight());
  };
  for (let id = 1; id <= recorded.length && fight.isRunning; id += burst) {
    for (const frame of recorded.slice(id - 1, id - 1 + burst)) frames.hear(frame);
    arena.step(burst);
  }
  arena.step(200);
  return states;
}

test('the fight is the same whether frames arrive one by one or in bursts', async () => {
  const recorded = recording(1500);
  // Little health, so that the match ends within the recording.
  GameData.I.config.fighterHP = 0.2;
  const steady = await replay(recorded, 1);
  expect(arena.result, 'the match has a result').not.toBeNull();
  arena.close();
  const jerky = await replay(recorded, 70);
  GameData.I.config.fighterHP = 1;
  expect(steady.size).toBeGreaterThan(300);
  expect(jerky).toEqual(steady);
});

test.each([
  [5, 1],
  [6, 2],
  [30, 2],
  [31, 5],
  [90, 5],
  [91, 20],
])('when %i frames are waiting, one step of the page runs %i of them', async (waiting, run) => {
  await open();
  const before = GameCtrl.I.getRunid();
  deliver(1, waiting);
  arena.step();
  expect(GameCtrl.I.getRunid() - before).toBe(run);
});

test('a page that stays a few frames behind catches up, and keeps up from then on', async () => {
  await open();
  deliver(1, 4);
  const waiting = Array.from({ length: 90 }, (_, i) => {
    arena.step();
    deliver(5 + i, 5 + i);
    return frames._length;
  });
  expect([waiting[0], waiting[8], waiting[14]]).toEqual([4, 4, 1]);
  expect(new Set(waiting.slice(14))).toEqual(new Set([1]));
});

test('no frame runs after the one that ends the match', async () => {
  await open();
  const fight = GameCtrl.I;
  const run = fight.render.bind(fight);
  deliver(1, 100);
  let frames = 0;
  fight.render = () => {
    run();
    if (++frames === 3) arena.close();
  };
  arena.step(3);
  expect(frames).toBe(3);
});

test('a button is held until the player releases it', async () => {
  const send = (id: number, ...held: (keyof InputPack)[]) => frames.hear([id, null, [holding(...held)]]);
  await open();
  arena.two.x = 900;
  send(1, '_right');
  deliver(2, 5);
  arena.step(10);
  expect(arena.two.x).toBeGreaterThan(910);
  send(6);
  deliver(7, 9);
  arena.step(4);
  const stopped = arena.two.x;
  deliver(10, 19);
  arena.step(10);
  expect(arena.two.x).toBe(stopped);
});

test('runs all frames that have arrived before it reports a lost connection, once', async () => {
  await open();
  const out = vi.spyOn(MatchLayer, 'isOver', 'get').mockReturnValue(false);
  const lost = vi.spyOn(screenHooks, 'notice').mockReturnValue();
  deliver(1, 20);
  arena.step(2);
  out.mockReturnValue(true);
  arena.step();
  expect(lost).not.toHaveBeenCalled();
  arena.step(20);
  expect(lost).toHaveBeenCalledTimes(1);
  expect(GameCtrl.I.getRunid()).toBe(21);
});

test.each([
  ['leaves', true],
  ['loses the connection', false],
])('shows the result to the winner although the loser %s at the knock-out', async (_, isOver) => {
  await open();
  const lost = vi.spyOn(screenHooks, 'notice').mockReturnValue();
  vi.spyOn(MatchLayer, 'isOver', 'get').mockReturnValue(isOver);
  GameCtrl.I.gameRunData.p1Wins = 1;
  GameCtrl.I.gameEnd(arena.one, arena.two);
  arena.step(600);
  expect([arena.result, lost.mock.calls.length]).toEqual([true, 0]);
});

test('a lost connection ends the fight after three seconds, but not the next fight', async () => {
  let left = 0;
  class Unseen extends GameScene {
    override readonly views = UNSEEN as GameScene['views'];
    override leave(): void {
      left++;
    }
  }
  arena = await Arena.open();
  arena.close();
  const scenes = SceneManager.Instance;
  scenes.rootLayer = new Stage();
  GameScene._isMobile = false;
  const first = new Unseen();
  scenes.changeScene(first);
  first.lineLost();
  Clock.step(89);
  expect(left).toBe(0);
  Clock.step(2);
  expect(left).toBe(1);
  first.lineLost();
  const last = new Unseen();
  scenes.changeScene(last);
  Clock.step(100);
  expect(left).toBe(1);
  last.endFight();
});

test('buttons tapped for less than a frame count as held for one frame', () => {
  class Thumbs extends PlayerCtrl {
    protected listen(): void {}
    protected unlisten(): void {}
    tap(button: keyof InputPack): void {
      this.hold({ [button]: true });
      this.hold({ [button]: false });
    }
  }
  const thumbs = new Thumbs({ id: '', isLocal: true, send: null });
  thumbs.tap('_attack');
  thumbs.tap('_left');
  thumbs.render();
  expect([thumbs.attackAIR(), thumbs.moveLEFT()]).toEqual([true, true]);
  thumbs.render();
  expect([thumbs.attackAIR(), thumbs.moveLEFT()]).toEqual([false, false]);
});
