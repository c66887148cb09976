import { Setting } from '../foundation/Setting';
import { GameMode } from './GameMode';
import type { KeyConfigVO } from './KeyConfigVO';

/** The settings that a fight is played with. What lasts is kept by the settings screen, so nothing is stored here. */
export class ConfigVO {
  /** Factor on health. */
  fighterHP = Setting._life;
  /** Seconds of a round; -1 for no limit. */
  fightTime = Setting._time;
  /** 1 classic, 0 normal. */
  keyInputMode = 1;
  /** Level of the computer opponents in arcade missions. */
  AI_level = 1;
  quality = 'medium';
  key_menu: KeyConfigVO | null = null;
  key_p1: KeyConfigVO | null = null;
  key_p2: KeyConfigVO | null = null;
  select_config: object | null = null;
  extendConfig: object | null = null;

  setDefaultConfig(): void {}
  applyConfig(): void {}
  readSaveObj(_saved: object | null): void {}
  toSaveObj(): null {
    return null;
  }
  setValueByKey(_key: string, _value: unknown): void {}
  getValueByKey(_key: string): null {
    return null;
  }
}

/** A set-up as it came from the other player's device, or nothing when it does not make sense. */
export function readPeerConfig(
  record: Readonly<Record<string, unknown>>,
): { mode: number; fighterHP: number; fightTime: number } | null {
  const mode = Number(record.mode);
  const fighterHP = Number(record.life);
  const fightTime = Number(record.time);
  const validMode = mode === GameMode.LAN_VS || mode === GameMode.LAN_TEAM_VS;
  const validLife = Number.isFinite(fighterHP) && fighterHP > 0;
  const validTime = fightTime === -1 || (Number.isInteger(fightTime) && fightTime > 0);
  return validMode && validLife && validTime ? { mode, fighterHP, fightTime } : null;
}
