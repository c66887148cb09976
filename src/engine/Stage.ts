import { Display } from './Display';

/** The root of the display tree. Always 480 high; as wide as the screen's shape asks, within limits. */
export class Stage extends Display {
  static readonly HEIGHT = 480;
  static readonly MIN_WIDTH = 800;
  static readonly MAX_WIDTH = 1068;
  stageWidth = Stage.MIN_WIDTH;
  readonly stageHeight = Stage.HEIGHT;

  constructor() {
    super();
    this.enterStage();
  }

  /** The stage keeps its height; a wider screen shows more of the sides. */
  fit(screenWidth: number, screenHeight: number): void {
    const width = Math.round((Stage.HEIGHT * screenWidth) / screenHeight);
    this.stageWidth = Math.max(Stage.MIN_WIDTH, Math.min(Stage.MAX_WIDTH, width));
  }
}

export const stage = new Stage();
