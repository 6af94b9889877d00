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
  /** People are told when the work has failed. Without it nobody hears of it. */
  isReported?: boolean;
  /** The key among the "exceptions" texts that names the work; without one the server's own words are shown. */
  fallback?: string;
  alertType?: TarvoAlertTypes;
}

const mostRetries = 3;
/** Milliseconds before the first one. Somebody may be waiting in front of an empty page. */
const firstPause = 250;

// The app alone: a screen that is covered for a moment still needs the answer to its first request.
focusManager.setEventListener((setFocused) =>
  appState.onChange((state) => {
    // On its way to either side the app is "inactive" for a moment.
    if (state !== 'inactive') setFocused(state === 'active');
  }),
);
focusManager.setFocused(true);
// A request without internet fails, and says so, instead of waiting for it.
onlineManager.setEventListener(() => undefined);

/** What the server knows and no slice keeps, for as long as the app runs. Signing out empties it. */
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

/** Then the person has waited long enough. */
const hasRunOutOfTime = ({ message }: Error) => message.startsWith('timeout');

function report(error: Error, meta: ReportMeta = {}) {
  if (meta.isReported) dispatch(actions.ui.handleError(error, meta.fallback, meta.alertType));
}
