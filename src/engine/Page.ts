import { Clock } from './Clock';
import { Display } from './Display';
import { Keyboard } from './Keyboard';
import { autoDetectRenderer, type Renderer } from './pixi';
import { Sounds } from './Sounds';
import { stage } from './Stage';
import { Touches } from './Touches';

export interface PageOptions {
  /** The frames are stepped by hand, as a screenshot at an exact frame needs it. */
  readonly manual?: boolean;
  /** Whether the picture can be read back after it was drawn. */
  readonly keepPicture?: boolean;
}

/** The game's place in the browser: canvas, screen size, fingers, and the frame event 30 times a second. */
export class Page {
  /** Sharper than this costs a phone more than the eye gains. */
  private static readonly MAX_DENSITY = 2.5;

  private readonly touches = new Touches(stage);
  private scale = 1;
  private left = 0;
  private top = 0;
  private nextFrame = 0;

  private constructor(
    private readonly renderer: Renderer,
    private readonly canvas: HTMLCanvasElement,
  ) {}

  /** Call before the first picture is made. */
  static async open(parent: HTMLElement, options: PageOptions = {}): Promise<Page> {
    Display.draws = true;
    const renderer = await autoDetectRenderer({
      preference: 'webgl',
      width: 1,
      height: 1,
      antialias: false,
      background: 0x000000,
      preserveDrawingBuffer: options.keepPicture ?? false,
      powerPreference: 'high-performance',
    });
    const canvas = renderer.canvas as HTMLCanvasElement;
    parent.appendChild(canvas);
    const page = new Page(renderer, canvas);
    page.resize();
    page.listen();
    if (!options.manual) requestAnimationFrame((now) => page.run(now));
    return page;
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
    // A quarter of a frame of tolerance keeps the rhythm on screens whose rate is a multiple of ours.
    if (now < this.nextFrame - Clock.FRAME_MS / 4) return;
    // Late frames are not made up for: the game slows down rather than jump.
    this.nextFrame = Math.max(this.nextFrame + Clock.FRAME_MS, now + Clock.FRAME_MS / 2);
    this.step();
  }

  private resize(): void {
    const width = window.innerWidth;
    const height = window.innerHeight;
    stage.fit(width, height);
    const scale = Math.min(width / stage.stageWidth, height / stage.stageHeight);
    const density = Math.min(window.devicePixelRatio || 1, Page.MAX_DENSITY);
    this.scale = scale;
    this.left = (width - stage.stageWidth * scale) / 2;
    this.top = (height - stage.stageHeight * scale) / 2;
    this.renderer.resize(
      Math.ceil(stage.stageWidth * scale * density),
      Math.ceil(stage.stageHeight * scale * density),
    );
    stage.setScale(scale * density);
    Object.assign(this.canvas.style, {
      position: 'absolute',
      left: `${this.left}px`,
      top: `${this.top}px`,
      width: `${stage.stageWidth * scale}px`,
      height: `${stage.stageHeight * scale}px`,
    });
    this.draw();
  }

  private letGo(): void {
    this.touches.endAll();
    Keyboard.releaseAll();
  }

  private listen(): void {
    const at = (event: PointerEvent): [number, number, number] => [
      event.pointerId,
      (event.clientX - this.left) / this.scale,
      (event.clientY - this.top) / this.scale,
    ];
    const canvas = this.canvas;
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
    window.addEventListener('pointercancel', (event) => this.touches.end(...at(event)));
    window.addEventListener('keydown', (event) => {
      Sounds.unlock();
      if (!event.ctrlKey && !event.metaKey && !event.altKey) Keyboard.press(event.code);
    });
    window.addEventListener('keyup', (event) => Keyboard.release(event.code));
    window.addEventListener('blur', () => this.letGo());
    window.addEventListener('resize', () => this.resize());
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) {
        this.letGo();
        Clock.pause();
        Sounds.pauseAll();
      } else {
        Clock.resume();
        Sounds.resumeAll();
      }
    });
    for (const type of ['contextmenu', 'selectstart', 'dblclick']) {
      document.addEventListener(type, (event) => event.preventDefault());
    }
  }
}
