import { expect, type Page, test } from '@playwright/test';
import { signUp } from '../server/testing/signUp';
import { press } from './press';
import { backend } from './signIn';

const ask = (page: Page, question: string) =>
  expect(page.getByRole('heading', { name: question })).toBeVisible();

async function enterEmail(page: Page, email: string) {
  await page.getByLabel("What's your email?").fill(email);
  await press(page, 'Continue');
}

/** No mail is sent. The backend says which code would have been in it. */
async function readCode(email: string) {
  const response = await fetch(`${backend}/dev/codes/${email}`);
  const { code }: { code: string } = await response.json();
  return code;
}

/** Checks that the home screen is open. A question about notifications may already cover it. */
const expectHome = (page: Page) =>
  expect(page.getByRole('tab', { name: 'Run', exact: true, includeHidden: true })).toHaveAttribute(
    'aria-selected',
    'true',
  );

test('a new person answers, sees what running could do for them, and is signed in until they sign out', async ({
  context,
  page,
}) => {
  test.setTimeout(120_000);
  const email = `${crypto.randomUUID()}@example.com`;
  const mistyped = email.replace('.com', '.con');
  await page.goto('/');
  await enterEmail(page, mistyped);

  await ask(page, 'Welcome to the Tarvo family!');
  await press(page, 'Running for men');
  await ask(page, 'Have you done any running in the last 6 months?');
  // The new question has the focus, so a screen reader reads it out.
  await expect(page.getByRole('heading')).toBeFocused();
  await context.setOffline(true);
  await press(page, 'No');
  await press(page, 'Lose weight');
  await press(page, 'Pavement');
  await press(page, 'Up to 1.9 mi / 3 km');
  for (const time of ['Morning', 'Afternoon', 'Evening'])
    await page.getByRole('checkbox', { name: time }).click();
  await expect(page.getByRole('checkbox', { name: 'Midday' })).toBeDisabled();
  await press(page, 'Next');
  await ask(page, 'Which days would you like to train on?');
  await page.getByRole('checkbox', { name: 'Monday' }).click();
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Thursday' }).click();
  await context.setOffline(false);

  await page.close();
  page = await context.newPage();
  await page.goto('/');
  await ask(page, 'Which days would you like to train on?');
  // Somebody who has mistyped their address can go back to it, and loses no answer.
  await press(page, 'Back');
  await expect(page.getByLabel("What's your email?")).toHaveValue(mistyped);
  await press(page, 'Continue');
  await ask(page, 'Which days would you like to train on?');
  await expect(page.getByRole('checkbox', { name: 'Thursday' })).toBeChecked();
  await press(page, 'Next');

  await expect(page.getByRole('checkbox', { name: 'None' })).toBeChecked();
  await page.getByRole('checkbox', { name: 'Back pain' }).click();
  await expect(page.getByRole('checkbox', { name: 'None' })).not.toBeChecked();
  await press(page, 'Next');
  await press(page, 'Happy');
  await press(page, 'No, just the running plan');

  await page.getByLabel('How old are you?').fill('13');
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await expect(page.getByText('14–120')).toBeVisible();
  await page.evaluate(openKeyboard, 300);
  const next = page.getByRole('button', { name: 'Next' });
  const end = async () => ((await next.boundingBox())?.y ?? 0) + ((await next.boundingBox())?.height ?? 0);
  await expect.poll(end).toBeLessThan(844 - 300);
  await page.getByLabel('How old are you?').fill('40');
  await page.keyboard.press('Enter');
  await page.keyboard.type('511');
  await expect(page.getByLabel('How tall are you? (in)')).toHaveValue('11');
  await page.getByRole('radio', { name: 'cm' }).click();
  await expect(page.getByLabel('How tall are you? (cm)')).toHaveValue('180');
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.type('1,80');
  await expect(page.getByLabel('How tall are you? (cm)')).toHaveValue('180');
  await press(page, 'Next');
  await page.keyboard.type('90.5');
  await expect(page.getByLabel('How much do you weigh? (kg)')).toHaveValue('90');
  await press(page, 'Next');
  await page.getByLabel('What’s your target weight? (kg)').fill('91');
  await expect(page.getByRole('button', { name: 'Finish' })).toBeDisabled();
  await page.getByLabel('What’s your target weight? (kg)').fill('80');
  // The server refuses the summary. The answers are still there, for another try.
  const refusal = { success: false, error_message: 'Busy' };
  await page.route('**/api/leads/*/summary', (route) => route.fulfill({ json: refusal }), { times: 1 });
  await press(page, 'Finish');
  await expect(page.getByRole('alert')).toContainText('something went wrong while fetching your summary');
  const target = page.getByRole('textbox', { name: 'What’s your target weight? (kg)' });
  await expect(target).toHaveValue('80');
  await press(page, 'Finish');

  await expect(page.getByRole('heading', { name: 'Generating your plan' })).toBeFocused();
  await expect(page.getByRole('heading', { name: 'Summary' })).toBeFocused();
  await expect(page.getByText('Your BMI is 27.8')).toBeVisible();
  await expect(page.getByText('lose 3 kg')).toBeVisible();
  const thisMonth = new Date().toLocaleDateString('en', { month: 'short', year: 'numeric' });
  await expect(page.getByText(`90 kg${thisMonth}`)).toBeVisible();
  await press(page, 'Sources');
  await expect(page.getByRole('dialog', { name: 'Sources' })).toContainText('About adult BMI');
  await press(page, 'Close');
  await press(page, 'Start now');
  await expect(page.getByRole('heading', { name: 'Welcome!' })).toBeFocused();
  await expect(page.getByText(mistyped)).toBeVisible();
  // Back leads straight to the address, whatever else is in the browser's history.
  await page.goBack();
  await expect(page.getByLabel("What's your email?")).toHaveValue(mistyped);
  await enterEmail(page, email);
  await press(page, 'Yes, use this address');
  await expect(page.getByText(email)).toBeVisible();
  // When the screen has come in, its greeting gets the focus, but not if somebody is already in the field.
  await page.getByLabel('Code').click();
  await page.waitForTimeout(500);
  await expect(page.getByLabel('Code')).toBeFocused();

  const code = await readCode(email);
  await expect.poll(() => isStored(page, `\\"codeOrder\\":{\\"email\\":\\"${email}`)).toBe(true);
  await page.close();
  page = await context.newPage();
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Welcome!' })).toBeFocused();
  await page.getByLabel('Code').click();
  await page.keyboard.type('000000');
  await expect(page.getByText('Wrong OTP (One-time password)')).toBeVisible();
  await expect(page.getByLabel('Code')).toBeFocused();
  await page.getByLabel('Code').fill(` ${code} `);
  await expectHome(page);
  await expect.poll(() => isStored(page, storedToken)).toBe(true);

  await page.close();
  page = await context.newPage();
  await page.goto('/');
  await expectHome(page);
  expect(await isStored(page, email)).toBe(true);

  // The server ends the session, as it does after a long time.
  await fetch(`${backend}/dev/sessions/expire`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email, refreshTokensToo: true }),
  });
  await page.reload();
  await expect(page.getByLabel("What's your email?")).toBeVisible();
  await expect.poll(() => isStored(page, email)).toBe(false);
});

test('people who go back find their answers, and can press “Next” at once', async ({ page }) => {
  await page.goto('/');
  await enterEmail(page, `${crypto.randomUUID()}@example.com`);
  await press(page, 'Running for women');
  await press(page, 'Yes');
  await press(page, 'Stay fit');
  await press(page, 'Trail');
  await press(page, 'Up to 3.1 mi / 5 km');

  const answer = async (question: string, options: string[]) => {
    await ask(page, question);
    for (const option of options) await page.getByRole('checkbox', { name: option }).click();
  };
  const next = page.getByRole('button', { name: 'Next' });
  const expectAnswer = async (question: string, options: string[]) => {
    await ask(page, question);
    const checked = page.getByRole('checkbox', { checked: true });
    await expect(checked).toHaveCount(options.length);
    for (const option of options) await expect(page.getByRole('checkbox', { name: option })).toBeChecked();
    await expect(next).toBeEnabled();
  };
  const time = 'What time of day suits you best for training?';
  const days = 'Which days would you like to train on?';
  const problems = 'Do you have any health problems?';
  await answer(time, ['Midday']);
  await next.click();
  await answer(days, ['Tuesday', 'Friday', 'Sunday']);
  await next.click();
  await answer(problems, ['Heart problems']);
  await next.click();
  for (const question of [problems, days, time]) {
    await press(page, 'Back');
    await ask(page, question);
  }
  await expectAnswer(time, ['Midday']);
  await next.click();
  await expectAnswer(days, ['Tuesday', 'Friday', 'Sunday']);
  await next.click();
  await expectAnswer(problems, ['Heart problems']);
  await next.click();

  const allergies = 'Do you have any food allergies?';
  await press(page, 'Relaxed');
  await press(page, 'Yes, I’d like a meal plan');
  await answer(allergies, ['Nuts']);
  await next.click();
  await expect(page.getByRole('heading', { name: allergies })).toBeHidden();
  await press(page, 'Back');
  await expectAnswer(allergies, ['Nuts']);
  await page.getByRole('checkbox', { name: 'Nuts' }).click();
  await expect(next).toBeDisabled();
});

test('a person with an account signs in with e-mail and code alone', async ({ context, page }) => {
  const email = `${crypto.randomUUID()}@example.com`;
  await signUp(backend, email);
  await page.goto('/');
  await enterEmail(page, email);
  await expect(page.getByText('Welcome back!')).toBeVisible();
  const oldCode = await readCode(email);
  // The phone may close the app while they look for the code in their mail.
  await page.close();
  page = await context.newPage();
  await page.goto('/');
  await expect(page.getByLabel("What's your email?")).toHaveValue(email);
  await press(page, 'Continue');
  await expect(page.getByText('Welcome back!')).toBeVisible();
  expect(await readCode(email)).toBe(oldCode);
  await page.getByLabel('Code').fill('12345');
  await press(page, 'Resend');
  await expect(page.getByText('Code has been resent')).toBeVisible();
  await expect(page.getByLabel('Code')).toHaveValue('');
  await page.getByLabel('Code').fill(oldCode);
  await expect(page.getByText('Wrong OTP (One-time password)')).toBeVisible();
  await page.getByLabel('Code').fill(await readCode(email));
  await expectHome(page);
});

/**
 * Runs in the page, not in the test. Chromium has no keyboard on the screen, so this makes the visible part of the page
 * smaller by the height of one.
 */
function openKeyboard(height: number) {
  const view = window.visualViewport;
  if (!view) return;
  Object.defineProperty(view, 'height', { value: window.innerHeight - height });
  view.dispatchEvent(new Event('resize'));
}

/** The session is stored as a text inside another text, so its quotes are escaped. */
const storedToken = '\\"token\\":\\"';

const isStored = async (page: Page, text: string) =>
  (await page.evaluate(readEverythingStored)).includes(text);

/** Runs in the page, not in the test. */
async function readEverythingStored() {
  const found: unknown[] = Object.entries(localStorage);
  for (const { name = '' } of await indexedDB.databases()) {
    const database = await new Promise<IDBDatabase>((resolve) => {
      const opening = indexedDB.open(name);
      opening.onsuccess = () => resolve(opening.result);
    });
    for (const store of database.objectStoreNames) {
      const reading = database.transaction(store).objectStore(store).getAll();
      found.push(await new Promise((resolve) => (reading.onsuccess = () => resolve(reading.result))));
    }
    database.close();
  }
  return JSON.stringify(found);
}
