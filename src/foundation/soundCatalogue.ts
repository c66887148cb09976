/** Sounds that are single files, loaded when they are first played. */
export const EFFECT_SOUNDS =
  'snd_baoqi snd_baoqi1 snd_bs snd_cbs snd_dash snd_dash_air snd_def snd_defx snd_fykan snd_fykanx snd_fz snd_fzbs snd_ghost_step snd_hit1 snd_hit2 snd_hitfloor snd_hitfloor_heavy snd_hitfloor_low snd_hit_cache snd_hit_dian snd_hit_fire snd_hit_heavy snd_hit_ice snd_jump snd_kan1 snd_kan2 snd_luodi snd_mfdjx snd_xdash snd_ghost_jump snd_swing snd_swing_blade snd_swing_heavy snd_cast snd_cast_fire snd_cast_ice snd_cast_dian snd_super'.split(
    ' ',
  );

export const FIGHT_UI_SOUNDS = 'l_1 l_2 l_3 l_4 l_13 l_27 l_101 l_108 l_115 l_128 l_131'.split(' ');

export const INTERFACE_SOUNDS = 'click snd_ko snd_ko_bs step1 step2 step3 toast'.split(' ');

const VOICES: Readonly<Record<string, string>> = {
  hero_bezex: 'l_29 l_30',
  hero_dagor: 'l_1 l_16 l_65 l_70 l_71',
  hero_didos: 'l_27 l_32 l_51',
  hero_dures: 'l_1 l_2 l_3 l_30',
  hero_dusel_2: 'l_167 l_174 l_175',
  hero_falol: 'l_22 l_36 snd_hurt1',
  hero_folem: 'l_36',
  hero_garis: 'l_1 l_21 l_31 l_46',
  hero_gopas: 'l_25 l_30',
  hero_gopas_2: 'l_170 l_171',
  hero_guful: 'l_1 l_176 l_185 l_213',
  hero_lizux: 'l_23 l_28',
  hero_pimux: 'l_1 l_31',
  hero_poban: 'l_30 l_33',
  hero_reze: 'l_29 l_30',
  hero_ruvex_1: 'l_27 l_38',
  hero_siran: 'l_1 l_27 l_44 l_146 l_147',
  hero_turu: 'l_43 l_94 l_99',
  hero_vilax_xz: 'l_28',
  hero_vudor: 'l_1 l_31',
  hero_zaro: 'l_70 l_120 l_127 l_164',
  hero_zemux: 'l_1 l_39 l_44 l_51',
  hero_zepes: 'l_1 l_2 l_3 l_122',
  hero_zidin: 'l_32 l_37',
  hero_zivex: 'l_29 l_30 l_33 l_53',
  hero_zivex_2: 'l_422 l_433',
  hero_zivex_3: 'l_57',
  hero_zivus: 'l_1 l_2 l_26 l_210 l_216 l_219',
};

/** Voices of the selection screen that earlier editions had as single files. Today they come with the fighters. */
export const SELECTION_VOICES = Object.entries(VOICES).flatMap(([fighter, sounds]) =>
  sounds.split(' ').map((sound) => `${fighter}_sele_${sound}`),
);
