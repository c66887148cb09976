import type { Display } from '../engine/Display';
import type { Rectangle } from '../engine/Rectangle';
import type { Texture } from '../engine/Texture';
import type { MivraClip } from '../foundation/MivraClip';
import { BaseGameSprite } from './BaseGameSprite';
import { placeOnStage, RectanglePool } from './boxes';
import { FighterActionState } from './FighterActionState';
import type { FighterClipHooks } from './FighterClipHooks';
import { FighterEffectCtrl } from './FighterEffectCtrl';
import { FighterHitModel } from './FighterHitModel';
import { FighterLabel } from './FighterLabel';
import type { FighterMain } from './FighterMain';
import { FighterMC } from './FighterMC';
import { FighterMcCtrler } from './FighterMcCtrler';
import { FighterVoice, FighterVoiceCtrler } from './FighterVoiceCtrler';
import { fightWorld } from './FightWorld';
import type { HitVO } from './HitVO';
import { collectHits } from './hitScan';
import type { IFighterActionCtrl } from './IFighterActionCtrl';
import type { IGameSprite } from './IGameSprite';
import { isFighter } from './isFighter';
import type { FcScriptOps, HitDefinition } from './script/ScriptOps';

/** What the scripts of a fighter can call about the fighter: hits, voices, tuning, health and position. */
export class FighterCtrler implements FcScriptOps {
  hitModel!: FighterHitModel;
  private _effectCtrl!: FighterEffectCtrl;
  private _fighterMcCtrl!: FighterMcCtrler;
  private _voiceCtrl!: FighterVoiceCtrler;
  private _fighter!: FighterMain;
  private readonly rects = new RectanglePool();
  private readonly currentHits: HitVO[] = [];
  private _doingWankai = false;

  initFighter(fighter: FighterMain): void {
    this._fighter = fighter;
    this.hitModel = new FighterHitModel(fighter);
    this._voiceCtrl = new FighterVoiceCtrler();
    const clip = fighter.mc as unknown as Partial<FighterClipHooks>;
    for (const hook of ['setEffectCtrler', 'setFighterMcCtrler'] as const) {
      if (!clip[hook])
        throw new Error(`The clip ${fighter.clipName} cannot be set up: it does not define ${hook}().`);
    }
    this._effectCtrl = new FighterEffectCtrl(fighter);
    clip.setEffectCtrler?.(this._effectCtrl);
    this._fighterMcCtrl = new FighterMcCtrler(fighter);
    this._fighterMcCtrl.effectCtrler = this._effectCtrl;
    clip.setFighterMcCtrler?.(this._fighterMcCtrl);
  }

  setActionCtrl(controller: IFighterActionCtrl): void {
    this._fighterMcCtrl?.setActionCtrler(controller);
  }

  render(): void {
    this._fighterMcCtrl?.render();
  }

  renderAnimate(): void {
    this._fighterMcCtrl?.renderAnimate();
  }

  getMcCtrl(): FighterMcCtrler {
    return this._fighterMcCtrl;
  }
  getEffectCtrl(): FighterEffectCtrl {
    return this._effectCtrl;
  }
  getVoiceCtrl(): FighterVoiceCtrler {
    return this._voiceCtrl;
  }

  defineAction(id: string, definition: HitDefinition): void {
    this.hitModel.addHitVO(id, definition);
  }
  defineHurtSound(voice: string): void {
    this._voiceCtrl.setVoice(FighterVoice.HURT, voice);
  }
  defineHurtFlySound(voice: string): void {
    this._voiceCtrl.setVoice(FighterVoice.HURT_FLY, voice);
  }
  defineDieSound(voice: string): void {
    this._voiceCtrl.setVoice(FighterVoice.DIE, voice);
  }

  /** Starts a form of the fighter. In the first form the fighter stands; a later one plays its entrance. */
  initMc(innerClip: MivraClip | null): void {
    if (!innerClip) throw new Error('FighterCtrler.initMc Error :: mc is null!');
    const mc = new FighterMC();
    mc.initlize(innerClip, this._fighter, this._fighterMcCtrl);
    if (this._doingWankai) {
      // Reset first: without an entrance `goFrame` calls `idle`, which ends the cut-in only if this is false.
      this._doingWankai = false;
      this._fighter.actionState = FighterActionState.WAN_KAI_ING;
      mc.goFrame(FighterLabel.ENTRANCE);
    } else {
      this._fighterMcCtrl.idle();
    }
  }

  /** True from the call of `doWanKai` until the entrance of the next form. */
  get isChangingForm(): boolean {
    return this._doingWankai;
  }

  hasNextForm(): boolean {
    const clip = this._fighter.mc;
    return !!clip && clip.getCurrFrame() + 1 < clip.totalFrame && clip.hasScriptAt(clip.getCurrFrame() + 1);
  }

  doWanKai(): void {
    if (!this.hasNextForm()) return;
    this._doingWankai = true;
    this._fighter.mc?.nextFrame();
  }

  get speed(): number {
    return this._fighter.speed;
  }
  set speed(value: number) {
    this._fighter.speed = value;
  }
  get jumpPower(): number {
    return this._fighter.jumpPower;
  }
  set jumpPower(value: number) {
    this._fighter.jumpPower = value;
  }
  get heavy(): number {
    return this._fighter.heavy;
  }
  set heavy(value: number) {
    this._fighter.heavy = value;
  }
  get defenseType(): number {
    return this._fighter.defenseType;
  }
  set defenseType(value: number) {
    this._fighter.defenseType = value;
  }
  get keepsSteelBody(): boolean {
    return this._fighter.keepsSteelBody;
  }
  set keepsSteelBody(value: boolean) {
    this._fighter.keepsSteelBody = value;
  }
  get hp(): number {
    return this._fighter.hp;
  }
  set hp(value: number) {
    this._fighter.customHpMax = this._fighter.hpMax = this._fighter.hp = value;
  }
  get energy(): number {
    return this._fighter.energyMax;
  }
  set energy(value: number) {
    this._fighter.energyMax = this._fighter.energy = value;
  }

  addHp(n: number): void {
    this._fighter.addHp(n);
  }
  addHpPercent(part: number): void {
    this._fighter.addHp(this._fighter.hpMax * part);
  }
  /** Takes health as the cost of a move. A fighter with none left dies when the move ends. */
  loseHp(n: number): void {
    this._fighter.loseHp(n);
    if (fightWorld().checkFighterDie(this._fighter)) this._fighter.die();
  }
  loseHpPercent(part: number): void {
    this.loseHp(this._fighter.hpMax * part);
  }

  get self(): Display | null {
    return this._fighter.getDisplay();
  }
  get target(): Display | null {
    return this._fighter.getCurrentTarget()?.getDisplay() ?? null;
  }
  getTargetSP(): IGameSprite | null {
    return this._fighter.getCurrentTarget();
  }
  getTargetState(): number {
    const target = this._fighter.getCurrentTarget();
    return isFighter(target) ? target.actionState : 0;
  }
  setTargetVelocity(vx: number, vy: number): void {
    const target = this._fighter.getCurrentTarget();
    if (target instanceof BaseGameSprite) target.setVelocity(vx, vy);
  }
  setTargetDamping(dx: number, dy: number): void {
    const target = this._fighter.getCurrentTarget();
    if (target instanceof BaseGameSprite) target.setDamping(dx, dy);
  }

  /** Whether the target is within both ranges, limits included. Distances ahead and below are positive. */
  targetInRange(
    xRange: readonly [number, number] | null = null,
    yRange: readonly [number, number] | null = null,
  ): boolean {
    const [target, self] = [this.target, this.self];
    if (!target || !self) return false;
    const dx = (target.x - self.x) * (this._fighter.direct > 0 ? 1 : -1);
    const dy = target.y - self.y;
    return (
      (!xRange || (dx >= xRange[0] && dx <= xRange[1])) && (!yRange || (dy >= yRange[0] && dy <= yRange[1]))
    );
  }

  justHit(hitId: string, countGuarded = false): boolean {
    const target = this._fighter.getCurrentTarget();
    return isFighter(target) && target.suffersFrom(hitId, countGuarded);
  }

  setDirectToTarget(): void {
    const target = this._fighter.getCurrentTarget();
    if (target) this._fighter.direct = this._fighter.x < target.getx() ? 1 : -1;
  }

  moveOnce(dx = 0, dy = 0): void {
    this._fighter.x += dx * this._fighter.direct;
    this._fighter.y += dy;
  }

  /**
   * Moves the fighter to an offset from the target. Near a side of the stage a positive `dx` leads away from that side,
   * so that the fighter stays on the stage.
   */
  moveToTarget(dx: number | null = null, dy: number | null = null, face = true): void {
    const fighter = this._fighter;
    const target = fighter.getCurrentTarget();
    if (!target) return;
    if (dx !== null) {
      const stage = fightWorld().stage;
      let x = target.getx() + dx * fighter.direct;
      if (dx > 0 && stage) {
        if (target.getx() <= stage.left + dx) x = target.getx() + dx;
        else if (target.getx() >= stage.right - dx) x = target.getx() - dx;
      }
      fighter.x = x;
    }
    if (dy !== null) fighter.y = target.gety() + dy;
    if (face) this.setDirectToTarget();
  }

  setCross(on: boolean): void {
    this._fighter.isCross = on;
  }

  getCurrentHits(): HitVO[] | null {
    return collectHits(
      this._fighter.getMC()?.getCurrentHitArea(),
      this._fighter,
      this.rects,
      this.currentHits,
    );
  }

  getBodyArea(): Rectangle | null {
    return this.onStage(this._fighter.getMC()?.getCurrentBodyArea(), 'body');
  }
  getHitCheckRect(name: string): Rectangle | null {
    return this.onStage(this._fighter.getMC()?.getCheckHitRect(name), 'hit_check');
  }
  getHitRange(name: string): Rectangle | null {
    return this.onStage(this._fighter.getMC()?.getHitRange(name), name);
  }

  private onStage(area: Rectangle | null | undefined, key: string): Rectangle | null {
    return area ? this.place(area, this.rects.get(key)) : null;
  }

  private place(area: Rectangle, out: Rectangle): Rectangle {
    return placeOnStage(area, this._fighter.x, this._fighter.y, this._fighter.direct, out);
  }

  destory(): void {
    this._effectCtrl?.destory();
    this._fighterMcCtrl?.destory();
    this._voiceCtrl?.destory();
    this.hitModel?.destory();
  }

  // Nothing calls this yet.

  defineBishaFace(key: string, picture: Texture | null): void {
    this._effectCtrl.setBishaFace(key, picture);
  }
}
