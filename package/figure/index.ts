import type { FigureOf } from './contract';
import { plainFigure } from './plainFigure';

export const figureOf: FigureOf = plainFigure;
