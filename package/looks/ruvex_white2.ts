import { signPainter } from '../figure/families/signPainter';
import { ladder } from '../figure/wardrobe/loads';
import { wallBrush } from '../figure/wardrobe/poles';
import type { Voicing } from '../sounds/Voicing';

/** The sign painter on whitewash day: a bone-white smock, a ladder on his back, and quick for once. */
export const look = signPainter({
  coat: '#f2ece0',
  trim: '#c9c2b2',
  paint: '#f4f0e4',
  accent: '#f4f0e4',
  glow: ['#ffffff', '#cfe0ee'],
  onTheBack: [ladder('#c49a5c', 50)],
  brush: wallBrush('#ffffff'),
});

export const voice: Voicing = {
  body: 'man',
  age: 47,
  sound: ['deep'],
  temper: ['brisk', 'slow'],
  seeds: [137, 57615],
};
