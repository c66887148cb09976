import type { Browser, Page } from 'playwright-core';
import { onPage } from '../browser';

interface TraceEvent {
  readonly args: { readonly data?: { readonly functionName?: string } };
  /** Processor time of the thread, in microseconds. */
  readonly tdur?: number;
}

/** Measures the script time of every frame on the page until the current round ends. */
export async function pageTime(page: Page): Promise<string> {
  const bench = onPage<typeof import('./onPage')>(page, '/tools/bench/onPage.ts');
  await bench.settle();
  const browser = page.context().browser() as Browser;
  await browser.startTracing(page, { categories: ['devtools.timeline'] });
  const round = await bench.playRound();
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  const times = traceEvents
    .filter(({ args }) => args.data?.functionName === 'fightFrame')
    .map(({ tdur = 0 }) => tdur / 1000)
    .sort((a, b) => a - b);
  const at = (share: number) => times[Math.floor(times.length * share)];
  return (
    `Script time on the page: 99 of 100 frames take less than ${at(0.99).toFixed(1)} ms in the ${times.length} of round ${round}, ` +
    `the limit is 2 (half of them less than ${at(0.5).toFixed(2)} ms)`
  );
}
