import { GameMode } from '../content/GameMode';
import { _heroSays } from '../content/heroSays';
import type { Bitmap } from '../engine/Bitmap';
import { Display } from '../engine/Display';
import { Tween } from '../engine/Tween';
import { FightSetup } from '../fight/FightSetup';
import { Ress } from '../foundation/Ress';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { sdk } from '../platform/sdk';
import { servHttp } from '../platform/servHttp';
import { Arcade } from '../startup/Arcade';
import { askOther, partFromOther } from './afterFight';
import { FightloadScene } from './FightloadScene';
import { RETURN } from './hearDevice';
import { LaneLamps } from './LaneLamps';
import { openScene } from './openScene';
import { ownSide } from './ownSide';
import { SelectHero } from './SelectHero';
import { sink } from './sink';

/** Pixels by which the lanterns of a team's other two fighters move out from behind the first one, and then back. */
const [OUT_PX, BACK_PX] = [210, 60];
/** Milliseconds until the question, after a single fight and after a team fight. */
const [ASK_MS, ASK_TEAM_MS] = [1000, 2050];

/** The screen after a victory. Shows the winner's picture and words, and asks for another fight. */
export class WinView extends Scene {
  private yesOrNo = 1;
  private readonly front = new Display();

  override onEnter(): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    const isTeam = GameMode.isTeamMode();
    const [first, ...others] = FightSetup.fighters(ownSide(), isTeam);
    UI.addPic(this, 'background_png', x, y, true, 16);
    UI.addPic(this, 'successBg_png', x, y, true);
    this.addChild(new LaneLamps());
    this.addChild(this.front);
    const lantern = this.addLantern(this.front, first, y, 2);
    Tween.get(lantern).to({ scaleX: 1, scaleY: 1, y: y + 20 }, 500);
    this.after(500, () => this.showTitle(others));
    this.after(isTeam ? ASK_TEAM_MS : ASK_MS, () => this.ask(first));
  }

  /** Adds a lantern with the picture of a fighter. */
  private addLantern(node: Display, id: string, y: number, scale: number): Display {
    const lantern = new Display();
    for (const picture of ['heroPaper', `${id}_w`, 'heroBox'])
      UI.addPic(lantern, `${picture}_png`, 0, 0, true);
    lantern.position.set(UI.WINSIZE_W / 2, y);
    lantern.setScale(scale);
    return node.addChild(lantern);
  }

  private showTitle(others: readonly string[]): void {
    const title = UI.addPic(this, 'winner_png', UI.WINSIZE_W / 2, UI.WINSIZE_H / 2, true, 1.5);
    Tween.get(title).to({ scaleX: 1, scaleY: 1, y: 44 }, 500);
    for (const [i, id] of others.entries()) {
      const lantern = this.addLantern(this, id, UI.WINSIZE_H / 2 + 20, 0.9);
      const way = i === 0 ? -1 : 1;
      const { x } = lantern;
      Tween.get(lantern)
        .wait(500)
        .to({ x: x + way * OUT_PX }, 500)
        .wait(50)
        .to({ x: x + way * (OUT_PX - BACK_PX) }, 500);
    }
    this.addChild(this.front);
    this.addChild(title);
  }

  private ask(id: string): void {
    this.speak(id);
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H];
    const answer = (picture: string, at: number, value: number): Bitmap => {
      const button = sink(UI.addBtnTouch(this, picture, at, y, true, () => this.answer(value, buttons)));
      Tween.get(button).to({ y: y - 35 }, 200);
      return button;
    };
    const buttons = [answer('exit2_png', x + 250, 0), answer('continue1_png', x, 1)];
    buttons[0].name = RETURN;
    servHttp.visit('video_times');
    sdk.callVideo();
  }

  private speak(id: string): void {
    const bubble = new Display();
    const paper = UI.addPic(bubble, 'infoBubble_png', 0, 0);
    paper.anchorOffsetX = paper.width / 2;
    paper.anchorOffsetY = paper.height;
    const quotes = _heroSays[id] ?? [];
    const words = UI.addText(
      bubble,
      quotes[Math.floor(Math.random() * quotes.length)] ?? '',
      0,
      -65,
      false,
      15,
    );
    words.wrapWidth = 330;
    words.textAlign = 'center';
    words.centerAnchor();
    bubble.position.set(UI.WINSIZE_W / 2, UI.WINSIZE_H / 2 - 65);
    bubble.setScale(0);
    Tween.get(this.addChild(bubble)).to({ scaleX: 1, scaleY: 1 }, 200);
  }

  /** The first tap selects an answer, the second one confirms it. */
  private answer(value: number, [exit, again]: readonly Bitmap[]): void {
    if (value === this.yesOrNo) {
      if (value === 1) this.playOn();
      else partFromOther();
      return;
    }
    this.yesOrNo = value;
    again.texture = Ress.getTexture(value === 1 ? 'continue1_png' : 'continue2_png');
    exit.texture = Ress.getTexture(value === 1 ? 'exit2_png' : 'exit1_png');
  }

  private playOn(): void {
    if (askOther(this)) return;
    if (!GameMode.isAcrade()) {
      openScene(new SelectHero(1));
      return;
    }
    Arcade.meetOpponents();
    Arcade.goToStage();
    openScene(new FightloadScene());
  }
}
