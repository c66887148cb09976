import { GameConfig } from '../../content/GameConfig';
import { Display } from '../../engine/Display';
import { Shape } from '../../engine/Shape';
import { BishaFaceEffectView } from './BishaFaceEffectView';

/** The dark behind the fighters while a super move holds the fight, and the face that goes with it. */
export class BlackBackView extends Display {
  private _bishaFace: BishaFaceEffectView | null = null;
  private readonly _bg = new Shape();

  fadIn(): void {
    const { x, y } = GameConfig.GAME_SIZE;
    // The screen may shake: the dark reaches beyond its edges.
    this._bg.clear().fillRect(0x000000, 1, -40, -40, x + 80, y + 220);
    this.addChild(this._bg);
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
