import { beforeAll, describe, expect, it } from 'vitest';
import { sdkConfig } from '../platform/sdkConfig';
import { AssisterModel } from './AssisterModel';
import { assists, type Character, fighters, inOrder } from './characters';
import { DefAssist } from './DefAssist';
import { DefHero } from './DefHero';
import { DefPve, PVE_SEG } from './DefPve';
import { FighterModel } from './FighterModel';
import { FighterVO } from './FighterVO';
import { _heroSays } from './heroSays';
import { MessionModel } from './MessionModel';
import { tag } from './tag';

const heroRows = DefHero.data.map((hero) => hero.NAME);

beforeAll(() => {
  FighterModel.I.initByXML();
  MessionModel.I.initByXML();
  AssisterModel.I.initByXML();
});

describe('the cast', () => {
  it('gives every number to exactly one character, without gaps', () => {
    for (const [cast, number, count] of [
      [fighters, 'record', 87],
      [fighters, 'row', 83],
      [assists, 'record', 28],
      [assists, 'row', 23],
    ] as const) {
      const numbers = inOrder<Character>(cast, number).map(([, who]) => who[number]);
      expect(numbers).toEqual(Array.from({ length: count }, (_, i) => i));
    }
  });

  it('reads the faces, quotes and kind of every fighter', () => {
    const roster = FighterModel.I.getAllFighters();
    for (const [id, fighter] of roster) {
      expect(fighter, id).toMatchObject({ id, name: fighters[id].name, startFrame: 1 });
      expect(fighter.faceBarUrl, id).toMatch(/^assets\/face\/\w+\.png$/);
      expect(fighter.says.length, id).toBeGreaterThan(0);
      expect(_heroSays[id], id).toEqual(fighter.says);
    }
    const kinds = [...roster.values()].map((fighter) => fighter.comicType);
    expect([kinds.filter((kind) => kind === 0).length, kinds.filter((kind) => kind === 1).length]).toEqual([
      35, 52,
    ]);
    expect(FighterModel.I.getFighter('dures')).toMatchObject({
      fileUrl: 'assets/fighter/lekut.json',
      faceUrl: 'assets/face/lekut.png',
      faceBarUrl: 'assets/face/dures.png',
      bgm: 'assets/bgm/Sorrakboss.mp3',
      bgmRate: 1,
    });
  });

  it('has a record for every assist that can be chosen', () => {
    expect(AssisterModel.I.getAllAssisters().size).toBe(28);
    for (const { NAME, NAME_CN } of DefAssist.data) {
      const record = AssisterModel.I.getAssister(assists[NAME].recordId ?? NAME);
      expect(record, NAME).toMatchObject({ name: NAME_CN, faceBarUrl: null, says: [], bgmRate: 1 });
    }
    expect(AssisterModel.I.getAssister('siran')).toBeNull();
  });

  it('reads no quotes and no music from a record without a face for the health bar', () => {
    const entry = tag(
      'fighter',
      { id: 'x', name: 'x', comic_type: 1 },
      tag('file', { url: 'f' }),
      tag('face', { url: 'a', big_url: 'b', bar_url: '' }),
      tag('contact'),
      tag('says', {}, tag('say_item', { url: 'hm' })),
      tag('bgm', { url: 'm', rate: 50 }),
    );
    const record = new FighterVO();
    record.initByXML(entry);
    expect(record).toMatchObject({ faceBigUrl: 'b', faceBarUrl: null, says: [], bgm: null, bgmRate: 1 });
    expect(_heroSays.x).toBeUndefined();
  });
});

describe('rows under which progress is stored', () => {
  it('keeps the heroes in their order', () => {
    expect(heroRows.join(' ')).toBe(
      'zivex zivex_first zivex_xl zivex_yw zivex_sw zivex_xr zivex_ckl zivex_ww zivexjwwqt zivex_ld zivex_ldx ' +
        'zivex_qd zivex_2 zivex_3 zivex_liu vilax_xz vilax_first vilax vilax_zy vilax_xiao vilax_yhwht vilaxxz ' +
        'vilax_lhy vilax_lh vilax_brz vilax_lh_old vilax_xx zaro zaro_xz guful guful_2 gumel favur_jw govun betux ' +
        'gopas gopas_2 gopas_jm vuvel vuvel_xr fadus_cz fadus_ckl fadusx fadus_ht duselsw dusel duselpm mamin ' +
        'mamin_2 mamin_3 tuzal dagux dervo vidax gosil fopus riru2 zirox rizu sagal zemux pefal dusis_ym dorux turu ' +
        'lizux fezo dures zidin didos pimux vudor bezex poban zivus siran falol dagor zepes reze folem garis ruvex_1',
    );
  });

  it('keeps the assists in their order', () => {
    expect(DefAssist.data.map((assist) => assist.NAME).join(' ')).toBe(
      'dodes siran vuves sotex suber ruvex_folax ruvex_white2 fosox fadus vuvel pefal babal dusis farax lepor vesix ' +
        'pazil bemor basix duvux lurur pozus zepes',
    );
    expect(DefAssist.data.length).toBe(DefAssist.DEF_MAX_ASSIS);
  });

  it('makes row 0 the hero of the week if the stored row is invalid', () => {
    for (const [stored, row] of [
      [82, 82],
      [83, 0],
      [-1, 0],
      [1.5, 0],
      [Number.NaN, 0],
    ] as const) {
      expect(DefHero.init(stored), String(stored)).toBe(row);
      expect(DefHero.DEF_WEEK_HERO).toBe(heroRows[row]);
    }
    expect(DefHero.data.filter((hero) => hero.UNLOCK_TYPE === 4).map((hero) => hero.NAME)).toEqual([
      'zivex_2',
      'zivex_3',
      'zaro',
    ]);
  });

  it('begins the list with another hero in one edition, and keeps the rows after row 21', () => {
    const before = DefHero.data.map((hero) => ({ ...hero }));
    sdkConfig.channel = 'tt';
    DefHero.init(0);
    expect(DefHero.data.map((hero) => hero.NAME)).toEqual([
      'reze',
      ...heroRows.slice(0, 21),
      ...heroRows.slice(22),
    ]);
    expect(DefHero.data.filter((hero) => hero.UNLOCK_TYPE === 5).map((hero) => hero.NAME)).toEqual([
      'duselpm',
      'ruvex_1',
    ]);
    sdkConfig.channel = 'android';
    DefHero.data.splice(0, before.length, ...before);
  });

  it('finds heroes by name and by clip', () => {
    expect(DefHero.getHeroIndex('ruvex_1')).toBe(82);
    expect(DefHero.getHeroIndex('zivex1')).toBe(0);
    expect(DefHero.getHeroFrame('hero_zivex')).toEqual([24, 104]);
    expect(DefHero.getHeroFrame('zivex')).toEqual([26, 126]);
  });
});

describe('arcade', () => {
  it('has only known opponents, and never gets easier', () => {
    const ladders = [
      { ladder: DefPve.singleData, length: 17, opponents: 1 },
      { ladder: DefPve.teamData, length: 11, opponents: 3 },
    ];
    for (const { ladder, length, opponents } of ladders) {
      expect(ladder.length).toBe(length);
      ladder.forEach((stage, i) => {
        expect(stage.slice(PVE_SEG.TARGET).length).toBe(opponents);
        for (const target of stage.slice(PVE_SEG.TARGET)) expect(heroRows[target]).toBeDefined();
        expect(stage[PVE_SEG.DEGREE]).toBeGreaterThanOrEqual(ladder[Math.max(0, i - 1)][PVE_SEG.DEGREE]);
      });
    }
  });

  it('plays a chain stage by stage up to the last one', () => {
    const calls: string[] = [];
    const fight = {
      comicType: 0,
      isTeam: true,
      isAcrade: true,
      AI_level: 3,
      loadOpponent: (id: string) => calls.push(id),
      loadMap: (id: string | null) => calls.push(`map ${id}`),
      addPassScore: () => calls.push('score'),
      resetScore: () => calls.push('reset'),
    };
    const model = MessionModel.I;
    expect(model.getCurrentMessionStage()).toBeNull();
    for (let i = 0; i < 4; i++) model.messionComplete(fight);
    model.initMession(fight);
    for (let i = 0; i < 4; i++) model.messionComplete(fight);
    expect(calls.slice(-3)).toEqual(['fadus', 'map gopul', 'score']);
    expect(model.getCurrentMessionStage()).toMatchObject({ attackRate: 2, hpRate: 2 });
    expect(model.getCurrentMessionStage()?.getFighters()).toEqual(['fadus', null, null]);
    for (let i = 0; i < 9; i++) model.messionComplete(fight);
    expect(model.missionAllComplete()).toBe(true);
    expect(model.getCurrentMessionStage()?.map).toBe('senlin');
    expect(calls.filter((call) => call === 'score').length).toBe(7);
    model.reset(fight);
    expect(model.getCurrentMessionStage()).toBeNull();
    expect(model.getMession(1, 1)?.stageList[4]).toMatchObject({ attackRate: 1, hpRate: 1 });
    expect(model.getMession(2, 0)).toBeNull();
  });
});
