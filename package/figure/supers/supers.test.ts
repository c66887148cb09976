import { expect, test } from 'vitest';
import type { Cel, HitBrief, MoveBrief } from '../contract';
import { ELEMENTS, type Element } from '../elements';
import type { Look } from '../Look';
import { PLAIN } from '../plainLook';
import { umbrella } from '../wardrobe/umbrella';
import { FORMS, type FormName } from './forms';
import { superCels, superClipCels } from './superMoves';

const hit = (from: number, power: number): HitBrief => ({
  from,
  to: from + 3,
  box: [0, -110, 160, 110],
  id: `bs${from}`,
  power,
  hitType: 1,
  away: false,
});

/** A super move that gathers power, hits twice and has little time left to end. */
const brief: MoveBrief = {
  label: '必杀',
  form: 0,
  length: 46,
  repeat: false,
  air: false,
  hits: [hit(24, 20), hit(34, 90)],
  cues: [
    { at: 2, what: 'super' },
    { at: 18, what: 'release' },
  ],
};

const wearing = (form: FormName, element: Element): Look => ({
  ...PLAIN,
  element,
  thing: umbrella('#3f7480'),
  supers: { 必杀: { form } },
});

const formAt = (cels: readonly Cel[], frame: number) =>
  cels.find(({ layer, from, hold }) => layer === 'far' && from <= frame && frame < from + hold);

test.each(Object.keys(FORMS) as FormName[])(
  'covers the hit boxes with the form %s, animates it, and makes it leave at the end',
  (form) => {
    const cels = superCels(brief, wearing(form, 'water'));
    for (const { from, box } of brief.hits) {
      const { drawing, x = 0, stretchX = 1, stretchY = 1 } = formAt(cels, from) as Cel;
      expect(x + drawing.x * stretchX).toBeLessThan(box[0] + box[2] * 0.1);
      expect(x + (drawing.x + drawing.width) * stretchX).toBeGreaterThan(box[0] + box[2] * 0.9);
      expect(drawing.y * stretchY).toBeLessThan(box[1] * 0.85);
    }
    const [strongest, next, end] = [35, 38, brief.length - 1].map((frame) => formAt(cels, frame));
    expect(next?.drawing.svg).not.toBe(strongest?.drawing.svg);
    expect(end).not.toMatchObject({
      drawing: strongest?.drawing,
      x: strongest?.x,
      stretchX: strongest?.stretchX,
    });
  },
);

test.each(Object.keys(ELEMENTS) as Element[])('draws waves, jets and wings of %s', (element) => {
  for (const form of ['wave', 'bloom', 'flock'] as const) {
    const drawings = superCels(brief, wearing(form, element)).map(({ drawing }) => drawing);
    expect(drawings.filter(({ svg }) => svg === '' || /NaN|Infinity|undefined/.test(svg))).toEqual([]);
  }
});

test('draws a hit that fills the street at the place to which the last hit has pushed the opponent', () => {
  const street = (from: number, power: number): HitBrief => ({
    ...hit(from, power),
    box: [-180, -200, 360, 200],
    push: 25,
    reach: 500,
  });
  const cels = superCels({ ...brief, hits: [street(24, 20), street(34, 90)] }, wearing('wheel', 'flame'));
  for (const [frame, opponent] of [
    [24, 90],
    [34, 330],
  ]) {
    const { drawing, x = 0, stretchX = 1 } = formAt(cels, frame) as Cel;
    expect(x + drawing.x * stretchX).toBeLessThan(opponent);
    expect(x + (drawing.x + drawing.width) * stretchX).toBeGreaterThan(opponent);
  }
});

test('paints a released clip in the element that it names', () => {
  const clip = {
    name: 'vanish',
    kind: 'attack',
    form: 0,
    superMove: '必杀',
    above: 0,
    length: 60,
    labels: [
      { name: 'grab', from: 0, to: 40 },
      { name: 'miss', from: 40, to: 60 },
    ],
    hits: [hit(3, 50)],
  } as const;
  const look = wearing('wave', 'water');
  const [own, smoke] = [clip, { ...clip, look: 'smoke' }].map((each) => superClipCels(each, look));
  expect(formAt(smoke, 4)?.drawing.width).toBeGreaterThan(80);
  expect(formAt(smoke, 4)?.drawing.svg).not.toBe(formAt(own, 4)?.drawing.svg);
  // After a miss the form falls apart.
  expect(formAt(smoke, 59)?.drawing).not.toBe(formAt(smoke, 4)?.drawing);
});

test('uses the element and colours that a look sets for a super move with its own label', () => {
  const glow = ['#f4fff8', '#3f9ad8'] as const;
  const arts = { 水: { form: 'wave', element: 'water', glow } } as const;
  const strongest = (label: string, look: Look) =>
    formAt(superCels({ ...brief, label }, look), 35)?.drawing.svg;
  const own = strongest('水', { ...wearing('boar', 'dust'), arts });
  expect(own).toBe(strongest('必杀', { ...wearing('wave', 'water'), glow }));
});
