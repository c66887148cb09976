import { Resources } from '../engine/Resources';

const DESCRIPTION = 'resource/desktop.res.json';

/** Loads the resources that only the keyboard game uses, once. */
export class ResUtils {
  private static _i: ResUtils | null = null;
  private _inited = false;
  private _initing = false;
  private waiting: { back: (() => void) | null; error: ((reason: unknown) => void) | null }[] = [];

  static get I(): ResUtils {
    ResUtils._i ??= new ResUtils();
    return ResUtils._i;
  }

  /** Calls `back` when everything is loaded. Calls during the loading wait for the same result. */
  initalize(back: (() => void) | null = null, error: ((reason: unknown) => void) | null = null): void {
    if (this._inited) {
      back?.();
      return;
    }
    this.waiting.push({ back, error });
    if (this._initing) return;
    this._initing = true;
    Resources.loadGroup(DESCRIPTION).then(
      () => this.finish(),
      (reason) => this.fail(reason),
    );
  }

  finish(): void {
    this._inited = true;
    for (const { back } of this.end()) back?.();
  }

  /** The next call of `initalize` tries again. */
  private fail(reason: unknown): void {
    for (const { error } of this.end()) error?.(reason);
  }

  private end() {
    const { waiting } = this;
    this.waiting = [];
    this._initing = false;
    return waiting;
  }
}
