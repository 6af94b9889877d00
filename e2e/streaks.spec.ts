import { readFile } from 'node:fs/promises';
import { expect, type Page, test } from '@playwright/test';
import { rest } from './press';
import { inSecondWeek, openSignedIn } from './signIn';

test('a run of 5 km earns a medal, leads to a goal, and its picture is shared whole', async ({
  context,
  page,
}) => {
  await context.grantPermissions(['geolocation', 'notifications']);
  // On a day with a workout in the plan, people are asked whether their run was that one.
  await page.clock.install({ time: inSecondWeek(0) });
  await openSignedIn(page, '/', { hasRun: true });
  await page.getByTestId('button_startFreeRun').waitFor();
  await page.goto('/Client/Me/WorkoutHistory');
  await page.getByTestId('button_headerRight').click();
  await page.getByRole('textbox', { name: 'Minutes' }).fill('40');
  await page.getByRole('textbox', { name: 'Distance' }).fill('5.2');
  await page.getByRole('button', { name: 'How did this activity feel?' }).click();
  await page.getByTestId('button_continue').click();
  await page.getByRole('button', { name: 'Save' }).click();

  const goOn = page.getByRole('button', { name: 'Continue' });
  await expect(page.getByText('Congrats on crushing your first milestone.')).toBeVisible();
  await goOn.click();
  await expect(page.getByRole('heading', { name: '1-run streak!' })).toBeFocused();
  await goOn.click();
  // Here, the same button accepts a goal.
  await expect(page.getByRole('heading', { name: 'Can you make it to 6 runs?' })).toBeFocused();
  await page.getByRole('button', { name: 'I’m not sure...' }).click();
  await page.getByRole('radio', { name: '12 runs' }).click();
  await rest(page);
  await page.getByRole('button', { name: 'Commit to my goal' }).dblclick();
  await expect(page.getByText('12 more runs to 12-run streak')).toBeVisible();
  await page.getByRole('button', { name: 'No', exact: true }).click();

  await page.getByRole('tab', { name: 'Me' }).click();
  await page.getByRole('button', { name: '5K run' }).click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Share' }).click();
  const picture = await readFile(await (await download).path(), 'base64');
  const { size, corners, darkShare } = await inspect(page, picture);
  expect(size).toEqual([1080, 1080]);
  // The blue background reaches all corners. "5K" stands in the middle of the medal, in letters so heavy that they
  // cover much of that part.
  for (const [red = 0, , blue = 0] of corners) expect(blue - red).toBeGreaterThan(80);
  expect(darkShare).toBeGreaterThan(0.4);
});

const inspect = (page: Page, picture: string) =>
  page.evaluate(async (base64) => {
    const image = new Image();
    image.src = `data:image/png;base64,${base64}`;
    await image.decode();
    const { width, height } = image;
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const context = canvas.getContext('2d');
    context?.drawImage(image, 0, 0);
    const read = (x: number, y: number, w = 1, h = 1) => [...(context?.getImageData(x, y, w, h).data ?? [])];
    const letters = read(450, 390, 180, 90).filter((_, index) => index % 4 === 0);
    return {
      size: [width, height],
      corners: [read(0, 0), read(1079, 0), read(0, 1079), read(1079, 1079)],
      darkShare: letters.filter((red) => red < 110).length / letters.length,
    };
  }, picture);
