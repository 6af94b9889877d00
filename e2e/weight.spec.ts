import { expect, type Page, test } from '@playwright/test';
import { press } from './press';
import { openSignedIn, switchOn } from './signIn';

/** In America, the midnight of Greenwich still belongs to the day before. */
const timezoneId = 'America/Los_Angeles';
test.use({ timezoneId, permissions: ['geolocation', 'notifications'] });

const day = 24 * 60 * 60 * 1000;
const writeToday = (options: Intl.DateTimeFormatOptions) =>
  new Date().toLocaleDateString('en', { timeZone: timezoneId, ...options });

const findField = (page: Page) => page.getByLabel('Weight (kg)');

async function logWeight(page: Page, weight: string) {
  await press(page, '+ Log weight');
  await findField(page).fill(weight);
  await press(page, 'Submit');
}

test('a new weight brings the goal closer', async ({ page }) => {
  // Without the card of the goal, the Me tab has a chart of the weight.
  await switchOn(page, 'goal_progress');
  await openSignedIn(page, '/Client/Home/MeTab', { hasRun: true });
  await expect(page.getByText(/^10 kg left until \w+ \d{4}$/)).toBeVisible();
  await press(page, '+ Log weight');
  await findField(page).fill('39,9');
  await expect(page.getByRole('alert')).toHaveText('Please check if the weight you entered is correct');
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await findField(page).fill('77,5');
  await press(page, 'Submit');
  await expect(page.getByText(/^9.5 kg left until \w+ \d{4}$/)).toBeVisible();
});

test('what is typed replaces the old weight, however often the field was pressed', async ({ page }) => {
  await openSignedIn(page, '/Client/Home/MeTab', { hasRun: true });
  await press(page, '+ Log weight');
  const field = findField(page);
  await expect(field).toBeFocused();
  await expect(field).toHaveValue('78');
  await field.click();
  await page.keyboard.type('77');
  // A press on what was typed replaces nothing.
  await field.click();
  for (let count = 0; count < 2; count++) await page.keyboard.press('ArrowRight');
  await page.keyboard.type(',4');
  await expect(field).toHaveValue('77,4');
  await press(page, '+0.1 kg');
  await expect(field).toHaveValue('77.5');
  await press(page, 'Submit');
  await expect(page.getByText('9.5 kg left until target goal')).toBeVisible();
});

test('a new weight appears in the chart', async ({ page }) => {
  await openSignedIn(page, '/Client/Home/MeTab', { hasRun: true });
  await logWeight(page, '77.4');
  await expect(page.getByText('9.4 kg left until target goal')).toBeVisible();
  // The scales have corrected the weight that was named in the questionnaire on the same day.
  await expect(page.getByText('0 kg lost', { exact: true })).toBeVisible();

  const point = page.getByTestId('button_weightPoint');
  await page.getByRole('radio', { name: 'Week' }).click();
  await expect(point).toHaveAccessibleName(`${writeToday({ weekday: 'short' })}: 77.4 kg`);
  await page.getByRole('radio', { name: 'Year' }).click();
  await expect(page.getByText(`January - December ${writeToday({ year: 'numeric' })}`)).toBeVisible();
  const month = writeToday({ month: 'short' });
  await expect(point).toHaveAccessibleName(`${month}: 77.4 kg`);
  await expect(page.getByText(month, { exact: true })).toBeVisible();
  await point.click();
  await expect(page.getByText('77.4 kg', { exact: true })).toBeVisible();
});

test('yesterday’s weight can be corrected', async ({ page }) => {
  const entries = page.getByTestId('button_weightHistoryRecord');
  const openLog = async () => {
    await press(page, 'See all');
    await page.getByRole('radio', { name: 'All' }).click();
  };
  await page.clock.install();
  await openSignedIn(page, '/Client/Home/MeTab', { hasRun: true });
  await logWeight(page, '77.4');
  await expect(page.getByText('9.4 kg left until target goal')).toBeVisible();

  await page.clock.setSystemTime(Date.now() + day);
  await openLog();
  await page.getByRole('button', { name: /, 77.4 kg$/ }).click();
  // After the reload, the day in the address is all that is left of the entry.
  await page.reload();
  await findField(page).fill('77');
  await press(page, 'Submit');
  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await openLog();
  await expect(entries).toHaveCount(1);
  // On New Year’s Day, the year stands before the month in place of the weekday.
  const date = writeToday({ month: 'short', day: 'numeric' });
  await expect(entries).toHaveAccessibleName(new RegExp(`^[\\w,]+ ${date}, 77 kg$`));

  // A look at it changes nothing, and what is logged next is today’s weight.
  await entries.click();
  await press(page, '-0.1 kg');
  await expect(findField(page)).toHaveValue('76.9');
  await press(page, 'Close');
  await logWeight(page, '76.5');
  await expect(page.getByRole('button', { name: 'Today, 76.5 kg' })).toBeVisible();
  await expect(page.getByRole('button', { name: / 77 kg$/ })).toBeVisible();
});
