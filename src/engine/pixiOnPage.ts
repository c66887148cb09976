// What the drawing library needs to draw. It comes with the game's own script: a part that came later could stay away.
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import 'pixi.js/text';

export { WebGLRenderer } from 'pixi.js';
