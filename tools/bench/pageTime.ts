import type { Page } from 'playwright-core';

/** How long a browser computes for a frame of the fight and its picture, over a whole round between two computer opponents. */
export async function pageTime(page: Page): Promise<string> {
  const devtools = await page.context().newCDPSession(page);
  // Here the graphics are computed too, and take the script's core away again and again: only its own time counts.
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const computed = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? 0) * 1000;
  };
  // On a phone nobody reads along.
  await page.evaluate(`import('/src/engine/Log.ts').then(({ Log }) => { Log.quiet = true; })`);
  await page.evaluate(`import('/src/fight/GameCtrl.ts').then(({ GameCtrl }) => {
    globalThis.stepInRound = () => { step(1); return GameCtrl.I.gameRunData.round < 2; };
  })`);
  const times: number[] = [];
  for (let before = await computed(), isOn = true; isOn; ) {
    // The graphics work beside the script, and have the rest of the frame for it.
    isOn = await page.evaluate<boolean>(
      'new Promise((go) => requestAnimationFrame(() => go(stepInRound())))',
    );
    const after = await computed();
    times.push(after - before);
    before = after;
  }
  times.sort((a, b) => a - b);
  const at = (share: number) => times[Math.floor(times.length * share)];
  return (
    `Script time on the page: 99 of 100 frames take less than ${at(0.99).toFixed(1)} ms over a round of ${times.length}, ` +
    `2 are the most (half of them less than ${at(0.5).toFixed(2)} ms)`
  );
}
