declare const __BUILD__: string | undefined;

/** Two devices see the same fight only when they play by the same rules: players of other builds never meet. */
export const BUILD = typeof __BUILD__ === 'string' ? __BUILD__ : 'source';
