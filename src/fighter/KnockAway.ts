import { GameConfig } from '../content/GameConfig';
import { clamp } from '../engine/clamp';
import { FighterActionState } from './FighterActionState';
import type { FighterEffectCtrl } from './FighterEffectCtrl';
import { FighterEvent } from './FighterEvent';
import { FighterEventDispatcher } from './FighterEventDispatcher';
import { FighterLabel } from './FighterLabel';
import type { FighterMain } from './FighterMain';
import type { FighterMC } from './FighterMC';

const Phase = { NONE: 0, FLYING: 1, LANDED: 2, BOUNCING: 3, LYING: 4 } as const;

/** Steps a fighter who was knocked away: the flight, a bounce or a heavy fall, lying, and getting up. */
export class KnockAway {
  private phase: number = Phase.NONE;
  private flightFrames = 0;
  private downFrames = 0;
  /** The highest point of the flight, as a y coordinate. */
  private top = 0;
  /** Downward speed of the hit. Above `HIT_DOWN_BY_HITY` the fall is heavy and has no bounce. */
  private thrownDown = 0;

  constructor(
    private readonly fighter: FighterMain,
    private readonly movie: FighterMC,
  ) {}

  private get effects(): FighterEffectCtrl {
    return this.fighter.getCtrler().getEffectCtrl();
  }
  private get isHeavy(): boolean {
    return this.thrownDown > GameConfig.HIT_DOWN_BY_HITY;
  }

  fly(vx: number, vy: number, viaHurt: boolean): void {
    const { fighter, movie } = this;
    if (vx !== 0) fighter.direct = vx > 0 ? -1 : 1;
    if (viaHurt)
      movie.goFrame(FighterLabel.HURT, false, 0, {
        name: FighterLabel.KNOCKED_AWAY,
        isPlay: false,
        delay: 1,
      });
    else movie.goFrame(FighterLabel.KNOCKED_AWAY, false);
    this.thrownDown = vy;
    this.flightFrames = this.isHeavy ? 0 : GameConfig.HURT_JUMP_FRAME;
    fighter.setVelocity(vx, vy);
    fighter.setDamping(GameConfig.HURT_FLY_DAMPING_X, GameConfig.HURT_FLY_DAMPING_Y);
    this.phase = Phase.FLYING;
    this.top = fighter.y;
  }

  /** Lets the fighter collapse without a flight, at death. */
  dropOnTheSpot(): void {
    this.movie.goFrame(FighterLabel.BOUNCE, false, 0, {
      call: () => this.lieDown(GameConfig.HIT_DOWN_FRAME),
      delay: 2,
    });
    this.effects.shake(0, 2);
    this.effects.hitFloor(1);
    this.fighter.setDamping(GameConfig.HIT_FLOOR_DAMPING_X, 0);
  }

  stop(): void {
    this.phase = Phase.NONE;
  }

  /** One tick. */
  render(): void {
    const { fighter, movie } = this;
    switch (this.phase) {
      case Phase.FLYING:
        this.top = Math.min(this.top, fighter.y);
        if (--this.flightFrames <= 1 && !fighter.isInAir) {
          movie.goFrame(FighterLabel.HIT_GROUND);
          this.phase = Phase.LANDED;
        }
        break;
      case Phase.LANDED:
        if (movie.currentFrameCount < 2) break;
        if (this.isHeavy) this.crash();
        else this.bounce();
        break;
      case Phase.BOUNCING:
        if (movie.currentFrameCount >= 2 && !fighter.isInAir) this.settle();
        break;
      case Phase.LYING:
        this.lie();
        break;
    }
  }

  private get fallen(): number {
    return (this.fighter.y - this.top) / 25;
  }

  private crash(): void {
    this.lieDown(GameConfig.HIT_DOWN_FRAME_HEAVY);
    this.fighter.setDamping(GameConfig.HIT_FLOOR_DAMPING_X_HEAVY, 0);
    this.effects.shake(0, clamp(this.fallen * (1 + this.thrownDown * 0.1), 5, 10));
    this.effects.hitFloor(2);
  }

  private bounce(): void {
    this.movie.goFrame(FighterLabel.BOUNCE, false);
    const speed = clamp(this.fallen, GameConfig.HIT_FLOOR_TAN_Y_MIN, GameConfig.HIT_FLOOR_TAN_Y_MAX);
    this.fighter.setVecY(-speed);
    // An attacker who carried the fighter may have removed the damping. Without it the fighter would rise for ever.
    this.fighter.setDamping(GameConfig.HURT_FLY_DAMPING_X, GameConfig.HURT_FLY_DAMPING_Y);
    this.phase = Phase.BOUNCING;
    this.fighter.actionState = FighterActionState.HURT_DOWN_TAN;
    this.effects.shake(0, clamp(speed, 2, 5));
    this.effects.hitFloor(0);
  }

  private settle(): void {
    this.lieDown(GameConfig.HIT_DOWN_FRAME);
    this.fighter.setDamping(GameConfig.HIT_FLOOR_DAMPING_X, 0);
    this.effects.shake(0, 2);
    this.effects.hitFloor(1);
  }

  private lieDown(frames: number): void {
    this.movie.goFrame(FighterLabel.LIE, false);
    this.downFrames = frames;
    this.phase = Phase.LYING;
    this.fighter.actionState = FighterActionState.HURT_DOWN;
    FighterEventDispatcher.dispatchEvent(this.fighter, FighterEvent.HURT_DOWN);
  }

  private lie(): void {
    if (!this.fighter.isAlive) {
      this.phase = Phase.NONE;
      this.fighter.actionState = FighterActionState.DEAD;
      return;
    }
    if (--this.downFrames > 1) return;
    this.movie.goFrame(FighterLabel.GET_UP);
    this.phase = Phase.NONE;
  }
}
