import { Log } from '../engine/Log';
import { Shell } from '../engine/Shell';
import { servHttp } from './servHttp';

/** Where a whole-screen advert may stand. */
export const INSERT_POS = { PAUSE: 0, RETURN: 1 } as const;

const MESSAGE = 'message from js';
/** Milliseconds. */
const DELAY_STEP = 150;

/** What the app around the page does for the game: adverts, and files that it keeps. A plain browser does nothing. */
export class sdk {
  /** Milliseconds before a whole-screen advert. */
  static insertShowDelay = 390;
  /** By place, whether one may stand there: 0 for none. */
  static readonly INSERT_SHOW_FLAG: number[] = [0, 0];

  /** Of the film that runs now. */
  private static reward: (() => void) | null = null;

  static showBanner(): void {
    Shell.call('bannerShow', MESSAGE);
  }

  static hideBanner(): void {
    Shell.call('bannerHide', MESSAGE);
  }

  static showInsert(position: number): void {
    if (sdk.INSERT_SHOW_FLAG[position]) Shell.call('showInsert', MESSAGE);
  }

  /** Has the platform fetch a sub-package, so that its files can be asked for. */
  static loadPackage(name: string): Promise<void> {
    return Shell.loadPackage(name);
  }

  /** Asks for a film, and pays when the app says that it has run. */
  static callVideo(reward: (() => void) | null = null): void {
    sdk.reward = reward;
    Shell.call('callVideo', MESSAGE);
  }

  /** Hears the app from the start of the game on. Nobody waits for the adverts' settings. */
  static init(): void {
    void servHttp.adverts().then(sdk.placeAdverts);
    Shell.on('sendVideoToJS', sdk.payReward);
    Shell.on('sendReturnKey', () => Shell.call('sendReturnKeyBack', MESSAGE));
  }

  /** Three digits: whether an advert may stand over the pause menu, and over the way back, and how soon. */
  private static placeAdverts(settings: string | null): void {
    const [, pause, back, delay] = /^\s*(\d)(\d)(\d)\s*$/.exec(settings ?? '') ?? [];
    if (!delay) return;
    sdk.INSERT_SHOW_FLAG[INSERT_POS.PAUSE] = Number(pause);
    sdk.INSERT_SHOW_FLAG[INSERT_POS.RETURN] = Number(back);
    sdk.insertShowDelay = Number(delay) * DELAY_STEP;
  }

  /** One film pays once, however often the app calls. */
  private static payReward(): void {
    const reward = sdk.reward;
    sdk.reward = null;
    try {
      reward?.();
    } catch (error) {
      Log.warn('A reward could not be given:', error);
    }
  }
}
