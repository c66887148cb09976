import { beforeEach, expect, test } from 'vitest';
import { FighterEvent } from './FighterEvent';
import { FighterEventDispatcher } from './FighterEventDispatcher';
import type { FighterMain } from './FighterMain';
import { hit } from './script/FighterTable';
import type { SpawnRequest } from './spawnChild';
import { frameOf, makeFighter, step, symbol, TestWorld } from './testing/fixture';

let fighter: FighterMain;
let requests: SpawnRequest[];
beforeEach(() => {
  TestWorld.open();
  requests = [];
  FighterEventDispatcher.removeAllListeners();
  FighterEventDispatcher.addEventListener(FighterEvent.FIRE_BULLET, ({ params }) => {
    requests.push(params as SpawnRequest);
  });
  fighter = makeFighter({
    hits: [hit('zh1', 50, 4, 0, 0, 300)],
    symbols: { spark: symbol(3) },
    things: [{ at: [frameOf('招1') + 4, frameOf('招1') + 5], libName: 'spark', mcName: 'zh1atm' }],
    forms: 2,
  });
});

const fire = (child: string, params = {}) => fighter.getCtrler().getMcCtrl().fire(child, params);

test('releases a child clip into the fight with its hit, and does not change the given parameters', () => {
  const params = Object.freeze({ x: 12 });
  fighter.getMC()?.goFrame('招1');
  step(fighter, 4);
  const clip = fire('zh1atm', params);
  expect(requests).toEqual([{ x: 12, mc: clip, hitVO: fighter.getHitModel()?.getHitVO('zh1') }]);
});

test('releases a child clip that is on a later frame once, on that frame', () => {
  fighter.getCtrler().getMcCtrl().doAction('招1');
  expect(fire('zh1atm')).toBeNull();
  step(fighter, 3);
  expect(requests).toHaveLength(0);
  step(fighter, 6);
  expect(requests).toHaveLength(1);
});

test('stops waiting for the frame of a child clip when another move starts', () => {
  const moves = fighter.getCtrler().getMcCtrl();
  moves.doAction('砍1');
  fire('zh1atm');
  moves.doAction('招1');
  step(fighter, 9);
  expect(requests).toHaveLength(0);
});

test('does not wait for a child clip that is on no frame, and stops waiting when the fighter transforms', () => {
  const queued: unknown[] = [];
  const wait = fighter.setAnimateFrameOut.bind(fighter);
  fighter.setAnimateFrameOut = (...call) => {
    queued.push(call);
    wait(...call);
  };
  fire('nothing');
  expect(queued).toHaveLength(0);
  fire('zh1atm');
  fighter.getCtrler().doWanKai();
  queued.length = 0;
  step(fighter, 5);
  expect(queued).toHaveLength(0);
});
