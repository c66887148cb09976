/**
 * The ropes over the left half of the lane, with x from the middle of the gate; the right half mirrors them. Each rope
 * runs from point to point. A lantern hangs at every point but the first and the last.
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
/** Distance from the rope down to the middle of a lantern. */
export const LAMP_DROP = 16;
