import { GameMode } from '../content/GameMode';
import { choosable, whereIs } from '../content/places';
import type { Bitmap } from '../engine/Bitmap';
import type { TextField } from '../engine/TextField';
import type { TouchEvent } from '../engine/TouchEvent';
import { Tween } from '../engine/Tween';
import { FightSetup } from '../fight/FightSetup';
import { Ress } from '../foundation/Ress';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { FightloadScene } from './FightloadScene';
import { openScene } from './openScene';
import { sendSetup } from './sendSetup';
import { sink } from './sink';
import { addReturnUnlessAwaited, buildStall } from './stall';
import { NIGHT, ZOOM } from './style';
import { waitForOther } from './waitForOther';

/** The first entry stands for a random stage. */
const NAMES = ['随机场景', ...choosable.map(({ name }) => name as string)];

/** Pixels after which a touch is a swipe and no longer a tap. */
const MIN_SWIPE = 40;

/** Selects the stage. The arrows lead round in a circle, which includes a random stage. */
export class SelectMap extends Scene {
  private _mapNum = 0;
  private _map!: Bitmap;
  private _mapText!: TextField;
  private pressed = { x: 0, y: 0, isTap: true };

  override onEnter(): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    buildStall(this, 'select_wall_png', 'SelectMap_title_png');
    UI.addPic(this, 'mapBg_png', x, y, true, ZOOM);
    this._map = UI.addBtn(this, 'mapPic0_png', x, y, true, () => this.tapMap(), null, ZOOM);
    this._map.events.addEventListener('touchBegin', this.press);
    this._map.events.addEventListener('touchMove', this.slide);
    UI.addPic(this, 'mapBox_png', x, y, true, ZOOM);
    this.addArrow(-1);
    this.addArrow(1);
    UI.addPic(this, 'mapText_png', x, UI.WINSIZE_H - 80 * ZOOM, true, ZOOM);
    this._mapText = UI.addText(this, NAMES[0], x, UI.WINSIZE_H - 82 * ZOOM, true, 18, 0xffffff);
    this._mapText.outline(NIGHT, 4);
    addReturnUnlessAwaited(this);
  }

  /** Adds an arrow. Its touch area is larger, because a tap beside it could start the fight. */
  private addArrow(way: 1 | -1): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    const arrow = UI.addPic(this, 'mapArrow_png', x + way * 280 * ZOOM, y, true, ZOOM);
    arrow.scaleX = way * ZOOM;
    Tween.get(arrow, { loop: true }).to({ x: x + way * 285 * ZOOM }, 1000);
    const turn = () => this.turn(way);
    sink(UI.addBtnTouch(this, 'topButton_png', x + way * 290 * ZOOM, y, true, turn, 8, 14), arrow);
  }

  private turn(way: 1 | -1): void {
    this._mapNum = (this._mapNum + way + NAMES.length) % NAMES.length;
    this._map.texture = Ress.getTexture(`mapPic${this._mapNum}_png`);
    this._mapText.text = NAMES[this._mapNum];
    this._mapText.centerAnchor();
  }

  private readonly press = ({ stageX, stageY }: TouchEvent): void => {
    this.pressed = { x: stageX, y: stageY, isTap: true };
  };

  private readonly slide = ({ stageX, stageY }: TouchEvent): void => {
    const { pressed } = this;
    if (Math.hypot(stageX - pressed.x, stageY - pressed.y) > MIN_SWIPE) pressed.isTap = false;
  };

  /** A swipe doesn't confirm the stage. */
  private tapMap(): void {
    if (this.pressed.isTap) this.confirm();
  }

  private confirm(): void {
    const place = this._mapNum || 1 + Math.floor(Math.random() * choosable.length);
    [FightSetup.map_id, FightSetup.map_sky_id, FightSetup.map_tz_id] = whereIs(choosable[place - 1]);
    if (!GameMode.isRealPersonBattle()) {
      openScene(new FightloadScene());
      return;
    }
    waitForOther(this);
    sendSetup();
  }
}
