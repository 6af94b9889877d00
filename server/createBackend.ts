import { createServer, type Server } from 'node:http';
import { getRequestListener, type HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import { routePath } from 'hono/route';
import { assetRoutes } from './assets/assetRoutes';
import { coachRoutes } from './coach/coachRoutes';
import { experimentRoutes } from './experiments/experimentRoutes';
import { allowLocalApps, allowThisMachineOnly } from './frame/allowLocalApps';
import type { BackendContext, Topic } from './frame/context';
import { faultRoutes } from './frame/faultRoutes';
import { createFaults, meetFaults } from './frame/faults';
import { openStore } from './frame/openStore';
import { Refusal } from './frame/Refusal';
import { historyRoutes } from './history/historyRoutes';
import { weightRoutes } from './history/weightRoutes';
import { identityRoutes } from './identity/identityRoutes';
import { articleRoutes } from './knowledge/articleRoutes';
import { elevationRoutes } from './map/elevationRoutes';
import { mapRoutes } from './map/mapRoutes';
import { nutritionRoutes } from './nutrition/nutritionRoutes';
import { onboardingRoutes } from './onboarding/onboardingRoutes';
import { planRoutes } from './plan/planRoutes';
import { sessionRoutes } from './session/sessionRoutes';
import { settingsRoutes } from './settings/settingsRoutes';
import { streakRoutes } from './streaks/streakRoutes';
import { workoutRoutes } from './workout/workoutRoutes';

export interface BackendOptions {
  /** The file in which everything is kept. Without one it stays in memory, as in tests. */
  dataFile?: string;
  log?: (line: string) => void;
  now?: () => Date;
  testCode?: string;
}

/** Each topic adds its own routes; add yours here. */
const topics: Topic[] = [
  faultRoutes,
  sessionRoutes,
  onboardingRoutes,
  settingsRoutes,
  weightRoutes,
  planRoutes,
  workoutRoutes,
  historyRoutes,
  streakRoutes,
  nutritionRoutes,
  articleRoutes,
  coachRoutes,
  identityRoutes,
  experimentRoutes,
  assetRoutes,
  mapRoutes,
  elevationRoutes,
];

/** In bytes. A run of four hours has a point a second, which makes about 3 MB. */
const largestBody = 16 * 1024 * 1024;

export function createBackend({
  dataFile,
  log = () => {},
  now = () => new Date(),
  testCode,
}: BackendOptions = {}) {
  const closing = new AbortController();
  const attachments: Parameters<BackendContext['onListen']>[0][] = [];
  const context: BackendContext = {
    store: openStore(dataFile, log),
    now,
    log,
    faults: createFaults(),
    testCode,
    onListen: (attach) => attachments.push(attach),
  };

  const app = new Hono<{ Bindings: HttpBindings }>();
  app.use(allowLocalApps());
  app.use(meetFaults(context.faults, closing.signal));
  app.use(async (c, next) => {
    if (Number(c.req.header('content-length')) > largestBody) throw new Refusal(413, 'The body is too large');
    if (c.req.header('transfer-encoding')) throw new Refusal(411, 'The length of the body is missing');
    await next();
    await context.store.saved();
  });
  app.use('/dev/*', allowThisMachineOnly());
  for (const topic of topics) topic(app, context);
  app.notFound((c) => c.json({ success: false, error_message: 'There is nothing here' }, 404));
  app.onError((error, c) => {
    if (error instanceof Refusal) {
      return c.json({ success: false, error_message: error.message }, error.status);
    }
    // Logs the route alone: the address and the body can hold tokens and codes.
    log(`${c.req.method} ${routePath(c, -1)} failed: ${error.stack ?? error.message}`);
    return c.json({ success: false, error_message: 'The local backend failed; its log says why' }, 500);
  });

  let server: Server | undefined;
  const endings: (() => void)[] = [];

  return {
    app,
    context,

    /** With port 0, any free port is used. Resolves to the address, without a slash at its end. */
    listen: async (port = 0, host = '127.0.0.1') => {
      // Otherwise this would replace the global `Request` and `Response`. In tests, the app runs in the same process,
      // and would get them, too.
      const listener = getRequestListener(app.fetch, {
        overrideGlobalObjects: false,
        errorHandler: refuseAddress,
      });
      const started = createServer(listener);
      await new Promise<void>((resolve, reject) => {
        started.once('error', reject);
        started.listen(port, host, resolve);
      });
      server = started;
      for (const attach of attachments) endings.push(attach(started) ?? (() => {}));
      const address = started.address();
      const takenPort = typeof address === 'object' && address ? address.port : port;
      return `http://${host === '0.0.0.0' ? 'localhost' : host}:${takenPort}`;
    },

    close: async () => {
      closing.abort();
      for (const end of endings) end();
      const running = server;
      if (running) {
        await new Promise((resolve) => {
          running.close(resolve);
          running.closeAllConnections();
        });
      }
      await context.store.saved();
    },
  };
}

export type Backend = ReturnType<typeof createBackend>;

/** Answers requests whose address or host name is malformed. They don't reach any route. */
function refuseAddress() {
  return Response.json({ success: false, error_message: 'The address is malformed' }, { status: 400 });
}
