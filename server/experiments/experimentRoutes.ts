import { streamSSE } from 'hono/streaming';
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
 * Stands in for the experiment service. At first it has no features, so the app uses its own defaults. When a developer
 * sets one, the running apps are told at once.
 */
export const experimentRoutes: Topic = (app, context) => {
  const features = context.store.table<z.output<typeof definitionForm>>('features');
  const listeners = new Set<() => void>();
  const readAll = () => ({
    status: 200,
    features: Object.fromEntries(features.entries()),
    dateUpdated: context.now().toISOString(),
  });
  const tellAll = () => {
    for (const tell of listeners) tell();
  };

  app.get('/api/features/:clientKey', (c) => {
    c.header('X-SSE-Support', 'enabled');
    return c.json(readAll());
  });

  app.get('/sub/:clientKey', (c) =>
    streamSSE(c, async (stream) => {
      const tell = () => void stream.writeSSE({ event: 'features', data: JSON.stringify(readAll()) });
      listeners.add(tell);
      const ended = new AbortController();
      await new Promise<void>((resolve) => {
        stream.onAbort(resolve);
        context.closed.addEventListener('abort', () => resolve(), { signal: ended.signal });
      });
      ended.abort();
      listeners.delete(tell);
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
    tellAll();
    return c.json({ success: true });
  });

  app.delete('/dev/features/:key', (c) => {
    features.delete(c.req.param('key'));
    tellAll();
    return c.json({ success: true });
  });
};
