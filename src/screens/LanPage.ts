import { SceneManager } from '../foundation/SceneManager';
import { LanLine } from '../netplay/LanLine';
import { MatchingPop } from './MatchingPop';
import { MeetingScene } from './MeetingScene';
import { refusal } from './refusal';
import { askReturn } from './stall';

const HINTS = ['连同一个 Wi-Fi', '一人开桌报桌号', '另一人照着按'];

/** Finds an opponent in the local network: one player opens a room, the other one enters its number. */
export class LanPage extends MeetingScene {
  /** Identifies the current try to open or join a room. */
  private attempt: symbol | null = null;

  override onEnter(): void {
    this.build('lanTitle_png', 'lanKeeper_png', HINTS);
    this.ask();
  }

  override onExit(): void {
    this.attempt = null;
    LanLine.I.onState = null;
    if (!LanLine.I.connect) LanLine.I.close();
  }

  protected goBack(): void {
    if (this.attempt) this.standUp();
    else askReturn(this);
  }

  private ask(): void {
    this.attempt = null;
    this.line.rest();
    this.counter.offer({
      sign: 'lanCreate_png',
      signSays: '你来开，怎么打你说了算',
      padSays: '朋友开好了？按他的桌号坐过去',
      onSign: () => SceneManager.Instance.pushScene(new MatchingPop(this, () => this.create())),
      onNumber: (code) => this.join(code),
    });
  }

  private readonly standUp = (): void => {
    LanLine.I.close();
    this.ask();
  };

  private async create(): Promise<void> {
    const attempt = this.lookOut('正在摆桌子');
    const code = await LanLine.I.create().catch(() => '');
    if (attempt !== this.attempt) return;
    if (code === '') this.fail('桌子没摆成', '看看手机有没有连上 Wi-Fi');
    else this.showTable(code);
  }

  /** Shows the room's number, and its address as soon as that is known. */
  private showTable(code: string): void {
    const show = () => {
      const { address } = LanLine.I;
      const more = address ? `朋友连同一个 Wi-Fi，打开 ${address}` : '朋友连同一个 Wi-Fi，也点「局域网联机」';
      this.counter.wait({
        says: '把桌号告诉朋友',
        code,
        more,
        button: 'meetStop_png',
        onButton: this.standUp,
      });
    };
    LanLine.I.onState = () => LanLine.I.connect || show();
    show();
  }

  private async join(code: string): Promise<void> {
    const attempt = this.lookOut('正在坐过去', code);
    const isThere = await LanLine.I.join(code);
    if (attempt === this.attempt && !isThere) this.fail(`没有 ${code} 这一桌`, '问问朋友是不是看错了');
  }

  private lookOut(says: string, code = ''): symbol {
    this.line.call();
    this.counter.wait({ says, code, more: ' ', button: 'meetStop_png', onButton: this.standUp });
    this.attempt = Symbol();
    return this.attempt;
  }

  private fail(says: string, more: string): void {
    this.line.rest();
    this.counter.wait(refusal({ says, more, button: 'meetAgain_png', onButton: this.standUp }));
  }
}
