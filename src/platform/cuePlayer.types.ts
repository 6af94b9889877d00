/** Cues that are played one after the other. The runner's own music is quieter from the first to the last. */
export interface CueList {
  add(file: string): void;
  pause(): void;
  resume(): void;
  /** Ends the list for good: it can't be resumed. */
  stop(): void;
}

export interface CueReport {
  /** Which cue of the list is playing. */
  index: number;
  /** The last cue has ended. */
  isOver: boolean;
}

/** Plays the coach's cues from files on the phone, so that the voice works without internet. */
export interface CuePlayer {
  /** The names of the files that are on the phone. */
  readFiles(): Promise<string[]>;
  /**
   * Saves the whole file, or nothing. Returns false if the server doesn't have it, or stops sending in the middle.
   * Throws if there is no internet, or no room on the phone.
   */
  download(file: string, url: string): Promise<boolean>;
  /** Calls `report` several times a second while a cue plays. For a cue that can't be played it is never called. */
  play(files: readonly string[], report: (report: CueReport) => void): CueList;
}
