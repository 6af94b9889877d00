import type { RefObject } from 'react';
import type { Text } from 'react-native';

/**
 * Leads people who don't see the screen to the text that holds the ref, once it is wanted there: what they pressed
 * last is out of sight by then, and says no more.
 */
export type UseAttention = (isWanted: boolean) => RefObject<Text | null>;
