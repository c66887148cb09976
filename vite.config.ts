import { defineConfig } from 'vite';
import { roomsPlugin } from './tools/roomsPlugin.ts';

export default defineConfig({
  base: './',
  // Resources are not watched: many files change at once, and each would reload the page.
  server: { host: true, watch: { ignored: ['**/resource/**', '**/.cache/**'] } },
  worker: { format: 'es' },
  build: {
    chunkSizeWarningLimit: 2000,
    // With source maps, the stack trace of a player's error can be read.
    sourcemap: true,
    // The licences of the packages in the page require that their texts are delivered with it.
    license: { fileName: 'licences.txt' },
  },
  plugins: [roomsPlugin()],
});
