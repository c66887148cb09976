import { HitType } from '../content/HitType';
import type { EffectVO } from './EffectVO';

type Row = Omit<EffectVO, 'id' | 'className'>;

const white = (alpha: number) => ({ color: 0xffffff, alpha });
const FIRE_SHINE = { color: 0xffff67, alpha: 0.2 };
const ICE_SHINE = { color: 0xa3e5f5, alpha: 0.2 };
const SHOCK_SHINE = { color: 0x8288d2, alpha: 0.2 };
const shove = (pow: number) => ({ pow, time: 400 });
const ELEMENT_SHAKE = { x: 5, y: 5, time: 400 };

/** Effects that are played by id. */
const NAMED: readonly (readonly [id: string, clip: string, row?: Row])[] = [
  ['bisha', 'XG_bs', { sound: 'snd_bs', blendMode: 'add' }],
  ['bisha_super', 'XG_cbs', { sound: 'snd_cbs', blendMode: 'add' }],
  ['dash', 'XG_rush', { sound: 'snd_dash_air' }],
  ['dash_air', 'XG_rush_air', { sound: 'snd_dash_air' }],
  ['jump', 'XG_jump', { sound: 'snd_jump' }],
  ['jump_air', 'XG_jump_air', { sound: 'snd_jump', blendMode: 'add' }],
  ['touch_floor', 'XG_luodi', { sound: 'snd_luodi' }],
  ['hit_floor', 'XG_hitfloor', { sound: 'snd_hitfloor' }],
  ['hit_floor_low', 'xg_hitfloor_low', { sound: 'snd_hitfloor_low' }],
  ['hit_floor_heavy', 'xg_hitfllor_heavy', { sound: 'snd_hitfloor_heavy' }],
  ['hit_floor_yan', 'xg_hitfloor_yan', { blendMode: 'lighten' }],
  ['hit_end', 'xg_hitover'],
  [
    'break_def',
    'XG_mfdjx',
    { sound: 'snd_mfdjx', blendMode: 'add', freeze: 500, shake: { x: 10, time: 500 } },
  ],
  ['fz_Sorrak', 'XG_fz_Sorrak_mc', { sound: 'snd_dash' }],
  ['fz_zivex', 'XG_fz_zivex_mc', { sound: 'snd_fz' }],
  ['replaceSp', 'XG_tishen', { sound: 'snd_fz' }],
  ['replaceSp2', 'XG_tishen2'],
  ['explodeSp', 'XG_bsq', { sound: 'snd_baoqi1' }],
  ['explodeSp2', 'XG_baoqi', { sound: 'snd_baoqi' }],
  ['ghost_step', 'XG_ghost_step', { sound: 'snd_ghost_step', blendMode: 'add' }],
  ['kobg', 'kobg_effect_mc'],
];

/** Sparks of hits, by hit type. */
const HITS: readonly (readonly [type: number, clip: string, row: Row])[] = [
  [HitType.CATCH, 'xg_catch_hit', { sound: 'snd_hit_cache', freeze: 400 }],
  [HitType.KAN, 'XG_kan2', { sound: 'snd_kan1', blendMode: 'add', freeze: 50 }],
  [
    HitType.KAN_HEAVY,
    'XG_kanx2',
    { sound: 'snd_kan2', blendMode: 'add', freeze: 400, shine: white(0.2), shake: shove(10) },
  ],
  [HitType.DA, 'XG_qdj', { sound: 'snd_hit2', blendMode: 'add', freeze: 50 }],
  [
    HitType.DA_HEAVY,
    'XG_qdjx',
    { sound: 'snd_hit_heavy', blendMode: 'add', freeze: 400, shine: white(0.2), shake: shove(10) },
  ],
  [HitType.MAGIC, 'XG_mfdj', { sound: 'snd_hit2', blendMode: 'add', freeze: 50 }],
  [
    HitType.MAGIC_HEAVY,
    'XG_mfdjx',
    { sound: 'snd_mfdjx', blendMode: 'add', freeze: 400, shine: white(0.2), shake: shove(10) },
  ],
  [HitType.FIRE, 'XG_fire', element('snd_hit_fire', 'add', FIRE_SHINE, 'fire_ing')],
  [HitType.ICE, 'XG_ice', element('snd_hit_ice', 'add', ICE_SHINE, 'ice_ing')],
  [HitType.ELECTRIC, 'XG_leidian', element('snd_hit_dian', 'hardlight', SHOCK_SHINE, 'shock_ing')],
];

function element(
  sound: string,
  blendMode: Row['blendMode'],
  shine: Row['shine'],
  specialEffectId: string,
): Row {
  return { sound, blendMode, freeze: 400, shine, shake: ELEMENT_SHAKE, specialEffectId };
}

/** Sparks of guarded hits, by hit type. */
const GUARDS: readonly (readonly [type: number, clip: string, row: Row])[] = [
  [HitType.KAN, 'XG_fykan', { sound: 'snd_fykan', freeze: 50 }],
  [HitType.KAN_HEAVY, 'XG_fykanx', { sound: 'snd_fykanx', freeze: 400, shine: white(0.1), shake: shove(8) }],
  [HitType.DA, 'XG_fyq', { sound: 'snd_def', freeze: 50 }],
  [HitType.DA_HEAVY, 'XG_fyqx', { sound: 'snd_defx', freeze: 400, shine: white(0.1), shake: shove(8) }],
  [HitType.MAGIC, 'XG_mffy', { sound: 'snd_def', freeze: 50 }],
  [HitType.MAGIC_HEAVY, 'XG_mffyx', { sound: 'snd_defx', freeze: 400, shine: white(0.15), shake: shove(10) }],
  [HitType.FIRE, 'XG_fire_fy', { sound: 'snd_defx', freeze: 400, shine: FIRE_SHINE, shake: shove(8) }],
  [HitType.ICE, 'XG_ice_fy', { sound: 'snd_defx', freeze: 400, shine: ICE_SHINE, shake: shove(8) }],
  [HitType.ELECTRIC, 'XG_dian_fy', { sound: 'snd_defx', freeze: 400, shine: SHOCK_SHINE, shake: shove(8) }],
];

/** Effects that follow a burning, frozen or shocked fighter until the fighter recovers. */
const STATES: readonly (readonly [id: string, clip: string, tint: [number, number, number]])[] = [
  ['fire_ing', 'xg_fire_ing', [-255, -255, -255]],
  ['ice_ing', 'xg_ice_ing', [0, 0, 255]],
  ['shock_ing', 'xg_dian_ing', [50, -75, 255]],
];

const BUFFS = ['speed', 'power', 'defense'];

const STEEL: readonly (readonly [id: string, clip: string])[] = [
  ['steel_hit_kan', 'XG_kan2'],
  ['steel_hit_qdj', 'XG_qdj'],
  ['steel_hit_mfdj', 'XG_mfdj'],
];

/** Every effect that a fight can play, by id. */
export class EffectModel {
  private static instance: EffectModel | null = null;
  private readonly effects = new Map<string, EffectVO>();

  static get I(): EffectModel {
    EffectModel.instance ??= new EffectModel();
    return EffectModel.instance;
  }

  constructor() {
    this.initlize();
  }

  initlize(): void {
    this.effects.clear();
    for (const [id, clip, row] of NAMED) this.add(id, clip, row);
    for (const [type, clip, row] of HITS) this.addHitEffect(type, clip, row);
    for (const [type, clip, row] of GUARDS) this.addDefenseEffect(type, clip, row);
    for (const [id, clip, targetColorOffset] of STATES) {
      this.add(id, clip, { blendMode: 'add', isSpecial: true, targetColorOffset });
    }
    for (const buff of BUFFS) this.add(`buff_effect_${buff}`, `xg_buff_effect_${buff}`, { blendMode: 'add' });
    for (const buff of BUFFS) this.add(`buff_${buff}`, `xg_buff_${buff}`, { blendMode: 'add', isBuff: true });
    for (const [id, clip] of STEEL) {
      const row = { sound: 'snd_hit11', freeze: 400, shine: white(0.2), isSteelHit: true };
      this.add(id, clip, { ...row, blendMode: 'add' });
    }
  }

  get ids(): string[] {
    return [...this.effects.keys()];
  }

  getEffect(id: string): EffectVO | null {
    return this.effects.get(id) ?? null;
  }

  getHitEffect(hitType: number): EffectVO | null {
    return this.getEffect(`hit_${hitType}`);
  }

  /** Hit types without sparks of their own use those of heavy magic. */
  getDefenseEffect(hitType: number): EffectVO {
    return (
      this.getEffect(`defense_${hitType}`) ?? (this.getEffect(`defense_${HitType.MAGIC_HEAVY}`) as EffectVO)
    );
  }

  addHitEffect(hitType: number, className: string, row: Row = {}): void {
    this.add(`hit_${hitType}`, className, row);
  }

  addDefenseEffect(hitType: number, className: string, row: Row = {}): void {
    this.add(`defense_${hitType}`, className, { ...row, blendMode: 'add', followDirect: true });
  }

  private add(id: string, className: string, row: Row = {}): void {
    this.effects.set(id, { id, className, ...row });
  }
}
