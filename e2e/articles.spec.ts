import { expect, test } from '@playwright/test';
import { openSignedIn } from './signIn';

test.use({ permissions: ['notifications', 'geolocation'] });

test('without internet, the topics can still be opened', async ({ page, context }) => {
  await openSignedIn(page, '/Client/Learn/ArticleCategory?categoryId=1');
  await page.getByTestId('button_headerGoBack').last().click();
  await page.getByRole('tab', { name: 'Learn' }).click();
  const topic = page.getByRole('button', { name: 'Health & Safety' });
  await expect(topic).toBeVisible();
  await context.setOffline(true);
  await topic.click();
  await expect(page.getByRole('button', { name: 'When to stop at once' }).last()).toBeVisible();
});

test('without internet, only articles that somebody has read before can be opened', async ({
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
  await page.getByRole('button', { name: 'Finding shoes that fit, Read' }).click();
  await expect(text).toBeVisible();
  await expect(liked).toBeChecked();
  await goBack();
  const unread = page.getByRole('button', { name: 'How slow is slow enough?', exact: true });
  await unread.click();
  // The app tries a few times before it gives up.
  await expect(page.getByRole('alert')).toHaveText('No Internet connection');
  await goBack();
  await expect(unread).toBeVisible();
  await expect(page.getByRole('button', { name: 'Finding shoes that fit, Read' })).toBeVisible();
});
