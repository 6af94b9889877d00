/** Events and properties of a person, as the Firebase module takes them. */
export interface FirebaseModule {
  logEvent(name: string, parameters: Readonly<Record<string, unknown>>): Promise<unknown>;
  setUserId(id: string | null): Promise<unknown>;
  setUserProperty(name: string, value: unknown): Promise<unknown>;
}

export interface OptimoveModule {
  reportEvent(name: string, parameters: Readonly<Record<string, unknown>>): unknown;
  reportScreenVisit(current: string, previous?: string): unknown;
  registerUser(id: string, email: string): unknown;
  signOutUser(): unknown;
}

export interface SingularModule {
  start(settings: {
    apiKey: string;
    secret: string;
    facebookAppId: string;
    skAdNetworkEnabled: boolean;
  }): unknown;
  setCustomUserId(id: string): unknown;
  unsetCustomUserId(): unknown;
  /** A link of the service has opened the app. */
  addListener(event: 'onLink', listener: (parameters: Record<string, unknown>) => void): unknown;
}

/** Each is null where the build doesn't bring it. */
export interface AnalyticsModules {
  firebase: FirebaseModule | null;
  optimove: OptimoveModule | null;
  singular: SingularModule | null;
}
