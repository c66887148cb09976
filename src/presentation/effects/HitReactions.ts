import { HitType } from '../../content/HitType';
import { BRIEF_POSES, BRIEF_POSES_LABEL, type BriefPose, FighterLabel } from '../../fighter/FighterLabel';
import type { FighterMain } from '../../fighter/FighterMain';

/** Hits below this y bend the body forwards. In stage pixels from the feet. */
const BELLY_Y = -37;
/** Frames for which the picture of the hit is shown. A longer stun goes on with the usual pictures. */
const REACTION_FRAMES = 14;

/** Replaces the picture of the body for a few frames, to show where a hit landed or that the fighter turns. */
export class HitReactions {
  /** The picture for the last hit, or null for the usual one. */
  private struck: BriefPose | null = null;
  private hits = 0;

  /** True while the body shows the picture of a fighter who was hit in the air. */
  get isAloft(): boolean {
    return this.struck === 'aloft';
  }

  /**
   * Chooses and shows the picture for a hit on `fighter`. `height` is the y of the hit from the feet, `way` is 1 for a
   * hit from behind. Returns whether the hit was heavy.
   */
  reactToHit(fighter: FighterMain, height: number, way: number): boolean {
    const hit = fighter.hurtHit;
    const isHeavy = !!hit && (hit.knocksAway || HitType.isHeavy(hit.hitType));
    // Every second hit shows the other picture, so that hits in a row look different.
    const folds = height > BELLY_Y !== this.hits++ % 2 > 0;
    if (way > 0) this.struck = 'behind';
    else if (fighter.isInAir) this.struck = 'aloft';
    else if (isHeavy) this.struck = 'thrown';
    else this.struck = folds ? 'low' : null;
    this.show(fighter, false);
    return isHeavy;
  }

  /** Shows the picture of the last hit, or of a turn, on this frame. Call it on every frame. */
  show(fighter: FighterMain, isTurning: boolean): void {
    const mc = fighter.getMC();
    if (!mc) return;
    if (mc.currentFrameName !== FighterLabel.HURT) this.struck = null;
    const struck = mc.currentFrameCount < REACTION_FRAMES ? this.struck : null;
    const pose = isTurning && isIdle(fighter) ? 'turning' : struck;
    if (pose) mc.innerClip.borrow('body', BRIEF_POSES_LABEL, BRIEF_POSES.indexOf(pose));
  }
}

/** True while the fighter only stands or walks. */
export function isIdle(fighter: FighterMain): boolean {
  const label = fighter.getMC()?.currentFrameName;
  return label === FighterLabel.STAND || label === FighterLabel.WALK;
}
