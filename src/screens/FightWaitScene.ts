import { Clock } from '../engine/Clock';
import type { Display } from '../engine/Display';
import { FightSetup } from '../fight/FightSetup';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { MatchLayer } from '../netplay/MatchLayer';
import { sayGoodbye } from '../netplay/screenHooks';
import { GameScene } from './GameScene';
import { openScene } from './openScene';
import { LAMPLIGHT, NIGHT } from './style';

/** Frames between two checks whether the other player is ready, and the number of checks before giving up. */
const [CHECK_FRAMES, MAX_CHECKS] = [10, 30];

/** Waits until the other player has loaded the fight, too. The fighters of the loading screen stay visible. */
export class FightWaitScene extends Scene {
  private waited = 0;

  /** `shown` are the displays that stay from the screen before. */
  constructor(private readonly shown: readonly Display[]) {
    super();
  }

  override get groups(): readonly string[] {
    return FightSetup.groups(false);
  }

  override onEnter(): void {
    UI.addBg(this);
    for (const each of this.shown) this.addChild(each);
    const says = UI.addText(
      this,
      '等待对方进场...',
      UI.WINSIZE_W / 2,
      UI.WINSIZE_H - 50,
      false,
      24,
      LAMPLIGHT,
    );
    says.outline(NIGHT, 5).centerAnchor();
    MatchLayer.tellLoaded();
    Clock.onFrame(this.look, this);
  }

  override onExit(): void {
    Clock.offFrame(this.look, this);
  }

  private look(): void {
    if (MatchLayer.isWaiting || ++this.waited % CHECK_FRAMES > 0) return;
    if (MatchLayer.PVP_RES_OK) openScene(new GameScene());
    else if (this.waited > CHECK_FRAMES * MAX_CHECKS) this.giveUp();
  }

  /** Leaves the room, which tells the other player that there will be no fight. */
  private giveUp(): void {
    Clock.offFrame(this.look, this);
    MatchLayer.FinishRoom();
    sayGoodbye('对方没有进场，即将回到主页');
  }
}
