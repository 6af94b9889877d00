import { z } from 'zod';
import type { Topic } from '../frame/context';
import { readBody } from '../frame/readInput';

/**
 * How many arrays and objects may lie inside each other. Some thousands would overflow the stack of whoever reads or
 * writes the feature.
 */
const deepest = 50;

const isShallow = (value: unknown, levels = deepest): boolean =>
  typeof value !== 'object' ||
  value === null ||
  (levels > 0 && Object.values(value).every((part) => isShallow(part, levels - 1)));

const jsonForm = z
  .unknown()
  .refine((value) => isShallow(value), 'Nested too deep')
  .pipe(z.json());

/** A feature as the experiment service's own client reads it: a value for all, and rules for experiments. */
const definitionForm = z.object({
  defaultValue: jsonForm,
  rules: z.array(z.record(z.string(), jsonForm)).optional(),
});

/**
 * Stands in for the experiment service. At first it has no features, so the app uses its own defaults. What a
 * developer sets reaches a running app when somebody comes back to it.
 */
export const experimentRoutes: Topic = (app, context) => {
  const features = context.store.table<z.output<typeof definitionForm>>('features');
  app.get('/api/features/:clientKey', (c) =>
    c.json({
      status: 200,
      features: Object.fromEntries(features.entries()),
      dateUpdated: context.now().toISOString(),
    }),
  );

  app.post('/api/experiments/:key/view', async (c) => {
    const view = await readBody(
      c,
      z.object({
        variation_id: z.union([z.string(), z.int()]),
        timestamp: z.union([z.string(), z.number()]),
        platform: z.string(),
        user_id: z.string().optional(),
        anonymous_id: z.string().optional(),
      }),
    );
    context.log(
      `Experiment ${JSON.stringify(c.req.param('key'))}: variation ${JSON.stringify(view.variation_id)} was shown`,
    );
    return c.json({ success: true });
  });

  app.put('/dev/features/:key', async (c) => {
    features.set(c.req.param('key'), await readBody(c, definitionForm));
    return c.json({ success: true });
  });

  app.delete('/dev/features/:key', (c) => {
    features.delete(c.req.param('key'));
    return c.json({ success: true });
  });
};
