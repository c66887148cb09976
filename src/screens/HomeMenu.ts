import { GameMode } from '../content/GameMode';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import type { TextField } from '../engine/TextField';
import type { TouchEvent } from '../engine/TouchEvent';
import { Ease, Tween } from '../engine/Tween';
import type { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { CreditsLayer } from './CreditsLayer';
import { LanPage } from './LanPage';
import { Matching } from './Matching';
import { openScene } from './openScene';
import { SelectHero } from './SelectHero';
import { SettingScene } from './SettingScene';
import { sink } from './sink';
import { DOUBLE_TAP_MS, NIGHT, ZOOM } from './style';

/** Creates the screen to which an entry leads. */
type Way = () => Scene;

interface Item {
  readonly text: string;
  readonly leads: Way | readonly (readonly [text: string, way: Way])[];
  /** Number in the names of the entry's pictures. */
  readonly picture: number;
}

const fight =
  (mode: number): Way =>
  () => {
    GameMode.currentMode = mode;
    return new SelectHero(1);
  };

const ITEMS: readonly Item[] = [
  {
    text: '小队模式',
    picture: 0,
    leads: [
      ['小队闯关', fight(GameMode.TEAM_ACRADE)],
      ['对战电脑', fight(GameMode.TEAM_VS_CPU)],
    ],
  },
  {
    text: '单人模式',
    picture: 1,
    leads: [
      ['单人闯关', fight(GameMode.SINGLE_ACRADE)],
      ['对战电脑', fight(GameMode.SINGLE_VS_CPU)],
    ],
  },
  {
    text: '联机对战',
    picture: 2,
    leads: [
      ['互联网联机', () => new Matching()],
      ['局域网联机', () => new LanPage()],
    ],
  },
  { text: '游戏设置', picture: 3, leads: () => new SettingScene() },
  { text: '练习模式', picture: 4, leads: fight(GameMode.TRAINING) },
  { text: '制作组', picture: 5, leads: () => new CreditsLayer() },
];

/** Offset from one lantern to the next, and the additional offset that makes room for the slips of the selected one. */
const [LANTERN_STEP, SLIPS_STEP] = [
  [-27, 78],
  [-40, 105],
] as const;
/** Positions of the slips below their lantern. */
const SLIP_PLACES = [
  [-40, 70],
  [-60, 125],
] as const;
const UNFOLD_MS = 200;
/** Scale of the touch area that catches the second tap. */
const SECOND_TAP_SCALE = 6;

/**
 * The main menu. Its entries are lanterns on a string. Some have a submenu: slips of paper below the lantern. The first
 * tap selects an entry, the second one opens it.
 */
export class HomeMenu extends Display {
  /** Index of the selected lantern, and number of its selected slip: 0 while the slips are hidden. */
  private _label1 = 0;
  private _label2 = 0;
  private readonly lanterns: Display[] = [];
  private readonly slips: Display[][] = [];
  private readonly light = new Light('menuBg1_png', 38, 'Ma Shan Zheng');
  private readonly slipLight = new Light('menuBg2_png', 22);

  constructor() {
    super();
    this.position.set(UI.WINSIZE_W / 2 + 156, 61);
    this.setScale(ZOOM);
    for (const [i, item] of ITEMS.entries()) this.addItem(item, i);
    this.chooseItem(0);
  }

  private addItem({ picture, leads }: Item, i: number): void {
    const lantern = new Display();
    lantern.position.set(LANTERN_STEP[0] * i, LANTERN_STEP[1] * i);
    const slips = typeof leads === 'function' ? [] : leads;
    this.slips.push(
      slips.map((_, j) => {
        const slip = new Display();
        slip.position.set(...SLIP_PLACES[j]);
        slip.visible = false;
        UI.addPic(slip, `menu${picture}${j + 1}_png`, 0, 0, true);
        // The touch area leaves out the slip's strings, which reach up to the slip above.
        const tap = () => this.tapSlip(i, j + 1);
        sink(UI.addBtnTouch(slip, 'topButton_png', 0, 0, true, tap, 20, 5.4), slip);
        return lantern.addChild(slip);
      }),
    );
    const sign = lantern.addChild(new Display());
    const front = sink(
      UI.addBtnTouch(sign, `menu${picture}_png`, 0, 0, true, () => this.tapItem(i)),
      sign,
    );
    front.events.addEventListener('touchEnd', (tap: TouchEvent) => this.keepPlace(tap, i));
    this.lanterns.push(this.addChild(lantern));
    // The lanterns appear one after another, from the top.
    lantern.scaleX = 0;
    Tween.get(lantern.scale)
      .wait(60 * i)
      .to({ x: 1 }, UNFOLD_MS, Ease.backOut);
  }

  private tapItem(i: number): void {
    const { leads } = ITEMS[i];
    if (typeof leads !== 'function') {
      const isOpen = this._label1 === i && this._label2 > 0;
      this.chooseItem(i);
      this.open(isOpen ? 0 : 1);
    } else if (this._label1 === i) {
      openScene(leads());
    } else {
      this.chooseItem(i);
      this.open(0);
    }
  }

  /** Lets a quick second tap on the same spot count for the same lantern, although the lanterns have moved. */
  private keepPlace({ stageX, stageY }: TouchEvent, i: number): void {
    const [x, y] = [(stageX - this.x) / ZOOM, (stageY - this.y) / ZOOM];
    const again = () => {
      // Slips that the first tap has opened stay open.
      if (this._label2 === 0) this.tapItem(i);
    };
    const place = UI.addBtnTouch(this, 'topButton_png', x, y, true, again, SECOND_TAP_SCALE);
    Clock.setTimeout(() => place.detach(), null, DOUBLE_TAP_MS);
  }

  private tapSlip(i: number, slip: number): void {
    const { leads } = ITEMS[i];
    if (this._label2 === slip && typeof leads !== 'function') openScene(leads[slip - 1][1]());
    else this.open(slip);
  }

  private chooseItem(i: number): void {
    this._label1 = i;
    this.light.shine(this.lanterns[i].children.at(-1) as Display, ITEMS[i].text);
  }

  /** Selects a slip of the selected lantern, and moves the lanterns below out of the way; 0 hides the slips. */
  private open(slip: number): void {
    this._label2 = slip;
    for (const [i, slips] of this.slips.entries())
      for (const each of slips) each.visible = i === this._label1 && slip > 0;
    const { leads } = ITEMS[this._label1];
    if (slip > 0 && typeof leads !== 'function')
      this.slipLight.shine(this.slips[this._label1][slip - 1], leads[slip - 1][0]);
    for (const [i, lantern] of this.lanterns.entries()) {
      const pushed = slip > 0 && i > this._label1 ? 1 : 0;
      Tween.removeTweens(lantern);
      Tween.get(lantern).to(
        { x: LANTERN_STEP[0] * i + SLIPS_STEP[0] * pushed, y: LANTERN_STEP[1] * i + SLIPS_STEP[1] * pushed },
        200,
        Ease.quadOut,
      );
    }
  }
}

/** The highlight of a selected entry. It lies over the dark picture, and sinks with it under a finger. */
class Light extends Display {
  private readonly words: TextField;

  constructor(picture: string, size: number, font = '') {
    super();
    UI.addPic(this, picture, 0, 0, true);
    this.words = UI.addText(this, '', 0, 0, false, size, NIGHT);
    this.words.bold = !font;
    if (font) this.words.fontFamily = font;
  }

  shine(on: Display, text: string): void {
    if (this.parent === on) return;
    this.words.text = text;
    this.words.centerAnchor();
    on.addChild(this);
    Tween.removeTweens(this.scale);
    this.scale.x = 0.3;
    Tween.get(this.scale).to({ x: 1 }, UNFOLD_MS, Ease.quadOut);
  }
}
