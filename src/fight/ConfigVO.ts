import { Setting } from '../foundation/Setting';
import { VondUtils } from '../foundation/VondUtils';
import type { KeyConfigVO } from './KeyConfigVO';

/** Settings of the current fight. The settings screen stores the lasting ones; nothing is stored here. */
export class ConfigVO {
  /** Factor on health. */
  fighterHP = Setting._life;
  /** Length of a round in seconds; -1 for no limit. */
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

  /** Returns to the player's own settings, after a fight that used those of another player. */
  followSettings(): void {
    this.fighterHP = Setting._life;
    this.fightTime = Setting._time;
  }

  setDefaultConfig(): void {}
  applyConfig(): void {}
  readSaveObj(_saved: object | null): void {}
  toSaveObj(): null {
    return null;
  }
  /** Converts the value to the setting's type. Ignores unknown keys. */
  setValueByKey(key: string, value: unknown): void {
    if (Object.hasOwn(this, key)) VondUtils.setValueByObject(this, { [key]: value });
  }
  getValueByKey(key: string): unknown {
    return Object.hasOwn(this, key) ? this[key as keyof this] : null;
  }
}
