import type { BackButton } from './backButton.types';

/*
 * The browser's own buttons. A browser reports a step through its history when it is already taken, and a handler
 * may itself go to another screen, whose address has to take the present one's place. So a press is taken back
 * first, then the handlers are asked, and what none of them deals with is done again for the navigator. It hears
 * of nothing before that.
 */
const handlers = new Set<() => boolean>();
let canOpenForward = (_address: string) => true;

/** How far the next step reported went. A browser that doesn't tell is taken to go one page back. */
let step = -1;
/** How far the history is from the screen's own place while presses are taken back, and how far back they went. */
let away = 0;
let pressedBack = 0;
/** The navigator brings the history after its screens by `go`: that is nobody's press. */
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
  taken < 0 ? handlers.size === 0 : canOpenForward(window.location.pathname + window.location.search);

function askHandlers() {
  const distance = pressedBack;
  pressedBack = 0;
  const isDealtWith = [...handlers].reverse().some((handler) => handler());
  if (!isDealtWith) window.history.go(distance);
}

// Listeners are called in their order: this one is here before the navigator is drawn and adds its own.
window.addEventListener('popstate', handleStep);

export const backButton: BackButton = {
  onPress(handler) {
    const ownHandler = () => handler();
    handlers.add(ownHandler);
    return () => void handlers.delete(ownHandler);
  },
  limitForward(canOpen) {
    canOpenForward = canOpen;
  },
};
