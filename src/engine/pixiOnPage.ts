// What the drawing library needs to draw. It comes with the game's own script: a part that came later could stay away.
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import 'pixi.js/text';
import { LitBatches } from './LitBatches';
import { BatcherPipe, extensions, GlProgram } from './pixi';

extensions.remove(BatcherPipe);
extensions.add(LitBatches);
// A phone's short numbers miss the place in a large sheet by up to a pixel: pictures would be drawn in steps.
GlProgram.defaultOptions.preferredFragmentPrecision = 'highp';

export { WebGLRenderer } from 'pixi.js';
