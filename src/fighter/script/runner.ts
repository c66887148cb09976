import type { MivraClip, ScriptFunction } from '../../foundation/MivraClip';
import type { Condition, Rows } from './commands';
import type { LooseClip } from './FighterTable';

/** One compiled row. Returns false to skip the rest of its frame. */
export type Step<S> = (script: S) => boolean;

type Row = readonly [string, ...unknown[]];

/** What the rows of one kind of table mean. */
export interface Language<S> {
  /** The object that each prefix calls; '' stands for names without a prefix. */
  readonly receivers: Readonly<Record<string, (script: S) => object | null>>;
  /** Rows that are not plain method calls. */
  readonly special: Readonly<Record<string, (row: Row) => Step<S>>>;
  readonly test: (condition: Condition) => (script: S) => boolean;
}

type Callable = Record<string, (...args: unknown[]) => unknown>;

/** Compiles rows once, when a clip is built, so that playing them needs no look-ups. */
export function compile<S>(language: Language<S>, rows: readonly Row[]): Step<S> {
  const steps = rows.map((row) => compileRow(language, row));
  return (script) => {
    for (const step of steps) if (!step(script)) return false;
    return true;
  };
}

function compileRow<S>(language: Language<S>, row: Row): Step<S> {
  const [name, ...args] = row;
  if (name === 'if') {
    const [condition, then, otherwise] = args as [Condition, Row[], Row[] | undefined];
    const holds = language.test(condition);
    const [yes, no] = [compile(language, then), compile(language, otherwise ?? [])];
    return (script) => (holds(script) ? yes(script) : no(script));
  }
  const special = language.special[name];
  if (special) return special(row);
  const dot = name.indexOf('.');
  const receiver = language.receivers[name.slice(0, dot + 1)];
  const method = name.slice(dot + 1);
  return (script) => {
    (receiver(script) as Callable | null)?.[method](...args);
    return true;
  };
}

/** Returns the frame scripts of a clip for the frames of a table. */
export function frameScripts<S>(
  language: Language<S>,
  script: S,
  frames: readonly Rows<Row>[],
): (number | ScriptFunction)[] {
  return frames.flatMap((rows) =>
    Object.entries(rows).flatMap(([frame, commands]) => {
      const step = compile(language, commands);
      return [Number(frame), () => void step(script)];
    }),
  );
}

/** Attaches rows to a clip that was just released. Those of its first frame run at once: the clip already shows it. */
export function attachRows<S>(language: Language<S>, script: S, child: MivraClip, clip: LooseClip): void {
  const frames: Rows<Row>[] = [clip, ...(clip.moves ?? [])].map((part) => part.frames ?? {});
  child.addFrameScript(null, frameScripts(language, script, frames));
  for (const rows of frames) if (rows[0]) compile(language, rows[0])(script);
}
