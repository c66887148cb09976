import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { ROOT } from '../maker/paths';
import type { FontSource } from '../maker/sources';

/** Where the texts stand that the game writes while it runs; what is drawn as a picture needs no font there. */
const ROOMS = [
  'src/content',
  'src/content/cast',
  'src/fight',
  'src/foundation',
  'src/screens',
  'src/startup',
];

export const textModules = (): string[] =>
  ROOMS.flatMap((room) =>
    readdirSync(join(ROOT, room))
      .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
      .map((file) => join(ROOT, room, file)),
  ).sort();

/** Every sign that the game may write. A whole Chinese font weighs ten megabytes, these signs a few percent of it. */
function signs(): string {
  const text = textModules()
    .map((path) => readFileSync(path, 'utf8'))
    .join('');
  const ascii = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));
  return [...new Set([...ascii, ...text])].sort().join('');
}

const file = (name: string) =>
  readFileSync(createRequire(import.meta.url).resolve(`@expo-google-fonts/${name}.ttf`));

export const fonts = (): FontSource[] => [
  {
    name: 'text',
    family: 'Noto Sans SC',
    font: file('noto-sans-sc/700Bold/NotoSansSC_700Bold'),
    signs: signs(),
  },
  {
    name: 'brush',
    family: 'Ma Shan Zheng',
    font: file('ma-shan-zheng/400Regular/MaShanZheng_400Regular'),
    signs: signs(),
  },
];
