import { Display } from '../../engine/Display';
import { Tween } from '../../engine/Tween';
import { UI } from '../../foundation/UI';
import { AssetManager } from '../AssetManager';

const FACE_HEIGHT = 180;
const SLIDE_MS = 2800;

/** The band on which a fighter's portrait slides in during a super move or a transformation. */
export class BishaFaceEffectView extends Display {
  private readonly mc = AssetManager.I.getEffect('bisha_face_mc');

  constructor() {
    super();
    this.addChild(this.mc);
  }

  setFace(side: number, face: Display): void {
    const scale = FACE_HEIGHT / (face.height || FACE_HEIGHT);
    const mirror = side === 1 ? 1 : -1;
    const place = (x: number) => (side === 1 ? x : UI.WINSIZE_W - x);
    face.scale.set(scale * mirror, scale);
    face.position.set(place(50), 0);
    this.mc.addChild(face);
    Tween.removeTweens(face);
    Tween.get(face).to({ x: place(110) }, SLIDE_MS);
  }

  fadIn(): void {
    this.mc.gotoAndPlay(2);
  }
}
