import { nextHashCode } from './hashCode';

export interface EngineEvent {
  readonly type: string;
}

// biome-ignore lint/suspicious/noExplicitAny: a listener names the event class that its type brings.
export type Listener = (event: any) => void;

interface Entry {
  readonly fn: Listener;
  readonly owner: unknown;
  live: boolean;
}

/** Synchronous and re-entrant; whoever is removed during a dispatch is no longer called by it. */
export class Dispatcher {
  readonly hashCode = nextHashCode();
  private readonly listeners = new Map<string, Entry[]>();

  addEventListener(type: string, fn: Listener, owner: unknown = null): void {
    const entries = this.listeners.get(type) ?? [];
    if (entries.some((entry) => entry.fn === fn && entry.owner === owner)) return;
    // A new list: a dispatch that is under way keeps the one it started with.
    this.listeners.set(type, [...entries, { fn, owner, live: true }]);
  }

  removeEventListener(type: string, fn: Listener, owner: unknown = null): void {
    const entries = this.listeners.get(type);
    const entry = entries?.find((candidate) => candidate.fn === fn && candidate.owner === owner);
    if (!entries || !entry) return;
    entry.live = false;
    this.listeners.set(
      type,
      entries.filter((candidate) => candidate !== entry),
    );
  }

  hasEventListener(type: string): boolean {
    return (this.listeners.get(type)?.length ?? 0) > 0;
  }

  dispatchEvent(event: EngineEvent): void {
    const entries = this.listeners.get(event.type);
    if (!entries) return;
    for (const entry of entries) if (entry.live) entry.fn.call(entry.owner, event);
  }
}
