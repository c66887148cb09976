import { BaseGameSprite } from '../foundation/BaseGameSprite';
import type { IGameSprite, ITeam } from '../foundation/IGameSprite';

/** One side of the fight with all its sprites, in the order in which they joined. */
export class TeamVO implements ITeam {
  children: IGameSprite[] = [];
  private alive: IGameSprite[] = [];

  constructor(
    readonly id: number,
    readonly name: string | null = null,
  ) {}

  addChild(sprite: IGameSprite): void {
    if (!this.children.includes(sprite)) this.children.push(sprite);
  }

  /** A new list: a walk that is under way keeps the one it has. */
  removeChild(sprite: IGameSprite): void {
    if (this.children.includes(sprite)) this.children = this.children.filter((child) => child !== sprite);
  }

  /** Whoever can still be fought. The list is good until the next call. */
  getAliveChildren(): IGameSprite[] {
    this.alive.length = 0;
    for (const child of this.children) {
      if (!(child instanceof BaseGameSprite) || child.isAlive) this.alive.push(child);
    }
    return this.alive;
  }
}
