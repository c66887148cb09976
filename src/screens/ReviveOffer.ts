import { GameMode } from '../content/GameMode';
import { GameCtrl } from '../fight/GameCtrl';
import { GameRender } from '../fight/GameRender';
import type { FighterMain } from '../fighter/FighterMain';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { sdk } from '../platform/sdk';
import { sdkConfig } from '../platform/sdkConfig';
import { LAMPLIGHT } from './style';

/** Milliseconds until the fight stops, so that the fighter can fall first. */
const STOP_DELAY_MS = 1000;
const REVIVED_HEALTH = 1000;

/** On one platform, a player whose fighter falls in the arcade can watch an advert to revive the fighter. */
export class ReviveOffer extends Scene {
  constructor(
    private readonly fallen: FighterMain,
    private readonly giveUp: () => void,
  ) {
    super();
  }

  static isFor(fighter: FighterMain): boolean {
    return sdkConfig.channel === 'tt' && GameMode.isAcrade() && fighter.getteam()?.id === 1;
  }

  override onEnter(): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    const shade = UI.addPic(this, 'mask_bg_png', x, y, true);
    shade.scale.set(30, 10 * (UI.WINSIZE_H / 400));
    // Covers the pause button: the end of a pause would let the fight go on without an answer.
    shade.touchEnabled = true;
    const end = () => {
      this.close();
      this.giveUp();
    };
    UI.addBtn(this, 'btn_greensdt_png', x, y - 50, true, end);
    UI.addBtn(this, 'btn_greensdt_png', x, y + 50, true, () => sdk.callVideo(() => this.revive()));
    UI.addText(this, '放  弃', x, y - 50, true, 25, LAMPLIGHT);
    UI.addText(this, '复  活', x + 20, y + 50, true, 25, LAMPLIGHT);
    UI.addPic(this, 'icon_ad_png', x - 40, y + 50, true, 0.7);
    this.after(STOP_DELAY_MS, () => {
      GameRender.isRender = false;
    });
  }

  override onExit(): void {
    GameRender.isRender = true;
  }

  private revive(): void {
    if (!this.isOnStage) return;
    this.close();
    this.fallen.relive();
    this.fallen.addHp(REVIVED_HEALTH);
    GameCtrl.I.gameRunData.reviveAddTime();
  }

  private close(): void {
    SceneManager.Instance.popSelfScene(this);
  }
}
