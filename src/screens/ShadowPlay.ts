import { GameMode } from '../content/GameMode';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { Resources } from '../engine/Resources';
import { SheetFilm } from '../engine/SheetFilm';
import { Ease, Tween } from '../engine/Tween';
import { FightSetup } from '../fight/FightSetup';
import type { MivraClip } from '../foundation/MivraClip';
import { UI } from '../foundation/UI';
import { showOff, standingHero } from './standingHero';
import { ZOOM } from './style';

const FLOOR_Y = 308;
const HERO_SCALE = 2;
/** Distance of the fighters from the middle of the stage. */
const FIGHTER_DISTANCE = 165;

/** Milliseconds from the gong to the first attack, and from one attack to the next. */
const [FIRST_ATTACK_MS, NEXT_ATTACK_MS] = [600, 900];

/** A shadow theatre on the loading screen. Each fighter appears as soon as it is loaded. */
export class ShadowPlay extends Display {
  private readonly waited = [1, 2].map((side) => ({ side, id: FightSetup.fighters(side, false)[0] }));
  private readonly players = new Display();
  private readonly gong: Display;

  constructor() {
    super();
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    UI.addPic(this, 'background_png', x, y, true, 16);
    const lamp = new SheetFilm(Resources.getSheet('gameLoadBg_json'), 'gameLoadBg');
    lamp.centerAnchor();
    lamp.setScale(1.5);
    lamp.position.set(x, y);
    this.addChild(lamp);
    UI.cover(this, lamp);
    this.addChild(this.players);
    UI.addPic(this, 'versus_stall_png', x, y, true);
    UI.addPic(this, 'gameLoadTitle_png', x, 50, true, ZOOM);
    this.gong = UI.addPic(this, 'gameLoadIcon1_png', x, y, true, ZOOM);
  }

  /** Called when everything is loaded. The gong swells, and the fighters show an attack, one after the other. */
  strikeGong(): void {
    for (const [i, hero] of this.players.children.entries())
      Clock.setTimeout(() => showOff(hero as MivraClip), null, FIRST_ATTACK_MS + i * NEXT_ATTACK_MS);
    const { scaleX: still } = this.gong;
    const swell = Tween.get(this.gong);
    for (const size of [1.16, 0.96, 1.07, 1]) swell.to({ scaleX: still * size, scaleY: still * size }, 110);
  }

  protected override onAdded(): void {
    // In team fights the cards need all the space.
    if (!GameMode.isTeamMode()) Clock.onFrame(this.callPlayers, this);
  }

  protected override onRemoved(): void {
    Clock.offFrame(this.callPlayers, this);
  }

  private callPlayers(): void {
    const next = this.waited.find(({ id }) => Resources.has(`hero_${id}_json`));
    if (!next) return;
    this.waited.splice(this.waited.indexOf(next), 1);
    const hero = standingHero(next.id);
    if (!hero) return;
    const way = next.side === 1 ? 1 : -1;
    hero.scale.set(way * HERO_SCALE, HERO_SCALE);
    const x = UI.WINSIZE_W / 2 - way * FIGHTER_DISTANCE;
    hero.position.set(x - way * 160, FLOOR_Y);
    this.players.addChild(hero);
    Tween.get(hero).to({ x }, 300, Ease.quadOut);
  }
}
