import { BlurFilter, ColorMatrixFilter, type Filter, GlowFilter } from '../engine/filters';
import type { MovieFilter } from './MovieData';

/** Creates the filters that a movie describes. */
export class Util {
  /** Angles in radians that older clips needed. `rr` is `r` minus `lr`. */
  static readonly checkArr = [
    { r: 0.0887, lr: -2.8181, rr: 2.9068, zd: [2.4823, -2.1778] },
    { r: -1.5708, lr: -1.7176, rr: 0.1468, zd: [-1.0994] },
    { r: 0, lr: -0.1158, rr: 0.1158, zd: null },
  ] as const;

  static getFilters(records: readonly MovieFilter[]): Filter[] {
    return records.map(filterFrom);
  }
}

function filterFrom(record: MovieFilter): Filter {
  switch (record.name) {
    case 'flash.filters::ColorMatrixFilter':
      return new ColorMatrixFilter(record.matrix);
    case 'flash.filters::BlurFilter':
      return new BlurFilter(record.blurX, record.blurY);
    case 'flash.filters::GlowFilter':
      return new GlowFilter(record.color, record.alpha, record.blurX, record.strength);
    default:
      throw new Error(`There is no filter "${(record as { name: string }).name}".`);
  }
}
