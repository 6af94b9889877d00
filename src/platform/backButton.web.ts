import type { BackButton } from './backButton.types';

/*
 * The browser's own back and forward buttons. A browser reports such a press only when it has already changed the
 * address. But a handler may want to stay, or to open another screen in place of this one. So we first go back to the
 * address from before the press, and then ask the handlers. If none uses the press up, we repeat it, and only then does
 * the navigator hear of it.
 */
const handlers = new Set<() => boolean>();
const overScreens = new Set<() => boolean>();
let canOpenForward = (_address: string) => true;

/**
 * How many pages the next reported step went: -1 is one page back, which is also assumed in browsers that don't say.
 */
let step = -1;
/**
 * While a press is being undone: how many pages the history is away from the current screen's address, and how many
 * pages back the person has pressed.
 */
let away = 0;
let pressedBack = 0;
/** When the app itself opens a screen, the navigator moves the history with `go`. That step is no press of a person. */
let isNavigatorsStep = false;

const go = window.history.go.bind(window.history);
window.history.go = (distance) => {
  isNavigatorsStep = true;
  go(distance);
};

window.navigation?.addEventListener('currententrychange', ({ from }) => {
  step = (window.navigation.currentEntry?.index ?? 0) - from.index;
});

function handleStep(event: Event) {
  const taken = step;
  step = -1;
  if (isNavigatorsStep) {
    isNavigatorsStep = false;
    return;
  }
  if (away === 0 && isForNavigator(taken)) return;
  event.stopImmediatePropagation();
  const isTakenBack = taken * away < 0;
  away += taken;
  if (!isTakenBack) {
    pressedBack += Math.min(taken, 0);
    step = -taken;
    go(-taken);
  } else if (away === 0 && pressedBack < 0) askHandlers();
}

const isForNavigator = (taken: number) =>
  taken < 0
    ? handlers.size + overScreens.size === 0
    : canOpenForward(window.location.pathname + window.location.search);

function askHandlers() {
  const distance = pressedBack;
  pressedBack = 0;
  const isDealtWith = [...handlers, ...overScreens].reverse().some((handler) => handler());
  if (!isDealtWith) window.history.go(distance);
}

// Browsers call listeners in the order in which they were added. This one has to come before the navigator's own, which
// is added when the navigator is first drawn.
window.addEventListener('popstate', handleStep);

export const backButton: BackButton = {
  onPress(handler, isOverScreens = false) {
    const group = isOverScreens ? overScreens : handlers;
    const ownHandler = () => handler();
    group.add(ownHandler);
    return () => void group.delete(ownHandler);
  },
  limitForward(canOpen) {
    canOpenForward = canOpen;
  },
};
