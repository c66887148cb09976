import type { Display } from '../engine/Display';
import type { Rectangle } from '../engine/Rectangle';
import type { MivraClip } from '../foundation/MivraClip';
import { boxOf, placeOnStage, type RectanglePool } from './boxes';
import type { HitVO } from './HitVO';
import type { AreaEntry, McAreaCacher } from './McAreaCacher';

/** Finds the hit boxes of the clip's current frame and caches them. */
export function scanHits(
  clip: MivraClip,
  cache: McAreaCacher<readonly AreaEntry[]>,
  findHit: (childName: string) => HitVO | null,
  measure: (marker: Display) => Rectangle = boxOf,
): void {
  const frame = clip.getCurrFrame();
  if (cache.areaFrameDefined(frame)) return;
  let entries: AreaEntry[] | null = null;
  clip.eachMovieChild((child) => {
    const hitVO = child.name === '' ? null : findHit(child.name);
    if (!hitVO) return;
    entries ??= [];
    entries.push(cache.getAreaByDisplay(child) ?? cache.cacheAreaByDisplay(child, measure(child), hitVO));
  });
  cache.cacheAreaByFrame(frame, entries);
}

/** Fills `out` with the hits of a frame, placed on the stage. Returns null when there are none. */
export function collectHits(
  entries: readonly AreaEntry[] | null | undefined,
  at: { x: number; y: number; direct: number },
  rects: RectanglePool,
  out: HitVO[],
): HitVO[] | null {
  if (!entries || entries.length === 0) return null;
  out.length = 0;
  for (let i = 0; i < entries.length; i++) {
    const { hitVO, area } = entries[i];
    if (!hitVO) continue;
    hitVO.currentArea = placeOnStage(area, at.x, at.y, at.direct, rects.hit(i));
    out.push(hitVO);
  }
  return out;
}
