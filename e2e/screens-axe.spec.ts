import { expect, type Page, test } from '@playwright/test';
import { findFaults } from './findFaults';
import { openSignedIn } from './signIn';

/** The address of each screen, and the heading that it has. */
const screens: Record<string, [path: string, heading: string][]> = {
  'the tabs': [
    ['/Client/Home/RunTab', 'Run'],
    ['/Client/Home/LearnTab', 'Learn'],
    ['/Client/Home/EatTab', 'Eat'],
    ['/Client/Home/MeTab', 'Me'],
    ['/Client/Learn/ArticleCategory?categoryId=1', 'Getting started'],
    ['/Client/Learn/Article/1', 'Your first weeks of running'],
  ],
  'the plan': [
    ['/Client/Plan/FullPlan', 'Weight loss plan'],
    ['/Client/Plan/PlanSelection', 'Running plans'],
    ['/Client/Plan/PlanSelectionDescription', 'Weight loss plan'],
    ['/Client/Me/WeightHistory', 'Weight history'],
    ['/Client/Me/WorkoutHistory', 'History'],
    ['/Client/Me/WeightLog', 'Update weight'],
  ],
  'the settings': [
    ['/Client/Settings', 'Settings'],
    ['/Client/Settings/Permissions', 'Permissions'],
    ['/Client/Settings/ContactSupport', 'Contact us'],
    ['/Client/Settings/User/MyDetails', 'Personal information'],
    ['/Client/Settings/User/ChangeName', 'Name'],
    ['/Client/Settings/User/DeleteAccount', 'Delete account'],
  ],
};

for (const [place, rows] of Object.entries(screens)) {
  test(`${place}: people who don’t see the screens can use them`, async ({ context, page }) => {
    test.slow();
    await context.grantPermissions(['geolocation', 'notifications']);
    await openSignedIn(page, '/', { hasRun: true, level: 6 });
    for (const [path, heading] of rows) {
      await page.goto(path);
      await expect(titles(page)).toHaveText(heading);
      // Until the splash screen has gone, the colours behind the texts can't be told.
      await titles(page).hover();
      await expect.poll(() => findFaults(page), path).toEqual([]);
    }
  });
}

test('somebody who comes back to a screen with the keyboard goes on where they left it', async ({ page }) => {
  await openSignedIn(page, '/Client/Settings');
  const row = page.getByRole('button', { name: 'Units' });
  await row.press('Enter');
  await expect(titles(page)).toHaveText('Units');
  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await expect(row).toBeFocused();
});

const titles = (page: Page) => page.getByRole('heading', { level: 1 });
