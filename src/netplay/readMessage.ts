/** Parses a message from the opponent. Returns an empty object for anything that isn't JSON. */
export function readMessage(text: string): object {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}
