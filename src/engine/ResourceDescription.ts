/** What a "<group>.res.json" holds. Addresses are relative to the folder of the description. */
export interface ResourceDescription {
  resources: ResourceEntry[];
  groups: { name: string; keys: string[] }[];
}

/** `name` is the file name with the dot turned into "_". */
export interface ResourceEntry {
  name: string;
  type: 'image' | 'json' | 'sheet' | 'sound' | 'font';
  url: string;
  /** Pictures only: their size in stage pixels, known before (and without) loading them. */
  width?: number;
  height?: number;
  /** Sheets only: the file with its pixels, so that both are fetched side by side. */
  picture?: string;
  /** Pictures and sheets only: how many of their pixels make one stage pixel; 1 when absent. */
  density?: number;
  /** Pictures and sheets only: not to be seen at once, so nobody waits for its pixels. Sizes are there all the same. */
  late?: true;
  /** Fonts only: the name by which texts ask for it. */
  family?: string;
  /** Music only: the exact length after which it comes round again. */
  seconds?: number;
}
