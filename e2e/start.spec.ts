import { type APIRequestContext, expect, test } from '@playwright/test';
import { description, version } from '../package.json';
import { rest } from './press';
import { openSignedIn, switchOn } from './signIn';

test('the app keeps a phone’s width in a wide window', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 });
  await page.goto('/');
  await expect(page.getByRole('img', { name: 'Tarvo' })).toBeVisible();
  const frame = await page.locator('#root').boundingBox();
  expect(frame).toMatchObject({ x: 485, width: 430 });
});

async function readCode(request: APIRequestContext) {
  const read = async (address: string) => (await request.get(address)).text();
  const [address = ''] = /[^"]+\/index-[^"]+\.js/.exec(await read('/')) ?? [];
  return read(address);
}

test('the built app contains its version, but nothing else of package.json', async ({ request }) => {
  const code = await readCode(request);
  // `toContain` would print all of the code.
  expect(code.includes(version), 'has the version').toBe(true);
  expect(code.includes(description), 'has the description').toBe(false);
});

test('the code has no letter that would double its memory', async ({ request }) => {
  // A single letter beyond Latin-1, and the browser would need twice the memory for all of the code. The minifier
  // escapes such letters, but it can't do so inside `String.raw`.
  expect((await readCode(request)).match(/[\u0100-\uffff]/g)).toBeNull();
});

test('nothing is lost if the browser deletes the stored data of the open app', async ({ context, page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Language: English' }).click();
  await page.getByRole('button', { name: 'Français' }).click();
  const field = page.getByLabel('Quel est votre e-mail');
  await expect(field).toBeVisible();
  // By now, the language is stored.
  await page.waitForTimeout(1000);
  const browser = await context.newCDPSession(page);
  const { origin } = new URL(page.url());
  await browser.send('Storage.clearDataForOrigin', { origin, storageTypes: 'indexeddb' });
  await field.fill(`${crypto.randomUUID()}@example.com`);
  await page.getByRole('button', { name: 'Continuer' }).click();
  await page.getByRole('button', { name: 'Running pour hommes' }).click();
  const question = page.getByRole('heading', { name: 'au cours des 6 derniers mois' });
  await expect(question).toBeVisible();
  await page.goto('/');
  await expect(question).toBeVisible();
});

test('nothing is forgotten if the browser refuses the first look at the stored data', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('input_emailField').fill(`${crypto.randomUUID()}@example.com`);
  await page.getByTestId('button_continue').click();
  const question = page.getByRole('heading', { name: 'Welcome to the Tarvo family!' });
  await expect(question).toBeVisible();
  await page.addInitScript(() => {
    const { open } = IDBFactory.prototype;
    IDBFactory.prototype.open = () => {
      IDBFactory.prototype.open = open;
      throw new DOMException('Not now', 'UnknownError');
    };
  });
  await page.reload();
  await expect(question).toBeVisible();
});

test('a page that has lost the storage to another tab stays as it is when the browser shows it again', async ({
  context,
  page,
}) => {
  await page.goto('/');
  const field = page.getByTestId('input_emailField');
  await field.fill('ada@example.com');
  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByTestId('input_emailField')).toBeVisible();
  // Here the browser keeps no page that was left, so the page is only told of it.
  await page.evaluate(() => dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })));
  await page.waitForTimeout(1000);
  await expect(field).toHaveValue('ada@example.com');
});

test('the app starts in a browser that doesn’t let it store anything', async ({ page }) => {
  await page.addInitScript(() => {
    const refusal = new DOMException('Access is denied', 'SecurityError');
    IDBFactory.prototype.open = () => {
      throw refusal;
    };
    LockManager.prototype.request = () => Promise.reject(refusal);
  });
  await page.goto('/');
  await page.getByTestId('input_emailField').fill(`${crypto.randomUUID()}@example.com`, { timeout: 20_000 });
  await page.getByTestId('button_continue').click();
  await expect(page.getByRole('button', { name: 'Running for men' })).toBeVisible();
});

test('the app starts on a line on which its fonts never come', async ({ page }) => {
  await page.route('**/*.ttf', () => {});
  await page.goto('/', { waitUntil: 'domcontentloaded' });
  await expect(page.getByTestId('input_emailField')).toBeVisible();
});

test('the app never shows another language than the chosen one', async ({ page }) => {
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

  // At the next start, they come late.
  await page.route((await texts).url(), async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await route.continue();
  });
  await page.reload();
  const headings = page.getByRole('heading', { name: /^(Language|Sprache)$/ });
  await headings.waitFor({ state: 'attached' });
  await expect(headings).toHaveText('Sprache', { timeout: 1 });
});

test('stored data that break the app are left out from the third start on', async ({ page }) => {
  await openSignedIn(page);
  await expect(page.getByRole('tab', { name: 'Run' })).toBeVisible();
  // On a page without the app, which would replace the row with its own data.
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
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Run' })).toBeVisible();
});

test('whoever has a version that no longer works is asked to update it', async ({ page }) => {
  await switchOn(page, 'force_update');
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'App update required' })).toBeInViewport();
  await page.getByRole('button', { name: 'Update Tarvo' }).click();
  // The store is an app, and a browser has none.
  await expect(page.getByRole('alert')).toHaveText('Could not open this link');
});

/** Runs in the page, not in the test. Puts a row where the app stores its messages. */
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
