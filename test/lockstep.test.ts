import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { GameMode } from '../src/content/GameMode';
import { PlayerCtrl } from '../src/control/PlayerCtrl';
import { Clock } from '../src/engine/Clock';
import { Stage } from '../src/engine/Stage';
import { GameCtrl } from '../src/fight/GameCtrl';
import { GameData } from '../src/fight/GameData';
import { GameRender } from '../src/fight/GameRender';
import { hashFight } from '../src/fight/hashFight';
import { UNSEEN } from '../src/fight/UnseenViews';
import { emptyPack, type InputPack, packOf } from '../src/fighter/InputPack';
import { SceneManager } from '../src/foundation/SceneManager';
import { FromServer } from '../src/netplay/FromServer';
import { LanLine } from '../src/netplay/LanLine';
import { type LanPair, LanRender } from '../src/netplay/LanRender';
import {
  type FrameRange,
  type FrameReply,
  MatchLayer,
  type Room,
  type RoomFrame,
} from '../src/netplay/MatchLayer';
import { Msg } from '../src/netplay/Msg';
import { GameScene } from '../src/screens/GameScene';
import { Arena } from './Arena';

/** A room in memory: it keeps every frame, and loses those it is told to lose. */
class MemoryRoom implements Room {
  onRecvFrame: Room['onRecvFrame'] = null;
  readonly asked: [number, number][] = [];
  answers = true;

  constructor(readonly frames: readonly RoomFrame[]) {}

  send(): void {}
  deliver(from: number, to: number, lost: readonly number[] = []): void {
    for (const frame of this.frames.slice(from - 1, to))
      if (!lost.includes(frame.id)) this.onRecvFrame?.({ data: { frame } });
  }
  requestFrame({ beginFrameId, endFrameId }: FrameRange, reply: (reply: FrameReply) => void): void {
    this.asked.push([beginFrameId, endFrameId]);
    if (this.answers) reply({ code: 0, data: { frames: this.frames.slice(beginFrameId - 1, endFrameId) } });
  }
}

/** Both players press something new every few frames, until the first of them has lost and beyond. */
function recording(length: number): RoomFrame[] {
  const wishes: (keyof InputPack)[][] = [
    ['_right'],
    ['_attack'],
    ['_attack'],
    ['_skill'],
    ['_dash'],
    ['_superSkill'],
    ['_jump'],
    ['_down', '_attack'],
  ];
  const pack = (held: readonly (keyof InputPack)[]) => packOf((key) => held.includes(key));
  return Array.from({ length }, (_, i): RoomFrame => {
    const items = [
      { playerId: 'one', data: pack(wishes[Math.floor(i / 5) % wishes.length]) },
      { playerId: 'two', data: pack(i % 90 < 60 ? ['_left'] : ['_attack']) },
    ];
    return { id: i + 1, items: i % 5 === 0 ? items : [] };
  });
}

let arena: Arena;
afterEach(() => {
  arena.close();
  MatchLayer.room = null;
});

async function open(room: MemoryRoom): Promise<void> {
  MatchLayer.room = room;
  [MatchLayer.player1id, MatchLayer.player2id] = ['one', 'two'];
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_PEOPLE, fighters: ['mamin', 'folem'], seed: 4 });
}

/** The state after every frame of the fight, however many of them a frame of the display runs. */
async function replay(room: MemoryRoom, burst: number): Promise<Map<number, string>> {
  await open(room);
  const states = new Map<number, string>();
  const fight = GameCtrl.I;
  const run = fight.render.bind(fight);
  fight.render = () => {
    run();
    if (fight.isRunning) states.set(fight.getRunid(), hashFight());
  };
  for (let id = 1; id <= room.frames.length && fight.isRunning; id += burst) {
    room.deliver(id, id + burst - 1);
    arena.step(burst);
  }
  arena.step(200);
  return states;
}

test('two devices see the same fight, one frame by frame, the other in bursts', async () => {
  const frames = recording(1500);
  // Little health, so that the recording holds all of a match.
  GameData.I.config.fighterHP = 0.2;
  const steady = await replay(new MemoryRoom(frames), 1);
  expect(arena.result, 'the match is fought out').not.toBeNull();
  arena.close();
  const jerky = await replay(new MemoryRoom(frames), 70);
  GameData.I.config.fighterHP = 1;
  expect(steady.size).toBeGreaterThan(300);
  expect(jerky).toEqual(steady);
});

test('a lost frame is asked for, again and again, and the fight waits for it', async () => {
  const room = new MemoryRoom(recording(200));
  await open(room);
  room.answers = false;
  room.deliver(1, 20, [10, 11]);
  arena.step(95);
  expect(GameCtrl.I.getRunid()).toBe(10);
  expect(room.asked.length).toBeGreaterThanOrEqual(4);
  expect(room.asked.at(-1)).toEqual([10, 11]);
  room.answers = true;
  arena.step(60);
  expect(GameCtrl.I.getRunid()).toBe(21);
});

test('of several gaps each is asked for, and frames that come late or twice open no new ones', async () => {
  const room = new MemoryRoom(recording(60));
  await open(room);
  room.answers = false;
  room.deliver(1, 20, [5, 12, 13]);
  arena.step(32);
  const gaps = [
    [5, 5],
    [12, 13],
  ];
  expect(room.asked).toEqual([...gaps, ...gaps]);
  for (const [begin, end] of gaps) room.deliver(begin, end);
  room.deliver(21, 21);
  arena.step(20);
  room.deliver(3, 10);
  room.deliver(22, 24);
  arena.step();
  expect(GameCtrl.I.getRunid()).toBe(23);
  expect(room.asked).toHaveLength(4);
});

test.each([
  [5, 1],
  [6, 2],
  [30, 2],
  [31, 5],
  [90, 5],
  [91, 20],
])('with %i frames waiting, a frame of the display runs %i', async (waiting, run) => {
  const room = new MemoryRoom(recording(waiting));
  await open(room);
  const before = GameCtrl.I.getRunid();
  room.deliver(1, waiting);
  arena.step();
  expect(GameCtrl.I.getRunid() - before).toBe(run);
});

test('who has been a little behind for a second draws level, and stays so', async () => {
  const room = new MemoryRoom(recording(120));
  await open(room);
  room.deliver(1, 4);
  const waiting = Array.from({ length: 90 }, (_, i) => {
    arena.step();
    room.deliver(5 + i, 5 + i);
    return FromServer.I?._length;
  });
  expect([waiting[0], waiting[28], waiting[34]]).toEqual([4, 4, 1]);
  expect(new Set(waiting.slice(34))).toEqual(new Set([1]));
});

test('no frame runs after the one that ends the match', async () => {
  const room = new MemoryRoom(recording(100));
  await open(room);
  const fight = GameCtrl.I;
  const run = fight.render.bind(fight);
  room.deliver(1, 100);
  let frames = 0;
  fight.render = () => {
    run();
    if (++frames === 3) arena.close();
  };
  arena.step(3);
  expect(frames).toBe(3);
});

test('a gap that nobody fills ends the fight, once', async () => {
  const room = new MemoryRoom(recording(50));
  await open(room);
  room.answers = false;
  const out = vi.spyOn(MatchLayer, 'doNetOut').mockReturnValue();
  room.deliver(1, 20, [5]);
  arena.step(350);
  expect(out).toHaveBeenCalledTimes(1);
  out.mockRestore();
});

describe('between two phones', () => {
  const lost = vi.fn();
  const frames = (count: number) => {
    for (let i = 0; i < count; i++) cache.CacheOperFromServer(LanLine.I.fpsNum++, [null, null]);
  };
  let cache: FromServer<LanPair>;

  beforeEach(async () => {
    arena = await Arena.open({ distance: 300 });
    const fight = GameCtrl.I;
    cache = new FromServer();
    fight.renderfun = { _Fun: new LanRender(fight, cache, lost).render, _This: null };
    GameRender.add(fight.renderfun);
    LanLine.I.connect = true;
    LanLine.I.fpsNum = fight.getRunid();
  });

  test('a button is held until its player lets it go', () => {
    const x = arena.two.x;
    const send = (pack: Partial<InputPack>) =>
      cache.CacheOperFromServer(LanLine.I.fpsNum++, [
        null,
        [Msg.compress({ ...emptyPack(), ...pack }) as number],
      ]);
    send({ _right: true });
    frames(4);
    arena.step(10);
    expect(arena.two.x).toBeGreaterThan(x + 10);
    send({});
    frames(3);
    arena.step(4);
    const stopped = arena.two.x;
    frames(10);
    arena.step(10);
    expect(arena.two.x).toBe(stopped);
  });

  test('what has come is still fought when the line breaks; then that is told, once', () => {
    const begin = GameCtrl.I.getRunid();
    frames(20);
    arena.step(2);
    LanLine.I.connect = false;
    arena.step();
    expect(lost).not.toHaveBeenCalled();
    arena.step(20);
    expect(lost).toHaveBeenCalledTimes(1);
    expect(GameCtrl.I.getRunid()).toBe(begin + 20);
  });
});

test('who has lost his line leaves that fight after three seconds, but no later one', async () => {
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
  scenes.changeScene(new Unseen());
  Clock.step(100);
  expect(left).toBe(1);
});

/** Taps come faster than frames: two buttons in one frame both count, and none is lost. */
test('a tap shorter than a frame is one frame long', () => {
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
