import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { ROOT } from '../maker/paths';
import type { FontSource } from '../maker/sources';

/** Files whose Chinese text players never see: the tables of moves, and tests. */
const HIDDEN_TEXT = /^(roster|assist)\W|\.test\.ts$/;
const CHINESE = /[\u3000-\u9fff]/;

/** Returns all modules with Chinese text that the game writes at run time. Text in drawings needs no font there. */
export const textModules = (): string[] =>
  (readdirSync(join(ROOT, 'src'), { recursive: true }) as string[])
    .filter((file) => file.endsWith('.ts') && !HIDDEN_TEXT.test(file))
    .map((file) => join(ROOT, 'src', file))
    .filter((path) => CHINESE.test(readFileSync(path, 'utf8')))
    .sort();

/** Returns every character that the game may write: a few percent of the ten megabytes of a Chinese font. */
function signs(): string {
  const text = textModules()
    .map((path) => readFileSync(path, 'utf8'))
    .join('');
  const ascii = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));
  return [...new Set([...ascii, ...text])].sort().join('');
}

const FONTS = {
  text: { family: 'Noto Sans SC', folder: 'noto-sans-sc', file: '700Bold/NotoSansSC_700Bold.ttf' },
  brush: {
    family: 'Ma Shan Zheng',
    folder: 'ma-shan-zheng',
    file: '400Regular/MaShanZheng_400Regular.ttf',
  },
} as const;

export function fontSource(name: keyof typeof FONTS): FontSource {
  const { family, folder, file } = FONTS[name];
  const read = (path: string) =>
    readFileSync(createRequire(import.meta.url).resolve(`@expo-google-fonts/${folder}/${path}`));
  return { name, family, font: read(file), signs: signs(), licence: read('LICENSE_FONT') };
}
