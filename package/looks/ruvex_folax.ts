import { signPainter } from '../figure/families/signPainter';
import { bigBrush } from '../figure/wardrobe/poles';
import type { Voicing } from '../sounds/Voicing';

/** The sign painter at new year: a vermilion robe, gold paint up to the elbows, and one single stroke of the brush. */
export const look = signPainter({
  coat: '#d8321f',
  trim: '#f2c23c',
  paint: '#e0301e',
  accent: '#e0301e',
  glow: ['#fff2d0', '#f0402a'],
  brush: bigBrush('#e0301e'),
});

export const voice: Voicing = {
  body: 'man',
  age: 47,
  sound: ['deep'],
  temper: ['brisk', 'slow'],
  seeds: [137, 57615],
};
