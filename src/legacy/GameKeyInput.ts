import { Clock } from '../engine/Clock';
import type { KeyConfigVO } from '../fight/KeyConfigVO';
import type { IGameInput } from './IGameInput';
import { KeyBoarder, type KeyEvent } from './KeyBoarder';

const ESCAPE_KEY_CODE = 27;

/** The keyboard as the input device of one player. The key config says which key does what. */
export class GameKeyInput implements IGameInput {
  enabled = true;
  /** The frame in which each key was pressed, and whether it is still held. */
  private readonly _downKeys = new Map<number, { since: number; isHeld: boolean }>();
  private _config: KeyConfigVO | null = null;

  initlize(): void {
    KeyBoarder.initlize();
    KeyBoarder.listen(this.keyBoardHandler);
  }
  setConfig(keys: KeyConfigVO | null): void {
    this._config = keys;
  }
  focus(): void {
    KeyBoarder.focus();
  }
  clear(): void {
    this._downKeys.clear();
  }

  readonly keyBoardHandler = ({ type, keyCode }: KeyEvent): void => {
    const key = this._downKeys.get(keyCode);
    if (type === 'keyDown') this._downKeys.set(keyCode, { since: Clock.frame, isHeld: true });
    else if (key) key.isHeld = false;
  };

  /** A key counts as held until the frame after its press, so that no tap is too short. */
  isDown(code: number): boolean {
    const key = this._downKeys.get(code);
    return key !== undefined && (key.isHeld || Clock.frame <= key.since + 1);
  }

  private has(key: Exclude<keyof KeyConfigVO, 'id' | 'selects'>): boolean {
    return this._config !== null && this.isDown(this._config[key] as number);
  }

  anyKey = () => [...this._downKeys.keys()].some((code) => this.isDown(code));
  back = () => this.isDown(ESCAPE_KEY_CODE);
  select = () => this._config?.selects.some((code) => this.isDown(code)) ?? false;
  up = () => this.has('up');
  down = () => this.has('down');
  left = () => this.has('left');
  right = () => this.has('right');
  attack = () => this.has('attack');
  jump = () => this.has('jump');
  dash = () => this.has('dash');
  skill = () => this.has('skill');
  superSkill = () => this.has('superKill');
  special = () => this.has('beckons');
  wankai = () => this.attack() && this.jump();
}
