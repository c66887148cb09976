import type { Character } from '../characters';

/** One player and the fourteen roles in her trunk. The stage fire is real, the thunder too. */
const player = {
  who: 'Travelling player, 22. One trunk, fourteen roles, and every stage fight is a real one. Hears applause where others hear rain.',
  build: 'Dancer: long back, high chin, long neck; every stance is a pose, held half a second too long.',
  head: 'Oval face painted white, rose-red from the brows to the cheeks, a small gold mark between the brows, bold black eyes; very long black hair, dressed for the role.',
  temper: 'Dramatic, brave, vain about her exits; thanks the audience first.',
  voice: 'Trained, silvery mezzo that slides up at the end of a line; stage laughter.',
} as const;

export const actress: Readonly<Record<string, Character>> = {
  vilax_xz: {
    ...player,
    dress:
      'The fire-treader, her most loved role: short scarlet jacket with a golden cloud collar, wide sleeves tied at the elbow, white trousers, scarlet boots with curled toes; hair in a high tail with a crown of red pompoms and two silk ribbons longer than she is.',
    arms: 'A slim straight stage sword with a red tassel; her costume sometimes walks on without her.',
    element: 'Flames that spring up in her footprints, golden sparks off the blade.',
    accent: '#ff3b30',
  },
  vilax_first: {
    ...player,
    dress:
      'First evening on a stage: plain sky-blue practice dress, sleeves too long, one slipper, a paper flower in a simple bun.',
    arms: 'A wooden practice sword and stage fright: jumps back as often as forward.',
    element: 'Pale cyan chalk light, sky-blue after-images.',
    accent: '#6fd3f7',
  },
  vilax: {
    ...player,
    dress:
      'The thunder general: heavy ink-blue robe on one shoulder, silver scale armour on the other, drum-shaped buckle; a helmet like a small temple. Under it waits the night walker.',
    arms: 'A broad curved halberd blade on a short grip; lightning comes on cue.',
    element: 'Yellow lightning, thunder-sheet rattle.',
    accent: '#f7d21e',
  },
  vilax_zy: {
    ...player,
    dress:
      'The night walker: tight black suit with white toggles up the side, soft cap with one pompom, a mask pushed up on the forehead.',
    arms: 'A short sword worn across the back; steps from one lantern shadow to the next; throws sparks.',
    element: 'Electric blue on black.',
    accent: '#2f6bff',
  },
  vilax_xiao: {
    ...player,
    dress:
      'The cheeky maid: apricot tunic, embroidered apron, trousers to the calf, two buns with bells, a basket of crackers on the arm.',
    arms: 'Stage crackers thrown up, down and over the shoulder; a folded fan as a club.',
    element: 'Small bangs in apricot and white.',
    accent: '#ffa05a',
  },
  vilax_yhwht: {
    ...player,
    dress:
      "The weaver who set fire to the sky's own cloth: floor-long robe, white at the neck, ember at the hem, a train like a peacock's that really smoulders.",
    arms: 'The burning train, swung like a whip, and a long brand.',
    element: 'Wide sheets of orange fire.',
    accent: '#ff6a00',
  },
  vilaxxz: {
    ...player,
    dress:
      'The cloud chaser: silver-grey short coat with cloud scrolls, bare knees, winged headdress, drumsticks in the belt.',
    arms: 'Two drumsticks that call down lightning between her beats.',
    element: 'White lightning, rolling grey cloud.',
    accent: '#9fb7ff',
  },
  vilax_lhy: {
    ...player,
    dress:
      'The long-sleeved lady: rose robe whose white silk sleeves are three times as long as her arms; hair in a wide black wing with jade drops.',
    arms: 'The sleeves: they wrap, pull in, spin and let go.',
    element: 'White silk arcs, rose-coloured glow.',
    accent: '#ff7fa8',
  },
  vilax_lh: {
    ...player,
    dress:
      'The white-feather princess: snow-white light armour edged with pearls, two white pheasant feathers as long as a spear on the crown.',
    arms: 'Two thin sabres; the feathers mark where she will be next.',
    element: 'White feathers with lightning in the quill.',
    accent: '#e9f4ff',
  },
  vilax_lh_old: {
    ...player,
    dress:
      'The same princess in the old costume: yellowed cloth, moth holes, one feather broken, patches from other plays; she loves it most.',
    arms: 'The old sabres, with notches.',
    element: 'Ivory feathers, dust out of the seams, warm sparks.',
    accent: '#d8c49a',
  },
  vilax_brz: {
    ...player,
    dress:
      'Two theatres in one evening: half the face painted for one play, half for the other; coat split down the middle in crimson and violet, running.',
    arms: 'Whatever prop she has in hand; throws the right one at the wrong play.',
    element: 'Fire from the left hand, lightning from the right.',
    accent: '#d22bff',
  },
  vilaxbrz: {
    ...player,
    dress: 'Her own stunt double: padded grey suit under a bad copy of the crimson coat, wig askew.',
    arms: 'Falls on people; the real one may be standing next to her.',
    element: 'Sparks from a loose stage cable.',
    accent: '#a86bd6',
  },
  vilax_ying: {
    ...player,
    dress:
      'The shadow play: a flat black figure of cut leather, coloured light falls through the holes of her robe.',
    arms: 'Three thin rods that move her, and strike.',
    element: 'Coloured light through cut-out flowers, black lightning.',
    accent: '#21e0c8',
  },
  vilax_xx: {
    ...player,
    dress:
      'The great armour: jade-green padded plates, tiger-striped belt, four triangular flags on the back, thick-soled boots; she fills the stage.',
    arms: 'A long spear with a red beard below the tip, and the run-up.',
    element: 'Flag sweeps, green-gold lightning.',
    accent: '#18a558',
  },
};
