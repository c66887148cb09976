import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import type { TextField } from '../engine/TextField';
import { Flash } from '../foundation/Flash';
import { UI } from '../foundation/UI';
import { sdkConfig } from '../platform/sdkConfig';
import { NIGHT } from './style';

/** Frames for which a hint is shown, about five seconds. */
const HINT_FRAMES = 165;
const HINTS_BEFORE_STUCK = 7;

const HINTS = [
  '组合技1：同时点击下方向键+砍键',
  '上必杀：同时点击上方向键+必杀键',
  '超必杀：同时点击下方向键+必杀键',
  '格斗中，对组合技的使用是胜利关键',
  '你知道如何打出连招吗？',
  '你听说过幽步系统吗？',
  "进度条旁边出现'准备'字样才能释放助手！",
  '不是任何时间都可以释放大招的！需先聚气',
  '不同方向键+不同攻击键组合可以打出不同效果！',
];
const STUCK = '游戏因网络原因加载卡住，可右上角选择重新启动';

/** Shows changing hints while the player waits. */
export class LoaderTips extends Display {
  private frames = 0;
  private changes = 0;
  private text!: TextField;

  protected override onAdded(): void {
    this.text ??= UI.addText(this, '', UI.WINSIZE_W / 2 - 10, 285, true, 18, 0xf7544f).outline(NIGHT, 4);
    Clock.onFrame(this.update2, this);
  }

  protected override onRemoved(): void {
    Clock.offFrame(this.update2, this);
  }

  private update2(): void {
    if (this.frames++ % HINT_FRAMES !== 0) return;
    // The Android edition has no menu for a restart.
    const isStuck = this.changes++ >= HINTS_BEFORE_STUCK && sdkConfig.channel !== 'android';
    this.text.text = isStuck ? STUCK : HINTS[Flash.random(HINTS.length)];
    this.text.centerAnchor();
  }
}
