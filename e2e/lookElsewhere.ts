import type { Page } from '@playwright/test';

/** As if somebody looked at another tab of the browser for a moment. */
export async function lookElsewhere(page: Page) {
  for (const state of ['hidden', 'visible']) await page.evaluate(showPage, state);
}

/** Runs in the page, not in the test. Tells the page that it is hidden, or can be seen again. */
function showPage(state: string) {
  Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
}
