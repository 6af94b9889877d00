import type { BackButton } from './backButton.types';

/*
 * The browser's own back button. A browser reports a step through its history when it is already taken, so a
 * press that a handler deals with is stepped back, and the navigator never hears of either step.
 */
const handlers = new Set<() => boolean>();
/** How far the latest step went. A browser that doesn't tell is taken to go one page back. */
let lastStep = -1;
let isSteppingBack = false;
/** The navigator brings the history after its screens by `go`: that is nobody's press. */
let isNavigatorsStep = false;

const go = window.history.go.bind(window.history);
window.history.go = (distance) => {
  isNavigatorsStep = true;
  go(distance);
};

window.navigation?.addEventListener('currententrychange', ({ navigationType, from }) => {
  if (navigationType === 'traverse') lastStep = (window.navigation.currentEntry?.index ?? 0) - from.index;
});

function handleStep(event: Event) {
  if (isNavigatorsStep) {
    isNavigatorsStep = false;
    return;
  }
  const isOwnStep = isSteppingBack;
  isSteppingBack = false;
  const isDealtWith = !isOwnStep && lastStep < 0 && [...handlers].reverse().some((handler) => handler());
  if (isOwnStep || isDealtWith) event.stopImmediatePropagation();
  if (isDealtWith) {
    isSteppingBack = true;
    go(-lastStep);
  }
}

// Listeners are called in their order: this one is here before the navigator is drawn and adds its own.
window.addEventListener('popstate', handleStep);

export const backButton: BackButton = {
  onPress(handler) {
    const ownHandler = () => handler();
    handlers.add(ownHandler);
    return () => void handlers.delete(ownHandler);
  },
};
