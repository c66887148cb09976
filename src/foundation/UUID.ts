/** Ids of sprites: unique within a run, compared and never stored. */
export class UUID {
  static counter = 0;

  static create(): string {
    const digits = (UUID.counter++).toString(16).toUpperCase().padStart(32, '0');
    return digits.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
  }
}
