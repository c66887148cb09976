import type { Display } from '../engine/Display';
import type { Rectangle } from '../engine/Rectangle';
import type { HitVO } from './HitVO';

/** One measured box, relative to its owner and not mirrored. */
export interface AreaEntry {
  readonly name: string;
  readonly area: Rectangle;
  readonly hitVO: HitVO | null;
}

/** Caches measured boxes by frame, and by the name, position, scale and rotation of their marker. */
export class McAreaCacher<T extends AreaEntry | readonly AreaEntry[]> {
  private readonly byFrame: (T | null | undefined)[] = [];
  private readonly byDisplay = new Map<string, AreaEntry>();

  constructor(readonly name: string) {}

  areaFrameDefined(frame: number): boolean {
    return !!this.byFrame[frame];
  }

  getAreaByFrame(frame: number): T | null {
    return this.byFrame[frame] ?? null;
  }

  cacheAreaByFrame(frame: number, value: T | null): void {
    this.byFrame[frame] = value;
  }

  getAreaByDisplay(marker: Display): AreaEntry | null {
    return this.byDisplay.get(this.getDisplayCacheId(marker)) ?? null;
  }

  cacheAreaByDisplay(marker: Display, area: Rectangle, hitVO: HitVO | null = null): AreaEntry {
    const entry = { name: marker.name, area, hitVO };
    this.byDisplay.set(this.getDisplayCacheId(marker), entry);
    return entry;
  }

  getDisplayCacheId(marker: Display): string {
    return `${marker.name}_${marker.x},${marker.y},${marker.scaleX},${marker.scaleY},${marker.rotation}`;
  }

  destory(): void {
    this.byFrame.length = 0;
    this.byDisplay.clear();
  }

  // Nothing calls this yet.

  /** The boxes by frame. Frames without boxes have no entry. */
  getframe(): readonly (T | null | undefined)[] {
    return this.byFrame;
  }
}
