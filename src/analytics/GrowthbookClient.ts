import { GrowthBook, setPolyfills } from '@growthbook/growthbook';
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

/** People whose e-mail ends like this belong to the maker of the app. If it is empty, nobody does. */
const { staffEmailEnding } = settings;

/**
 * Milliseconds after which a request is given up. The experiment service only sends its next request when the last one
 * has ended, and on a phone, a request may never end.
 */
const longestWait = 30_000;
setPolyfills({
  fetch(url: string, options?: RequestInit) {
    const end = new AbortController();
    setTimeout(() => end.abort(), longestWait);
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
      // The service calls this whenever its answers may have changed.
      renderer: () => {
        for (const listener of this.listeners) listener();
        this.getFeatures();
      },
      // In a browser, the service would otherwise keep a connection open. The app asks at each return instead.
      backgroundSync: false,
      // Otherwise, in a browser, an experiment could change the page, run scripts in it, or lead to another page.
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

  /** Makes the service forget who has signed out. `known` is what it may still know: facts about the phone. */
  logout(known: Attributes) {
    void this.growthbook?.setAttributes({ ...known, [GrowthbookAttributes.LOGGED_IN]: false });
  }

  add_attributes(attributes: Attributes) {
    void this.growthbook?.updateAttributes(attributes);
  }

  /** The value of a feature, or its default as long as the service hasn't answered. */
  getFeature(key: GrowthbookFeatureKeys): FeatureValue {
    const fallback = defaultFeaturesValues[key];
    return this.growthbook?.getFeatureValue<FeatureValue>(key, fallback) ?? fallback;
  }

  /** The value of every feature. Reading one also enters the person into its experiment. */
  getFeaturesMap(): FeatureValues {
    return Object.fromEntries(Object.values(GrowthbookFeatureKeys).map((key) => [key, this.getFeature(key)]));
  }

  /** Passes the features on to the store and to the analytics, if the service has answered. */
  getFeatures() {
    if (!this.growthbook?.ready) return;
    const features = this.getFeaturesMap();
    dispatch(actions.experiments.trySetFeatures(features));
    Analytics.maybeSetUserExperiments(
      selectors.experiments.getAllTestsInBEFormat({ experiments: { features, attributes: {} } }),
    );
  }

  /**
   * Sets a feature to this value. Until the app starts again, all other features keep the values that they have now.
   */
  overrideFeature(key: string, value: FeatureValue) {
    this.growthbook?.setForcedFeatures(new Map(Object.entries({ ...this.getFeaturesMap(), [key]: value })));
  }

  loadFeatures(skipCache = false) {
    return this.refreshFeatures(skipCache);
  }

  /** Asks the service for the features. Never fails: without an answer everything stays as it is. */
  async refreshFeatures(skipCache = false) {
    const { growthbook } = this;
    if (!growthbook || !config.GROWTHBOOK_URL) return;
    try {
      await growthbook.refreshFeatures({ skipCache });
    } catch {}
    // Also if nothing is new: the workflows that store the features may not have been running the last time.
    this.getFeatures();
  }

  /** Returns a function that ends the listening. */
  readonly onChange = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
}

export const GrowthbookClient = new GrowthbookWrapper();
