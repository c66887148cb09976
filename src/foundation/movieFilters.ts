import { BlurFilter, ColorMatrixFilter, type Filter, GlowFilter } from '../engine/filters';
import type { MovieFilter } from './MovieData';

export type { Filter };

export function filterFrom(record: MovieFilter): Filter {
  switch (record.name) {
    case 'flash.filters::ColorMatrixFilter':
      return new ColorMatrixFilter(record.matrix);
    case 'flash.filters::BlurFilter':
      return new BlurFilter(record.blurX, record.blurY);
    case 'flash.filters::GlowFilter':
      return new GlowFilter(record.color, record.alpha, record.blurX, record.strength);
  }
}
