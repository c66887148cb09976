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

/** Frames of a fight in which nearly everything has happened once, its end too. */
const LENGTH = 1500;
/** Milliseconds that it takes from each frame of the display. */
const SHARE = 20;

/**
 * The fight that is about to begin, played in haste behind a closed curtain, as long as it is on the stage. Nobody hears
 * it, and nothing of it counts. A browser learns code by running it: after this the first blows are as quick as all others.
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
    // Its frames are not those of the display.
    GameRender.destory();
    Clock.onFrame(this.goOn, this);
  }

  protected override onRemoved(): void {
    Clock.offFrame(this.goOn, this);
    this.state?.destory();
    GameData.I.score = this.score;
  }

  private goOn(): void {
    const [{ soundflag }, { quiet }] = [UtilSound, Log];
    UtilSound.soundflag = false;
    Log.quiet = true;
    const end = performance.now() + SHARE;
    while (this.frames++ < LENGTH && performance.now() < end) GameRender.render();
    UtilSound.soundflag = soundflag;
    Log.quiet = quiet;
  }

  computerController(_side: number, fighter: FighterMain): FighterAICtrl {
    return new FighterAICtrl(10, fighter);
  }
  /** Whoever is there to be trained on only stands. */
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
