/** How a match ended for the player at this device. */
export const RESULT = { FAILOR: 0, SUCCESS: 1 } as const;
