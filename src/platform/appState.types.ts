/** "inactive": on the way between the other two, or behind a panel of the system, such as a phone call's. */
export type AppState = 'active' | 'inactive' | 'background';

export type StopListening = () => void;

export interface AppStateWatch {
  current(): AppState;
  onChange(listener: (state: AppState) => void): StopListening;
  /**
   * An Android app can lose the focus while it stays active, for example when the notification shade is pulled over it.
   */
  onWindowFocus(listener: (hasFocus: boolean) => void): StopListening;
}
