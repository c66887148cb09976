import { Dice } from '../art/Dice';
import type { Drawing } from '../art/Drawing';
import { needle } from '../art/forms';
import { type Figure, PORTRAITS, type Portrait } from '../figure/contract';
import type { MovieSource, PictureSource } from '../maker/sources';
import { faceShape } from '../pictures/frames';

/** Returns a portrait with exactly the size of its kind, whatever its drawing covers. */
export function portraitOf(figure: Figure, kind: Portrait, face?: number, form?: number): Drawing {
  const { svg } = figure.portrait(kind, face, form);
  const shaped = kind === 'hud' ? framed(svg) : kind === 'cutIn' ? brushed(svg) : svg;
  return { svg: shaped, x: 0, y: 0, ...PORTRAITS[kind] };
}

/** Returns the picture that hides the stage during a super move, named after the fighter's movie. */
export const wallOf = ({ name }: MovieSource, figure: Figure): PictureSource => ({
  name: `${name}_wall`,
  drawing: figure.wallpaper(),
  density: 1,
  type: 'jpg',
  late: true,
});

/** Cuts a picture to the shape of a broad brush stroke that runs dry at both sides. */
function brushed(svg: string): string {
  const { width, height } = PORTRAITS.cutIn;
  const dice = new Dice(23);
  const count = 20;
  const bristles = Array.from({ length: count }, (_, i) => {
    const [y, thick] = [((i + 0.5) / count) * height, (height / count) * dice.between(0.62, 0.85)];
    const [left, right] = [dice.between(0, 50), width - dice.between(0, 18)];
    return [needle([width / 2, y], [left, y], thick).d, needle([width / 2, y], [right, y], thick).d];
  });
  const painted = [`M72 0H${width - 42}V${height}H72Z`, ...bristles.flat()].map((d) => `<path d="${d}"/>`);
  return `<clipPath id="brush">${painted.join('')}</clipPath><g clip-path="url(#brush)">${svg}</g>`;
}

/** Cuts a face off at the edge of its frame. */
const framed = (svg: string): string =>
  `<clipPath id="frame"><path d="${faceShape}"/></clipPath><g clip-path="url(#frame)">${svg}</g>`;
