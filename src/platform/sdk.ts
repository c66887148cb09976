import { Log } from '../engine/Log';
import { Shell } from '../engine/Shell';
import { servHttp } from './servHttp';

/** Places for a full-screen advert: the pause menu, and the question whether to return to the main menu. */
export const INSERT_POS = { PAUSE: 0, RETURN: 1 } as const;

const MESSAGE = 'message from js';
/** Milliseconds in each step of the delay that the server sets. */
const DELAY_STEP_MS = 150;

/** What the app around the page does for the game: adverts and sub-packages. In a plain browser nothing happens. */
export class sdk {
  /** Milliseconds before a full-screen advert. */
  static insertShowDelay = 390;
  /** Whether a full-screen advert may be shown at each place of `INSERT_POS`; 0 means no. */
  static readonly INSERT_SHOW_FLAG: number[] = [0, 0];

  /** The reward for the advert video that runs now. */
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

  /** Lets the app fetch a sub-package, so that its files can be loaded. */
  static loadPackage(name: string): Promise<void> {
    return Shell.loadPackage(name);
  }

  /** Asks the app for an advert video. The player gets the reward when the app reports its end. */
  static callVideo(reward: (() => void) | null = null): void {
    sdk.reward = reward;
    Shell.call('callVideo', MESSAGE);
  }

  /** Listens to the app, and fetches the settings for adverts in the background. */
  static init(): void {
    void servHttp.adverts().then(sdk.placeAdverts);
    Shell.on('sendVideoToJS', sdk.payReward);
    Shell.on('sendReturnKey', () => Shell.call('sendReturnKeyBack', MESSAGE));
  }

  /** Reads three digits: whether adverts may be shown at each of the two places, and the steps of the delay. */
  private static placeAdverts(settings: string | null): void {
    const [, pause, back, delay] = /^\s*(\d)(\d)(\d)\s*$/.exec(settings ?? '') ?? [];
    if (!delay) return;
    sdk.INSERT_SHOW_FLAG[INSERT_POS.PAUSE] = Number(pause);
    sdk.INSERT_SHOW_FLAG[INSERT_POS.RETURN] = Number(back);
    sdk.insertShowDelay = Number(delay) * DELAY_STEP_MS;
  }

  /** Gives the reward once for each video, however often the app calls. */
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
