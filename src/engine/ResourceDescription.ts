/** The content of a "<group>.res.json". URLs are relative to its folder. */
export interface ResourceDescription {
  resources: ResourceEntry[];
  groups: { name: string; keys: string[] }[];
}

/** `name` is the file name with "_" instead of the dot. */
export interface ResourceEntry {
  name: string;
  type: 'image' | 'json' | 'sheet' | 'sound' | 'font';
  url: string;
  /** Images only: their size in stage pixels, which is known before they are loaded. */
  width?: number;
  height?: number;
  /** Sheets only: the URL of the image, so that both files are fetched at the same time. */
  picture?: string;
  /** Images and sheets only: image pixels per stage pixel; 1 by default. */
  density?: number;
  /** Images and sheets only: shown later, so the group doesn't wait for the pixels. Sizes are known at once. */
  late?: true;
  /** Fonts only: the font family that texts use. */
  family?: string;
  /** Music only: the exact length after which it repeats. */
  seconds?: number;
}
