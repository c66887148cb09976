import { GameBrowser } from '../browser';
import { makePackage } from '../makePackage';

interface Times {
  readonly frames: number;
  readonly mean: number;
  readonly worst: number;
}

/** How long a browser computes for a frame of the fight, over a whole round between two computer opponents. */
export async function pageTime(one: string, two: string): Promise<string> {
  for (const fault of await makePackage()) console.error(fault);
  const game = await GameBrowser.open();
  try {
    const page = await game.play(`p1=${one}&p2=${two}&a1=siran&a2=vuves&eve=1&seed=7`);
    const { frames, mean, worst } =
      await page.evaluate<Times>(`import('/src/fight/GameCtrl.ts').then(({ GameCtrl }) => {
      const times = [];
      while (GameCtrl.I.gameRunData.round < 2) {
        const begin = performance.now();
        step(1);
        times.push(performance.now() - begin);
      }
      times.sort((a, b) => a - b);
      const mean = times.reduce((sum, time) => sum + time, 0) / times.length;
      return { frames: times.length, mean, worst: times[Math.floor(times.length * 0.99)] };
    })`);
    return (
      `Script time on the page: ${mean.toFixed(2)} ms a frame over a round of ${frames}, 4 are the most ` +
      `(one in a hundred takes ${worst.toFixed(1)} ms or more)`
    );
  } finally {
    await game.close();
  }
}
