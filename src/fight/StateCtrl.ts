/** Transitions between the pictures of a fight. All of them are hard cuts: who asks for one goes on at once. */
export class StateCtrl {
  private static instance: StateCtrl | null = null;

  transEnabled = true;
  readonly _transUI = null;

  static get I(): StateCtrl {
    StateCtrl.instance ??= new StateCtrl();
    return StateCtrl.instance;
  }

  transOut(_back: (() => void) | null = null, _animate = true): void {}
  transIn(_back: (() => void) | null = null, _animate = true): void {}
  quickTrans(): void {}
}
