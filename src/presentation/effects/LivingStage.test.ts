import { expect, test } from 'vitest';
import { Display } from '../../engine/Display';
import { Rectangle } from '../../engine/Rectangle';
import { Texture } from '../../engine/Texture';
import { GameCamera, MARGIN } from '../../fight/GameCamera';
import type { GameState } from '../../fight/GameState';
import { MapMain } from '../../fight/MapMain';
import { movie, symbol, type Thing } from '../../fighter/testing/fixture';
import { MivraClip } from '../../foundation/MivraClip';
import { PictureSet } from '../../foundation/PictureSet';
import { LivingStage } from './LivingStage';

const WIDTH = 1600;

class Backdrops extends PictureSet {
  override get(): Texture {
    return new Texture(WIDTH, 480);
  }
}

const thing = (libName: string, mcName = '', x = 0, y = 0): Thing => ({ at: [0, 0], libName, mcName, x, y });

function stage(): MapMain {
  const data = movie({
    root: symbol(1, [
      thing('far', 'map'),
      thing('near', 'front'),
      thing('marker', 'line_bottom', 0, 450),
      thing('marker', 'line_player_bottom', 0, 430),
      thing('marker', 'p1', 700, 430),
      thing('marker', 'p2', 900, 430),
    ]),
    marker: symbol(1),
    far: symbol(1, [thing('layer', 'depth_0'), thing('layer', 'depth_0.3'), thing('layer', 'depth_0.8')]),
    near: symbol(1, [thing('layer', 'depth_1.5')]),
    layer: symbol(1, [thing('i_1')]),
  });
  const map = new MapMain(new MivraClip(new Backdrops([]), data, 'root'), 'test');
  map.initlize();
  return map;
}

test.each([800, 854, 1068])('every layer fills a view %d wide at every camera position and zoom', (wide) => {
  const map = stage();
  const world = new Display();
  const camera = new GameCamera(world, { x: wide, y: 480 }, { x: WIDTH, y: 480 }, true);
  camera.setStageBounds(new Rectangle(MARGIN, -800, WIDTH - 2 * MARGIN, 480));
  const living = new LivingStage({ getMap: () => map, camera } as unknown as GameState);
  const layers = [map.mapLayer, map.frontLayer].flatMap((layer) => {
    const found: [MivraClip, MivraClip][] = [];
    layer?.eachMovieChild((child) => found.push([layer, child as MivraClip]));
    return found;
  });
  for (const zoom of [wide / (WIDTH - 2 * MARGIN), 1.3, 2.5, 3.5]) {
    for (const x of [-5000, 0, 400, 800, 5000]) {
      camera.setZoom(zoom);
      camera.move(x, 400);
      camera.render();
      map.render(-camera.getScreenRect(true).x);
      living.follow();
      const view = camera.getScreenRect(true);
      const ends = layers.map(([layer, clip]) => [layer.x + clip.x, layer.x + clip.x + WIDTH * clip.scaleX]);
      // The view is a pixel wider than its zoom says.
      expect(Math.max(...ends.map(([left]) => left))).toBeLessThanOrEqual(view.x - MARGIN + 1);
      expect(Math.min(...ends.map(([, right]) => right))).toBeGreaterThanOrEqual(
        view.x + view.width + MARGIN - 2,
      );
      expect(layers.every(([, clip]) => clip.visible)).toBe(true);
    }
  }
});
