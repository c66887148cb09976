import type { HitRow, LooseClip, Part } from '../../src/fighter/script/FighterTable';
import type { SymbolData } from '../../src/foundation/MovieData';
import type { Figure } from '../figure/contract';
import type { Voice } from '../sounds/contract';
import { marker, type Setting, strikeBox } from './boxes';
import { clipBrief, clipLabels, clipParts, mainBox } from './briefs';
import { labelsOf, type Placed, stack, symbol } from './layers';
import { type PictureBook, pictureLayers } from './pictures';

/** What the symbols of one shape of a fighter are made from, and where they are put. */
export interface Bench {
  readonly figure: Figure;
  readonly voice: Voice;
  readonly book: PictureBook;
  readonly symbols: Record<string, SymbolData>;
  /** Which of the fighter's shapes it is. */
  readonly index: number;
  readonly hits: readonly HitRow[];
  readonly clips: Readonly<Record<string, LooseClip>>;
  /** What super moves let go, and which of them. */
  readonly mighty?: ReadonlyMap<Part, string>;
}

/** Adds the clips that parts let go, and those which they let go in turn. */
export function addClips(bench: Bench, parts: readonly Part[]): void {
  for (const part of parts) {
    const clip = bench.clips[part.clip ?? ''];
    if (!part.clip || !clip || bench.symbols[part.clip]) continue;
    bench.symbols[part.clip] = clipSymbol(bench, part, clip);
    addClips(bench, clipParts(clip));
  }
}

/** A part at its place on a timeline: a box, or a clip that waits to be let go. */
export function placePart(move: Setting, part: Part): Placed {
  const { name, clip, box, at } = part;
  const key = clip
    ? { libName: clip, x: box?.[0] ?? 0, y: box?.[1] ?? 0, mcName: name }
    : marker(name, strikeBox(move, part));
  return { from: at[0], to: at[1] + 1, key };
}

function clipSymbol({ hits, index, book, figure, mighty }: Bench, child: Part, clip: LooseClip): SymbolData {
  const kind = child.kind === 'shot' ? 'shot' : 'attack';
  const main = mainBox(clip, kind);
  const brief = clipBrief(hits, index, clip, child, mighty?.get(child));
  const parts = clipParts(clip)
    .filter((part) => kind !== 'shot' || part.name !== 'main')
    .map((part) => placePart({ label: part.name }, part.clip ? part : { ...part, box: part.box ?? main }));
  if (kind === 'shot') parts.unshift({ from: 0, to: clip.length, key: marker('main', main) });
  const labels = clipLabels(clip, kind);
  return symbol(
    clip.length,
    [
      ...pictureLayers(book, [{ from: 0, to: clip.length, brief, cels: figure.clip(brief) }]),
      ...stack(parts),
    ],
    labels.length > 0 ? { frameLabels: labelsOf(labels) } : {},
  );
}
