import { clamp } from '../engine/clamp';
import type { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';

interface Point {
  x: number;
  y: number;
}

/** Pixels drawn beyond each edge of the view, so that a shake shows no gap. */
export const MARGIN = 16;
/** Height of a fighter, with some space above the head. */
const BODY_HEIGHT = 90;

/** Follows the fighters: moves and scales the layer that holds the stage, easing towards its target. */
export class GameCamera {
  focusX = true;
  focusY = true;
  offsetX = 0;
  offsetY = 0;
  /** Chooses the zoom by the distance between the two fighters. */
  autoZoom = false;
  autoZoomMin = 1;
  autoZoomMax = 3;
  stop = false;
  /** Each frame covers 1/tweenSpd of the remaining distance; at 1 or less the camera jumps. */
  tweenSpd = 0;

  private _zoom = 1;
  private _stageScale = 1;
  private readonly _noTweenRect: Rectangle;
  private readonly _rect: Rectangle;
  private _stageBounds = new Rectangle();
  private _point: Point | null = null;
  private _focus: readonly Display[] | null = null;
  /** Half the size of the visible area. */
  private _foffsetX = 0;
  private _foffsetY = 0;
  /** Limits for the view's top left corner; null for a camera without limits. */
  private readonly _fbR: { left: number; top: number; right: number; bottom: number } | null;
  private readonly shown = new Rectangle();

  constructor(
    private readonly _stage: Display,
    private readonly _screenSize: Readonly<Point>,
    public stageSize: Readonly<Point> | null = null,
    withLimits = false,
  ) {
    _stage.fillsScreen = true;
    this._rect = new Rectangle(0, 0, _screenSize.x, _screenSize.y);
    this._noTweenRect = new Rectangle(0, 0, _screenSize.x, _screenSize.y);
    this._fbR = withLimits ? { left: 0, top: 0, right: 0, bottom: 0 } : null;
    this.setStageBounds();
    if (!stageSize) this.setStageSizeFromDisplay(_stage);
  }

  getScreenRect(eased = false): Rectangle {
    return eased ? this._rect : this._noTweenRect;
  }

  getZoom(eased = false): number {
    return eased ? this._stageScale : this._zoom;
  }

  setZoom(zoom: number): void {
    this._zoom = zoom;
    const width = this._screenSize.x / zoom;
    const height = this._screenSize.y / zoom;
    this._noTweenRect.width = width;
    this._noTweenRect.height = height;
    this._foffsetX = width / 2;
    this._foffsetY = height / 2;
    if (!this._fbR) return;
    const bounds = this._stageBounds;
    this._fbR.left = bounds.x;
    this._fbR.top = bounds.y * zoom;
    this._fbR.right = bounds.x + bounds.width - width;
    this._fbR.bottom = bounds.height - height;
  }

  setStageBounds(bounds: Rectangle = this._stage.getContentBounds()): void {
    this._stageBounds = bounds;
    this.setZoom(this._zoom);
  }

  setStageSizeFromDisplay(display: Display): void {
    const { x, y, width, height } = display.getContentBounds();
    this.stageSize = { x: width + x, y: height + y };
  }

  focus(targets: readonly Display[], now = false): void {
    this._focus = targets;
    this._point = targets.length > 1 ? { x: 0, y: 0 } : null;
    if (now) this.updateNow();
  }

  /** Jumps to the target without easing. */
  updateNow(): void {
    const speed = this.tweenSpd;
    this.tweenSpd = 0;
    this.render();
    this.tweenSpd = speed;
  }

  move(x: number, y: number): void {
    this._focus = null;
    this._point = { x, y };
  }

  render(): void {
    const targets = this._focus?.length ? this._focus : null;
    if (this.stop || (!targets && !this._point)) return;
    if (targets && targets.length > 1) this.renderTwo(targets[0], targets[targets.length - 1]);
    const aim = this._point ?? (targets as readonly Display[])[0];
    if (this.focusX) this.setX(aim.x - (this._foffsetX + this.offsetX));
    if (this.focusY) this.setY(aim.y - (this._foffsetY + this.offsetY));
    if (this._stageScale !== this._zoom) this.renderZoom();
    this.applySet();
  }

  private applySet(): void {
    const { x, y, width, height } = this._rect;
    const scale = this._stageScale;
    this._stage.scrollRect = this.shown.set(x - MARGIN, y - MARGIN, width + 2 * MARGIN, height + 2 * MARGIN);
    this._stage.setScale(scale);
    this._stage.position.set(-MARGIN * scale, -MARGIN * scale);
  }

  /** Zooms so that both fighters fit: in at most four fifths of the width, and with room above the upper one. */
  private renderTwo(a: Display, b: Display): void {
    const [dx, dy] = [Math.abs(a.x - b.x), Math.abs(a.y - b.y)];
    const point = this._point as Point;
    if (this.focusX) point.x = Math.min(a.x, b.x) + dx / 2;
    if (this.focusY) point.y = Math.min(a.y, b.y) + dy / 2;
    if (!this.autoZoom) return;
    const zoomX = this.focusX ? (this._screenSize.x / dx) * 0.8 : this._zoom;
    const zoomY = this.focusY ? this._screenSize.y / (dy + BODY_HEIGHT) : this._zoom;
    this.setZoom(clamp(Math.min(zoomX, zoomY), this.autoZoomMin, this.autoZoomMax));
  }

  setX(x: number): void {
    const limited = this._fbR ? clamp(x, this._fbR.left, this._fbR.right) : x;
    this._noTweenRect.x = limited;
    this._rect.x = this.ease(this._rect.x, limited);
  }

  setY(y: number): void {
    const limited = this._fbR ? clamp(y, this._fbR.top, this._fbR.bottom) : y;
    this._noTweenRect.y = limited;
    this._rect.y = this.ease(this._rect.y, limited);
  }

  private ease(from: number, to: number): number {
    return this.tweenSpd > 1 ? from + (to - from) / this.tweenSpd : to;
  }

  private renderZoom(): void {
    if (this._zoom <= 0) throw new Error('zoom 不能 <= 0 !');
    // Eases the view's size, as its corner is eased. Easing the scale itself could move a fighter out of view.
    this._stageScale = 1 / this.ease(1 / this._stageScale, 1 / this._zoom);
    this._rect.width = this._screenSize.x / this._stageScale + 1;
    this._rect.height = this._screenSize.y / this._stageScale + 1;
  }

  // Nothing calls this yet.

  moveCenter(): void {
    if (this.stageSize) this.move(this.stageSize.x / 2, this.stageSize.y / 2);
  }
}
