import { Display } from '../engine/Display';
import { Shape } from '../engine/Shape';
import { Ease, Tween } from '../engine/Tween';
import { GameMode } from '../fight/GameMode';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { FightSetup } from '../startup/FightSetup';
import { GameScene } from './GameScene';
import { _heroSays } from './heroSays';
import { RESULT } from './RESULT';

/** The card after a match: the winner, a word from him, and another round. */
export class FightResult extends Scene {
  constructor(private readonly _resultFlag: number = RESULT.FAILOR) {
    super();
  }

  override onEnter(): void {
    const [w, h] = [UI.WINSIZE_W, UI.WINSIZE_H];
    UI.addBg(this);
    const won = this._resultFlag !== RESULT.FAILOR;
    UtilSound.playFightMusic(won ? 'winloop_mp3' : 'continue_mp3');
    const winner = FightSetup.fighters(won ? 1 : 2, GameMode.isTeamMode())[0];
    const portrait = UI.addPic(this, `${winner}_w_png`, w / 2, h / 2, true, 2);
    Tween.get(portrait).to({ y: h / 2 + 20 }, 500);
    Tween.get(portrait.scale).to({ x: 1, y: 1 }, 500, Ease.quadOut);
    const title = UI.addText(this, won ? '胜利' : '败北', w / 2, 46, true, 56, won ? 0xffd95a : 0xb8c0d8);
    title.fontFamily = 'Ma Shan Zheng';
    const quotes = _heroSays[winner] ?? [];
    const quote = quotes[Math.floor(Math.random() * quotes.length)] ?? '';
    const bubble = UI.addText(this, quote, w / 2, h - 92, true, 20, 0xffffff);
    bubble.outline(0x201828, 4);
    const again = new Display();
    again.addChild(new Shape().fillRect(0xf4d27a, 1, 0, 0, 240, 60).fillRect(0x201828, 1, 2, 2, 236, 56));
    UI.addText(again, '再战一场', 120, 30, true, 36, 0xf4d27a);
    again.centerAnchor();
    again.position.set(w / 2, h - 40);
    this.addChild(again);
    UI.addClickAction(this, again, () => SceneManager.Instance.changeScene(new GameScene()));
  }
}
