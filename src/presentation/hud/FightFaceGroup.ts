import type { Display } from '../../engine/Display';
import type { GameRunFighterGroup } from '../../fight/GameRunFighterGroup';
import type { FighterMain } from '../../fighter/FighterMain';
import type { MivraClip } from '../../foundation/MivraClip';
import { UI } from '../../foundation/UI';
import { AssetManager } from '../AssetManager';
import { clipIn } from './parts';

const SLOTS = ['face', 'face2', 'face3'];

/** The faces of one side: the current fighter, the others of the team, and the assist. */
export class FightFaceGroup {
  private assistIcon: Display[] = [];

  constructor(private readonly clip: MivraClip) {}

  setFighter(group: GameRunFighterGroup, side: number): void {
    const waiting = [group.fighter1, group.fighter2, group.fighter3].filter(
      (fighter) => fighter && fighter !== group.currentFighter,
    );
    [group.currentFighter, ...waiting].forEach((fighter, i) => {
      this.setFace(SLOTS[i], fighter, side);
    });
    for (const slot of SLOTS.slice(1 + waiting.length)) clipIn(this.clip, slot).visible = false;
    this.removeAssist();
    if (group.fuzhu) this.showAssist(group.fuzhu.table.id, side === 1 ? 0 : -3);
  }

  private setFace(name: string, fighter: FighterMain | null, side: number): void {
    const slot = clipIn(this.clip, name);
    slot.visible = !!fighter?.data;
    if (!fighter?.data) return;
    slot.removeChildren();
    const face = AssetManager.I.getFighterFaceBar(fighter.data, undefined, side === 2);
    face.position.set(3, -5);
    slot.addChild(face);
    UI.addPic(slot, 'icon_top_png', 3, 1, false, 0.95);
  }

  private showAssist(id: string, shift: number): void {
    const icon = UI.addPic(this.clip, `${id}_png`, 109 + shift, 70);
    icon.scale.set(0.8, 0.9);
    const border = UI.addPic(this.clip, 'icon_top2_png', 106 + shift, 70);
    border.scaleY = 1.1;
    this.assistIcon = [icon, border];
  }

  removeAssist(): void {
    for (const part of this.assistIcon) part.detach();
    this.assistIcon = [];
  }
}
