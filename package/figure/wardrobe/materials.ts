import { mix } from '../../art/Ink';

/* Colours of materials. */

export const WOOD = '#8a5a34';
export const PALE_WOOD = '#c08a4e';
export const RED_WOOD = '#9a6236';
export const IRON = '#3c3a48';
export const STEEL = '#dbe6f2';
export const SILVER = '#e4ecf6';
export const BRASS = '#e0a83a';
export const BRIGHT_BRASS = '#e8b53c';
export const GOLD = '#f5b921';
export const COIN_GOLD = '#f2c23c';

/** Outline colour of things that are too thin for a shape. */
export const DARK = '#1a1320';

/** Shadows turn towards this colour. */
export const NIGHT = '#231a44';

/** Returns a colour as it looks on the far arm or leg. */
export const inShade = (color: string): string => mix(color, NIGHT, 0.26);
