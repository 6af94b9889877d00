import { expect, type Page } from '@playwright/test';

export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();

/** Checks that the screen with this title is in front. */
export const expectScreen = (page: Page, title: string) =>
  expect(page.getByRole('heading', { name: title, level: 1 })).toBeInViewport();

/**
 * Waits until the same button can be pressed again. A press that comes sooner is taken for the second half of a double
 * press, and ignored.
 */
export const rest = (page: Page) => page.waitForTimeout(500);

/** For a loop that waits for something: after too many rounds, it ends the test and says what is on the screen. */
export async function limitRounds(page: Page, round: number, limit = 500) {
  if (round < limit) return;
  throw new Error(`Stuck after ${limit} rounds:\n${await page.locator('body').ariaSnapshot()}`);
}

/** Presses a button that begins an e-mail to this address. No mail program starts. */
export async function beginEmail(page: Page, name: string, address: string) {
  await page.evaluate(() =>
    navigation.addEventListener('navigate', (event) => {
      const { url } = event.destination;
      if (!url.startsWith('mailto:')) return;
      event.preventDefault();
      Object.assign(window, { email: url });
    }),
  );
  await press(page, name);
  await expect.poll(() => page.evaluate('window.email')).toContain(address);
}
