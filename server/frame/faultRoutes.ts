import type { Topic } from './context';
import { faultForm } from './faults';
import { readBody } from './readInput';

/** Here, developers and tests say which requests are to fail, or to be slow, from now on. */
export const faultRoutes: Topic = (app, { faults }) => {
  app.post('/dev/faults', async (c) => {
    faults.add(await readBody(c, faultForm));
    return c.json({ success: true });
  });
  app.delete('/dev/faults', (c) => {
    faults.clear();
    return c.json({ success: true });
  });
};
