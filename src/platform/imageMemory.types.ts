export interface ImageMemory {
  /** Lets go of the pictures that were decoded; they are read again when they are shown again. Never fails. */
  clear(): Promise<void>;
}
