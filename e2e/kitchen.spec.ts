import { readFileSync } from 'node:fs';
import { type BrowserContext, expect, type Page, type Route, test } from '@playwright/test';
import { set, startOfISOWeek } from 'date-fns';
import { nutritionPlanStatus } from '@/constants/nutrition';
import { signIn } from '../server/testing/signUp';
import { press } from './press';
import { backend, openSignedIn, sendFromElsewhere } from './signIn';

const eatTab = '/Client/Home/EatTab';
const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

/** Later in the week, the shopping list may hold no almonds. */
const lateOnMonday = set(startOfISOWeek(new Date()), { hours: 23, minutes: 50 });

test.use({ permissions: ['geolocation', 'notifications'] });

test('a meal plan has no dish that somebody is allergic to', async ({ page }) => {
  const nuts = page.getByRole('checkbox', { name: 'Nuts' });
  const email = await test.step('answers the questions about food', async () => {
    const address = await openSignedIn(page, eatTab);
    await press(page, 'Get meal plan');
    await nuts.click();
    for (let question = 1; question < 6; question++) {
      await expect(page.getByText(`${question} of 6`)).toBeVisible();
      await press(page, 'Next');
    }
    await press(page, 'No restrictions');
    await expect(page.getByText('Please be patient')).toBeVisible();
    return address;
  });
  await test.step('finds no dish with nuts in the plan', async () => {
    await waitForPlan(email);
    await openTab(page, 'Me');
    await openTab(page, 'Eat');
    await choose(page, 'Change');
    await openTab(page, 'Snack');
    await expect(page.getByRole('button', { name: /^Yogurt with pear/ })).toBeVisible();
    await expect(page.getByRole('button', { name: /almonds/i })).toBeHidden();
  });
  await test.step('finds the allergy ticked when the questions come again', async () => {
    await page.goto('/Client/Settings');
    await press(page, 'Food preferences');
    await expect(nuts).toBeChecked();
  });
});

test('a phone that doesn’t know what somebody can’t eat doesn’t answer “None” or “I eat them all” by itself', async ({
  page,
}) => {
  await openWithPlan(page, '/Client/Settings');
  await press(page, 'Food preferences');
  for (const answer of ['None', 'I eat them all']) {
    const usual = page.getByRole('checkbox', { name: answer });
    await usual.waitFor();
    // If the app ticked it by itself, it would have done so by now.
    await page.waitForTimeout(1000);
    await expect(usual).not.toBeChecked();
    await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
    await usual.click();
    await press(page, 'Next');
  }
});

test('a meal can be exchanged for another dish', async ({ page }) => {
  await openWithPlan(page);
  const lunch = page.getByRole('button', { name: /^Lunch, / });
  const oldLunch = await lunch.getAttribute('aria-label');
  await lunch.click();
  await press(page, 'Change');
  await page
    .getByTestId(/^button_meal_\d+$/)
    .first()
    .click();
  await expect(page).toHaveURL(/EatTab/);
  await expect(lunch).not.toHaveAttribute('aria-label', oldLunch ?? '');
  // The meals of later days can be exchanged, too, but not logged yet.
  await press(page, 'Next week');
  await expect(page.getByRole('button', { name: /^(Log|Skip|Change), / })).toHaveText(
    Array(5).fill('Change'),
  );
});

test('a meal can be logged or skipped', async ({ page }) => {
  await openWithPlan(page);
  await choose(page, 'Log');
  await expect(page.getByRole('button', { name: /^Breakfast, .*, Logged$/ })).toBeVisible();
  await choose(page, 'Skip');
  await expect(page.getByRole('button', { name: /^Morning snack, .*, Skipped$/ })).toBeVisible();
  await expect(page.getByRole('tab', { name: /^Today, .*, Logged: 20%$/ })).toBeVisible();
  await openTab(page, 'Me');
  await expect(page.getByRole('button', { name: /, Morning snack • .*, Skipped$/ })).toBeVisible();
  await page.getByRole('button', { name: /, Breakfast • .*, Logged$/ }).click();
  await expect(page.getByRole('heading', { name: 'Step by step' })).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Show more');
  await choose(page, 'Unlog');
  await expect(page.getByRole('button', { name: /^Breakfast, .* kcal$/ })).toBeVisible();
});

test('a recipe says how the dish is made', async ({ page }) => {
  await openWithPlan(page);
  await page.getByRole('button', { name: /^Breakfast, / }).click();
  await expect(page.getByRole('heading', { name: 'Step by step' }).locator('+ *')).toHaveText(/^1\.\w/);
});

test('after midnight, the meal plan shows the new day', async ({ page }) => {
  await page.clock.install({ time: lateOnMonday });
  await openWithPlan(page);
  await expect(page.getByRole('heading', { name: /^Today\W+Monday$/ })).toBeVisible();
  await page.getByRole('button', { name: /^Dinner, / }).click();
  const log = page.getByRole('button', { name: 'Log', exact: true });
  await expect(log).toBeVisible();
  await page.clock.fastForward('11:00');
  await expect(log).toBeHidden();
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: /^Today\W+Tuesday$/ })).toBeVisible();
  // Other days can still be chosen.
  await press(page, 'Next week');
  await expect(page.getByRole('heading', { name: 'Monday', exact: true })).toBeVisible();
});

test('the sources of the meal plan can be opened', async ({ context, page }) => {
  await openWithPlan(page);
  await press(page, 'Sources');
  const guidelines = 'https://www.dietaryguidelines.gov/';
  await context.route(guidelines, (route) => route.fulfill());
  const source = context.waitForEvent('page');
  await page.getByRole('link', { name: guidelines }).click();
  await expect(await source).toHaveURL(guidelines);
});

test('the shopping can be done without reception', async ({ page, context }) => {
  await openWithPlan(page);
  await createShoppingList(page);
  const onList = page.getByRole('checkbox');
  await expect(onList.first()).toBeVisible();
  const leaveCellar = await goToCellar(page, context);
  await onList.nth(0).click();
  await onList.nth(2).click();
  await page.reload();
  await openTab(page, 'Shopping list');
  await expect(onList.nth(0)).toBeChecked();
  await expect(onList.nth(1)).not.toBeChecked();
  await onList.nth(1).click();

  const sent = new Set<string>();
  page.on('response', (response) => {
    if (response.url().includes('/shopping-list/ingredient/') && response.ok()) sent.add(response.url());
  });
  await leaveCellar();
  await expect.poll(() => sent.size).toBe(3);
  await press(page, 'I’ve finished shopping');
  await page.getByRole('dialog').getByRole('button', { name: 'I’ve finished shopping' }).click();
  await expect(onList.last()).toBeDisabled();
});

test('a tablet in the kitchen shows what was bought on a phone', async ({ page }) => {
  const email = await openWithPlan(page);
  const request = page.waitForRequest('**/api/shopping-list?*');
  await createShoppingList(page);
  const bought = page.getByRole('checkbox').first();
  await expect(bought).not.toBeChecked();
  const { searchParams } = new URL((await request).url());
  const id = (await bought.getAttribute('data-testid'))?.replace('button_ingredient_', '');
  await sendFromElsewhere(page, email, `shopping-list/ingredient/${id}`, {
    is_bought: true,
    bought_from: searchParams.get('bought_from'),
    bought_to: searchParams.get('bought_to'),
  });
  await openTab(page, 'Me');
  await openTab(page, 'Eat');
  await expect(bought).toBeChecked();
});

test('after an allergy was named on a phone, a tablet has no nuts on its shopping list', async ({ page }) => {
  await page.clock.install({ time: lateOnMonday });
  const email = await openWithPlan(page);
  await createShoppingList(page);
  const almonds = page.getByRole('checkbox', { name: /^Almonds/ });
  await expect(almonds).toBeVisible();
  // After midnight, yesterday’s list is still good.
  await page.clock.fastForward('11:00');

  await sendFromElsewhere(page, email, 'meals/questions', { allergies: ['nuts'] });
  await waitForPlan(email);
  await page.clock.fastForward('15:00');
  await expect(almonds).toBeHidden();
  await expect(page.getByRole('checkbox').first()).toBeVisible();
});

for (const unit_system of ['metric', 'imperial'] as const) {
  test(`every recipe has the right amounts for one, two and four, ${unit_system}`, async ({ page }) => {
    // It opens some twenty recipes.
    test.slow();
    await openWithPlan(page, eatTab, unit_system);
    const recipes = new Map<string, string>();
    // After six days, each recipe of the plan has been on the menu.
    for (const day of [0, 1, 2, 3, 4, 5]) {
      await page.getByTestId(`button_day_${day}`).click();
      for (const type of ['breakfast', 'morning_snack', 'lunch', 'evening_snack', 'dinner']) {
        const card = page.getByTestId(`button_meal_${type}`);
        const title = (await card.getAttribute('aria-label'))?.split(', ')[1] ?? '';
        if (recipes.has(title)) continue;
        await card.click();
        recipes.set(title, await readAmounts(page));
        await press(page, 'Back');
        await expect(page).toHaveURL(/EatTab/);
      }
    }
    const read = [...recipes].sort().map(([title, amounts]) => `${title}\n${amounts}\n`);
    const file = `${__dirname}/amounts/${unit_system}.txt`;
    expect(read.join('\n')).toBe(readFileSync(file, 'utf8'));
  });
}

/** Signs in somebody who has a meal plan, and returns their address. */
const openWithPlan = (page: Page, path = eatTab, unit_system: 'metric' | 'imperial' = 'metric') =>
  openSignedIn(page, path, { answers: { would_like_meal_plan: 'meal_plan_yes', unit_system } });

/** Waits until the server has made the meal plan that somebody has asked for. */
async function waitForPlan(email: string) {
  const { idToken } = await signIn(backend, email);
  const headers = { authorization: `Bearer ${idToken}` };
  const readStatus = async () => (await (await fetch(`${backend}/api/meals`, { headers })).json()).status;
  await expect.poll(readStatus).toBe(nutritionPlanStatus.GENERATED);
}

/** Presses this button on the first meal of the day that has it. */
const choose = (page: Page, choice: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${choice}, `) })
    .first()
    .click();

async function createShoppingList(page: Page) {
  await openTab(page, 'Shopping list');
  await press(page, 'Create shopping list');
}

/** A line for each ingredient. */
async function readAmounts(page: Page) {
  const card = page.getByTestId('button_collapsibleCell_ingredients').locator('..');
  const readColumn = async () => (await card.innerText()).split('\n').slice(2);
  await expect(card).toBeVisible();
  const one = await readColumn();
  await page.getByTestId('button_plus').click({ clickCount: 3 });
  const four = await readColumn();
  await page.getByTestId('button_minus').click({ clickCount: 2 });
  const two = await readColumn();
  const lines = one.map((text, index) =>
    index % 2 === 0 ? `  ${text}: ` : `${[text, two[index], four[index]].join(' | ')}\n`,
  );
  return lines.join('').trimEnd();
}

/**
 * Cuts the page off from the internet, as in the cellar of a shop. The app's own files still load: on a phone they are
 * installed with it. Returns a function that brings the internet back.
 */
async function goToCellar(page: Page, context: BrowserContext) {
  const isOutside = (route: Route) =>
    route.request().method() === 'HEAD' || route.request().url().startsWith(backend);
  await context.route('**/*', (route) => (isOutside(route) ? route.abort() : route.continue()));
  await page.evaluate(() => dispatchEvent(new Event('offline')));
  return async () => {
    await context.unroute('**/*');
    await page.evaluate(() => dispatchEvent(new Event('online')));
  };
}
