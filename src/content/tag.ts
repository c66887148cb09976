/** An element in the tables of fighters, assists and arcade stages. */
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
