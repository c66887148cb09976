import { BackButton } from './BackButton';
import { Bitmap } from './Bitmap';
import { BrowserFiles } from './BrowserFiles';
import { Clock } from './Clock';
import { Display } from './Display';
import { FinePictures } from './FinePictures';
import { ColorMatrixFilter, GlowFilter } from './filters';
import { Keyboard } from './Keyboard';
import { Log } from './Log';
import { Texture as PixiTexture } from './pixi';
import { WebGLRenderer } from './pixiOnPage';
import { Resources } from './Resources';
import { Rhythm } from './Rhythm';
import { Sounds } from './Sounds';
import { stage } from './Stage';
import { Texture } from './Texture';
import { Touches } from './Touches';

export interface PageOptions {
  /** The frames are stepped by hand, as a screenshot at an exact frame needs it. */
  readonly manual?: boolean;
  /** Whether the picture can be read back after it was drawn. */
  readonly keepPicture?: boolean;
}

/** The game's place in the browser: canvas, screen size, fingers, and the frame event 30 times a second. */
export class Page {
  /** Pixels of the picture from top to bottom at most: more costs a phone more than the eye gains. */
  private static readonly MAX_HEIGHT = 1080;
  /** In the page's own pixels. */
  private static readonly FINGERTIP = 44;

  private readonly touches = new Touches(stage, () => Page.FINGERTIP / stage.onPage.scale);
  private readonly rhythm = new Rhythm();

  private constructor(
    private readonly renderer: WebGLRenderer,
    private readonly canvas: HTMLCanvasElement,
  ) {}

  /** Call before the first picture is made. */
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
    BrowserFiles.onPicture = (picture) => renderer.texture.initSource(picture.source);
    compileFilters(renderer);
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

  /** It stops the page for a while: whatever is asked for in the same breath is on its way by then. */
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
      // What has not been seen for a while may be needed in the next blow.
      gcMaxUnusedTime: 2 * 60_000,
    });
    await ready.catch(Page.sayBlind);
  }

  /** No second try would end otherwise: whoever waits for the page waits for ever, and what is said stays. */
  private static sayBlind(error: unknown): Promise<never> {
    Log.warn('Nothing can be drawn here:', error);
    const notice = document.createElement('p');
    notice.id = 'status';
    notice.textContent = '这个浏览器没有打开 WebGL，画不出擂台。换一个新一点的浏览器再来吧';
    // Whoever still tells how the loading goes on tells it to the old one.
    document.getElementById('status')?.remove();
    document.body.prepend(notice);
    return new Promise(() => {});
  }

  /** One frame of the game, then its picture. */
  step(frames = 1): void {
    Clock.step(frames);
    this.draw();
  }

  draw(): void {
    this.renderer.render(stage);
  }

  private run(now: number): void {
    requestAnimationFrame((next) => this.run(next));
    if (this.rhythm.isDue(now)) this.step();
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

  /** Phones that let a page take the whole screen, lying, allow it only from within a touch. */
  private fillScreen(): void {
    window.addEventListener('pointerup', async ({ pointerType }) => {
      const root = document.documentElement;
      if (pointerType !== 'touch' || document.fullscreenElement || !root.requestFullscreen) return;
      try {
        await root.requestFullscreen({ navigationUI: 'hide' });
        await (screen.orientation as unknown as { lock(way: string): Promise<void> }).lock('landscape');
      } catch {
        // The player's browser has the last word.
      }
    });
  }

  private letGo(): void {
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
    canvas.addEventListener('webglcontextlost', FinePictures.drop);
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
      if (!event.ctrlKey && !event.metaKey && !event.altKey) Keyboard.press(event.code);
    });
    window.addEventListener('keyup', (event) => Keyboard.release(event.code));
    window.addEventListener('blur', () => this.letGo());
    window.addEventListener('resize', () => this.resize());
    const sayReturned = () => stage.events.dispatchEvent({ type: 'return' });
    // An upright phone shows the fight too small: turning it there counts as coming back, which pauses.
    const upright = window.matchMedia('(orientation: portrait) and (pointer: coarse)');
    upright.addEventListener('change', ({ matches }) => matches && sayReturned());
    BackButton.listen();
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) {
        this.letGo();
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

/** Draws a dot through each filter: the first glow of a fight would else wait for its shader. */
function compileFilters(renderer: WebGLRenderer): void {
  const dot = new Bitmap(new Texture(1, 1, () => PixiTexture.WHITE));
  dot.filterList = [ColorMatrixFilter.tint(1, 1, 1), new GlowFilter(0, 1, 1, 1)];
  renderer.render(dot);
}
