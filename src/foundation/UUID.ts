import { hex_sha1 } from './sha1';

/**
 * Creates ids for sprites. They are unique within a run and differ from run to run, so nothing that decides a fight may
 * depend on their value or order.
 */
export class UUID {
  static counter = 0;

  static create(): string {
    const random = Math.random() * Number.MAX_VALUE;
    const digits = UUID.calculate(`${Date.now()}nothing${random}${UUID.counter++}`).toUpperCase();
    return [
      digits.slice(0, 8),
      digits.slice(8, 12),
      digits.slice(12, 16),
      digits.slice(16, 20),
      digits.slice(20, 32),
    ].join('-');
  }

  static calculate(text: string): string {
    return hex_sha1(text);
  }
}
