import { expect, it } from 'vitest';
import { Rectangle } from '../engine/Rectangle';
import { FighterActionState } from '../fighter/FighterActionState';
import type { FighterMain } from '../fighter/FighterMain';
import { Habit } from './Habit';

const NEVER = 45;

/** Each of his blows takes ten ticks, strikes 50 to 90 before him in the fifth, and ends 40 further on. */
class Boxer {
  x = 300;
  direct = 1;
  actionState: number = FighterActionState.NORMAL;
  private label = '';
  private currentArea: Rectangle | null = null;

  constructor(private readonly habit: Habit) {}

  getMC = () => ({ currentFrameName: this.label });
  getCurrentHits = () => [{ currentArea: this.currentArea }];

  strike(label: string, ticks = 10): void {
    this.label = label;
    this.actionState = FighterActionState.ATTACK_ING;
    for (let i = 0; i < ticks; i++) {
      this.currentArea = i === 4 ? new Rectangle(this.x + this.direct * 70 - 20, 0, 40, 20) : null;
      if (i === 9) this.x += this.direct * 40;
      this.tick();
    }
  }

  rest(ticks: number): void {
    this.actionState = FighterActionState.NORMAL;
    for (let i = 0; i < ticks; i++) this.tick();
  }

  private tick(): void {
    const fighter = this as unknown as FighterMain;
    this.habit.watch(fighter, [fighter]);
  }
}

it('foresees where and when a repeated blow strikes, until he pauses or opens with another', () => {
  const habit = new Habit();
  const boxer = new Boxer(habit);
  const ticksLeft = (...ahead: number[]) => ahead.map((x) => habit.ticksLeft(boxer.x + x));
  boxer.rest(1);
  boxer.strike('砍1');
  boxer.rest(3);
  expect(habit.isKnown).toBe(false);
  boxer.strike('砍1');
  boxer.rest(3);
  expect(habit.isKnown).toBe(true);
  // He comes nearer with each blow: the fourth from now reaches who stands 200 away.
  expect(ticksLeft(-70, 0, 70, 200, 400)).toEqual([NEVER, NEVER, 4, 34, NEVER]);

  boxer.direct = -1;
  boxer.rest(1);
  expect(ticksLeft(-70, 70)).toEqual([4, NEVER]);

  boxer.rest(20);
  expect(habit.isKnown).toBe(false);
  boxer.strike('砍1', 2);
  expect(habit.isKnown).toBe(true);
  expect(ticksLeft(-70, 70)).toEqual([3, NEVER]);
  // Of another opening he has not seen the blow yet.
  for (let i = 0; i < 2; i++) {
    boxer.rest(1);
    boxer.strike('招1', 2);
  }
  expect(habit.isKnown).toBe(false);
});
