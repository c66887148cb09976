import { defineConfig } from 'vitest/config';

export default defineConfig({
  // Whole fights and drawings: a busy machine takes its time over them.
  test: {
    include: ['{src,server,package,tools,test}/**/*.test.ts'],
    testTimeout: 60_000,
    hookTimeout: 60_000,
  },
});
