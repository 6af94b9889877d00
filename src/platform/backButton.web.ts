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
 * The page whose screen is shown. Each page of the history has a number in its own state, so a step tells where it has
 * led to.
 */
let shown = { page: 0, address: window.location.href };
/** How far back the person has pressed, while that is being undone. Otherwise, the page that is shown. */
let wanted = 0;
let secondTry: ReturnType<typeof setTimeout> | undefined;
/** When the app itself opens a screen, the navigator moves the history with `go`. That step is no press of a person. */
let isNavigatorsStep = false;

const go = window.history.go.bind(window.history);
const pushState = window.history.pushState.bind(window.history);
const replaceState = window.history.replaceState.bind(window.history);

window.history.go = (distance) => {
  isNavigatorsStep = true;
  go(distance);
};
window.history.pushState = (state, title, address) => {
  const page = findPage() + 1;
  pushState({ ...state, page }, title, address);
  show(page);
};
window.history.replaceState = (state, title, address) => {
  const page = findPage();
  replaceState({ ...state, page }, title, address);
  if (page === shown.page) show(page);
};

function show(page: number) {
  shown = { page, address: window.location.href };
  wanted = page;
}

/** The number of the page that the browser is on. Gives it one if it has none. */
function findPage(): number {
  const { state } = window.history;
  if (state?.page !== undefined) return state.page;
  // Somebody has changed the end of the address ("#…"), which opens a further page, unless it is the same end again.
  const page = shown.page + (window.location.href === shown.address ? 0 : 1);
  replaceState({ ...state, page }, '');
  return page;
}

function handleStep(event: Event) {
  const page = findPage();
  const isForNavigator = isNavigatorsStep || (page !== shown.page && canLeadTo(page));
  isNavigatorsStep = false;
  if (isForNavigator) return show(page);
  event.stopImmediatePropagation();
  wanted = Math.min(wanted, page);
  if (page === shown.page) return askHandlers();
  returnToShown();
  // Another press can swallow that step without a word.
  clearTimeout(secondTry);
  secondTry = setTimeout(returnToShown, 500);
}

function returnToShown() {
  const distance = shown.page - findPage();
  // A distance of 0 would load the page again.
  if (distance !== 0) go(distance);
}

const canLeadTo = (page: number) =>
  page < shown.page
    ? handlers.size + overScreens.size === 0
    : canOpenForward(window.location.pathname + window.location.search);

function askHandlers() {
  const distance = wanted - shown.page;
  // Somebody has pressed "forward", where it leads nowhere.
  if (distance === 0) return;
  wanted = shown.page;
  const isDealtWith = [...handlers, ...overScreens].reverse().some((handler) => handler());
  if (!isDealtWith) window.history.go(distance);
}

show(findPage());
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
