import { GameMode } from '../content/GameMode';
import { _heroSays } from '../content/heroSays';
import { Display } from '../engine/Display';
import { Shape } from '../engine/Shape';
import { Ease, Tween } from '../engine/Tween';
import { FightSetup } from '../fight/FightSetup';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { GameScene } from './GameScene';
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
    const portrait = UI.addPic(this, `${winner}_w_png`, 0, 0);
    const card = framed(portrait, portrait.width, portrait.height, 0x5a3a72);
    card.position.set(w / 2, h / 2 - 20);
    card.setScale(2);
    this.addChild(card);
    Tween.get(card).to({ y: h / 2 - 10 }, 500);
    Tween.get(card.scale).to({ x: 1, y: 1 }, 500, Ease.quadOut);
    const title = UI.addText(this, won ? '胜利' : '败北', w / 2, 46, true, 56, won ? 0xffd95a : 0xb8c0d8);
    title.fontFamily = 'Ma Shan Zheng';
    const quotes = _heroSays[winner] ?? [];
    const quote = quotes[Math.floor(Math.random() * quotes.length)] ?? '';
    const bubble = UI.addText(this, quote, w / 2, h - 92, true, 20, 0xffffff);
    bubble.outline(0x201828, 4);
    const again = framed(UI.addText(this, '再战一场', 120, 30, true, 36, 0xf4d27a), 240, 60, 0x201828);
    again.position.set(w / 2, h - 40);
    this.addChild(again);
    UI.addClickAction(this, again, () => SceneManager.Instance.changeScene(new GameScene()));
  }
}

/** Something on a ground of its own with a golden edge, held by its middle. */
function framed(content: Display, width: number, height: number, ground: number): Display {
  const card = new Display();
  card.addChild(new Shape().fillRect(0xf4d27a, 1, -2, -2, width + 4, height + 4));
  card.addChild(new Shape().fillRect(ground, 1, 0, 0, width, height));
  card.addChild(content);
  card.centerAnchor();
  return card;
}
