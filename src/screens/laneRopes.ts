/**
 * The ropes over the left half of the lane, told from the middle of its gate, and mirrored over the right half. Each goes
 * from point to point; a lantern hangs at every one between its ends.
 */
export const LANE_ROPES: readonly (readonly (readonly [x: number, y: number])[])[] = [
  [
    [-320, 24],
    [-304, 40],
    [-271, 66],
    [-239, 85],
    [-206, 97],
    [-190, 100],
  ],
  [
    [-320, 172],
    [-302, 178],
    [-266, 184],
    [-230, 180],
    [-194, 168],
    [-176, 158],
  ],
];
/** From the rope down to a lantern's middle. */
export const LAMP_DROP = 16;
