import { defineConfig } from 'vite';
import { roomsPlugin } from './tools/roomsPlugin.ts';

export default defineConfig({
  base: './',
  // Made resources change in bulk while the game is being served: one reload by hand is enough.
  server: { host: true, watch: { ignored: ['**/resource/**', '**/.cache/**'] } },
  worker: { format: 'es' },
  // A trace that a player sends can be read.
  build: { chunkSizeWarningLimit: 2000, sourcemap: true },
  plugins: [roomsPlugin()],
});
