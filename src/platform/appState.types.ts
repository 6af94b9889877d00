/** "inactive" is the moment between the other two, and the app lying under a panel of the system. */
export type AppState = 'active' | 'inactive' | 'background';

export type StopListening = () => void;

export interface AppStateWatch {
  current(): AppState;
  onChange(listener: (state: AppState) => void): StopListening;
  /** On Android the app can lose the focus, to the notification shade for one, while it stays active. */
  onWindowFocus(listener: (hasFocus: boolean) => void): StopListening;
}
