import type { BackButton } from '../../src/platform/backButton.types';

const handlers = new Set<() => boolean>();

/** Returns whether a handler dealt with the press; otherwise the phone would go back. */
export const pressBackButton = () => [...handlers].reverse().some((handler) => handler());

export const backButton: BackButton = {
  onPress(handler) {
    const ownHandler = () => handler();
    handlers.add(ownHandler);
    return () => void handlers.delete(ownHandler);
  },
  limitForward: () => {},
};
