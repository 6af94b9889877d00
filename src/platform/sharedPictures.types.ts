export interface SharedPictures {
  /** Removes the pictures that people have shared, which can show where they ran. Never fails. */
  clear(): Promise<void>;
}
