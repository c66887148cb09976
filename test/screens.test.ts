import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser } from '../tools/browser';
import { Visitor } from './Visitor';

let game: GameBrowser;

beforeAll(async () => {
  game = await GameBrowser.open();
}, 60_000);
afterAll(() => game.close());

const PHONE = { width: 667, height: 375, touch: true };

/** Ends the running fight as if it had been fought out. */
const finish = (visitor: Visitor, won: boolean) =>
  visitor.run(`const { GameScene } = await load('screens/GameScene');
    const fight = GameScene.instance;
    fight.endFight();
    fight.showResult(${won});`);

/** The screen to which the main menu leads in a mode. */
const choose = (visitor: Visitor, mode: number) =>
  visitor.run(`const [{ GameMode }, { openScene }, { SelectHero }] =
      [await load('content/GameMode'), await load('screens/openScene'), await load('screens/SelectHero')];
    GameMode.currentMode = ${mode};
    openScene(new SelectHero(1));`);

const setup = <T>(visitor: Visitor, field: string) =>
  visitor.run<T>(`return (await load('fight/FightSetup')).FightSetup.${field}`);

/** A first tap looks at somebody, a second one takes him. */
const take = async (visitor: Visitor, ...pictures: string[]) => {
  for (const picture of pictures) {
    await visitor.tap(picture);
    await visitor.tap(picture);
  }
};

test('the arcade leads from stage to stage to its ending, and home', async () => {
  const visitor = await Visitor.arrive(game, 'p1=folem&p2=pimux', PHONE);
  await visitor.until('GameScene');
  await choose(visitor, 20);
  await visitor.run(`(await load('content/DefPve')).DefPve.pve_single = 14`);
  await take(visitor, 'folem');
  await visitor.until('SelectAssist');
  await take(visitor, 'siran');
  const places: number[] = [];
  for (let stage = 14; stage < 17; stage++) {
    await visitor.until('GameScene');
    places.push(await setup<number>(visitor, 'map_id'));
    await finish(visitor, true);
    if (stage < 16) await visitor.tap('continue1');
  }
  expect(places).toEqual([2, 3, 4]);
  await visitor.tap('back');
  expect(await visitor.screen()).toBe('HomeScene');
}, 60_000);

test('a team is chosen, put in order and met in that order', async () => {
  const visitor = await Visitor.arrive(game, 'p1=folem&p2=pimux', PHONE);
  await visitor.until('GameScene');
  await choose(visitor, 12);
  await take(visitor, 'folem', 'pimux', 'garis', 'tuzal', 'dervo', 'gosil');
  await visitor.until('SelectAssist');
  await take(visitor, 'siran', 'siran');
  await visitor.tap('mapPic0');
  await visitor.until('FightloadScene');
  await visitor.tap('garis_b');
  await visitor.tap('folem_b');
  expect(await setup(visitor, 'teamHero1')).toEqual(['garis', 'folem', 'pimux']);
}, 60_000);
