import type { Drawing } from '../art/Drawing';
import { n } from '../art/Ink';
import { type Piece, STAGE, type Stage } from '../stages/Stage';
import { collage } from './collage';

const [WIDTH, HEIGHT] = [450, 240];
/** The part of the ground that a fight usually shows. */
const VIEW = { left: 530, width: 540, bottom: 452 };

/** Draws a stage as seen from the middle of its ground, under one of its skies. */
export function postcard(stage: Stage, variant = 0): Drawing {
  const sky = stage.skies[variant === 0 ? '' : variant] ?? Object.values(stage.skies)[0];
  const heaven = `<g transform="scale(${WIDTH / 800} ${n(HEIGHT / 480)})">${sky.svg}</g>`;
  const pieces = [...stage.scenery, ...(stage.props ?? [])];
  return collage(WIDTH, HEIGHT, [heaven, ...pieces.map((piece) => placed(piece, variant))]);
}

/** Places a piece as the camera of the fight does: distant things move less than near ones, and are enlarged less. */
function placed(piece: Piece, variant: number): string {
  const { x = 0, y = 0, scale = 1, alpha = 1, depth = 1, blend, variants } = piece;
  const drawing = variants?.[variant] ?? piece.drawing;
  const zoom = WIDTH / VIEW.width;
  const grown = depth + (1 - depth) * (VIEW.width / STAGE.width);
  const left = (x * grown - VIEW.left * depth) * zoom;
  const top = HEIGHT - (VIEW.bottom - (STAGE.back + (y - STAGE.back) * grown)) * zoom;
  const size = scale * grown * zoom;
  const [right, foot] = [
    left + (drawing.x + drawing.width) * size,
    top + (drawing.y + drawing.height) * size,
  ];
  if (right < 0 || foot < 0 || left + drawing.x * size > WIDTH || top + drawing.y * size > HEIGHT) return '';
  const mixed = blend ? ` style="mix-blend-mode:${blend === 'add' ? 'screen' : blend}"` : '';
  // The renderer crashes on a transparent layer outside the picture. Single shapes have a transparent filling instead.
  const svg = drawing.svg.replace(/(<(?:path|ellipse|rect)\b[^>]*?) opacity="/g, '$1 fill-opacity="');
  return `<g transform="translate(${n(left)} ${n(top)}) scale(${size.toFixed(4)})"${alpha < 1 ? ` opacity="${alpha}"` : ''}${mixed}>${svg}</g>`;
}
