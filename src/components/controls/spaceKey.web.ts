import type { KeyboardEvent } from 'react';

/** The space bar presses check boxes, switches and tabs in a browser; react-native-web knows it for buttons alone. */
export const spaceKey: object = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
};
