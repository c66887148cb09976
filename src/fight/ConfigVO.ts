import { Setting } from '../foundation/Setting';
import { VondUtils } from '../foundation/VondUtils';
import type { KeyConfigVO } from './KeyConfigVO';

/** Settings of the current fight. The settings screen stores the lasting ones; nothing is stored here. */
export class ConfigVO {
  /** The rules of a match with another player. The player's own settings replace what is missing. */
  private agreed: { life?: number; time?: number } = {};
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

  /** Factor on health. */
  get fighterHP(): number {
    return this.agreed.life ?? Setting._life;
  }
  set fighterHP(life: number) {
    this.agreed.life = life;
  }

  /** Length of a round in seconds; -1 for no limit. */
  get fightTime(): number {
    return this.agreed.time ?? Setting._time;
  }
  set fightTime(time: number) {
    this.agreed.time = time;
  }

  /** Returns to the player's own settings, when the connection to the other player ends. */
  forgetAgreed(): void {
    this.agreed = {};
  }

  setDefaultConfig(): void {}
  applyConfig(): void {}
  readSaveObj(_saved: object | null): void {}
  toSaveObj(): null {
    return null;
  }
  /** Converts the value to the setting's type. Ignores unknown keys. */
  setValueByKey(key: string, value: unknown): void {
    if (key in this) VondUtils.setValueByObject(this, { [key]: value });
  }
  getValueByKey(key: string): unknown {
    return key in this ? this[key as keyof this] : null;
  }
}
