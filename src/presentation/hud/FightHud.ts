import { btn_actionCtrl } from '../../control/btn_actionCtrl';
import type { Display } from '../../engine/Display';
import { Rectangle } from '../../engine/Rectangle';
import type { HudView } from '../../fight/FightViews';
import { GameCtrl } from '../../fight/GameCtrl';
import type { GameRunDataVO } from '../../fight/GameRunDataVO';
import type { GameRunFighterGroup } from '../../fight/GameRunFighterGroup';
import { BANNER } from '../../fight/RoundBanner';
import { MivraClip } from '../../foundation/MivraClip';
import type { MovieData } from '../../foundation/MovieData';
import { Ress } from '../../foundation/Ress';
import { UI } from '../../foundation/UI';
import { FightBar } from './FightBar';
import { HitsUI } from './HitsUI';
import { clipIn } from './parts';
import { QiBar } from './QiBar';
import { RoundBannerView } from './RoundBannerView';

/** The HUD is drawn 800 wide and shown at this scale, in the middle of the screen. */
const SCALE = 0.8;
/** From this zoom on the qi bars stay in their own places. */
const FIXED_BARS_ZOOM = 1.5;
/** The size of a standing fighter, in pixels of the stage. */
const [BODY_WIDTH, BODY_HEIGHT] = [42, 75];

/** The HUD of a fight: bars, faces, clock, combo counters and banners. Touches pass through it. */
export class FightHud implements HudView {
  readonly display: MivraClip;
  private readonly bars: FightBar;
  private readonly qi: readonly QiBar[];
  private readonly hits: readonly HitsUI[];
  private readonly banner: RoundBannerView;
  /** True from the end of a round to the next one. The touch controls are hidden meanwhile. */
  private isDecided = false;

  constructor(match: GameRunDataVO, hasScore: boolean) {
    const root = new MivraClip(['fightui0_json'], Ress.getRes('fightui_json') as MovieData, 'fightui');
    this.display = root;
    root.setScale(SCALE);
    root.position.set(UI.WINSIZE_W / 2 - 400 * SCALE, 110);
    this.banner = new RoundBannerView(clipIn(root, 'startKOmc'), fightersFromMiddle);
    this.hits = [1, 2].map((side) => new HitsUI(clipIn(root, `hits${side}`), side));
    this.qi = [1, 2].map((side) => new QiBar(clipIn(root, `fzqi${side}`), side));
    this.bars = new FightBar(root, match, hasScore);
    this.showBars(false);
  }

  setFighters(...groups: GameRunFighterGroup[]): void {
    this.bars.setFighter(groups);
    groups.forEach(({ currentFighter }, i) => {
      if (currentFighter) this.qi[i].setFighter(currentFighter);
    });
  }

  render(): void {
    this.bars.render();
    for (const bar of this.qi) bar.render();
    btn_actionCtrl.instance?.fadeOverFighters(fightersOnScreen(), this.isDecided);
  }

  setVisible(on: boolean): void {
    this.display.visible = on;
    for (const counter of this.hits) counter.setVisible(on);
  }

  fadIn(): void {
    this.showBars(true);
  }
  fadOut(): void {
    this.showBars(false);
  }
  fadOutQi(): void {
    for (const bar of this.qi) bar.visible = false;
  }
  private showBars(on: boolean): void {
    this.bars.visible = on;
    for (const bar of this.qi) bar.visible = on;
  }

  removeAssistIcons(): void {
    this.bars.removeAssists();
  }

  showBanner(frame: number, x: number, y: number): void {
    this.isDecided = frame >= BANNER.ko[0];
    this.banner.show(frame, x, y);
  }
  showRoundNumber(round: number): void {
    this.banner.setRound(round);
  }
  showWinner(isPerfect: boolean): void {
    this.banner.setWinner(isPerfect);
  }

  showHits(hits: number, side: number): void {
    this.counter(side).show(hits, this.screen);
  }
  hideHits(side: number): void {
    this.counter(side).hide();
  }
  private counter(side: number): HitsUI {
    return this.hits[side === 1 ? 0 : 1];
  }
  /** The layer above the fight, which does not shake with the stage. */
  private get screen(): Display {
    return this.display.parent?.parent ?? this.display;
  }

  showWins(side: number): void {
    this.bars.showWin(side);
  }
  updateScore(score: number): void {
    this.bars.setScore(score);
  }

  /** Not called yet. Moves the qi bars together above the fight while the camera is far away. */
  renderQibarPos(zoom: number): void {
    for (const [i, bar] of this.qi.entries()) {
      if (zoom < FIXED_BARS_ZOOM) bar.moveTo(i === 0 ? 120 : 675, 60, 0.8);
      else bar.moveResume();
    }
  }

  destory(): void {
    for (const counter of this.hits) counter.destory();
    this.display.stop();
    this.display.removeChildren();
    this.display.detach();
  }
}

/**
 * Returns where each fighter will be seen when the camera has reached its target: the x from the middle of the screen,
 * in HUD pixels.
 */
function fightersFromMiddle(): number[] {
  const { camera } = GameCtrl.I.gameState;
  if (!camera) return [];
  const view = camera.getScreenRect();
  return GameCtrl.I.currentFighters().map(
    ({ x }) => ((x - view.x - view.width / 2) * camera.getZoom()) / SCALE,
  );
}

function fightersOnScreen(): Rectangle[] {
  const { gameState } = GameCtrl.I;
  if (!gameState.camera) return [];
  const zoom = gameState.camera.getZoom(true);
  return GameCtrl.I.currentFighters().map((fighter) => {
    const { x, y } = gameState.getGameSpriteGlobalPosition(fighter, -BODY_WIDTH / 2, -BODY_HEIGHT);
    return new Rectangle(x, y, BODY_WIDTH * zoom, BODY_HEIGHT * zoom);
  });
}
