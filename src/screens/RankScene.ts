import { DefAssist } from '../content/DefAssist';
import { DefHero } from '../content/DefHero';
import { GameMode } from '../content/GameMode';
import { FightSetup } from '../fight/FightSetup';
import { Flash } from '../foundation/Flash';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { DataAssis } from '../progress/DataAssis';
import { DataHero } from '../progress/DataHero';
import { Roster } from '../roster/index';
import { FightloadScene } from './FightloadScene';
import { GuiZeLayer } from './GuiZeLayer';
import { HeroLayer } from './HeroLayer';
import { openScene } from './openScene';
import { sink } from './sink';
import { addReturn } from './stall';

/** Stages for ranked fights, by their index in `FightSetup.map_lst`. */
const PLACES = [0, 2, 4, 5, 3];

/** The ranked lobby: the player's fighter, and a button for a fight against a random opponent. */
export class RankScene extends Scene {
  /** True during a ranked fight against the computer. */
  static RANK_CPU_FLAG = false;

  override onEnter(): void {
    RankScene.RANK_CPU_FLAG = false;
    const x = UI.WINSIZE_W / 2;
    UI.addBg(this);
    const podium = this.addChild(new HeroLayer());
    void podium.dropHeroHere(DataHero.select_hero_index);
    const rules = () => SceneManager.Instance.pushScene(new GuiZeLayer(this));
    sink(UI.addBtnTouch(this, 'guizeBtn_png', x, 100, true, rules));
    sink(
      UI.addBtnTouch(this, 'rankFight_png', x + 200, UI.WINSIZE_H - 180, true, () => this.rankPVPActDone()),
    );
    addReturn(this);
  }

  /** Starts a fight against a random opponent, on a random stage. */
  private rankPVPActDone(): void {
    this.touchChildren = false;
    const here = DefHero.data.map(({ NAME }) => NAME).filter(Roster.has);
    const hero = DefHero.getHeroName(DataHero.select_hero_index);
    FightSetup.setFightData(
      Roster.has(hero) ? hero : here[0],
      here[Flash.random(here.length)],
      DefAssist.getAssisName(DataAssis.select_assis_index),
      DefAssist.getAssisName(Flash.random(DefAssist.DEF_MAX_ASSIS)),
      PLACES[Flash.random(PLACES.length)],
    );
    GameMode.currentMode = GameMode.SINGLE_VS_CPU;
    RankScene.RANK_CPU_FLAG = true;
    this.after(200, () => openScene(new FightloadScene()));
  }
}
