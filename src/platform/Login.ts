import { Store } from '../engine/Store';

const KEY = 'openid';
const LENGTH = 12;

/** Who plays at this device. */
export class Login {
  /** In fights over a line; empty elsewhere. */
  static Battle_Player_id = '';
  /** Twelve letters that tell one player from another, and nothing about him. */
  static openid = '';

  /** The same one in every run. */
  static accessOpenID(): void {
    Login.openid = Store.get(KEY) ?? '';
    if (/^[a-z]{12}$/.test(Login.openid)) return;
    const bytes = crypto.getRandomValues(new Uint8Array(LENGTH));
    Login.openid = [...bytes].map((byte) => String.fromCharCode(97 + (byte % 26))).join('');
    Store.set(KEY, Login.openid);
  }
}
