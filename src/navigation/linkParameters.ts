import { validators } from '@zuroruride/ru-duzav';
import { z } from 'zod';
import { ArticleSources } from '@/constants/knowledge';
import { MealTypes } from '@/constants/nutrition';
import { TrainingPlanGroup } from '@/constants/user';
import { Routes } from './routes';

const id = z.string().regex(/^[\w-]{1,64}$/);
const number = z
  .string()
  .regex(/^\d{1,15}$/)
  .transform(Number);
const flag = z.enum(['true', 'false']).transform((value) => value === 'true');

/** The parameters that a screen takes from a link. All other screens take none. */
export const linkParameters: { readonly [name: string]: z.ZodObject | undefined } = {
  [Routes.ArticleCategory]: z.object({ categoryId: number.optional() }),
  [Routes.Article]: z.object({ articleId: number, source: z.enum(ArticleSources).optional() }),
  [Routes.WeightLog]: z.object({ day: z.iso.date().optional() }),
  [Routes.Meal]: z.object({ mealId: id.optional() }),
  [Routes.ChangeMeal]: z.object({ mealId: id.optional(), type: z.enum(MealTypes).optional() }),
  [Routes.PlanSelectionDescription]: z.object({
    trainingPlanGroup: z.enum(TrainingPlanGroup).optional(),
  }),
  [Routes.OTP]: z.object({
    email: z.string().max(254).regex(validators.emailPattern).optional(),
    isRegistering: flag.optional(),
  }),
};
