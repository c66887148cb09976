import './navigator';

// Import PixiJS from here: `navigator` has to be loaded before it.
export * from 'pixi.js';
