import { IDLE_POSES } from '../../src/fighter/idlePoses';
import type { FighterTable, Form, Move } from '../../src/fighter/script/FighterTable';
import type { Keyframe, SymbolData } from '../../src/foundation/MovieData';
import { Roster } from '../../src/roster/index';
import type { Figure } from '../figure/contract';
import type { MovieSource } from '../maker/sources';
import type { Voice } from '../sounds/contract';
import { soundsAt } from '../sounds/movieSounds';
import { BODY, isSuper, marker } from './boxes';
import { withBriefPoses } from './briefPoses';
import { hitsOf, moveBrief } from './briefs';
import { labelsOf, layer, type Placed, stack, symbol } from './layers';
import { addClips, type ClipContext, placePart } from './looseClips';
import { FIGURE_DENSITY, PictureBook, pictureLayers } from './pictures';
import { rangeBoxes } from './reach';

/** Moves without a body box: falling, getting up, entering and leaving. */
const UNTOUCHABLE = [
  '击飞',
  '击飞_落',
  '击飞_弹',
  '击飞_倒',
  '击飞_起',
  '起身',
  '开场',
  '胜利',
  '失败',
  '万解',
];

/** Builds the movie of a fighter from its table. */
export function fighterMovie(table: FighterTable, figure: Figure, voice: Voice): MovieSource {
  const symbols: Record<string, SymbolData> = {};
  const book = new PictureBook();
  const names = table.forms.map((_, i) => (i === 0 ? 'mc' : `mc_${i + 1}`));
  const forms = names.map((libName): Keyframe => ({ libName, x: 0, y: 0, mcName: 'mc' }));
  symbols.root = symbol(forms.length + 1, [[{}, ...forms]], { colors: [figure.spark] });
  table.forms.forEach((form, i) => {
    symbols[`${names[i]}_ranges`] = rangeSymbol(form);
    const superMoveParts = new Map(
      form.moves
        .filter(
          (move) => isSuper(move) || form.moves.some((other) => isSuper(other) && goesTo(other, move.label)),
        )
        .flatMap(({ label, parts = [] }) => parts.map((part) => [part, label] as const)),
    );
    const { clips = {} } = form;
    const hits = hitsOf(table.forms, i);
    const context: ClipContext = { figure, voice, book, symbols, index: i, hits, clips, superMoveParts };
    symbols[names[i]] = formSymbol(context, withBriefPoses(form), `${names[i]}_ranges`);
    addClips(
      context,
      form.moves.flatMap((move) => move.parts ?? []),
    );
  });
  // A second sheet of "folem" would be called "hero_folem1", like the movie of a fighter "folem1".
  const isNameTaken = Roster.has(`${table.id}1`);
  return {
    name: `hero_${table.id}`,
    symbols,
    pictures: book.pictures,
    density: FIGURE_DENSITY,
    ...(isNameTaken && { sheets: 1 }),
  };
}

/** True if the move continues with `label`, which may be its second half under another name. */
const goesTo = (move: Move, label: string): boolean =>
  Object.values(move.frames ?? {}).some((rows) =>
    rows.some(([call, to]) => call === 'gotoAndPlay' && to === label),
  );

function formSymbol(
  { figure, voice, book, index, hits }: ClipContext,
  form: Form,
  ranges: string,
): SymbolData {
  const moves = [...form.moves].sort((a, b) => a.from - b.from);
  const endOf = (i: number) => moves[i + 1]?.from ?? form.length;
  const scenes = moves.map((move, i) => {
    const brief = moveBrief(form, index, move, endOf(i), hits);
    return { from: move.from, to: endOf(i), brief, cels: figure.move(brief) };
  });
  const pastimes = Object.entries(IDLE_POSES).map(([label, { from, length }]) => {
    const brief = { label, form: index, length, repeat: label === 'leisure', air: false, hits: [], cues: [] };
    return { from: form.length + from, to: form.length + from + length, brief, cels: figure.move(brief) };
  });
  return symbol(
    form.length,
    [
      ...pictureLayers(book, [...scenes, ...pastimes], true),
      layer(moves.flatMap((move, i) => bodyOf(move, endOf(i)))),
      ...stack(moves.flatMap((move) => (move.parts ?? []).map((part) => placePart(move, part)))),
      [{ frameNum: form.length, libName: ranges, x: 0, y: 0, mcName: 'AImain' }],
    ],
    {
      frameLabels: labelsOf(moves.map(({ label, from, repeat }) => ({ name: label, from, repeat }))),
      ...soundsAt(voice, scenes),
    },
  );
}

/** Returns the frames with a body box: all except those that the move excludes. */
function bodyOf(move: Move, end: number): Placed[] {
  if (UNTOUCHABLE.includes(move.label)) return [];
  const touchable: Placed[] = [];
  let from = move.from;
  for (const [first, last] of [...(move.noBody ?? []), [end, end] as const].sort((a, b) => a[0] - b[0])) {
    if (first > from) touchable.push({ from, to: first, key: marker('bdmn', BODY) });
    from = Math.max(from, last + 1);
  }
  return touchable;
}

/** The first frame is empty, so that the boxes are never in the way. The computer opponent reads the second one. */
function rangeSymbol(form: Form): SymbolData {
  return symbol(
    2,
    [...rangeBoxes(form)].map(([name, box]) => [{}, marker(name, box)]),
  );
}
