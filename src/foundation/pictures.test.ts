import { beforeEach, describe, expect, test } from 'vitest';
import { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';
import { Resources } from '../engine/Resources';
import { SpriteSheet } from '../engine/SpriteSheet';
import { Stage } from '../engine/Stage';
import { Texture } from '../engine/Texture';
import { MivraClip } from './MivraClip';
import type { MovieData } from './MovieData';
import { Ress } from './Ress';
import { UI } from './UI';
import { ZImage } from './ZImage';

/** Adds a sheet with textures of these widths, by which the tests tell them apart. */
function sheet(key: string, widths: Record<string, number>): void {
  const frames = Object.fromEntries(
    Object.entries(widths).map(([name, w]) => [
      name,
      { frame: { x: 0, y: 0, w, h: 10 }, sourceSize: { w, h: 10 } },
    ]),
  );
  Resources.put(key, new SpriteSheet({ frames, meta: { image: '', scale: 1 } }, null));
}

const picture = (key: string, width: number, height = 10) => Resources.put(key, new Texture(width, height));

beforeEach(() => Resources.clear());

describe('lookup', () => {
  test('a single file is found before the sheets, and these in their order', () => {
    const found = () => Ress.getTexture('band_png')?.width ?? null;
    const seen = [found()];
    sheet('ui_json', { band: 1 });
    seen.push(found());
    sheet('RES_json', { band: 2 });
    seen.push(found());
    picture('band_png', 3);
    seen.push(found());
    expect(seen).toEqual([null, 1, 2, 3]);
  });

  test('the sheets of a movie are found up to the first gap, and ten at most', () => {
    for (const k of [0, 1, 3]) sheet(`hero_a${k}_json`, {});
    for (let k = 0; k < 12; k++) sheet(`hero_b${k}_json`, {});
    expect(UI.getHeroMovieJson('hero_a')).toEqual(['hero_a0_json', 'hero_a1_json']);
    expect(UI.getHeroMovieJson('hero_b')).toHaveLength(10);
    expect(UI.getHeroMovieJson('hero_c')).toEqual([]);
  });

  test('the portrait for a super move is a single file or on any sheet of the fighter', () => {
    sheet('hero_a0_json', { bsface1: 1 });
    sheet('hero_a1_json', { bsface2: 2 });
    picture('a_bsface1_png', 3);
    expect([1, 2, 3].map((k) => Ress.getBishaFace('a', `bsface${k}`)?.width)).toEqual([3, 2, undefined]);
  });
});

describe('replacing a texture of a movie', () => {
  const own = new Texture(1, 10);
  const shown = (movie: string, key: string) => {
    const image = new ZImage(own, movie, key);
    image.setMovieScale(1);
    return [image.img.texture?.width, image.img.scaleX];
  };

  test.each([
    ['hero_zivex_2_sele', 'sele_zivex_json', 2, 0.5],
    ['hero_folem_sele', 'hero_seles_json', 2, 0.5],
    ['hero_folem', 'hero_seles_json', 1, 1],
    ['effect', 'effect_body_json', 2, 1],
  ])('%s with a texture on %s shows a width of %i at a scale of %d', (movie, key, width, scale) => {
    expect(shown(movie, 'i_8')).toEqual([1, 1]);
    sheet(key, { [`${movie}_i_8`]: 2 });
    expect(shown(movie, 'i_8')).toEqual([width, scale]);
  });

  test('a stage uses single files, and the stage "loti" those of its floor', () => {
    picture('map_pubu_i_3_png', 2);
    for (const [key, width] of [['map_loti_i_3_png', 3] as const, ['map_loti_i_3_2_png', 4] as const])
      picture(key, width);
    ZImage.map_tz_id = 2;
    expect([shown('map_pubu', 'i_3'), shown('map_loti', 'i_3')]).toEqual([
      [2, 0.5],
      [4, 0.5],
    ]);
    ZImage.map_tz_id = 0;
  });

  test('a clip finds textures only on its own sheets', () => {
    const movie = {
      fileName: 'hero_a',
      mcObjs: {
        root: { totalFrame: 1, frameTime: 33, layers: [[{ libName: 'i_1', x: 0, mcName: 'body' }]] },
      },
    } as unknown as MovieData;
    sheet('hero_a0_json', {});
    sheet('hero_a1_json', { i_1: 7 });
    sheet('hero_b0_json', { i_1: 8 });
    const widthOn = (...sheets: string[]) =>
      new MivraClip(sheets, movie, 'root').getChildMovie('body')?.width;
    expect([widthOn('hero_a0_json', 'hero_a1_json'), widthOn('hero_b0_json'), widthOn()]).toEqual([7, 8, 0]);
  });
});

describe('the copy that a clip leaves behind', () => {
  const film = (fileName: string) =>
    ({
      fileName,
      mcObjs: {
        root: { totalFrame: 3, frameTime: 33, layers: [[{}, { libName: 'body', frameNum: 2, x: 0 }]] },
        body: { totalFrame: 9, frameTime: 33, layers: [] },
      },
    }) as unknown as MovieData;

  test.each([
    ['hero_a', [1, 4]],
    ['assist_a', [1, 0]],
    ['hero_gopas_2', null],
    ['hero_unknown', null],
  ])('of %s: frames %j', (name, expected) => {
    if (name !== 'hero_unknown') Resources.put(`${name}_json`, film(name));
    const clip = new MivraClip([], film(name), 'root', 1, name);
    clip.gotoAndStop(2);
    (clip.children[0] as MivraClip).gotoAndStop(5);
    const copy = UI.MovedShadow(clip, true, null);
    expect(copy && [copy.currFrame, (copy.children[0] as MivraClip).currFrame]).toEqual(expected);
    expect(copy?.alpha ?? 0).toBe(0);
  });

  test('is null if a texture takes the place of the body', () => {
    const plain = film('hero_a');
    Object.assign(plain.mcObjs.root, { layers: [[{ libName: 'i_1', x: 0 }]] });
    Resources.put('hero_a_json', plain);
    expect(UI.MovedShadow(new MivraClip([], plain, 'root', 1, 'hero_a'), true, null)).toBeNull();
  });
});

describe('layout', () => {
  test.each([
    [true, new Rectangle(350, 215, 100, 50)],
    [false, new Rectangle(400, 240, 100, 50)],
  ])('addPic places a bitmap at half its size, centred: %s', (centred, covered) => {
    picture('card_png', 200, 100);
    const node = new Display();
    const card = UI.addPic(node, 'card_png', 400, 240, centred, 0.5);
    expect(card.getTransformedBounds(node)).toEqual(covered);
  });

  test('addPic adds an empty bitmap if the texture is missing', () => {
    const empty = UI.addPic(new Display(), 'nothing_png', 5, 5, true);
    expect([empty.width, empty.anchorOffsetX, empty.x]).toEqual([0, 0, 5]);
  });
});

describe('buttons', () => {
  /** Returns the scale of the button after each event, and the owners for which it has called the listener. */
  function press(
    make: (node: Display, listener: (owner: unknown) => void) => Display,
  ): [number, unknown[]][] {
    picture('ok_png', 40, 40);
    const node = new Display();
    new Stage().addChild(node);
    const called: unknown[] = [];
    const button = make(node, (owner) => called.push(owner === node ? 'node' : owner));
    return ['touchBegin', 'touchReleaseOutside', 'touchBegin', 'touchEnd'].map((type) => {
      button.events.dispatchEvent({ type });
      return [Math.round(button.scaleX * 100) / 100, called.splice(0)];
    });
  }

  test('a button grows while it is touched, and is pressed only if the finger lifts on it', () => {
    const looks = press((node, listener) => UI.addBtn(node, 'ok_png', 0, 0, true, listener, 'screen', 0.8));
    expect(looks).toEqual([
      [0.84, []],
      [0.8, []],
      [0.84, []],
      [0.8, ['screen']],
    ]);
  });

  test('a display turned into a button is pressed wherever the finger lifts', () => {
    const looks = press((node, listener) => {
      const text = UI.addPic(node, 'ok_png', 0, 0);
      UI.addClickAction(node, text, listener);
      return text;
    });
    expect(looks).toEqual([
      [1.2, []],
      [1, ['node']],
      [1.2, []],
      [1, ['node']],
    ]);
  });
});
