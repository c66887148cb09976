// The parts of PixiJS that are only needed for drawing. They are in the main script, because a script loaded later
// might not arrive.
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import 'pixi.js/text';
import { LitBatches } from './LitBatches';
import { BatcherPipe, extensions, GlProgram } from './pixi';

extensions.remove(BatcherPipe);
extensions.add(LitBatches);
// With lower precision, phones miss the position in a large sheet by up to a pixel, and textures look stepped.
GlProgram.defaultOptions.preferredFragmentPrecision = 'highp';

export { WebGLRenderer } from 'pixi.js';
