import { afterEach, expect, test } from 'vitest';
import { emptyPack, type InputPack } from '../src/control/InputPack';
import { PlayerCtrl } from '../src/control/PlayerCtrl';
import { GameCtrl } from '../src/fight/GameCtrl';
import { GameData } from '../src/fight/GameData';
import { GameMode } from '../src/fight/GameMode';
import { hashFight } from '../src/fight/hashFight';
import { MatchLayer, type Room, type RoomFrame } from '../src/netplay/MatchLayer';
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
      if (!lost.includes(frame.id)) this.onRecvFrame?.(frame);
  }
  getMissingFrames(begin: number, end: number, reply: Parameters<Room['getMissingFrames']>[2]): void {
    this.asked.push([begin, end]);
    if (this.answers) reply(0, this.frames.slice(begin - 1, end));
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
  const pack = (held: readonly (keyof InputPack)[]) => ({
    ...emptyPack(),
    ...Object.fromEntries(held.map((key) => [key, true])),
  });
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
    if (fight.isRunning) states.set(fight.runid, hashFight());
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
  expect(GameCtrl.I.runid).toBe(10);
  expect(room.asked.length).toBeGreaterThanOrEqual(4);
  expect(room.asked.at(-1)).toEqual([10, 11]);
  room.answers = true;
  arena.step(60);
  expect(GameCtrl.I.runid).toBe(21);
});

test('a gap that nobody fills ends the fight, once', async () => {
  const room = new MemoryRoom(recording(50));
  await open(room);
  room.answers = false;
  let out = 0;
  MatchLayer.doNetOut = () => out++;
  room.deliver(1, 20, [5]);
  arena.step(350);
  expect(out).toBe(1);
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
