import { afterEach, beforeEach, expect, test } from 'vitest';
import { Arena } from '../simulation/Arena';
import { GameMode } from '../src/content/GameMode';
import { GameCtrl } from '../src/fight/GameCtrl';
import { Watchdog } from './Watchdog';

let arena: Arena;
beforeEach(async () => {
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU, distance: 200 });
});
afterEach(() => arena.close());

/** Runs the fight, and calls `breakIt` after each frame to cause a fault. */
function watch(frames: number, breakIt: () => void): void {
  const dog = new Watchdog();
  for (let i = 0; i < frames; i++) {
    arena.step();
    breakIt();
    dog.check(arena.one);
  }
}

test('accepts a fighter who stands, walks, jumps and attacks', () => {
  const held = [[], ['_right'], ['_jump'], ['_attack']] as const;
  let frame = 0;
  expect(() => watch(400, () => arena.press(1, ...held[Math.floor(frame++ / 20) % 4]))).not.toThrow();
});

test.each<[fault: string, breakIt: () => void]>([
  ["Free, but can't be hit", () => Object.assign(arena.one, { isAllowBeHit: false })],
  ['Free, but has no body box', () => Object.assign(arena.one, { getBodyArea: () => null })],
  ['Free, but invisible', () => Object.assign(arena.one.mc ?? {}, { visible: false })],
  ['Free, but walks through others', () => Object.assign(arena.one, { isCross: true })],
  ['Alive without health', () => Object.assign(arena.one, { hp: 0 })],
  ['Still slow after a slow motion', () => arena.one.setSpeedRate(0.5)],
  ['The slow motion does not end', () => GameCtrl.I.slow(1.5)],
  ['Busy for too long', () => arena.one.getCtrler().getMcCtrl().getAction().clearAction()],
  [
    'Frozen',
    () => {
      arena.one.getCtrler().getMcCtrl().getAction().clearAction();
      arena.one.getMC()?.innerClip.gotoAndStop('砍1');
    },
  ],
])('reports the fault "%s"', (fault, breakIt) => {
  expect(() => watch(700, breakIt)).toThrow(fault);
});
