/** Copying values into records, and damping. */
export class VondUtils {
  /** Takes over what the record already has a value for, turned into that value's kind. */
  static setValueByObject(record: object, bag: object | null | undefined): void {
    if (!bag) return;
    const fields = record as Record<string, unknown>;
    for (const [key, value] of Object.entries(bag)) {
      const present = fields[key];
      if (present === null || present === undefined) continue;
      if (typeof present === 'boolean') fields[key] = toFlag(value) ?? present;
      else fields[key] = typeof present === 'number' ? Number(value) : value;
    }
  }

  static cloneValue<T extends object>(target: T, source: object, keys: readonly string[] | null = null): T {
    const from = source as Record<string, unknown>;
    for (const key of keys ?? Object.keys(from)) (target as Record<string, unknown>)[key] = from[key];
    return target;
  }

  /** Moves a value towards zero without crossing it. */
  static num_wake(value: number, step: number): number {
    return value > 0 ? Math.max(0, value - step) : Math.min(0, value + step);
  }
}

function toFlag(value: unknown): boolean | null {
  if (typeof value === 'boolean') return value;
  if (typeof value === 'number') return value === 1;
  return typeof value === 'string' ? value === '1' || value === 'true' : null;
}
