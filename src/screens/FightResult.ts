import { GameMode } from '../content/GameMode';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { LAN_PHASE, LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import { servHttp } from '../platform/servHttp';
import { DataGuide } from '../progress/DataGuide';
import { Arcade } from '../startup/Arcade';
import { ArcadeEnd } from './ArcadeEnd';
import { LossView } from './LossView';
import { RESULT } from './RESULT';
import { WinView } from './WinView';

/** The screen after a match. Shows how it ended for the player at this device, and asks how to go on. */
export class FightResult extends Scene {
  constructor(private readonly _resultFlag: number = RESULT.FAILOR) {
    super();
  }

  override onEnter(): void {
    UI.addBg(this);
    if (GameMode.isLan()) LanLine.I.type = LAN_PHASE.result;
    MatchLayer.StopFrame();
    const won = this._resultFlag !== RESULT.FAILOR;
    servHttp.visitResult(won);
    if (GameMode.isTeamMode() && DataGuide.isGuide) DataGuide.endHints();
    if (!won) {
      UtilSound.playFightMusic('continue_mp3');
      this.addChild(new LossView());
      return;
    }
    UtilSound.playFightMusic('winloop_mp3');
    const isOver = GameMode.isAcrade() && Arcade.passStage();
    this.addChild(isOver ? new ArcadeEnd() : new WinView());
  }

  override onExit(): void {
    MatchLayer.FinishRoom();
  }
}
