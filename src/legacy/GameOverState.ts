import { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import { Log } from '../engine/Log';
import { GameCtrl } from '../fight/GameCtrl';
import { GameData } from '../fight/GameData';
import { GameLogic } from '../fight/GameLogic';
import { GameRender, type renderFun } from '../fight/GameRender';
import { FighterLabel } from '../fighter/FighterLabel';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { Ress } from '../foundation/Ress';
import { SoundCtrl } from '../foundation/SoundCtrl';
import { UI } from '../foundation/UI';
import { digitTexture } from '../presentation/hud/Digits';
import { GameScene } from '../screens/GameScene';
import { bodyOf, standingHero } from '../screens/standingHero';
import { GameInputer, GameInputType } from './GameInputer';
import type { Istage } from './Istage';
import { MainGame } from './MainGame';

type Button = 'btn_yes' | 'btn_no' | 'btn_back';

/** Middle of the result clip, in its own pixels. Its bounds can't tell, because parts of it move beyond the edges. */
const MIDDLE = { x: 426, y: 320 };
const FEET_Y = 556;

/** Asks the loser for another match, or shows the score. Lies over the finished fight. */
export class GameOverState implements Istage {
  private readonly _ui: MivraClip;
  private readonly _map = new Bitmap();
  /** The gate posts at the edges of the result clip. */
  private readonly frame = new Bitmap(Ress.getTexture('gatePosts_png'));
  private _char: MivraClip | null = null;
  private _arrow: Bitmap | null = null;
  private _arrowSelected: Button | null = null;
  private _keyEnabled = true;
  private readonly step: renderFun = { _Fun: this.render, _This: this };

  constructor() {
    const movie = Ress.getRes('fightuiresult_json') as MovieData;
    this._ui = new MivraClip(['fightuiresult0_json'], movie, 'root').getChildMovie('result') as MivraClip;
    this._ui.gotoAndStop(1);
    this._ui.addFrameScript(this, [
      ...[49, this.frame50],
      ...[84, this.frame85],
      ...[123, this.frame124],
      ...[237, this.frame238],
    ]);
  }

  display(): Display {
    return this._ui;
  }
  build(): void {}
  afterBuild(): void {}

  showContinue(): void {
    this.put('fighuiresult_failor_bg_png');
    this._ui.gotoAndPlay('continue');
    this.addChar();
  }

  showGameOver(): void {
    this.put('fighuiresult_success_bg_png');
    this._ui.gotoAndPlay('gameover');
    SoundCtrl.I.BGM();
    this.addScore();
  }

  private get parts(): readonly Display[] {
    return [this._map, this._ui, this.frame];
  }

  private put(background: string): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    this._map.texture = Ress.getTexture(background);
    this._map.centerAnchor();
    this.frame.centerAnchor();
    this._ui.setScale(0.75);
    this._ui.anchorOffsetX = MIDDLE.x;
    this._ui.anchorOffsetY = MIDDLE.y;
    for (const part of this.parts) {
      part.position.set(x, y);
      GameScene.instance?.addChild(part);
    }
  }

  /** Shows the loser as a new clip, because the fighter's own was removed with the fight. */
  private addChar(): void {
    const loser = GameCtrl.I.gameRunData.continueLoser;
    this._char = standingHero(loser?.data?.id ?? '');
    if (!this._char) return;
    this._char.setScale(3);
    this._char.position.set(MIDDLE.x, FEET_Y);
    const body = this.body;
    if (body?.hasLabel(FighterLabel.LOSE)) {
      // Shows the last frame of the animation.
      body.gotoAndStop(FighterLabel.LOSE);
      body.gotoAndStop(body.endFrame + 1);
    }
    this._ui.addChild(this._char);
  }

  private get body(): MivraClip | null {
    return this._char && bodyOf(this._char);
  }

  /** Places the digits from right to left. */
  private addScore(): void {
    const digits = String(Math.max(0, Math.trunc(GameData.I.score) || 0));
    Log.info('score', digits);
    if (digits === '0') return;
    const row = new Bitmap();
    for (const [i, digit] of [...digits].reverse().entries()) {
      const picture = new Bitmap(digitTexture('txtmc_score', Number(digit)));
      picture.x = -10 * i;
      row.addChild(picture);
    }
    row.position.set(MIDDLE.x + 50, MIDDLE.y + 100);
    row.setScale(3);
    this._ui.addChild(row);
  }

  /** The clip stops here until the player has answered. */
  frame50(): void {
    this._ui.stop();
    this.arm('btn_yes', this.showContYes);
    this.arm('btn_no', this.showContNo);
    this.showContinueComplete();
  }
  frame85(): void {
    this._ui.stop();
    this.showContNoComplete();
  }
  frame124(): void {
    this._ui.stop();
    this.showContYesComplete();
  }
  frame238(): void {
    this._ui.stop();
    this.arm('btn_back', this.goBack);
    this.gameOverComplete();
  }

  private arm(name: Button, press: () => void): void {
    const button = this._ui.getChildMovie(name);
    if (!button) return;
    button.touchEnabled = true;
    button.events.addEventListener('touchBegin', press, this);
  }

  showContYes(): void {
    this._keyEnabled = false;
    this._arrow?.detach();
    this._ui.gotoAndPlay('continue_yes');
    this.body?.gotoAndPlay(FighterLabel.STAND);
  }
  showContNo(): void {
    this._arrow?.detach();
    this._ui.gotoAndPlay('continue_no');
  }
  showContYesComplete(): void {
    this.removeArrow();
    GameLogic.loseScoreByContinue();
    MainGame.I.goSelect();
  }
  showContNoComplete(): void {
    this._char?.detach();
    this.showGameOver();
  }
  showContinueComplete(): void {
    this.initArrow('btn_yes');
  }
  gameOverComplete(): void {
    this.initArrow('btn_back');
  }
  private goBack(): void {
    this.removeArrow();
    MainGame.I.goMenu();
  }

  initArrow(name: Button | null = null): void {
    this._arrow ??= UI.addPic(this._ui, 'arrow_png', 0, 0, true, 1.4);
    this._ui.addChild(this._arrow);
    if (name) this.setArrow(name);
    GameRender.add(this.step, this);
    GameInputer.focus();
    this._keyEnabled = true;
  }

  setArrow(name: Button): void {
    this._arrowSelected = name;
    const button = this._ui.getChildMovie(name);
    if (!button) return;
    this._arrow?.position.set(button.x - 110, button.y);
    SoundCtrl.I.sndSelect();
  }

  render(): void {
    // An answer can be given only once.
    if (!this._keyEnabled || !this._arrowSelected) return;
    const { MENU } = GameInputType;
    if (this._arrowSelected !== 'btn_back') {
      if (GameInputer.left(MENU, 1)) this.setArrow('btn_yes');
      if (GameInputer.right(MENU, 1)) this.setArrow('btn_no');
    }
    if (GameInputer.select(MENU, 1)) this.selectHandler();
  }

  selectHandler(): void {
    const selected = this._arrowSelected;
    if (!selected) return;
    this._arrowSelected = null;
    if (selected === 'btn_yes') this.showContYes();
    else if (selected === 'btn_no') this.showContNo();
    else this.goBack();
    SoundCtrl.I.sndConfrim();
  }

  /** Removes this screen, but not the fight under it. */
  removeArrow(): void {
    this._keyEnabled = false;
    GameRender.remove(this.step, this);
    for (const part of this.parts) part.detach();
  }

  destory(back: (() => void) | null = null): void {
    this.removeArrow();
    this._char?.detach();
    this._char = null;
    GameCtrl.I.gameRunData.continueLoser = null;
    back?.();
  }
}
