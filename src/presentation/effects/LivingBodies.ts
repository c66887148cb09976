import { Assister } from '../../assist/Assister';
import { clamp } from '../../engine/clamp';
import type { Display } from '../../engine/Display';
import { GameCtrl } from '../../fight/GameCtrl';
import type { GameState } from '../../fight/GameState';
import { FighterActionState } from '../../fighter/FighterActionState';
import { FighterLabel } from '../../fighter/FighterLabel';
import { FighterMain } from '../../fighter/FighterMain';
import { fightWorld } from '../../fighter/FightWorld';
import type { IGameSprite } from '../../fighter/IGameSprite';
import { MivraClip } from '../../foundation/MivraClip';
import { ZImage } from '../../foundation/ZImage';
import { BodyMotion } from './BodyMotion';
import { Bundle } from './Bundle';
import { GroundShadow } from './GroundShadow';
import { HitReactions, isIdle } from './HitReactions';
import { awePictureAt, framesAhead, idlePictureAt } from './idlePictures';

/** A sprite that moves farther in one frame was placed there. Its body does not react to such a jump. */
const MAX_STEP_PX = 60;

/** Animates the bodies of the fighters and assists in the fight, and gives each a shadow. */
export class LivingBodies {
  private readonly bodies = new Map<IGameSprite, LivingBody>();
  /** The sprite whose super move, transformation or dodge holds the fight. */
  private caster: IGameSprite | null = null;

  constructor(private readonly state: GameState) {}

  /** Tells the bodies near this place that a hit has landed. `direct` is 1 for a hit to the right. */
  reactToHit(x: number, y: number, direct: number): void {
    for (const body of this.bodies.values()) body.reactToHit(x, y, direct);
  }

  /** Makes all other fighters look up at the caster, until it is called with null. */
  watch(caster: IGameSprite | null): void {
    this.caster = caster;
  }

  /** Moves all bodies on by one frame. */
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
      body.live(this.caster !== null && this.caster !== sprite);
      // The close-ups after a round would move the mark behind the health bars.
      body.mark(this.caster === sprite || fightWorld().isRoundEnding);
    }
    for (const [sprite, body] of this.bodies) {
      if (sprites.includes(sprite)) continue;
      body.leave();
      this.bodies.delete(sprite);
    }
  }
}

/** A hit that is farther away from a fighter has landed on another fighter. */
const MAX_HIT_DISTANCE_PX = 60;

/**
 * Gap between the head and the mark of this device's player, and the highest and lowest y of the mark. Without a limit,
 * flags and poles above the head would push the mark too high.
 */
const [MARK_GAP, HIGHEST_MARK_Y, LOWEST_MARK_Y] = [7, -98, -75];
/** Frames in which the mark covers most of its way. It moves slowly, so that it does not jump with every picture. */
const MARK_EASE_FRAMES = 12;

class LivingBody {
  private readonly reactions = new HitReactions();
  private readonly motion: BodyMotion;
  private readonly shadow: GroundShadow;
  private readonly bundle = new Bundle();
  private x: number;
  private y: number;
  /** Frames since another sprite began to hold the fight, or 0. */
  private watched = 0;

  constructor(
    private readonly sprite: FighterMain | Assister,
    state: GameState,
  ) {
    this.motion = new BodyMotion(sprite.hashCode);
    this.shadow = new GroundShadow(state);
    this.x = sprite.x;
    this.y = sprite.y;
  }

  live(watches: boolean): void {
    const { sprite } = this;
    const [dx, dy] = [sprite.x - this.x, sprite.y - this.y];
    this.x = sprite.x;
    this.y = sprite.y;
    const leapt = Math.abs(dx) > MAX_STEP_PX || Math.abs(dy) > MAX_STEP_PX;
    this.watched = watches ? this.watched + 1 : 0;
    if (sprite instanceof FighterMain) animateHeldClip(sprite, this.watched);
    const action = sprite instanceof FighterMain ? sprite.actionState : FighterActionState.ATTACK_ING;
    const isHeld = GameCtrl.I.isHeld;
    this.motion.step({
      dx: leapt ? 0 : dx * sprite.direct,
      dy: leapt ? 0 : dy,
      inAir: sprite.isInAir,
      rests: action === FighterActionState.NORMAL && dx === 0,
      guards: action === FighterActionState.DEFENCE_ING,
      reels: action === FighterActionState.HURT_ING && !this.reactions.isAloft,
      trembles: isHeld && FighterActionState.isHurting(action),
    });
    if (sprite instanceof FighterMain) {
      this.reactions.show(sprite, this.motion.isTurning);
      this.bundle.follow(sprite);
    }
    const picture = bodyIn(sprite.getDisplay());
    picture?.img.bend(this.bend, sprite instanceof Assister);
    this.shadow.follow(sprite, picture);
  }

  reactToHit(x: number, y: number, direct: number): void {
    const { sprite } = this;
    if (!(sprite instanceof FighterMain) || !FighterActionState.isHurting(sprite.actionState)) return;
    if (Math.abs(x - sprite.x) > MAX_HIT_DISTANCE_PX) return;
    this.bundle.reactToHit();
    const [height, way] = [y - sprite.y, direct * sprite.direct];
    this.motion.reactToHit(height, way, this.reactions.reactToHit(sprite, height, way));
  }

  /** Keeps the mark of this device's player above the fighter's head, or hides it. */
  mark(isHidden: boolean): void {
    const { sprite } = this;
    const display = sprite.getDisplay();
    const mark = display instanceof MivraClip && display._point;
    if (!mark) return;
    mark.visible = !isHidden;
    const picture = bodyIn(display);
    if (picture && sprite instanceof FighterMain && sprite.getMC()?.currentFrameName === FighterLabel.STAND)
      mark.y +=
        (clamp(picture.y + picture.img.y - MARK_GAP, HIGHEST_MARK_Y, LOWEST_MARK_Y) - mark.y) /
        MARK_EASE_FRAMES;
  }

  leave(): void {
    this.shadow.leave();
    this.bundle.leave();
  }

  private readonly bend = (points: Float32Array): void => {
    const { sprite } = this;
    this.motion.face(sprite.direct, sprite instanceof FighterMain && isIdle(sprite));
    this.motion.bend(points);
  };
}

/** Returns a value from 0 to 1. It differs clearly between two fighters that were created one after the other. */
const temperOf = ({ hashCode }: FighterMain): number => (hashCode * 0.618) % 1;

const AT_EASE: readonly string[] = [FighterLabel.STAND, FighterLabel.WALK];

/** Keeps the body moving while the rules hold the clip on one frame or repeat a few. */
function animateHeldClip(fighter: FighterMain, watched: number): void {
  const mc = fighter.getMC();
  if (!mc) return;
  const { innerClip: clip, currentFrameName: label, currentFrameCount: count } = mc;
  if (watched > 0 && AT_EASE.includes(label)) clip.foreseeBeyond('body', awePictureAt(watched));
  else if (label === FighterLabel.STAND) clip.foreseeBeyond('body', idlePictureAt(count, temperOf(fighter)));
  else clip.foresee('body', framesAhead(label, count - (clip.currFrame - clip.labelBegin(label))));
}

/** Returns the picture of the body itself, without trails and glow. */
function bodyIn(display: Display | null): ZImage | null {
  if (!(display instanceof MivraClip)) return null;
  const form = display.getChildMovie('mc');
  const body = (form instanceof MivraClip ? form : display).getChildMovie('body');
  return body instanceof ZImage ? body : null;
}
