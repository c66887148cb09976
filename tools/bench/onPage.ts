import { Log } from '../../src/engine/Log';
import { AnimatedSprite } from '../../src/engine/pixi';
import { Resources } from '../../src/engine/Resources';
import { GameCtrl } from '../../src/fight/GameCtrl';
import { MivraClip } from '../../src/foundation/MivraClip';
import type { MovieData } from '../../src/foundation/MovieData';
import { SRess } from '../../src/foundation/SRess';
import { GameScene } from '../../src/screens/GameScene';

/** The part of `npm run bench` that runs on the page. */

/** Runs the frames up to the fight. */
export function goToFight(): Promise<void> {
  return new Promise((done) => {
    requestAnimationFrame(function meetingFrame() {
      globalThis.step?.(1);
      if (GameScene.instance) done();
      else requestAnimationFrame(meetingFrame);
    });
  });
}

/** Makes the page as it is for a player: without log output, and with all sounds loaded. */
export async function settle(): Promise<void> {
  Log.quiet = true;
  await SRess.fetchAhead();
}

/** Runs the frames of the current round. Returns its number. The traces know the frames by the name `fightFrame`. */
export function playRound(): Promise<number> {
  const { round } = GameCtrl.I.gameRunData;
  return new Promise((done) => {
    requestAnimationFrame(function fightFrame() {
      globalThis.step?.(1);
      if (GameCtrl.I.gameRunData.round === round) requestAnimationFrame(fightFrame);
      else done(round);
    });
  });
}

/** Microseconds of one step of a clip and of the drawing library's `AnimatedSprite`. */
interface StepTimes {
  readonly frames: number;
  readonly ours: number;
  readonly animatedSprite: number;
}

/** Measures both with as many frames as the fighter's longest clip has, and with the same textures. */
export function measureClips(hero: string): StepTimes {
  const movie = Resources.get(`hero_${hero}_json`) as MovieData;
  const [symbol, { totalFrame }] = Object.entries(movie.mcObjs).reduce((longest, next) =>
    next[1].totalFrame > longest[1].totalFrame ? next : longest,
  );
  const sheet = Resources.getSheet(`hero_${hero}0_json`)!;
  const pictures = sheet.names.map((name) => sheet.getTexture(name)!.native);
  const clip = new MivraClip([`hero_${hero}0_json`, `hero_${hero}1_json`], movie, symbol);
  const book = new AnimatedSprite(
    Array.from({ length: totalFrame }, (_, i) => pictures[i % pictures.length]),
  );
  // `AImain` has the boxes that show the computer opponent how far each move reaches. In a fight it stands still, too.
  (clip.getChildMovie('AImain') as MivraClip).gotoAndStop(1);
  const measure = (step: (i: number) => void) => {
    const steps = totalFrame * 20;
    for (let i = 0; i < steps; i++) step(i);
    const begin = performance.now();
    for (let i = 0; i < steps; i++) step(i);
    return ((performance.now() - begin) * 1000) / steps;
  };
  const ours = measure((i) => {
    clip.nextFrame();
    if (clip.currFrame !== i % totalFrame) clip.gotoAndStop((i % totalFrame) + 1);
  });
  return { frames: totalFrame, ours, animatedSprite: measure((i) => book.gotoAndStop(i % totalFrame)) };
}
