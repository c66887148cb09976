import { Store } from '../engine/Store';
import { UtilSound } from './UtilSound';

const STORAGE_KEY = 'setData';

/** The rows of the settings from the top. The last one saves them. */
export const SettingRow = { SOUND: 0, OPACITY: 1, LEVEL: 2, LIFE: 3, TIME: 4, SAVE: 5 } as const;

/** The player's settings. They are stored in the browser. */
export class Setting {
  static _sound = true;
  /** Opacity of the buttons over a fight. */
  static _joyAlpha = 1;
  /** Level of the computer opponent, 0 to 5. */
  static _comLevel = 0;
  /** Factor on the fighters' health. */
  static _life = 1;
  /** Seconds of a round; -1 for no limit. */
  static _time = 60;

  /** The values to choose from, row by row. */
  static readonly choices = [
    [true, false],
    [0.1, 0.3, 0.5, 0.7, 1],
    [0, 1, 2, 3, 4, 5],
    [0.5, 1, 2, 3, 5],
    [30, 60, 90, -1],
    [true],
  ] as const;

  /** The chosen value of each row, counted from 1. */
  static setData: readonly number[] = [1, 5, 1, 2, 2, 1];

  static saveSetData(data: readonly number[] = Setting.setData): void {
    Setting.setData = [...data];
    Store.set(STORAGE_KEY, JSON.stringify(Setting.setData));
    Setting.setconfig();
  }

  static getSetData(): void {
    const stored = read(Store.get(STORAGE_KEY));
    if (!stored) return;
    Setting.setData = stored.map((choice, row) => (isChoice(row, choice) ? choice : Setting.setData[row]));
    Setting.setconfig();
  }

  static setconfig(): void {
    const { choices, setData } = Setting;
    const { SOUND, OPACITY, LEVEL, LIFE, TIME } = SettingRow;
    Setting._sound = choices[SOUND][setData[SOUND] - 1];
    Setting._joyAlpha = choices[OPACITY][setData[OPACITY] - 1];
    Setting._comLevel = choices[LEVEL][setData[LEVEL] - 1];
    Setting._life = choices[LIFE][setData[LIFE] - 1];
    Setting._time = choices[TIME][setData[TIME] - 1];
    if (!Setting._sound) UtilSound.stopTrack();
  }
}

/** Reads stored settings. Returns null if the text is not a list of the right length. */
function read(text: string | null): number[] | null {
  try {
    const data: unknown = JSON.parse(text ?? '');
    return Array.isArray(data) && data.length === Setting.choices.length ? data : null;
  } catch {
    return null;
  }
}

const isChoice = (row: number, choice: unknown): boolean =>
  Number.isInteger(choice) && Setting.choices[row][(choice as number) - 1] !== undefined;
