interface Point {
  readonly x: number;
  readonly y: number;
}

export class VondMath {
  static fixRange(value: number, min: number, max: number): number {
    return Math.max(min, Math.min(max, value));
  }
  static inRange(value: number, min: number, max: number): boolean {
    return value >= min && value <= max;
  }
  static decimal(value: number, digits: number, rounding = Math.round): number {
    return rounding(value * 10 ** digits) / 10 ** digits;
  }
  /** Degrees from -180 to 180: 0 lies to the right, 90 below. */
  static getAngleByPoints(a: Point, b: Point): number {
    return (Math.atan2(b.y - a.y, b.x - a.x) * 180) / Math.PI;
  }
  static getDistanceByPoints(a: Point, b: Point): number {
    return Math.hypot(b.x - a.x, b.y - a.y);
  }
  static velocityFromAngle(angle: number, speed: number, inDegrees = true): Point {
    const turn = inDegrees ? (angle * Math.PI) / 180 : angle;
    return { x: Math.cos(turn) * speed, y: Math.sin(turn) * speed };
  }
}
