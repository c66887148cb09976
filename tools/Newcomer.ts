import { PlayerCtrl } from '../src/control/PlayerCtrl';
import type { Random } from '../src/fight/Random';
import type { FighterMain } from '../src/fighter/FighterMain';
import { type InputPack, packOf } from '../src/fighter/InputPack';

type Button = keyof InputPack;

/** Shortest and longest reaction to the opponent's movement, in frames. */
const [MIN_REACTION_FRAMES, MAX_REACTION_FRAMES] = [10, 18];
/** Distance in pixels below which the newcomer attacks. */
const ATTACK_DISTANCE = 120;

/**
 * Plays like a person in the first fights: reacts late, walks or jumps up to the opponent, hammers the attack button,
 * uses super moves as soon as they are available, and seldom guards.
 */
export class Newcomer extends PlayerCtrl {
  /** The opponent's x in the last frames, the oldest first. */
  private readonly seen: number[] = [];
  /** The buttons to hold next, and for how many frames. */
  private readonly plan: (readonly [frames: number, held: readonly Button[]])[] = [];
  private left = 0;

  constructor(
    private readonly fighter: FighterMain,
    private readonly random: Random,
  ) {
    super({ id: '', isLocal: true, send: null });
  }
  protected listen(): void {}
  protected unlisten(): void {}

  override render(): void {
    this.seen.push(this.fighter.getCurrentTarget()?.getx() ?? this.fighter.x);
    if (this.seen.length > MAX_REACTION_FRAMES) this.seen.shift();
    if (this.enabled() && --this.left <= 0) {
      if (this.plan.length === 0) this.decide();
      const [frames, held] = this.plan.shift() ?? [1, []];
      this.left = frames;
      this.hold(packOf((button) => held.includes(button)));
    }
    super.render();
  }

  private decide(): void {
    const { x, qi } = this.fighter;
    const other =
      this.seen[Math.max(0, this.seen.length - this.between(MIN_REACTION_FRAMES, MAX_REACTION_FRAMES))];
    const [there, back]: Button[] = other > x ? ['_right', '_left'] : ['_left', '_right'];
    const isNear = Math.abs(other - x) < ATTACK_DISTANCE;
    const mood = this.random.next() * 100;
    if (mood < 4) this.keep(this.between(5, 15));
    else if (mood < 6) this.keep(this.between(8, 20), '_down');
    else if (mood < 9) this.keep(this.between(6, 15), back);
    else if (mood < 12) this.tap('_Assister');
    else if (mood < 18) this.tap('_skill');
    else if (mood < 32) {
      this.keep(3, '_jump', there);
      this.keep(this.between(3, 8), there);
      this.hammer(this.between(1, 3), there);
    } else if (mood < 48 && isNear && qi >= 100) this.tap('_superSkill');
    else if (isNear) this.hammer(this.between(2, 6), ...(this.random.next() < 0.6 ? [there] : []));
    else this.keep(this.between(5, 12), there);
  }

  private hammer(times: number, ...leaning: Button[]): void {
    for (let i = 0; i < times; i++) {
      this.keep(3, '_attack', ...leaning);
      this.keep(this.between(2, 5), ...leaning);
    }
  }

  private tap(button: Button): void {
    this.keep(3, button);
    this.keep(this.between(2, 5));
  }

  private keep(frames: number, ...held: Button[]): void {
    this.plan.push([frames, held]);
  }

  private between(least: number, most: number): number {
    return least + Math.floor(this.random.next() * (most - least + 1));
  }
}
