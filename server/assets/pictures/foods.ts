import type { IngredientKey } from '../../nutrition/recipes';
import * as bite from './bites';
import * as shop from './groceries';
import { put } from './svg';

export interface Food {
  /** As it looks in a shop. */
  whole: string;
  served?: Served;
}

export type Served =
  /** Pieces that lie in a heap, `space` apart. There are no more than `most` of them. */
  | { kind: 'bites'; bites: readonly string[]; space: number; most?: number }
  /** Fills a bowl. `grain` is the size of its grains: 0 for something smooth. */
  | { kind: 'filling'; color: string; grain: number; other?: string }
  /** A slice on which the other ingredients lie. */
  | { kind: 'base'; slice: string };

const bites = (space: number, ...drawings: string[]): Served => ({ kind: 'bites', bites: drawings, space });
const few = (most: number, space: number, drawing: string): Served => ({
  kind: 'bites',
  bites: [drawing],
  space,
  most,
});
const grains = (color: string, grain: number, other?: string): Served => ({
  kind: 'filling',
  color,
  grain,
  other,
});
/** Yogurt, for example, and everything that was mashed. */
export const smooth = (color: string) => grains(color, 0);

/** Up to three fried cakes, or pancakes. */
export const patties = (color: string) => few(3, 60, bite.patty(color));

/** What every ingredient of the recipes looks like. */
export const foods: Readonly<Record<IngredientKey, Food>> = {
  apple: {
    whole: shop.apple('#D2463C'),
    served: bites(36, bite.wedge('#D2463C', '#FBF0CC')),
  },
  banana: {
    whole: shop.banana('#F4CB45'),
    served: bites(36, bite.slice('#EBCF7A', '#FBF0C8', bite.seeds('#C9A765'))),
  },
  berries: { whole: shop.berries, served: bites(27, bite.strawberry, bite.blueberry) },
  lemon: {
    whole: shop.lemon('#F5D03F'),
    served: few(2, 40, bite.slice('#F0C530', '#FBEB9A', bite.chambers('#F5D850'))),
  },
  pear: {
    whole: shop.pear('#B9C94B'),
    served: bites(36, bite.wedge('#A9BC3F', '#FAF5DA')),
  },

  bell_peppers: { whole: shop.pepper('#EFA02F'), served: bites(30, bite.strip('#EFA02F')) },
  broccoli: { whole: shop.broccoli, served: bites(42, bite.floret) },
  carrots: { whole: shop.carrot('#EE8434'), served: bites(34, bite.stick('#EE8434')) },
  cucumber: {
    whole: shop.squash('#3F8A45', '#DCEFC2'),
    served: bites(35, bite.slice('#3F8A45', '#DCEFC2', bite.seeds('#A8CB87'))),
  },
  green_beans: { whole: shop.pods('#5FA84B'), served: bites(28, bite.stick('#5FA84B')) },
  onions: {
    whole: shop.onion('#D9A04E'),
    served: bites(30, bite.strip('#F0E2C8')),
  },
  peas: {
    whole: shop.heap('#7DB94C', { size: 7 }),
    served: bites(25, bite.pea('#7DB94C')),
  },
  potatoes: {
    whole: shop.tuber('#D8B077', shop.eyes),
    served: bites(38, bite.slice('#DDB768', '#F4DD9C')),
  },
  spinach: { whole: shop.leaves('#3F8F46'), served: bites(30, bite.greens('#3F8F46')) },
  sweet_potatoes: { whole: shop.sweetPotato, served: bites(36, bite.cube('#F0944A')) },
  tomatoes: {
    whole: shop.ball('#DB4433', shop.crown),
    served: bites(36, bite.slice('#CF3D2E', '#EB6A55', bite.chambers('#F6B27A'))),
  },
  zucchini: {
    whole: shop.squash('#6FA651', '#EEF3CF'),
    served: bites(35, bite.slice('#6FA651', '#EEF3CF', bite.seeds('#CBD9A0'))),
  },

  bread: {
    whole: shop.loaf('#A66B3B', '#E3BC85'),
    served: { kind: 'base', slice: bite.toast('#A66B3B', '#E3BC85') },
  },
  buckwheat: { whole: shop.heap('#B08A62', { size: 4 }), served: grains('#CDB08A', 9) },
  couscous: { whole: shop.heap('#EBCB7A', { size: 2.5 }), served: grains('#EBCB7A', 5) },
  oats: { whole: shop.heap('#E2C79B', { size: 5 }), served: grains('#EFDDB9', 10) },
  pasta: { whole: shop.tubes('#E8BE74'), served: bites(34, bite.tube('#E8BE74')) },
  quinoa: {
    whole: shop.heap('#E9DDBB', { other: '#B4634A' }),
    served: grains('#E9DDBB', 6, '#B4634A'),
  },
  rice: { whole: shop.heap('#F6F1E0', { size: 4 }), served: grains('#F6F1E0', 8) },
  rice_cakes: {
    whole: shop.discs('#F0E3C6'),
    served: few(3, 60, bite.puffedCake('#EBD9B0')),
  },

  chicken: {
    whole: shop.fillet('#F2B8A6', '#F9D9CC'),
    served: bites(38, bite.cube('#DDA268')),
  },
  chickpeas: {
    whole: shop.heap('#E3BE7D', { size: 7 }),
    served: bites(25, bite.pea('#E3BE7D')),
  },
  eggs: { whole: shop.eggs, served: bites(38, bite.crumble('#F9D458')) },
  lentils: { whole: shop.heap('#E2763C', { size: 4 }), served: grains('#E2763C', 8) },
  salmon: {
    whole: shop.fillet('#F58F68', '#FCD3BD', '#8FA1AD'),
    served: few(1, 90, bite.steak('#F58F68', '#FCD3BD')),
  },
  tofu: { whole: shop.block('#F3E9CF'), served: bites(37, bite.cube('#EFD9A4')) },
  tuna: {
    whole: shop.can('#3E7CB8', shop.fish),
    served: bites(34, put({ scale: 0.85 }, bite.crumble('#DDAA92'))),
  },
  yogurt: { whole: shop.cup('#5C9BE0'), served: smooth('#FDFBF5') },

  almonds: { whole: shop.nuts('#B97A45'), served: bites(27, bite.almond('#B97A45')) },
  olive_oil: { whole: shop.bottle('#C9B233') },
};
