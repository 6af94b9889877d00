import type { RefObject } from 'react';
import type { Text } from 'react-native';

/**
 * Moves a screen reader to the text with this ref when `isWanted` becomes true. For a page whose content has changed:
 * the button that was pressed is gone, and the screen reader would fall silent.
 */
export type UseAttention = (isWanted: boolean) => RefObject<Text | null>;
