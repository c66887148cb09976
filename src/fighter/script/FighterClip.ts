import { MivraClip } from '../../foundation/MivraClip';
import type { MovieData } from '../../foundation/MovieData';
import { Ress } from '../../foundation/Ress';
import type { FighterAttackerCtrler } from '../FighterAttackerCtrler';
import type { FighterClipHooks } from '../FighterClipHooks';
import type { FighterCtrler } from '../FighterCtrler';
import type { FighterEffectCtrl } from '../FighterEffectCtrl';
import type { FighterMcCtrler } from '../FighterMcCtrler';
import { fightWorld } from '../FightWorld';
import type { AttackScript, MoveScript } from './commands';
import type { FighterTable, Form } from './FighterTable';
import { ATTACK_LANGUAGE, MOVE_LANGUAGE } from './languages';
import { attachRows, frameScripts } from './runner';

/** The clip of a fighter, built from the fighter's table. It sets up the forms and runs the rows of their moves. */
export class FighterClip extends MivraClip implements FighterClipHooks {
  /** Number of this clip among all fighters built since the start. */
  onlyId = 0;
  private fighterCtrler: FighterCtrler | null = null;
  private mcCtrler!: FighterMcCtrler;
  private effectCtrl!: FighterEffectCtrl;
  private readonly vars: Record<string, number> = {};

  constructor(
    imgArr: readonly string[],
    libObj: MovieData,
    private readonly table: FighterTable,
  ) {
    super(imgArr, libObj, 'root', 1, `hero_${table.id}`);
    this.waiKai = table.waiKai ?? false;
    // Frame 0 has no form; each later frame sets one up.
    this.addFrameScript(
      this,
      table.forms.flatMap((form, i) => [i + 1, () => this.setUp(form, i)]),
    );
  }

  setFighterCtrler(controller: FighterCtrler): void {
    this.fighterCtrler = controller;
  }

  setEffectCtrler(effects: FighterEffectCtrl): void {
    this.effectCtrl = effects;
  }

  setFighterMcCtrler(moves: FighterMcCtrler): void {
    this.mcCtrler = moves;
  }

  private setUp(form: Form, index: number): void {
    const fc = this.fighterCtrler;
    if (!fc) return;
    for (const { id, ...definition } of form.hits) fc.defineAction(id, definition);
    if (form.voices?.hurt) fc.defineHurtSound(form.voices.hurt);
    if (form.voices?.fly) fc.defineHurtFlySound(form.voices.fly);
    if (form.voices?.die) fc.defineDieSound(form.voices.die);
    Object.assign(fc, form.tuning);
    this.setFaces(index);
    const mc = this.getChildMovie('mc') ?? this.getChildMovie('mc4');
    if (!(mc instanceof MivraClip))
      throw new Error(`The movie of ${this._name} shows no clip "mc" for its form.`);
    mc.ClearFrameScript();
    const frames = form.moves.map((move) => move.frames ?? {});
    mc.addFrameScript(this, frameScripts(MOVE_LANGUAGE, this.scriptOf(form), frames));
    fc.initMc(mc);
  }

  /** Sets the portraits for cut-ins. A later form has its own if there is a picture for it. */
  private setFaces(form: number): void {
    const { id, faces } = this.table;
    for (const [key, picture] of Object.entries(faces)) {
      const face = Ress.getBishaFace(id, `${picture}_${form}`) ?? Ress.getBishaFace(id, picture);
      this.effectCtrl.setBishaFace(key, face);
    }
  }

  private scriptOf(form: Form): MoveScript & { attach(child: MivraClip): void } {
    return {
      clipName: this._name,
      mc: this.mcCtrler,
      fc: this.fighterCtrler as FighterCtrler,
      fx: this.effectCtrl,
      vars: this.vars,
      random: () => fightWorld().random(),
      attach: (child) => this.attach(form, child),
    };
  }

  /** Attaches the rows of its clip to an attack animation that was just spawned. */
  private attach(form: Form, child: MivraClip): void {
    const clip = form.clips?.[child._mcName];
    const attacker: FighterAttackerCtrler | null = this.mcCtrler.getAttacker(child.name, child.hashCode);
    if (!clip || !attacker) return;
    const script: AttackScript = { ...this.scriptOf(form), attacker };
    attachRows(ATTACK_LANGUAGE, script, child, clip);
  }
}
