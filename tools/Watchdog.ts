import { GameConfig } from '../src/content/GameConfig';
import { GameCtrl } from '../src/fight/GameCtrl';
import { FighterActionState } from '../src/fighter/FighterActionState';
import type { FighterMain } from '../src/fighter/FighterMain';

interface Check {
  readonly fault: string;
  /** The longest time for which the fault is allowed, in frames. */
  readonly maxFrames: number;
  isTrue(fighter: FighterMain): boolean;
}

/** Frames for which a state may outlast the move that sets it. */
const GRACE_FRAMES = 3;

const CHECKS: readonly Check[] = [
  // The longest super moves take fourteen seconds.
  { fault: 'Busy for too long', maxFrames: 20 * 30, isTrue: isBusy },
  {
    fault: "Free, but can't be hit",
    // After escaping from a combo, a fighter can't be hit for a short time, which is longer in slow motion.
    maxFrames: 2 * GameConfig.ESCAPE_GAP_FRAME,
    isTrue: (fighter) => isFree(fighter) && !fighter.isAllowBeHit,
  },
  {
    fault: 'Free, but has no body box',
    maxFrames: GRACE_FRAMES,
    isTrue: (fighter) => isFree(fighter) && !fighter.getBodyArea(),
  },
  {
    fault: 'Free, but invisible',
    maxFrames: GRACE_FRAMES,
    isTrue: (fighter) => isFree(fighter) && !isShown(fighter),
  },
  {
    fault: 'Free, but walks through others',
    maxFrames: GRACE_FRAMES,
    isTrue: (fighter) => isFree(fighter) && fighter.isCross,
  },
  { fault: 'Alive without health', maxFrames: GRACE_FRAMES, isTrue: ({ isAlive, hp }) => isAlive && hp <= 0 },
  {
    fault: 'Still slow after a slow motion',
    maxFrames: GRACE_FRAMES,
    isTrue: (fighter) => !isSlowMotion() && paceOf(fighter) < 0.99,
  },
  // The longest slow motion takes five seconds.
  { fault: 'The slow motion does not end', maxFrames: 7 * 30, isTrue: isSlowMotion },
];

/**
 * Frames after which a busy fighter counts as frozen if the clip has not moved. Some super moves carry the fighter
 * through the air on one frame for nearly as long.
 */
const FROZEN_FRAMES = 4 * 30;

/** Watches one side of a fight, and throws an error when its fighter is in a wrong state for too long. */
export class Watchdog {
  private readonly counts = CHECKS.map(() => 0);
  private stillFrames = 0;
  private lastFrame = -1;

  /** Call it after every frame. */
  check(fighter: FighterMain): void {
    const { isHeld, gameRunData } = GameCtrl.I;
    if (isHeld) return;
    const isRoundOn = gameRunData.isTimeRuning;
    CHECKS.forEach(({ fault, maxFrames, isTrue }, i) => {
      this.counts[i] = isRoundOn && isTrue(fighter) ? this.counts[i] + 1 : 0;
      if (this.counts[i] > maxFrames) throw new Error(`${fault}: ${describe(fighter)}`);
    });
    const frame = fighter.getMC()?.innerClip.getCurrFrame() ?? -1;
    this.stillFrames = isRoundOn && isBusy(fighter) && frame === this.lastFrame ? this.stillFrames + 1 : 0;
    this.lastFrame = frame;
    if (this.stillFrames > FROZEN_FRAMES) throw new Error(`Frozen: ${describe(fighter)}`);
  }
}

const isHurt = ({ actionState }: FighterMain): boolean => FighterActionState.isHurting(actionState);

/** True if the fighter can neither walk nor guard, and is not being hurt. */
function isBusy(fighter: FighterMain): boolean {
  const { moveLeft, isDefensing } = fighter.getCtrler().getMcCtrl().getAction();
  return !isHurt(fighter) && !isDefensing && (fighter.isInAir || moveLeft === null);
}

/** True if the player can steer the fighter, on the ground or in the air. */
function isFree(fighter: FighterMain): boolean {
  const { moveLeft, airMove } = fighter.getCtrler().getMcCtrl().getAction();
  return !isHurt(fighter) && (fighter.isInAir ? airMove : moveLeft !== null);
}

function isShown(fighter: FighterMain): boolean {
  const clips = [fighter.mc, fighter.getMC()?.innerClip];
  return clips.every((clip) => clip?.visible && clip.alpha > 0 && clip.parent);
}

function isSlowMotion(): boolean {
  return GameConfig.SPEED_PLUS < GameConfig.SPEED_PLUS_DEFAULT;
}

/** Returns how far the fighter gets when it moves by one pixel: less in slow motion. */
function paceOf(fighter: FighterMain): number {
  const { x } = fighter;
  fighter.move(1);
  const pace = fighter.x - x;
  fighter.x = x;
  return pace;
}

function describe(fighter: FighterMain): string {
  const { innerClip, currentFrameName } = fighter.getMC() ?? {};
  const place = `${Math.round(fighter.x)}/${Math.round(fighter.y)}`;
  return `${fighter.clipName} in ${currentFrameName} ${innerClip?.getCurrFrame()}, state ${fighter.actionState}, at ${place}`;
}
