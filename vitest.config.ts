import { defineConfig } from 'vitest/config';

/** Tests in a real browser. Only a few run at once, because each needs cores for a page, a server and drawing. */
const PAGE = ['test/{page,built,pictures,screens,tutorial,mishaps,online,desktop}.test.ts'];

// The timeouts are long, because tests with whole fights or drawings are slow on a busy machine.
const TIMEOUTS = { testTimeout: 180_000, hookTimeout: 180_000 };

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'rules',
          include: ['{src,server,package,simulation,tools,test}/**/*.test.ts'],
          exclude: PAGE,
          ...TIMEOUTS,
        },
      },
      { test: { name: 'page', include: PAGE, maxWorkers: 3, sequence: { groupOrder: 1 }, ...TIMEOUTS } },
    ],
  },
});
