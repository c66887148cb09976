import { Clock } from '../engine/Clock';

/** The parameters with which an embedding program has started the game. */
export interface StartParameters {
  readonly parameters?: Readonly<Record<string, string>>;
}

/** Milliseconds between two checks for a start parameter. */
const CHECK_MS = 300;

/** Helpers for addresses. The empty methods are for things that a page does by itself. */
export class WebUtils {
  static getURL(_url: string, _target = '_blank'): void {}
  static addJSCallBack(_functionName: string, _closure: unknown): void {}
  static refresh(): void {}
  static alert(_text: string): void {}

  /** Always empty: a page has no folder on a disk. */
  static getLocalUrl(_url: string): string {
    return '';
  }
  static getFileName(_path: string): string {
    return '';
  }
  static getStageUrlFloder(_stage: unknown): string {
    return '';
  }

  /**
   * Waits up to `timeout` milliseconds for the parameter `checkVar`; 0 is no limit. Without parameters it doesn't wait.
   */
  static getParameters(
    stage: StartParameters,
    checkVar: string,
    back: ((all: Readonly<Record<string, string>>) => void) | null,
    timeout = 0,
  ): void {
    const all = () => stage.parameters ?? {};
    if (!stage.parameters) {
      back?.(all());
      return;
    }
    let left = timeout === 0 ? Number.POSITIVE_INFINITY : Math.ceil(timeout / CHECK_MS);
    const timer = Clock.setInterval(
      () => {
        if (--left > 0 && !all()[checkVar]) return;
        Clock.clearTimeout(timer);
        back?.(all());
      },
      null,
      CHECK_MS,
    );
  }

  /**
   * Puts `insert` after `marker`. With an empty marker it adds a folder to relative addresses, and keeps absolute ones.
   */
  static replaceUrl(url: string, marker: string, insert: string): string {
    return url.replace(marker, () => marker + insert).replace(`${insert}http://`, 'http://');
  }

  static getUrlFloder(address: string): string {
    return address.slice(0, address.lastIndexOf('/') + 1);
  }
  static getLocalFloder(path: string): string {
    return path.slice(0, path.lastIndexOf('\\') + 1);
  }
}
