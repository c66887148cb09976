import { Assister } from '../../assist/Assister';
import type { Display } from '../../engine/Display';
import { GameCtrl } from '../../fight/GameCtrl';
import type { GameState } from '../../fight/GameState';
import { FighterActionState } from '../../fighter/FighterActionState';
import { FighterMain } from '../../fighter/FighterMain';
import type { IGameSprite } from '../../fighter/IGameSprite';
import { MivraClip } from '../../foundation/MivraClip';
import { ZImage } from '../../foundation/ZImage';
import { aheadOf } from './aheadOf';
import { BodyMotion } from './BodyMotion';
import { GroundShadow } from './GroundShadow';

/** Farther than this nobody gets in a frame: he has been put there. */
const LEAP = 60;

/** Fighters and friends, as long as they are in the fight: each breathes, and has a shadow. */
export class LivingBodies {
  private readonly bodies = new Map<IGameSprite, LivingBody>();

  constructor(private readonly state: GameState) {}

  /** A blow has landed there, on its way to the right with 1. */
  strike(x: number, y: number, direct: number): void {
    for (const body of this.bodies.values()) body.strike(x, y, direct);
  }

  /** One frame on. */
  live(): void {
    const map = this.state.getMap();
    if (!map) return;
    const sprites = this.state.getGameSprites();
    for (const sprite of sprites) {
      if (!(sprite instanceof FighterMain || sprite instanceof Assister)) continue;
      let body = this.bodies.get(sprite);
      if (!body) {
        body = new LivingBody(sprite, this.state);
        this.bodies.set(sprite, body);
      }
      body.live();
    }
    for (const [sprite, body] of this.bodies) {
      if (sprites.includes(sprite)) continue;
      body.leave();
      this.bodies.delete(sprite);
    }
  }
}

/** A blow this far from somebody has met somebody else. */
const REACH = 60;

class LivingBody {
  private readonly motion: BodyMotion;
  private readonly shadow: GroundShadow;
  private x: number;
  private y: number;

  constructor(
    private readonly sprite: FighterMain | Assister,
    state: GameState,
  ) {
    this.motion = new BodyMotion(sprite.hashCode);
    this.shadow = new GroundShadow(state);
    this.x = sprite.x;
    this.y = sprite.y;
  }

  live(): void {
    const { sprite } = this;
    const [dx, dy] = [sprite.x - this.x, sprite.y - this.y];
    this.x = sprite.x;
    this.y = sprite.y;
    const leapt = Math.abs(dx) > LEAP || Math.abs(dy) > LEAP;
    if (sprite instanceof FighterMain) goOn(sprite);
    const action = sprite instanceof FighterMain ? sprite.actionState : FighterActionState.ATTACK_ING;
    const isHeld = GameCtrl.I.isHeld;
    this.motion.step({
      dx: leapt ? 0 : dx * sprite.direct,
      dy: leapt ? 0 : dy,
      inAir: sprite.isInAir,
      rests: action === FighterActionState.NORMAL && dx === 0,
      guards: action === FighterActionState.DEFENCE_ING,
      reels: action === FighterActionState.HURT_ING,
      trembles: isHeld && FighterActionState.isHurting(action),
    });
    const picture = bodyIn(sprite.getDisplay());
    picture?.img.bend(this.bend);
    this.shadow.follow(sprite, picture);
  }

  strike(x: number, y: number, direct: number): void {
    const { sprite } = this;
    const isHurt = sprite instanceof FighterMain && FighterActionState.isHurting(sprite.actionState);
    if (!isHurt || Math.abs(x - sprite.x) > REACH) return;
    this.motion.strike(y - sprite.y, direct * sprite.direct);
  }

  leave(): void {
    this.shadow.leave();
  }

  private readonly bend = (points: Float32Array): void => {
    this.motion.face(this.sprite.direct);
    this.motion.bend(points);
  };
}

/** The fight holds its clip on a frame; the pictures around it are there to be seen meanwhile. */
function goOn(fighter: FighterMain): void {
  const mc = fighter.getMC();
  if (!mc) return;
  const { innerClip: clip, currentFrameName: label } = mc;
  const played = clip.currFrame - clip.labelBegin(label);
  clip.foresee('body', aheadOf(label, mc.currentFrameCount - played));
}

/** The picture of the body itself, without trails and light. */
function bodyIn(display: Display | null): ZImage | null {
  if (!(display instanceof MivraClip)) return null;
  const form = display.getChildMovie('mc');
  const body = (form instanceof MivraClip ? form : display).getChildMovie('body');
  return body instanceof ZImage ? body : null;
}
