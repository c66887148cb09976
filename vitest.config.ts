import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: { include: ['{src,package,tools,test}/**/*.test.ts'] },
});
