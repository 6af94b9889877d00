import { randomUUID } from 'expo-crypto';

/** An id that nothing else has. */
export const createRandomId = (): string => randomUUID();
