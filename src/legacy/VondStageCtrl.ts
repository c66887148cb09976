import { Dispatcher } from '../engine/Dispatcher';
import type { Display } from '../engine/Display';
import { stage as screen } from '../engine/Stage';
import type { Istage } from './Istage';

/** The animation with which a layer appears. */
export interface Transition {
  fadIn(layer: Istage, back: () => void): void;
}

/** Shows one stage at a time, and layers over it. */
export class VondStageCtrl extends Dispatcher {
  private _curStage: Istage | null = null;
  private _layers: Istage[] = [];

  constructor(private readonly _mainStage: Display) {
    super();
  }

  get currentStage(): Istage | null {
    return this._curStage;
  }
  get noneLayer(): boolean {
    return this._layers.length === 0;
  }

  /** Returns false and keeps the current stage if the new one is of the same class, unless `sameChange` is set. */
  goStage(stage: Istage, sameChange = false, buildAfterDestory = false): boolean {
    const old = this._curStage;
    if (!sameChange && old?.constructor === stage.constructor) return false;
    const change = () => {
      old?.display()?.detach();
      this._curStage = null;
      this.buildStage(stage);
    };
    if (old && buildAfterDestory) {
      old.destory(change);
    } else {
      old?.destory();
      change();
    }
    return true;
  }

  private buildStage(stage: Istage): void {
    this._curStage = stage;
    stage.build();
    const display = stage.display();
    if (display) this._mainStage.addChild(display);
    stage.afterBuild();
  }

  /** NaN as `x` or `y` centres the layer. */
  addLayer(layer: Istage, x = 0, y = 0, clearFirst = false, transition: Transition | null = null): void {
    if (clearFirst) this.removeAllLayer();
    layer.build();
    const display = layer.display();
    if (display) {
      const { scaleX, scaleY } = this._mainStage;
      display.x = Number.isNaN(x) ? (screen.stageWidth - display.width * scaleX) / 2 : x;
      display.y = Number.isNaN(y) ? (screen.stageHeight - display.height * scaleY) / 2 : y;
      this._mainStage.addChild(display);
    }
    if (transition) transition.fadIn(layer, () => layer.afterBuild());
    else layer.afterBuild();
    this._layers.push(layer);
  }

  hasLayer(layer: Istage): boolean {
    return this._layers.includes(layer);
  }

  removeLayer(layer: Istage): void {
    this._layers = this._layers.filter((other) => other !== layer);
    layer.display()?.detach();
    layer.destory();
  }
  removeAllLayer(): void {
    for (const layer of this._layers) this.removeLayer(layer);
  }

  clean(all = true): void {
    if (all) this.removeAllLayer();
    this._curStage?.destory();
    this._curStage?.display()?.detach();
    this._curStage = null;
  }

  stageMouseChildren(flag: boolean): void {
    if (this._mainStage.isOnStage) screen.touchEnabled = flag;
  }
}
