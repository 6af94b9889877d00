type Listener<Event> = (event: Event) => void;

interface Subscription {
  remove(): void;
}

/**
 * The attribution service. Its links survive the way through the app store: somebody without the app installs it, and
 * then lands where the link led.
 */
export interface BranchModule {
  /** What the last clicked link carries. */
  getLatestReferringParams(): Promise<Readonly<Record<string, unknown>> | null>;
  addListener(
    event: 'onLink',
    listener: Listener<{ error?: unknown; params?: Record<string, unknown> }>,
  ): Subscription;
}

/** The marketing service. Each kind of event keeps its link in another field. */
export interface OptimoveLinksModule {
  addListener(
    event: 'onDeepLink' | 'onInAppDeepLink' | 'onPushOpened',
    listener: Listener<Readonly<Record<string, unknown>>>,
  ): Subscription;
}

export interface IncomingLinks {
  /** The link that opened the app, if one did. */
  getOpeningLink(): Promise<string | null>;
  /** Links that reach the running app. Returns the end of listening. */
  onLink(listener: Listener<string>): () => void;
  /** Each service is null where the build doesn't bring it. */
  branch: BranchModule | null;
  optimove: OptimoveLinksModule | null;
}
