import { DefAssist } from '../content/DefAssist';
import { GameMode } from '../content/GameMode';
import { FightSetup } from '../fight/FightSetup';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { Arcade } from '../startup/Arcade';
import { rollIn } from './arrive';
import { FightloadScene } from './FightloadScene';
import { HeroCard, type Side } from './HeroCard';
import { openScene } from './openScene';
import { ownSide } from './ownSide';
import { PickGrid } from './PickGrid';
import { SelectMap } from './SelectMap';
import { sendSetup } from './sendSetup';
import { addReturnUnlessAwaited, buildStall } from './stall';
import { ZOOM } from './style';
import { waitForOther } from './waitForOther';

/** Selects the assist of one side. Both sides may have the same one. */
export class SelectAssist extends Scene {
  private assistPic!: HeroCard;

  constructor(private readonly _type: Side = 1) {
    super();
  }

  override onEnter(): void {
    const title = this._type === 1 ? 'SelectAssist_title_png' : 'SelectAssist_title2_png';
    const shelf = buildStall(this, 'select_shelf_png', title);
    const grid = new PickGrid({
      choices: DefAssist.data,
      isHere: () => true,
      side: this._type,
      columnNum: 7,
      step: [100, 100],
      onShow: (row) => this.assistPic.show(DefAssist.data[row].NAME, DefAssist.data[row].NAME_CN),
      onPick: (row) => this.selectassist(DefAssist.getAssisName(row)),
    });
    grid.position.set(UI.WINSIZE_W / 2, UI.WINSIZE_H / 2 + 10);
    grid.setScale(ZOOM);
    this.addChild(grid);
    if (this._type === 1) rollIn(shelf, grid);
    if (this._type === 2) this.addAssistBox(1, FightSetup.assist1);
    this.assistPic = this.addAssistBox(this._type, DefAssist.getAssisName(0));
    grid.changeBox(0, 0);
    addReturnUnlessAwaited(this);
  }

  private addAssistBox(side: Side, id: string): HeroCard {
    const card = new HeroCard(side, id, DefAssist.data[DefAssist.getAssisIndex(id)].NAME_CN);
    card.position.set(UI.WINSIZE_W / 2 + (side === 1 ? -160 : 160), 424);
    card.setScale(ZOOM);
    return this.addChild(card);
  }

  private selectassist(id: string): void {
    if (this._type === 2) {
      FightSetup.assist2 = id;
      openScene(new SelectMap());
      return;
    }
    FightSetup.assist1 = id;
    if (GameMode.isAcrade()) {
      Arcade.goToStage();
      openScene(new FightloadScene());
    } else if (GameMode.isVsCPU()) {
      openScene(new SelectAssist(2));
    } else if (ownSide() === 1) {
      openScene(new SelectMap());
    } else {
      waitForOther(this);
      sendSetup();
    }
  }
}
