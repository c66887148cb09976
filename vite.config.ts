import { defineConfig } from 'vite';
import { withoutLives } from './tools/withoutLives.ts';

export default defineConfig({
  base: './',
  // Made resources change in bulk while the game is being served: one reload by hand is enough.
  server: { host: true, watch: { ignored: ['**/resource/**', '**/.cache/**'] } },
  build: { chunkSizeWarningLimit: 2000 },
  plugins: [
    {
      name: 'the cast without the lives of its people',
      enforce: 'pre',
      transform: {
        filter: { id: /src\/content\/cast\// },
        handler: (source) => ({ code: withoutLives(source), map: null }),
      },
    },
  ],
});
