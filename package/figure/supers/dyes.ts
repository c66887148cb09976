import { mix } from '../../art/Ink';
import type { Look } from '../Look';

export interface Dyes {
  readonly core: string;
  readonly edge: string;
  readonly accent: string;
  /** The darkest tone, which lies in the shadow. */
  readonly deep: string;
}

export function dyesOf({ glow, accent }: Look): Dyes {
  const [core, edge] = glow ?? [mix(accent, '#ffffff', 0.86), accent];
  return { core, edge, accent, deep: mix(mix(accent, edge, 0.35), '#1c1440', 0.62) };
}

/** An element with a colour of its own keeps it for every fighter: stones stay grey. */
export const dyed = (dyes: Dyes, own?: string): Dyes =>
  own ? { core: mix(own, '#ffffff', 0.5), edge: own, accent: own, deep: mix(own, '#1c1440', 0.55) } : dyes;
