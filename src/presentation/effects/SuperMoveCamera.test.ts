import { expect, test } from 'vitest';
import { Display } from '../../engine/Display';
import { GameCamera } from '../../fight/GameCamera';
import { SuperMoveCamera } from './SuperMoveCamera';

const CLOSE_UP = 3.5;

function watch(casterAt: number, opponentAt: number) {
  const [caster, opponent] = [new Display(), new Display()];
  caster.x = casterAt;
  opponent.x = opponentAt;
  const camera = new GameCamera(new Display(), { x: 854, y: 480 }, { x: 2000, y: 480 });
  camera.focus([caster]);
  camera.setZoom(CLOSE_UP);
  const superMoveCamera = new SuperMoveCamera(caster, opponent);
  /** Returns the distance of each fighter from the nearer edge of the view after this many more frames. */
  const roomAfter = (frames: number) => {
    for (let i = 0; i < frames; i++) {
      superMoveCamera.live(camera);
      camera.render();
    }
    const { x, width } = camera.getScreenRect();
    return [caster, opponent].map((who) => Math.round(Math.min(who.x - x, x + width - who.x)));
  };
  return { superMoveCamera, camera, roomAfter };
}

test.each([
  ['close to the caster', 900, 960],
  ['pushed back by a hit', 900, 1040],
  ['on the other side', 900, 765],
])('the opponent stays in full view while a super move is prepared: %s', (_, caster, opponent) => {
  const { roomAfter } = watch(caster, opponent);
  for (const frames of [1, 60, 90]) expect(Math.min(...roomAfter(frames))).toBeGreaterThanOrEqual(45);
});

test('only the caster is shown when the opponent is too far away', () => {
  const [caster, opponent] = watch(900, 1400).roomAfter(90);
  expect(caster).toBeGreaterThan(100);
  expect(opponent).toBeLessThan(0);
});

test('the longest super moves show the opponent, then both fighters', () => {
  const { roomAfter } = watch(900, 1040);
  const [, face] = roomAfter(190);
  expect(face).toBeGreaterThan(80);
  expect(Math.min(...roomAfter(60))).toBeGreaterThanOrEqual(45);
});

test('the camera loses its offset when the super move ends', () => {
  const { superMoveCamera, camera, roomAfter } = watch(900, 1040);
  roomAfter(60);
  superMoveCamera.end(camera);
  expect(camera.offsetX).toBe(0);
});
