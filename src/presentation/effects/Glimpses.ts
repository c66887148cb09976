import { HitType } from '../../content/HitType';
import { FighterLabel, GLIMPSE, GLIMPSES, type Glimpse } from '../../fighter/FighterLabel';
import type { FighterMain } from '../../fighter/FighterMain';

/** What meets somebody below this line folds him, in stage pixels. */
const BELLY = -37;
/** Frames for which one sees where a blow has met him; who is held for longer writhes. */
const STRUCK = 14;

/** What is seen of a fighter in the middle of another move: how a blow has met him, and that he turns on his heel. */
export class Glimpses {
  /** Where the last blow has met him, when it is not seen as usual. */
  private struck: Glimpse | null = null;
  private blows = 0;

  get isAloft(): boolean {
    return this.struck === 'aloft';
  }

  /** A blow has met him so high above his feet, from behind with 1. Answers whether it was a heavy one. */
  strike(fighter: FighterMain, height: number, way: number): boolean {
    const hit = fighter.hurtHit;
    const isHeavy = !!hit && (hit.knocksAway || HitType.isHeavy(hit.hitType));
    // Of two blows that follow each other, the second is seen otherwise.
    const folds = height > BELLY !== this.blows++ % 2 > 0;
    if (way > 0) this.struck = 'behind';
    else if (fighter.isInAir) this.struck = 'aloft';
    else if (isHeavy) this.struck = 'thrown';
    else this.struck = folds ? 'low' : null;
    this.show(fighter, false);
    return isHeavy;
  }

  show(fighter: FighterMain, isTurning: boolean): void {
    const mc = fighter.getMC();
    if (!mc) return;
    if (mc.currentFrameName !== FighterLabel.HURT) this.struck = null;
    const struck = mc.currentFrameCount < STRUCK ? this.struck : null;
    const glimpse = isTurning && hasTime(fighter) ? 'turning' : struck;
    if (glimpse) mc.innerClip.borrow('body', GLIMPSE, GLIMPSES.indexOf(glimpse));
  }
}

/** Who only stands or walks. */
export function hasTime(fighter: FighterMain): boolean {
  const label = fighter.getMC()?.currentFrameName;
  return label === FighterLabel.STAND || label === FighterLabel.WALK;
}
