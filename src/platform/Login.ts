import { Store } from '../engine/Store';

const ID_KEY = 'openid';
const SCENE_KEY = 'sceneID';
const ID_LENGTH = 12;

/** The player at this device. */
export class Login {
  /** The player's id in the last match against another device; empty before the first. */
  static Battle_Player_id = '';
  /** Random id of twelve letters. It identifies the player, and says nothing about the person. */
  static openid = '';

  /** The makers' number for the way in which the player first opened the game. */
  static sceneID = '0';

  static setSceneID(scene: string): void {
    Login.sceneID = Store.get(SCENE_KEY) ?? scene;
    Store.set(SCENE_KEY, Login.sceneID);
  }

  /** Reads the stored id, or makes one in the first run. */
  static accessOpenID(): void {
    Login.openid = Store.get(ID_KEY) ?? '';
    if (/^[a-z]{12}$/.test(Login.openid)) return;
    const bytes = crypto.getRandomValues(new Uint8Array(ID_LENGTH));
    Login.openid = [...bytes].map((byte) => String.fromCharCode(97 + (byte % 26))).join('');
    Store.set(ID_KEY, Login.openid);
  }
}
