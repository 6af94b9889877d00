export interface Row {
  entry: string;
  number: number;
  text: string;
}

export interface Batch {
  put: Row[];
  /** Removes an entry's rows from one number, or from its first, to below another. */
  remove: { entry: string; from?: number; below: number }[];
}

/** The app's own files on the phone, as numbered rows of text under named entries. */
export interface Storage {
  /** The entry's rows by ascending number. */
  read(entry: string): Promise<Row[]>;
  /** Lands as a whole or not at all; removals come first. Fails with `StorageBegunAnew` when its file was damaged. */
  write(batch: Batch): Promise<void>;
  /** Deletes what is left of damaged files. */
  forgetDamaged(): Promise<void>;
  /** Nothing can be written any more: in a browser, the app was opened once more in another tab. */
  isTakenOver(): boolean;
}
