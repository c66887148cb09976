import { GameConfig } from '../../content/GameConfig';
import type { Display } from '../../engine/Display';
import type { EffectVO } from '../../fight/EffectVO';
import type { EffectsView, Spray } from '../../fight/FightViews';
import type { GameState } from '../../fight/GameState';
import { FighterMain } from '../../fighter/FighterMain';
import type { IGameSprite } from '../../fighter/IGameSprite';
import { ownColors } from '../ownColors';
import { BlackBackView } from './BlackBackView';
import { type EffectStyle, EffectView } from './EffectView';
import { LivingBodies } from './LivingBodies';
import { LivingStage } from './LivingStage';
import { ShadowEffectView } from './ShadowEffectView';
import { ShineEffectView } from './ShineEffectView';
import { SpecialEffectView } from './SpecialEffectView';
import { StageShake } from './StageShake';
import { SuperMoveCamera } from './SuperMoveCamera';

/** The y of the backdrop during a super move, where it begins above the screen. */
const RAISED_Y = -90;

/** Frames for which the onlookers cheer after a hit, a heavy hit and a knock-out. */
const CHEER_FRAMES = { hit: 20, heavy: 55, knockOut: 160 } as const;
/** Hits with at least this hit stop, in milliseconds, count as heavy. */
const HEAVY_HIT_STOP_MS = 400;

/**
 * Scale of the effect for the first hit of a super move. A hit counts as the first if no super move has hit for this
 * many frames.
 */
const [FIRST_HIT_SCALE, FIRST_HIT_GAP_FRAMES] = [1.6, 60];

/** Shows the effects of a fight: sparks, flashes, trails, backdrops and screen shakes. */
export class FightEffects implements EffectsView {
  private readonly pool = new Map<string, EffectView[]>();
  private live: EffectView[] = [];
  private readonly shines: ShineEffectView[] = [];
  private readonly trails = new Map<Display, ShadowEffectView>();
  private readonly blackBack = new BlackBackView();
  private readonly shakeX = new StageShake();
  private readonly shakeY = new StageShake();
  private time = 0;
  private lastSuper = Number.NEGATIVE_INFINITY;
  private readonly stage: LivingStage;
  private readonly bodies: LivingBodies;
  private superMoveCamera: SuperMoveCamera | null = null;
  /** Display of the sprite whose super move, transformation or dodge holds the fight. */
  private caster: Display | null = null;

  constructor(private readonly state: GameState) {
    this.stage = new LivingStage(state);
    this.bodies = new LivingBodies(state);
  }

  /** The layer above the fight and the HUD. */
  private get screen(): Display {
    return this.state.parent ?? this.state;
  }
  private get layer(): Display {
    return this.state.playerLayer;
  }

  render(): void {
    this.time++;
    this.stage.live();
    this.bodies.live();
    this.blackBack.live();
    this.superMoveCamera?.live(this.state.camera);
    for (const view of this.live) view.render();
    let ended = false;
    for (const view of this.live) {
      view.renderAnimate();
      ended ||= !view.isActive;
    }
    if (ended) this.live = this.live.filter((view) => view.isActive);
    for (const trail of this.trails.values()) trail.renderAnimate();
    this.shakeX.renderAnimate();
    this.shakeY.renderAnimate();
    this.state.position.set(this.shakeX.offset, this.shakeY.offset);
  }

  followCamera(): void {
    this.stage.follow();
  }

  play(effect: EffectVO, x: number, y: number, direct: number, spray: Spray | null): void {
    const view = this.take(effect, EffectView);
    const seen = { x, y, direct, turn: 0, ...spray };
    const manner = spray ? this.mannerOf(spray) : { color: ownColors(this.caster)[0] };
    view.start(effect, seen.x, seen.y, seen.direct, seen.turn, manner);
    if (spray && manner.color)
      this.stage.flash(manner.color, (effect.freeze ?? 0) < HEAVY_HIT_STOP_MS ? 2 : 4);
    if (spray) this.bodies.reactToHit(spray.x, spray.y, spray.direct);
    view.enter(this.layer);
    if (effect.id === 'hit_end') this.stage.cheer(CHEER_FRAMES.knockOut);
    else if (spray)
      this.stage.cheer((effect.freeze ?? 0) < HEAVY_HIT_STOP_MS ? CHEER_FRAMES.hit : CHEER_FRAMES.heavy);
  }

  /** Returns the attacker's colour, and a larger size for the first hit of a super move. */
  private mannerOf({ by, isSuper }: Spray): EffectStyle {
    const [color] = ownColors(by?.getDisplay() ?? null);
    const isFirst = isSuper && this.time - this.lastSuper > FIRST_HIT_GAP_FRAMES;
    if (isSuper) this.lastSuper = this.time;
    return { color, size: isFirst ? FIRST_HIT_SCALE : 1 };
  }

  follow(effect: EffectVO, fighter: FighterMain): void {
    const view = this.take(effect, SpecialEffectView);
    view.follow(effect, fighter);
    view.enter(this.layer);
  }

  playBackground(effect: EffectVO, seconds: number): void {
    const view = this.take(effect, EffectView);
    view.start(effect, 0, 0);
    if (seconds !== -1) view.holdFrame = seconds * GameConfig.FPS_ANIMATE;
    this.state.addChild(view.clip);
  }

  /** Returns an idle view or creates one. Views are reused, because a long fight shows thousands of sparks. */
  private take<T extends EffectView>(effect: EffectVO, kind: new (className: string) => T): T {
    const views = this.pool.get(effect.className) ?? [];
    this.pool.set(effect.className, views);
    let view = views.find((idle) => !idle.isActive) as T | undefined;
    if (!view) {
      view = new kind(effect.className);
      views.push(view);
    }
    this.live.push(view);
    return view;
  }

  shake(x: number, y: number, ms: number): void {
    this.shakeX.add(x, ms);
    this.shakeY.add(y, ms);
  }

  shine(color: number, alpha: number): void {
    let shine = this.shines.find((idle) => !idle.isActive);
    if (!shine) {
      shine = new ShineEffectView();
      this.shines.push(shine);
    }
    shine.init(color, alpha);
    this.screen.addChild(shine);
  }

  startShadow(display: Display, r: number, g: number, b: number): void {
    let trail = this.trails.get(display);
    if (!trail) {
      trail = new ShadowEffectView(display, this.layer);
      this.trails.set(display, trail);
    }
    trail.start(r, g, b);
  }

  endShadow(display: Display): void {
    const trail = this.trails.get(display);
    if (trail) trail.stopShadow = true;
  }

  showBackdrop(owner: IGameSprite, behindHud: boolean, raised: boolean): void {
    if (raised) this.blackBack.y = RAISED_Y;
    this.blackBack.detach();
    const { parent } = this.state;
    // Directly below the fight, but above the background of the scene.
    if (parent && !behindHud) parent.addChildAt(this.blackBack, parent.getChildIndex(this.state));
    else this.state.addChildAt(this.blackBack, 0);
    this.caster = owner.getDisplay();
    this.blackBack.fadIn(this.caster);
    this.bodies.watch(owner);
    const opponent = owner instanceof FighterMain ? owner.getCurrentTarget() : null;
    this.superMoveCamera = new SuperMoveCamera(owner.getDisplay(), opponent?.getDisplay() ?? null);
  }

  hideBackdrop(): void {
    this.caster = null;
    this.blackBack.fadOut();
    this.bodies.watch(null);
    this.superMoveCamera?.end(this.state.camera);
    this.superMoveCamera = null;
  }

  showFace(side: number, face: Display): void {
    this.blackBack.showBishaFace(side, face, this.state.camera?.getZoom() ?? 1);
  }

  destory(): void {
    for (const view of this.live) view.remove();
    this.live = [];
    for (const shine of this.shines) shine.removeSelf();
    this.blackBack.fadOut();
    this.trails.clear();
  }
}
