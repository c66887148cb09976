import { expect, test, vi } from 'vitest';
import { playMatch, startInNode } from '../../simulation/playMatch';
import { GameMode } from '../content/GameMode';
import { Clock } from '../engine/Clock';
import { stage } from '../engine/Stage';
import { GameCtrl } from '../fight/GameCtrl';
import { GameData } from '../fight/GameData';
import { SRess } from '../foundation/SRess';
import { Rehearsal } from './Rehearsal';

test('plays no sound, restores the score, keeps no fight, and does not change the one that follows', async () => {
  const fight = () => playMatch({ sides: [['folem'], ['pimux']], map: 'pubu', levels: [3, 3], seed: 7 });
  await startInNode(['folem', 'pimux', 'pubu']);
  const { hash } = await fight();
  const heard = vi.spyOn(SRess, 'playCacheSound');
  GameMode.currentMode = GameMode.SINGLE_ACRADE;
  GameData.I.score = 500;
  const rehearsal = stage.addChild(new Rehearsal());
  Clock.step(100);
  expect(GameData.I.score).toBeGreaterThan(500);
  stage.removeChild(rehearsal);
  expect(rehearsal.numChildren).toBe(0);
  expect([heard.mock.calls, GameData.I.score, GameCtrl.I.isRunning]).toEqual([[], 500, false]);
  expect((await fight()).hash).toBe(hash);
});
