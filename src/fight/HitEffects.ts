import { HitType } from '../content/HitType';
import { clamp } from '../engine/clamp';
import { ColorMatrixFilter } from '../engine/filters';
import type { Rectangle } from '../engine/Rectangle';
import { FighterDefenseType } from '../fighter/FighterDefenseType';
import type { FighterMain } from '../fighter/FighterMain';
import type { HitVO } from '../fighter/HitVO';
import type { IGameSprite } from '../fighter/IGameSprite';
import { isFighter } from '../fighter/isFighter';
import type { EffectCtrl } from './EffectCtrl';
import { EffectModel } from './EffectModel';
import type { EffectVO } from './EffectVO';
import type { Spray } from './FightViews';

/** Filters that brighten armour when it is hit. */
const brighter = (blue: number) =>
  new ColorMatrixFilter([1, 0, 0, 0, 150, 0, 1, 0, 0, 150, 0, 0, 1, 0, blue, 0, 0, 0, 1, 0]);
const [HIT_ARMOUR, HIT_SUPER_ARMOUR] = [brighter(150), brighter(0)];

/** Plays the effects of hits on a body, a guard or armour, with their sparks, hit stop and shake. */
export class HitEffects {
  constructor(private readonly effects: EffectCtrl) {}

  /** Plays the effect of a hit on a body. */
  hit(hit: HitVO, rect: Rectangle, target: IGameSprite | null): void {
    const effect = EffectModel.I.getHitEffect(hit.hitType);
    if (!effect) return;
    const along = alongKnockBack(effect, hit, true);
    this.effects.doEffectVO(along, rect.x, rect.y, facing(effect, hit), target, sprayOf(hit, rect));
  }

  guard(hit: HitVO, rect: Rectangle, defenseType: number): void {
    const type =
      defenseType === FighterDefenseType.HAND ? (CUT_TO_PUNCH.get(hit.hitType) ?? hit.hitType) : hit.hitType;
    this.atCentre(EffectModel.I.getDefenseEffect(type), hit, rect);
  }

  armour(hit: HitVO, rect: Rectangle, target: IGameSprite): void {
    const effect = EffectModel.I.getEffect(STEEL_SPARKS.get(hit.hitType) ?? '');
    if (!effect) return;
    this.atCentre(effect, hit, rect, sprayOf(hit, rect));
    if (isFighter(target)) this.lightUp(target);
  }

  /** Brightens armour until the hit stop ends, then restores its glow, unless the armour has ended meanwhile. */
  private lightUp(fighter: FighterMain): void {
    const clip = fighter.mc;
    const glow = clip?.filterList ?? [];
    if (!clip || !this.effects.isFrozen || glow.includes(HIT_ARMOUR) || glow.includes(HIT_SUPER_ARMOUR))
      return;
    if (fighter.isSuperSteelBody) this.effects.shine(0xffff00, 0.3);
    fighter.changeColor(fighter.isSuperSteelBody ? HIT_SUPER_ARMOUR : HIT_ARMOUR);
    const lit = clip.filterList;
    this.effects.setOnFreezeOver(() => {
      if (clip.filterList === lit) clip.filterList = glow;
    });
  }

  private atCentre(effect: EffectVO, hit: HitVO, rect: Rectangle, spray: Spray | null = null): void {
    const { x, y } = middleOf(rect);
    this.effects.doEffectVO(alongKnockBack(effect, hit), x, y, facing(effect, hit), null, spray);
  }
}

/** A guard with bare hands shows the sparks of a punch when it meets a cut. */
const CUT_TO_PUNCH = new Map<number, number>([
  [HitType.KAN, HitType.DA],
  [HitType.KAN_HEAVY, HitType.DA_HEAVY],
]);

const STEEL_SPARKS = new Map<number, string>([
  [HitType.KAN, 'steel_hit_kan'],
  [HitType.DA, 'steel_hit_qdj'],
  [HitType.DA_HEAVY, 'steel_hit_qdj'],
  [HitType.KAN_HEAVY, 'steel_hit_mfdj'],
]);

function facing(effect: EffectVO, hit: HitVO): number {
  return effect.followDirect ? hit.direct : 1;
}

/** Makes the sparks fly from the centre of the contact, in the direction in which the hit pushes the target. */
const sprayOf = (hit: HitVO, rect: Rectangle): Spray => ({
  ...middleOf(rect),
  direct: hit.direct,
  turn: pushAngle(hit),
  by: hit.owner,
  isSuper: hit.isBisha(),
});

const middleOf = ({ x, y, width, height }: Rectangle) => ({ x: x + width / 2, y: y + height / 2 });

/** Angle of the push below the horizontal, in degrees; 0 for a hit without a push. */
function pushAngle({ hitx, hity }: HitVO): number {
  const turn = (Math.atan2(hity, Math.abs(hitx) + 2) * 180) / Math.PI;
  return clamp(Math.round(turn), -65, 45);
}

/** Splits the power of a shake along the knock-back. Without one it shakes sideways, if `alwaysShakes`. */
function alongKnockBack(effect: EffectVO, hit: HitVO, alwaysShakes = false): EffectVO {
  const pow = effect.shake?.pow;
  if (!effect.shake || !pow) return effect;
  const [x, y] = [Math.abs(hit.hitx), Math.abs(hit.hity)];
  if (x + y === 0) return { ...effect, shake: alwaysShakes ? { ...effect.shake, x: pow, y: 0 } : undefined };
  const shake = { ...effect.shake, x: (pow * hit.hitx) / (x + y), y: (pow * y) / (x + y) };
  return { ...effect, shake };
}
