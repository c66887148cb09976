/** Where the line leads the player; the screens fill it in. */
export const ways = {
  /** To pick fighters: the other one is here. */
  choose: () => {},
  /** Both have picked. */
  load: () => {},
  /** Both have loaded. */
  fight: () => {},
  home: () => {},
  lan: () => {},
  meet: () => {},
  /** Over the screen that is to be seen. */
  notice: (_text: string) => {},
};
