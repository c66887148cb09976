import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { beforeAll, expect, test, vi } from 'vitest';
import { startInNode } from '../../simulation/playMatch';
import { GameMode } from '../content/GameMode';
import { btn_actionCtrl } from '../control/btn_actionCtrl';
import { Clock } from '../engine/Clock';
import { stage } from '../engine/Stage';
import { TextField } from '../engine/TextField';
import { Touches } from '../engine/Touches';
import { FightSetup } from '../fight/FightSetup';
import { GameCtrl } from '../fight/GameCtrl';
import { HitVO } from '../fighter/HitVO';
import { SceneManager } from '../foundation/SceneManager';
import { Setting } from '../foundation/Setting';
import { screenHooks } from '../netplay/screenHooks';
import { sdkConfig } from '../platform/sdkConfig';
import { DataGuide, GUIDE_TYPE } from '../progress/DataGuide';
import { Subcontractor } from '../startup/Subcontractor';
import { GameScene } from './GameScene';
import { openScene } from './openScene';
import { setScreenHooks } from './setScreenHooks';

beforeAll(async () => {
  await startInNode(['folem', 'pimux', 'pubu']);
  FightSetup.setFightData('folem', 'pimux', '', '', FightSetup.map_lst.indexOf('pubu'));
  await new Subcontractor().load(new GameScene().groups);
  GameScene.isEve = true;
});

function collectGarbage(): void {
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
}

/** Plays a fight and opens its result. The weak reference tells whether the fight is still in memory. */
function fight(won: boolean): WeakRef<GameScene> {
  openScene(new GameScene());
  Clock.step(200);
  const scene = GameScene.instance as GameScene;
  scene.endFight();
  scene.showResult(won);
  Clock.step(100);
  return new WeakRef(scene);
}

test('frees the memory of finished fights', async () => {
  const fights = [true, false, true, false].map(fight);
  // Weak references keep their targets alive until the current turn of the event loop has ended.
  await new Promise(setImmediate);
  collectGarbage();
  expect(fights.slice(0, -1).filter((over) => over.deref())).toEqual([]);
});

test('the buttons have the opacity from the settings', () => {
  Setting._joyAlpha = 0.3;
  openScene(new GameScene());
  expect(GameScene.instance?._BtnState.alpha).toBe(0.3);
  Setting._joyAlpha = 1;
});

test('buttons that wait for their gauge stay hidden after a pause', () => {
  GameScene.isEve = false;
  openScene(new GameScene());
  Clock.step(30);
  btn_actionCtrl.gameButton(false);
  btn_actionCtrl.gameButton(true);
  expect(GameScene.instance?._BtnState.visible).toBe(true);
  expect(btn_actionCtrl.instance?.control_btn.get('wankai')?.visible).toBe(false);
});

test('shows the assist button when the assist is ready, and when it can break a combo', () => {
  GameScene.isEve = false;
  openScene(new GameScene());
  const [one, two] = GameCtrl.I.currentFighters();
  two.owerKeyBoardMode?.setenabled(false);
  const isSeen = () => btn_actionCtrl.instance?.control_btn.get('Assist')?.visible;
  const after = (fzqi: number, act: () => void = () => {}) => {
    Object.assign(one, { fzqi });
    act();
    if (!GameCtrl.I.isHeld) Clock.step();
    return isSeen();
  };
  const strike = () => one.beHit(new HitVO({ power: 50, hurtTime: 1000 }));
  expect([after(100), after(0)]).toEqual([true, false]);
  expect(after(0, strike)).toBe(false);
  Clock.step(60);
  one.qi = 100;
  expect(after(0, strike)).toBe(true);
  Clock.step(60);
  expect(isSeen()).toBe(false);
});

test('shows a button in the tutorial from its step on', () => {
  GameScene.isEve = false;
  DataGuide.begin();
  GameMode.currentMode = GameMode.TRAINING;
  openScene(new GameScene());
  const assistButton = btn_actionCtrl.instance?.control_btn.get('Assist');
  Clock.step(2);
  expect(assistButton?.visible).toBe(false);
  DataGuide.currGuideStep = GUIDE_TYPE.ASSIST;
  GameCtrl.I.currentFighters()[0].fzqi = 0;
  Clock.step(20);
  expect([assistButton?.visible, assistButton?.scaleX]).toEqual([true, 0.8]);
  DataGuide.isGuiding = false;
  GameMode.currentMode = GameMode.SINGLE_VS_CPU;
});

test('shows a countdown during a lost connection, and sends the held buttons again afterwards', () => {
  setScreenHooks();
  GameScene.isEve = false;
  openScene(new GameScene());
  Clock.step(30);
  const says = () =>
    SceneManager.Instance.layer_scene.flatMap(({ children }) =>
      children.filter((child) => child instanceof TextField).map(({ text }) => text),
    );
  screenHooks.awaitOpponent(20);
  Clock.step(60);
  expect(says()).toEqual(['等待对方  18']);
  screenHooks.awaitConnection();
  Clock.step(60);
  // A repeated call leaves the notice as it is.
  screenHooks.awaitConnection();
  expect(says()).toEqual(['线断了，正在找回来']);
  const sent = vi.spyOn(btn_actionCtrl.instance as btn_actionCtrl, 'sendHeld');
  screenHooks.resumeFight();
  expect([says(), sent.mock.calls.length]).toEqual([[], 1]);
  // A short interruption shows no notice.
  screenHooks.awaitOpponent(20);
  Clock.step(5);
  expect(says()).toEqual([]);
  screenHooks.resumeFight();
});

test('blocks the pause button until the player has answered the offer to revive', () => {
  sdkConfig.channel = 'tt';
  GameMode.currentMode = GameMode.SINGLE_ACRADE;
  openScene(new GameScene());
  Clock.step(30);
  const giveUp = vi.fn();
  expect(GameScene.instance?.offerRevival(GameCtrl.I.currentFighters()[0], giveUp)).toBe(true);
  const tap = (x: number, y: number) => {
    const finger = new Touches(stage);
    finger.begin(1, x, y);
    finger.end(1, x, y);
  };
  const open = () => SceneManager.Instance.layer_scene.length;
  const pause = [Math.min(70, stage.stageWidth / 2 - 342), 30] as const;
  tap(...pause);
  expect(open()).toBe(1);
  tap(stage.stageWidth / 2, stage.stageHeight / 2 - 50);
  expect([open(), giveUp.mock.calls.length]).toEqual([0, 1]);
  tap(...pause);
  expect(open()).toBe(1);
  sdkConfig.channel = 'android';
});

test('fades a button while a fighter is behind it, and all buttons at the end of a round', () => {
  GameScene.isEve = false;
  GameMode.currentMode = GameMode.SINGLE_VS_CPU;
  openScene(new GameScene());
  const [, opponent] = GameCtrl.I.currentFighters();
  opponent.owerKeyBoardMode?.setenabled(false);
  const clear = () => {
    const { control_btn } = btn_actionCtrl.instance as btn_actionCtrl;
    return (['attack', 'dash'] as const).map((key) => control_btn.get(key)?.alpha.toFixed(1));
  };
  Clock.step(40);
  expect(clear()).toEqual(['0.7', '1.0']);
  opponent.beHit(new HitVO({ power: 5000, hurtTime: 500 }));
  Clock.step(40);
  expect(clear()).toEqual(['0.0', '0.0']);
});

test('hides the combo counter with the rest of the HUD', () => {
  openScene(new GameScene());
  Clock.step(30);
  const before = new Set(GameScene.instance?.children);
  GameCtrl.I.ui?.showHits(4, 2);
  const counter = GameScene.instance?.children.find((child) => !before.has(child));
  const isSeen = [false, true].map((on) => {
    GameCtrl.I.gameState.showHud(on);
    return counter?.visible && counter.renderable;
  });
  expect(isSeen).toEqual([false, true]);
});
