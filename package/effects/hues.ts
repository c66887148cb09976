/** Light in three steps, from its edge to its white heart. */
export interface Hue {
  readonly rim: string;
  readonly body: string;
  readonly heart: string;
}

export const HEAT: Hue = { rim: '#d23400', body: '#ffae12', heart: '#ffffff' };
export const STEEL: Hue = { rim: '#0a5ae0', body: '#6adcff', heart: '#ffffff' };
export const SPELL: Hue = { rim: '#8a14d8', body: '#ff78ee', heart: '#ffffff' };
export const FIRE: Hue = { rim: '#c82000', body: '#ff7a08', heart: '#ffe680' };
export const FROST: Hue = { rim: '#2a86e0', body: '#a4ecff', heart: '#ffffff' };
export const SPARK: Hue = { rim: '#5a4af0', body: '#c0c8ff', heart: '#ffffff' };
export const JADE: Hue = { rim: '#0f9a6c', body: '#8af5c0', heart: '#ffffff' };
export const GOLD: Hue = { rim: '#e07a10', body: '#ffe27a', heart: '#ffffff' };
