/** Cues that are heard one after the other. The runner's own music is quieter from the first to the last. */
export interface CueList {
  add(file: string): void;
  pause(): void;
  resume(): void;
  /** Nothing more is heard of it. */
  stop(): void;
}

export interface CueReport {
  /** The place of the cue that is heard. */
  index: number;
  /** The list has come to its end. */
  isOver: boolean;
}

/** The coach's voice: files on the phone, so that it speaks where there is no internet. */
export interface CuePlayer {
  /** The names of those that are there. */
  readFiles(): Promise<string[]>;
  /**
   * Whole or not at all. False when the server has no such sound, or stops in the middle of it. Without internet or
   * room for it, it fails.
   */
  download(file: string, url: string): Promise<boolean>;
  /** Reports several times a second while something is heard. A cue that can't be heard reports nothing. */
  play(files: readonly string[], report: (report: CueReport) => void): CueList;
}
