import { clamp } from '../../engine/clamp';
import type { GameState } from '../../fight/GameState';
import type { BaseGameSprite } from '../../fighter/BaseGameSprite';
import type { MivraClip } from '../../foundation/MivraClip';
import type { ZImage } from '../../foundation/ZImage';
import { AssetManager } from '../AssetManager';

/** Half the depth below the feet in which a floor is searched, in pixels. */
const FLOOR_SEARCH_PX = 400;
/** Height above the ground, in pixels, from which on the shadow has its smallest size. */
const HIGH = 240;
/** Width of the body's picture for which the shadow keeps its drawn width. */
const WIDE = 56;

/** The shadow on the ground below a fighter or assist. It gets smaller and paler with the height. */
export class GroundShadow {
  private readonly clip: MivraClip = AssetManager.I.getEffect('shadow_mc');
  private wide = 1;

  constructor(private readonly state: GameState) {}

  follow(sprite: BaseGameSprite, body: ZImage | null): void {
    const { clip, state } = this;
    const map = state.getMap();
    const display = sprite.getDisplay();
    clip.visible = !!(body && map?.mapLayer?.visible && display?.parent);
    if (!map || !body) return;
    const { gameLayer, playerLayer } = state;
    if (clip.parent !== gameLayer) gameLayer.addChildAt(clip, gameLayer.getChildIndex(playerLayer));
    const { x, y } = sprite;
    // The range begins at the feet, because a fighter who stands on a floor has the same y.
    const ground = map.getFloorHitTest(x, y + FLOOR_SEARCH_PX - 1, FLOOR_SEARCH_PX)?.y ?? map.playerBottom;
    const near = 1 - clamp((ground - y) / HIGH, 0, 1);
    const width = (body.img.texture?.width ?? WIDE) / WIDE;
    this.wide += (clamp(width, 0.85, 1.5) - this.wide) * 0.2;
    clip.position.set(x, ground);
    clip.scale.set(this.wide * (0.45 + 0.55 * near), 0.5 + 0.5 * near);
    clip.alpha = 0.12 + 0.24 * near;
  }

  leave(): void {
    this.clip.detach();
  }
}
