import { VondUtils } from '../foundation/VondUtils';

/** Key codes of one player. */
export class KeyConfigVO {
  up = 0;
  down = 0;
  left = 0;
  right = 0;
  attack = 0;
  jump = 0;
  dash = 0;
  skill = 0;
  superKill = 0;
  /** Calls the assist. */
  beckons = 0;
  /** Keys that confirm a choice in a menu. */
  selects: number[] = [];

  /** `id` is 0 for the menu, 1 and 2 for the sides of a fight. */
  constructor(public id = 0) {}

  setKeys(
    up: number,
    down: number,
    left: number,
    right: number,
    attack: number,
    jump: number,
    dash: number,
    skill: number,
    superKill: number,
    beckons: number,
  ): void {
    Object.assign(this, { up, down, left, right, attack, jump, dash, skill, superKill, beckons });
  }

  toSaveObj(): object {
    return { ...this, selects: [...this.selects] };
  }

  readSaveObj(saved: object | null): void {
    VondUtils.setValueByObject(this, saved);
  }

  clone(): KeyConfigVO {
    const copy = new KeyConfigVO();
    copy.readSaveObj(this.toSaveObj());
    return copy;
  }
}
