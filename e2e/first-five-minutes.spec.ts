import { expect, type Page, test } from '@playwright/test';
import { signUp } from '../server/testing/signUp';
import { press, rest } from './press';
import { backend } from './signIn';

const newAddress = () => `${crypto.randomUUID()}@example.com`;

async function enterEmail(page: Page, email: string) {
  await page.getByLabel("What's your email?").fill(email);
  await press(page, 'Continue');
}

/**
 * Leads somebody new past the first question. The questions come from the server, so a test can leave out all that it
 * isn't about.
 */
async function openQuestions(page: Page, keys: string[], email = newAddress()) {
  await page.route('**/api/funnels/6/quizzes', async (route) => {
    const response = await route.fetch();
    const { questions }: { questions: { key: string }[] } = await response.json();
    const json = { questions: questions.filter(({ key }) => ['gender', ...keys].includes(key)) };
    await route.fulfill({ response, json });
  });
  await page.goto('/');
  await enterEmail(page, email);
  await press(page, 'Running for women');
}

/** Answers no more than a summary needs. */
async function answerBriefly(page: Page, email?: string) {
  await openQuestions(page, ['age', 'height', 'weight', 'desired_weight'], email);
  for (const [question, figure] of [
    ['How old are you?', '40'],
    ['How tall are you? (ft)', '6'],
    ['How much do you weigh? (lb)', '198'],
    ['What’s your target weight? (lb)', '176'],
  ] as const) {
    await page.getByLabel(question).fill(figure);
    await page.keyboard.press('Enter');
  }
}

const expectQuestion = (page: Page, question: string) =>
  expect(page.getByRole('heading', { name: question })).toBeVisible();

const option = (page: Page, name: string) => page.getByRole('checkbox', { name });

async function choose(page: Page, ...names: string[]) {
  for (const name of names) await option(page, name).click();
}

/** Checks that these options are chosen, and no others, and that they let the person go on. */
async function expectChosen(page: Page, ...names: string[]) {
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(names.length);
  for (const name of names) await expect(option(page, name)).toBeChecked();
  await expect(page.getByRole('button', { name: 'Next' })).toBeEnabled();
}

const times = 'What time of day suits you best for training?';
const days = 'Which days would you like to train on?';
const problems = 'Do you have any health problems?';

/** Enters the address of somebody who has an account, and returns it. */
async function askForCode(page: Page) {
  const email = newAddress();
  await signUp(backend, email);
  await page.goto('/');
  await enterEmail(page, email);
  await expect(page.getByText('Welcome back!')).toBeVisible();
  return email;
}

/** No mail is sent. The backend says which code would have been in it. */
async function readCode(email: string) {
  const response = await fetch(`${backend}/dev/codes/${email}`);
  const { code }: { code: string } = await response.json();
  return code;
}

/** Closes the app, and opens it again. */
async function restart(page: Page) {
  await page.close();
  const next = await page.context().newPage();
  await next.goto('/');
  return next;
}

/** Checks that the home screen is open. A question about notifications may already cover it. */
const expectHome = (page: Page) =>
  expect(page.getByRole('tab', { name: 'Run', exact: true, includeHidden: true })).toHaveAttribute(
    'aria-selected',
    'true',
  );

test('a new person comes from their address to the home screen', async ({ context, page }) => {
  test.setTimeout(120_000);
  const email = newAddress();
  await test.step('can read the terms and the privacy policy', async () => {
    await page.goto('/');
    for (const [name, key] of [['Terms and Conditions'], ['Privacy Policy', 'Enter']] as const) {
      const opened = context.waitForEvent('page');
      const link = page.getByRole('link', { name });
      await (key ? link.press(key) : link.click());
      await expect((await opened).getByRole('heading', { name })).toBeVisible();
      await (await opened).close();
    }
  });

  await test.step('enters their address', async () => {
    await enterEmail(page, email);
    await expectQuestion(page, 'Welcome to the Tarvo family!');
  });

  await test.step('tells how they want to run, without internet', async () => {
    await press(page, 'Running for men');
    await expectQuestion(page, 'Have you done any running in the last 6 months?');
    // The new question has the focus, so a screen reader reads it out.
    await expect(page.getByRole('heading')).toBeFocused();
    await context.setOffline(true);
    await press(page, 'No');
    await press(page, 'Lose weight');
    await press(page, 'Pavement');
    await press(page, 'Up to 1.9 mi / 3 km');
    await choose(page, 'Morning', 'Evening');
    await press(page, 'Next');
    await choose(page, 'Monday', 'Thursday');
    await press(page, 'Next');
    await expectQuestion(page, problems);
    await context.setOffline(false);
  });

  await test.step('tells how they are', async () => {
    await choose(page, 'Back pain');
    await press(page, 'Next');
    await press(page, 'Happy');
    await press(page, 'No, just the running plan');
    await page.getByLabel('How old are you?').fill('40');
    await page.evaluate(openKeyboard, 300);
    const next = page.getByRole('button', { name: 'Next' });
    const end = async () => ((await next.boundingBox())?.y ?? 0) + ((await next.boundingBox())?.height ?? 0);
    await expect.poll(end, 'the keyboard covers “Next”').toBeLessThan(844 - 300);
    await press(page, 'Next');
    await page.getByRole('radio', { name: 'cm' }).click();
    await page.getByLabel('How tall are you? (cm)').fill('180');
    await press(page, 'Next');
    await page.getByLabel('How much do you weigh? (kg)').fill('90');
    await press(page, 'Next');
    await page.getByLabel('What’s your target weight? (kg)').fill('80');
    await press(page, 'Finish');
  });

  await test.step('reads what running could do for them', async () => {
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
  });

  await test.step('types in the code from their mail', async () => {
    await expect(page.getByRole('heading', { name: 'Welcome!' })).toBeFocused();
    await page.getByLabel('Code').pressSequentially(await readCode(email));
    await expectHome(page);
  });
});

test('the questions take no choice that can’t be right', async ({ page }) => {
  await openQuestions(page, ['preferred_time', 'weekday', 'problems']);
  await choose(page, 'Morning', 'Afternoon', 'Evening');
  await expect(option(page, 'Midday')).toBeDisabled();
  await press(page, 'Next');
  await choose(page, 'Monday');
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await choose(page, 'Thursday');
  await press(page, 'Next');
  await expect(option(page, 'None')).toBeChecked();
  await choose(page, 'Back pain');
  await expect(option(page, 'None')).not.toBeChecked();
});

test('the questions take no figure that can’t be right', async ({ page }) => {
  await openQuestions(page, ['age', 'weight', 'desired_weight']);
  await page.getByLabel('How old are you?').fill('13');
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await expect(page.getByText('14–120')).toBeVisible();
  await page.getByLabel('How old are you?').fill('40');
  await page.keyboard.press('Enter');
  const weight = page.getByLabel('How much do you weigh? (lb)');
  await expect(weight).toBeFocused();
  await page.keyboard.type('190.5');
  await expect(weight).toHaveValue('1905');
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await page.keyboard.press('Backspace');
  await press(page, 'Next');
  await page.getByLabel('What’s your target weight? (lb)').fill('191');
  await expect(page.getByRole('button', { name: 'Finish' })).toBeDisabled();
});

test('people who go back find their answers still chosen', async ({ page }) => {
  await openQuestions(page, ['preferred_time', 'weekday', 'problems', 'emotional_state']);
  const answers = [
    [times, 'Midday'],
    [days, 'Tuesday', 'Friday', 'Sunday'],
    [problems, 'Heart problems'],
  ] as const;
  for (const [question, ...options] of answers) {
    await expectQuestion(page, question);
    await choose(page, ...options);
    await press(page, 'Next');
  }
  for (const [question] of answers.toReversed()) {
    await press(page, 'Back');
    await expectQuestion(page, question);
  }
  for (const [question, ...options] of answers) {
    await expectQuestion(page, question);
    await expectChosen(page, ...options);
    await press(page, 'Next');
  }
});

test('nobody gets past the food allergies without an answer', async ({ page }) => {
  await openQuestions(page, ['would_like_meal_plan', 'allergies', 'no_vegetables']);
  await press(page, 'Yes, I’d like a meal plan');
  const question = page.getByRole('heading', { name: 'Do you have any food allergies?' });
  await expect(question).toBeVisible();
  await choose(page, 'Nuts');
  await press(page, 'Next');
  await expect(question).toBeHidden();
  await press(page, 'Back');
  await expect(question).toBeVisible();
  await expectChosen(page, 'Nuts');
  await choose(page, 'Nuts');
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
});

test('whoever closes the app during the questions loses no answer', async ({ page }) => {
  const email = newAddress();
  await openQuestions(page, ['weekday', 'problems'], email);
  await choose(page, 'Monday', 'Thursday');
  await expectChosen(page, 'Monday', 'Thursday');
  page = await restart(page);
  await expectQuestion(page, days);
  // Somebody who has mistyped their address can go back to it at once, and loses no answer either.
  await press(page, 'Back');
  await expect(page.getByLabel("What's your email?")).toHaveValue(email);
  await press(page, 'Continue');
  await expectQuestion(page, days);
  await expectChosen(page, 'Monday', 'Thursday');
});

test('a height can be typed in feet and inches or in centimetres', async ({ page }) => {
  await openQuestions(page, ['height']);
  await expect(page.getByLabel('How tall are you? (ft)')).toBeFocused();
  await page.keyboard.type('511');
  await expect(page.getByLabel('How tall are you? (in)')).toHaveValue('11');
  await page.getByRole('radio', { name: 'cm' }).click();
  const centimetres = page.getByLabel('How tall are you? (cm)');
  await expect(centimetres).toHaveValue('180');
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.type('1,80');
  await expect(centimetres).toHaveValue('180');
});

test('a summary that the server refuses costs no answer', async ({ page }) => {
  const refusal = { success: false, error_message: 'Busy' };
  await page.route('**/api/leads/*/summary', (route) => route.fulfill({ json: refusal }), { times: 1 });
  await answerBriefly(page);
  await expect(page.getByRole('alert')).toContainText('something went wrong while fetching your summary');
  const target = page.getByRole('textbox', { name: 'What’s your target weight? (lb)' });
  await expect(target).toHaveValue('176');
  await press(page, 'Finish');
  await expect(page.getByRole('heading', { name: 'Summary' })).toBeVisible();
});

test('whoever has mistyped their address can correct it when no code comes', async ({ page }) => {
  const email = newAddress();
  const mistyped = email.replace('.com', '.con');
  await answerBriefly(page, mistyped);
  await press(page, 'Start now');
  // Before the screen has come in, Back does nothing.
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
  // The phone may close the app while they look for the code in their mail.
  await expect.poll(() => isStored(page, `\\"codeOrder\\":{\\"email\\":\\"${email}`)).toBe(true);
  page = await restart(page);
  await expect(page.getByRole('heading', { name: 'Welcome!' })).toBeFocused();
  await page.getByLabel('Code').fill(await readCode(email));
  await expectHome(page);
});

test('a person with an account signs in with e-mail and code alone', async ({ page }) => {
  await page.clock.install();
  // The bars of a phone's browser leave little room.
  await page.setViewportSize({ width: 390, height: 660 });
  await page.goto('/');
  const terms = page.getByRole('link', { name: 'Terms and Conditions' });
  await expect(terms).toBeVisible();
  // Above the keyboard of a small phone, they would push the first words under the flag.
  await page.evaluate(openKeyboard, 300);
  await expect(terms).toBeHidden();
  const email = await askForCode(page);
  const code = await readCode(email);
  // The phone may close the app while they look for the code in their mail.
  page = await restart(page);
  await expect(page.getByLabel("What's your email?")).toHaveValue(email);
  await press(page, 'Continue');
  await expect(page.getByText('Welcome back!')).toBeVisible();
  expect(await readCode(email)).toBe(code);
  // Whoever leaves at once has only gone to their mail.
  await page.goBack();
  await rest(page);
  await press(page, 'Continue');
  await expect(page.getByText('Welcome back!')).toBeVisible();
  expect(await readCode(email)).toBe(code);
  // If no mail comes, the way back to the address leads to another code.
  await page.clock.fastForward('01:00');
  await press(page, 'Back');
  await rest(page);
  await press(page, 'Continue');
  await expect.poll(() => readCode(email)).not.toBe(code);
  await page.getByLabel('Code').fill(await readCode(email));
  await expectHome(page);
});

test('a code that was sent again takes the place of the first one', async ({ page }) => {
  const email = await askForCode(page);
  const oldCode = await readCode(email);
  const field = page.getByLabel('Code');
  await field.fill('12345');
  await press(page, 'Resend');
  await expect(page.getByText('Code has been resent')).toBeVisible();
  await expect(field).toHaveValue('');
  await field.fill(oldCode);
  await expect(page.getByText('Wrong OTP (One-time password)')).toBeVisible();
  await expect(field).toBeFocused();
  // Whoever copies the code may copy the blanks beside it, too.
  await field.fill(` ${await readCode(email)} `);
  await expectHome(page);
});

test('people stay signed in until the server ends their session', async ({ page }) => {
  const email = await askForCode(page);
  await page.getByLabel('Code').fill(await readCode(email));
  await expectHome(page);
  await expect.poll(() => isStored(page, storedToken)).toBe(true);
  page = await restart(page);
  await expectHome(page);
  expect(await isStored(page, email)).toBe(true);

  await page.request.post(`${backend}/dev/sessions/expire`, { data: { email, refreshTokensToo: true } });
  await page.reload();
  await expect(page.getByLabel("What's your email?")).toBeVisible();
  // Nothing of them is left.
  await expect.poll(() => isStored(page, email), 'their address is still stored').toBe(false);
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
