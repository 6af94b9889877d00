/** "inactive": on the way between the other two, or behind a panel of the system, such as a phone call's. */
export type AppState = 'active' | 'inactive' | 'background';

export type StopListening = () => void;

export interface AppStateWatch {
  current(): AppState;
  onChange(listener: (state: AppState) => void): StopListening;
  /** On Android the app can lose the focus, to the notification shade for one, while it stays active. */
  onWindowFocus(listener: (hasFocus: boolean) => void): StopListening;
}
