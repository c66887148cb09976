import { Bitmap } from './Bitmap';
import { Clock } from './Clock';
import type { SpriteSheet } from './SpriteSheet';
import type { Texture } from './Texture';

/** Plays textures of one sheet in a loop while it is on the stage. */
export class SheetFilm extends Bitmap {
  private readonly pictures: readonly Texture[];
  private age = 0;

  /** Plays the textures whose names begin with `sequence`, in the order of the sheet. */
  constructor(
    sheet: SpriteSheet | null,
    sequence: string,
    private readonly framesEach = 4,
  ) {
    const names = sheet?.names.filter((name) => name.startsWith(sequence)) ?? [];
    const pictures = names.flatMap((name) => sheet?.getTexture(name) ?? []);
    super(pictures[0] ?? null);
    this.pictures = pictures;
  }

  protected override onAdded(): void {
    Clock.onFrame(this.advance, this);
  }

  protected override onRemoved(): void {
    Clock.offFrame(this.advance, this);
  }

  private advance(): void {
    const next = this.pictures[Math.floor(++this.age / this.framesEach) % this.pictures.length];
    if (next && next !== this.texture) this.texture = next;
  }
}
