import { expect, test } from '@playwright/test';
import { openSignedIn } from './signIn';

test.use({ permissions: ['notifications', 'geolocation'] });

test('an article that was read and rated can be opened again without internet; one that can’t be fetched stays unread', async ({
  page,
  context,
}) => {
  await openSignedIn(page, '/Client/Learn/ArticleCategory?categoryId=1');
  await page.getByRole('button', { name: 'Finding shoes that fit' }).click();
  const text = page.getByText('No shoe protects everybody from injuries', { exact: false });
  await expect(text).toBeVisible();
  const liked = page.getByRole('radio', { name: '👍' });
  await liked.click();
  await expect(liked).toBeChecked();
  const goBack = () => page.getByTestId('button_headerGoBack').last().click();
  await goBack();

  await context.setOffline(true);
  await page.getByTestId('button_openArticle_3').click();
  await expect(text).toBeVisible();
  await expect(liked).toBeChecked();
  await goBack();
  await page.getByRole('button', { name: 'How slow is slow enough?' }).click();
  // The app tries a few times before it gives up.
  await expect(page.getByRole('alert')).toHaveText('No Internet connection');
  await goBack();
  await expect(page.getByTestId('button_openArticle_3')).toBeVisible();
  await expect(page.getByTestId('button_openArticle_2')).toBeHidden();
  await goBack();
  await page.getByRole('tab', { name: 'Learn' }).click();
  await page.getByRole('button', { name: 'Health & Safety' }).click();
  await expect(page.getByRole('heading', { name: 'Health & Safety' })).toBeVisible();
});
