import { Log } from '../engine/Log';

/** Splits marked-up text into pages of a given height. Lays the text out in `cont` to measure it. */
export class ZTextFieldDiv {
  constructor(readonly cont: HTMLElement) {}

  /** Adds full pages to `pages`. The rest stays in `cont`. */
  checkHTML(node: Node, height: number, pages: string[]): void {
    if (node.nodeType === node.TEXT_NODE) {
      const text = node.textContent ?? '';
      Log.info(text);
      this.checkTextHeight(text, this.append('span'), height, pages);
      return;
    }
    if (node.nodeName === 'BR' || node.nodeName === 'P') {
      this.append(node.nodeName);
      if (this.cont.offsetHeight >= height) this.turnPage(pages);
    } else {
      Log.info(node.nodeName);
    }
    for (const child of node.childNodes) this.checkHTML(child, height, pages);
  }

  /** The first letter that doesn't fit begins the next page. */
  checkTextHeight(text: string, line: HTMLElement, height: number, pages: string[]): void {
    let current = line;
    for (const letter of text) {
      const before = current.textContent ?? '';
      current.textContent = before + letter;
      if (this.cont.offsetHeight <= height || this.cont.textContent === letter) continue;
      current.textContent = before;
      this.turnPage(pages);
      current = this.append('span');
      current.textContent = letter;
    }
  }

  private append(name: string): HTMLElement {
    return this.cont.appendChild(this.cont.ownerDocument.createElement(name));
  }

  private turnPage(pages: string[]): void {
    pages.push(this.cont.innerHTML);
    this.cont.replaceChildren();
  }
}
