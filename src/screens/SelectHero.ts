import { DefHero } from '../content/DefHero';
import { GameMode } from '../content/GameMode';
import type { TextRun } from '../engine/TextField';
import { Tween } from '../engine/Tween';
import { FightSetup } from '../fight/FightSetup';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { MatchLayer } from '../netplay/MatchLayer';
import { DataHero } from '../progress/DataHero';
import { Roster } from '../roster/index';
import { Arcade } from '../startup/Arcade';
import { rollIn } from './arrive';
import { ChosenFighters } from './ChosenFighters';
import { HeroCard, type Side } from './HeroCard';
import { openScene } from './openScene';
import { PickGrid } from './PickGrid';
import { SelectAssist } from './SelectAssist';
import { addReturnUnlessAwaited, buildStall } from './stall';
import { ZOOM } from './style';
import { heading, Tips } from './Tips';

const TEAM_SIZE = 3;
const CARD_SCALE = 0.8;
/** Each new card shrinks the cards of the fighters chosen before by this factor. */
const SHRINK = 0.9;

const hints = (): TextRun[] => [
  heading('点一下看看\n'),
  { text: GameMode.isTeamMode() ? '再点选定，不能重复' : '再点一下就选定' },
];

/**
 * Selects the fighter of one side, or a team of three in its order. Against the computer the player selects both sides.
 */
export class SelectHero extends Scene {
  /** Rows of the table, in the order in which they were chosen. */
  private readonly _teamHero: number[] = [];
  private heroPic!: HeroCard;
  private readonly earlierPics: HeroCard[] = [];
  private grid!: PickGrid;
  private readonly chosenFighters = new ChosenFighters();

  constructor(private readonly _type: Side = 1) {
    super();
  }

  override onEnter(): void {
    if (this._type === 1) UtilSound.playFightMusic('select_mp3');
    const title = this._type === 1 ? 'SelectHero_title_png' : 'SelectHero_title2_png';
    const chest = buildStall(this, 'select_chest_png', title, 430);
    this.addChild(this.chosenFighters);
    this.grid = new PickGrid({
      choices: DefHero.data,
      isHere: Roster.has,
      side: this._type,
      columnNum: 12,
      step: [65, 70],
      onShow: (row, byLot) => this.show(row, byLot),
      onPick: (row) => this.selecthero(row),
    });
    this.grid.position.set(UI.WINSIZE_W / 2, UI.WINSIZE_H / 2 - 10);
    this.grid.setScale(ZOOM);
    this.addChild(this.grid);
    // The chest rolls in only once, for side 1.
    if (this._type === 1) rollIn(chest, this.grid);
    if (this._type === 2) {
      const [first] = FightSetup.fighters(1, GameMode.isTeamMode());
      this.addHeroBox(1, first);
      void this.chosenFighters.call(1, first);
    }
    this.heroPic = this.addHeroBox(this._type, DefHero.getHeroName(0));
    this.grid.lookAt(GameMode.isNetwork() && MatchLayer.isInvited ? DataHero.select_hero_index : -1);
    addReturnUnlessAwaited(this);
    // The hints are in the place of the card of side 2, which is still empty.
    if (this._type === 1) Tips.addGuideTips(this, hints(), [UI.WINSIZE_W / 2 + 118, 394]);
  }

  private show(row: number, byLot: boolean): void {
    const { NAME, NAME_CN } = DefHero.data[row];
    // On narrow screens the hints cover some of the cells.
    if (!byLot) Tips.remove();
    this.heroPic.show(NAME, NAME_CN);
    void this.chosenFighters.call(this._type, byLot ? null : NAME);
  }

  /** Adds a card below the grid, on the given side. */
  private addHeroBox(side: Side, id: string): HeroCard {
    const card = new HeroCard(side, id, DefHero.data[DefHero.getHeroIndex(id)].NAME_CN);
    card.position.set(UI.WINSIZE_W / 2 + (side === 1 ? -208 : 208), 428 + 5 * this._teamHero.length);
    card.setScale(CARD_SCALE);
    return this.addChild(card);
  }

  /** Moves the cards of fighters chosen before to the back, which makes room for the next card. */
  private changeHeroBox(): void {
    this.heroPic.hideName();
    this.earlierPics.push(this.heroPic);
    // Behind the grid, because the cards move up over some of its cells.
    this.addChildAt(this.heroPic, this.getChildIndex(this.grid));
    for (const pic of this.earlierPics) {
      pic.alpha -= 0.2;
      pic.y -= 20;
      Tween.get(pic.scale).to({ x: pic.scaleX * SHRINK, y: pic.scaleY * SHRINK }, 200);
    }
  }

  private selecthero(row: number): void {
    if (!GameMode.isTeamMode()) {
      this.confirmHeroes([row]);
      return;
    }
    this._teamHero.push(row);
    this.grid.taken.add(row);
    this.grid.shut();
    if (this._teamHero.length === TEAM_SIZE) {
      this.confirmHeroes(this._teamHero);
      return;
    }
    this.changeHeroBox();
    this.heroPic = this.addHeroBox(this._type, DefHero.getHeroName(row));
    this.grid.moveOn();
  }

  private confirmHeroes(rows: readonly number[]): void {
    const ids = rows.map(DefHero.getHeroName);
    if (GameMode.isTeamMode())
      Object.assign(this._type === 1 ? FightSetup.teamHero1 : FightSetup.teamHero2, ids);
    else if (this._type === 1) FightSetup.hero1 = ids[0];
    else FightSetup.hero2 = ids[0];
    if (GameMode.isAcrade()) Arcade.meetOpponents();
    const choosesOther = this._type === 1 && GameMode.isVsCPU();
    openScene(choosesOther ? new SelectHero(2) : new SelectAssist(1));
  }
}
