import { GameConfig } from '../content/GameConfig';
import { Display } from '../engine/Display';
import { Log } from '../engine/Log';
import { Rectangle } from '../engine/Rectangle';
import type { FighterMain } from '../fighter/FighterMain';
import type { IGameSprite } from '../fighter/IGameSprite';
import { isFighter } from '../fighter/isFighter';
import { EffectCtrl } from './EffectCtrl';
import type { FightHost } from './FightHost';
import type { FightUI } from './FightUI';
import type { EffectsView } from './FightViews';
import { GameCamera, MARGIN } from './GameCamera';
import { GameCtrl } from './GameCtrl';
import { GameLogic } from './GameLogic';
import type { GameRunFighterGroup } from './GameRunFighterGroup';
import type { MapMain } from './MapMain';

/** Zoom at which one fighter fills the view. */
const CLOSE_UP_ZOOM = 3.5;

/** The fight on the display tree: sky, stage, sprites, camera and HUD. */
export class GameState extends Display {
  readonly gameLayer = new Display();
  readonly playerLayer = new Display();
  camera: GameCamera | null = null;
  gameUI: FightUI | null = null;
  private readonly _gameSprites: IGameSprite[] = [];
  private _map: MapMain | null = null;
  private _cameraFocus: Display[] = [];
  private host: FightHost | null = null;
  private effectsView: EffectsView | null = null;

  /** Links the parts of the fight, before stage and fighters are added. */
  build(host: FightHost): void {
    const fight = GameCtrl.I;
    fight.initlize(this, host);
    this.host = host;
    this.effectsView = host.views.effects(this);
    new EffectCtrl(fight, this, this.effectsView);
  }

  getMap(): MapMain | null {
    return this._map;
  }
  getGameSprites(): readonly IGameSprite[] {
    return this._gameSprites;
  }

  addGameSprite(sprite: IGameSprite): void {
    if (this._gameSprites.includes(sprite)) return;
    this._gameSprites.push(sprite);
    const display = sprite.getDisplay();
    if (display) this.playerLayer.addChild(display);
  }

  removeGameSprite(sprite: IGameSprite): void {
    const index = this._gameSprites.indexOf(sprite);
    if (index < 0) return;
    this._gameSprites.splice(index, 1);
    const display = sprite.getDisplay();
    if (display) this.playerLayer.removeChild(display);
  }

  initFight(side1: GameRunFighterGroup, side2: GameRunFighterGroup, map: MapMain, ui: FightUI): void {
    this._map = map;
    map.gameState = this;
    if (map.bgLayer) this.addChild(map.bgLayer);
    this.addChild(this.gameLayer);
    this.playerLayer.openBackdrop();
    for (const layer of [map.mapLayer, this.playerLayer, map.frontFixLayer, map.frontLayer]) {
      if (layer) this.gameLayer.addChild(layer);
    }
    this.placeFighters(side1, side2);
    if (!map.mapLayer) throw new Error('map is error! :: mapLayer is null!');
    this.initCamera();
    this.camera?.focus(this._cameraFocus);
    this.gameUI = ui;
    ui.initlize(side1, side2);
    this.addChild(ui.getUI());
  }

  resetFight(side1: GameRunFighterGroup, side2: GameRunFighterGroup): void {
    Log.info('重新开始战斗');
    this.placeFighters(side1, side2);
    for (const fighter of [side1.currentFighter, side2.currentFighter]) {
      if (!fighter) continue;
      fighter.getMC()?.stopHurtFly();
      fighter.getCtrler().getMcCtrl().isTouchFloor = true;
      fighter.idle();
      fighter.updatePosition();
    }
    this.gameUI?.initlize(side1, side2);
    this.cameraResume();
  }

  private placeFighters(side1: GameRunFighterGroup, side2: GameRunFighterGroup): void {
    this._cameraFocus = [];
    const place = (fighter: FighterMain | null, at: MapMain['p1pos'], direct: number) => {
      if (!fighter || !at) return;
      GameLogic.resetFighterHP(fighter);
      fighter.x = at.x;
      fighter.y = at.y;
      fighter.direct = direct;
      fighter.updatePosition();
      this._cameraFocus.push(fighter.getDisplay() as Display);
    };
    place(side1.currentFighter, this._map?.p1pos ?? null, 1);
    place(side2.currentFighter, this._map?.p2pos ?? null, -1);
  }

  private initCamera(): void {
    const map = this._map;
    if (this.camera || !map?.mapLayer) return;
    const view = GameConfig.GAME_SIZE;
    const size = map.getStageSize();
    const camera = new GameCamera(this.gameLayer, view, size, true);
    camera.offsetY = map.getMapBottomDistance();
    const width = size.x - 2 * MARGIN;
    camera.setStageBounds(new Rectangle(map.mapLayer.x + MARGIN, -800, width, size.y));
    camera.autoZoom = true;
    camera.autoZoomMin = view.x / width;
    camera.autoZoomMax = 2.5;
    camera.tweenSpd = this.cameraSpeed;
    camera.setZoom(2);
    camera.setX(-(size.x - 350));
    camera.setY(-(map.bottom - 200));
    this.camera = camera;
  }

  private get cameraSpeed(): number {
    return GameConfig.CAMERA_TWEEN_SPD / GameConfig.SPEED_PLUS_DEFAULT;
  }

  cameraFocusOne(display: Display): void {
    this.follow([display]);
    this.camera?.setZoom(CLOSE_UP_ZOOM);
  }

  cameraResume(): void {
    this.follow(this._cameraFocus);
  }

  private follow(targets: readonly Display[]): void {
    if (!this.camera) return;
    this.camera.focus(targets);
    this.camera.tweenSpd = this.cameraSpeed;
  }

  showHud(visible: boolean): void {
    this.gameUI?.view.setVisible(visible);
  }

  /** Runs every frame, also while the fight is held. Shows the sprites where the last frame left them. */
  render(): void {
    this.bringSmallerToFront();
    this.camera?.render();
    this.effectsView?.followCamera();
    this.gameUI?.render();
    if (this.camera) this._map?.render(-this.camera.getScreenRect(true).x);
  }

  /** Draws the smaller of two fighters in front while both stand in the same spot. */
  private bringSmallerToFront(): void {
    for (const one of this._gameSprites)
      for (const other of this._gameSprites)
        if (isFighter(one) && isFighter(other) && one.hides(other)) other.standBefore(one);
  }

  /** Shows the new positions at once, without easing, after a new round has moved the fighters. */
  cut(): void {
    this.camera?.updateNow();
    this.effectsView?.render();
    this.effectsView?.followCamera();
    this.gameUI?.show();
    if (this.camera) this._map?.render(-this.camera.getScreenRect(true).x);
  }

  /** Returns where a sprite, or a point at `dx`, `dy` from it, is seen, in this display's coordinates. */
  getGameSpriteGlobalPosition(sprite: IGameSprite, dx = 0, dy = 0): { x: number; y: number } {
    const camera = this.camera as GameCamera;
    const [view, zoom] = [camera.getScreenRect(true), camera.getZoom(true)];
    return { x: (sprite.getx() + dx - view.x) * zoom, y: (sprite.gety() + dy - view.y) * zoom };
  }

  /** Only the first call has an effect: at a second one the next fight may already be running. */
  destory(): void {
    if (!this.host) return;
    this.host.clearButtons();
    this.host = null;
    this.effectsView = null;
    this.removeChildren();
    for (const sprite of [...this._gameSprites]) this.removeGameSprite(sprite);
    this.playerLayer.removeChildren();
    this.gameLayer.removeChildren();
    this.camera = null;
    GameCtrl.I.destory();
    this.gameUI?.destory();
    this.gameUI = null;
    if (EffectCtrl.exists) EffectCtrl.I.destory();
    this._map?.destory();
    this._map = null;
  }

  // Nothing calls these yet.

  get display(): Display {
    return this;
  }
  afterBuild(): void {}

  /** Meant for drawing body boxes and hit boxes in debugging. Does nothing. */
  drawGameRect(_area: Rectangle, _color = 0xff0000, _alpha = 0.5, _clear = false): void {}
  clearDrawGameRect(): void {}
}
