import { GrowthBook, setPolyfills } from '@growthbook/growthbook-react';
import { config } from '@/config/config';
import { settings } from '@/config/settings';
import {
  defaultFeaturesValues,
  type FeatureValue,
  type FeatureValues,
  GrowthbookAttributes,
  GrowthbookFeatureKeys,
} from '@/constants/features';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { Analytics } from './Analytics';

type Attributes = { readonly [name in GrowthbookAttributes]?: unknown };

/** The maker's own people, by the end of their e-mail; empty: nobody. */
const { staffEmailEnding } = settings;

/** The service asks again only after its last question has ended, and a phone may let one wait for ever. */
const LONGEST_WAIT = 30_000;
setPolyfills({
  fetch(url: string, options?: RequestInit) {
    const end = new AbortController();
    setTimeout(() => end.abort(), LONGEST_WAIT);
    return fetch(url, { ...options, signal: end.signal });
  },
});

/**
 * The app's one link to the experiment service. Screens read a feature through `useFeatureToggle`, workflows and
 * selectors from the store, where every change is published.
 */
class GrowthbookWrapper {
  growthbook?: GrowthBook;
  private readonly listeners = new Set<() => void>();

  init() {
    this.growthbook = new GrowthBook({
      apiHost: config.GROWTHBOOK_URL,
      clientKey: config.GROWTHBOOK_CLIENT_KEY,
      trackingCallback: (experiment, result) => {
        if (this.growthbook?.ready) dispatch(actions.experiments.viewedExperiment(experiment, result));
      },
      // The service calls it whenever its answers may have changed.
      renderer: () => {
        for (const listener of this.listeners) listener();
        this.getFeatures();
      },
      // In a browser the service could otherwise change the page, run scripts in it or lead away from it.
      disableVisualExperiments: true,
      disableUrlRedirectExperiments: true,
    });
  }

  login(email: string | undefined, id: string) {
    dispatch(
      actions.experiments.addAttributes({
        [GrowthbookAttributes.USER_EMAIL]: email,
        [GrowthbookAttributes.USER_ID]: id,
        [GrowthbookAttributes.IS_ZEMI]: staffEmailEnding !== '' && !!email?.endsWith(staffEmailEnding),
        [GrowthbookAttributes.LOGGED_IN]: true,
      }),
    );
  }

  /** Leaves the service with what is still known after a sign-out: the phone, and nothing of the person. */
  logout(known: Attributes) {
    void this.growthbook?.setAttributes({ ...known, [GrowthbookAttributes.LOGGED_IN]: false });
  }

  add_attributes(attributes: Attributes) {
    void this.growthbook?.updateAttributes(attributes);
  }

  /** Without an answer of the service, the default holds. */
  getFeature(key: GrowthbookFeatureKeys): FeatureValue {
    const fallback = defaultFeaturesValues[key];
    return this.growthbook?.getFeatureValue<FeatureValue>(key, fallback) ?? fallback;
  }

  /** The value of every feature. Reading one also enters the person into its experiment. */
  getFeaturesMap(): FeatureValues {
    return Object.fromEntries(Object.values(GrowthbookFeatureKeys).map((key) => [key, this.getFeature(key)]));
  }

  /** Publishes the features, once the service has answered. */
  getFeatures() {
    if (!this.growthbook?.ready) return;
    const features = this.getFeaturesMap();
    dispatch(actions.experiments.trySetFeatures(features));
    Analytics.maybeSetUserExperiments(
      selectors.experiments.getAllTestsInBEFormat({ experiments: { features, attributes: {} } }),
    );
  }

  /** Until the app starts again, every feature then keeps the value that it has now. */
  overrideFeature(key: string, value: FeatureValue) {
    this.growthbook?.setForcedFeatures(new Map(Object.entries({ ...this.getFeaturesMap(), [key]: value })));
  }

  loadFeatures(skipCache = false) {
    return this.refreshFeatures(skipCache);
  }

  /** Never fails: without an answer everything stays as it is. */
  async refreshFeatures(skipCache = false) {
    const { growthbook } = this;
    if (!growthbook || !config.GROWTHBOOK_URL) return;
    try {
      const isFirstAnswer = !growthbook.ready;
      await growthbook.refreshFeatures({ skipCache });
      // In a browser the service then tells of changes by itself. Phones have no event streams: they ask on each return.
      if (isFirstAnswer && growthbook.ready && 'EventSource' in globalThis) {
        growthbook.initSync({ payload: growthbook.getPayload(), streaming: true });
      }
    } catch {}
    // Also when there was nothing new: the workflows may have started only after the last time.
    this.getFeatures();
  }

  /** Returns the end of listening. */
  readonly onChange = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
}

export const GrowthbookClient = new GrowthbookWrapper();
