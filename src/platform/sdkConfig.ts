/** Settings of this build. `channel` is the name of its edition. */
export class sdkConfig {
  static channel: string = 'android';
  static readonly version = 13;

  // Addresses of a deployment. The game works without them.
  /** The makers' server, for statistics, feedback and the settings of adverts. */
  static server = '';
  /** The server with the resource groups that are in no package; empty for the page's own server. */
  static store = '';
  /** The game's website, and its forum. */
  static site = '';
  static forum = '';
}
