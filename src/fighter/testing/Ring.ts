import { Rectangle } from '../../engine/Rectangle';
import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import type { FighterMain } from '../FighterMain';
import type { FighterMcCtrler } from '../FighterMcCtrler';
import { HitVO } from '../HitVO';
import type { FighterQueries, IFighterActionCtrl } from '../IFighterActionCtrl';
import type { IGameSprite } from '../IGameSprite';
import type { HitDefinition } from '../script/ScriptOps';
import { type FighterWish, makeFighter, oppose, step, TestWorld } from './fixture';

type Wanted = keyof FighterQueries;

/** Two made-up fighters face to face. A test sets the inputs of both. */
export class Ring {
  readonly world = TestWorld.open();
  readonly one: FighterMain;
  readonly two: FighterMain;
  /** The types of the events that were sent to the fight, in order. */
  readonly events: string[] = [];
  private readonly wanted = [new Set<Wanted>(), new Set<Wanted>()] as const;

  constructor(wish: FighterWish = {}, distance = 130) {
    this.one = makeFighter(wish);
    this.two = makeFighter(wish);
    this.two.x = this.one.x + distance;
    this.two.direct = -1;
    oppose(this.one, this.two);
    this.one.setActionCtrl(wanting(this.wanted[0]));
    this.two.setActionCtrl(wanting(this.wanted[1]));
    FighterEventDispatcher.removeAllListeners();
    for (const type of [FighterEvent.DIE, FighterEvent.HURT_RESUME]) {
      FighterEventDispatcher.addEventListener(type, () => void this.events.push(type));
    }
  }

  /** Sets the inputs of a side from now on. */
  want(side: 1 | 2, ...queries: Wanted[]): this {
    const wanted = this.wanted[side - 1];
    wanted.clear();
    for (const query of queries) wanted.add(query);
    return this;
  }

  /** Holds inputs for one frame. */
  tap(side: 1 | 2, ...queries: Wanted[]): this {
    return this.want(side, ...queries)
      .step()
      .want(side);
  }

  step(frames = 1): this {
    const { one, two } = this;
    for (let i = 0; i < frames; i++) {
      step(one);
      step(two);
      for (const fighter of [one, two]) movesOf(fighter).renderMoveTarget();
      const onTwo = landing(one, two);
      const onOne = landing(two, one);
      if (onTwo) two.beHit(onTwo, new Rectangle(two.x, two.y));
      if (onOne) one.beHit(onOne, new Rectangle(one.x, one.y));
    }
    return this;
  }

  /** Steps until the condition is true, and returns the number of frames. */
  until(holds: () => boolean): number {
    for (let frames = 0; frames < 300; frames++) {
      if (holds()) return frames;
      this.step();
    }
    throw new Error(
      `The condition did not become true within 300 frames: ${labelOf(this.one)} against ${labelOf(this.two)}.`,
    );
  }

  /** Hits fighter two, as part of the current stroke of `owner`, which is fighter one by default. */
  hit(definition: HitDefinition, id = 'k1', owner: IGameSprite = this.one): HitVO {
    const hit = new HitVO({ power: 50, hitType: 2, ...definition });
    hit.id = id;
    hit.owner = owner;
    if (!this.two.passesBy(hit)) this.two.beHit(hit, new Rectangle(this.two.x, this.two.y));
    return hit;
  }
}

function wanting(wanted: ReadonlySet<string>): IFighterActionCtrl {
  const answer = (name: string) => () => name === 'enabled' || wanted.has(name);
  return new Proxy({} as IFighterActionCtrl, { get: (_, name) => answer(String(name)) });
}

function landing(attacker: FighterMain, victim: FighterMain): HitVO | null {
  const body = victim.isAllowBeHit ? victim.getBodyArea() : null;
  if (!body) return null;
  return attacker.getCurrentHits()?.find((hit) => hit.currentArea?.intersects(body)) ?? null;
}

export const movesOf = (fighter: FighterMain): FighterMcCtrler => fighter.getCtrler().getMcCtrl();

/** The label that the fighter's movie was last sent to. */
export const labelOf = (fighter: FighterMain): string => movesOf(fighter).getFighterMc().currentFrameName;
