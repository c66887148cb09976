import { clamp } from '../engine/clamp';

interface Point {
  readonly x: number;
  readonly y: number;
}

/** Helpers for ranges, rounding and angles. */
export class VondMath {
  static readonly DEGTORAD = 0.0174533;

  static fixRange(value: number, min: number, max: number): number {
    return clamp(value, min, max);
  }
  static inRange(value: number, min: number, max: number): boolean {
    return value >= min && value <= max;
  }
  static decimal(value: number, digits: number, rounding = Math.round): number {
    return rounding(value * 10 ** digits) / 10 ** digits;
  }
  static sum(...values: readonly number[]): number {
    return values.reduce((total, value) => total + value, 0);
  }
  static average(...values: readonly number[]): number {
    return values.length === 0 ? 0 : VondMath.sum(...values) / values.length;
  }
  /** Direction from `a` to `b` in degrees, from -180 to 180: 0 is right, 90 is down. NaN if both are the same point. */
  static getAngleByPoints(a: Point, b: Point): number {
    const angle = (Math.acos((b.x - a.x) / VondMath.getDistanceByPoints(a, b)) * 180) / Math.PI;
    return b.y < a.y ? -angle : angle;
  }
  static getDistanceByPoints(a: Point, b: Point): number {
    return Math.hypot(b.x - a.x, b.y - a.y);
  }
  static asRadians(degrees: number): number {
    return degrees * VondMath.DEGTORAD;
  }
  static velocityFromAngle(angle: number, speed: number, inDegrees = true): Point {
    const turn = inDegrees ? VondMath.asRadians(angle) : angle;
    return { x: Math.cos(turn) * speed, y: Math.sin(turn) * speed };
  }
}
