import type { BackButton } from '../../src/platform/backButton.types';

const handlers = new Set<() => boolean>();
const overScreens = new Set<() => boolean>();

/** Returns whether a handler dealt with the press; otherwise the phone would go back. */
export const pressBackButton = () => [...handlers, ...overScreens].reverse().some((handler) => handler());

export const backButton: BackButton = {
  onPress(handler, isOverScreens = false) {
    const group = isOverScreens ? overScreens : handlers;
    const ownHandler = () => handler();
    group.add(ownHandler);
    return () => void group.delete(ownHandler);
  },
  limitForward: () => {},
};
