import type { Drawing } from '../art/Drawing';

/**
 * What every module of this folder exports as `pictures`. Its name is the shared sheet that holds them: "RES" for what
 * fights and menus share, "ui" for the menus. What stands in "preload" becomes files of its own, there before all else;
 * a name that ends in "_jpg" becomes a photograph without transparency.
 */
export interface Pictures {
  readonly density: number;
  readonly drawings: Readonly<Record<string, Drawing>>;
}
