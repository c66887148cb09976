import { expect, it } from 'vitest';
import { Rectangle } from '../engine/Rectangle';
import { Bullet } from '../fighter/Bullet';
import { FighterActionState } from '../fighter/FighterActionState';
import { FighterAttacker } from '../fighter/FighterAttacker';
import type { FighterMain } from '../fighter/FighterMain';
import type { IGameSprite } from '../fighter/IGameSprite';
import { Habit } from './Habit';

/** What `ticksLeft` returns when no hit is expected. */
const NEVER = 45;

/** Each attack takes ten ticks, hits 50 to 90 pixels ahead in the fifth, and carries the fighter 40 pixels forward. */
class Boxer {
  x = 300;
  direct = 1;
  moveSerial = 0;
  actionState: number = FighterActionState.NORMAL;
  private label = '';
  private currentArea: Rectangle | null = null;

  constructor(private readonly habit: Habit) {}

  getMC = () => ({ currentFrameName: this.label });
  getCurrentHits = () => [{ currentArea: this.currentArea }];

  attack(label: string, ticks = 10): void {
    this.label = label;
    this.moveSerial++;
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

it('predicts when and where a repeated attack hits, until the fighter pauses or changes the attack', () => {
  const habit = new Habit();
  const boxer = new Boxer(habit);
  const ticksLeft = (...ahead: number[]) => ahead.map((x) => habit.ticksLeft(boxer.x + x));
  boxer.rest(1);
  boxer.attack('砍1');
  boxer.rest(3);
  expect(habit.isKnown).toBe(false);
  boxer.attack('砍1');
  boxer.rest(3);
  expect(habit.isKnown).toBe(true);
  // Each attack brings the fighter nearer, so the fourth one from now reaches 200 pixels.
  expect(ticksLeft(-70, 0, 70, 200, 400)).toEqual([NEVER, NEVER, 4, 43, NEVER]);

  boxer.direct = -1;
  boxer.rest(1);
  expect(ticksLeft(-70, 70)).toEqual([4, NEVER]);

  boxer.rest(30);
  expect(habit.isKnown).toBe(false);
  boxer.attack('砍1', 2);
  expect(habit.isKnown).toBe(true);
  expect(ticksLeft(-70, 70)).toEqual([3, NEVER]);
  // The new attack has not hit yet, so nothing can be predicted.
  for (let i = 0; i < 2; i++) {
    boxer.rest(1);
    boxer.attack('招1', 2);
  }
  expect(habit.isKnown).toBe(false);
  // After more than five uses without a hit, no hit is expected any more.
  for (let i = 0; i < 4; i++) {
    boxer.rest(1);
    boxer.attack('招1', 2);
  }
  expect(habit.isKnown).toBe(true);
  expect(ticksLeft(-70, 0, 70)).toEqual([NEVER, NEVER, NEVER]);
});

it.each([
  ['one attack without pauses is a habit', ['砍1', '砍1', '砍1'], 0, true],
  ['two attacks in turn are a habit', ['砍1', '砍技1', '砍1', '砍技1', '砍1'], 3, true],
  ['three attacks in turn are not a habit', ['砍1', '砍技1', '招1', '砍1', '砍技1', '招1', '砍1'], 3, false],
])('%s', (_what, labels, rest, isHabit) => {
  const habit = new Habit();
  const boxer = new Boxer(habit);
  boxer.rest(1);
  for (const label of labels) {
    boxer.attack(label);
    boxer.rest(rest);
  }
  expect(habit.isKnown).toBe(isHabit);
});

it('does not mistake the first known position of a fighter for a leap', () => {
  const habit = new Habit();
  const boxer = new Boxer(habit);
  for (let i = 0; i < 2; i++) {
    boxer.attack('砍1');
    boxer.rest(3);
  }
  expect([70, 400].map((ahead) => habit.ticksLeft(boxer.x + ahead))).toEqual([4, NEVER]);
});

it('expects an attack animation that appears where the target is at any distance', () => {
  const habit = new Habit();
  const caller = {
    x: 0,
    direct: 1,
    actionState: 0,
    moveSerial: 0,
    getMC: () => ({ currentFrameName: '砍技2' }),
  };
  const cast = (targetX: number) => {
    caller.actionState = FighterActionState.SKILL_ING;
    caller.moveSerial++;
    for (let tick = 0; tick < 10; tick++) {
      const hits = tick === 6 ? [{ currentArea: new Rectangle(targetX - 20, 0, 40, 20) }] : null;
      const clone = Object.create(FighterAttacker.prototype, {
        x: { value: targetX },
        isAimed: { value: true },
        getCurrentHits: { value: () => hits },
      }) as IGameSprite;
      habit.watch(caller as unknown as FighterMain, [clone]);
    }
    caller.actionState = FighterActionState.NORMAL;
    habit.watch(caller as unknown as FighterMain, []);
  };
  cast(300);
  cast(80);
  expect(habit.shoots).toBe(false);
  expect([50, 200, 600].map((x) => habit.ticksLeft(x))).toEqual([6, 6, 6]);
});

it('remembers how far a shot flies although the next few shots are stopped halfway', () => {
  const habit = new Habit();
  const archer = { x: 0, direct: 1, actionState: 0, getMC: () => ({ currentFrameName: '招1' }) };
  const shoot = (reach: number) => {
    archer.actionState = FighterActionState.SKILL_ING;
    for (let at = 0; at <= 300; at += 30) {
      const hits = at <= reach ? [{ currentArea: new Rectangle(at, 0, 10, 10) }] : null;
      const arrow = Object.create(Bullet.prototype, { getCurrentHits: { value: () => hits } }) as IGameSprite;
      habit.watch(archer as unknown as FighterMain, [arrow]);
    }
    archer.actionState = FighterActionState.NORMAL;
    habit.watch(archer as unknown as FighterMain, []);
  };
  shoot(300);
  for (let i = 0; i < 3; i++) shoot(90);
  expect([105, 265].map((x) => habit.ticksLeft(x))).toEqual([3, 8]);
  for (let i = 0; i < 3; i++) shoot(90);
  expect(habit.ticksLeft(265)).toBe(NEVER);
});
