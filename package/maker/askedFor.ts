import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { EffectModel } from '../../src/fight/EffectModel';
import type { EffectVO } from '../../src/fight/EffectVO';
import { ROOT } from './paths';

export interface Asked {
  /** Path within `src`. */
  readonly file: string;
  /** The name as written in the code. */
  readonly name: string;
  /** Matches every name that a template such as `pause${entry}_png` can become at run time. */
  readonly fits: RegExp;
}

const LITERAL = /'([^'\n]+)'|`([^`\n]+)`/g;
/** File names are recognised by their ending, names of fight sounds by their beginning. */
const FILE = /\w_(png|jpg|json|mp3)$|\}_(png|jpg|json|mp3)$/;
const SOUND = /^(snd_|l_(\d|\$))[^ ]*$/;
/** Names that are used where they exist, but may be missing. */
const OPTIONAL = ['mc4', 'hit_over', 'sele_zivex_json'];
/** Calls whose arguments are names. `FILE` and `SOUND` recognise names anywhere else in the code. */
const CALL =
  /\b(play\w*Sound|doEffectById|BGEffect|getEffect|gotoAnd\w+|getChildMovie|clipIn|partOf)\(([^;]*?)\)/g;

/** Returns every picture, sound, effect, label and child that the game's code asks for by name. */
export function askedFor(): Asked[] {
  const files = (readdirSync(join(ROOT, 'src'), { recursive: true }) as string[]).filter(
    // Tables are checked one by one, when their content is made.
    (file) => file.endsWith('.ts') && !/\.test\.ts$|^(roster|assist|content)\W|soundCatalogue/.test(file),
  );
  const asked = (file: string, names: readonly string[]) =>
    [...new Set(names)].map((name) => ({ file, name, fits: patternOf(name) }));
  return [
    ...files.flatMap((file) => asked(file, namesIn(readFileSync(join(ROOT, 'src', file), 'utf8')))),
    ...asked('fight/EffectModel.ts', clipsOfEffects()),
  ];
}

const clipsOfEffects = (): string[] =>
  EffectModel.I.ids.flatMap((id) => {
    const { className, specialEffectId } = EffectModel.I.getEffect(id) as EffectVO;
    return specialEffectId ? [className, specialEffectId] : className;
  });

export function namesIn(source: string): string[] {
  const code = source.replace(/[=!]== '[^']*'/g, '');
  const plain = literals(code).flatMap((name) =>
    SOUND.test(name) ? `${name}_mp3` : FILE.test(name) ? name : [],
  );
  const called = [...code.matchAll(CALL)].flatMap(([, call, given]) =>
    literals(given).map((name) => (call.endsWith('Sound') && !FILE.test(name) ? `${name}_mp3` : name)),
  );
  return [...plain, ...called].filter((name) => !OPTIONAL.includes(name));
}

const literals = (code: string) =>
  [...code.matchAll(LITERAL)].map(([, plain, template]) => plain ?? template);

const patternOf = (name: string): RegExp =>
  new RegExp(`^${name.replace(/\$\{[^}]*\}|([^\w])/g, (_, sign) => (sign ? `\\${sign}` : '.+'))}$`, 'm');
