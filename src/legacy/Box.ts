import { Shape } from '../engine/Shape';

/** A filled rectangle. `offset` moves it up and to the left. */
export class Box extends Shape {
  constructor(width: number, height: number, color = 0, alpha = 1, offset = { x: 0, y: 0 }) {
    super();
    this.fillRect(color, alpha, -offset.x, -offset.y, width, height);
  }
}
