import { FighterActionState } from '../src/fighter/FighterActionState';
import type { FighterMain } from '../src/fighter/FighterMain';
import { fightWorld } from '../src/fighter/FightWorld';
import type { HitVO } from '../src/fighter/HitVO';
import { Arena, type Buttons, labelOf } from './Arena';
import { GROUND, type Press, SLOTS } from './presses';

/** What happened in one trial, a call of `Sparring.try`. Most fields cover only the time after the last press. */
export interface Outcome {
  /** False if a fighter is still in a move, stunned or down after 30 seconds. */
  ends: boolean;
  /** Health that the opponent lost. `before` counts the fighter's own hits before the last press. */
  damage: number;
  before: number;
  /** Frame of the fighter's clip on which the first hit landed, or -1 if the fighter itself did not land it. */
  opening: number;
  /** True if the move carried the fighter to the opponent's place before a hit had landed. */
  reaches: boolean;
  /** Moves that the fighter could start before the trial, but not after it. */
  lost: string[];
  /** True if the opponent had no body box at the last press, mostly because of a knock-down. */
  tooLate: boolean;
  readonly played: Set<string>;
  /** Ids of the hits that landed, in order. */
  readonly landed: Set<string>;
  /** True if the opponent was able to guard a hit. */
  hasGap: boolean;
  /** Presses that can follow, by the labels of the moves that they start. */
  readonly opens: Map<string, Press>;
}

/** Pixels between the fighters, and the wall behind the opponent, if there is one. */
export interface Place {
  readonly apart: number;
  readonly wall?: 'right' | 'left';
}

/**
 * When the opponent guards. `stands`: never. `guards`: after the last press, once a hit has landed. `is guarding`:
 * before the first press and after the last one.
 */
export type Answer = 'stands' | 'guards' | 'is guarding';

interface LandedHit {
  readonly damage: number;
  readonly hit: HitVO | null;
}

const MAX_TRIAL_FRAMES = 900;
/** True if a move has carried the fighter to this spot, on the ground or just above it. */
const isUpon = ({ actionState, x, y }: FighterMain, spot: number) =>
  FighterActionState.isInMove(actionState) && Math.abs(x - spot) <= 35 && GROUND - y < 40;
const isFree = (fighter: FighterMain) => labelOf(fighter) === '站立' && fighter.actionState === 0;

/** Tries the moves of a fighter on an opponent who does not attack. */
export class Sparring {
  /** Labels of the moves that the fighter can start from a stand. */
  private readonly moves: readonly string[];
  private suffered: HitVO | null = null;

  private constructor(private readonly arena: Arena) {
    this.moves = this.openMoves();
  }

  /** `form` is 0 for the fighter's first form, 1 after one transformation. */
  static async with(id: string, form = 0, opponent = 'pimux'): Promise<Sparring> {
    const arena = await Arena.open({ fighters: [id, opponent], distance: 60 });
    for (let i = 0; i < form; i++) {
      arena.one.getCtrler().doWanKai();
      arena.until(() => isFree(arena.one), MAX_TRIAL_FRAMES);
    }
    return new Sparring(arena);
  }

  try(place: Place, presses: readonly Press[], answer: Answer = 'stands'): Outcome {
    const { arena } = this;
    const { one, two } = arena;
    this.stand(place);
    const waiting = [...presses];
    const outcome: Outcome = {
      ends: false,
      damage: 0,
      before: 0,
      opening: -1,
      reaches: false,
      lost: [],
      tooLate: false,
      played: new Set(),
      landed: new Set(),
      hasGap: false,
      opens: new Map(),
    };
    // Frames since both fighters are free again, and whether the opponent guards from now on.
    let [calmFrames, isWarned] = [0, answer === 'is guarding'];
    if (isWarned) arena.press(2, '_down').step(12);
    const spot = two.x;
    for (let frame = 0; frame < MAX_TRIAL_FRAMES && calmFrames < 40; frame++) {
      arena.press(1, ...this.next(waiting, frame, outcome));
      isWarned ||= answer === 'guards' && two.hurtHit !== null;
      const isGuarding = isWarned && waiting.length === 0 && calmFrames < 20;
      arena.press(2, ...(isGuarding ? (['_down'] as const) : [])).step();
      const isOver = isFree(one) && (isFree(two) || two.actionState === FighterActionState.DEFENCE_ING);
      calmFrames = frame > 3 && isOver ? calmFrames + 1 : 0;
      const landed = this.takeHit();
      if (waiting.length === 0) this.note(outcome, landed, spot);
      else if (landed.hit?.owner === one) outcome.before += landed.damage;
    }
    outcome.ends = calmFrames > 0;
    const open = this.openMoves();
    outcome.lost = this.moves.filter((label) => !open.includes(label));
    return outcome;
  }

  /** Returns the hit and the damage of the last frame, and refills the opponent's health. */
  private takeHit(): LandedHit {
    const { two } = this.arena;
    const damage = two.hpMax - two.hp;
    const hit = damage > 0 || two.hurtHit !== this.suffered ? two.hurtHit : null;
    two.hp = two.hpMax;
    this.suffered = two.hurtHit;
    return { damage, hit };
  }

  private note(outcome: Outcome, { damage, hit }: LandedHit, spot: number): void {
    const { one, two } = this.arena;
    const isFirst = outcome.landed.size === 0;
    outcome.reaches ||= isFirst && isUpon(one, spot);
    if (isFirst && hit?.owner === one) outcome.opening = one.getMC()?.innerClip.getCurrFrame() ?? 0;
    if (hit?.id) outcome.landed.add(hit.id);
    outcome.damage += damage;
    outcome.hasGap ||= two.defenseHit !== null;
    outcome.played.add(labelOf(one));
    if (!isFree(one)) this.noteOpened(outcome);
  }

  private openMoves(): string[] {
    const slots = this.arena.one.getCtrler().getMcCtrl().getAction();
    return Object.values(slots).filter((label) => typeof label === 'string');
  }

  private next(waiting: Press[], frame: number, outcome: Outcome): Buttons {
    const { one, two } = this.arena;
    // Some moves repeat until another button is pressed.
    if (waiting.length === 0) return frame % 300 > 260 ? ['_dash'] : [];
    if (waiting[0].ready?.(one) === false) return [];
    outcome.tooLate = two.getBodyArea() === null;
    return waiting.shift()?.buttons ?? [];
  }

  private noteOpened({ opens }: Outcome): void {
    const slots = this.arena.one.getCtrler().getMcCtrl().getAction();
    for (const [slot, buttons] of Object.entries(SLOTS) as [keyof typeof SLOTS, Buttons][]) {
      const label = slots[slot];
      if (label === null || opens.has(label)) continue;
      opens.set(label, {
        buttons,
        ready: (fighter) => fighter.getCtrler().getMcCtrl().getAction()[slot] === label,
      });
    }
  }

  /** Refills health, qi and energy of both fighters, and puts them face to face. */
  private stand({ apart, wall }: Place): void {
    const { one, two } = this.arena.press(1);
    const { left, right } = fightWorld().stage ?? { left: 0, right: 0 };
    const direct = wall === 'left' ? -1 : 1;
    const theirs = { left, right, open: 700 + apart }[wall ?? 'open'];
    for (const fighter of [one, two]) {
      [fighter.hp, fighter.qi, fighter.energy] = [fighter.hpMax, 300, fighter.energyMax];
    }
    const faces = () => {
      [one.x, two.x] = [theirs - apart * direct, theirs];
      return one.direct === direct;
    };
    this.arena.until(faces, 60);
  }

  close(): void {
    this.arena.close();
  }
}
