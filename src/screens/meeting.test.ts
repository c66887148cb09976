import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameMode } from '../content/GameMode';
import { Clock } from '../engine/Clock';
import type { Display } from '../engine/Display';
import { Keyboard } from '../engine/Keyboard';
import { stage } from '../engine/Stage';
import { FightSetup } from '../fight/FightSetup';
import { GameData } from '../fight/GameData';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { Setting } from '../foundation/Setting';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import { screenHooks } from '../netplay/screenHooks';
import { Login } from '../platform/Login';
import { DataGuide } from '../progress/DataGuide';
import { askOther } from './afterFight';
import { FightWaitScene } from './FightWaitScene';
import { hearInvitations } from './invitation';
import { LoadScene } from './LoadScene';
import { MatchingPop } from './MatchingPop';
import { MeetingCounter } from './MeetingCounter';
import { NumberPad } from './NumberPad';
import { sendSetup } from './sendSetup';
import { setScreenHooks } from './setScreenHooks';

beforeEach(() => {
  SceneManager.Instance.rootLayer = stage;
  FightSetup.setFightData('folem', 'pimux', 'siran', 'vuves', 1, 2, 2);
  FightSetup.teamHero1 = ['folem', 'garis', 'siran'];
  Object.assign(GameData.I.config, { fightTime: -1, fighterHP: 2 });
});
afterEach(() => {
  SceneManager.Instance.closeAllPop();
  stage.removeChildren();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  LanLine.I.isHost = false;
  MatchLayer.dataP1 = MatchLayer.dataP2 = null;
  GameMode.currentMode = GameMode.SINGLE_VS_CPU;
});

const TEAM = { hero: 'folem', teamHero: ['folem', 'garis', 'siran'], assist: 'siran' };
const WHERE = { map_id: 1, map_sky_id: 2, map_tz_id: 2, time: -1, life: 2 };

test.each([
  ['side 1 in an online match', GameMode.SINGLE_VS_PEOPLE, true, { ...TEAM, ...WHERE }],
  ['side 2 in an online match', GameMode.SINGLE_VS_PEOPLE, false, { hero: 'folem', assist: 'siran' }],
  ['the host in a local network', GameMode.LAN_TEAM_VS, true, { ...TEAM, ...WHERE }],
  ['the guest in a local network', GameMode.LAN_TEAM_VS, false, TEAM],
])('%s sends its part of the setup', (_, mode, isFirst, setup) => {
  GameMode.currentMode = mode;
  LanLine.I.isHost = isFirst;
  Login.Battle_Player_id = isFirst ? 'one' : 'two';
  MatchLayer.player1id = 'one';
  const sent = vi.spyOn(MatchLayer, 'sendTarget');
  sendSetup();
  const { roleP1, roleP2 } = LanLine.I;
  const { dataP1, dataP2 } = MatchLayer;
  LanLine.I.clear();
  if (mode === GameMode.SINGLE_VS_PEOPLE) {
    expect(isFirst ? dataP1 : dataP2).toEqual(setup);
    expect(sent.mock.calls).toEqual([[JSON.stringify({ type: 1, data: setup })]]);
  } else {
    expect(isFirst ? roleP1 : roleP2).toEqual(setup);
  }
});

test('a new local room gets its own rules, and the settings stay unchanged', () => {
  const { config } = GameData.I;
  const rules = () => [config.fighterHP, config.fightTime];
  const settings = { ...Setting };
  const table = new MatchingPop(new Scene(), () => {});
  SceneManager.Instance.pushScene(table);
  expect(rules()).toEqual([2, -1]);
  table['confirm']();
  expect(rules()).toEqual([1, 60]);
  expect({ ...Setting }).toEqual(settings);
});

test('submits a room number with its fourth digit', () => {
  const said: string[] = [];
  stage.addChild(new NumberPad((code) => said.push(code)));
  for (const key of ['Digit1', 'Numpad9', 'Backspace', 'Digit2', 'Digit2', 'Digit0', 'Digit7']) {
    Keyboard.press(key);
    Keyboard.release(key);
  }
  expect(said).toEqual(['1220']);
});

test('the counter ignores the second tap of a double tap that has changed its contents', () => {
  const counter = stage.addChild(new MeetingCounter());
  counter.offer({ sign: '', signSays: '', padSays: '', onSign: () => {}, onNumber: () => {} });
  const hears = () => (counter.children.at(-1) as Display).touchChildren;
  Clock.step(14);
  expect(hears()).toBe(false);
  Clock.step(2);
  expect(hears()).toBe(true);
});

test('leaves the room and opens the main menu if the other player is not ready after ten seconds', () => {
  const left = vi.spyOn(MatchLayer, 'FinishRoom');
  const home = vi.spyOn(screenHooks, 'home').mockReturnValue();
  SceneManager.Instance.changeScene(new FightWaitScene([]));
  Clock.step(309);
  expect(left).not.toHaveBeenCalled();
  Clock.step(60);
  expect([left.mock.calls.length, home.mock.calls.length]).toEqual([1, 1]);
});

test('opens the fighter selection only if the other player is still connected', () => {
  setScreenHooks();
  const opened = vi.spyOn(SceneManager.Instance, 'changeScene').mockReturnValue();
  screenHooks.choose();
  expect(opened).not.toHaveBeenCalled();
  LanLine.I.connect = true;
  screenHooks.choose();
  expect(opened).toHaveBeenCalledTimes(1);
  LanLine.I.clear();
});

test('an invitation from the app opens its room, even during the tutorial', () => {
  const shell = { call: () => {}, onCall: (_name: string, _message: string) => {} };
  vi.stubGlobal('nativeShell', shell);
  const opened = vi.spyOn(SceneManager.Instance, 'changeScene').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  hearInvitations();
  const tell = (message: string) => shell.onCall('jsNotifyts', message);
  for (const other of ['{', 'null', '{"scene":"1001","query":{"foo":"a@b"}}', '{"scene":"2072","query":""}'])
    tell(other);
  expect(opened).not.toHaveBeenCalled();
  DataGuide.isGuiding = true;
  tell('{"scene":"2072","query":{"foo":"anna@berta"}}');
  expect(opened.mock.calls).toEqual([[expect.any(LoadScene)]]);
  expect(DataGuide.isGuiding).toBe(false);
});

test('asks the other player for another fight only after matches over a connection', () => {
  const result = new Scene();
  SceneManager.Instance.changeScene(result);
  expect(askOther(result)).toBe(false);
  GameMode.currentMode = GameMode.LAN_VS;
  expect([askOther(result), LanLine.I.continueGameOwn]).toEqual([true, true]);
  LanLine.I.clear();
  expect(SceneManager.Instance.currentScene).toBe(result);
});
