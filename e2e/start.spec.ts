import { expect, test } from '@playwright/test';
import { description, version } from '../package.json';
import { rest } from './press';
import { openSignedIn } from './signIn';

test('the app opens, and keeps a phone’s width in a wide window', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 });
  await page.goto('/');
  await expect(page.getByRole('img', { name: 'Tarvo' })).toBeVisible();
  const frame = await page.locator('#root').boundingBox();
  expect(frame).toMatchObject({ x: 485, width: 430 });
});

test('the built app holds its version, and nothing else of its package', async ({ page, request }) => {
  await page.goto('/');
  const files = page.locator('script[src*="/index-"]');
  const codes = await files.evaluateAll((scripts: HTMLScriptElement[]) => scripts.map(({ src }) => src));
  const code = (await Promise.all(codes.map(async (file) => (await request.get(file)).text()))).join();
  expect(code).toContain(version);
  expect(code).not.toContain(description);
  // One letter beyond Latin-1 that the minifier can't escape (in `String.raw`), and the browser keeps and reads all
  // of the code at twice its size.
  expect(code.match(/[\u0100-\uffff]/g)).toBeNull();
});

test('the app goes on storing after the browser has closed its database', async ({ context, page }) => {
  await page.goto('/');
  await expect(page.getByTestId('input_emailField')).toBeVisible();
  const browser = await context.newCDPSession(page);
  const { origin } = new URL(page.url());
  await browser.send('Storage.clearDataForOrigin', { origin, storageTypes: 'indexeddb' });
  await page.getByTestId('input_emailField').fill(`${crypto.randomUUID()}@example.com`);
  await page.getByTestId('button_continue').click();
  await page.getByRole('button', { name: 'Running for men' }).click();
  const question = page.getByRole('heading', { name: 'Have you done any running in the last 6 months?' });
  await expect(question).toBeVisible();
  await page.goto('/');
  await expect(question).toBeVisible();
});

test('the app starts in a browser that may keep nothing', async ({ page }) => {
  await page.addInitScript(() => {
    IDBFactory.prototype.open = () => {
      throw new DOMException('Access is denied', 'SecurityError');
    };
  });
  await page.goto('/');
  await expect(page.getByTestId('input_emailField')).toBeVisible({ timeout: 20_000 });
});

test('a language is chosen once its texts are there, and then no start shows another', async ({ page }) => {
  await openSignedIn(page, '/Client/Settings/Language');
  const german = page.getByRole('radio', { name: 'Deutsch' });
  await expect(german).toBeVisible();
  const files = '**/index-*.js';
  await page.route(files, (route) => route.abort(), { times: 1 });
  await german.click();
  await expect(page.getByRole('alert')).toContainText('something went wrong while updating language');
  await expect(page.getByRole('radio', { name: 'English' })).toBeChecked();
  await rest(page);
  const texts = page.waitForRequest(files);
  await german.click();
  await expect(page.getByRole('heading', { name: 'Sprache' })).toBeVisible();

  await page.route((await texts).url(), async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await route.continue();
  });
  await page.reload();
  const headings = page.getByRole('heading', { name: /^(Language|Sprache)$/ });
  await headings.waitFor({ state: 'attached' });
  await expect(headings).toHaveText('Sprache', { timeout: 1 });
});

test('an app that breaks over what it has stored says so, and starts without it the third time', async ({
  page,
}) => {
  await openSignedIn(page);
  await expect(page.getByRole('tab', { name: 'Run' })).toBeVisible();
  // The app must not be there to write its own over it.
  await page.goto('/favicon.ico');
  await page.evaluate(storeMessages, '{"state":{"messageCenter":[null]}}');
  await page.goto('/');
  for (const _start of ['first', 'second']) {
    await expect(page.getByRole('alert')).toHaveText('Something went wrong');
    const restarted = page.waitForEvent('load');
    await page.getByRole('button', { name: 'Try again' }).click();
    await restarted;
  }
  await expect(page.getByRole('tab', { name: 'Run' })).toBeVisible();
});

/** Runs in the page, and puts a row where the app keeps its messages. */
const storeMessages = (text: string) =>
  new Promise<void>((resolve, reject) => {
    const opening = indexedDB.open('tarvo');
    opening.onerror = reject;
    opening.onsuccess = () => {
      const transaction = opening.result.transaction('rows', 'readwrite');
      const entry = '@Strido:state/messages';
      transaction.objectStore('rows').delete(IDBKeyRange.bound([entry, 0], [entry, 1e9]));
      transaction.objectStore('rows').put({ entry, number: 0, text });
      transaction.oncomplete = () => {
        opening.result.close();
        resolve();
      };
    };
  });
