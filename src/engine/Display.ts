import { BoundingBox } from './BoundingBox';
import { clamp } from './clamp';
import { Dispatcher } from './Dispatcher';
import type { Filter } from './filters';
import { nextHashCode } from './hashCode';
import { matrixAt, matrixBetween } from './matrices';
import { Container, Graphics, RenderLayer } from './pixi';
import { Rectangle } from './Rectangle';

const DEGREES = 180 / Math.PI;

/** Base class of everything on the display tree. */
export class Display extends Container {
  /** Whether anything is drawn: true in the browser, false in Node. Set it before the first display is created. */
  static draws = false;

  readonly hashCode = nextHashCode();
  declare parent: Display | null;

  /** Whether the display takes touches within its rectangle. Otherwise they pass through. */
  touchEnabled = false;
  /** When false, no child of this display takes touches. */
  touchChildren = true;
  /**
   * Set when `scrollRect` fills the whole screen. Then nothing has to be hidden, which saves a mask; masks are slow on
   * phones.
   */
  fillsScreen = false;

  // These fields are set from the start: adding them during a fight would make the browser compile the drawing code
  // again.
  override sortableChildren = false;
  override sortDirty = false;

  private dispatcher: Dispatcher | null = null;
  private onStage = false;
  private ownFilters: readonly Filter[] = [];
  private cover: Container | null = null;
  private window: Rectangle | null = null;
  private windowX = 0;
  private windowY = 0;
  private windowMask: Graphics | null = null;
  private backdrop: RenderLayer | null = null;
  private isScenery = false;

  constructor() {
    super();
    // The browser also compiles again when a field that held only whole numbers gets its first fraction.
    this.alpha = 0.5;
    this.alpha = 1;
  }

  override get name(): string {
    return this.label ?? '';
  }
  override set name(value: string) {
    this.label = value;
  }

  get scaleX(): number {
    return this.scale.x;
  }
  set scaleX(value: number) {
    this.scale.x = value;
  }

  get scaleY(): number {
    return this.scale.y;
  }
  set scaleY(value: number) {
    this.scale.y = value;
  }

  /** Degrees, clockwise. */
  override get rotation(): number {
    return super.rotation * DEGREES;
  }
  override set rotation(value: number) {
    super.rotation = value / DEGREES;
  }

  /**
   * The point, in the display's own unscaled coordinates, that lies at `x` and `y` and around which it scales and
   * rotates.
   */
  get anchorOffsetX(): number {
    return this.pivot.x - this.windowX;
  }
  set anchorOffsetX(value: number) {
    this.pivot.x = value + this.windowX;
  }

  get anchorOffsetY(): number {
    return this.pivot.y - this.windowY;
  }
  set anchorOffsetY(value: number) {
    this.pivot.y = value + this.windowY;
  }

  setScale(scale: number): void {
    this.scale.set(scale, scale);
  }

  /** Moves the anchor to the middle of the current content. */
  centerAnchor(): void {
    this.anchorOffsetX = this.width / 2;
    this.anchorOffsetY = this.height / 2;
  }

  /** Size of the content, without the display's own scale. */
  override get width(): number {
    return this.getContentBounds().width;
  }
  override get height(): number {
    return this.getContentBounds().height;
  }

  get numChildren(): number {
    return this.children.length;
  }

  /**
   * Dispatches the display's events: 'touchBegin', 'touchMove', 'touchEnd', 'touchReleaseOutside', 'added', 'removed'.
   */
  get events(): Dispatcher {
    this.dispatcher ??= new Dispatcher();
    return this.dispatcher;
  }

  get isOnStage(): boolean {
    return this.onStage;
  }

  set filterList(filters: readonly Filter[] | null) {
    this.ownFilters = filters ?? [];
    if (!Display.draws) return;
    const tint = filters?.length === 1 ? filters[0].tint : null;
    this.tint = tint ? [...tint] : 0xffffff;
    this.filters = tint || !filters?.length ? (null as never) : filters.map((filter) => filter.native);
  }
  /** The filters as they were set. To change one, set a new list. */
  get filterList(): readonly Filter[] {
    return this.ownFilters;
  }

  /** Shows only what lies under the mask. The mask itself is not drawn. A bitmap masks by its alpha. */
  override get mask(): Container | null {
    return this.cover;
  }
  override set mask(mask: Container | null) {
    this.cover = mask;
    if (mask) this.setMask({ channel: 'alpha' });
    super.mask = mask instanceof Display ? mask.asMask() : mask;
  }

  protected asMask(): Container {
    return this;
  }

  /** Shows only this part of the content. Its top left corner is drawn where that of the whole content would be. */
  get scrollRect(): Rectangle | null {
    return this.window;
  }
  set scrollRect(rect: Rectangle | null) {
    const { anchorOffsetX, anchorOffsetY } = this;
    this.window = rect;
    this.windowX = rect?.x ?? 0;
    this.windowY = rect?.y ?? 0;
    if (!this.fillsScreen) this.cutTo(rect);
    this.pivot.set(anchorOffsetX + this.windowX, anchorOffsetY + this.windowY);
  }

  /** Hides everything outside of a rectangle; null shows everything again. */
  cutTo(rect: Rectangle | null): void {
    if (rect) {
      if (!this.windowMask) {
        this.windowMask = new Graphics().rect(0, 0, 1, 1).fill(0xffffff);
        super.addChild(this.windowMask);
        this.mask = this.windowMask;
      }
      this.windowMask.position.set(rect.x, rect.y);
      this.windowMask.scale.set(rect.width, rect.height);
    } else if (this.windowMask) {
      this.mask = null;
      this.windowMask.destroy();
      this.windowMask = null;
    }
  }

  override addChild<T extends Container[]>(...children: T): T[0] {
    for (const child of children) {
      const isNew = child.parent !== this;
      if (!isNew && this.children[this.children.length - 1] === child) continue;
      super.addChild(child);
      if (isNew && this.onStage && child instanceof Display) child.enterStage();
    }
    return children[0];
  }

  override addChildAt<T extends Container>(child: T, index: number): T {
    const isNew = child.parent !== this;
    super.addChildAt(child, clamp(index, 0, this.children.length));
    if (isNew && this.onStage && child instanceof Display) child.enterStage();
    return child;
  }

  override removeChild<T extends Container[]>(...children: T): T[0] {
    for (const child of children) {
      if (child.parent !== this) continue;
      super.removeChild(child);
      if (child instanceof Display) child.leaveStage();
    }
    return children[0];
  }

  /** Removes child displays, but not the PixiJS objects with which this display draws itself. */
  override removeChildren(begin = 0, end = this.children.length): Container[] {
    const leaving = this.children.slice(begin, end).filter((child) => child instanceof Display);
    for (const child of leaving) this.removeChild(child);
    return leaving;
  }

  /** Opens a backdrop below all children. Descendants that call `sinkToBackdrop` are drawn there. */
  openBackdrop(): void {
    if (!Display.draws || this.backdrop) return;
    this.backdrop = new RenderLayer({ sortableChildren: true });
    super.addChildAt(this.backdrop, 0);
  }

  /**
   * Draws this display in the backdrop of its nearest ancestor that has one; a higher `depth` is farther behind. It
   * still moves with its parent, but doesn't count for the parent's size, because the rules of a fight use sizes.
   */
  sinkToBackdrop(depth: number): void {
    this.isScenery = true;
    if (!Display.draws || this.parentRenderLayer) return;
    this.zIndex = -depth;
    for (let around: Display | null = this.parent; around; around = around.parent) {
      if (!around.backdrop) continue;
      around.backdrop.attach(this);
      return;
    }
  }

  /** Removes the display from its parent, if it has one. */
  detach(): void {
    this.parent?.removeChild(this);
  }

  findChild(name: string): Display | null {
    for (const child of this.children) if (child instanceof Display && child.name === name) return child;
    return null;
  }

  /** Called when the display reaches the stage, before the call that adds it returns. */
  protected onAdded(): void {}

  /** Called when the display leaves the stage, before the call that removes it returns. */
  protected onRemoved(): void {}

  protected enterStage(): void {
    if (this.onStage) return;
    this.onStage = true;
    // A display that sank before it was on the stage, or that has moved, finds its backdrop only now.
    if (this.isScenery) this.sinkToBackdrop(-this.zIndex);
    // A child may remove its siblings when it is added.
    for (const child of [...this.children]) {
      if (child instanceof Display && child.parent === this && this.onStage) child.enterStage();
    }
    if (!this.onStage) return;
    this.onAdded();
    this.dispatcher?.dispatchEvent({ type: 'added' });
  }

  private leaveStage(): void {
    if (!this.onStage) return;
    this.onStage = false;
    this.parentRenderLayer?.detach(this);
    for (const child of [...this.children]) if (child instanceof Display) child.leaveStage();
    this.onRemoved();
    this.dispatcher?.dispatchEvent({ type: 'removed' });
  }

  /**
   * Writes the rectangle that the display itself draws, in its own coordinates, to `_out`. Returns false if it draws
   * nothing.
   */
  protected ownContent(_out: Rectangle): boolean {
    return false;
  }

  /**
   * The rectangle around everything that is drawn, in the display's own coordinates; without size if nothing is drawn.
   */
  getContentBounds(out = new Rectangle()): Rectangle {
    return this.getTransformedBounds(this, out);
  }

  /** The same in the coordinates of another display of the same tree. An empty display has a position but no size. */
  getTransformedBounds(space: Display, out = new Rectangle()): Rectangle {
    const matrix = matrixBetween(this, space, matrixAt(0));
    reach.clear();
    this.collect(0);
    if (reach.isEmpty) return out.set(matrix.tx, matrix.ty, 0, 0);
    return out.set(reach.left, reach.top, reach.right - reach.left, reach.bottom - reach.top);
  }

  /**
   * Adds what this display and its descendants draw to `reach`. `matrixAt(depth)` holds the transform to the target
   * coordinates.
   */
  private collect(depth: number): void {
    const matrix = matrixAt(depth);
    if (this.window) {
      reach.include(this.window, matrix);
      return;
    }
    if (this.ownContent(own)) reach.include(own, matrix);
    for (const child of this.children) {
      if (!(child instanceof Display) || child.isScenery) continue;
      child.updateLocalTransform();
      matrixAt(depth + 1).appendFrom(child.localTransform, matrix);
      child.collect(depth + 1);
    }
  }

  /**
   * Whether a point in stage coordinates lies within the display's content, or within other `bounds` in its own
   * coordinates.
   */
  containsStagePoint(x: number, y: number, bounds: Rectangle = this.getContentBounds(touched)): boolean {
    let root: Display = this;
    while (root.parent) root = root.parent;
    const m = matrixBetween(this, root, matrixAt(0)).invert();
    const localX = m.a * x + m.c * y + m.tx;
    const localY = m.b * x + m.d * y + m.ty;
    return (
      localX >= bounds.x &&
      localX < bounds.x + bounds.width &&
      localY >= bounds.y &&
      localY < bounds.y + bounds.height
    );
  }
}

const own = new Rectangle();
const touched = new Rectangle();
const reach = new BoundingBox();
