import { BrowserFiles } from './BrowserFiles';
import { Clock } from './Clock';
import { Log } from './Log';
import { once } from './once';
import type { Texture as PixiTexture } from './pixi';
import type { ResourceDescription, ResourceEntry } from './ResourceDescription';
import type { ResourceFiles } from './ResourceFiles';
import { type Progress, ResourceGroup } from './ResourceGroup';
import { SILENCE, type Sound } from './Sounds';
import { type SheetData, type Shown, SpriteSheet } from './SpriteSheet';
import { Texture } from './Texture';

/** Milliseconds per frame for uploading textures again. */
const UPLOAD_MS_PER_FRAME = 5;

const folderOf = (url: string) => url.slice(0, url.lastIndexOf('/') + 1);

/** All loaded resources by key. A missing key gives null. */
export class Resources {
  static files: ResourceFiles = new BrowserFiles();
  /** Folders whose textures are uploaded only when they are first drawn. A menu can wait for that, a fight can't. */
  static lazyFolders: readonly string[] = [];

  private static readonly loaded = new Map<string, unknown>();
  /** Groups by the URL of their description, because all have the same name in it. */
  private static readonly groups = new Map<string, ResourceGroup>();
  private static readonly sounds = new Map<string, Promise<Sound>>();
  private static readonly pictures = new Map<string, Promise<PixiTexture | null>>();
  private static readonly described: Promise<unknown>[] = [];
  /** Functions that load the images marked as `late`, by URL. */
  private static readonly late = new Map<string, () => Promise<void>>();
  private static lateComing: Promise<void> | null = null;

  static get(key: string): unknown {
    return Resources.loaded.get(key) ?? null;
  }

  static has(key: string): boolean {
    return Resources.loaded.has(key);
  }

  static getTexture(key: string): Texture | null {
    const found = Resources.loaded.get(key);
    return found instanceof Texture ? found : null;
  }

  static getSheet(key: string): SpriteSheet | null {
    const found = Resources.loaded.get(key);
    return found instanceof SpriteSheet ? found : null;
  }

  static getSound(key: string): Sound | null {
    const found = Resources.loaded.get(key) as Sound | undefined;
    return found && typeof found.play === 'function' ? found : null;
  }

  /** Adds a resource that is created at run time or in a test. */
  static put(key: string, resource: unknown): void {
    Resources.loaded.set(key, resource);
  }

  static clear(): void {
    Resources.loaded.clear();
    Resources.groups.clear();
    Resources.sounds.clear();
    Resources.pictures.clear();
    Resources.late.clear();
  }

  /**
   * Loads the resources of a "<group>.res.json". They become available together, when the last one is loaded. Resources
   * that are loaded or on their way are not fetched again.
   */
  static async loadGroup(description: string, onProgress?: Progress): Promise<void> {
    let group = Resources.groups.get(description);
    if (!group) {
      const folder = folderOf(description);
      group = new ResourceGroup(
        () => {
          const coming = Resources.describe(description);
          Resources.described.push(coming);
          return coming;
        },
        async (entry) => Resources.loaded.get(entry.name) ?? Resources.load(folder, entry),
      );
      Resources.groups.set(description, group);
    }
    for (const [key, resource] of await group.load(onProgress)) Resources.loaded.set(key, resource);
  }

  /** Resolves when all files of the groups requested so far are being fetched. */
  static async underway(): Promise<void> {
    await Promise.allSettled(Resources.described);
  }

  /** Loads the images marked as `late`. Rejects if one fails; the next call requests it again. */
  static fetchLate(): Promise<void> {
    Resources.lateComing ??= Resources.bringLate().finally(() => {
      Resources.lateComing = null;
    });
    return Resources.lateComing;
  }

  private static async bringLate(): Promise<void> {
    const { late } = Resources;
    while (late.size > 0) {
      await Promise.all(
        [...late].map(async ([url, bring]) => {
          await bring();
          late.delete(url);
        }),
      );
    }
  }

  private static async describe(url: string): Promise<ResourceEntry[]> {
    const { resources, groups } = (await Resources.files.json(url)) as ResourceDescription;
    const keys = groups.find(({ name }) => name === 'preload')?.keys;
    if (!keys) throw new Error(`${url} has no group "preload".`);
    const byName = new Map(resources.map((entry) => [entry.name, entry]));
    return keys.map((key) => {
      const entry = byName.get(key);
      if (!entry) throw new Error(`${url} lists "${key}" but does not describe it.`);
      return entry;
    });
  }

  /**
   * Removes all textures but those of these folders from the graphics memory. They are uploaded again when they are
   * drawn.
   */
  static showOnly(folders: readonly string[]): void {
    Resources.withPictures((picture, folder) => folders.includes(folder) || picture.source.unload());
  }

  /**
   * Frees all resources of a folder and returns their keys. None of them may still be shown. They can be loaded again.
   */
  static forget(folder: string): string[] {
    // PixiJS frees a texture only when it is destroyed.
    Resources.withPictures((picture, from) => from === folder && picture.destroy(true));
    const { groups, pictures, late } = Resources;
    const inFolder = (known: ReadonlyMap<string, unknown>) =>
      [...known.keys()].filter((url) => folderOf(url) === folder);
    const keys = inFolder(groups).flatMap((url) => groups.get(url)!.keys);
    for (const key of keys) Resources.loaded.delete(key);
    for (const known of [groups, pictures, late]) for (const url of inFolder(known)) known.delete(url);
    return keys;
  }

  /** Uploads the textures of these folders again, so that the fight doesn't stall when they are drawn. */
  static bringBack(folders: readonly string[]): void {
    const pictures: PixiTexture[] = [];
    const wanted = folders.filter((folder) => !Resources.lazyFolders.includes(folder));
    Resources.withPictures((picture, folder) => wanted.includes(folder) && pictures.push(picture));
    // Uploading all at once would stop the game for so long that the connection to another player breaks.
    const bring = () => {
      const end = performance.now() + UPLOAD_MS_PER_FRAME;
      while (pictures.length > 0 && performance.now() < end) BrowserFiles.onPicture(pictures.shift()!);
      if (pictures.length === 0) Clock.offFrame(bring);
    };
    Clock.onFrame(bring);
  }

  private static withPictures(act: (picture: PixiTexture, folder: string) => void): void {
    for (const [url, coming] of Resources.pictures)
      coming.then(
        (picture) => picture && act(picture, folderOf(url)),
        () => {},
      );
  }

  /** Loads a sound by its URL, once. */
  static loadSound(url: string): Promise<Sound> {
    return once(Resources.sounds, url, () => Resources.files.sound(url));
  }

  /** Loads an image from any URL, such as a player's portrait. Returns null if it fails. */
  static async loadPicture(url: string): Promise<Texture | null> {
    try {
      const picture = await Resources.files.picture(url, 1);
      return picture && new Texture(picture.width, picture.height, () => picture);
    } catch (error) {
      Log.info('a picture is missing', url, error);
      return null;
    }
  }

  private static async load(folder: string, entry: ResourceEntry): Promise<unknown> {
    const url = folder + entry.url;
    switch (entry.type) {
      case 'json':
        return Resources.files.json(url);
      case 'sound':
        return Resources.files.sound(url, entry.seconds).catch((error) => {
          Log.warn('a sound is missing', url, error);
          return Resources.lateSound(url);
        });
      case 'font':
        await Resources.files.font(url, entry.family ?? entry.name);
        return entry;
      case 'image': {
        const shown: Shown = { picture: null };
        await Resources.bringPixels(entry, url, entry.density ?? 1, shown);
        return new Texture(
          entry.width ?? shown.picture?.width ?? 0,
          entry.height ?? shown.picture?.height ?? 0,
          () => shown.picture,
        );
      }
      case 'sheet': {
        const sheet: Shown = { picture: null };
        const [data] = await Promise.all([
          Resources.files.json(url),
          Resources.bringPixels(entry, folder + entry.picture, entry.density ?? 1, sheet),
        ]);
        return new SpriteSheet(data as SheetData, sheet);
      }
    }
  }

  /** Replaces a sound that failed to load: it is silent, and requests the sound again whenever it is played. */
  private static lateSound(url: string): Sound {
    let sound = SILENCE;
    const take = (come: Sound) => {
      sound = come;
    };
    return {
      play(...how) {
        if (sound === SILENCE) Resources.loadSound(url).then(take, () => {});
        return sound.play(...how);
      },
    };
  }

  private static async bringPixels(
    { late }: ResourceEntry,
    url: string,
    density: number,
    shown: Shown,
  ): Promise<void> {
    const bring = async () => {
      shown.picture = await Resources.loadPixels(url, density);
    };
    if (late) Resources.late.set(url, bring);
    else await bring();
  }

  private static loadPixels(url: string, density: number): Promise<PixiTexture | null> {
    return once(Resources.pictures, url, async () => {
      const canWait = Resources.lazyFolders.includes(folderOf(url));
      const picture = await Resources.files.picture(url, density, canWait);
      // Textures leave the graphics memory only between fights, because the next attack may need a rare one.
      if (picture) picture.source.autoGarbageCollect = false;
      return picture;
    });
  }
}
