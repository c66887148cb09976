import { GameData } from '../fight/GameData';
import { GameRender } from '../fight/GameRender';
import type { KeyConfigVO } from '../fight/KeyConfigVO';
import { GameInterface } from './GameInterface';
import { GameKeyInput } from './GameKeyInput';
import type { IGameInput, InputKey } from './IGameInput';

export const GameInputType = { MENU: 'MENU', P1: 'P1', P2: 'P2' } as const;

/** How a key is queried: 0 held, 1 just pressed, 2 pressed within the last `JUST_DOWN_DELAY` seconds. */
export type PressMode = 0 | 1 | 2;

interface Listened {
  readonly type: string;
  readonly ids: readonly InputKey[];
  readonly justDown: PressMode;
}

/** Reads the keys of the menu and of both players. */
export class GameInputer {
  /** Seconds during which a press can still start a move. */
  static readonly JUST_DOWN_DELAY = 0.1;
  static enabled = true;
  /** Frames per second of the keyboard game. */
  private static getFPS: () => number = () => 0;
  private static readonly _inputMap = new Map<string, readonly IGameInput[]>();
  /** Held keys whose press has been reported. */
  private static readonly _justDownKeys = new Set<string>();
  /** Frames for which each press still counts. */
  private static readonly _justDownDelayKeys = new Map<string, number>();
  private static readonly _listenKeys = new Map<string, Listened>();

  static initlize(stage: unknown, getFPS: () => number): void {
    GameInputer.getFPS = getFPS;
    GameInputer.initInput();
    for (const device of GameInputer.devices()) device.initlize(stage);
    GameRender.add({ _Fun: GameInputer.render, _This: GameInputer }, GameInputer);
  }

  /** Adds the default devices for the menu and for both players, unless they have some already. */
  static initInput(): void {
    for (const name of Object.values(GameInputType)) {
      if (GameInputer._inputMap.has(name)) continue;
      GameInputer.setInput(name, GameInterface.instance?.getGameInput?.(name) ?? [new GameKeyInput()]);
    }
  }

  static setInput(name: string, devices: readonly IGameInput[]): void {
    GameInputer._inputMap.set(name, devices);
  }

  static updateConfig(): void {
    if (GameInterface.instance?.updateInputConfig?.()) return;
    const { key_menu, key_p1, key_p2 } = GameData.I.config;
    GameInputer.setConfig(GameInputType.MENU, key_menu);
    GameInputer.setConfig(GameInputType.P1, key_p1);
    GameInputer.setConfig(GameInputType.P2, key_p2);
  }

  static setConfig(name: string, keys: KeyConfigVO | null): void {
    for (const device of GameInputer.devices(name)) device.setConfig(keys);
  }

  static focus(): void {
    for (const device of GameInputer.devices()) device.focus();
  }

  /** Checks these keys in every frame, so that no press between two queries is missed. */
  static listenKeys(name: string, keys: readonly InputKey[], mode: PressMode): void {
    if (mode !== 0) GameInputer._listenKeys.set(`${name}_${mode}`, { type: name, ids: keys, justDown: mode });
  }
  static unListenKeys(name: string, mode: PressMode): void {
    GameInputer._listenKeys.delete(`${name}_${mode}`);
  }
  static isListenedKey(name: string, key: InputKey, mode: PressMode): boolean {
    return GameInputer._listenKeys.get(`${name}_${mode}`)?.ids.includes(key) ?? false;
  }
  static renderListenKeys(): void {
    for (const { type, ids, justDown } of GameInputer._listenKeys.values()) {
      for (const key of ids) GameInputer.isDown(type, key, justDown);
    }
  }

  /** Called once per frame. */
  static render(): void {
    for (const [key, left] of GameInputer._justDownDelayKeys) {
      if (left > 0) GameInputer._justDownDelayKeys.set(key, left - 1);
      else GameInputer._justDownDelayKeys.delete(key);
    }
    // Forgets released keys, so that the next press counts as new even without a query in between.
    for (const told of GameInputer._justDownKeys) {
      const [name, key] = told.split('_') as [string, InputKey];
      if (!GameInputer.call(name, key)) GameInputer._justDownKeys.delete(told);
    }
    GameInputer.renderListenKeys();
  }

  static clearInput(): void {
    GameInputer._justDownKeys.clear();
    GameInputer._justDownDelayKeys.clear();
    for (const device of GameInputer.devices()) device.clear();
  }

  static isDown(name: string, key: InputKey, mode: PressMode = 0): boolean {
    if (mode === 1) return GameInputer.isJustDown(name, key);
    return mode === 2 ? GameInputer.isJustDownDelay(name, key) : GameInputer.call(name, key);
  }

  private static isJustDown(name: string, key: InputKey): boolean {
    const id = `${name}_${key}`;
    if (!GameInputer.call(name, key)) {
      GameInputer._justDownKeys.delete(id);
      return false;
    }
    if (GameInputer._justDownKeys.has(id)) return false;
    GameInputer._justDownKeys.add(id);
    return true;
  }

  private static isJustDownDelay(name: string, key: InputKey): boolean {
    const id = `${name}_${key}`;
    if (GameInputer.isJustDown(name, key)) {
      GameInputer._justDownDelayKeys.set(id, GameInputer.JUST_DOWN_DELAY * GameInputer.getFPS());
    }
    return (GameInputer._justDownDelayKeys.get(id) ?? 0) > 0;
  }

  /** True while any device of the player holds the key. */
  static call(name: string, key: InputKey): boolean {
    return GameInputer.enabled && GameInputer.devices(name).some((device) => device[key]?.() ?? false);
  }

  /** The enabled devices of one player, or of all. */
  private static devices(name?: string): IGameInput[] {
    const all = name ? (GameInputer._inputMap.get(name) ?? []) : [...GameInputer._inputMap.values()].flat();
    return all.filter(({ enabled }) => enabled);
  }

  static anyKey = (mode: PressMode = 0) => GameInputer.isDown(GameInputType.MENU, 'anyKey', mode);
  static back = (mode: PressMode = 0) => GameInputer.isDown(GameInputType.MENU, 'back', mode);
  static select = asking('select');
  static up = asking('up');
  static down = asking('down');
  static left = asking('left');
  static right = asking('right');
  static attack = asking('attack');
  static jump = asking('jump');
  static dash = asking('dash');
  static skill = asking('skill');
  static superSkill = asking('superSkill');
  static special = asking('special');
  static wankai = asking('wankai');
}

function asking(key: InputKey): (name: string, mode?: PressMode) => boolean {
  return (name, mode = 0) => GameInputer.isDown(name, key, mode);
}
