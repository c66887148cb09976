import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Display } from '../../engine/Display';
import { FighterActionState } from '../../fighter/FighterActionState';
import { movie, symbol } from '../../fighter/testing/fixture';
import { MivraClip } from '../../foundation/MivraClip';
import { BuffEffectView } from '../../legacy/BuffEffectView';
import { FighterBuffVO } from '../../legacy/FighterBuffVO';
import { AssetManager } from '../AssetManager';
import { EffectView } from './EffectView';
import { SpecialEffectView } from './SpecialEffectView';

const SPARK = { id: 'spark', className: 'spark' };
const FLAMES = { id: 'flames', className: 'flames' };

beforeAll(() => {
  const clips = movie({
    spark: symbol(5),
    flames: symbol(8, [], Object.entries({ rise: 0, loop: 3, finish: 4 })),
  });
  vi.spyOn(AssetManager.I, 'getEffect').mockImplementation((name) => new MivraClip([], clips, name));
  vi.spyOn(AssetManager.I, 'getEffectBehind').mockReturnValue(null);
});

/** Returns the frame shown after each step, until the effect ends. */
function play(view: EffectView, steps = 30, before: (step: number) => void = () => {}): number[] {
  const shown: number[] = [];
  for (let step = 0; step < steps; step++) {
    before(step);
    view.render();
    view.renderAnimate();
    if (!view.isActive) break;
    shown.push(view.clip.getCurrFrame());
  }
  return shown;
}

test.each([
  ['plays once without a duration', -1, [0, 1, 2, 3, 4]],
  ['is cut off after a short duration', 3, [0, 1]],
  ['plays twice with a duration longer than the clip', 60, [0, 1, 2, 3, 4, 0, 1, 2, 3, 4]],
])('an effect %s', (_, holdFrame, frames) => {
  const view = new EffectView('spark');
  view.start(SPARK, 0, 0);
  view.holdFrame = holdFrame;
  expect(play(view)).toEqual(frames);
});

let fighter: { actionState: number; mc: Display };
beforeEach(() => {
  const mc = new Display();
  fighter = Object.assign({ actionState: FighterActionState.HURT_FLYING, mc }, { x: 0, y: 0, direct: 1 });
  Object.assign(fighter, { getDisplay: () => mc, changeColor: () => {}, resumeColor: () => {} });
});

const burn = (before: (step: number) => void) => {
  const view = new SpecialEffectView('flames');
  view.follow(FLAMES, fighter as never);
  return play(view, 30, before);
};

test('flames burn until the fighter has recovered, and then play to their end', () => {
  const recover = (step: number) => {
    if (step === 9) fighter.actionState = FighterActionState.HURT_DOWN;
  };
  expect(burn(recover)).toEqual([0, 1, 2, 3, 4, 3, 4, 3, 4, 5, 6, 7]);
});

test('flames end at once when the fighter leaves the fight', () => {
  const leave = (step: number) => {
    if (step === 6) Object.assign(fighter, { mc: null });
  };
  expect(burn(leave)).toEqual([0, 1, 2, 3, 4, 3]);
});

test('a buff effect repeats until the buff ends', () => {
  const view = new BuffEffectView('spark');
  const buff = new FighterBuffVO(null, 0.2);
  view.setBuff(buff);
  view.setTarget(SPARK, fighter as never);
  expect(play(view, 30, () => buff.render())).toEqual([0, 1, 2, 3, 0]);
});
