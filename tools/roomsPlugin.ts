import type { Server } from 'node:http';
import type { Plugin } from 'vite';
import type { FightRooms } from '../server/FightRooms';

/** Adds the fight rooms to the development server. They open with the first request for a room. */
export function roomsPlugin(): Plugin {
  return {
    name: 'rooms',
    apply: 'serve',
    configureServer({ httpServer, middlewares, ssrLoadModule }) {
      let rooms: Promise<FightRooms> | null = null;
      const open = async (): Promise<FightRooms> =>
        (await ssrLoadModule('/server/FightRooms.ts')).FightRooms.open(httpServer as Server);
      httpServer?.once('close', () => rooms?.then((all) => all.close()));
      middlewares.use((request, response, next) => {
        if (!httpServer || !request.url?.startsWith('/matchmake/')) {
          next();
          return;
        }
        rooms ??= open();
        rooms.then((all) => all.answer(request, response)).catch(next);
      });
    },
  };
}
