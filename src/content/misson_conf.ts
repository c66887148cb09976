import { tag, type XmlElement } from './tag';

/**
 * Chains of arcade stages of an earlier edition: opponents, assist and stage. They are read but never started: the
 * arcade plays the ladders in `DefPve`.
 */
export class misson_conf {
  static readonly xml = tag(
    'mession',
    {},
    chain(0, 0, [
      stage('zivex,fezo,vilax', 'pozus', 'satex'),
      stage('vilax_xz,zivex,fezo', 'duvux', 'senlin'),
      stage('siran,dusis,zidin', 'fosox', 'louding'),
      stage('vilax_xz,didos,dagor', 'basix', 'pubu'),
      stage('fadus', 'fadus', 'gopul', 2, 2),
      stage('zivex_xianren,vuvel,zirox', 'lurur', 'wenquan'),
      stage('guful,falol', 'babal', 'retit', 1.2, 1.2),
      stage('dusel_s2', 'babal', 'senlin', 1.5, 2),
    ]),
    chain(0, 1, [
      stage('zivex,fezo,vilax', 'pozus', 'satex'),
      stage('vilax_xz,zivex,fezo', 'duvux', 'senlin'),
      stage('siran,dusis,zidin', 'fosox', 'louding'),
      stage('vilax_xz,didos,dagor', 'basix', 'pubu'),
      stage('fadus', 'fadus', 'gopul'),
      stage('zivex_xianren,vuvel,zirox', 'lurur', 'wenquan'),
      stage('guful,falol', 'babal', 'retit'),
      stage('dusel_s2', 'babal', 'senlin'),
    ]),
    chain(1, 0, [
      stage('zepes,pimux,ruvex', 'pozus', 'satex'),
      stage('zivex,fezo,vilax_xz', 'pozus', 'satex'),
      stage('ruvex_wanjie,fezo_shijie,folem', 'lizux', 'mazir'),
      stage('pazil,zemux,nigon', 'fitu', 'zoulang'),
      stage('ruvex_xuhua', 'zepes', 'lapes', 1.5, 1.5),
      stage('nigon_wanjie,folem_wanjie,zivus', 'pazil', 'kurit'),
      stage('balox,poban', 'vuves', 'galas', 1.2, 1.2),
      stage('tuzal', 'bemor', 'kurit', 1.5, 2),
    ]),
    chain(1, 1, [
      stage('zivex,pimux,ruvex', 'pozus', 'satex'),
      stage('zivex,fezo,vilax_xz', 'pozus', 'satex'),
      stage('ruvex_wanjie,fezo_shijie,folem', 'lizux', 'mazir'),
      stage('pazil,zemux,nigon', 'fitu', 'zoulang'),
      stage('ruvex_xuhua', 'zepes', 'lapes'),
      stage('nigon_wanjie,folem_wanjie,zivus', 'pazil', 'kurit'),
      stage('balox,poban', 'vuves', 'galas'),
      stage('tuzal', 'bemor', 'kurit'),
    ]),
  );
}

function chain(comicType: number, gameMode: number, stages: readonly XmlElement[]): XmlElement {
  return tag('design', { comicType, gameMode }, ...stages);
}

function stage(
  fighter: string,
  assister: string,
  map: string,
  attackRate?: number,
  hpRate?: number,
): XmlElement {
  return tag('stage', { fighter, assister, map, attackRate, hpRate });
}
