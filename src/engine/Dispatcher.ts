import { nextHashCode } from './hashCode';

export interface EngineEvent {
  readonly type: string;
}

// biome-ignore lint/suspicious/noExplicitAny: each listener declares the event class of its type.
export type Listener = (event: any) => void;

interface Entry {
  readonly fn: Listener;
  readonly owner: unknown;
  live: boolean;
}

/**
 * Calls listeners synchronously. A listener may add or remove listeners and dispatch events; removed ones are no longer
 * called.
 */
export class Dispatcher {
  readonly hashCode = nextHashCode();
  private readonly listeners = new Map<string, Entry[]>();

  addEventListener(type: string, fn: Listener, owner: unknown = null): void {
    const entries = this.listeners.get(type) ?? [];
    if (entries.some((entry) => entry.fn === fn && entry.owner === owner)) return;
    // Copies the list, so that a running dispatch is not affected.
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
