import type { WatchLink, WatchReports } from '../../src/platform/watchLink.types';

type Listener = (report: never) => void;

const listeners = new Map<keyof WatchReports, Set<Listener>>();

export const phoneWatch = {
  isPaired: false,
  isInstalled: false,
  isReachable: false,
  /** Every context that was sent to the watch, as an object instead of a text. */
  contexts: [] as unknown[],
  /** The texts of received files, by their paths on the phone. */
  files: {} as Record<string, string>,
  isBroken: false,

  report<Name extends keyof WatchReports>(name: Name, report: WatchReports[Name]) {
    for (const listener of [...(listeners.get(name) ?? [])]) listener(report as never);
  },

  /** For tests that kill the app: nobody listens any more. */
  stopListening: () => listeners.clear(),

  reset() {
    phoneWatch.stopListening();
    Object.assign(phoneWatch, {
      isPaired: false,
      isInstalled: false,
      isReachable: false,
      contexts: [],
      files: {},
      isBroken: false,
    });
  },
};

async function answer<Answer>(value: Answer) {
  if (phoneWatch.isBroken) throw new Error('The watch does not answer');
  return value;
}

export const watchLink: WatchLink | null = {
  isPaired: () => answer(phoneWatch.isPaired),
  isInstalled: () => answer(phoneWatch.isInstalled),
  isReachable: () => answer(phoneWatch.isReachable),
  setApplicationContext: ({ payload }) => answer(phoneWatch.contexts.push(JSON.parse(payload))),
  onReport(name, listener) {
    const those = listeners.get(name) ?? new Set();
    listeners.set(name, those.add(listener));
    return () => void those.delete(listener);
  },
  async readFile(url) {
    const text = phoneWatch.files[url];
    if (text === undefined) throw new Error('There is no such file');
    return text;
  },
};
