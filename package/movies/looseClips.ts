import type { HitRow, LooseClip, Part } from '../../src/fighter/script/FighterTable';
import type { SymbolData } from '../../src/foundation/MovieData';
import type { Figure } from '../figure/contract';
import type { Voice } from '../sounds/contract';
import { marker, type Setting, strikeBox } from './boxes';
import { clipBrief, clipLabels, clipParts, mainBox } from './briefs';
import { labelsOf, type Placed, stack, symbol } from './layers';
import { type PictureBook, pictureLayers } from './pictures';

/** What is needed to make the symbols of one form of a fighter, and where they are stored. */
export interface ClipContext {
  readonly figure: Figure;
  readonly voice: Voice;
  readonly book: PictureBook;
  readonly symbols: Record<string, SymbolData>;
  /** Index of the form. */
  readonly index: number;
  readonly hits: readonly HitRow[];
  readonly clips: Readonly<Record<string, LooseClip>>;
  /** Parts that super moves launch, with the label of the super move. */
  readonly superMoveParts?: ReadonlyMap<Part, string>;
}

/** Adds the clips that parts launch, and those that these clips launch in turn. */
export function addClips(context: ClipContext, parts: readonly Part[]): void {
  for (const part of parts) {
    const clip = context.clips[part.clip ?? ''];
    if (!part.clip || !clip || context.symbols[part.clip]) continue;
    context.symbols[part.clip] = clipSymbol(context, part, clip);
    addClips(context, clipParts(clip));
  }
}

/** Returns a part with its place on the timeline: a box, or a clip that is ready to be launched. */
export function placePart(move: Setting, part: Part): Placed {
  const { name, clip, box, at } = part;
  const key = clip
    ? { libName: clip, x: box?.[0] ?? 0, y: box?.[1] ?? 0, mcName: name }
    : marker(name, strikeBox(move, part));
  return { from: at[0], to: at[1] + 1, key };
}

function clipSymbol(
  { hits, index, book, figure, superMoveParts }: ClipContext,
  child: Part,
  clip: LooseClip,
): SymbolData {
  const kind = child.kind === 'shot' ? 'shot' : 'attack';
  const main = mainBox(clip, kind);
  const brief = clipBrief(hits, index, clip, child, superMoveParts?.get(child));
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
