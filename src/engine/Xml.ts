import { XMLParser } from 'fast-xml-parser';

export interface XmlElement {
  readonly name: string;
  /** Child elements in the order of the document; text between them is dropped. */
  readonly children: readonly XmlElement[];
  attribute(name: string): string | null;
}

type RawNode = Record<string, unknown>;

const parser = new XMLParser({
  preserveOrder: true,
  ignoreAttributes: false,
  attributeNamePrefix: '',
  parseAttributeValue: false,
  ignoreDeclaration: true,
});

export class Xml {
  /** The root element. */
  static parse(text: string): XmlElement {
    const [root] = elements(parser.parse(text) as RawNode[]);
    if (!root) throw new Error('The document has no root element.');
    return root;
  }
}

function elements(nodes: readonly RawNode[]): XmlElement[] {
  return nodes.flatMap((node) => {
    const name = Object.keys(node).find((key) => key !== ':@' && !key.startsWith('#'));
    if (!name) return [];
    const attributes = (node[':@'] ?? {}) as Record<string, string>;
    return [
      {
        name,
        children: elements(node[name] as RawNode[]),
        attribute: (key: string) => (Object.hasOwn(attributes, key) ? attributes[key] : null),
      },
    ];
  });
}
