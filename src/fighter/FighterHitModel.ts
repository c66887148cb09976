import { HitVO } from './HitVO';
import type { IGameSprite } from './IGameSprite';
import type { HitDefinition } from './script/ScriptOps';

/** The hits of one owner, by id. */
export class FighterHitModel {
  private readonly hits = new Map<string, HitVO>();
  private readonly byDisplayName = new Map<string, HitVO | null>();

  constructor(private readonly owner: IGameSprite) {}

  addHitVO(id: string, definition: HitDefinition): void {
    const hit = new HitVO(definition);
    hit.owner = this.owner;
    hit.id = id;
    this.hits.set(id, hit);
    this.byDisplayName.clear();
  }

  getHitVO(id: string): HitVO | null {
    return this.hits.get(id) ?? null;
  }

  /** Finds the hit of a child by the child's name: "k1atm" and "k1" both carry the hit "k1". */
  getHitVOByDisplayName(name: string): HitVO | null {
    let hit = this.byDisplayName.get(name);
    if (hit === undefined) {
      hit = this.getHitVO(name) ?? (name.includes('atm') ? this.getHitVO(name.replace('atm', '')) : null);
      this.byDisplayName.set(name, hit);
    }
    return hit;
  }

  /** Returns a copy of the hit with this id, in a list that is empty when there is none. */
  getHitVOLike(id: string): HitVO[] {
    const hit = this.getHitVO(id);
    return hit ? [hit.clone()] : [];
  }

  setPowerRate(rate: number): void {
    for (const hit of this.hits.values()) hit.powerRate = rate;
  }

  clear(): void {
    this.hits.clear();
    this.byDisplayName.clear();
  }

  destory(): void {
    this.clear();
  }
}
