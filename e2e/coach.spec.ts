import { expect, type Page, test, type WebSocketRoute } from '@playwright/test';
import { openSignedIn, switchOn } from './signIn';

/**
 * Without these permissions, questions about them would cover the tabs. On a page as high as this, the list draws all
 * messages.
 */
test.use({ permissions: ['notifications', 'geolocation'], viewport: { width: 390, height: 2000 } });

test('what is written while the connection breaks arrives once and in order, in both directions', async ({
  page,
}) => {
  const line = await holdLine(page);
  const write = await openChat(page);
  expect(await readBubbles(page)).toHaveLength(3);
  await write('Which shoes?');
  await expect(page.getByTestId('bubble_coach').getByText(/Choose the pair/)).toBeVisible();
  // The coach gets the question, but the app doesn't get the answer.
  line.swallow('answers');
  await write('Which pace?');
  await line.cut();
  await expect(page.getByTestId('bubble_coach').getByText(/Run so slowly/)).toBeVisible();
  // The coach doesn't get the questions.
  line.swallow('questions');
  await write('Drinking');
  await write('Food');
  await line.cut();
  await expect(page.getByTestId('bubble_coach').getByText(/a banana/)).toBeVisible();
  expect((await readBubbles(page)).slice(3)).toEqual([
    'Which shoes?',
    expect.stringMatching(/^Choose the pair/),
    'Which pace?',
    expect.stringMatching(/^Run so slowly/),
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
  line.swallow('answers');
  await write('Which shoes?');
  await page.getByRole('tab', { name: 'Plan' }).click();
  await line.cut();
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

/**
 * Stands between the app and the coach. After `swallow`, messages get lost without anybody noticing, until `cut` ends
 * the connection.
 */
async function holdLine(page: Page) {
  let lost: 'answers' | 'questions' | undefined;
  let inApp: WebSocketRoute | undefined;
  let swallowed = () => {};
  await page.routeWebSocket(/socket\.io/, (socket) => {
    const server = socket.connectToServer();
    inApp = socket;
    lost = undefined;
    const isLost = (kind: typeof lost) => {
      if (inApp === socket && lost !== kind) return false;
      swallowed();
      return true;
    };
    socket.onMessage((message) => isLost('questions') || server.send(message));
    server.onMessage((message) => isLost('answers') || socket.send(message));
  });
  let whenSwallowed = Promise.resolve();
  return {
    swallow(kind: 'answers' | 'questions') {
      lost = kind;
      whenSwallowed = new Promise((resolve) => {
        swallowed = resolve;
      });
    },
    /** Ends the connection for the app. The server isn't told. */
    async cut() {
      await whenSwallowed;
      await inApp?.close();
    },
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
