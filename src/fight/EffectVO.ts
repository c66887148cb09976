/** One effect of a fight: its clip, its sound, and what it does to the fight and the screen. */
export interface EffectVO {
  readonly id: string;
  /** Name of the clip. */
  readonly className: string;
  readonly sound?: string;
  readonly blendMode?: 'add' | 'lighten' | 'hardlight';
  /** Hit stop in milliseconds. */
  readonly freeze?: number;
  readonly shine?: { readonly color: number; readonly alpha: number };
  /** `pow` is split along the knock-back of the hit. */
  readonly shake?: { readonly pow?: number; readonly x?: number; readonly y?: number; readonly time: number };
  readonly slowDown?: { readonly rate?: number; readonly time?: number };
  /** Mirrors the clip when the attacker faces left. */
  readonly followDirect?: boolean;
  /** Id of the effect that then follows the hit fighter: fire, ice or shock. */
  readonly specialEffectId?: string;

  // Nothing reads these yet, except that `src/legacy` shows the colours.

  /** Added to the red, green and blue of a burning, frozen or shocked fighter, from -255 to 255. */
  readonly targetColorOffset?: readonly [number, number, number];
  readonly isSpecial?: boolean;
  readonly isBuff?: boolean;
  readonly isSteelHit?: boolean;
}
