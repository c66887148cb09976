import { type Container, Matrix } from './pixi';

const stack: Matrix[] = [];
const fromRoot = new Matrix();

/** Returns the matrix for a level of the tree. Matrices are reused, because fights need bounds in every frame. */
export function matrixAt(depth: number): Matrix {
  stack[depth] ??= new Matrix();
  return stack[depth];
}

/**
 * The transform from the coordinates of `from` to those of `to`, which is an ancestor or another display of the same
 * tree.
 */
export function matrixBetween(from: Container, to: Container, out: Matrix): Matrix {
  return climb(from, to, out) ? out : out.prepend(toRoot(to).invert());
}

function toRoot(from: Container): Matrix {
  climb(from, null, fromRoot);
  return fromRoot;
}

/** Combines the transforms from `from` up to `to`, or up to the root. Returns whether it has reached `to`. */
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
