/** Keeps the app awake behind a locked screen, on phones that would otherwise stop it. */
export interface RunService {
  /** The notice is shown among the phone's notifications until the service is stopped. */
  start(notice: { title: string; body: string }): Promise<void>;
  stop(): Promise<void>;
}
