/** A piece of the tables that tell who is there: a fighter, his faces, a stage of the arcade. */
export interface XmlElement {
  readonly name: string;
  readonly children: readonly XmlElement[];
  attribute(name: string): string | null;
}

export function tag(
  name: string,
  attributes: Readonly<Record<string, string | number | undefined>> = {},
  ...children: readonly XmlElement[]
): XmlElement {
  return { name, children, attribute: (key) => attributes[key]?.toString() ?? null };
}
