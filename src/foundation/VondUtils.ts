import type { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import { MivraClip } from './MivraClip';
import { type ColorTransform, UI } from './UI';

/** Helpers that copy values into records, damp a number and create copies of displays. */
export class VondUtils {
  /** Copies the fields for which the record already has a value, converted to the type of that value. */
  static setValueByObject(record: object, bag: object | null | undefined): void {
    if (!bag) return;
    const fields = record as Record<string, unknown>;
    for (const [key, value] of Object.entries(bag)) {
      const present = fields[key];
      if (present === null || present === undefined) continue;
      if (typeof present === 'boolean') fields[key] = toFlag(value) ?? present;
      else fields[key] = typeof present === 'number' ? Number(value ?? 0) : value;
    }
  }

  static cloneValue<T extends object>(target: T, source: object, keys: readonly string[] | null = null): T {
    const from = source as Record<string, unknown>;
    for (const key of keys ?? Object.keys(from)) (target as Record<string, unknown>)[key] = from[key];
    return target;
  }

  static cloneObject<T extends object>(source: T): T {
    return { ...source };
  }

  /** Moves a value towards zero without crossing it. */
  static num_wake(value: number, step: number): number {
    return value > 0 ? Math.max(0, value - step) : Math.min(0, value + step);
  }

  /**
   * Creates the copy that a clip leaves behind as it moves. Returns null for other displays and for clips without size.
   */
  static drawShadow(
    display: Display | null,
    transparent = true,
    color: ColorTransform | null = null,
  ): MivraClip | null {
    return display instanceof MivraClip && hasSize(display)
      ? UI.MovedShadow(display, transparent, color)
      : null;
  }

  /** Creates a plain rectangle of the size of a display. Returns null if it has no size. */
  static drawDisplay(display: Display | null, transparent = true, fillColor = 0): Bitmap | null {
    return display && hasSize(display)
      ? UI.BitmapData(display.width, display.height, transparent, fillColor)
      : null;
  }

  // Nothing calls this yet.

  /** Returns null: effects and key settings have no stored form. */
  static itemToObject(_item: unknown): null {
    return null;
  }
}

const hasSize = ({ width, height }: Display): boolean => width > 0 && height > 0;

function toFlag(value: unknown): boolean | null {
  if (typeof value === 'boolean') return value;
  if (typeof value === 'number') return value === 1;
  return typeof value === 'string' ? value === '1' || value === 'true' : null;
}
