import { GameConfig } from '../content/GameConfig';
import { Display } from '../engine/Display';
import { GameCtrl } from '../fight/GameCtrl';
import { Box } from './Box';
import { GameUI } from './GameUI';
import { MainGame } from './MainGame';
import { MoveListSp } from './MoveListSp';
import { SetBtnEvent } from './SetBtnEvent';
import { SetBtnGroup } from './SetBtnGroup';

const ENTRIES = [
  { label: 'GAME TITLE', cn: '返回标题' },
  { label: 'MOVE LIST', cn: '出招表' },
  { label: 'CONTINUE', cn: '继续游戏' },
];
const CONTINUE_INDEX = 2;

/** The pause menu of the keyboard game. */
export class PauseDialog extends Display {
  private readonly _btnGroup: SetBtnGroup;
  private _moveList: MoveListSp | null = null;

  constructor() {
    super();
    const { x, y } = GameConfig.GAME_SIZE;
    this.addChild(new Box(x, y, 0, 0.5)).touchEnabled = true;
    this._btnGroup = this.addChild(new SetBtnGroup());
    this._btnGroup.setBtnData(ENTRIES, CONTINUE_INDEX);
    this._btnGroup.events.addEventListener(SetBtnEvent.SELECT, this.btnGroupSelectHandler, this);
  }

  destory(): void {
    this._btnGroup.events.removeEventListener(SetBtnEvent.SELECT, this.btnGroupSelectHandler, this);
    this._btnGroup.destory();
    this._moveList?.destory();
  }

  isShowing(): boolean {
    return this.visible;
  }

  show(): void {
    this._moveList?.hide();
    this.visible = this._btnGroup.keyEnable = true;
    this._btnGroup.setArrowIndex(CONTINUE_INDEX);
  }
  hide(): void {
    this._moveList?.hide();
    this.visible = this._btnGroup.keyEnable = false;
  }

  btnGroupSelectHandler({ selectedLabel }: SetBtnEvent): void {
    if (GameUI.showingDialog()) return;
    if (selectedLabel === 'GAME TITLE') MainGame.I.goMenu();
    if (selectedLabel === 'MOVE LIST') this.showMoveList();
    if (selectedLabel === 'CONTINUE') GameCtrl.I.resume(true);
  }

  showMoveList(): void {
    if (!this._moveList) {
      this._moveList = this.addChild(new MoveListSp());
      this._moveList.onBackSelect = () => this.hideMoveList();
    }
    this._btnGroup.keyEnable = false;
    this._moveList.show();
  }
  hideMoveList(): void {
    this._moveList?.hide();
    this._btnGroup.keyEnable = true;
  }
}
