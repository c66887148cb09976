import { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import { GlowFilter } from '../engine/filters';
import type { Texture } from '../engine/Texture';
import { SoundCtrl } from '../foundation/SoundCtrl';
import type { BaseGameSprite } from './BaseGameSprite';
import { FighterActionState } from './FighterActionState';
import { type FightEffects, fightWorld } from './FightWorld';
import { isFighter } from './isFighter';
import type { FxScriptOps } from './script/ScriptOps';

const WHITE = 0xffffff;

/** Effects for one fighter or assist. */
export class FighterEffectCtrl implements FxScriptOps {
  private readonly display: Display;
  private readonly faces = new Map<string, Texture>();
  private inGhostStep = false;
  private shaking = false;
  private trailing = false;
  private glowing = false;

  constructor(private readonly target: BaseGameSprite) {
    this.display = target.getDisplay() as Display;
  }

  private get effects(): FightEffects {
    return fightWorld().effects;
  }

  /** Flashes the screen. The flash is always white; the colour only changes its strength. */
  shine(color = WHITE): void {
    this.effects.shine(color, color === WHITE ? 0.3 : 0.2);
  }
  shake(x = 0, y = 3, seconds = 0): void {
    this.effects.shake(x * 2, y * 2, seconds * 1000);
  }
  startShake(x = 0, y = 3): void {
    this.shaking = true;
    this.effects.shake(x * 2, y * 2, -1);
  }
  endShake(): void {
    if (this.shaking) this.effects.shake(0, 0, 500);
  }
  shadow(r = 0, g = 0, b = 0): void {
    this.trailing = true;
    this.effects.startShadow(this.display, r, g, b);
  }
  endShadow(): void {
    if (this.trailing) this.effects.endShadow(this.display);
  }

  dash(): void {
    this.at(this.target.isInAir ? 'dash_air' : 'dash');
  }
  walk(): void {
    if (this.inGhostStep) this.at('ghost_step');
    else SoundCtrl.I.playWalk();
  }
  private at(effect: string): void {
    this.effects.doEffectById(effect, this.target.x, this.target.y, this.target.direct);
  }

  jump(): void {
    this.effects.jumpEffect(this.display.x, this.display.y);
  }
  jumpAir(): void {
    this.effects.jumpAirEffect(this.display.x, this.display.y);
  }
  touchFloor(): void {
    this.effects.touchFloorEffect(this.display.x, this.display.y);
  }
  /** Types: 0 bounce, 1 light fall, 2 heavy fall. */
  hitFloor(type: number): void {
    this.effects.hitFloorEffect(type, this.display.x, this.display.y);
  }

  bisha(isSuper = false, faceKey: string | null = null): void {
    this.effects.bisha(this.target, isSuper, this.getFace(faceKey));
  }
  endBisha(): void {
    this.effects.endBisha();
  }
  startWanKai(faceKey: string | null = null): void {
    if (isFighter(this.target)) this.effects.wanKai(this.target, this.getFace(faceKey));
  }
  endWanKai(): void {
    const transforming = isFighter(this.target) && this.target.actionState === FighterActionState.WAN_KAI_ING;
    if (transforming) this.effects.endWanKai();
  }

  slowDown(seconds?: number): void {
    if (seconds !== undefined) this.effects.slowDown(1.5, seconds * 1000);
  }
  energyExplode(): void {
    if (isFighter(this.target)) this.effects.energyExplode(this.target);
  }
  replaceSkill(): void {
    if (isFighter(this.target)) this.effects.replaceSkill(this.target);
  }

  ghostStep(): void {
    this.inGhostStep = true;
    this.shadow(0, 0, 255);
    if (isFighter(this.target)) this.effects.ghostStep(this.target);
  }
  endGhostStep(): void {
    this.inGhostStep = false;
    this.endShadow();
    this.effects.endGhostStep();
  }

  startGlow(color = WHITE): void {
    this.glowing = true;
    this.display.filterList = [new GlowFilter(color, 0.4, 3, 2)];
  }
  endGlow(): void {
    if (this.glowing) this.display.filterList = null;
    this.glowing = false;
  }

  setBishaFace(faceKey: string, texture: Texture | null): void {
    if (texture) this.faces.set(faceKey, texture);
    else this.faces.delete(faceKey);
  }
  getFace(faceKey: string | null): Bitmap | null {
    const texture = faceKey ? this.faces.get(faceKey) : null;
    return texture ? new Bitmap(texture) : null;
  }

  destory(): void {
    this.faces.clear();
  }
}
