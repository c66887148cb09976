import { clamp } from './clamp';
import { Display } from './Display';

/**
 * The root of the display tree. It is always 480 high; its width follows the shape of the screen, within limits.
 * Dispatches 'return' when the player comes back to the page, as after a phone call.
 */
export class Stage extends Display {
  static readonly HEIGHT = 480;
  static readonly MIN_WIDTH = 800;
  static readonly MAX_WIDTH = 1068;
  stageWidth = Stage.MIN_WIDTH;
  readonly stageHeight = Stage.HEIGHT;
  /** Position of the top left corner on the page, and CSS pixels per stage pixel. */
  onPage = { left: 0, top: 0, scale: 1 };

  constructor() {
    super();
    this.enterStage();
  }

  /** Sets the width for a screen in landscape. Call it only once, because screens and fights are laid out by it. */
  fit(screenWidth: number, screenHeight: number): void {
    const shape = Math.max(screenWidth, screenHeight) / Math.min(screenWidth, screenHeight);
    this.stageWidth = clamp(Math.round(Stage.HEIGHT * shape), Stage.MIN_WIDTH, Stage.MAX_WIDTH);
  }
}

export const stage = new Stage();
