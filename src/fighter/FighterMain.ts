import { FighterModel } from '../content/FighterModel';
import type { FighterVO } from '../content/FighterVO';
import { GameConfig } from '../content/GameConfig';
import { clamp } from '../engine/clamp';
import type { Filter } from '../engine/filters';
import { Rectangle } from '../engine/Rectangle';
import type { MivraClip } from '../foundation/MivraClip';
import { DataGuide, GUIDE_TYPE } from '../progress/DataGuide';
import type { AttackOwner } from './AttackOwner';
import { BaseGameSprite } from './BaseGameSprite';
import { Escape } from './Escape';
import { FighterActionState } from './FighterActionState';
import type { FighterClipHooks } from './FighterClipHooks';
import { FighterCtrler } from './FighterCtrler';
import type { FighterEffectCtrl } from './FighterEffectCtrl';
import type { FighterHitModel } from './FighterHitModel';
import { DEFAULT_LABELS } from './FighterLabel';
import type { FighterMC } from './FighterMC';
import { fightWorld } from './FightWorld';
import type { HitVO } from './HitVO';
import type { IFighterActionCtrl } from './IFighterActionCtrl';
import type { IGameSprite, ITeam } from './IGameSprite';
import { isFighter } from './isFighter';
import type { Stroke } from './Stroke';

/** Pixels to walk in the first step of the tutorial. */
const TUTORIAL_WALK_PX = 80;
/** Largest distance in pixels at which a fighter hides another, and how many times as large its body must be. */
const [HIDE_DISTANCE, HIDE_SIZE_RATIO] = [24, 1.25];

/** A fighter on the stage. */
export class FighterMain extends BaseGameSprite implements AttackOwner {
  override readonly isFighter = true;
  qi = 0;
  readonly qiMax = GameConfig.QI_MAX;
  energy = 100;
  energyMax = 100;
  /** True after energy was overdrawn. Until it recovers, armour fails and energy can't be overdrawn again. */
  energyOverLoad = false;
  /** Full health set by the fighter's own table; 0 for the usual amount. */
  customHpMax = 0;
  fzqi = 100;
  readonly fzqiMax = 100;
  speed = 20;
  jumpPower = 15;
  isSteelBody = false;
  isSuperSteelBody = false;
  /** The armour stays on when a move ends. */
  keepsSteelBody = false;
  airHitTimes = 1;
  jumpTimes = 2;
  actionState = 0;
  stroke: Stroke | null = null;
  defenseType = 0;
  lastHitVO: HitVO | null = null;
  hurtHit: HitVO | null = null;
  defenseHit: HitVO | null = null;
  targetTeams: ITeam[] | null = null;
  owerKeyBoardMode: IFighterActionCtrl | null = null;
  readonly data: FighterVO | null;
  readonly clipName: string;

  private _currentTarget: IGameSprite | null = null;
  private _currentHurtHits: HitVO[] = [];
  private _fighterCtrler: FighterCtrler | null = null;
  private _energyPause = 0;
  private readonly escape = new Escape(this);
  private lastBody: Rectangle | null = null;
  /** Where the fighter stood when the tutorial began. */
  private lessonStart: number | null = null;

  constructor(clip: MivraClip) {
    super(clip);
    this.clipName = clip._name;
    this.data = FighterModel.I.getFighter(clip._name.slice('hero_'.length));
  }

  /** Builds the controllers and sets up the first form: hits, voices, tuning and movie. */
  initlize(): void {
    const clip = this._mainMc as MivraClip & Partial<FighterClipHooks>;
    if (!clip.setFighterCtrler) {
      throw new Error(`The clip ${this.clipName} cannot be set up: it does not define setFighterCtrler().`);
    }
    this._fighterCtrler = new FighterCtrler();
    clip.setFighterCtrler(this._fighterCtrler);
    this._fighterCtrler.initFighter(this);
    clip.gotoAndStop(2);
  }

  setActionCtrl(controller: IFighterActionCtrl): void {
    if (!this._fighterCtrler) return;
    this._fighterCtrler.setActionCtrl(controller);
    controller.initlize();
  }

  getCtrler(): FighterCtrler {
    return this._fighterCtrler as FighterCtrler;
  }

  getMC(): FighterMC | null {
    return this._fighterCtrler?.getMcCtrl()?.getFighterMc() ?? null;
  }

  getOwnerFighter(): FighterMain {
    return this;
  }
  getHitModel(): FighterHitModel | null {
    return this._fighterCtrler?.hitModel ?? null;
  }
  getEffectCtrl(): FighterEffectCtrl {
    return this.getCtrler().getEffectCtrl();
  }
  get moveSerial(): number {
    return this._fighterCtrler?.getMcCtrl().moveSerial ?? -1;
  }
  justHit(hitId: string): boolean {
    return this._fighterCtrler?.justHit(hitId) ?? false;
  }
  /** Whether the fighter is still hurt by this hit or, with `countGuarded`, has just guarded it. */
  suffersFrom(hitId: string, countGuarded = false): boolean {
    if (this.hurtHit) return this.hurtHit.id === hitId;
    return countGuarded && this.defenseHit?.id === hitId;
  }

  canTransform(): boolean {
    return !!this._mainMc?.waiKai && (this._fighterCtrler?.hasNextForm() ?? false);
  }

  /** Draws the fighter within the stage, even when a fast dive or dash ends outside it for a frame. */
  override updatePosition(): void {
    super.updatePosition();
    const stage = fightWorld().stage;
    if (!this._mainMc || !stage) return;
    const { X_SIDE_OFFSET } = GameConfig;
    this._mainMc.x = clamp(this.x, stage.left + X_SIDE_OFFSET, stage.right - X_SIDE_OFFSET);
    this._mainMc.y = Math.min(this.y, stage.playerBottom);
    this.getMC()?.innerClip.rise(stage.playerBottom - this._mainMc.y);
  }

  override render(): void {
    super.render();
    if (this._destoryed) return;
    this._fighterCtrler?.render();
    if (this.escape.isRunning) this.isAllowBeHit = false;
    this.hp = clamp(this.hp, 0, this.hpMax);
    this.qi = clamp(this.qi, 0, this.qiMax);
    this.fzqi = clamp(this.fzqi, 0, this.fzqiMax);
    if (DataGuide.isGuiding) this.renderGuide();
  }

  private renderGuide(): void {
    if (!this._mainMc) return;
    if (this.team?.id === 1) {
      this.lessonStart ??= this._mainMc.x;
      if (this._mainMc.x > this.lessonStart + TUTORIAL_WALK_PX) DataGuide.hitEvent(GUIDE_TYPE.MOVE, 0);
    } else if (DataGuide.currGuideStep > 0) {
      this._mainMc.hideGuidePoint();
    }
  }

  override renderAnimate(): void {
    super.renderAnimate();
    if (this._destoryed) return;
    this.refillEnergy();
    if (this.fzqi < this.fzqiMax) this.fzqi += GameConfig.FUZHU_QU_ADD_PERFRAME;
    this._fighterCtrler?.renderAnimate();
    this.escape.renderAnimate();
  }

  private refillEnergy(): void {
    if (this._energyPause > 0) {
      this._energyPause--;
      return;
    }
    if (this.energy >= this.energyMax) return;
    if (this.energyOverLoad) {
      this.energy += GameConfig.ENERGY_ADD_OVER_LOAD_PERFRAME * this.getDoubleQi();
      if (this.energy > GameConfig.ENERGY_ADD_OVER_LOAD_RESUME) this.energyOverLoad = false;
      return;
    }
    const guarding = this.actionState === FighterActionState.DEFENCE_ING;
    const step = guarding ? GameConfig.ENERGY_ADD_DEFENSE : GameConfig.ENERGY_ADD_NORMAL;
    this.energy += step * this.getDoubleQi();
  }

  hasEnergy(amount: number, allowOverdraw = false): boolean {
    return this.energy >= amount || (allowOverdraw && !this.energyOverLoad);
  }

  useEnergy(amount: number): void {
    this.energy -= amount;
    this._energyPause = GameConfig.USE_ENERGY_CD * GameConfig.FPS_GAME;
    if (this.energy >= 0) return;
    this.energy = 0;
    this.energyOverLoad = true;
  }

  useQi(amount: number): boolean {
    if (this.qi < amount) return false;
    this.qi -= amount;
    return true;
  }

  addQi(amount: number): void {
    this.qi = Math.min(this.qiMax, this.qi + amount * this.getDoubleQi());
  }

  getDoubleQi(): number {
    return 1;
  }

  /** Returns the living sprites of the opposing teams, or null before the fighter has any. */
  getTargets(): IGameSprite[] | null {
    if (!this.targetTeams || this.targetTeams.length === 0) return null;
    if (this.targetTeams.length === 1) return this.targetTeams[0].getAliveChildren();
    return this.targetTeams.flatMap((team) => team.getAliveChildren());
  }

  /** Returns the opponent. It is chosen once and kept for as long as it lives. */
  getCurrentTarget(): IGameSprite | null {
    const current = this._currentTarget;
    if (current instanceof BaseGameSprite && current.isAlive) return current;
    let best = Number.POSITIVE_INFINITY;
    for (const target of this.getTargets() ?? []) {
      const rank = rankAsTarget(target);
      if (rank >= best) continue;
      best = rank;
      this._currentTarget = target;
    }
    return this._currentTarget;
  }

  override hides(other: IGameSprite | null): boolean {
    if (
      !isFighter(other) ||
      Math.abs(this.x - other.x) > HIDE_DISTANCE ||
      Math.abs(this.y - other.y) > HIDE_DISTANCE
    )
      return false;
    return (this.getMC()?.stature ?? 0) > HIDE_SIZE_RATIO * (other.getMC()?.stature ?? 0);
  }

  override hit(hit: HitVO, target: IGameSprite | null): void {
    super.hit(hit, target);
    this.lastHitVO = hit;
    if (isFighter(target)) {
      const rate = hit.isBisha() ? GameConfig.QI_ADD_HIT_BISHA_RATE : GameConfig.QI_ADD_HIT_RATE;
      this.addQi(Math.min(GameConfig.QI_ADD_HIT_MAX, hit.power * rate));
    }
    fightWorld().hitTarget(hit, this, target);
  }

  override beHit(hit: HitVO, contact: Rectangle | null = null): void {
    if (!this.isAllowBeHit || !this._fighterCtrler) return;
    this._fighterCtrler
      .getMcCtrl()
      .beHit(hit, contact ?? this.getBodyArea() ?? new Rectangle(this.x, this.y));
    this.addQi(Math.min(GameConfig.QI_ADD_HURT_MAX, hit.power * GameConfig.QI_ADD_HURT_RATE));
    const { HURT_ING, HURT_FLYING } = FighterActionState;
    if (this.actionState === HURT_ING || this.actionState === HURT_FLYING) this._currentHurtHits.push(hit);
    // Updated at once: the assist button, which escapes from a combo, has to appear during the hit stop.
    this._fighterCtrler.getMcCtrl().showButtons();
  }

  override passesBy(hit: HitVO): boolean {
    return this._fighterCtrler?.getMcCtrl().isAnswered(hit) ?? false;
  }

  override get isThrown(): boolean {
    return this.actionState === FighterActionState.HURT_FLYING;
  }

  currentHurtDamage(): number {
    return this._currentHurtHits.reduce((sum, hit) => sum + hit.getDamage(), 0);
  }
  getLastHurtHitVO(): HitVO | null {
    return this._currentHurtHits.at(-1) ?? null;
  }
  hurtBreakHit(): boolean {
    return this._currentHurtHits.some((hit) => hit.isBreakDef);
  }
  clearHurtHits(): void {
    if (this._currentHurtHits.length > 0) this._currentHurtHits = [];
  }

  override getCurrentHits(): HitVO[] | null {
    return this.escape.hits ?? this._fighterCtrler?.getCurrentHits() ?? null;
  }

  override getBodyArea(): Rectangle | null {
    const body = this._fighterCtrler?.getBodyArea() ?? null;
    if (body) this.lastBody = body;
    return body;
  }

  override getArea(): Rectangle | null {
    return this.lastBody ?? this.getBodyArea();
  }

  getHitRange(name: string): Rectangle | null {
    return this._fighterCtrler?.getHitRange(name) ?? null;
  }

  jump(): void {
    this.resetGravity();
    this.setVelocity(0, -this.jumpPower);
    this.setDamping(0, GameConfig.JUMP_DAMPING);
  }

  sayIntro(): void {
    this.getCtrler().getMcCtrl().sayIntro();
  }
  win(): void {
    this.getCtrler().getMcCtrl().doWin();
  }
  idle(): void {
    this.getCtrler().getMcCtrl().idle();
  }

  energyExplode(): void {
    this.escape.explode();
  }
  replaceSkill(): void {
    this.escape.replace(() => {
      super.render();
      super.renderAnimate();
    });
  }

  override get attackRate(): number {
    return super.attackRate;
  }
  override set attackRate(rate: number) {
    super.attackRate = rate;
    this._fighterCtrler?.hitModel.setPowerRate(rate);
  }

  /** Destroys the fighter at the end of the match. With `full` false the fighter only leaves the stage and is kept. */
  override destory(full = true): void {
    if (!full) return;
    if (this._fighterCtrler) fightWorld().removeSpawnsOf(this);
    this._fighterCtrler?.destory();
    this._fighterCtrler = null;
    this._mainMc?.gotoAndStop(1);
    this.targetTeams = null;
    this._currentTarget = null;
    this._currentHurtHits = [];
    super.destory(true);
  }

  changeColor(filter: Filter): void {
    if (this._mainMc) this._mainMc.filterList = [filter];
  }

  resumeColor(): void {
    if (this._mainMc) this._mainMc.filterList = null;
  }

  /** Ends the fighter's life. The fall follows when the current move is over. */
  die(): void {
    this.hp = 0;
    this.isAlive = false;
  }
  /** Brings the fighter back to life, standing, even during the fall of a death. */
  relive(): void {
    this.isAlive = true;
    this.getMC()?.stopHurtFly();
    this.idle();
  }

  // Nothing calls these yet.

  /** Whether the fighter's movie shows a transformation. */
  hasWankai(): boolean {
    return this._mainMc?.hasLabel(DEFAULT_LABELS.waiKai) ?? false;
  }
  addEnergy(amount: number): void {
    this.energy = Math.min(this.energyMax, this.energy + amount * this.getDoubleQi());
  }
  lose(): void {
    this.getCtrler().getMcCtrl().doLose();
  }
}

/** Returns the priority of a sprite as a target. The lowest number is chosen first. */
function rankAsTarget(target: IGameSprite): number {
  if (!target.getBodyArea()) return 5;
  if (isFighter(target) && target.isAlive) return 0;
  return target instanceof BaseGameSprite ? 1 : 2;
}
