import { BackButton } from '../engine/BackButton';
import { Clock } from '../engine/Clock';
import type { Display } from '../engine/Display';
import type { Scene } from './Scene';

/** Shows the current screen and a stack of pop-ups above it. */
export class SceneManager {
  private static instance: SceneManager | null = null;

  rootLayer!: Display;
  currentScene: Scene | null = null;
  layer_scene: Scene[] = [];

  static get Instance(): SceneManager {
    SceneManager.instance ??= new SceneManager();
    return SceneManager.instance;
  }

  changeScene(scene: Scene): void {
    this.closeAllPop();
    if (this.currentScene) {
      const old = this.currentScene;
      this.currentScene = null;
      this.rootLayer.removeChild(old);
    }
    this.currentScene = scene;
    BackButton.hold(!scene.isEntrance);
    this.rootLayer.addChild(scene);
  }

  pushScene(scene: Scene, parent: Scene | null = null): void {
    scene.pparent = parent;
    if (parent) parent.touchEnabled = false;
    // Added to the list first, because a pop-up may close itself when it enters the stage.
    this.layer_scene.push(scene);
    scene.index = this.layer_scene.length;
    this.rootLayer.addChild(scene);
  }

  popSelfScene(scene: Scene): void {
    scene.touchEnabled = false;
    if (scene.pparent) scene.pparent.touchEnabled = true;
    this.close(scene);
  }

  closeAllPop(): void {
    const open = this.layer_scene;
    this.layer_scene = [];
    for (const scene of open) this.rootLayer.removeChild(scene);
  }

  private close(scene: Scene): void {
    const at = this.layer_scene.indexOf(scene);
    if (at < 0) return;
    this.layer_scene.splice(at, 1);
    this.rootLayer.removeChild(scene);
  }

  // Nothing calls these yet.

  static sceneTo(scene: Scene): void {
    Clock.setTimeout(() => SceneManager.Instance.changeScene(scene), null, 200);
  }

  popScene(id = -1): void {
    const scene = id === -1 ? this.layer_scene.at(-1) : this.layer_scene.find((open) => open.index === id);
    if (scene) this.close(scene);
  }
}
