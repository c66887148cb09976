import { BackButton } from './BackButton';
import { Bitmap } from './Bitmap';
import { BrowserFiles } from './BrowserFiles';
import { Clock } from './Clock';
import { Display } from './Display';
import { FramePacer } from './FramePacer';
import { ColorMatrixFilter, GlowFilter } from './filters';
import { Keyboard } from './Keyboard';
import { LitBatcher } from './LitBatcher';
import { Log } from './Log';
import { Container, Texture as PixiTexture } from './pixi';
import { WebGLRenderer } from './pixiOnPage';
import { Resources } from './Resources';
import { SharpTextures } from './SharpTextures';
import { Sounds } from './Sounds';
import { stage } from './Stage';
import { Texture } from './Texture';
import { Touches } from './Touches';

export interface PageOptions {
  /** Frames run only when `step` is called, as for a screenshot of an exact frame. */
  readonly manual?: boolean;
  /** Whether the canvas can be read after it was drawn. */
  readonly keepPicture?: boolean;
}

/** Runs the game in the browser: canvas, screen size, input, and 30 frames a second. */
export class Page {
  /** The canvas has no more rows of pixels than this. More would slow down phones without a visible gain. */
  private static readonly MAX_HEIGHT = 1080;
  /** Width of a fingertip in CSS pixels. */
  private static readonly FINGERTIP = 44;

  private readonly touches = new Touches(stage, () => Page.FINGERTIP / stage.onPage.scale);
  private readonly pacer = new FramePacer();

  private constructor(
    private readonly renderer: WebGLRenderer,
    private readonly canvas: HTMLCanvasElement,
  ) {}

  /** Creates the canvas and the renderer. Call it before the first display is created. */
  static open(parent: HTMLElement, options: PageOptions = {}): Promise<Page> {
    const page = Page.build(parent, options);
    BrowserFiles.opening = page;
    return page;
  }

  private static async build(parent: HTMLElement, options: PageOptions): Promise<Page> {
    Display.draws = true;
    const { width, height } = window.matchMedia('(pointer: coarse)').matches
      ? window.screen
      : { width: window.innerWidth, height: window.innerHeight };
    stage.fit(width, height);
    const renderer = new WebGLRenderer();
    await Page.makeReady(renderer, options);
    BrowserFiles.hasMipmaps = renderer.context.supports.nonPowOf2mipmaps;
    BrowserFiles.onPicture = (picture) => renderer.texture.initSource(picture.source);
    compileShaders(renderer);
    const canvas = renderer.canvas as HTMLCanvasElement;
    parent.appendChild(canvas);
    const page = new Page(renderer, canvas);
    page.resize();
    page.listen();
    if (!options.manual) {
      page.fillScreen();
      requestAnimationFrame((now) => page.run(now));
    }
    return page;
  }

  /** Starts the renderer. This blocks the page for a while, so it waits until the first files have been requested. */
  private static async makeReady(renderer: WebGLRenderer, options: PageOptions): Promise<void> {
    await null;
    await Resources.underway();
    const ready = renderer.init({
      skipExtensionImports: true,
      width: 1,
      height: 1,
      antialias: false,
      background: 0x000000,
      preserveDrawingBuffer: options.keepPicture ?? false,
      powerPreference: 'high-performance',
      // The next attack may need a texture that wasn't drawn for a while.
      gcMaxUnusedTime: 2 * 60_000,
    });
    await ready.catch(Page.showNoWebGL);
  }

  /** Tells the player that WebGL is missing. Never resolves: loading would fail again, and the notice must stay. */
  private static showNoWebGL(error: unknown): Promise<never> {
    Log.warn('Nothing can be drawn here:', error);
    const notice = document.createElement('p');
    notice.id = 'status';
    notice.textContent = '这个浏览器没有打开 WebGL，画不出擂台。换一个新一点的浏览器再来吧';
    // Later loading messages go to the removed element.
    document.getElementById('status')?.remove();
    document.body.prepend(notice);
    return new Promise(() => {});
  }

  /** Runs the frames, then draws once. */
  step(frames = 1): void {
    Clock.step(frames);
    this.draw();
  }

  draw(): void {
    this.renderer.render(stage);
  }

  private run(now: number): void {
    requestAnimationFrame((next) => this.run(next));
    if (!this.pacer.isDue(now)) return;
    if (this.pacer.isSlow) LitBatcher.sharpens = false;
    this.step();
  }

  private resize(): void {
    const width = window.innerWidth;
    const height = window.innerHeight;
    const scale = Math.min(width / stage.stageWidth, height / stage.stageHeight);
    const density = Math.min(window.devicePixelRatio || 1, Page.MAX_HEIGHT / (stage.stageHeight * scale));
    const left = (width - stage.stageWidth * scale) / 2;
    const top = (height - stage.stageHeight * scale) / 2;
    stage.onPage = { left, top, scale };
    this.renderer.resize(
      Math.ceil(stage.stageWidth * scale * density),
      Math.ceil(stage.stageHeight * scale * density),
    );
    stage.setScale(scale * density);
    Object.assign(this.canvas.style, {
      position: 'absolute',
      left: `${left}px`,
      top: `${top}px`,
      width: `${stage.stageWidth * scale}px`,
      height: `${stage.stageHeight * scale}px`,
    });
    this.draw();
  }

  /** Switches phones to full screen in landscape. Browsers allow this only while they handle a touch. */
  private fillScreen(): void {
    window.addEventListener('pointerup', async ({ pointerType }) => {
      const root = document.documentElement;
      if (pointerType !== 'touch' || document.fullscreenElement || !root.requestFullscreen) return;
      try {
        await root.requestFullscreen({ navigationUI: 'hide' });
        await (screen.orientation as unknown as { lock(way: string): Promise<void> }).lock('landscape');
      } catch {
        // The browser may refuse.
      }
    });
  }

  private releaseInputs(): void {
    this.touches.cancelAll();
    Keyboard.releaseAll();
  }

  private listen(): void {
    const at = (event: PointerEvent): [number, number, number] => [
      event.pointerId,
      (event.clientX - stage.onPage.left) / stage.onPage.scale,
      (event.clientY - stage.onPage.top) / stage.onPage.scale,
    ];
    const canvas = this.canvas;
    canvas.addEventListener('webglcontextlost', SharpTextures.drop);
    canvas.addEventListener('pointerdown', (event) => {
      event.preventDefault();
      Sounds.unlock();
      this.touches.begin(...at(event));
    });
    window.addEventListener('pointermove', (event) => this.touches.move(...at(event)));
    window.addEventListener('pointerup', (event) => {
      Sounds.unlock();
      this.touches.end(...at(event));
    });
    window.addEventListener('pointercancel', (event) => this.touches.cancel(event.pointerId));
    window.addEventListener('keydown', (event) => {
      Sounds.unlock();
      // Tab would give the focus to the browser's own buttons, and the fighter would no longer obey.
      if (event.code === 'Tab') event.preventDefault();
      if (!event.ctrlKey && !event.metaKey && !event.altKey) Keyboard.press(event.code);
    });
    window.addEventListener('keyup', (event) => Keyboard.release(event.code));
    window.addEventListener('blur', () => this.releaseInputs());
    window.addEventListener('resize', () => this.resize());
    const sayReturned = () => stage.events.dispatchEvent({ type: 'return' });
    // A phone that is turned upright shows the fight too small. That counts as a return to the page, which pauses the
    // fight.
    const upright = window.matchMedia('(orientation: portrait) and (pointer: coarse)');
    upright.addEventListener('change', ({ matches }) => matches && sayReturned());
    BackButton.listen();
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) {
        this.releaseInputs();
        Clock.pause();
        Sounds.pauseAll();
      } else {
        Clock.resume();
        Sounds.resumeAll();
        sayReturned();
      }
    });
    for (const type of ['contextmenu', 'selectstart', 'dblclick']) {
      document.addEventListener(type, (event) => event.preventDefault());
    }
  }
}

/**
 * Draws a dot with each filter and shader, so that the first glow of a fight doesn't wait for its shader to compile.
 * Turns sharpening off if its shader fails, or if the chip can't tell neighbouring pixels of a large sheet apart.
 */
function compileShaders(renderer: WebGLRenderer): void {
  const { gl } = renderer;
  const dot = new Bitmap(new Texture(1, 1, () => PixiTexture.WHITE));
  dot.filterList = [ColorMatrixFilter.tint(1, 1, 1), new GlowFilter(0, 1, 1, 1)];
  // PixiJS leaves out the scale of the display that it is told to draw, so the dot is inside another one.
  const root = new Container();
  root.addChild(dot);
  renderer.render(root);
  // Enlarged drawings are sharpened.
  dot.filterList = null;
  dot.keepsEdges = true;
  dot.setScale(2);
  // Forgets earlier errors.
  gl.getError();
  renderer.render(root);
  const isDrawn = gl.getError() === gl.NO_ERROR;
  const precision = gl.getShaderPrecisionFormat(gl.FRAGMENT_SHADER, gl.HIGH_FLOAT)?.precision;
  LitBatcher.sharpens = isDrawn && !!precision;
}
