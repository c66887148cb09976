import { DefPve } from '../../src/content/DefPve';
import { FightSetup } from '../../src/fight/FightSetup';
import { Setting } from '../../src/foundation/Setting';
import { openByName } from '../../src/screens/byName';
import { GameScene } from '../../src/screens/GameScene';

/** The part of the test of the screens that runs on the page. */

export function open(screen: 'home' | 'win' | 'loss'): void {
  openByName(screen);
}

/** Ends the running fight with this result. */
export function finish(won: boolean): void {
  const fight = GameScene.instance!;
  fight.endFight();
  fight.showResult(won);
}

/** Returns what the player has chosen for the fight. */
export function setup() {
  const { hero1, hero2, teamHero1, map_id } = FightSetup;
  return { hero1, hero2, teamHero1, map_id };
}

export function setOpponents(team: typeof FightSetup.teamHero2): void {
  FightSetup.teamHero2 = team;
}

export function setArcadeStage(stage: number): void {
  DefPve.pve_single = stage;
}

/** Sets short fights, and keys instead of buttons. */
export function playByKeyboard(): void {
  Setting._life = 0.5;
  GameScene._isMobile = false;
}
