import { lerp, polar } from '../../art/forms';
import { Path, type Pt } from '../../art/Ink';

/** A part of a form: a line that swells and thins. */
export interface Limb {
  readonly spine: readonly Pt[];
  readonly widths: readonly number[];
  /** One blade, petal or jet rather than a mass. */
  readonly single?: boolean;
  /** Drawn with a smooth skin, even if the element consists of pieces: a leg or a wing. */
  readonly smooth?: boolean;
  /** Lies behind the others, in their shadow. */
  readonly far?: boolean;
  /** Drawn as foam if the element flows: a splash, or the crest of a wave. */
  readonly crest?: boolean;
}

interface Ring {
  readonly y: number;
  readonly r: number;
  readonly start: number;
  readonly end: number;
  /** How much lower the ring is ahead of the fighter than behind, for each pixel. */
  readonly tilt: number;
  readonly fat: number;
  readonly far?: boolean;
}

/** Returns a part of a ring that lies flat round something: from 0 to half a turn is its near side. */
export function coil({ y, r, start, end, tilt, fat, far = false }: Ring): Limb {
  const spine = Array.from({ length: 8 }, (_, k): Pt => {
    const turn = start + ((end - start) * k) / 7;
    const px = Math.cos(turn) * r;
    return [px, y + Math.sin(turn) * r * 0.24 + px * tilt];
  });
  return { spine, widths: spine.map((_, k) => fat * Math.sin((Math.PI * (k + 0.5)) / 8) ** 0.6), far };
}

/** A place on a limb, the direction of the limb there, and its thickness. */
interface Here {
  readonly at: Pt;
  readonly turn: number;
  readonly wide: number;
}

/** Returns the place at a share of a limb's way. */
export function alongSpine({ spine, widths }: Limb, share: number): Here {
  const last = spine.length - 1;
  const i = Math.min(last - 1, Math.floor(share * last));
  const rest = share * last - i;
  const [a, b] = [spine[i], spine[i + 1]];
  return {
    at: lerp(a, b, rest),
    turn: Math.atan2(b[1] - a[1], b[0] - a[0]),
    wide: widths[i] + (widths[i + 1] - widths[i]) * rest,
  };
}

export const beside = ({ at, turn }: Here, far: number): Pt => polar(far, turn + Math.PI / 2, ...at);

/** The greatest thickness of a limb. */
export const girth = ({ widths }: Limb): number => Math.max(...widths);

export const lengthOf = ({ spine }: Limb): number =>
  spine.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - spine[i][0], y - spine[i][1]), 0);

export const thinner = (limb: Limb, share: number): Path =>
  Path.band(
    limb.spine,
    limb.widths.map((width) => Math.max(0.3, width * share)),
    true,
  );
