import { expect, test } from 'vitest';
import type { MoveBrief } from '../contract';
import { ELEMENTS, type Element } from '../elements';
import { PLAIN } from '../plainLook';
import { umbrella } from '../wardrobe/tools';
import { superCels } from './arc';
import { FORMS, type FormName } from './forms';

/** A super move that gathers, strikes twice and ends. */
const brief: MoveBrief = {
  label: '必杀',
  form: 0,
  length: 60,
  repeat: false,
  air: false,
  hits: [
    { from: 24, to: 27, box: [0, -110, 160, 110], id: 'bs', power: 20, hitType: 1, away: false },
    { from: 32, to: 34, box: [0, -110, 160, 110], id: 'bs1', power: 90, hitType: 1, away: true },
  ],
  cues: [
    { at: 2, what: 'super' },
    { at: 18, what: 'release' },
  ],
};

test.each(Object.keys(ELEMENTS) as Element[])(
  '%s can take every form, and is there when it hurts',
  (element) => {
    for (const form of Object.keys(FORMS) as FormName[]) {
      const cels = superCels(brief, {
        ...PLAIN,
        element,
        thing: umbrella('#3f7480'),
        supers: { 必杀: { form } },
      });
      expect(cels.filter(({ drawing }) => /NaN|Infinity|undefined/.test(drawing.svg))).toEqual([]);
      for (const { from, box } of brief.hits) {
        const {
          drawing,
          x = 0,
          stretchX = 1,
          stretchY = 1,
        } = cels.find(
          (cel) => cel.layer === 'far' && cel.from <= from && from < cel.from + cel.hold,
        ) as (typeof cels)[number];
        expect(x + drawing.x * stretchX).toBeLessThan(box[0] + box[2] * 0.1);
        expect(x + (drawing.x + drawing.width) * stretchX).toBeGreaterThan(box[0] + box[2] * 0.9);
        expect(drawing.y * stretchY).toBeLessThan(box[1] * 0.85);
      }
    }
  },
);
