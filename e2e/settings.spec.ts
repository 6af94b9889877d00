import { expect, type Page, type Route, test } from '@playwright/test';
import { beginEmail, expectScreen, press, rest } from './press';
import { openSignedIn } from './signIn';

/** Without these permissions, questions about them would cover the tabs. */
test.use({ permissions: ['geolocation', 'notifications'] });

async function goBack(page: Page, heading: string) {
  await press(page, 'Back');
  await expectScreen(page, heading);
}

const refuse = (route: Route) => route.fulfill({ status: 503, json: { error_message: 'Not today' } });
const loseLine = (route: Route) => route.abort();

/**
 * Does the same three times: first the server refuses it, then the connection is lost, and then it works. Each failure
 * must be reported, and change nothing. What works takes the last report away.
 */
async function persist(
  page: Page,
  path: string,
  trouble: string | RegExp,
  act: () => Promise<void>,
  unchanged: () => Promise<void>,
) {
  const fail = async (answer: typeof refuse) => {
    await page.route(`**${path}`, answer, { times: 1 });
    await rest(page);
    await act();
    await expect(page.getByRole('alert').getByText(trouble)).toBeVisible();
    await unchanged();
  };
  await fail(refuse);
  await page.getByTestId('button_closeToast').click();
  await expect(page.getByRole('alert')).toBeHidden();
  await fail(loseLine);
  await rest(page);
  await act();
  await expect(page.getByRole('alert')).toBeHidden();
}

/** What the app sends to this path from now on, whether it arrives or not. */
function recordPosts(page: Page, path: string) {
  const posts: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith(path)) posts.push(request.postDataJSON());
  });
  return posts;
}

/** Opens the settings of a new person, who has just given this name. */
async function openNamed(page: Page, name: string) {
  await openSignedIn(page, '/Client/Settings/User/ChangeName');
  await page.getByLabel('First name').fill(name);
  await press(page, 'Save');
  await expectScreen(page, 'Settings');
}

test('the units can be changed', async ({ page }) => {
  await openSignedIn(page, '/Client/Settings');
  await press(page, 'Units');
  const imperial = page.getByRole('radio', { name: 'Imperial' });
  await persist(
    page,
    '/api/client/units',
    'Oops, something went wrong while updating units',
    () => imperial.click(),
    () => expect(page.getByRole('radio', { name: 'Metric' })).toBeChecked(),
  );
  await expect(imperial).toBeChecked();
  await goBack(page, 'Settings');
  await page.getByTestId('button_goToProfile').click();
  await expect(page.getByTestId('button_weight')).toHaveText(/172 lb/);
});

test('the language of the app and its help centre can be changed', async ({ context, page }) => {
  await openSignedIn(page, '/Client/Settings');
  await press(page, 'Language');
  await persist(
    page,
    '/api/client/language',
    'Oops, something went wrong while updating language',
    () => page.getByRole('radio', { name: 'Deutsch' }).click(),
    () => expect(page.getByRole('radio', { name: 'English' })).toBeChecked(),
  );
  await expectScreen(page, 'Sprache');
  await press(page, 'Zurück');
  await press(page, 'Hilfe-Center');
  await expect.poll(() => context.pages().at(-1)?.url()).toMatch(/\/hc\/de$/);
  await context.pages().at(-1)?.close();
  await press(page, 'Sprache');
  await page.getByRole('radio', { name: 'English' }).click();
  await expectScreen(page, 'Language');
  await goBack(page, 'Settings');
});

test('age, height and weight can be changed', async ({ page }) => {
  const posts = recordPosts(page, '/api/client/personal-data');
  await openSignedIn(page, '/Client/Settings', { answers: { unit_system: 'imperial' } });
  await page.getByTestId('button_goToProfile').click();
  const turn = async (row: string, wheel: string, key: string) => {
    await page.getByTestId(`button_${row}`).click();
    await page.getByRole('slider', { name: wheel }).first().press(key);
    await press(page, 'Done');
    await expect(page.getByRole('slider')).toHaveCount(0);
  };
  // Somebody who only looks at the wheels changes nothing, even if these show rounded figures.
  await turn('weight', 'Weight', 'Shift');
  await turn('target_weight', 'Target weight', 'Shift');
  expect(posts).toEqual([]);
  const weight = page.getByTestId('button_weight');
  await persist(
    page,
    '/api/client/personal-data',
    'Oops, something went wrong while updating your data',
    () => turn('weight', 'Weight', 'ArrowDown'),
    () => expect(weight).toHaveText(/172 lb/),
  );
  await expect(weight).toHaveText(/173 lb/);
  await turn('height', 'Height', 'ArrowDown');
  await turn('age', 'Age', 'ArrowUp');
  await turn('target_weight', 'Target weight', 'ArrowDown');
  await expect(page.getByTestId('button_height')).toHaveText(/6′6″/);
  await expect(page.getByTestId('button_age')).toHaveText(/33/);
  await expect(page.getByTestId('button_target_weight')).toHaveText(/150.9 lb/);
});

test('the name can be changed', async ({ page }) => {
  const posts = recordPosts(page, '/api/client/personal-data');
  await openSignedIn(page, '/Client/Settings/User/MyDetails');
  const name = page.getByTestId('button_name');
  await name.click();
  const [firstName, lastName] = [page.getByLabel('First name'), page.getByLabel('Last name')];
  await expect(firstName).toBeFocused();
  await firstName.fill(' ');
  await press(page, 'Save');
  await expect(page.getByText('Please enter your first name')).toBeVisible();
  await firstName.fill('María');
  await lastName.fill('García López ');
  await persist(
    page,
    '/api/client/personal-data',
    'Oops, something went wrong while updating your data',
    () => press(page, 'Save'),
    () => expect(lastName).toHaveValue('García López '),
  );
  await expectScreen(page, 'Personal information');
  await expect(name).toContainText('María García López');
  await name.click();
  await expect(lastName).toHaveValue('García López');
  await press(page, 'Save');
  await expectScreen(page, 'Personal information');
  // Refused, lost, and then saved. The same name isn't sent again.
  expect(posts).toHaveLength(3);
  await goBack(page, 'Settings');
});

test('support can be asked a question in the live chat', async ({ page }) => {
  await openNamed(page, 'María');
  await page.route('**/live-chat/index.html', loseLine, { times: 1 });
  await press(page, 'Ask a question');
  await press(page, 'Try again');
  const chat = page.frameLocator('iframe');
  await expect(chat.getByRole('heading', { name: 'Hello, María' })).toBeVisible();
});

test('a request can be sent to support', async ({ page }) => {
  const posts = recordPosts(page, '/api/client/submit-issue');
  await openSignedIn(page, '/Client/Settings/ContactSupport');
  await page.getByRole('button', { name: 'Select subject' }).click();
  await page.getByRole('radio', { name: 'App features' }).click();
  await page.getByRole('radio', { name: 'My meal plan' }).click();
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  const details = page.getByLabel('Please provide some details');
  const wishes = 'More soup\n'.repeat(12);
  await details.fill(wishes);
  // The field grows with its text, but still ends above the footer.
  await expect(details).toBeInViewport({ ratio: 1 });
  // When the server takes its time, somebody presses again.
  await page.route(
    '**/api/client/submit-issue',
    async (route) => {
      await rest(page);
      await press(page, 'Submit');
      await route.continue();
    },
    { times: 1 },
  );
  await persist(
    page,
    '/api/client/submit-issue',
    'Something went wrong while submitting your problem',
    () => press(page, 'Submit'),
    () => expect(details).toHaveValue(wishes),
  );
  await expectScreen(page, 'Request sent');
  await rest(page);
  // Refused, lost, and then sent once.
  expect(posts).toHaveLength(3);
  await press(page, 'Done');
  await expectScreen(page, 'Settings');
});

test('people can write to the coach', async ({ page }) => {
  await openSignedIn(page, '/Client/Home/MeTab');
  await beginEmail(page, 'Consult with coach', 'coach@example.com');
});

test('people are signed out only after a question', async ({ page }) => {
  await openSignedIn(page, '/Client/Settings');
  await page.getByTestId('button_goToProfile').click();
  await press(page, 'Log out');
  // While the question is open, the buttons beneath it can't be reached.
  await expect(page.getByRole('button')).toHaveText(['Yes', 'No']);
  await press(page, 'No');
  await press(page, 'Log out');
  await press(page, 'Yes');
  await expect(page.getByLabel("What's your email?")).toBeVisible();
});

test('an account can be deleted', async ({ page }) => {
  await openSignedIn(page, '/Client/Settings/User/MyDetails');
  await press(page, 'Delete account');
  const goOn = page.getByTestId('button_proceedWithDeletion');
  await expect(goOn).toBeDisabled();
  const reason = page.getByRole('radio', { name: 'Technical issues' });
  await reason.click();
  await press(page, 'Continue');
  await press(page, 'Back');
  await expect(reason).toBeInViewport();
  await expect(reason).toBeChecked();
  await rest(page);
  await goBack(page, 'Personal information');
  await press(page, 'Delete account');
  await reason.click();
  await press(page, 'Continue');
  await persist(
    page,
    '/api/client',
    /Not today|No Internet connection/,
    async () => {
      await press(page, 'Delete account');
      await page.getByRole('dialog').getByRole('button', { name: 'Delete account' }).click();
    },
    () => expect(goOn).toBeEnabled(),
  );
  await expectScreen(page, 'Account deleted');
  await page.goBack();
  await expect(page.getByLabel("What's your email?")).toBeVisible();
});
