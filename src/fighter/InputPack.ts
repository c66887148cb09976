/** The state of all buttons of one player: true while a button is held. */
export interface InputPack {
  _up: boolean;
  _down: boolean;
  _left: boolean;
  _right: boolean;
  _attack: boolean;
  _jump: boolean;
  _skill: boolean;
  _superSkill: boolean;
  _Assister: boolean;
  _wankai: boolean;
  _dash: boolean;
}

export const PACK_KEYS: readonly (keyof InputPack)[] = [
  '_up',
  '_down',
  '_left',
  '_right',
  '_attack',
  '_jump',
  '_skill',
  '_superSkill',
  '_Assister',
  '_wankai',
  '_dash',
];

export const packOf = (isHeld: (key: keyof InputPack, index: number) => boolean): InputPack =>
  Object.fromEntries(PACK_KEYS.map((key, i) => [key, isHeld(key, i)])) as unknown as InputPack;

export const emptyPack = (): InputPack => packOf(() => false);
