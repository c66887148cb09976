import type { FighterAction } from '../src/fighter/FighterAction';
import { FighterActionState } from '../src/fighter/FighterActionState';
import type { FighterMain } from '../src/fighter/FighterMain';
import { fightWorld } from '../src/fighter/FightWorld';
import { Arena, BLOWS, type Buttons, labelOf } from './Arena';

/** Moves open slots for others; these buttons use them. */
const SLOTS = {
  attack: BLOWS.砍1,
  skill1: BLOWS.砍技1,
  skill2: BLOWS.砍技2,
  zhao1: BLOWS.招1,
  zhao2: BLOWS.招2,
  zhao3: BLOWS.招3,
  bisha: BLOWS.必杀,
  bishaUP: BLOWS.上必杀,
  bishaSUPER: BLOWS.超必杀,
  attackAIR: ['_attack'],
  skillAIR: ['_skill'],
  bishaAIR: ['_superSkill'],
} satisfies Partial<Record<keyof FighterAction, Buttons>>;

/** Buttons that go down for a moment, as soon as the fighter is ready for them. */
export interface Press {
  readonly buttons: Buttons;
  readonly ready?: (fighter: FighterMain) => boolean;
}

/** What the last of some presses has led to. */
export interface Outcome {
  /** False if he still isn't back on his feet after half a minute. */
  ends: boolean;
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

/** How far before him the opponent stands, or with his back to which wall. */
export type Place = number | 'right' | 'left';

/** What the opponent does from the first blow on. */
export type Answer = 'stands' | 'guards';

const TOUCHING = 30;
const LONGEST = 900;
const isFree = (fighter: FighterMain) => labelOf(fighter) === '站立' && fighter.actionState === 0;

/** A fighter tries his moves, one after the other, on somebody who stands there and takes them. */
export class Sparring {
  /** What is open to him as long as he has done nothing. */
  private readonly moves: readonly string[];

  private constructor(private readonly arena: Arena) {
    this.moves = this.openMoves();
  }

  static async with(id: string): Promise<Sparring> {
    return new Sparring(await Arena.open({ fighters: [id, 'pimux'], distance: 60 }));
  }

  try(place: Place, presses: readonly Press[], answer: Answer = 'stands'): Outcome {
    const { arena } = this;
    const { one, two } = arena;
    this.stand(place);
    const waiting = [...presses];
    const outcome: Outcome = {
      ends: false,
      lost: [],
      tooLate: false,
      played: new Set(),
      landed: new Set(),
      hasGap: false,
      opens: new Map(),
    };
    let [rest, isWarned] = [0, false];
    for (let frame = 0; frame < LONGEST && rest < 40; frame++) {
      isWarned ||= answer === 'guards' && two.hurtHit !== null;
      arena.press(2, ...(isWarned && rest < 20 ? (['_down'] as const) : []));
      arena.press(1, ...this.next(waiting, frame, outcome)).step();
      const isOver = isFree(one) && (isFree(two) || two.actionState === FighterActionState.DEFENCE_ING);
      rest = frame > 3 && isOver ? rest + 1 : 0;
      if (waiting.length > 0) continue;
      outcome.played.add(labelOf(one));
      if (two.hurtHit?.id) outcome.landed.add(two.hurtHit.id);
      outcome.hasGap ||= two.defenseHit !== null;
      if (!isFree(one)) this.noteOpened(outcome);
    }
    outcome.ends = rest > 0;
    const open = this.openMoves();
    outcome.lost = this.moves.filter((label) => !open.includes(label));
    return outcome;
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
  private stand(place: Place): void {
    const { one, two } = this.arena.press(1);
    const { left, right } = fightWorld().stage ?? { left: 0, right: 0 };
    const [mine, theirs] =
      place === 'left'
        ? [left + TOUCHING, left]
        : place === 'right'
          ? [right - TOUCHING, right]
          : [700, 700 + place];
    for (const fighter of [one, two]) {
      [fighter.hp, fighter.qi, fighter.energy] = [fighter.hpMax, 300, fighter.energyMax];
    }
    const faces = () => {
      [one.x, two.x] = [mine, theirs];
      return one.direct === (place === 'left' ? -1 : 1);
    };
    this.arena.until(faces, 60);
  }

  close(): void {
    this.arena.close();
  }
}
