/** A message of the other player. Whatever else may have come counts as an empty one. */
export function readMessage(text: string): object {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}
