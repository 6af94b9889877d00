import { expect, type Page, test } from '@playwright/test';
import { press } from './press';

test.beforeEach(async ({ page }) => {
  await page.goto('/#/overlays');
  await page.getByRole('heading', { level: 1 }).first().waitFor();
});

const logOf = (page: Page) => page.getByTestId('log');
const toastOf = (page: Page) => page.getByRole('alert');
const signIn = '**/api/auth/init';

test.describe('alerts', () => {
  test('a failed request ends in a toast that says what did not work', async ({ page }) => {
    await page.route(signIn, (route) => route.fulfill({ status: 500, json: { error_message: 'SQL error' } }));
    await press(page, 'Failed request');
    await expect(toastOf(page)).toContainText(
      'Oops, something went wrong while getting your workout history',
    );
    await page.getByTestId('button_closeToast').click();
    await expect(page.getByText('Alerts: 0 in the queue')).toBeVisible();
  });

  test('without internet, a single one says so until the internet is back', async ({ page, context }) => {
    await context.setOffline(true);
    await press(page, 'Failed request');
    await press(page, 'Three at once');
    await expect(toastOf(page)).toHaveText('No Internet connection');
    await expect(page.getByText('Alerts: 1 in the queue')).toBeVisible();
    await context.setOffline(false);
    await expect(page.getByText('No Internet connection')).toBeHidden();
  });

  test('those that arrive together are shown one at a time, and one that comes late is not lost', async ({
    page,
  }) => {
    await press(page, 'One more in a moment');
    await press(page, 'Three at once');
    const close = page.getByTestId('button_closeToast');
    await expect(toastOf(page)).toContainText('workout history');
    await page.waitForTimeout(1100);
    await expect(page.getByText('Alerts: 4 in the queue')).toBeVisible();
    await expect(toastOf(page)).toContainText('workout history');
    await close.click();
    await expect(toastOf(page)).toContainText('trophies');
    await expect(async () => {
      await flingDown(page);
      await expect(toastOf(page)).toContainText('articles', { timeout: 2000 });
    }).toPass();
    await close.click();
    await expect(toastOf(page)).toHaveText('One more');
    await close.click();
    await expect(page.getByText('Alerts: 0 in the queue')).toBeVisible();
  });

  test('those that arrive while one slides out do not bring it back', async ({ page }) => {
    await press(page, 'Three at once');
    await expect(toastOf(page)).toContainText('workout history');
    await page.waitForTimeout(1000);
    await page.getByTestId('button_closeToast').evaluate(async (close: HTMLElement) => {
      document.querySelector<HTMLElement>('[aria-label="One more in a moment"]')?.click();
      await new Promise((resolve) => setTimeout(resolve, 940));
      close.click();
    });
    await expect(toastOf(page)).toContainText('trophies');
    await page.waitForTimeout(500);
    await expect(page.getByText('Alerts: 3 in the queue')).toBeVisible();
  });
});

test('an open sheet makes room for an alert', async ({ page }) => {
  await press(page, 'One more in a moment');
  await press(page, 'Question');
  await expect(toastOf(page)).toHaveText('One more');
  await page.waitForTimeout(1000);
  const { y: top = 0 } = (await toastOf(page).boundingBox()) ?? {};
  // Pressed by its position, as a person does it. Playwright's own click would scroll until the alert doesn't cover the
  // button.
  const { x = 0, y = 0, height = 0 } = (await page.getByTestId('button_modalFrameless').boundingBox()) ?? {};
  expect(y + height).toBeLessThan(top);
  await page.mouse.click(x + 20, y + height / 2);
  await expect(logOf(page)).toHaveText('started');
});

test('a press in a sheet that is closing does nothing', async ({ page }) => {
  await press(page, 'Question');
  await page.waitForTimeout(1000);
  const answer = page.getByTestId('button_modalFrameless');
  const { x = 0, y = 0, height = 0 } = (await answer.boundingBox()) ?? {};
  await page.getByTestId('button_close').click();
  await page.mouse.click(x + 20, y + height / 2);
  await expect(answer).toBeHidden();
  await expect(logOf(page)).not.toHaveText('started');
});

for (const [opener, button, answer] of [
  ['Question', 'button_modalFrameless', 'started'],
  ['Interrupted workout', 'button_secondary', 'dismissed'],
] as const) {
  test(`a double press that opens “${opener}” doesn’t answer it`, async ({ page }) => {
    await page.clock.install();
    await page.reload();
    await page.getByRole('button', { name: opener }).waitFor();
    await page.clock.pauseAt(Date.now() + 60_000);
    await press(page, opener);
    await page.clock.runFor(400);
    const pressAnswer = async () => {
      const { x = 0, y = 0, height = 0 } = (await page.getByTestId(button).boundingBox()) ?? {};
      await page.mouse.click(x + 20, y + height / 2);
    };
    await pressAnswer();
    // Beside a sheet, a press would close it again.
    await page.mouse.click(200, 40);
    await page.clock.runFor(2000);
    await expect(logOf(page)).not.toContainText(answer);
    await pressAnswer();
    await page.clock.runFor(2000);
    await expect(logOf(page)).toContainText(answer);
  });
}

async function flingDown(page: Page) {
  const box = await toastOf(page).boundingBox();
  if (!box) throw new Error('No toast');
  const [x, y] = [box.x + box.width / 2, box.y];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + 60, { steps: 4 });
  await page.mouse.up();
}

test.describe('dialogs', () => {
  test('only the first answer counts, and nothing follows before the dialog has closed', async ({ page }) => {
    await press(page, 'Interrupted workout');
    const dialog = page.getByRole('dialog', { name: 'Your workout was interrupted' });
    await expect(dialog).toBeVisible();
    // Both presses come at once, before anything can be drawn in between.
    await dialog.getByTestId('button_primary').evaluate((resume: HTMLElement) => {
      resume.click();
      document.querySelector<HTMLElement>('[data-testid=button_secondary]')?.click();
    });
    await expect(dialog).toBeHidden();
    await expect(logOf(page)).toHaveText('resumed, hidden');
  });

  test('one that is opened while another closes is shown after it, and not closed by the workflow of the first', async ({
    page,
  }) => {
    await page.getByRole('button', { name: 'Another while it closes' }).first().click();
    await expect(page.getByRole('dialog', { name: 'Your workout was interrupted' })).toBeVisible();
    const next = page.getByRole('dialog', { name: 'Connect Apple Watch' });
    await expect(next).toBeVisible();
    await expect(logOf(page)).toHaveText('hidden', { useInnerText: true });
    await page.waitForTimeout(1500);
    await expect(next.getByTestId('button_primary')).toBeInViewport({ ratio: 1 });
    await next.getByTestId('button_secondary').click();
    await expect(next).toBeHidden();
    await expect(page.getByRole('button', { name: 'Watch', exact: true })).toBeEnabled();
  });

  test('one that lets others go first comes when they have been answered', async ({ page }) => {
    await press(page, 'Permission waits for the answer');
    const interrupted = page.getByRole('dialog', { name: 'Your workout was interrupted' });
    const permission = page.getByRole('dialog', { name: 'We’ll need to track your location.' });
    await expect(interrupted).toBeVisible();
    await expect(permission).toBeHidden();
    await interrupted.getByRole('button', { name: 'Dismiss workout' }).click();
    await expect(permission).toBeVisible();
    await expect(logOf(page)).toHaveText('dismissed, hidden');
  });

  test('after two in a row over one background, the screen can be used again', async ({ page }) => {
    await press(page, 'Two over one background');
    await page.getByTestId('button_dialogFrameless').click();
    const last = page.getByRole('dialog', { name: 'Connect Apple Watch' });
    await last.getByRole('button', { name: 'Set up later' }).click();
    await expect(logOf(page)).toHaveText('both hidden');
    await press(page, 'Interrupted workout');
    await expect(page.getByRole('dialog', { name: 'Your workout was interrupted' })).toBeVisible();
  });

  // The lowest of these screens has as little room as a small phone with large type.
  for (const height of [568, 400]) {
    test(`on a screen 320 wide and ${height} high its buttons are in sight, and its text can be read`, async ({
      page,
    }) => {
      await page.setViewportSize({ width: 320, height });
      await page.reload();
      await press(page, 'Permission');
      const allow = page.getByTestId('button_primary');
      await page.waitForTimeout(1000);
      await expect(allow).toBeInViewport({ ratio: 1 });
      await expect(page.getByTestId('button_dialogFrameless')).toBeInViewport({ ratio: 1 });

      const text = page.getByText('We need to know your location');
      const { y: buttonTop = 0 } = (await allow.boundingBox()) ?? {};
      await page.mouse.move(160, buttonTop - 20);
      await page.mouse.wheel(0, 2000);
      await expect
        .poll(async () => {
          const { y = 0, height: textHeight = 0 } = (await text.boundingBox()) ?? {};
          return y + textHeight;
        })
        .toBeLessThan(buttonTop);
    });
  }

  test('in a browser, one asks the question that the phone itself would ask elsewhere', async ({ page }) => {
    await press(page, "The system's");
    const dialog = page.getByRole('dialog', { name: 'Do you like Tarvo?' });
    await dialog.getByRole('button', { name: 'No' }).click();
    await expect(dialog).toBeHidden();
    await expect(logOf(page)).toHaveText('no');
  });

  test('a screen reader reaches one over a sheet, and then the sheet again', async ({ page }) => {
    await press(page, 'Question');
    const reachable = page.getByRole('dialog');
    await expect(reachable).toHaveAccessibleName('You’re in recovery');
    await page.getByLabel('Interrupted workout').evaluate((opener: HTMLElement) => opener.click());
    await expect(reachable).toHaveAccessibleName('Your workout was interrupted');
    await page.getByRole('button', { name: 'Dismiss workout' }).click();
    await expect(logOf(page)).toHaveText('dismissed, hidden');
    await expect(reachable).toHaveAccessibleName('You’re in recovery');
  });

  test('while one is open, neither a screen reader nor the keyboard reaches the screen', async ({ page }) => {
    await press(page, 'Interrupted workout');
    await expect(page.getByRole('button')).toHaveText(['Resume workout', 'Dismiss workout']);
    for (let step = 0; step < 5; step++) {
      await page.keyboard.press('Tab');
      await expect(page.locator('[aria-hidden=true] :focus')).toHaveCount(0);
    }
  });

  test('one takes the focus, and gives it back when it is answered', async ({ page }) => {
    const opener = page.getByRole('button', { name: 'Interrupted workout' });
    await opener.press('Enter');
    await expect(page.getByRole('dialog')).toBeFocused();
    await page.getByRole('button', { name: 'Resume workout' }).press('Enter');
    await expect(opener).toBeFocused();
  });

  test('the back button doesn’t close one', async ({ page }) => {
    await press(page, 'Interrupted workout');
    const resume = page.getByRole('button', { name: 'Resume workout' });
    await expect(resume).toBeInViewport({ ratio: 1 });
    await goBack(page);
    await resume.click();
    await expect(logOf(page)).toHaveText('resumed, hidden');
  });
});

/** Goes one step back inside the page, like the back button of a browser or an Android phone. */
async function goBack(page: Page) {
  await page.evaluate(() => history.pushState(null, ''));
  await page.evaluate(() => history.back());
}

test.describe('sheets', () => {
  const cancelled = 'Closed without its main button';

  test('whichever way one is closed, what has to follow happens once', async ({ page }) => {
    const sheet = page.getByRole('dialog', { name: 'You’re in recovery' });
    const waysToClose = {
      'the button in its corner': () => page.getByTestId('button_close').click(),
      'a press beside it': () => page.mouse.click(200, 40),
      'its second answer': () => page.getByTestId('button_modalFrameless').click(),
      'the back button': () => goBack(page),
      'a pull downwards': async () => {
        const { x = 0, y = 0 } = (await sheet.getByText('You’re in recovery').boundingBox()) ?? {};
        await page.mouse.move(x, y);
        await page.mouse.down();
        await page.mouse.move(x, y + 150, { steps: 5 });
        await page.mouse.move(x, 840, { steps: 5 });
        await page.mouse.up();
      },
    };
    let closed = 0;
    for (const [way, close] of Object.entries(waysToClose)) {
      await press(page, 'Question');
      await expect(sheet.getByTestId('button_modalFrameless')).toBeInViewport({ ratio: 1 });
      await page.waitForTimeout(500);
      await close();
      closed += 1;
      await expect(sheet, way).toBeHidden();
      await expect(page.getByText(`Alerts: ${closed} in the queue`), way).toBeVisible();
    }
    await expect(toastOf(page)).toContainText(cancelled);
    await expect(logOf(page)).toHaveText('started');
  });

  test('two presses on the browser’s back button at once close one, and the button goes on working', async ({
    page,
  }) => {
    for (const _time of ['first', 'second', 'third']) {
      await press(page, 'Question');
      await expect(page.getByTestId('button_modalFrameless')).toBeInViewport({ ratio: 1 });
      await page.evaluate(() => {
        for (let step = 0; step < 3; step++) history.pushState(null, '');
        history.back();
        setTimeout(() => history.back(), 5);
      });
      await expect(page.getByRole('dialog')).toBeHidden();
    }
  });

  test('two quick presses on its buttons count as one', async ({ page }) => {
    await press(page, 'Question');
    await page.getByTestId('button_modalPrimary').evaluate((stay: HTMLElement) => {
      stay.click();
      stay.click();
      document.querySelector<HTMLElement>('[data-testid=button_modalFrameless]')?.click();
    });
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(logOf(page)).toHaveText('stayed');
    await expect(page.getByText('Alerts: 0 in the queue')).toBeVisible();
  });

  test('one that is opened while another closes is shown after it, without its spinner, and stays', async ({
    page,
  }) => {
    await page.getByRole('button', { name: 'Another while it closes' }).last().click();
    await expect(page.getByTestId('button_modalPrimary')).toHaveAttribute('aria-busy', 'true');
    const next = page.getByRole('dialog', { name: 'Get back on track' });
    await expect(next.getByTestId('button_modalPrimary')).toBeInViewport({ ratio: 1 });
    await expect(page.getByText('Alerts: 1 in the queue')).toBeAttached();
    await page.waitForTimeout(1500);
    await next.getByRole('button', { name: 'OK' }).click();
    await expect(next).toBeHidden();
    await expect(page.getByText('Alerts: 1 in the queue')).toBeVisible();
  });

  test('one that is closed as soon as it is opened leaves nothing behind', async ({ page }) => {
    await press(page, 'Closed at once');
    await expect(toastOf(page)).toContainText(cancelled);
    await press(page, 'Question');
    await expect(page.getByTestId('button_modalPrimary')).toBeInViewport({ ratio: 1 });
  });

  test('one with a choice closes as soon as something is chosen', async ({ page }) => {
    await press(page, 'Choice');
    await expect(page.getByRole('radio', { name: 'App features' })).toBeChecked();
    await page.getByRole('radio', { name: 'General feedback' }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(logOf(page)).toHaveText('generalFeedback');
  });

  test('one with a picker saves its value, however it is closed', async ({ page }) => {
    await press(page, 'Picker');
    await page.waitForTimeout(500);
    await page.mouse.click(200, 40);
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(logOf(page)).toHaveText('saved');
  });

  test('one that is higher than the screen scrolls to its last button', async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await page.reload();
    await press(page, 'Higher than the screen');
    const last = page.getByTestId('button_modalFrameless');
    await page.waitForTimeout(500);
    await expect(last).not.toBeInViewport();
    await page.mouse.move(160, 400);
    await page.mouse.wheel(0, 5000);
    await expect(last).toBeInViewport({ ratio: 1 });
    await last.click();
    await expect(logOf(page)).toHaveText('started');
  });
});

test('if a request is never answered, the screen can be used again after a time limit, and an alert says why', async ({
  page,
}) => {
  await page.evaluate(shortenLimits);
  await page.route(signIn, () => {});
  await press(page, 'Sign in');
  const panel = page.getByRole('dialog', { name: 'Finishing Up' });
  await expect(panel).toBeVisible();
  await expect(panel).toBeHidden();
  await expect(toastOf(page)).toHaveText('Failed to authenticate');
});

/**
 * Runs in the page, not in the test. Makes the time limits of requests twenty times shorter. The browser measures them
 * itself, so the clock of a test can't move them forward.
 */
function shortenLimits() {
  const { prototype } = XMLHttpRequest;
  const limit = Object.getOwnPropertyDescriptor(prototype, 'timeout');
  Object.defineProperty(prototype, 'timeout', {
    ...limit,
    set(milliseconds: number) {
      limit?.set?.call(this, milliseconds / 20);
    },
  });
}

test('an explanation that was closed folds away for good', async ({ page }) => {
  const explanation = page.getByText('Assessment run is needed');
  await page.getByTestId('button_infoTilePrimary').click();
  await expect(explanation).toHaveCount(0);
});

test('where motion is reduced, what opens is in its place at once', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.reload();
  await press(page, 'Interrupted workout');
  const button = page.getByTestId('button_primary');
  const places = await button.evaluate(async (element) => {
    const tops: number[] = [];
    for (let frame = 0; frame < 10; frame++) {
      await new Promise(requestAnimationFrame);
      tops.push(element.getBoundingClientRect().top);
    }
    return tops;
  });
  expect(new Set(places.slice(2)).size).toBe(1);
  await button.click();
  await expect(logOf(page)).toHaveText('resumed, hidden');
});
