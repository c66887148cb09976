// What the drawing library needs to draw. It comes with the game's own script: a part that came later could stay away.
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import 'pixi.js/text';
import { LitBatches } from './LitBatches';
import { BatcherPipe, extensions } from './pixi';

extensions.remove(BatcherPipe);
extensions.add(LitBatches);

export { WebGLRenderer } from 'pixi.js';
