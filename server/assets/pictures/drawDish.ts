import { darken, lighten, palette } from '@/components/images/parts/palette';
import { MealTypes } from '@/constants/nutrition';
import { findRecipe, type IngredientKey, type RecipeKey } from '../../nutrition/recipes';
import { puffedCake } from './bites';
import { createDice } from './createDice';
import { foods, patties, type Served, smooth } from './foods';
import { box, circle, ellipse, faded, frame, line, path, put } from './svg';

interface Dish {
  isInBowl?: boolean;
  /** The ingredients are stirred together, instead of lying side by side. */
  isMixed?: boolean;
  /** Ingredients that look different in this dish, mashed for example. Undefined for those that can't be seen in it. */
  changed?: Partial<Record<IngredientKey, Served | undefined>>;
}

const onPlate: Dish = {};
const inBowl: Dish = { isInBowl: true };
const mixed = (dish: Dish): Dish => ({ ...dish, isMixed: true });
const mash = smooth('#E6C88F');

/** How each recipe is served. */
const dishes: Readonly<Record<RecipeKey, Dish>> = {
  buckwheat_porridge: inBowl,
  yogurt_oats: inBowl,
  eggs_toast: onPlate,
  buckwheat_pancakes: { ...onPlate, changed: { buckwheat: patties('#C99A60'), apple: undefined } },
  chickpea_rice_cakes: {
    ...onPlate,
    changed: {
      rice_cakes: { kind: 'base', slice: put({ scale: 1.3 }, puffedCake('#EBD9B0')) },
      chickpeas: mash,
      lemon: undefined,
    },
  },
  quinoa_bowl: inBowl,
  chicken_couscous: mixed(onPlate),
  tuna_salad: mixed(inBowl),
  rice_salad: mixed(inBowl),
  lentil_patties: { ...onPlate, changed: { lentils: patties('#C9733C'), buckwheat: undefined } },
  lentil_rice: onPlate,
  salmon_broccoli: onPlate,
  tomato_pasta: mixed(onPlate),
  tofu_sweet_potatoes: onPlate,
  chickpea_stew: mixed(inBowl),
  pea_quinoa: mixed(inBowl),
  apple_rice_cakes: onPlate,
  carrots_dip: { ...onPlate, changed: { chickpeas: mash } },
  yogurt_pear: inBowl,
  banana_almonds: onPlate,
  roasted_chickpeas: inBowl,
};

const tables = ['#F3E3CC', '#DCE8EE', '#E3EDDC', '#F0DDD3'] as const;
const clay = ['#4F86A8', '#C9704F', '#5E9A78', '#8A78A8'] as const;

type Dice = ReturnType<typeof createDice>;

/** A meal on the table, seen from above. */
export function drawDish(recipe: RecipeKey) {
  const dice = createDice(recipe);
  const { isInBowl = false, isMixed = false, changed = {} } = dishes[recipe];
  const { amounts, types } = findRecipe(recipe);
  const contents = (Object.keys(amounts) as IngredientKey[]).flatMap(
    (key) => (key in changed ? changed[key] : foods[key].served) ?? [],
  );
  // Snacks are eaten with the fingers.
  const cutlery = isInBowl ? spoon : types.includes(MealTypes.MORNING_SNACK) ? '' : forkAndKnife;
  return frame(
    1000,
    640,
    box(0, 0, 1000, 640, dice.pick(tables)),
    cutlery,
    put(
      { x: 500, y: 314, scale: 0.94 },
      isInBowl ? drawBowl(dice.pick(clay)) : plate,
      serve(contents, dice, isMixed, isInBowl),
    ),
  );
}

/** Drawn around the point 0, 0. */
export const plate = [
  faded(0.13, ellipse(8, 22, 262, 258, palette.ink)),
  circle(0, 0, 255, '#FDFCF9'),
  circle(0, 0, 198, '#E9E6DD'),
  circle(0, 4, 194, '#F8F6F0'),
].join('');

const steel = '#B9C0C7';
const spoon = [
  faded(
    0.1,
    put({ x: 858, y: 336 }, ellipse(0, -92, 36, 54, palette.ink), line('M0-40V190', palette.ink, 16)),
  ),
  put(
    { x: 850, y: 320 },
    line('M0-40V190', steel, 14),
    ellipse(0, -92, 35, 53, steel),
    ellipse(-2, -96, 25, 41, '#D5DADE'),
  ),
].join('');
const forkAndKnife = [
  faded(
    0.1,
    put({ x: 156, y: 336 }, line('M0-60V190M-22-150V-80Q-22-60 0-60T22-80V-150M0-150V-60', palette.ink, 13)),
    put(
      { x: 856, y: 336 },
      path('M-10-160C26-130 26-40 14 20H-10z', palette.ink),
      line('M0 20V190', palette.ink, 16),
    ),
  ),
  put({ x: 150, y: 322 }, line('M0-60V190M-22-150V-80Q-22-60 0-60T22-80V-150M0-150V-60', steel, 12)),
  put({ x: 850, y: 322 }, path('M-10-160C26-130 26-40 14 20H-10z', '#D5DADE'), line('M0 20V190', steel, 16)),
].join('');

const drawBowl = (color: string) =>
  [
    faded(0.16, ellipse(10, 26, 250, 246, palette.ink)),
    circle(0, 0, 246, color),
    circle(0, 0, 230, lighten(color, 0.7)),
    circle(0, 0, 216, lighten(color, 0.45)),
  ].join('');

type Kind<Name extends Served['kind']> = Extract<Served, { kind: Name }>;
const isOf =
  <Name extends Served['kind']>(kind: Name) =>
  (served: Served): served is Kind<Name> =>
    served.kind === kind;

function serve(contents: readonly Served[], dice: Dice, isMixed: boolean, isInBowl: boolean) {
  const fillings = contents.filter(isOf('filling'));
  const heaps = contents.filter(isOf('bites'));
  const [base] = contents.filter(isOf('base'));
  if (base) return serveOnSlices(base, fillings, heaps, dice);

  const isFilled = isInBowl || isMixed;
  const ground = isFilled && fillings[0] ? spread(fillings[0], isInBowl ? 212 : 182, dice) : '';
  if (isMixed) return ground + heapUp(heaps, ground ? 165 : 180, dice);
  const groups = [...(isFilled ? fillings.slice(1) : fillings), ...heaps];
  const size = (ground ? 0.85 : 1) * ([0, 172, 110, 98, 84][groups.length] ?? 72);
  const start = dice.between(0, 360);
  return (
    ground +
    groups
      .map((served, index) => {
        const angle = ((start + (index * 360) / groups.length) * Math.PI) / 180;
        const away = groups.length === 1 ? 0 : 186 - size;
        const drawing = served.kind === 'filling' ? spread(served, size, dice) : heapUp([served], size, dice);
        return put({ x: away * Math.cos(angle), y: away * Math.sin(angle) }, drawing);
      })
      .join('')
  );
}

/** Two slices, of bread for example. If there are several toppings, they are shared out between the two. */
function serveOnSlices(
  { slice }: Kind<'base'>,
  spreads: readonly Kind<'filling'>[],
  heaps: readonly Kind<'bites'>[],
  dice: Dice,
) {
  return [0, 1]
    .map((side) => {
      const toppings = heaps.length > 1 ? heaps.filter((_, index) => index % 2 === side) : heaps;
      return put(
        { x: side ? 92 : -92, y: side ? 14 : -14, turn: side ? 8 : -8, scale: 1.15 },
        slice,
        ...spreads.map((one) => spread(one, 62, dice)),
        heapUp(toppings, 62, dice),
      );
    })
    .join('');
}

/** Pieces are drawn larger than they are, so that they can be told apart on a phone. */
const biteScale = 1.45;

/** Arranges the pieces as a sunflower does its seeds: evenly, and without rows. The piece in the middle lies on top. */
function heapUp(heaps: readonly Kind<'bites'>[], radius: number, dice: Dice) {
  const [first] = heaps;
  if (!first) return '';
  const space = heaps.reduce((sum, one) => sum + one.space, 0) / heaps.length;
  const count = Math.max(1, Math.floor((radius / space) ** 2));
  return Array.from({ length: count }, (_, index) => {
    const { bites, most = count } = heaps[index % heaps.length] ?? first;
    const turn = Math.floor(index / heaps.length);
    if (turn >= most) return '';
    const away = space * Math.sqrt(index + 0.4);
    const angle = index * 2.4;
    return put(
      { x: away * Math.cos(angle), y: away * Math.sin(angle), turn: dice.between(-60, 60), scale: biteScale },
      bites[turn % bites.length] ?? '',
    );
  })
    .reverse()
    .join('');
}

/** A round area full of grains, rice for example. Without grains it is smooth, like yogurt. */
function spread({ color, grain, other }: Kind<'filling'>, radius: number, dice: Dice) {
  const ground = circle(0, 0, radius, color);
  if (!grain) {
    const ring = radius * 0.62;
    return (
      ground +
      line(
        `M${-ring} ${ring * 0.3}A${ring} ${ring} 0 1 1 ${ring * 0.5} ${ring * 0.85}`,
        darken(color, 0.07),
        radius / 12,
      )
    );
  }
  const strew = (count: number) =>
    Array.from({ length: count }, () => {
      const away = (radius - grain) * Math.sqrt(dice.between(0, 1000) / 1000);
      const angle = dice.between(0, 628) / 100;
      const [x, y] = [Math.round(away * Math.cos(angle)), Math.round(away * Math.sin(angle))];
      return `M${x} ${y}l${dice.between(-grain, grain)} ${dice.between(-grain, grain)}`;
    }).join('');
  const count = Math.round((radius / grain) ** 2 / 3.5);
  return [
    ground,
    line(strew(count), darken(color, 0.16), grain),
    line(strew(count), lighten(color, 0.45), grain),
    other ? line(strew(Math.round(count / 3)), other, grain) : '',
  ].join('');
}
