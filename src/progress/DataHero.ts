/** What the player owns of the week's hero: bought for good, videos watched for it, and its row in the hero table. */
export class DataHero {
  static readonly weekHero_unlock: [number, number, number] = [0, 0, 0];
}
