import { expect, type Page, test } from '@playwright/test';
import { press } from './press';

test.beforeEach(async ({ context, page }) => {
  await context.grantPermissions(['notifications']);
  await page.clock.install();
  await page.addInitScript(recordNotices);
  await page.goto('/#/notices');
});

test('a notification is shown until it is taken away', async ({ page }) => {
  await press(page, 'Show');
  await expect.poll(() => read(page)).toEqual(['show Brisk walk is complete']);
  await press(page, 'Take away');
  await expect.poll(() => read(page)).toContain('close Brisk walk is complete');
});

test('a scheduled notification comes at its time, unless it was cancelled', async ({ page }) => {
  await press(page, 'Schedule');
  await press(page, 'Cancel the first');
  await page.clock.fastForward('01:00');
  await expect.poll(() => read(page)).toEqual(['show Exercise 1001 is complete']);
  await press(page, 'Cancel everything');
  await expect.poll(() => read(page)).toContain('close Exercise 1001 is complete');
  expect(await read(page)).toHaveLength(2);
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
