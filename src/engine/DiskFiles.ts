import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { ResourceFiles } from './ResourceFiles';
import { SILENCE, type Sound } from './Sounds';

/** Loads resources from the disk for a game in Node: descriptions and sizes, no pixels and no sound. */
export class DiskFiles implements ResourceFiles {
  constructor(private readonly folder: string) {}

  async json(url: string): Promise<unknown> {
    return JSON.parse(await readFile(join(this.folder, url), 'utf8'));
  }

  async picture(): Promise<null> {
    return null;
  }

  async sound(): Promise<Sound> {
    return SILENCE;
  }

  async font(): Promise<void> {}
}
