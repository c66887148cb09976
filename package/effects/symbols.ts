import type { FrameLabel } from '../../src/foundation/MovieData';

interface EffectClip {
  /** Thirty a second. The game shows them one after another, the first one twice. */
  readonly frames: number;
  /** States that go on repeat the frame before "finish" for as long as they last. */
  readonly labels?: Readonly<Record<string, FrameLabel>>;
  /** Drawn in greys, for it takes the colour of whoever causes it; this one when nobody does. */
  readonly color?: string;
}

const clips = (frames: number, ...names: string[]) =>
  names.map((name): [string, EffectClip] => [name, { frames }]);

const dyed = (frames: number, name: string, color: string): [string, EffectClip] => [name, { frames, color }];

const state = (name: string, frames: number, loop: number): [string, EffectClip] => [
  name,
  { frames, labels: { loop: { begin: loop, end: loop + 1 }, finish: { begin: loop + 1 } } },
];

/** Everything that the fight plays over its fighters, by the name it asks for. */
export const EFFECTS: Readonly<Record<string, EffectClip>> = Object.fromEntries([
  // Moves of the body: at the feet, facing right.
  ...clips(20, 'XG_rush'),
  ...clips(22, 'XG_rush_air'),
  ...clips(10, 'XG_jump', 'XG_jump_air', 'XG_luodi'),
  ...clips(16, 'XG_ghost_step'),
  ...clips(13, 'XG_hitfloor'),
  ...clips(14, 'xg_hitfloor_low'),
  ...clips(18, 'xg_hitfllor_heavy', 'xg_hitfloor_yan'),
  ...clips(24, 'xg_hitover'),
  // Super moves, at the chest; substitution, burst and assists, at the feet.
  dyed(17, 'XG_bs', '#ffd23c'),
  dyed(17, 'XG_cbs', '#ff9a1e'),
  ...clips(35, 'XG_tishen'),
  ...clips(18, 'XG_tishen2'),
  ...clips(16, 'XG_bsq'),
  ...clips(15, 'XG_baoqi'),
  ...clips(11, 'XG_fz_Sorrak_mc'),
  ...clips(12, 'XG_fz_zivex_mc'),
  // Hits, where the blow meets the body.
  ...clips(11, 'xg_catch_hit', 'XG_ice'),
  ...clips(12, 'XG_leidian'),
  dyed(10, 'XG_kan2', '#3cc4ff'),
  dyed(17, 'XG_kanx2', '#3cc4ff'),
  dyed(12, 'XG_qdj', '#ff9a1e'),
  dyed(17, 'XG_qdjx', '#ff9a1e'),
  dyed(12, 'XG_mfdj', '#ff5ae6'),
  dyed(17, 'XG_mfdjx', '#ff5ae6'),
  ...clips(23, 'XG_fire'),
  // Guards, facing the blow.
  ...clips(15, 'XG_fykan', 'XG_fire_fy'),
  ...clips(19, 'XG_fykanx'),
  ...clips(10, 'XG_fyq'),
  ...clips(20, 'XG_fyqx', 'XG_mffyx'),
  ...clips(11, 'XG_mffy', 'XG_ice_fy'),
  ...clips(16, 'XG_dian_fy'),
  // What burns, freezes and shocks, at the feet of whom it follows.
  state('xg_fire_ing', 25, 11),
  state('xg_ice_ing', 26, 4),
  state('xg_dian_ing', 21, 5),
  ...clips(17, 'xg_buff_effect_speed', 'xg_buff_effect_power', 'xg_buff_effect_defense'),
  ...clips(8, 'xg_buff_speed', 'xg_buff_power', 'xg_buff_defense'),
  // Instead of somebody whom a move hides, his feet at 0, 0.
  dyed(4, 'bundle_mc', '#e39fe3'),
  // Over the screen: half its size, from its upper left corner, and the band behind a portrait.
  ...clips(5, 'kobg_effect_mc'),
  ...clips(1, 'shadow_mc'),
  ['bisha_face_mc', { frames: 71, labels: { destory: { begin: 70 } } }],
]);
