import { expect, test } from 'vitest';
import { render } from './render';

const clipped = (id: string, path: string, inside = '') =>
  `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})"><path d="${path}" fill="#fff"/>${inside}</g>`;

/** Without the larger canvas, the renderer would end the whole process. */
test.each([
  ['far to the upper left', clipped('a', 'M-900 -700h9v9h-9z')],
  ['far to the lower right', clipped('a', 'M900 700h9v9h-9z')],
  ['at the far end of another one', clipped('a', 'M-150 -150H45V45H-150z', clipped('b', 'M30 30h9v9h-9z'))],
])('renders a picture with a clipped shape %s', (_, svg) => {
  const seen = '<path d="M10 5h10v20h-10z" fill="#f00"/>';
  const { width, height, left, top, columns, rows, data } = render(
    { svg: svg + seen, x: 0, y: 0, width: 50, height: 50 },
    1,
  );
  expect({ width, height }).toEqual({ width: 50, height: 50 });
  const at = ((8 - top) * columns + 12 - left) * 4;
  expect([...data.slice(at, at + 4)]).toEqual([255, 0, 0, 255]);
  expect(left + columns <= 50 && top + rows <= 50).toBe(true);
});
