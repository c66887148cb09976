import { clamp } from './clamp';
import { Display } from './Display';

/**
 * The root of the display tree. Always 480 high; as wide as the screen's shape asks, within limits. It hears 'return' when
 * the player comes back to the page from elsewhere, as from a call.
 */
export class Stage extends Display {
  static readonly HEIGHT = 480;
  static readonly MIN_WIDTH = 800;
  static readonly MAX_WIDTH = 1068;
  stageWidth = Stage.MIN_WIDTH;
  readonly stageHeight = Stage.HEIGHT;
  /** Where its corner lies on the page, and how many of the page's pixels make one of its own. */
  onPage = { left: 0, top: 0, scale: 1 };

  constructor() {
    super();
    this.enterStage();
  }

  /** As wide as the lying screen asks. Chosen once: screens and fights lay themselves out by it. */
  fit(screenWidth: number, screenHeight: number): void {
    const shape = Math.max(screenWidth, screenHeight) / Math.min(screenWidth, screenHeight);
    this.stageWidth = clamp(Math.round(Stage.HEIGHT * shape), Stage.MIN_WIDTH, Stage.MAX_WIDTH);
  }
}

export const stage = new Stage();
