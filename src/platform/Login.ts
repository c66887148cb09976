/** Who plays at this device, in fights over a line; empty elsewhere. */
export class Login {
  static Battle_Player_id = '';
}
