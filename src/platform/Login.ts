import { Store } from '../engine/Store';

const KEY = 'openid';
const SCENE_KEY = 'sceneID';
const LENGTH = 12;

/** Who plays at this device. */
export class Login {
  /** In fights over a line; empty elsewhere. */
  static Battle_Player_id = '';
  /** Twelve letters that tell one player from another, and nothing about him. */
  static openid = '';

  /** The makers' number for the way by which the player first came to the game. */
  static sceneID = '0';

  static setSceneID(scene: string): void {
    Login.sceneID = Store.get(SCENE_KEY) ?? scene;
    Store.set(SCENE_KEY, Login.sceneID);
  }

  /** The same one in every run. */
  static accessOpenID(): void {
    Login.openid = Store.get(KEY) ?? '';
    if (/^[a-z]{12}$/.test(Login.openid)) return;
    const bytes = crypto.getRandomValues(new Uint8Array(LENGTH));
    Login.openid = [...bytes].map((byte) => String.fromCharCode(97 + (byte % 26))).join('');
    Store.set(KEY, Login.openid);
  }
}
