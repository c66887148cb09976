import { expect, test } from 'vitest';
import { Rectangle, Texture, TextureSource } from './pixi';
import { SoftSprite } from './SoftSprite';

test('a cut-out picture lies where it would unbent, and goes where it is bent', () => {
  const source = new TextureSource({ width: 100, height: 100 });
  const frame = new Rectangle(50, 0, 20, 40);
  const orig = new Rectangle(0, 0, 40, 80);
  const sprite = new SoftSprite();
  sprite.show(new Texture({ source, frame, orig, trim: new Rectangle(10, 30, 20, 40) }));
  const corners = () => {
    const { positions } = sprite.geometry;
    return [...positions.slice(0, 2), ...positions.slice(-2)];
  };
  expect(corners()).toEqual([10, 30, 30, 70]);
  // Shares of the whole picture, as the library counts them.
  expect([...sprite.geometry.uvs.slice(0, 2)]).toEqual([0.25, 0.375]);
  sprite.bend = (at) => {
    at.x += at.y;
  };
  sprite.refresh();
  expect(corners()).toEqual([40, 30, 100, 70]);
});
