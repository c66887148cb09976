import { GameMode } from '../content/GameMode';
import { Setting } from '../foundation/Setting';
import { VondUtils } from '../foundation/VondUtils';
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
  /** A value of another kind than the setting's is turned into that; what is no setting is ignored. */
  setValueByKey(key: string, value: unknown): void {
    if (Object.hasOwn(this, key)) VondUtils.setValueByObject(this, { [key]: value });
  }
  getValueByKey(key: string): unknown {
    return Object.hasOwn(this, key) ? this[key as keyof this] : null;
  }
}

/** The mode that the other phone has named; nothing for one that no line carries. */
export function readPeerMode(value: unknown): number | null {
  const mode = Number(value);
  return mode === GameMode.LAN_VS || mode === GameMode.LAN_TEAM_VS ? mode : null;
}

/** Health and time out of a set-up from the other player's device; nothing when they make no sense. */
export function readPeerConfig(
  record: Readonly<Record<string, unknown>>,
): { fighterHP: number; fightTime: number } | null {
  const fighterHP = Number(record.life);
  const fightTime = Number(record.time);
  const validLife = Number.isFinite(fighterHP) && fighterHP > 0;
  const validTime = fightTime === -1 || (Number.isInteger(fightTime) && fightTime > 0);
  return validLife && validTime ? { fighterHP, fightTime } : null;
}
