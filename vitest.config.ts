import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: { include: ['{src,server,package,tools,test}/**/*.test.ts'] },
});
