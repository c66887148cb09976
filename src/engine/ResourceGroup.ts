import type { ResourceEntry } from './ResourceDescription';

export type Progress = (loaded: number, total: number) => void;

/**
 * Thrown with the files of a group that failed to load. The others are kept, so the next attempt fetches only these.
 */
export class MissingFiles extends Error {
  constructor(
    readonly files: readonly string[],
    reason: unknown,
  ) {
    super(`missing: ${files.join(', ')} (${reason instanceof Error ? reason.message : reason})`);
  }
}

/** The resources of one description. Several calls of `load` at the same time share the requests. */
export class ResourceGroup {
  private readonly arrived = new Map<string, unknown>();
  private readonly watchers = new Set<Progress>();
  private entries: readonly ResourceEntry[] | null = null;
  private coming: Promise<ReadonlyMap<string, unknown>> | null = null;

  constructor(
    private readonly describe: () => Promise<readonly ResourceEntry[]>,
    private readonly fetch: (entry: ResourceEntry) => Promise<unknown>,
  ) {}

  get keys(): string[] {
    return [...this.arrived.keys()];
  }

  /** Resolves with all resources by key when the last one is loaded. */
  load(onProgress?: Progress): Promise<ReadonlyMap<string, unknown>> {
    if (onProgress) {
      this.watchers.add(onProgress);
      if (this.entries) onProgress(this.arrived.size, this.entries.length);
    }
    this.coming ??= this.fetchMissing().finally(() => {
      this.coming = null;
      this.watchers.clear();
    });
    return this.coming;
  }

  private async fetchMissing(): Promise<ReadonlyMap<string, unknown>> {
    this.entries ??= await this.describe();
    const { entries, arrived } = this;
    const missing: string[] = [];
    let reason: unknown;
    await Promise.all(
      entries.map(async (entry) => {
        if (arrived.has(entry.name)) return;
        try {
          arrived.set(entry.name, await this.fetch(entry));
        } catch (error) {
          missing.push(entry.url);
          reason = error;
          return;
        }
        for (const watch of this.watchers) watch(arrived.size, entries.length);
      }),
    );
    if (missing.length > 0) throw new MissingFiles(missing, reason);
    return arrived;
  }
}
