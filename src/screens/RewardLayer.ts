import { DefAssist } from '../content/DefAssist';
import { DefHero } from '../content/DefHero';
import { Display } from '../engine/Display';
import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { DataAssis } from '../progress/DataAssis';
import { DataGame } from '../progress/DataGame';
import { DataHero } from '../progress/DataHero';
import { Overlay } from './Overlay';
import { REWARD_TYPE, type RewardType } from './REWARD_TYPE';
import { sink } from './sink';
import { NIGHT } from './style';
import { TipsGold } from './TipsGold';

/** Shows a reward. The player gets it with a tap on the button. */
export class RewardLayer extends Overlay {
  constructor(
    private readonly lobby: Scene,
    private readonly kind: RewardType,
    /** The number of coins or energy, or the row of the fighter or assist in its table. */
    private readonly amount: number,
  ) {
    super(lobby);
  }

  protected override build(): Display {
    const board = new Display();
    board.position.set(UI.WINSIZE_W / 2, UI.WINSIZE_H / 2);
    const { HERO, ASSIST } = REWARD_TYPE;
    const character = this.kind === HERO || this.kind === ASSIST ? this.kind : null;
    UI.addPic(board, `reward${character ? HERO : this.kind}_png`, 0, -62, true);
    if (character) {
      const row = (character === HERO ? DefHero : DefAssist).data[this.amount];
      UI.addPic(board, `${row.NAME}_png`, 0, -70, true, 1.6);
    }
    const text = UI.addText(board, this.describe(), 0, 54, true, 20, 0xffffff);
    text.outline(NIGHT, 4);
    sink(UI.addBtnTouch(board, 'pub_button_png', 0, 100, true, () => this.take()));
    return this.addChild(board);
  }

  private describe(): string {
    const { kind, amount } = this;
    if (kind === REWARD_TYPE.HERO) return `获得新英雄：${DefHero.data[amount].NAME_CN}`;
    if (kind === REWARD_TYPE.ASSIST) return `获得新助手：${DefAssist.data[amount].NAME_CN}`;
    return `× ${amount}`;
  }

  private take(): void {
    const { kind, amount, lobby } = this;
    const { GOLD, CASH, HERO, ASSIST } = REWARD_TYPE;
    this.close();
    if (kind === HERO) DataHero.unlockHero(amount);
    else if (kind === ASSIST) DataAssis.unlockAssist(amount);
    else if (kind === GOLD) DataGame.addGold(amount);
    else if (kind === CASH) DataGame.addCash(amount);
    else DataGame.addEnergy(amount);
    if (kind === GOLD || kind === CASH) SceneManager.Instance.pushScene(new TipsGold(lobby, kind));
  }
}
