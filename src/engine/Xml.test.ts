import { expect, test } from 'vitest';
import { Xml } from './Xml';

test('elements in their order, without the space between them, and only the attributes that are there', () => {
  const root = Xml.parse(`<?xml version="1.0"?>
    <!-- who fights -->
    <roster><fighter id="007" name="A &amp; B"/> <boss/>
      <fighter id="2"><move/></fighter></roster>`);
  expect(root.children.map((child) => child.name)).toEqual(['fighter', 'boss', 'fighter']);
  expect(root.children[0].attribute('id')).toBe('007');
  expect(root.children[0].attribute('name')).toBe('A & B');
  expect(root.children[1].attribute('toString')).toBeNull();
  expect(root.children[2].children[0].children).toEqual([]);
});
