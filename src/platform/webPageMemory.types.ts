export interface WebPageMemory {
  /** Forgets what pages of the web have left on the phone. Never fails. */
  clear(): void;
}

declare module 'react-native' {
  /** Left out of React Native's own types. */
  export const Networking: { clearCookies(onDone: (wereThereAny: boolean) => void): void };
}
