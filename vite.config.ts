import { cpSync } from 'node:fs';
import { defineConfig } from 'vite';

export default defineConfig({
  base: './',
  // Made resources change in bulk while the game is being served: one reload by hand is enough.
  server: { host: true, watch: { ignored: ['**/resource/**', '**/.cache/**'] } },
  build: { chunkSizeWarningLimit: 2000 },
  plugins: [
    {
      name: 'pictures and sounds beside the built page',
      apply: 'build',
      closeBundle: () => cpSync('resource', 'dist/resource', { recursive: true }),
    },
  ],
});
