import {
  boards,
  cardFrame,
  chest,
  drawer,
  drawerShade,
  floor,
  lots,
  pulled,
  shelf,
  shutDrawer,
} from './chest';
import type { Pictures } from './contract';
import { changeMine, changeOther, hand, otherPodium } from './lobby';
import { words } from './plates';

const painted = (text: string, size: number) =>
  words(text, size, '#ffcf6a', { brush: true, fill: ['#ffe9a4', '#ffc04c'], weight: 0.16 });

/** The stall where players choose fighters, assists and stages. */
export const pictures: Pictures = {
  density: 2,
  drawings: {
    SelectHero_title: painted('今晚谁上', 46),
    SelectHero_title2: painted('今晚打谁', 46),
    SelectAssist_title: painted('今晚谁帮忙', 46),
    SelectAssist_title2: painted('今晚谁帮他', 46),
    SelectMap_title: painted('今晚在哪打', 46),
    randomHero: lots,
    hero_iconbg: drawer,
    hero_shade: drawerShade,
    hero_shut: shutDrawer,
    selectP1: pulled(1),
    selectP2: pulled(2),
    heroP1: cardFrame(1),
    heroP2: cardFrame(2),
    select_chest: chest,
    select_shelf: shelf,
    select_wall: boards,
    select_floor: floor,
    select_bg: changeMine,
    select_bg2: changeOther,
    select_target: otherPodium,
    hand,
    heros_iconbg1: drawer,
  },
};
