import type { Display } from '../../engine/Display';
import type { GameRunDataVO } from '../../fight/GameRunDataVO';
import type { GameRunFighterGroup } from '../../fight/GameRunFighterGroup';
import type { MivraClip } from '../../foundation/MivraClip';
import { UI } from '../../foundation/UI';
import { EnergyBar } from './EnergyBar';
import { FighterHpBar } from './FighterHpBar';
import { FightFaceGroup } from './FightFaceGroup';
import { FightScoreUI } from './FightScoreUI';
import { FightTimeUI } from './FightTimeUI';
import { clipIn } from './parts';

/** In drawing order, the lowest first. */
const PARTS = [
  'face1',
  'face2',
  'bar1',
  'bar2',
  'energy1',
  'energy2',
  'timemc',
  'win_p1',
  'win_p2',
  'scoremc',
] as const;

/** The bars at the top of the screen, with faces, clock and won rounds. */
export class FightBar {
  private readonly parts: readonly MivraClip[];
  private readonly faces: readonly FightFaceGroup[];
  private readonly health: readonly FighterHpBar[];
  private readonly energy: readonly EnergyBar[];
  private readonly time: FightTimeUI;
  private readonly wins: Display;
  private readonly score: FightScoreUI | null;

  /** Moves the parts of the bars from their own clip into `root`, the clip of the HUD. */
  constructor(root: MivraClip, match: GameRunDataVO, hasScore: boolean) {
    const frame = clipIn(root, 'hpbarmc');
    this.parts = PARTS.map((name) => clipIn(frame, name));
    const [face1, face2, bar1, bar2, energy1, energy2, time, win1, , score] = this.parts;
    this.faces = [new FightFaceGroup(face1), new FightFaceGroup(face2)];
    this.health = [new FighterHpBar(bar1), new FighterHpBar(bar2)];
    this.energy = [new EnergyBar(energy1, 1), new EnergyBar(energy2, 2)];
    this.time = new FightTimeUI(time, match);
    this.wins = win1;
    this.score = hasScore ? new FightScoreUI(score) : null;
    for (const part of this.parts) {
      part.x += frame.x;
      part.y += frame.y;
      root.addChild(part);
    }
    frame.detach();
  }

  set visible(on: boolean) {
    for (const part of this.parts) part.visible = on;
  }

  setFighter(groups: readonly GameRunFighterGroup[]): void {
    groups.forEach((group, i) => {
      this.faces[i].setFighter(group, i + 1);
      if (!group.currentFighter) return;
      this.health[i].setFighter(group.currentFighter);
      this.energy[i].setFighter(group.currentFighter);
    });
  }

  render(): void {
    for (const bar of this.health) bar.render();
    for (const bar of this.energy) bar.render();
    this.time.render();
  }

  removeAssists(): void {
    for (const group of this.faces) group.removeAssist();
  }

  /** Adds a mark for a won round on the winner's side of the clock. */
  showWin(side: number): void {
    const mark = UI.addPic(this.wins, 'smask_png', side === 1 ? 10 : 170, 0);
    if (side !== 1) mark.scaleX = -1;
  }

  setScore(score: number): void {
    if (this.score) this.score.number = score;
  }
}
