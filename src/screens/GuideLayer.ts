import { GameMode } from '../content/GameMode';
import { places, whereIs } from '../content/places';
import type { Bitmap } from '../engine/Bitmap';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import type { TextField } from '../engine/TextField';
import { Tween } from '../engine/Tween';
import { FightSetup } from '../fight/FightSetup';
import { Animate } from '../foundation/Animate';
import { Ress } from '../foundation/Ress';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { servHttp } from '../platform/servHttp';
import { DataGuide } from '../progress/DataGuide';
import { FightloadScene } from './FightloadScene';
import { goHome } from './goHome';
import { openScene } from './openScene';
import { sink } from './sink';

/** The y of the sign with the current step. */
const SIGN_Y = 78;
/** Frames between the two pictures of the tapping hand. */
const TAP_FRAMES = 10;
const PRAISE_DELAY_MS = 3000;

/** Hints about moves that the tutorial leaves out, shown one at a time. */
const GUIDE_CONTINUE_DATA: readonly (readonly [text: string, pictures: readonly string[]])[] = [
  ['跳技：先跳起来再+技按钮', ['control_jump', 'control_skill']],
  ['防守：向下键防守状态可抵挡攻击', ['guide_down']],
  ['跳砍：先跳起来再+砍按钮', ['control_jump', 'control_attack']],
  ['二级跳：连续跳可二级跳到更高处', ['control_jump']],
  ['摔：靠近敌人时方向键+攻击键可摔', ['guide_right', 'control_attack']],
];

/** The tutorial, over a running fight. Shows what to press and where, one step after another. */
export class GuideLayer extends Scene {
  private readonly icons: Bitmap[] = [];
  private plus!: TextField;
  private words!: TextField;
  private readonly hand = new Display();
  private fingers!: Bitmap;
  private frame = 0;

  /** `withKeys` shows keys instead of buttons. With a `hint` it shows only that hint, without the tutorial. */
  constructor(
    private readonly withKeys = false,
    private readonly hint: number | null = null,
  ) {
    super();
  }

  static hasHint(hint: number): boolean {
    return hint in GUIDE_CONTINUE_DATA;
  }

  /** Starts the tutorial, with a fight of its own. */
  static enter(): void {
    GameMode.currentMode = GameMode.TRAINING;
    FightSetup.setFightData('folem', 'pimux', 'dodes', 'dodes', ...whereIs(places.lesson));
    DataGuide.begin();
    openScene(new FightloadScene());
  }

  override onEnter(): void {
    const x = UI.WINSIZE_W / 2;
    UI.addPic(this, 'guideBg_png', x, SIGN_Y, true);
    for (const at of [x - 185, x - 125])
      this.icons.push(UI.addPic(this, 'guide_down_png', at, SIGN_Y, true, 0.35));
    this.plus = UI.addText(this, '+', x - 155, SIGN_Y, true, 28, 0xffffff);
    this.words = UI.addText(this, '', x - 95, SIGN_Y - 12, false, 20, 0xffffff);
    this.words.bold = true;
    if (this.hint !== null) {
      this.showTxtIcon(...GUIDE_CONTINUE_DATA[this.hint]);
      return;
    }
    DataGuide.overlay = this;
    Animate.scale(UI.addPic(this.hand, 'circle_hand_png', 0, 0, true), 0.3, 1, 450);
    this.fingers = UI.addPic(this.hand, 'hand_hold_png', 0, 0);
    this.fingers.anchorOffsetX = 36;
    this.fingers.anchorOffsetY = 84;
    this.addChild(this.hand);
    sink(UI.addBtnTouch(this, 'skipBtn_png', 66, SIGN_Y, true, () => this.skipGuide()));
    this.showCurrGuide();
    Clock.onFrame(this.tapHand, this);
  }

  override onExit(): void {
    Clock.offFrame(this.tapHand, this);
    if (DataGuide.overlay === this) DataGuide.overlay = null;
  }

  private tapHand(): void {
    const isDown = Math.floor(++this.frame / TAP_FRAMES) % 2 === 1;
    const picture = Ress.getTexture(isDown ? 'hand_hold2_png' : 'hand_hold_png');
    if (this.fingers.texture !== picture) this.fingers.texture = picture;
  }

  private showCurrGuide(): void {
    const { text, pictures, hands } = DataGuide.data[DataGuide.currGuideStep];
    this.showTxtIcon(text, pictures);
    const [pointer] = hands;
    this.hand.visible = !!pointer && !this.withKeys;
    if (!pointer) return;
    const [x, y, turn] = pointer;
    this.fingers.rotation = turn;
    const place = { x: x < 0 ? UI.WINSIZE_W + x : x, y };
    if (DataGuide.currGuideStep === 0) this.hand.position.set(place.x, place.y);
    else Tween.get(this.hand).to(place, 250);
  }

  private showTxtIcon(text: string, pictures: readonly string[]): void {
    this.words.text = text;
    this.plus.visible = pictures.length > 1;
    const suffix = this.withKeys ? '_w' : '';
    // A single icon takes the place next to the words.
    for (const [i, icon] of this.icons.entries()) {
      const picture = pictures[pictures.length > 1 ? i : i - 1];
      icon.visible = !!picture;
      if (!picture) continue;
      icon.texture = Ress.getTexture(`${picture}${suffix}_png`);
      icon.centerAnchor();
    }
  }

  nextStep(): void {
    const last = DataGuide.data.length - 1;
    if (DataGuide.currGuideStep >= last) return;
    DataGuide.currGuideStep++;
    servHttp.visit('guide_step', Math.min(DataGuide.currGuideStep + 1, last));
    if (DataGuide.currGuideStep < last) this.showCurrGuide();
    else this.successGuide();
  }

  private successGuide(): void {
    this.hand.visible = false;
    this.showTxtIcon('打得好！', []);
    this.after(PRAISE_DELAY_MS, () => this.praise());
  }

  private praise(): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    UI.addShelter(this);
    const card = sink(UI.addBtnTouch(this, 'guideSuccess_png', x, y, true, () => this.skipGuide()));
    card.setScale(0.6);
    Tween.get(card.scale).to({ x: 1, y: 1 }, 200);
  }

  /** Ends the tutorial, whether it was finished or not. */
  private skipGuide(): void {
    DataGuide.isGuiding = false;
    servHttp.visit('N_HOMING');
    goHome();
  }
}
