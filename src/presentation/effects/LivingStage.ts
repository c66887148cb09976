import type { GameState } from '../../fight/GameState';
import type { MapMain } from '../../fight/MapMain';
import { MivraClip } from '../../foundation/MivraClip';

interface Scenery {
  readonly clip: MivraClip;
  readonly home: number;
  /** 1 stands on the ground with the fighters, 0 hangs in the sky. */
  readonly depth: number;
}

/** Far scenery passes more slowly than near, and water, leaves and smoke go on by themselves. */
export class LivingStage {
  private map: MapMain | null = null;
  private scenery: readonly Scenery[] = [];

  constructor(private readonly state: GameState) {}

  render(): void {
    const map = this.state.getMap();
    const { camera } = this.state;
    if (!map?.mapLayer || !camera) return;
    if (map !== this.map) {
      this.map = map;
      this.scenery = sceneryOf(map.mapLayer);
    }
    const { x } = camera.getScreenRect(true);
    for (const { clip, home, depth } of this.scenery) {
      clip.x = home + x * (1 - depth);
      if (clip.totalFrame > 1) clip.nextFrame();
    }
  }
}

function sceneryOf(layer: MivraClip): Scenery[] {
  const found: Scenery[] = [];
  layer.eachMovieChild((clip) => {
    if (!(clip instanceof MivraClip)) return;
    const depth = Number(/^depth_(.+)$/.exec(clip.name ?? '')?.[1] ?? 1);
    found.push({ clip, home: clip.x, depth });
  });
  return found;
}
