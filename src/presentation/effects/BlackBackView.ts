import { GameConfig } from '../../content/GameConfig';
import { Bitmap } from '../../engine/Bitmap';
import { Display } from '../../engine/Display';
import { MivraClip } from '../../foundation/MivraClip';
import { Ress } from '../../foundation/Ress';
import { UI } from '../../foundation/UI';
import { BishaFaceEffectView } from './BishaFaceEffectView';

/**
 * Pixels that the backdrop extends beyond the screen: at the left, right and top, and at the bottom. They cover
 * screen shakes and the raised position during a super move.
 */
const [MARGIN, BOTTOM_MARGIN] = [40, 180];
/** Pixels that the pattern moves per frame. */
const PATTERN_STEP_PX = 1.2;

/**
 * Replaces the stage during a super move, a transformation or a dodge (`ghostStep`): a dark background with the
 * pattern and the portrait of the fighter.
 */
export class BlackBackView extends Display {
  private _bishaFace: BishaFaceEffectView | null = null;
  private readonly _bg: Display;
  private readonly wall = new Display();
  /** Side length of the square pattern in pixels, after which it repeats. */
  private side = 0;
  private drifted = 0;

  constructor() {
    super();
    const { x, y } = GameConfig.GAME_SIZE;
    this._bg = UI.BitmapData(x + 2 * MARGIN, y + MARGIN + BOTTOM_MARGIN, false, 0);
    this._bg.position.set(-MARGIN, -MARGIN);
    UI.setUIImageColor(this._bg, 0x0c0816);
  }

  fadIn(owner: Display | null): void {
    this.paper(owner);
    this.addChildAt(this.wall, 0);
    this.addChildAt(this._bg, 0);
  }

  private paper(owner: Display | null): void {
    this.wall.removeChildren();
    const texture = owner instanceof MivraClip && Ress.getTexture(`${owner._name}_wall_jpg`);
    if (!texture) return;
    const { x: width, y: height } = GameConfig.GAME_SIZE;
    this.side = texture.width;
    for (let x = -MARGIN - this.side; x < width + MARGIN; x += this.side) {
      for (let y = -MARGIN; y < height + BOTTOM_MARGIN + this.side; y += this.side) {
        const sheet = new Bitmap(texture);
        sheet.position.set(x, y);
        this.wall.addChild(sheet);
      }
    }
  }

  /** Moves the pattern by one frame. */
  live(): void {
    if (!this.isOnStage || this.wall.numChildren === 0) return;
    this.drifted = (this.drifted + PATTERN_STEP_PX) % this.side;
    this.wall.position.set(this.drifted, -this.drifted);
  }

  fadOut(): void {
    this._bishaFace?.detach();
    this._bishaFace = null;
    this.removeChildren();
    this.detach();
  }

  showBishaFace(side: number, face: Display, zoom: number): void {
    if (!this._bishaFace) {
      this._bishaFace = new BishaFaceEffectView();
      this._bishaFace.y = 100 + 100 / zoom;
    }
    this.addChild(this._bishaFace);
    this._bishaFace.setFace(side, face);
    this._bishaFace.fadIn();
  }
}
