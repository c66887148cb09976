/// <reference types="vite/client" />
import { bringScript } from '../engine/bringScript';
import type { FighterTable } from '../fighter/script/FighterTable';

type Files = Readonly<Record<string, () => Promise<Readonly<Record<string, FighterTable>>>>>;

/** Each file beside this one is a fighter. The page knows them since it was built, Node looks into the folder. */
const files: Files = import.meta.env
  ? import.meta.glob(['./*.ts', '!./index.ts', '!./*.test.ts'])
  : Object.fromEntries(
      process
        .getBuiltinModule('node:fs')
        .readdirSync(import.meta.dirname)
        .filter((file) => /^\w+\.ts$/.test(file) && file !== 'index.ts')
        .map((file) => [`./${file}`, () => import(/* @vite-ignore */ `./${file}`)]),
    );

/** Everybody who can fight. A table is heavy: it comes when its fighter is chosen. */
export class Roster {
  /** Some of them stand in no list that a player sees. */
  static readonly ids: readonly string[] = Object.keys(files).map((path) => path.slice(2, -3));

  private static readonly tables = new Map<string, FighterTable>();

  static has(id: string): boolean {
    return Roster.ids.includes(id);
  }

  static async load(id: string): Promise<FighterTable> {
    if (!Roster.has(id)) throw new Error(`There is no fighter "${id}": src/roster/${id}.ts is missing.`);
    const script = await bringScript(files[`./${id}.ts`]);
    const table = Object.values(script).find((value) => value.id === id);
    if (!table) throw new Error(`src/roster/${id}.ts holds no table with the id "${id}".`);
    Roster.tables.set(id, table);
    return table;
  }

  static loadAll(): Promise<FighterTable[]> {
    return Promise.all(Roster.ids.map(Roster.load));
  }

  static isLoaded(id: string): boolean {
    return Roster.tables.has(id);
  }

  /** The table of a fighter who has been loaded. */
  static table(id: string): FighterTable {
    const table = Roster.tables.get(id);
    if (!table) throw new Error(Roster.has(id) ? `"${id}" is not loaded.` : `There is no fighter "${id}".`);
    return table;
  }
}
