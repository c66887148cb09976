/** Limits a value. If `low` is above `high`, the result is `high`. */
export const clamp = (value: number, low: number, high: number): number =>
  Math.min(high, Math.max(low, value));
