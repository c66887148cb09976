import { expect, test } from 'vitest';
import { Container, Rectangle, Texture, TextureSource } from './pixi';
import { SoftSprite } from './SoftSprite';

test('a trimmed texture keeps its place, and bend gets points in the coordinates in which the parent is placed', () => {
  const source = new TextureSource({ width: 100, height: 100 });
  const frame = new Rectangle(50, 0, 20, 40);
  const orig = new Rectangle(0, 0, 40, 80);
  const sprite = new SoftSprite();
  new Container({ x: -20, y: -80 }).addChild(sprite);
  sprite.show(new Texture({ source, frame, orig, trim: new Rectangle(10, 30, 20, 40) }));
  const corners = () => {
    sprite.refresh();
    const { positions } = sprite.geometry;
    const [left, top, right, bottom] = [...positions.slice(0, 2), ...positions.slice(-2)];
    return [left + sprite.x, top + sprite.y, right + sprite.x, bottom + sprite.y];
  };
  expect(corners()).toEqual([10, 30, 30, 70]);
  // PixiJS counts them in shares of the whole texture.
  expect([...sprite.geometry.uvs.slice(0, 2)]).toEqual([0.25, 0.375]);
  sprite.bend = (points) => {
    for (let i = 0; i < points.length; i += 2) points[i] += points[i + 1];
  };
  expect(corners()).toEqual([-40, 30, 20, 70]);
});
