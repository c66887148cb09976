import type { FrameLabel } from '../../src/foundation/MovieData';

interface EffectClip {
  /** Length at 30 frames per second. The game shows the first frame twice. */
  readonly frames: number;
  /** Lasting states repeat the frame before "finish" until they end. */
  readonly labels?: Readonly<Record<string, FrameLabel>>;
  /** Set for effects drawn in greys, which take the attacker's colour, or this one without an attacker. */
  readonly color?: string;
}

const clips = (frames: number, ...names: string[]) =>
  names.map((name): [string, EffectClip] => [name, { frames }]);

const dyed = (frames: number, name: string, color: string): [string, EffectClip] => [name, { frames, color }];

const state = (name: string, frames: number, loop: number): [string, EffectClip] => [
  name,
  { frames, labels: { loop: { begin: loop, end: loop + 1 }, finish: { begin: loop + 1 } } },
];

/** All effects of a fight, by the name that the game asks for. */
export const EFFECTS: Readonly<Record<string, EffectClip>> = Object.fromEntries([
  // Movements, placed at the feet, facing right.
  ...clips(20, 'XG_rush'),
  ...clips(22, 'XG_rush_air'),
  ...clips(10, 'XG_jump', 'XG_jump_air', 'XG_luodi'),
  ...clips(16, 'XG_ghost_step'),
  ...clips(13, 'XG_hitfloor'),
  ...clips(14, 'xg_hitfloor_low'),
  ...clips(18, 'xg_hitfllor_heavy', 'xg_hitfloor_yan'),
  ...clips(24, 'xg_hitover'),
  // Super moves, placed at the chest; substitution, burst and assists, placed at the feet.
  dyed(17, 'XG_bs', '#ffd23c'),
  dyed(17, 'XG_cbs', '#ff9a1e'),
  ...clips(35, 'XG_tishen'),
  ...clips(18, 'XG_tishen2'),
  ...clips(16, 'XG_bsq'),
  ...clips(15, 'XG_baoqi'),
  ...clips(11, 'XG_fz_Sorrak_mc'),
  ...clips(12, 'XG_fz_zivex_mc'),
  // Hits, placed where the attack meets the body.
  ...clips(11, 'xg_catch_hit', 'XG_ice'),
  ...clips(12, 'XG_leidian'),
  dyed(10, 'XG_kan2', '#3cc4ff'),
  dyed(17, 'XG_kanx2', '#3cc4ff'),
  dyed(12, 'XG_qdj', '#ff9a1e'),
  dyed(17, 'XG_qdjx', '#ff9a1e'),
  dyed(12, 'XG_mfdj', '#ff5ae6'),
  dyed(17, 'XG_mfdjx', '#ff5ae6'),
  ...clips(23, 'XG_fire'),
  // Guards, facing the attack.
  ...clips(15, 'XG_fykan', 'XG_fire_fy'),
  ...clips(19, 'XG_fykanx'),
  ...clips(10, 'XG_fyq'),
  ...clips(20, 'XG_fyqx', 'XG_mffyx'),
  ...clips(11, 'XG_mffy', 'XG_ice_fy'),
  ...clips(16, 'XG_dian_fy'),
  // Fire, ice, shock and boosts, placed at the feet of the fighter that they follow.
  state('xg_fire_ing', 25, 11),
  state('xg_ice_ing', 26, 4),
  state('xg_dian_ing', 21, 5),
  ...clips(17, 'xg_buff_effect_speed', 'xg_buff_effect_power', 'xg_buff_effect_defense'),
  ...clips(8, 'xg_buff_speed', 'xg_buff_power', 'xg_buff_defense'),
  // Shown in place of a fighter that a move hides, with the feet at 0, 0.
  dyed(4, 'bundle_mc', '#e39fe3'),
  // On the screen: lines at half size from the upper left corner, the shadow, and the band behind a portrait.
  ...clips(5, 'kobg_effect_mc'),
  ...clips(1, 'shadow_mc'),
  ['bisha_face_mc', { frames: 71, labels: { destory: { begin: 70 } } }],
]);
