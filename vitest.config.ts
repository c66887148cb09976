import { defineConfig } from 'vitest/config';

/** Tests in a real browser. Each of them wants cores for a page, its server and its pictures. */
const PAGE = ['test/{page,built,pictures,screens,lesson,mishaps,online,desktop}.test.ts'];

// Whole fights and drawings: a busy machine takes its time over them.
const PATIENCE = { testTimeout: 180_000, hookTimeout: 180_000 };

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'rules',
          include: ['{src,server,package,tools,test}/**/*.test.ts'],
          exclude: PAGE,
          ...PATIENCE,
        },
      },
      { test: { name: 'page', include: PAGE, maxWorkers: 3, sequence: { groupOrder: 1 }, ...PATIENCE } },
    ],
  },
});
