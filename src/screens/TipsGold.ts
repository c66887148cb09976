import { Ease, Tween } from '../engine/Tween';
import { Flash } from '../foundation/Flash';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { TIPS_TYPE, type TipsType } from './REWARD_TYPE';

const COINS = 10;
/** Largest distance to which a coin scatters along each axis. */
const SCATTER_PX = 99;
/** Milliseconds until the coins fly up, and of their flight. */
const [SCATTER_MS, FLIGHT_MS] = [600, 200];

/** Ten coins scatter round the middle of the screen, then fly up and away. */
export class TipsGold extends Scene {
  constructor(
    private readonly screen: Scene,
    private readonly kind: TipsType,
    private readonly onEnd: () => void = () => {},
  ) {
    super();
  }

  override onEnter(): void {
    this.screen.touchEnabled = this.screen.touchChildren = false;
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    const scatter = () => Flash.random(2 * SCATTER_PX + 1) - SCATTER_PX;
    for (let i = 0; i < COINS; i++) {
      const isGold = this.kind === TIPS_TYPE.GOLD || (this.kind === TIPS_TYPE.ALL && i < COINS / 2);
      const coin = UI.addPic(this, isGold ? 'icon_gold_png' : 'icon_cash_png', x, y, true);
      Tween.get(coin)
        .to({ x: x + scatter(), y: y + scatter() }, 200, Ease.quadOut)
        .wait(SCATTER_MS - 200)
        .to({ x, y: -50 }, FLIGHT_MS, Ease.sineIn);
    }
    this.after(SCATTER_MS, () => UtilSound.playUISound('capsule_item'));
    this.after(SCATTER_MS + FLIGHT_MS, () => this.end());
  }

  override onExit(): void {
    this.screen.touchEnabled = this.screen.touchChildren = true;
  }

  private end(): void {
    SceneManager.Instance.popSelfScene(this);
    this.onEnd();
  }
}
