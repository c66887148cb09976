import { GameMode } from '../content/GameMode';
import type { Bitmap } from '../engine/Bitmap';
import { Tween } from '../engine/Tween';
import { FightSetup } from '../fight/FightSetup';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { Ress } from '../foundation/Ress';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { sdk } from '../platform/sdk';
import { servHttp } from '../platform/servHttp';
import { askOther, partFromOther } from './afterFight';
import { goHome } from './goHome';
import { RETURN } from './hearDevice';
import { LaneLamps } from './LaneLamps';
import { openScene } from './openScene';
import { ownSide } from './ownSide';
import { SelectHero } from './SelectHero';
import { standingHero } from './standingHero';
import { ZOOM } from './style';

/** Frames of the film on which the question is complete, and on which "no", "yes" and "game over" end. */
const ON_FRAME = { asked: 49, givenUp: 86, again: 126, over: 180 };
const YES = 1;
/** Distance of the answers from the middle of the screen, and of the pointer from its answer. */
const [ANSWER_DISTANCE, ARROW_DISTANCE] = [215, 85];
const placeOf = (answer: number) => UI.WINSIZE_W / 2 + (answer === YES ? -ANSWER_DISTANCE : ANSWER_DISTANCE);

/** The screen after a defeat. Asks for another fight. */
export class LossView extends Scene {
  private yesOrNo = YES;
  private readonly film = new MivraClip(
    ['result_fail0_json'],
    Ress.getRes('result_fail_json') as MovieData,
    'result_fail',
    1,
    '',
    false,
  );
  private hero: MivraClip | null = null;
  private readonly lamps = new LaneLamps();
  /** The lit lantern, which lies over a dark one of the film, and the pointer beside it. */
  private readonly marks: Bitmap[] = [];
  private readonly areas: Bitmap[] = [];

  override onEnter(): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    const { film } = this;
    film.anchorOffsetX = 400;
    film.anchorOffsetY = 300;
    film.position.set(x, y);
    film.setScale(ZOOM);
    this.addChild(film);
    UI.cover(this, film);
    UI.addPic(this, 'gatePosts_png', x, y, true);
    this.addChild(this.lamps);
    film.addFrameScript(this, [
      ...[ON_FRAME.asked, this.ask],
      ...[ON_FRAME.givenUp, this.gameOver],
      ...[ON_FRAME.again, () => openScene(new SelectHero(1))],
      ...[ON_FRAME.over, this.showWayHome],
    ]);
    film.gotoAndPlay('continue');
    this.hero = standingHero(FightSetup.fighters(ownSide(), GameMode.isTeamMode()).at(-1) ?? '');
    if (this.hero) {
      this.hero.position.set(x, UI.WINSIZE_H - 50);
      this.hero.setScale(3);
      this.addChild(this.hero);
    }
    this.after(1000, () => UtilSound.playUISound('continue0'));
  }

  private ask(): void {
    const [x, y] = [placeOf(YES), UI.WINSIZE_H / 2 + 100];
    this.marks.push(UI.addPic(this, 'lossYes_png', x, y, true, ZOOM));
    this.marks.push(UI.addPic(this, 'arrow_png', x - ARROW_DISTANCE, y, true, ZOOM));
    for (const value of [0, YES]) {
      const answer = () => this.answer(value);
      this.areas.push(UI.addBtnTouch(this, 'topButton_png', placeOf(value), y, true, answer, 14, 8));
    }
    this.areas[0].name = RETURN;
    servHttp.visit('video_times');
    sdk.callVideo();
  }

  /** The first tap selects an answer, the second one confirms it. */
  private answer(value: number): void {
    if (value === this.yesOrNo) {
      this.choiceFun(value === YES);
      return;
    }
    this.yesOrNo = value;
    const [lantern, arrow] = this.marks;
    lantern.texture = Ress.getTexture(value === YES ? 'lossYes_png' : 'lossNo_png');
    lantern.x = placeOf(value);
    arrow.x = lantern.x - ARROW_DISTANCE;
  }

  private choiceFun(again: boolean): void {
    for (const shown of [...this.areas, ...this.marks]) shown.detach();
    for (const shown of [this.hero, this.lamps]) if (shown) Tween.get(shown).to({ alpha: 0 }, 1000);
    if (again && askOther(this)) return;
    if (!again && GameMode.isLan()) {
      partFromOther();
      return;
    }
    this.film.gotoAndPlay(again ? 'continue_yes' : 'continue_no');
  }

  private gameOver(): void {
    this.film.gotoAndPlay('gameover');
    this.after(1000, () => {
      UtilSound.stopUISound('continue');
      UtilSound.playUISound('gameover0');
    });
  }

  private showWayHome(): void {
    const [x, y] = [UI.WINSIZE_W / 2 - 15, UI.WINSIZE_H / 2 + 185];
    UI.addPic(this, 'arrow_png', x - 55, y, true, ZOOM);
    UI.addBtnTouch(this, 'topButton_png', x, y, true, goHome, 15, 7).name = RETURN;
  }
}
