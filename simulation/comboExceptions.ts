/**
 * Moves whose combo may break off or leave the opponent time to guard, by fighter. Mostly the values in the fighter's
 * table cause it: the hit before knocks the opponent away, the next hit comes after the stun has ended, or no hit of a
 * throw holds the opponent.
 */
export const COMBO_EXCEPTIONS: Readonly<Record<string, readonly string[]>> = {
  betux: ['砍4'],
  dagor: ['招2', '砍3'],
  dervo: ['砍3'],
  dusel: ['砍技1', '砍4', '招32'],
  duselpm: ['砍技1', '砍4', '招32'],
  duselsw: ['砍5'],
  folem: ['砍技2', '砍2'],
  fopus: ['砍技22', '摔2'],
  gopas_jm: ['摔1', '摔2'],
  guful: ['招12'],
  lizux: ['砍2', '砍3'],
  // With a longer reach this move alone would win matches.
  mamin: ['招1'],
  pefal: ['砍3'],
  sagal: ['砍技2'],
  siran: ['砍3', '招11'],
  tuzal: ['跳砍1', '跳砍2'],
  vidax: ['摔1'],
  vilax_brz: ['摔1', '摔2'],
  vilax_lh: ['art1'],
  vilax_lh_old: ['art1'],
  vuvel: ['砍技1', '砍4'],
  zaro: ['砍4', '飞'],
  zaro_sw: ['砍4', '飞'],
  zaro_xz: ['招3'],
  zidin: ['砍4'],
  zivex_3: ['摔2'],
  zivex_ckl: ['招32'],
  zivex_ld: ['摔2'],
  zivex_xr: ['招32'],
};
