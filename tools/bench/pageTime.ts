import type { Page } from 'playwright-core';

interface Times {
  readonly frames: number;
  readonly middle: number;
  readonly worst: number;
}

/** How long a browser computes for a frame of the fight and its picture, over a whole round between two computer opponents. */
export async function pageTime(page: Page): Promise<string> {
  const { frames, middle, worst } = await page.evaluate<Times>(`Promise.all([
    import('/src/engine/Log.ts'),
    import('/src/fight/GameCtrl.ts'),
  ]).then(async ([{ Log }, { GameCtrl }]) => {
    // On a phone nobody reads along.
    Log.quiet = true;
    const times = [];
    while (GameCtrl.I.gameRunData.round < 2) {
      // The graphics work beside the script, and have the rest of the frame for it.
      await new Promise(requestAnimationFrame);
      const begin = performance.now();
      step(1);
      times.push(performance.now() - begin);
    }
    times.sort((a, b) => a - b);
    const at = (share) => times[Math.floor(times.length * share)];
    return { frames: times.length, middle: at(0.5), worst: at(0.99) };
  })`);
  return (
    `Script time on the page: 99 of 100 frames take less than ${worst.toFixed(1)} ms over a round of ${frames}, ` +
    `2 are the most (half of them less than ${middle.toFixed(2)} ms)`
  );
}
