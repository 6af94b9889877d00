/** Keeps the app awake behind a locked screen, where a phone needs to be told. */
export interface RunService {
  /** The notice stands there until the service is stopped. */
  start(notice: { title: string; body: string }): Promise<void>;
  stop(): Promise<void>;
}
