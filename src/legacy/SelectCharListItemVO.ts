export interface Point {
  readonly x: number;
  readonly y: number;
}

/** One fighter's place on the first edition's selection screen. */
export class SelectCharListItemVO {
  constructor(
    public x = 0,
    public y = 0,
    public fighterID: string | null = null,
    public offset: Point | null = null,
  ) {}
}
