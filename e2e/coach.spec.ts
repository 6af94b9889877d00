import { expect, type Page, test, type WebSocketRoute } from '@playwright/test';
import { openSignedIn, switchOn } from './signIn';

/**
 * Without these permissions, questions about them would cover the tabs. On a page as high as this, the list draws all
 * messages.
 */
test.use({ permissions: ['notifications', 'geolocation'], viewport: { width: 390, height: 2000 } });

test('what is written while the connection is broken is answered when it is back, in order', async ({
  page,
}) => {
  const line = await holdLine(page);
  const write = await openChat(page);
  expect(await readBubbles(page)).toHaveLength(3);
  await write('Which shoes?');
  await expect(page.getByTestId('bubble_coach').getByText(/Choose the pair/)).toBeVisible();
  await line.cut();
  await write('Drinking');
  await write('Food');
  line.mend();
  await expect(page.getByTestId('bubble_coach').getByText(/a banana/)).toBeVisible();
  expect((await readBubbles(page)).slice(3)).toEqual([
    'Which shoes?',
    expect.stringMatching(/^Choose the pair/),
    'Drinking',
    'Food',
    expect.stringMatching(/^Drink when/),
    expect.stringMatching(/a banana/),
  ]);
});

test('a badge tells of an answer of the coach while another tab is in front', async ({ page }) => {
  const line = await holdLine(page);
  const write = await openChat(page);
  const tab = page.getByRole('tab', { name: 'Coach' });
  await expect(tab).toHaveAccessibleName('Coach');
  // The answer only comes on the next connection, when somebody already looks at their plan.
  await line.cut();
  await write('Which shoes?');
  await page.getByRole('tab', { name: 'Plan' }).click();
  line.mend();
  await expect(tab).toHaveAccessibleName('Coach, 1');
  await tab.click();
  await expect(tab).toHaveAccessibleName('Coach');
});

/** Signs somebody in whose coach answers in a chat. Returns a function that writes to the coach. */
async function openChat(page: Page) {
  await switchOn(page, 'fr_coach');
  await openSignedIn(page);
  await page.getByRole('tab', { name: 'Coach' }).click();
  const field = page.getByTestId('input_message');
  await expect(field).toBeEditable();
  // An iPhone corrects the last word after the text was sent, and so puts the text back into the field.
  await expect(field).toHaveAttribute('autocorrect', 'off');
  return async (text: string) => {
    await field.fill(text);
    await field.press('Enter');
    await expect(field).toBeFocused();
    await expect(field).toHaveValue('');
    await expect(page.getByTestId('bubble_user').getByText(text)).toBeVisible();
  };
}

/** Stands between the app and the coach. After `cut`, they don't reach each other until `mend`. */
async function holdLine(page: Page) {
  let inApp: WebSocketRoute | undefined;
  let mend = () => {};
  let whenMended = Promise.resolve();
  await page.routeWebSocket(/socket\.io/, async (socket) => {
    await whenMended;
    inApp = socket;
    socket.connectToServer();
  });
  return {
    async cut() {
      whenMended = new Promise((resolve) => {
        mend = resolve;
      });
      await inApp?.close();
    },
    mend: () => mend(),
  };
}

/** The messages in the order in which a person reads them. The list puts its rows on the page in any order. */
const readBubbles = (page: Page) =>
  page
    .getByTestId(/^bubble_/)
    .evaluateAll((bubbles) =>
      bubbles
        .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
        .map(({ textContent }) => textContent),
    );
