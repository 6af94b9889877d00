import { z } from 'zod';
import { UnitSystems } from '@/constants/units';
import type { IngredientRow, MealInstructions, MealItem, ServedMeal } from '@/records/nutrition';
import { createCheck } from '@/utils/createCheck';
import { capitalise, clearFractions } from '@/utils/texts';
import { findAmount, ouncesToGrams } from './amounts';

/**
 * Prepares a meal from the server for the screens. Throws if it can't be shown, so that the whole plan is refused: if
 * one meal were left out, all later ones would move to another time of the day.
 */
export function processMeal(meal: ServedMeal, unitSystem: UnitSystems): MealItem {
  if (!isMeal(meal)) throw new Error('A meal can’t be shown');
  return {
    ...meal,
    ingredients: processMealIngredients(meal.ingredients, unitSystem),
    instructions: processMealInstructions(meal.instructions),
  };
}

const isMeal = createCheck(() => {
  const text = z.string().nullish();
  return z.object({ type: text, title: text, ingredients: z.array(z.object({ title: text })).nullish() });
});

export const processMealIngredients = (
  ingredients: ServedMeal['ingredients'] = [],
  unitSystem: UnitSystems,
): IngredientRow[] =>
  ingredients.map(({ title, measurement = '' }) => {
    const text = writeOutFractions(measurement).trim();
    const count = findAmount(text);
    const unit = processUnit(text.slice(count.length).trim());
    return unit === 'oz' && unitSystem === UnitSystems.METRIC
      ? { label: title, count: ouncesToGrams(count), unit: 'g' }
      : { label: title, count: count || undefined, unit };
  });

/** "1½" becomes "1 1/2". */
const writeOutFractions = (text: string) =>
  text
    .replaceAll('⁄', '/')
    .replace(
      /(\d?)([¼-¾⅐-⅞])/g,
      (_, digit: string, sign: string) => (digit && `${digit} `) + clearFractions(sign),
    );

/** The same amount in other units has a line of its own: "cup" over "(240 ml/8 oz)". */
const processUnit = (unit: string) => unit.replace(/\s*(\([^(]*\/[^(]+\))$/, '\n$1');

/** A note begins at its asterisk and goes to the end of the line: "*Tip: Serve warm." */
const note = /\*([\p{L}\d_]+)\s*:(.*)$/u;
/** Not the "2." of "2.5 l of water". */
const stepNumber = /^\d+\.(?!\d)/;

export function processMealInstructions(text = ''): MealInstructions {
  const lines = text.split(/\r?\n/);
  const notes = lines.flatMap((line) => {
    const [, suffix = '', content = ''] = line.match(note) ?? [];
    return suffix ? [{ suffix: capitalise(suffix), content: startLarge(content.trim()) }] : [];
  });
  const items = lines
    .map((line) => line.replace(note, '').trim().replace(stepNumber, '').trim())
    .filter((step) => step !== '');
  const [first] = notes;
  if (!first) return { items };
  return {
    items,
    note: { suffix: first.suffix, content: notes.map(({ content }) => content).join('\n\n') },
  };
}

const startLarge = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
