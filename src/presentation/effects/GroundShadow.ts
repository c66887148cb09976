import { clamp } from '../../engine/clamp';
import type { GameState } from '../../fight/GameState';
import type { BaseGameSprite } from '../../fighter/BaseGameSprite';
import type { MivraClip } from '../../foundation/MivraClip';
import type { ZImage } from '../../foundation/ZImage';
import { AssetManager } from '../AssetManager';

/** A floor is searched from the feet down to twice this many pixels below them. */
const FLOOR_SEARCH_PX = 400;
/** At this height above the ground and higher, the shadow has its smallest size. */
const MAX_HEIGHT_PX = 240;
/** Width in pixels of a usual body. Wider bodies have a wider shadow. */
const USUAL_BODY_WIDTH = 56;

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
    const near = 1 - clamp((ground - y) / MAX_HEIGHT_PX, 0, 1);
    const width = (body.img.texture?.width ?? USUAL_BODY_WIDTH) / USUAL_BODY_WIDTH;
    this.wide += (clamp(width, 0.85, 1.5) - this.wide) * 0.2;
    clip.position.set(x, ground);
    clip.scale.set(this.wide * (0.45 + 0.55 * near), 0.5 + 0.5 * near);
    clip.alpha = 0.12 + 0.24 * near;
  }

  leave(): void {
    this.clip.detach();
  }
}
