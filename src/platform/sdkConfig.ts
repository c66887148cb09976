/** Settings of this build; the channel says which edition it is. */
export class sdkConfig {
  static channel: string = 'android';
  static readonly version = 13;

  // Addresses of a deployment; it does without what it has no address for.
  /** The makers' server: it counts what is played, takes letters and says where adverts may stand. */
  static server = '';
  /** The store of what lies in no package; empty for the server that brings the page. */
  static store = '';
  /** The game's own page, and its forum. */
  static site = '';
  static forum = '';
}
