export interface Row {
  entry: string;
  number: number;
  text: string;
}

export interface Batch {
  put: Row[];
  /** Removes an entry's rows whose number is below `below` and, if `from` is given, at least `from`. */
  remove: { entry: string; from?: number; below: number }[];
}

/** The app's own files on the phone, as numbered rows of text under named entries. */
export interface Storage {
  /** The entry's rows by ascending number. */
  read(entry: string): Promise<Row[]>;
  /**
   * Writes the whole batch or nothing; removals come first. Fails with `StorageBegunAnew` if the database was
   * damaged or deleted, and has been replaced by a new one.
   */
  write(batch: Batch): Promise<void>;
  /** Deletes what is left of damaged files, and of removed rows. */
  forgetDamaged(): Promise<void>;
  /** Nothing can be written any more: in a browser, the app was opened once more in another tab. */
  isTakenOver(): boolean;
}
