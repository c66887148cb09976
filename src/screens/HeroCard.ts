import { Bitmap } from '../engine/Bitmap';
import { Display } from '../engine/Display';
import type { TextField } from '../engine/TextField';
import { Ress } from '../foundation/Ress';
import { UI } from '../foundation/UI';
import { sink } from './sink';
import { NIGHT } from './style';

const WIDTH = 245;
const HEIGHT = 62;
/** Width for the name beside the face. */
const NAME_WIDTH = 138;
const MIN_NAME_SCALE = 0.8;

export type Side = 1 | 2;

/** The face of a fighter or assist in the frame of its side, with the name. Its position is the middle of the card. */
export class HeroCard extends Display {
  private readonly picture = new Bitmap();
  private readonly nameText: TextField;

  constructor(
    private readonly side: Side,
    id: string,
    name: string,
    onTap: (() => void) | null = null,
  ) {
    super();
    this.addChild(this.picture);
    const frame = UI.addBtnTouch(this, `heroP${side}_png`, 0, 0, true, onTap);
    if (onTap) sink(frame, this);
    else frame.touchEnabled = false;
    this.nameText = UI.addText(this, '', 0, 0, false, 18, 0xffffff).outline(NIGHT, 4);
    this.nameText.textAlign = side === 1 ? 'right' : 'left';
    this.show(id, name);
  }

  show(id: string, name: string): void {
    this.picture.texture = Ress.getTexture(`${id}_b_png`);
    this.picture.centerAnchor();
    // The faces of both sides look at each other.
    this.picture.scaleX = this.side === 1 ? 1 : -1;
    this.writeName(name);
  }

  hideName(): void {
    this.nameText.visible = false;
  }

  /** Puts the name into the card's lower inner corner. A long name takes two lines. */
  private writeName(name: string): void {
    const field = this.nameText;
    field.text = name;
    field.setScale(1);
    if (field.width * MIN_NAME_SCALE > NAME_WIDTH) field.text = name.replace('·', '\n');
    const scale = Math.min(1, NAME_WIDTH / Math.max(1, field.width));
    field.setScale(scale);
    field.anchorOffsetX = this.side === 1 ? field.width : 0;
    field.anchorOffsetY = field.height;
    field.position.set((this.side === 1 ? 1 : -1) * (WIDTH / 2 - 10), HEIGHT / 2 - 3);
  }
}
