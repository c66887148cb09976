/** One effect of a fight: which clip shows it, how it sounds, and what else it sets off. */
export interface EffectVO {
  readonly id: string;
  /** The symbol of the effect movie. */
  readonly className: string;
  readonly sound?: string;
  readonly blendMode?: 'add' | 'lighten' | 'hardlight';
  /** Milliseconds for which the fight stands still. */
  readonly freeze?: number;
  readonly shine?: { readonly color: number; readonly alpha: number };
  /** `pow` is split along the knock-back of the hit. */
  readonly shake?: { readonly pow?: number; readonly x?: number; readonly y?: number; readonly time: number };
  readonly slowDown?: { readonly rate?: number; readonly time?: number };
  /** Mirrored to face the way the hit's owner faces. */
  readonly followDirect?: boolean;
  /** What then burns, freezes or shocks the fighter who was hit. */
  readonly specialEffectId?: string;

  // Nothing reads these yet: turning them changes nothing. Only the earlier form shows the colours.

  /** Factors on the colours of a fighter in that state, out of 255. */
  readonly targetColorOffset?: readonly [number, number, number];
  readonly isSpecial?: boolean;
  readonly isBuff?: boolean;
  readonly isSteelHit?: boolean;
}
