import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { GameMode } from '../content/GameMode';
import { Clock } from '../engine/Clock';
import type { Display } from '../engine/Display';
import { Resources } from '../engine/Resources';
import { stage } from '../engine/Stage';
import { TextField } from '../engine/TextField';
import { Texture } from '../engine/Texture';
import { Touches } from '../engine/Touches';
import { FightSetup } from '../fight/FightSetup';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { Subcontractor } from '../startup/Subcontractor';
import { HomeMenu } from './HomeMenu';
import { RETURN } from './hearDevice';
import { SelectMap } from './SelectMap';
import { SettingScene } from './SettingScene';
import { VersusCards } from './VersusCards';

/** Sizes of the pictures that the tests touch. */
const SIZES = {
  ...{
    topButton: [10, 10],
    control_cancel: [60, 60],
    mapPic0: [400, 240],
    heroP1: [245, 62],
    heroP2: [245, 62],
  },
  ...Object.fromEntries([0, 1, 2, 3, 4, 5].map((i) => [`menu${i}`, [200, 48]])),
  ...{ set0: [80, 40], set01: [200, 40] },
};

beforeAll(() => {
  SceneManager.Instance.rootLayer = stage;
  [UI.WINSIZE_W, UI.WINSIZE_H] = [stage.stageWidth, stage.stageHeight];
  for (const [name, [width, height]] of Object.entries(SIZES))
    Resources.put(`${name}_png`, new Texture(width, height));
});
beforeEach(() => {
  vi.spyOn(Subcontractor.prototype, 'load').mockReturnValue(new Promise(() => {}));
});
afterEach(() => {
  GameMode.currentMode = GameMode.SINGLE_VS_CPU;
  vi.restoreAllMocks();
});

const hand = new Touches(stage);

/** Touches a point of a display, and lets go `far` pixels to the right of it. */
function touch(on: Display, x: number, y: number, far = 0): void {
  const place = [
    on.x + (x - on.anchorOffsetX) * on.scaleX,
    on.y + (y - on.anchorOffsetY) * on.scaleY,
  ] as const;
  hand.begin(1, ...place);
  hand.move(1, place[0] + far, place[1]);
  hand.end(1, place[0] + far, place[1]);
}

const textsOf = (node: Display): string[] =>
  (node.children as Display[])
    .filter(({ visible }) => visible)
    .flatMap((child) => (child instanceof TextField ? child.text : textsOf(child)));

function open<Part extends Display>(part: Part): Part {
  const screen = new Scene();
  SceneManager.Instance.changeScene(screen);
  return screen.addChild(part);
}

test('two quick taps count for the same lantern, even if another one has moved there', () => {
  const menu = open(new HomeMenu());
  Clock.step(30);
  touch(menu, 0, 0);
  Clock.step(30);
  // The slips of the first lantern have pushed the third one down. The first tap lets it move back up.
  for (let i = 0; i < 2; i++) {
    touch(menu, -94, 248);
    Clock.step(8);
  }
  expect(menu.isOnStage).toBe(true);
  // The slips that the first tap has opened are still open.
  expect(textsOf(menu)).toContain('互联网联机');
});

test('a tap on the picture of a stage selects it, a swipe does not', () => {
  SceneManager.Instance.changeScene(new SelectMap());
  FightSetup.map_id = -1;
  const chosen = [60, 20].map((far) => {
    touch(stage, stage.stageWidth / 2, stage.stageHeight / 2, far);
    return FightSetup.map_id >= 0;
  });
  expect(chosen).toEqual([false, true]);
});

test('warns about unsaved settings when the player wants to leave', () => {
  const isWarned = () => {
    hand.tap(RETURN);
    const [question] = SceneManager.Instance.layer_scene;
    const says = textsOf(question);
    SceneManager.Instance.closeAllPop();
    return says.includes('改动还没有保存');
  };
  SceneManager.Instance.changeScene(new SettingScene());
  expect(isWarned()).toBe(false);
  touch(stage, stage.stageWidth / 2 - 200, 46);
  expect(isWarned()).toBe(true);
});

test("asks for the order of the opponent's team after that of the player's own", () => {
  GameMode.currentMode = GameMode.TEAM_VS_CPU;
  const onOrdered = vi.fn();
  const cards = open(new VersusCards(onOrdered));
  const says = [150, 150, 550, 550].map((x, i) => {
    touch(cards, x, (i % 2) * 90);
    return textsOf(cards).includes('再给对手排个出场顺序');
  });
  expect(says).toEqual([false, true, true, false]);
  expect(onOrdered).toHaveBeenCalledTimes(1);
});
