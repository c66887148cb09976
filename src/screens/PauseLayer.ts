import { btn_actionCtrl } from '../control/btn_actionCtrl';
import { PlayerCtrl } from '../control/PlayerCtrl';
import type { Bitmap } from '../engine/Bitmap';
import { Display } from '../engine/Display';
import { Tween } from '../engine/Tween';
import { GameCtrl } from '../fight/GameCtrl';
import { GameRender } from '../fight/GameRender';
import { Ress } from '../foundation/Ress';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { INSERT_POS, sdk } from '../platform/sdk';
import { servHttp } from '../platform/servHttp';
import { backSign } from './backSign';
import type { GameScene } from './GameScene';
import { Overlay } from './Overlay';
import { sink } from './sink';
import { ZOOM } from './style';

const QUIT = 0;
const MOVE_LIST = 1;
const RESUME = 2;
const ENTRIES = [QUIT, MOVE_LIST, RESUME];
/** The y of the first entry. */
const FIRST_ENTRY_Y = 30;

/** The pause menu. The first tap selects an entry, the second one confirms it. */
export class PauseLayer extends Overlay {
  private pauseFun = RESUME;
  private moveList = false;
  private readonly moveCont = new Display();
  private pausePic: Bitmap[] = [];
  private light!: Bitmap;
  private arrow!: Bitmap;
  private line!: Bitmap;
  private desc!: Bitmap;

  constructor(private readonly fight: GameScene) {
    super(fight);
  }

  override onEnter(): void {
    btn_actionCtrl.gameButton(false);
    GameRender.isRender = false;
    super.onEnter();
    this.buildMoveList();
    sdk.hideBanner();
    this.after(sdk.insertShowDelay, () => sdk.showInsert(INSERT_POS.PAUSE));
  }

  protected override build(): Display {
    const x = (UI.WINSIZE_W - 640) / 2 + 80;
    const menu = new Display();
    UI.addPic(menu, 'pauseRope_png', x, FIRST_ENTRY_Y - 150 * ZOOM, false, ZOOM);
    this.light = UI.addPic(menu, 'pauseLight_png', 0, 0, true, ZOOM);
    this.pausePic = ENTRIES.map((entry) => {
      const tap = () => this.tap(entry);
      return sink(UI.addBtnTouch(menu, `pause${entry}_png`, x, FIRST_ENTRY_Y + 70 * entry, false, tap, ZOOM));
    });
    this.arrow = UI.addPic(menu, 'arrow_png', x - 30, 0, false, ZOOM);
    this.line = UI.addPic(menu, 'line_png', x, 0);
    this.desc = UI.addPic(menu, 'pauseTxt0_png', x, 0, false, ZOOM);
    this.changeLine();
    return this.addChild(menu);
  }

  private buildMoveList(): void {
    const list = UI.addPic(this.moveCont, 'movelist_png', 0, 0);
    backSign(this.moveCont, list.width / 2, list.height - 60, () => this.choiceFun());
    this.moveCont.anchorOffsetX = list.width / 2;
    this.moveCont.anchorOffsetY = list.height / 2;
    this.moveCont.setScale(ZOOM);
    this.moveCont.position.set(UI.WINSIZE_W / 2, UI.WINSIZE_H / 2);
    this.moveCont.visible = false;
    this.addChild(this.moveCont);
  }

  private tap(entry: number): void {
    if (entry === this.pauseFun) this.choiceFun();
    this.pauseFun = entry;
    if (this.isOnStage) this.changeLine();
  }

  private changeLine(): void {
    const entry = this.pausePic[this.pauseFun];
    for (const [i, lamp] of this.pausePic.entries())
      lamp.texture = Ress.getTexture(lamp === entry ? `pause${i}_lit_png` : `pause${i}_png`);
    this.light.position.set(entry.x + (entry.width * ZOOM) / 2, entry.y + (entry.height * ZOOM) / 2);
    this.arrow.y = entry.y;
    this.line.y = entry.y + 35;
    this.line.scaleX = 0.5;
    if (this.line.width > 0) {
      const scale = (entry.width * ZOOM) / this.line.width;
      Tween.get(this.line.scale).to({ x: scale }, 300);
    }
    this.desc.texture = Ress.getTexture(`pauseTxt${this.pauseFun}_png`);
    this.desc.anchorOffsetX = this.desc.width;
    this.desc.position.set(entry.x + 0.8 * entry.width, entry.y + 43);
  }

  private choiceFun(): void {
    if (this.moveList || this.pauseFun === MOVE_LIST) {
      this.moveList = !this.moveList;
      this.moveCont.visible = this.moveList;
      for (const entry of this.pausePic) entry.touchEnabled = !this.moveList;
    } else if (this.pauseFun === RESUME) {
      btn_actionCtrl.gameButton(true);
      for (const { owerKeyBoardMode: player } of GameCtrl.I.currentFighters())
        if (player instanceof PlayerCtrl) player.forgetTaps();
      SceneManager.Instance.popSelfScene(this);
      GameRender.isRender = true;
      sdk.showBanner();
    } else {
      SceneManager.Instance.popSelfScene(this);
      this.fight.endFight();
      servHttp.visit('N_HOMING');
      this.fight.leave();
    }
  }
}
