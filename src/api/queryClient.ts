import { focusManager, MutationCache, onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import type { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { appState } from '@/platform/appState';
import { mayPassLater } from './mayPassLater';

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: ReportMeta;
    mutationMeta: ReportMeta;
  }
}

interface ReportMeta extends Record<string, unknown> {
  /** If true, an alert tells people that the request has failed. Otherwise they aren't told. */
  isReported?: boolean;
  /** The key of the "exceptions" text that says what has failed. Without it, the server's own words are shown. */
  fallback?: string;
  alertType?: TarvoAlertTypes;
}

const mostRetries = 3;
/** Milliseconds before the first retry. They are few, because somebody may be looking at an empty page. */
const firstPause = 250;

// The library holds retries back while it has no focus. That means the whole app here, not a screen: one that is
// covered for a moment still needs the answer to its first request.
focusManager.setEventListener((setFocused) =>
  appState.onChange((state) => {
    // "inactive" is only the moment between "active" and "background", so it changes nothing.
    if (state !== 'inactive') setFocused(state === 'active');
  }),
);
focusManager.setFocused(true);
// The library would hold requests back while there is no internet. Here they fail at once instead, so that the screen
// can say what it lacks.
onlineManager.setEventListener(() => undefined);

/** Keeps the server's answers that have no place in a slice, until the app ends or the person signs out. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: (failures, error) => failures < mostRetries && mayPassLater(error) && !hasRunOutOfTime(error),
      retryDelay: (failures) => Math.min(firstPause * 2 ** failures, 30_000),
    },
  },
  queryCache: new QueryCache({
    onError: (error, query) => {
      if (query.isActive()) report(error, query.meta);
    },
  }),
  mutationCache: new MutationCache({
    onError: (error, _variables, _context, mutation) => report(error, mutation.meta),
  }),
});

/** A request that was given up after its time limit isn't repeated: the person has waited long enough. */
const hasRunOutOfTime = ({ message }: Error) => message.startsWith('timeout');

function report(error: Error, meta: ReportMeta = {}) {
  if (meta.isReported) dispatch(actions.ui.handleError(error, meta.fallback, meta.alertType));
}
