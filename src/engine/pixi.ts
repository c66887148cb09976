import './navigator';

// The one door to the drawing library: every other file of this room imports it from here.
export * from 'pixi.js';
