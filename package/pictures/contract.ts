import type { Drawing } from '../art/Drawing';

/**
 * What every module of this folder exports as `pictures`. The module has the name of the shared sheet: "RES" for fights
 * and menus, "ui" for menus only. Pictures in "preload" become files of their own, which are loaded first; there, a
 * name that ends in "_jpg" becomes a JPEG without transparency.
 */
export interface Pictures {
  readonly density: number;
  readonly drawings: Readonly<Record<string, Drawing>>;
}
