import type {
  BranchModule,
  IncomingLinks,
  OptimoveLinksModule,
} from '../../src/platform/incomingLinks.types';

type Listener = (event: never) => void;

/** A service of the phone whose events a test sends. */
function createSource<Module>(rest: Omit<Module, 'addListener'>) {
  const listeners = new Map<string, Listener>();
  return {
    ...rest,
    addListener(event: string, listener: Listener) {
      listeners.set(event, listener);
      return { remove: () => void listeners.delete(event) };
    },
    send: (event: string, content: unknown) => listeners.get(event)?.(content as never),
  };
}

const listeners = new Set<(link: string) => void>();

let clicked: Awaited<ReturnType<BranchModule['getLatestReferringParams']>> = null;

export const phoneIncomingLinks = {
  openingLink: null as string | null,
  /** What the attribution service knows of the last click. */
  setClicked(parameters: typeof clicked) {
    clicked = parameters;
  },
  branch: createSource<BranchModule>({ getLatestReferringParams: async () => clicked }),
  optimove: createSource<OptimoveLinksModule>({}),
  open(link: string) {
    for (const listener of [...listeners]) listener(link);
  },
};

export const incomingLinks: IncomingLinks = {
  getOpeningLink: async () => phoneIncomingLinks.openingLink,
  onLink(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  branch: phoneIncomingLinks.branch,
  optimove: phoneIncomingLinks.optimove,
};
