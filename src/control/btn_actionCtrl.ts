import { GameConfig } from '../content/GameConfig';
import { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';
import type { TouchEvent } from '../engine/TouchEvent';
import { Ease, Tween } from '../engine/Tween';
import type { InputPack } from '../fighter/InputPack';
import { type Quarter, quarterOf, TURNS } from '../foundation/quarters';
import { Ress } from '../foundation/Ress';
import { sdkConfig } from '../platform/sdkConfig';
import { DataGuide, GUIDE_TYPE } from '../progress/DataGuide';
import { PlayerCtrl, type Seat } from './PlayerCtrl';

type Button = 'attack' | 'jump' | 'skill' | 'dash' | 'superSkill' | 'Assist' | 'wankai';
type Control = Button | 'move';

interface ButtonRow {
  readonly key: Button;
  readonly texture: string;
  readonly flag: keyof InputPack;
  /**
   * Position of the lower right corner. `x` counts from the right edge of the screen, or from the left edge if it is
   * positive; `y` counts from the bottom.
   */
  readonly x: number;
  readonly y: number;
  /** The first step of the tutorial that shows the button. With Infinity none does. */
  readonly guideStep: number;
}

const BUTTONS: readonly ButtonRow[] = [
  {
    key: 'attack',
    texture: 'control_attack_png',
    flag: '_attack',
    x: -160,
    y: -90,
    guideStep: GUIDE_TYPE.ATTACK,
  },
  {
    key: 'jump',
    texture: 'control_jump_png',
    flag: '_jump',
    x: -80,
    y: -10,
    guideStep: Number.POSITIVE_INFINITY,
  },
  {
    key: 'skill',
    texture: 'control_skill_png',
    flag: '_skill',
    x: -80,
    y: -170,
    guideStep: GUIDE_TYPE.ZHAO1,
  },
  { key: 'dash', texture: 'control_dash_png', flag: '_dash', x: 0, y: -90, guideStep: GUIDE_TYPE.DASH },
  {
    key: 'superSkill',
    texture: 'control_spskill_png',
    flag: '_superSkill',
    x: 0,
    y: -320,
    guideStep: GUIDE_TYPE.BISHA,
  },
  {
    key: 'Assist',
    texture: 'control_special_png',
    flag: '_Assister',
    x: -170,
    y: -320,
    guideStep: GUIDE_TYPE.ASSIST,
  },
  { key: 'wankai', texture: 'control_wankai_png', flag: '_wankai', x: 80, y: -320, guideStep: 0 },
];

const BUTTON_SCALE = 0.8;
const STICK_SCALE = 0.9;
/** Opacity of a control that covers a fighter, and the share of the difference by which it fades in a frame. */
const [COVERING_OPACITY, FADE_SHARE] = [0.7, 0.2];
/** Share of a control's width that counts as covering a fighter. The rim of the control doesn't. */
const COVERING_SHARE = 0.65;

const FLAGS = { up: '_up', right: '_right', down: '_down', left: '_left' } as const;

/** Controls a fighter by touch: a joystick on the left, buttons on the right. */
export class btn_actionCtrl extends PlayerCtrl {
  /** The controls that were built last. The pause menu hides them. */
  static instance: btn_actionCtrl | null = null;

  readonly control_btn = new Map<Control, Bitmap>();
  private _arrow1: Bitmap | null = null;
  private _arrow2: Bitmap | null = null;
  private _centerPoint = { x: 0, y: 0 };
  /** Opacity of each control, from 0 to 1. A new control fades in. */
  private readonly opacity = new Map<Control, number>();
  private readonly touched = new Set<Control>();
  private readonly listeners: [Bitmap, string, (event: TouchEvent) => void][] = [];

  constructor(
    seat: Seat,
    private readonly _stage: Display,
    private readonly view: { readonly x: number; readonly y: number },
  ) {
    super(seat);
  }

  /** Shows or hides the layer of all controls. Buttons that are hidden until they can be used stay hidden. */
  static gameButton(on: boolean): void {
    if (btn_actionCtrl.instance) btn_actionCtrl.instance._stage.visible = on;
  }

  /** Called in each frame. Fades the controls that cover a fighter; `hidesAll` fades all of them out. */
  fadeOverFighters(bodies: readonly Rectangle[], hidesAll: boolean): void {
    // The layer's opacity, which the player can set, may already be low enough.
    const covering = Math.min(1, COVERING_OPACITY / this._stage.alpha);
    for (const [key, control] of this.control_btn) {
      const bounds = control.getTransformedBounds(this._stage, controlBounds);
      const target = bodies.some((body) => isUnder(body, bounds)) ? covering : 1;
      const now = this.opacity.get(key) ?? 0;
      this.opacity.set(key, now + ((hidesAll ? 0 : target) - now) * FADE_SHARE);
      this.applyOpacity(key);
    }
  }

  private touch(key: Control, isDown: boolean): void {
    if (isDown) this.touched.add(key);
    else this.touched.delete(key);
    this.applyOpacity(key);
  }

  /** Applies the opacity. A touched button has half of it; the joystick shows another image instead. */
  private applyOpacity(key: Control): void {
    const isTouched = this.touched.has(key);
    const clear = this.opacity.get(key) ?? 0;
    const control = this.control_btn.get(key) as Bitmap;
    if (control === this._arrow1) {
      control.alpha = isTouched ? 0 : clear;
      (this._arrow2 as Bitmap).alpha = isTouched ? clear : 0;
    } else control.alpha = isTouched ? clear / 2 : clear;
  }

  protected listen(): void {
    btn_actionCtrl.instance = this;
    this.addbtn_attack();
    this.addbtn_move();
  }

  protected unlisten(): void {
    for (const [control, type, handler] of this.listeners) control.events.removeEventListener(type, handler);
    this.listeners.length = 0;
  }

  private addbtn_attack(): void {
    for (const { key, texture, flag, x, y } of BUTTONS) {
      const button = this.picture(texture, BUTTON_SCALE);
      button.anchorOffsetX = button.width;
      button.anchorOffsetY = button.height;
      button.position.set(x > 0 ? x : this.view.x + x, this.view.y + y);
      this.control_btn.set(key, button);
      const press = (down: boolean) => () => {
        this.touch(key, down);
        this.hold({ [flag]: down });
      };
      this.addListener(button, press(true), press(false));
    }
  }

  private addbtn_move(): void {
    const held = this.picture('control_arrow2_png', STICK_SCALE);
    const rest = this.picture('control_arrow1_png', STICK_SCALE);
    this._centerPoint = {
      x: (held.width * STICK_SCALE) / 2 - 30,
      y: this.view.y - (held.height * STICK_SCALE) / 2 + 30,
    };
    for (const picture of [held, rest]) {
      picture.centerAnchor();
      picture.position.set(this._centerPoint.x + (sdkConfig.channel === 'tt' ? 20 : 0), this._centerPoint.y);
    }
    held.alpha = 0;
    this._arrow1 = rest;
    this._arrow2 = held;
    this.control_btn.set('move', rest);
    const steer = (event: TouchEvent) => this.steer(event);
    this.addListener(rest, steer, () => this.setDirection(null));
    this.on(rest, 'touchMove', steer);
  }

  private picture(texture: string, scale: number): Bitmap {
    const picture = new Bitmap(Ress.getTexture(texture));
    picture.setScale(scale);
    this._stage.addChild(picture);
    return picture;
  }

  private addListener(control: Bitmap, press: (event: TouchEvent) => void, release: () => void): void {
    control.touchEnabled = true;
    this.on(control, 'touchBegin', press);
    this.on(control, 'touchEnd', release);
    this.on(control, 'touchReleaseOutside', release);
  }

  private on(control: Bitmap, type: string, handler: (event: TouchEvent) => void): void {
    control.events.addEventListener(type, handler as never);
    this.listeners.push([control, type, handler]);
  }

  private steer({ stageX, stageY }: TouchEvent): void {
    this.setDirection(quarterOf(stageX - this._centerPoint.x, stageY - this._centerPoint.y));
  }

  private setDirection(to: Quarter | null): void {
    this.touch('move', to !== null);
    if (to) (this._arrow2 as Bitmap).rotation = TURNS[to];
    const isLocked = DataGuide.isGuiding && DataGuide.currGuideStep < GUIDE_TYPE.SKILL1_DOWN;
    const allowed = isLocked && (to === 'up' || to === 'down') ? null : to;
    this.hold(Object.fromEntries(Object.entries(FLAGS).map(([way, flag]) => [flag, way === allowed])));
  }

  /** A super move needs one full level of qi, a transformation three. The tutorial adds the buttons step by step. */
  showButtons(qi: number, canTransform: boolean, canCall: boolean): void {
    this.reveal('wankai', qi >= GameConfig.WAN_KAI_QI && canTransform);
    if (DataGuide.isGuiding) {
      for (const { key, guideStep } of BUTTONS) {
        if (key !== 'wankai') this.reveal(key, DataGuide.currGuideStep >= guideStep);
      }
      return;
    }
    this.reveal('superSkill', qi >= GameConfig.SUPER_QI.bisha);
    this.reveal('Assist', canCall);
  }

  private reveal(key: Control, on: boolean): void {
    const control = this.control_btn.get(key);
    if (!control || control.visible === on) return;
    control.visible = on;
    if (!on) return;
    // The player watches the fighters, so a new button shrinks into place to be noticed.
    control.setScale(BUTTON_SCALE * 1.7);
    Tween.get(control).to({ scaleX: BUTTON_SCALE, scaleY: BUTTON_SCALE }, 300, Ease.backOut);
  }
}

const controlBounds = new Rectangle();

/** Whether a control covers a body. Both count as ovals. */
function isUnder(body: Rectangle, { x, y, width }: Rectangle): boolean {
  const ring = width * COVERING_SHARE;
  const dx = x + width / 2 - (body.x + body.width / 2);
  const dy = y + width / 2 - (body.y + body.height / 2);
  return Math.hypot(dx / (body.width + ring), dy / (body.height + ring)) < 0.5;
}
