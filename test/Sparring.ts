import { FighterActionState } from '../src/fighter/FighterActionState';
import type { FighterMain } from '../src/fighter/FighterMain';
import { fightWorld } from '../src/fighter/FightWorld';
import type { HitVO } from '../src/fighter/HitVO';
import { Arena, type Buttons, labelOf } from './Arena';
import { GROUND, type Press, SLOTS } from './presses';

/** What the last of some presses has led to. */
export interface Outcome {
  /** False if he still isn't back on his feet after half a minute. */
  ends: boolean;
  /** What it has cost the opponent, and what he had suffered from the fighter's own hands before. */
  damage: number;
  before: number;
  /** The frame of his movie on which he struck first, or -1 where he only shot. */
  opening: number;
  /** He has come up to somebody whom he had not struck yet. */
  reaches: boolean;
  /** What he could do before, and can't now that he stands again. */
  lost: string[];
  /** When it began, the opponent had been knocked off his feet already. */
  tooLate: boolean;
  readonly played: Set<string>;
  /** Hits that the opponent has suffered, the first one first. */
  readonly landed: Set<string>;
  /** He has suffered one, and was free to guard himself against another. */
  hasGap: boolean;
  /** Presses that it has made possible, by the labels that they start. */
  readonly opens: Map<string, Press>;
}

/** How far before him the opponent stands, in the open or with his back to a wall. */
export interface Place {
  readonly apart: number;
  readonly wall?: 'right' | 'left';
}

/** What the opponent does once he has been struck and the last button is down, or has been doing all the time. */
export type Answer = 'stands' | 'guards' | 'is guarding';

interface Blow {
  readonly damage: number;
  readonly hit: HitVO | null;
}

const LONGEST = 900;
/** His move has carried him to where the other stood. */
const isUpon = ({ actionState, x, y }: FighterMain, spot: number) =>
  FighterActionState.isInMove(actionState) && Math.abs(x - spot) <= 35 && GROUND - y < 40;
const isFree = (fighter: FighterMain) => labelOf(fighter) === '站立' && fighter.actionState === 0;

/** A fighter tries his moves, one after the other, on somebody who stands there and takes them. */
export class Sparring {
  /** What is open to him as long as he has done nothing. */
  private readonly moves: readonly string[];
  private suffered: HitVO | null = null;

  private constructor(private readonly arena: Arena) {
    this.moves = this.openMoves();
  }

  /** In his first form or a later one. */
  static async with(id: string, form = 0, opponent = 'pimux'): Promise<Sparring> {
    const arena = await Arena.open({ fighters: [id, opponent], distance: 60 });
    for (let i = 0; i < form; i++) {
      arena.one.getCtrler().doWanKai();
      arena.until(() => isFree(arena.one), LONGEST);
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
    let [rest, isWarned] = [0, answer === 'is guarding'];
    if (isWarned) arena.press(2, '_down').step(12);
    const spot = two.x;
    for (let frame = 0; frame < LONGEST && rest < 40; frame++) {
      arena.press(1, ...this.next(waiting, frame, outcome));
      isWarned ||= answer === 'guards' && two.hurtHit !== null;
      const isGuarding = isWarned && waiting.length === 0 && rest < 20;
      arena.press(2, ...(isGuarding ? (['_down'] as const) : [])).step();
      const isOver = isFree(one) && (isFree(two) || two.actionState === FighterActionState.DEFENCE_ING);
      rest = frame > 3 && isOver ? rest + 1 : 0;
      const blow = this.takeBlow();
      if (waiting.length === 0) this.note(outcome, blow, spot);
      else if (blow.hit?.owner === one) outcome.before += blow.damage;
    }
    outcome.ends = rest > 0;
    const open = this.openMoves();
    outcome.lost = this.moves.filter((label) => !open.includes(label));
    return outcome;
  }

  /** What has just struck the opponent, who is whole again after it. */
  private takeBlow(): Blow {
    const { two } = this.arena;
    const damage = two.hpMax - two.hp;
    const hit = damage > 0 || two.hurtHit !== this.suffered ? two.hurtHit : null;
    two.hp = two.hpMax;
    this.suffered = two.hurtHit;
    return { damage, hit };
  }

  private note(outcome: Outcome, { damage, hit }: Blow, spot: number): void {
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
    // Some moves go round until something else is pressed.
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

  /** Both fresh, and face to face. */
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
