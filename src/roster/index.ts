/// <reference types="vite/client" />
import { loadScript } from '../engine/loadScript';
import type { FighterTable } from '../fighter/script/FighterTable';

type Files = Readonly<Record<string, () => Promise<Readonly<Record<string, FighterTable>>>>>;

/** One file for each fighter in this folder. Vite lists them when it builds the page; Node reads the folder. */
const files: Files = import.meta.env
  ? import.meta.glob(['./*.ts', '!./index.ts', '!./*.test.ts'])
  : Object.fromEntries(
      process
        .getBuiltinModule('node:fs')
        .readdirSync(import.meta.dirname)
        .filter((file) => /^\w+\.ts$/.test(file) && file !== 'index.ts')
        .map((file) => [`./${file}`, () => import(/* @vite-ignore */ `./${file}`)]),
    );

/** All fighters. Their tables are large, so each one is loaded only when it is needed. */
export class Roster {
  /** Ids of all fighters, including those that players can't choose. */
  static readonly ids: readonly string[] = Object.keys(files).map((path) => path.slice(2, -3));

  private static readonly tables = new Map<string, FighterTable>();

  static has(id: string): boolean {
    return Roster.ids.includes(id);
  }

  static async load(id: string): Promise<FighterTable> {
    if (!Roster.has(id)) throw new Error(`There is no fighter "${id}": src/roster/${id}.ts is missing.`);
    const script = await loadScript(files[`./${id}.ts`]);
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

  /** Returns the table of a fighter that has been loaded. Throws if it has not. */
  static table(id: string): FighterTable {
    const table = Roster.tables.get(id);
    if (!table) throw new Error(Roster.has(id) ? `"${id}" is not loaded.` : `There is no fighter "${id}".`);
    return table;
  }
}
