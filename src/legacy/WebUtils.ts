import { Clock } from '../engine/Clock';

/** The words with which a program that holds the game has started it. */
export interface StartParameters {
  readonly parameters?: Readonly<Record<string, string>>;
}

const TICK = 300;

/** Addresses and their parts. What a page alone can do, the page does. */
export class WebUtils {
  static getURL(_url: string, _target = '_blank'): void {}
  static addJSCallBack(_functionName: string, _closure: unknown): void {}
  static refresh(): void {}
  static alert(_text: string): void {}

  /** A page has no place on a disk. */
  static getLocalUrl(_url: string): string {
    return '';
  }
  static getFileName(_path: string): string {
    return '';
  }
  static getStageUrlFloder(_stage: unknown): string {
    return '';
  }

  /** Waits for one of them, so many milliseconds at most. Where there are none, nothing is to be waited for. */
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
    let left = timeout === 0 ? Number.POSITIVE_INFINITY : Math.ceil(timeout / TICK);
    const timer = Clock.setInterval(
      () => {
        if (--left > 0 && !all()[checkVar]) return;
        Clock.clearTimeout(timer);
        back?.(all());
      },
      null,
      TICK,
    );
  }

  /** With an empty marker a relative address is led into a folder; one that names its server stays as it is. */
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
