import { defineConfig } from 'vite';

export default defineConfig({
  // Made resources change in bulk while the game is being served: one reload by hand is enough.
  server: { host: true, watch: { ignored: ['**/resource/**', '**/.cache/**'] } },
  logLevel: 'warn',
});
