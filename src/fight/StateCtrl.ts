/** Transitions between the scenes of a fight. All are hard cuts, so the methods do nothing and call nothing back. */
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
