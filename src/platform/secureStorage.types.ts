/** The phone's own safe for secrets. */
export interface SecureStorage {
  read(key: string): Promise<string | null>;
  write(key: string, text: string): Promise<void>;
}
