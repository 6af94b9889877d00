import { expect, type Page, test } from '@playwright/test';

test('notifications are shown, removed, and cancelled before they come', async ({ context, page }) => {
  await context.grantPermissions(['notifications']);
  await page.clock.install();
  await page.addInitScript(recordNotices);
  await page.goto('/#/notices');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await press('Show');
  await expect.poll(() => read(page)).toEqual(['show Brisk walk is complete']);
  await press('Take away');
  await expect.poll(() => read(page)).toContain('close Brisk walk is complete');

  await press('Schedule');
  await press('Cancel the first');
  await page.clock.fastForward('01:00');
  await expect.poll(() => read(page)).toContain('show Exercise 1001 is complete');
  await press('Cancel everything');
  await expect.poll(() => read(page)).toContain('close Exercise 1001 is complete');
  expect(await read(page)).toHaveLength(4);
});

const read = (page: Page) => page.evaluate<string[]>('notices');

/** Runs in the page, not in the test. Notes which notifications the browser says that it has shown or closed. */
function recordNotices() {
  const notices: string[] = [];
  const Original = window.Notification;
  class Recorded extends Original {
    constructor(title: string, options?: NotificationOptions) {
      super(title, options);
      for (const event of ['show', 'close']) {
        this.addEventListener(event, () => notices.push(`${event} ${title}`));
      }
    }
  }
  Object.assign(window, { notices, Notification: Recorded });
}
