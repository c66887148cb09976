/** Settings of this build; the channel says which edition it is. */
export class sdkConfig {
  static channel: string = 'android';
  static readonly version = 13;
}
