import { DefAssist } from '../content/DefAssist';
import { DefHero } from '../content/DefHero';
import { GameMode } from '../content/GameMode';
import type { Bitmap } from '../engine/Bitmap';
import { Display } from '../engine/Display';
import type { TextField } from '../engine/TextField';
import { Tween } from '../engine/Tween';
import { FightSetup } from '../fight/FightSetup';
import { Ress } from '../foundation/Ress';
import { UI } from '../foundation/UI';
import { HeroCard, type Side } from './HeroCard';
import { LAMPLIGHT, NIGHT } from './style';
import { Tips } from './Tips';

const ROW_HEIGHT = 90;
const FIGHTER_X = { 1: 150, 2: 550 } as const;
const ASSIST_X = { 1: 120, 2: 580 } as const;
const RIBBONS = ['1st_png', '2nd_png', '3rd_png'];
/** Half the width and height of a card. The ribbons hang at its corner. */
const [HALF_WIDTH, HALF_HEIGHT] = [122.5, 31];
const SIDES = [1, 2] as const;

/**
 * The fighters of both sides on the loading screen. In team fights the player also sets their order: two taps for each
 * team, because the third place follows. The order is written into `FightSetup`.
 */
export class VersusCards extends Display {
  /** The team whose order is being set, from 0. */
  teamSelectType = 0;
  /** Number of places of this team that are set. */
  private teamHero = 0;
  /** The card at each place. */
  private teamSelect = [0, 1, 2];
  private readonly cards: Record<Side, HeroCard[]> = { 1: [], 2: [] };
  private arrow: Bitmap | null = null;
  private hint: TextField | null = null;

  /** Calls `onOrdered` when the order of every team is set. */
  constructor(private readonly onOrdered: () => void) {
    super();
    this.anchorOffsetX = 362.5;
    this.anchorOffsetY = 179;
    const isTeam = GameMode.isTeamMode();
    for (const side of SIDES) {
      for (const [i, id] of FightSetup.fighters(side, isTeam).entries()) this.addHeroIcon(side, id, i);
      this.addAssisIcon(side, side === 1 ? FightSetup.assist1 : FightSetup.assist2);
    }
    if (this.orderedSides > 0) {
      // Shows the player that the fight waits for an order.
      this.arrow = UI.addPic(this, 'arrow_hero1_png', 0, 0, true);
      Tween.get(this.arrow, { loop: true })
        .to({ scaleX: 1.4, scaleY: 1.4 }, 300)
        .to({ scaleX: 1, scaleY: 1 }, 300);
    }
    if (this.orderedSides === 1)
      for (const place of [0, 1, 2]) this.addRibbon(2, RIBBONS[place], place * ROW_HEIGHT);
  }

  /** Number of teams whose order the player sets. In the arcade the opponent's team has its own. */
  private get orderedSides(): number {
    if (GameMode.currentMode === GameMode.TEAM_VS_CPU) return 2;
    return GameMode.currentMode === GameMode.TEAM_ACRADE ? 1 : 0;
  }

  get isOrdered(): boolean {
    return this.teamSelectType >= this.orderedSides;
  }

  private addHeroIcon(side: Side, id: string, order: number): void {
    const name = DefHero.data[DefHero.getHeroIndex(id)].NAME_CN;
    const onTap = this.orderedSides >= side ? () => this.heroOrder(side, order) : null;
    const card = new HeroCard(side, id, name, onTap);
    card.position.set(FIGHTER_X[side], order * ROW_HEIGHT);
    this.cards[side].push(this.addChild(card));
  }

  private addAssisIcon(side: Side, id: string): void {
    if (id === '') return;
    const card = new HeroCard(side, id, DefAssist.data[DefAssist.getAssisIndex(id)].NAME_CN);
    card.position.set(ASSIST_X[side], 290);
    this.addChild(card);
    this.addRibbon(side, 'assist_png', 290, ASSIST_X[side]);
  }

  /** Hangs a ribbon at the card's outer corner. */
  private addRibbon(side: Side, picture: string, y: number, x: number = FIGHTER_X[side]): void {
    const out = side === 1 ? -1 : 1;
    UI.addPic(this, picture, x + out * (HALF_WIDTH - 14), y - HALF_HEIGHT + 5, true);
  }

  /** Swaps the tapped card with the one at the next free place. */
  private heroOrder(side: Side, tapped: number): void {
    if (this.isOrdered || side - 1 !== this.teamSelectType) return;
    const cards = this.cards[side];
    cards[tapped].touchChildren = false;
    const [place, from] = [this.teamHero, this.teamSelect.indexOf(tapped)];
    const team = side === 1 ? FightSetup.teamHero1 : FightSetup.teamHero2;
    for (const list of [this.teamSelect, team]) [list[place], list[from]] = [list[from], list[place]];
    for (const row of [place, from]) Tween.get(cards[this.teamSelect[row]]).to({ y: row * ROW_HEIGHT }, 100);
    this.addRibbon(side, RIBBONS[place], place * ROW_HEIGHT);
    if (place === 0) {
      this.teamHero = 1;
      this.changeArrow(1);
      return;
    }
    this.addRibbon(side, RIBBONS[2], 2 * ROW_HEIGHT);
    this.nextSide();
  }

  private nextSide(): void {
    // The player no longer needs the hints, and they cover the other team.
    Tips.remove();
    this.teamSelectType++;
    this.teamSelect = [0, 1, 2];
    this.teamHero = 0;
    if (this.isOrdered) {
      if (this.arrow) this.arrow.visible = false;
      this.hint?.detach();
      this.onOrdered();
    } else if (this.arrow) {
      this.arrow.texture = Ress.getTexture('arrow_hero2_png');
      this.arrow.x = 700;
      this.changeArrow(0);
      this.askForOther();
    }
  }

  /** Asks for the order of the opponent's team, because players don't expect that they set that, too. */
  private askForOther(): void {
    this.hint = UI.addText(this, '再给对手排个出场顺序', 375, 340, true, 23, LAMPLIGHT).outline(NIGHT, 5);
    this.hint.bold = true;
    this.hint.centerAnchor();
  }

  private changeArrow(place: number): void {
    if (this.arrow) this.arrow.y = place * ROW_HEIGHT;
  }
}
