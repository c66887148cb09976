import type { Display } from '../engine/Display';
import type { Rectangle } from '../engine/Rectangle';
import type { HitVO } from './HitVO';

/** One measured box of a movie, in its owner's unmirrored space. */
export interface AreaEntry {
  readonly name: string;
  readonly area: Rectangle;
  readonly hitVO: HitVO | null;
}

/** Boxes are measured once for each frame, and once for each way a marker can stand. */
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

  /** By the frame; nothing for one without boxes. */
  getframe(): readonly (T | null | undefined)[] {
    return this.byFrame;
  }
}
