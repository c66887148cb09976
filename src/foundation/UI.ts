import { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import { ColorMatrixFilter } from '../engine/filters';
import { Resources } from '../engine/Resources';
import { Shape } from '../engine/Shape';
import { TextField } from '../engine/TextField';
import { sdkConfig } from '../platform/sdkConfig';
import { MivraClip } from './MivraClip';
import type { MovieData } from './MovieData';
import { sheetsOf } from './PictureSet';
import { Ress } from './Ress';
import { SceneManager } from './SceneManager';
import { TipsLayer } from './TipsLayer';
import { UtilSound } from './UtilSound';

/** Factors for the colours of a display. 255 leaves a colour as it is. */
export interface ColorTransform {
  r: number;
  g: number;
  b: number;
}

type Press = (owner: never) => void;

/**
 * Helpers that build screens, HUD and effects. A position, in stage pixels, is that of a display's top left corner, or
 * of its middle if it is centred. The display scales and rotates around the same point.
 */
export class UI {
  static WINSIZE_W = 0;
  static WINSIZE_H = 0;

  static addPic(
    node: Display,
    path: string,
    x: number,
    y: number,
    anchorCenterFlag = false,
    scale = 1,
  ): Bitmap {
    const picture = new Bitmap(Ress.getTexture(path));
    picture.setScale(scale);
    return UI.put(node, picture, x, y, anchorCenterFlag);
  }

  static addBg(node: Display): void {
    UI.addPic(node, 'bg_jpg', UI.WINSIZE_W / 2, UI.WINSIZE_H / 2, true);
  }

  static addText(
    node: Display,
    desc: string,
    x: number,
    y: number,
    anchorCenterFlag = false,
    size = 0,
    color = 0,
  ): TextField {
    const field = new TextField(desc);
    field.textColor = color;
    if (size !== 0) field.size = size;
    return UI.put(node, field, x, y, anchorCenterFlag);
  }

  static getHeroMovieJson(heroName: string): string[] {
    return sheetsOf(heroName);
  }

  static toast(param: string, timeflag = 2000): void {
    SceneManager.Instance.pushScene(new TipsLayer(param, timeflag));
  }

  /** Adds a button that grows a little while it is touched. */
  static addBtn(
    node: Display,
    path: string,
    x: number,
    y: number,
    anchorCenterFlag: boolean,
    listener: Press | null,
    mc: unknown = null,
    scale = 1,
  ): Bitmap {
    const button = UI.addPic(node, path, x, y, anchorCenterFlag, scale);
    button.events.addEventListener('touchBegin', () => button.setScale(scale * 1.05));
    button.events.addEventListener('touchReleaseOutside', () => button.setScale(scale));
    UI.onPress(button, listener, mc ?? node, () => button.setScale(scale));
    return button;
  }

  /** Adds a button that looks the same while it is touched. */
  static addBtnTouch(
    node: Display,
    path: string,
    x: number,
    y: number,
    anchorCenterFlag: boolean,
    listener: Press | null,
    scalex = 1,
    scaley = scalex,
    mc: unknown = null,
  ): Bitmap {
    const button = new Bitmap(Ress.getTexture(path));
    button.scale.set(scalex, scaley);
    UI.put(node, button, x, y, anchorCenterFlag);
    UI.onPress(button, listener, mc ?? node);
    return button;
  }

  /** Adds a black rectangle with its middle at `x`, `y`. It masks `img`, or is masked by it if `falg` is false. */
  static addMask(
    parent: Display,
    img: Display,
    x: number,
    y: number,
    w: number,
    h: number,
    falg = true,
  ): Shape {
    const shape = new Shape().fillRect(0, 1, x, y, w, h);
    shape.anchorOffsetX = w / 2;
    shape.anchorOffsetY = h / 2;
    parent.addChild(shape);
    if (falg) img.mask = shape;
    else shape.mask = img;
    return shape;
  }

  /** Shows `parent2` only in the middle 640 pixels of the stage. */
  static cover(parent1: Display, parent2: Display): void {
    const band = new Shape().fillRect(0, 1, (UI.WINSIZE_W - 640) / 2, 0, 640, 480);
    parent1.addChild(band);
    parent2.mask = band;
  }

  /** Adds a shade over the whole stage that blocks all touches. */
  static addShelter(node: Display): Shape {
    const shade = new Shape().fillRect(0, 0.6, 0, 0, UI.WINSIZE_W, UI.WINSIZE_H);
    shade.touchEnabled = true;
    node.addChild(shade);
    return shade;
  }

  static BitmapData(width: number, height: number, trans: boolean, color: number): Bitmap {
    const picture = new Bitmap(Ress.getTexture('white_png'));
    if (picture.width > 0) picture.scale.set(width / picture.width, height / picture.height);
    picture.alpha = trans ? 0 : 1;
    UI.setImageColor(picture, color);
    return picture;
  }

  /** Tints a display. Only in the Android edition, because colour filters are too slow for the others. */
  static setMovieColor(image: Display, color: ColorTransform | null): void {
    if (sdkConfig.channel !== 'android' || !color) return;
    image.filterList = [ColorMatrixFilter.tint(color.r / 255, color.g / 255, color.b / 255)];
  }

  static setImageColor(image: Display, color: number): void {
    if (sdkConfig.channel === 'android') UI.setUIImageColor(image, color);
  }

  static setUIImageColor(image: Display, color: number): void {
    const [r, g, b] = [color >> 16, color >> 8, color].map((v) => (v & 255) / 255);
    image.filterList = [ColorMatrixFilter.tint(r, g, b)];
  }

  static setGray(image: Display): void {
    const row = [0.3, 0.6, 0, 0, 0];
    image.filterList = [new ColorMatrixFilter([...row, ...row, ...row, 0, 0, 0, 1, 0])];
  }

  static setNormal(image: Display): void {
    image.filterList = null;
  }

  static addMovie(node: Display, name: string, x = 0, y = 0, rootName = name): MivraClip {
    const clip = new MivraClip([`${name}0_json`], Ress.getRes(`${name}_json`) as MovieData, rootName);
    clip.position.set(x, y);
    node.addChild(clip);
    return clip;
  }

  /** Copies the clip of a fighter or assist in its current pose. Returns null if that isn't possible. */
  static MovedShadow(clip: MivraClip, trans: boolean, color: ColorTransform | null): MivraClip | null {
    const movie = Ress.getRes(`${clip._name}_json`) as MovieData | null;
    // This fighter leaves no copies behind.
    if (!movie || clip._name === 'hero_gopas_2') return null;
    const copy = new MivraClip(UI.getHeroMovieJson(clip._name), movie, 'root');
    copy.gotoAndStop(clip.getCurrFrame() + 1);
    if (!clip._name.includes('assist')) {
      const [body, own] = [copy.children[0], clip.children[0]] as unknown[];
      if (body instanceof MivraClip && own instanceof MivraClip) {
        body.gotoAndStop(own.getCurrFrame() + 1);
        // The copy shows the fighter's body without the effects of an attack.
        body.eachMovieChild((part) => {
          part.visible = part.name === 'body';
        });
      } else if (body) return null;
    }
    copy.alpha = trans ? 0 : 1;
    UI.setMovieColor(copy, color);
    return copy;
  }

  private static put<T extends Display>(
    node: Display,
    display: T,
    x: number,
    y: number,
    centred: boolean,
  ): T {
    display.position.set(x, y);
    if (centred) display.centerAnchor();
    node.addChild(display);
    return display;
  }

  private static onPress(display: Display, listener: Press | null, owner: unknown, first?: () => void): void {
    display.touchEnabled = true;
    display.events.addEventListener('touchEnd', () => {
      first?.();
      listener?.call(owner, owner as never);
      UtilSound.playUISound();
    });
  }

  // Nothing calls these yet.

  static addIconsPic(
    node: Display,
    path: string,
    x: number,
    y: number,
    anchorCenterFlag = false,
    scale = 1,
  ): Bitmap {
    return UI.addPic(node, `${path}_png`, x, y, anchorCenterFlag, scale);
  }

  /** Adds a background from a URL when it is loaded. */
  static async addPicPath(
    node: Display,
    path: string,
    x: number,
    y: number,
    bottormFlag = true,
    scale = 1,
  ): Promise<void> {
    const texture = await Resources.loadPicture(path);
    if (!texture) return;
    const picture = new Bitmap(texture);
    picture.anchorOffsetX = 534;
    picture.anchorOffsetY = 240;
    picture.position.set(x, y);
    picture.setScale(scale);
    if (bottormFlag) node.addChildAt(picture, 0);
    else node.addChild(picture);
  }

  /** Adds a player's portrait from a URL when it is loaded. */
  static async addIconPic(node: Display, url: string, x: number, y: number): Promise<void> {
    const texture = await Resources.loadPicture(url);
    if (!texture) return;
    const picture = new Bitmap(texture);
    picture.position.set(x, y);
    picture.scale.set(62 / picture.width, 58 / picture.height);
    node.addChild(picture);
  }

  static setText(field: TextField, size: number, color: number): void {
    field.textColor = color;
    field.size = size;
  }

  /** Turns an existing display into a button. */
  static addClickAction(node: Display, display: Display, listener: Press | null, mc: unknown = null): void {
    const { x, y } = display.scale;
    const owner = (mc ?? node) as never;
    display.events.addEventListener('touchBegin', () => display.scale.set(x * 1.2, y * 1.2));
    display.events.addEventListener('touchReleaseOutside', () => {
      display.setScale(1);
      listener?.call(owner, owner);
    });
    UI.onPress(display, listener, owner, () => display.setScale(1));
  }

  static removeSelf(node: Display): void {
    node.detach();
  }

  static RGB2HEX16(r: number, g: number, b: number): number {
    return r * 65536 + g * 256 + b;
  }
}
