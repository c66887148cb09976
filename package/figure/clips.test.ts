import { expect, test } from 'vitest';
import type { Box } from '../../src/fighter/script/FighterTable';
import { clipCels } from './clips';
import type { ClipBrief } from './contract';
import { PLAIN } from './plainLook';

const attack = (box: Box): ClipBrief => ({
  name: 'fountain',
  kind: 'attack',
  form: 0,
  above: 0,
  look: 'water',
  length: 24,
  labels: [],
  hits: [{ from: 4, to: 9, box, id: 'zh1', power: 80, hitType: 5, away: true }],
});

test.each([
  ['draws an attack as large as a fighter behind both fighters', [-45, -100, 165, 100], 'far'],
  ['draws a small attack in front of both fighters', [-20, -40, 40, 40], 'body'],
] as const)('%s', (_, box, layer) => {
  const layers = clipCels(attack(box), PLAIN).map((cel) => cel.layer);
  expect(new Set(layers)).toEqual(new Set([layer]));
});
