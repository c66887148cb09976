declare const __BUILD__: string | undefined;

/** Id of this build. Only players of the same build meet: other rules would give their devices different fights. */
export const BUILD = typeof __BUILD__ === 'string' ? __BUILD__ : 'source';
