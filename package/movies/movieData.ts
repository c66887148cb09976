import type { MovieData, SymbolData } from '../../src/foundation/MovieData';

/** A fixed number instead of the current time, so that the same source gives the same bytes. */
const VERSION = 1766400000000;

export function movieData(
  name: string,
  symbols: Readonly<Record<string, SymbolData>>,
  sheets: number,
): MovieData {
  return {
    fileName: name,
    version: VERSION,
    imgArr: Array.from({ length: sheets }, (_, i) => ({ size: 0, name: String(i) })),
    mcObjs: { ...symbols },
    scale: 1,
    inputScale: 1,
    imgScale: {},
    clipping: { clippingPadding: 3 },
  };
}
