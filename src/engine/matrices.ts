import { type Container, Matrix } from './pixi';

const stack: Matrix[] = [];
const fromRoot = new Matrix();

/** One matrix for each level of the tree, used again and again: fights ask for bounds in every frame. */
export function matrixAt(depth: number): Matrix {
  stack[depth] ??= new Matrix();
  return stack[depth];
}

/** From the coordinates of `from` to those of `to`, which stands above it or elsewhere on the same tree. */
export function matrixBetween(from: Container, to: Container, out: Matrix): Matrix {
  return climb(from, to, out) ? out : out.prepend(toRoot(to).invert());
}

function toRoot(from: Container): Matrix {
  climb(from, null, fromRoot);
  return fromRoot;
}

/** Gathers the transforms on the way up; tells whether the way ends at `to`. */
function climb(from: Container, to: Container | null, out: Matrix): boolean {
  out.identity();
  let node: Container | null = from;
  while (node && node !== to) {
    node.updateLocalTransform();
    out.prepend(node.localTransform);
    node = node.parent;
  }
  return node === to;
}
