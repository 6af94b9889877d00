import type { KeyboardEvent } from 'react';

/**
 * Lets the space bar press check boxes, switches and tabs in a browser. By itself, react-native-web does so only for
 * buttons.
 */
export const spaceKey: object = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
};
