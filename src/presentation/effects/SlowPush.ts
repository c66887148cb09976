import type { GameCamera } from '../../fight/GameCamera';

/** From this zoom on somebody is seen alone. */
const CLOSE = 3;
/** From where to where one comes, in shares of that zoom, and in how many frames. */
const [FAR, NEAR, WAY] = [0.78, 0.92, 90];

/** While somebody gathers his strength one comes slowly nearer: there is room for what flies in, and then less and less. */
export class SlowPush {
  private zoom = 0;
  private frames = 0;

  /** One frame on. */
  live(camera: GameCamera | null): void {
    if (!camera) return;
    this.zoom ||= camera.getZoom();
    if (this.zoom < CLOSE) return;
    const share = Math.min(1, ++this.frames / WAY);
    camera.setZoom(this.zoom * (FAR + (NEAR - FAR) * share));
  }
}
