import { GameConfig } from '../content/GameConfig';
import type { Display } from '../engine/Display';
import { ColorMatrixFilter } from '../engine/filters';
import type { Rectangle } from '../engine/Rectangle';
import { FighterMain } from '../fighter/FighterMain';
import type { FightEffects } from '../fighter/FightWorld';
import type { HitVO } from '../fighter/HitVO';
import type { IGameSprite } from '../fighter/IGameSprite';
import { SoundCtrl } from '../foundation/SoundCtrl';
import { EffectModel } from './EffectModel';
import type { EffectVO } from './EffectVO';
import type { EffectsView, Spray } from './FightViews';
import type { GameCtrl } from './GameCtrl';
import { GameLogic } from './GameLogic';
import type { GameState } from './GameState';
import { HitEffects } from './HitEffects';

/** First values of the frame countdowns that hold the fight: for a substitution, and for an energy burst. */
const REPLACE_FRAMES = 31;
const BURST_FRAMES = 21;

/** Tint of side 2's fighter when both sides play the same one. */
const MIRROR_TINT = ColorMatrixFilter.tint(238 / 255, 18 / 255, 137 / 255);

/** The start of a super move or a transformation, or a ghost step. Only its caster moves meanwhile. */
interface CutIn {
  readonly kind: 'bisha' | 'wanKai' | 'ghostStep';
  readonly caster: IGameSprite;
}

/**
 * Effects that influence the fight: hit stop, slow motion, and cut-ins, which hold every sprite except their caster.
 * A view draws them.
 */
export class EffectCtrl implements FightEffects {
  private static instance: EffectCtrl | null = null;
  /** Trails and shakes. Slow devices can switch them off, because neither influences the fight. */
  static SHADOW_ENABLED = true;
  static SHAKE_ENABLED = true;

  /** While false, no hit stop begins, and the current one is paused. */
  freezeEnabled = true;
  private _freezeFrame = 0;
  private _slowDownFrame = 0;
  private _onFreezeOver: (() => void)[] = [];
  private _justRenderAnimateTargets: IGameSprite[] = [];
  private _justRenderTargets: IGameSprite[] = [];
  private _replaceSkillFrame = 0;
  private _explodeSkillFrame = 0;
  /** Where the fighter stood when the substitution or energy burst began. */
  private escapePlace = { x: 0, y: 0 };
  private cutIn: CutIn | null = null;
  private readonly hitEffects = new HitEffects(this);

  constructor(
    private readonly fight: GameCtrl,
    private readonly state: GameState,
    private readonly view: EffectsView,
  ) {
    EffectCtrl.instance = this;
  }

  static get I(): EffectCtrl {
    if (!EffectCtrl.instance) throw new Error('No fight is running that could show effects.');
    return EffectCtrl.instance;
  }

  static get exists(): boolean {
    return EffectCtrl.instance !== null;
  }

  destory(): void {
    this.view.destory();
    this._justRenderAnimateTargets = this._justRenderTargets = [];
    this._onFreezeOver = [];
    EffectCtrl.instance = null;
  }

  /** Runs every frame, also while the fight is held. */
  render(): void {
    if (this.freezeEnabled) this.renderFreeze();
    this.renderSlowDown();
    this.view.render();
    for (const sprite of [...this._justRenderAnimateTargets]) sprite.renderAnimate();
    if (this._replaceSkillFrame > 0) this.renderReplaceSkill();
    if (this._explodeSkillFrame > 0) this.renderEnergyExplode();
    for (const sprite of [...this._justRenderTargets]) {
      sprite.render();
      GameLogic.fixGameSpritePosition(sprite);
    }
    this.tintMirror();
  }

  private tintMirror(): void {
    const { p1FighterGroup, p2FighterGroup } = this.fight.gameRunData;
    const [one, two] = [p1FighterGroup.currentFighter, p2FighterGroup.currentFighter];
    if (!one?.mc || !two?.mc || one.clipName !== two.clipName) return;
    if (two.mc.filterList.length === 0) two.mc.filterList = [MIRROR_TINT];
  }

  doEffectById(id: string, x: number, y: number, direct = 1, target: IGameSprite | null = null): void {
    const effect = EffectModel.I.getEffect(id);
    if (effect) this.doEffectVO(effect, x, y, direct, target);
  }

  doEffectVO(
    effect: EffectVO,
    x: number,
    y: number,
    direct = 1,
    target: IGameSprite | null = null,
    spray: Spray | null = null,
  ): void {
    SoundCtrl.I.playEffectSound(effect.sound);
    this.view.play(effect, x, y, direct, spray);
    if (effect.freeze) this.freeze(effect.freeze);
    if (effect.shake) this.shake(effect.shake.x ?? 0, effect.shake.y ?? 0, effect.shake.time);
    if (effect.shine) this.shine(effect.shine.color, effect.shine.alpha);
    if (effect.slowDown) this.slowDown(effect.slowDown.rate ?? 1.5, effect.slowDown.time);
    if (effect.specialEffectId && target instanceof FighterMain)
      this.doSpecialEffect(effect.specialEffectId, target);
  }

  doSpecialEffect(id: string, fighter: FighterMain): void {
    const effect = EffectModel.I.getEffect(id);
    if (effect) this.view.follow(effect, fighter);
  }

  doHitEffect(hit: HitVO, rect: Rectangle, target: IGameSprite | null = null): void {
    this.hitEffects.hit(hit, rect, target);
  }
  doDefenseEffect(hit: HitVO, rect: Rectangle, defenseType: number): void {
    this.hitEffects.guard(hit, rect, defenseType);
  }
  doSteelHitEffect(hit: HitVO, rect: Rectangle, target: IGameSprite): void {
    this.hitEffects.armour(hit, rect, target);
  }
  assisterEffect(assist: IGameSprite): void {
    this.doEffectById('fz_Sorrak', assist.getx(), assist.gety());
  }
  jumpEffect(x: number, y: number): void {
    this.doEffectById('jump', x, y);
  }
  jumpAirEffect(x: number, y: number): void {
    this.doEffectById('jump_air', x, y);
  }
  touchFloorEffect(x: number, y: number): void {
    this.doEffectById('touch_floor', x, y);
  }
  hitFloorEffect(type: number, x: number, y: number): void {
    const ids = [['hit_floor'], ['hit_floor_low'], ['hit_floor_heavy', 'hit_floor_yan']][type] ?? [];
    for (const id of ids) this.doEffectById(id, x, y);
  }
  BGEffect(id: string, holdSeconds = -1): void {
    const effect = EffectModel.I.getEffect(id);
    if (effect) this.view.playBackground(effect, holdSeconds);
  }

  shake(x = 0, y = 3, ms = 0): void {
    if (EffectCtrl.SHAKE_ENABLED && !Number.isNaN(x) && !Number.isNaN(y)) this.view.shake(x, y, ms);
  }
  shine(color = 0xffffff, alpha = 0.2): void {
    if (GameConfig.FPS_SHINE_EFFECT !== 0) this.view.shine(color, alpha);
  }
  startShadow(display: Display, r = 0, g = 0, b = 0): void {
    if (EffectCtrl.SHADOW_ENABLED) this.view.startShadow(display, r, g, b);
  }
  endShadow(display: Display): void {
    this.view.endShadow(display);
    display.filterList = null;
  }

  /** Starts a hit stop. It replaces the rest of an earlier one. */
  freeze(ms: number): void {
    if (!this.freezeEnabled) return;
    const frames = (ms / 1000) * GameConfig.FPS_GAME;
    if (frames < 1) return;
    this._freezeFrame = frames;
    this.fight.hold('hitStop');
  }

  private renderFreeze(): void {
    if (this._freezeFrame <= 0) return;
    this._freezeFrame--;
    if (this._freezeFrame > 0) return;
    const callbacks = this._onFreezeOver;
    this._onFreezeOver = [];
    for (const callback of callbacks) callback();
    this.fight.letGo('hitStop');
  }

  /** With `ms` 0 it lasts until `slowDownResume`. */
  slowDown(rate: number, ms = 1000): void {
    this.fight.slow(rate);
    this._slowDownFrame = (ms / 1000) * GameConfig.FPS_GAME;
  }
  private renderSlowDown(): void {
    if (this._slowDownFrame <= 0) return;
    this._slowDownFrame--;
    if (this._slowDownFrame <= 0) this.slowDownResume();
  }
  slowDownResume(): void {
    this.fight.slowResume();
    this._slowDownFrame = 0;
  }

  /** Lets sprites go on while the fight is held: `animTarget` is animated, `renderTarget` moved. null clears a list. */
  justRender(animTarget: IGameSprite | null = null, renderTarget: IGameSprite | null = null): void {
    this._justRenderAnimateTargets = animTarget ? withSprite(this._justRenderAnimateTargets, animTarget) : [];
    this._justRenderTargets = renderTarget ? withSprite(this._justRenderTargets, renderTarget) : [];
  }

  bisha(caster: IGameSprite, isSuper = false, face: Display | null = null): void {
    this.begin('bisha', caster);
    this.fight.setRenderHit(false);
    this.state.showHud(false);
    this.view.showBackdrop(caster, true, true);
    if (face && caster instanceof FighterMain) this.showFace(caster, face);
    if (isSuper) this.state.cameraFocusOne(caster.getDisplay() as Display);
    this.doEffectById(isSuper ? 'bisha_super' : 'bisha', caster.getx(), caster.gety() - 50);
    this.state.getMap()?.setVisible(false);
  }

  endBisha(): void {
    this.end();
    this.state.cameraResume();
  }

  wanKai(fighter: FighterMain, face: Display | null = null): void {
    this.begin('wanKai', fighter);
    this.view.showBackdrop(fighter, true, false);
    if (face) this.showFace(fighter, face);
    this.state.cameraFocusOne(fighter.getDisplay() as Display);
    this.doEffectById('bisha_super', fighter.x, fighter.y - 50);
    this.state.getMap()?.setVisible(false);
  }

  endWanKai(): void {
    this.end();
    this.state.cameraResume();
  }

  ghostStep(fighter: FighterMain): void {
    this.begin('ghostStep', fighter);
    this._justRenderTargets = withSprite(this._justRenderTargets, fighter);
    this.view.showBackdrop(fighter, false, false);
    this.state.getMap()?.setVisible(false);
    SoundCtrl.I.playEffectSound('snd_ghost_jump');
  }

  endGhostStep(): void {
    this.end();
  }

  private begin(kind: CutIn['kind'], caster: IGameSprite): void {
    this.cutIn = { kind, caster };
    // A caster who has moved on this frame would otherwise be shown in the old place while the fight is held.
    if (caster instanceof FighterMain) caster.updatePosition();
    this.justRender(caster);
    this.fight.hold(kind === 'ghostStep' ? kind : 'cutIn');
  }

  /** Ends all cut-ins: when two began on the same frame, the first to end ends both. */
  private end(): void {
    this.cutIn = null;
    this.justRender();
    this.fight.letGo('cutIn');
    this.fight.letGo('ghostStep');
    this.fight.setRenderHit(true);
    this.state.showHud(true);
    this.view.hideBackdrop();
    this.state.getMap()?.setVisible(true);
  }

  /** Ends the caster's cut-in, if one runs: a cut-in must not outlast the move that began it. */
  endCutInOf(caster: IGameSprite): void {
    if (this.cutIn?.caster === caster) this.endCutIn();
  }
  /** Ends the cut-in of a super move or a transformation. A ghost step ends by itself. */
  endCutIn(): void {
    if (this.cutIn?.kind === 'bisha') this.endBisha();
    else if (this.cutIn?.kind === 'wanKai') this.endWanKai();
  }

  showHud(): void {
    this.state.showHud(true);
  }

  private showFace(fighter: FighterMain, face: Display): void {
    const own = fighter.getDisplay();
    const other = fighter.getCurrentTarget()?.getDisplay();
    this.view.showFace(own && other && own.x > other.x ? 2 : 1, face);
  }

  replaceSkill(fighter: FighterMain): void {
    this.fight.hold('substitution');
    this.escapePlace = { x: fighter.x, y: fighter.y };
    this.doEffectById('replaceSp', fighter.x, fighter.y);
    this._replaceSkillFrame = REPLACE_FRAMES;
  }

  private renderReplaceSkill(): void {
    if (this._replaceSkillFrame === REPLACE_FRAMES)
      this.doEffectById('replaceSp2', this.escapePlace.x, this.escapePlace.y);
    if (--this._replaceSkillFrame === 0) this.fight.letGo('substitution');
  }

  energyExplode(fighter: FighterMain): void {
    this.fight.hold('burst');
    this.view.showBackdrop(fighter, true, false);
    this.state.getMap()?.setVisible(false);
    this.escapePlace = { x: fighter.x, y: fighter.y };
    this.doEffectById('explodeSp', fighter.x, fighter.y);
    this._explodeSkillFrame = BURST_FRAMES;
  }

  private renderEnergyExplode(): void {
    if (--this._explodeSkillFrame > 0) return;
    this.doEffectById('explodeSp2', this.escapePlace.x, this.escapePlace.y);
    this.fight.letGo('burst');
    this.view.hideBackdrop();
    this.state.getMap()?.setVisible(true);
  }

  get isFrozen(): boolean {
    return this._freezeFrame > 0;
  }
  setOnFreezeOver(callback: () => void): void {
    this._onFreezeOver.push(callback);
  }

  // Nothing calls these yet.

  justRenderAnimate(sprite: IGameSprite): void {
    this._justRenderAnimateTargets = withSprite(this._justRenderAnimateTargets, sprite);
  }
  get slowDownFrame(): number {
    return this._slowDownFrame;
  }
}

function withSprite(list: IGameSprite[], sprite: IGameSprite): IGameSprite[] {
  return list.includes(sprite) ? list : [...list, sprite];
}
