import { DefAssist } from '../content/DefAssist';
import { DefHero } from '../content/DefHero';
import type { Bitmap } from '../engine/Bitmap';
import { Display } from '../engine/Display';
import { Tween } from '../engine/Tween';
import type { MivraClip } from '../foundation/MivraClip';
import { Ress } from '../foundation/Ress';
import { UI } from '../foundation/UI';
import { DataAssis } from '../progress/DataAssis';
import { DataHero } from '../progress/DataHero';
import { Roster } from '../roster/index';
import { dropIn, riseUp } from './arrive';
import { posingHero } from './posingHero';

/** Makes the fighter fill the space between the drum and the sign. */
const HERO_SCALE = 1.9;

/** A fighter on a drum, for lobbies. On the player's own drum the assist's face stands beside it. */
export class HeroLayer extends Display {
  private heroBody: MivraClip | null = null;
  /** Id of the fighter that was requested last. Earlier ones that load later are dropped. */
  private requestedId = '';
  private row = 0;
  private assistIcon: Bitmap | null = null;
  private dust!: MivraClip;

  /**
   * A tap on the sign above the drum calls `onChange`; without it, the next fighter appears. `isOpponent` puts the drum
   * on the right half of the screen.
   */
  constructor(
    private readonly onChange: (() => void) | null = null,
    private readonly isOpponent = false,
  ) {
    super();
  }

  private get x0(): number {
    return UI.WINSIZE_W / 2 + (this.isOpponent ? 200 : -200);
  }

  protected override onAdded(): void {
    if (this.numChildren > 0) return;
    const { x0, isOpponent } = this;
    const foot = UI.WINSIZE_H - 100;
    riseUp(UI.addPic(this, isOpponent ? 'select_target_png' : 'select_desk_png', x0, foot, true));
    const sign = isOpponent ? 'select_bg2_png' : 'select_bg_png';
    dropIn(UI.addBtn(this, sign, x0, UI.WINSIZE_H - 251, true, this.onChange ?? (() => this.callNext())));
    this.addHand();
    this.addDust();
    if (!isOpponent) this.addAssist();
  }

  /** Adds a moving hand that points at the sign. */
  private addHand(): void {
    const [high, low] = [UI.WINSIZE_H - 309, UI.WINSIZE_H - 301];
    const way = this.isOpponent ? -1 : 1;
    const hand = UI.addPic(this, 'hand_png', this.x0 - way * 90, high, true);
    hand.scaleX = way;
    Tween.get(hand, { loop: true }).to({ y: low }, 300).to({ y: high }, 300);
  }

  /** Adds the dust that rises when a fighter steps on the drum. */
  private addDust(): void {
    this.dust = UI.addMovie(this, 'XG_luodi_hero', this.x0, UI.WINSIZE_H - 100);
    this.dust.setScale(6);
    this.dust.visible = false;
    this.dust.addFrameScript(null, [7, () => this.hideDust()]);
  }

  private hideDust(): void {
    this.dust.visible = false;
  }

  private addAssist(): void {
    const [x, y] = [UI.WINSIZE_W / 2 - 144, UI.WINSIZE_H - 151];
    const face = `${DefAssist.getAssisName(DataAssis.select_assis_index)}_png`;
    // Fills the opening of the frame.
    this.assistIcon = UI.addPic(this, face, x + 3, y + 4, false, 0.64);
    UI.addPic(this, 'heros_iconbg1_png', x, y, false, 0.6);
  }

  /** Puts the fighter of a row of `DefHero` on the drum, in place of the one before. */
  async dropHeroHere(row = 0): Promise<void> {
    const id = DefHero.getHeroName(row);
    this.row = row;
    this.requestedId = id;
    const hero = await posingHero(id);
    if (this.requestedId !== id) return;
    this.heroBody?.detach();
    this.heroBody = hero;
    if (!hero) return;
    hero.position.set(this.x0, UI.WINSIZE_H - 100);
    hero.setScale(HERO_SCALE);
    // Behind the sign and the assist's face.
    this.addChildAt(hero, 1);
    this.addChildAt(this.dust, 2).visible = true;
    this.dust.gotoAndPlay(1);
  }

  /** Shows the next fighter that is available. On the player's own drum this also selects it. */
  private callNext(): void {
    let { row } = this;
    do row = (row + 1) % DefHero.data.length;
    while (!Roster.has(DefHero.getHeroName(row)));
    if (!this.isOpponent) DataHero.heroes.selected = row;
    void this.dropHeroHere(row);
  }

  changeAssis(row: number): void {
    if (this.assistIcon) this.assistIcon.texture = Ress.getTexture(`${DefAssist.getAssisName(row)}_png`);
  }

  /** Shows the player's selected fighter and assist again. */
  returnChangeBack(): void {
    void this.dropHeroHere(DataHero.select_hero_index);
    this.changeAssis(DataAssis.select_assis_index);
  }
}
