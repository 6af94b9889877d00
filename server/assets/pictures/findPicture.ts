import { type IngredientKey, type RecipeKey, recipes } from '../../nutrition/recipes';
import { drawDish } from './drawDish';
import { drawExercise } from './exercises';
import { foods } from './foods';
import { type Subject, subjects } from './subjects';
import { box, frame } from './svg';
import { workouts } from './workouts';

/** The SVG for an address like "meals/yogurt_oats.webp". Undefined if there is no such picture. */
export function findPicture(address: string): string | undefined {
  const [, folder = '', name = ''] = /^(.+)\/([^/]+)\.webp$/.exec(address) ?? [];
  return Object.hasOwn(folders, folder) ? folders[folder]?.(name) : undefined;
}

const folders: Readonly<Record<string, (name: string) => string | undefined>> = {
  meals: (name) => (isRecipe(name) ? drawDish(name) : undefined),
  ingredients: (name) =>
    isIngredient(name) ? frame(100, 100, box(0, 0, 100, 100, '#DFEAE2'), foods[name].whole) : undefined,
  exercises: (name) => {
    const exercise = drawExercise(name);
    return exercise && drawScene(exercise);
  },
  articles: (name) => (isSubject(name) ? drawScene(subjects[name]) : undefined),
  'mobile/workouts': (file) => {
    const [, name = '', treadmill] = /^(\w+?)(_treadmill)?_1000$/.exec(file) ?? [];
    const workout = Object.hasOwn(workouts, name) ? workouts[name] : undefined;
    return workout && drawScene(treadmill ? workout.indoors : workout.outdoors);
  },
};

const drawScene = (scene: string) => frame(1000, 640, scene);

const isRecipe = (name: string): name is RecipeKey => Object.hasOwn(recipes, name);
const isIngredient = (name: string): name is IngredientKey => Object.hasOwn(foods, name);
const isSubject = (name: string): name is Subject => Object.hasOwn(subjects, name);
