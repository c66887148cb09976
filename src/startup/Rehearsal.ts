import { FighterAICtrl } from '../control/FighterAICtrl';
import { FighterKeyCtrl_pack } from '../control/FighterKeyCtrl_pack';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { Log } from '../engine/Log';
import type { FightHost } from '../fight/FightHost';
import { GameCtrl } from '../fight/GameCtrl';
import { GameData } from '../fight/GameData';
import { GameRender } from '../fight/GameRender';
import type { GameState } from '../fight/GameState';
import type { FighterMain } from '../fighter/FighterMain';
import { UtilSound } from '../foundation/UtilSound';
import { fightViews } from '../presentation/fightViews';
import { openFight } from './openFight';

/** Frames that are played. By then nearly everything has happened once, the end of a fight included. */
const REHEARSAL_FRAMES = 1500;
/** Milliseconds of each display frame that the rehearsal uses. */
const FRAME_BUDGET_MS = 20;

/**
 * Plays the next fight at high speed behind the closed curtain, so that the browser has compiled the code before the
 * first hits land. It is silent, changes no score, and runs as long as it is on the stage.
 */
export class Rehearsal extends Display implements FightHost {
  readonly views = fightViews;
  readonly seed = 0;
  readonly isEve = true;
  private readonly score = GameData.I.score;
  private state: GameState | null = null;
  private frames = 0;

  protected override onAdded(): void {
    this.state = openFight(this, (state) => this.addChild(state));
    GameCtrl.I.skip();
    // The frames run in `runFrames`, not with the display.
    GameRender.destory();
    Clock.onFrame(this.runFrames, this);
  }

  protected override onRemoved(): void {
    Clock.offFrame(this.runFrames, this);
    this.state?.destory();
    this.state = null;
    // The renderer keeps the shapes of the loading screen for minutes, and with them all that is still attached to it.
    this.removeChildren();
    GameData.I.score = this.score;
  }

  private runFrames(): void {
    const [{ soundflag }, { quiet }] = [UtilSound, Log];
    UtilSound.soundflag = false;
    Log.quiet = true;
    const end = performance.now() + FRAME_BUDGET_MS;
    while (this.frames++ < REHEARSAL_FRAMES && performance.now() < end) GameRender.render();
    UtilSound.soundflag = soundflag;
    Log.quiet = quiet;
  }

  computerController(_side: number, fighter: FighterMain): FighterAICtrl {
    return new FighterAICtrl(10, fighter);
  }
  /** For a side that the computer doesn't play, such as the opponent in training. It only stands. */
  playerController(): FighterKeyCtrl_pack {
    return new FighterKeyCtrl_pack({ id: '', isLocal: false, send: null });
  }
  isLocalSide(): boolean {
    return false;
  }
  clearButtons(): void {}
  lineLost(): void {}
  showResult(): void {}
}
