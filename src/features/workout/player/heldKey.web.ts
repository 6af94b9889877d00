import type { KeyboardEvent } from 'react';

/** Holding Enter or the space bar is a long press, too: react-native-web knows it for fingers and mice alone. */
export const heldKey = (onHold: () => void): object => {
  let isHeld = false;
  return {
    onKeyDown: ({ key, repeat }: KeyboardEvent) => {
      if (key !== 'Enter' && key !== ' ') return;
      if (repeat && !isHeld) onHold();
      isHeld = repeat;
    },
  };
};
