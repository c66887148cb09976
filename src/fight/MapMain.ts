import { GameConfig } from '../content/GameConfig';
import { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';
import type { StageLines } from '../fighter/FightWorld';
import type { IGameSprite } from '../fighter/IGameSprite';
import { MivraClip } from '../foundation/MivraClip';
import { Ress } from '../foundation/Ress';
import { VondUtils } from '../foundation/VondUtils';
import { FightSetup } from './FightSetup';
import { FloorVO } from './FloorVO';

interface Place {
  readonly x: number;
  readonly y: number;
}

/** Distance of the stage's bottom line from the lower edge of the view. */
const BOTTOM_MARGIN = 30;

/** The stage of a fight: its layers, its floors, and the lines that keep sprites inside. */
export class MapMain implements StageLines {
  mapLayer: MivraClip | null = null;
  frontLayer: MivraClip | null = null;
  frontFixLayer: MivraClip | null = null;
  bgLayer: Bitmap | null = null;
  p1pos: Place | null = null;
  p2pos: Place | null = null;
  left = 0;
  right = 0;
  bottom = 0;
  playerBottom = 0;
  /** The display of the fight, which knows the sprites that props may hide. */
  gameState: { getGameSprites(): readonly IGameSprite[] } | null = null;
  /** Called after the stage has been hidden or shown. */
  onVisible: (() => void) | null = null;
  private _defaultFrontPos: Place | null = null;
  private _floors: FloorVO[] = [];

  constructor(
    private readonly mapMc: MivraClip,
    private readonly mapName: string,
  ) {}

  initlize(): void {
    const marker = (name: string) => this.mapMc.getChildMovie(name);
    const start = (name: string): Place => {
      const found = marker(name);
      if (!found) throw new Error(`The stage "${this.mapName}" has no place "${name}" to start from.`);
      return found;
    };
    const shift = GameConfig.GAME_SIZE.y - (marker('line_bottom')?.y ?? 0) - BOTTOM_MARGIN;
    this.left = marker('line_left')?.x ?? 0;
    this.right = marker('line_right')?.x ?? 0;
    this.bottom = (marker('line_bottom')?.y ?? 0) + shift;
    this.playerBottom = (marker('line_player_bottom')?.y ?? 0) + shift;
    this.p1pos = { x: start('p1').x, y: start('p1').y + shift };
    this.p2pos = { x: start('p2').x, y: start('p2').y + shift };
    this.mapLayer = this.layer('map', shift);
    this.frontLayer = this.layer('front', shift);
    this.frontFixLayer = this.layer('front_fix', shift);
    this._defaultFrontPos = this.frontLayer && { x: this.frontLayer.x, y: this.frontLayer.y };
    this.bgLayer = this.sky();
    this.initFloor(shift);
    this.setVisible(true);
  }

  private layer(name: string, shift: number): MivraClip | null {
    const found = this.mapMc.getChildMovie(name);
    if (!(found instanceof MivraClip)) return null;
    this.normalizeLayer(found);
    found.y += shift;
    return found;
  }

  private sky(): Bitmap {
    const variant = FightSetup.map_sky_id === 0 ? '' : `_${FightSetup.map_sky_id}`;
    const sky = new Bitmap(Ress.getTexture(`map_${this.mapName}_sky${variant}_jpg`));
    if (sky.width > 0) sky.scaleX = GameConfig.GAME_SIZE.x / sky.width;
    this.normalizeLayer(sky);
    return sky;
  }

  /** Called for every layer before it is shown. The current stages need no change. */
  normalizeLayer(_layer: Display): void {}

  initFloor(offset: number): void {
    this._floors = [];
    const layer = this.mapMc.getChildMovie('floor');
    if (!(layer instanceof MivraClip)) return;
    layer.eachMovieChild((child) => {
      const floor = new FloorVO();
      floor.xFrom = layer.x + child.x;
      floor.xTo = floor.xFrom + child.width * child.scaleX;
      floor.y = layer.y + child.y + offset;
      this._floors.push(floor);
    });
  }

  getFloorHitTest(x: number, y: number, tolerance: number): FloorVO | null {
    for (const floor of this._floors) if (floor.hitTest(x, y, tolerance)) return floor;
    return null;
  }

  getStageSize(): Place {
    return { x: this.mapLayer?.width ?? 0, y: GameConfig.GAME_SIZE.y };
  }

  getMapBottomDistance(): number {
    return this.bottom - this.playerBottom;
  }

  /** Moves the foreground a tenth faster than the stage, and makes props transparent that cover a sprite. */
  render(viewX: number): void {
    if (this.frontLayer && this._defaultFrontPos) {
      this.frontLayer.x = viewX * 0.1 + this._defaultFrontPos.x;
      this.renderOptical(this.frontLayer);
    }
    if (this.frontFixLayer) this.renderOptical(this.frontFixLayer);
  }

  private readonly propArea = new Rectangle();
  renderOptical(layer: MivraClip): void {
    const sprites = this.gameState?.getGameSprites() ?? [];
    if (sprites.length === 0) return;
    for (const child of layer.children as Display[]) {
      if (!(child instanceof MivraClip)) continue;
      const area = child.getTransformedBounds(layer, this.propArea);
      area.x += layer.x;
      area.y += layer.y;
      child.alpha = this.checkHitGameSprite(area, sprites) ? 0.5 : 1;
    }
  }

  checkHitGameSprite(area: Rectangle, sprites: readonly IGameSprite[]): boolean {
    return sprites.some((sprite) => sprite.getArea()?.intersects(area) ?? false);
  }

  setVisible(on: boolean): void {
    for (const layer of [this.mapLayer, this.frontLayer, this.frontFixLayer, this.bgLayer]) {
      if (layer) layer.visible = on;
    }
    this.onVisible?.();
  }

  destory(): void {
    this.mapMc.stop();
    this.mapMc.removeChildren();
    this.mapLayer = this.frontLayer = this.frontFixLayer = this.bgLayer = null;
    this.gameState = null;
  }

  // Nothing calls this yet.

  /** Returns a plain bitmap with the size of a part of the stage. */
  drawBitmap(childName: string, transparent = true, color = 0): Bitmap | null {
    return VondUtils.drawDisplay(this.mapMc.getChildMovie(childName), transparent, color);
  }
}
