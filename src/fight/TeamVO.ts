import { BaseGameSprite } from '../fighter/BaseGameSprite';
import type { IGameSprite, ITeam } from '../fighter/IGameSprite';

/** One side of the fight with all its sprites, in the order in which they joined. */
export class TeamVO implements ITeam {
  children: IGameSprite[] = [];
  private cursor = -1;

  constructor(
    readonly id: number,
    readonly name: string | null = null,
  ) {}

  addChild(sprite: IGameSprite): void {
    if (!this.children.includes(sprite)) this.children.push(sprite);
  }

  /** Copies the list, so that running loops are not affected. */
  removeChild(sprite: IGameSprite): void {
    const index = this.children.indexOf(sprite);
    if (index < 0) return;
    this.children = this.children.filter((child) => child !== sprite);
    if (index <= this.cursor) this.cursor--;
  }

  /** Visits every sprite once. Sprites may be added and removed meanwhile. */
  walk(visit: (sprite: IGameSprite) => void): void {
    for (this.cursor = 0; this.cursor < this.children.length; this.cursor++) {
      const sprite = this.children[this.cursor];
      if (!sprite.isDestoryed()) visit(sprite);
    }
    this.cursor = -1;
  }

  /** Returns the sprites that are still alive. Bullets always count as alive. */
  getAliveChildren(): IGameSprite[] {
    return this.children.filter((child) => !(child instanceof BaseGameSprite) || child.isAlive);
  }
}
