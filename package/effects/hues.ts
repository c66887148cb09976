import type { Look } from '../figure/Look';

/** The three tones of a light, from its edge to its white centre. */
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

/** Greys, which take the colour of the attacker. */
export const OWN: Hue = { rim: '#8f8798', body: '#ffffff', heart: '#ffffff' };

/** Exponent that makes a colour purer, since greys take all of their colour from it. */
const PURITY = 1.8;

/** Returns the colour of the sparks when a fighter's attacks hit: that of the look's glow, made bright and pure. */
export function sparkOf({ glow, accent }: Pick<Look, 'glow' | 'accent'>): string {
  const edge = glow?.[1] ?? accent;
  const channels = [1, 3, 5].map((i) => Number.parseInt(edge.slice(i, i + 2), 16));
  const brightest = Math.max(1, ...channels);
  const hex = (channel: number) => Math.round(255 * (channel / brightest) ** PURITY).toString(16);
  return `#${channels.map((channel) => hex(channel).padStart(2, '0')).join('')}`;
}
