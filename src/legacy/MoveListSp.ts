import { GameConfig } from '../content/GameConfig';
import { Display } from '../engine/Display';
import { UI } from '../foundation/UI';
import { SetBtnEvent } from './SetBtnEvent';
import { SetBtnGroup } from './SetBtnGroup';

/** The move list, over the whole screen. Its only entry leads back. */
export class MoveListSp extends Display {
  onBackSelect: (() => void) | null = null;
  private readonly _btns = new SetBtnGroup();

  constructor() {
    super();
    const { x: width, y: height } = GameConfig.GAME_SIZE;
    const picture = UI.addPic(this, 'movelistForTwo_png', 0, 0);
    picture.touchEnabled = true;
    if (picture.width > 0) picture.scale.set(width / picture.width, height / picture.height);
    this._btns.setBtnData([{ label: 'BACK', cn: '返回' }]);
    this._btns.position.set(250, height - 130);
    this._btns.events.addEventListener(SetBtnEvent.SELECT, this.onSelect, this);
    this.addChild(this._btns);
  }

  destory(): void {
    this._btns.events.removeEventListener(SetBtnEvent.SELECT, this.onSelect, this);
    this._btns.destory();
  }

  show(): void {
    this.visible = this._btns.keyEnable = true;
  }
  hide(): void {
    this.visible = this._btns.keyEnable = false;
  }

  onSelect(): void {
    this.onBackSelect?.();
  }
}
