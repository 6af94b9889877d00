import { expect, type Locator, type Page, test } from '@playwright/test';
import { countDrawings } from './countDrawings';
import { rest } from './press';

const open = (page: Page, family: string) => page.goto(`/#/${family}`);

/** Points from the left edge of the screen. */
const middleOf = async (part: Locator) => {
  const { x = 0, width = 0 } = (await part.boundingBox()) ?? {};
  return x + width / 2;
};

test.describe('a text field', () => {
  test.beforeEach(({ page }) => open(page, 'inputs'));

  test('shows only what its screen accepts: a seventh digit never appears, pasted or typed', async ({
    page,
  }) => {
    const code = page.getByRole('textbox', { name: 'Code' });
    await code.pressSequentially('12 34567');
    await expect(code).toHaveValue('123456');
    await code.fill('9-8-7-6-5-4-3');
    await expect(code).toHaveValue('987654');
  });

  test('says what is wrong with its text until the text is changed', async ({ page }) => {
    const code = page.getByRole('textbox', { name: 'Code' });
    const note = page.getByText('This code is wrong or too old');
    await code.fill('987654');
    await expect(note).toBeVisible();
    await expect(code).toHaveAttribute('aria-invalid', 'true');
    await code.press('Backspace');
    await expect(note).toBeHidden();
  });

  test('is cleared by its button, which is there while there is something to clear', async ({ page }) => {
    const name = page.getByRole('textbox', { name: 'First name' });
    const clear = page.getByTestId('button_resetText');
    await expect(clear).toBeHidden();
    await name.click();
    await clear.click();
    await expect(name).toHaveValue('');
    await expect(name).toBeFocused();
    await expect(clear).toBeHidden();
    await page.keyboard.type('Jo');
    await expect(name).toHaveValue('Jo');
  });

  test('takes nothing while it is disabled', async ({ page }) => {
    await expect(page.getByTestId('input_lastName')).not.toBeEditable();
  });

  test('moves its label up when somebody begins to write', async ({ page }) => {
    const label = page.getByText('E-mail', { exact: true });
    const before = await label.boundingBox();
    await page.getByTestId('input_email').focus();
    await expect.poll(async () => ((await label.boundingBox())?.y ?? 0) - (before?.y ?? 0)).toBe(-9);
    await expect(label).toHaveCSS('font-size', '13px');
  });
});

test('notes grow with their lines and stay in sight', async ({ page }) => {
  await open(page, 'inputs');
  const notes = page.getByTestId('input_notes');
  const before = await notes.boundingBox();
  await notes.click();
  for (let line = 1; line <= 8; line++) {
    await page.keyboard.type(`Kilometre ${line}`);
    await page.keyboard.press('Enter');
  }
  await page.keyboard.type('Done');
  const after = await notes.boundingBox();
  expect(after?.height).toBeGreaterThan((before?.height ?? 0) + 100);
  const frame = await page.getByTestId('notesPage').boundingBox();
  const distance = async () => {
    const { y = 0, height = 0 } = (await notes.boundingBox()) ?? {};
    return (frame?.y ?? 0) + (frame?.height ?? 0) - (y + height);
  };
  await expect.poll(distance).toBeGreaterThan(0);
});

test('a choice of three slides to what was pressed', async ({ page }) => {
  await open(page, 'inputs');
  const month = page.getByRole('radio', { name: 'Month' });
  // Before the thumb come the two lines between the options.
  const thumb = page.getByRole('radiogroup').first().locator('> :nth-child(3)');
  await month.click();
  await expect(month).toBeChecked();
  await expect.poll(() => middleOf(thumb)).toBeCloseTo(await middleOf(month), 0);
  await page.getByRole('radio', { name: 'Year' }).press(' ');
  await expect(page.getByRole('radio', { name: 'Year' })).toBeChecked();
  await expect(month).not.toBeChecked();
});

test('a picker field says what is missing, then what was chosen, also to a screen reader', async ({
  page,
}) => {
  await open(page, 'inputs');
  const field = page.getByRole('button', { name: 'How did it feel?' });
  await expect(field.getByText('This field is mandatory')).toBeVisible();
  await expect(field).toHaveAccessibleName('How did it feel?, This field is mandatory');
  await field.click();
  await expect(field.getByText('4 – Moderate')).toBeVisible();
  await expect(field).toHaveAccessibleName('How did it feel?, 4 – Moderate');
});

test.describe('a checkbox or a switch', () => {
  test.beforeEach(({ page }) => open(page, 'controls'));

  test('can be pressed anywhere in its row', async ({ page }) => {
    const fish = page.getByRole('checkbox', { name: 'Fish' });
    await fish.click({ position: { x: 20, y: 20 } });
    await expect(fish).toBeChecked();

    const notifications = page.getByRole('switch', { name: 'Notifications' });
    const { width = 0, height = 0 } = (await notifications.boundingBox()) ?? {};
    await notifications.click({ position: { x: width - 30, y: height / 2 } });
    await expect(notifications).toBeChecked();
    await expect(page.getByText('Pressed 1 times')).toBeVisible();
  });

  test('can be pressed with the space key', async ({ page }) => {
    const fish = page.getByRole('checkbox', { name: 'Fish' });
    await fish.press(' ');
    await expect(fish).toBeChecked();
    await rest(page);
    await fish.press(' ');
    await expect(fish).not.toBeChecked();
  });

  test('takes a double press for one', async ({ page }) => {
    await page.getByRole('checkbox', { name: 'Order the rest' }).dblclick();
    await expect(page.getByText('Ordered 1 times')).toBeVisible();
  });

  test('can’t be pressed while it is disabled', async ({ page }) => {
    await expect(page.getByRole('checkbox', { name: 'One too many' })).toBeDisabled();
  });

  test('turns green when it is on', async ({ page }) => {
    const green = 'rgb(17, 171, 81)';
    for (const row of [
      page.getByRole('checkbox', { name: 'Fish' }),
      page.getByRole('radio', { name: 'Deutsch' }),
      page.getByRole('switch', { name: 'Notifications' }),
      page.getByRole('checkbox', { name: 'Blueberries' }),
    ]) {
      const control = row.locator('> :last-child');
      await expect(control).not.toHaveCSS('background-color', green);
      await row.click();
      await expect(control).toHaveCSS('background-color', green);
    }
  });
});

test('the knob of a switch is on the right while it is on', async ({ page }) => {
  await open(page, 'controls');
  const warmUp = page.getByRole('switch', { name: 'Warm-up' });
  const track = warmUp.locator('> div');
  const distance = async () => (await middleOf(track.locator('> div'))) - (await middleOf(track));
  expect(await distance()).toBeGreaterThan(0);
  await warmUp.click();
  await expect(warmUp).not.toBeChecked();
  await expect.poll(distance).toBeLessThan(0);
});

test('a card opens and closes, and what is closed is out of reach', async ({ page }) => {
  await open(page, 'cells');
  const carrots = page.getByText('Carrots');
  await expect(carrots).toBeHidden();
  await page.getByRole('button', { name: 'Vegetables', expanded: false }).click();
  await expect(carrots).toBeVisible();
  await page.getByRole('button', { name: 'Vegetables', expanded: true }).click();
  await expect(carrots).toBeHidden();
  await page.getByRole('button', { name: 'Show fewer splits' }).click();
  await expect(page.getByRole('button', { name: 'Show all splits' })).toBeVisible();
});

test('a menu row is only a button if it leads somewhere', async ({ page }) => {
  await open(page, 'cells');
  await page.getByRole('button', { name: 'Language, English' }).click();
  await expect(page.getByText('Opened: Language')).toBeVisible();
  await expect(page.getByTestId('version')).not.toHaveRole('button');
});

test('the rows of a long list look like one card', async ({ page }) => {
  await open(page, 'cells');
  const corners = (name: string) =>
    page.getByText(name, { exact: true }).evaluate((text) => {
      let row: Element | null = text;
      while (row && getComputedStyle(row).backgroundColor !== 'rgb(255, 255, 255)') row = row.parentElement;
      const { borderTopLeftRadius, borderBottomRightRadius } = getComputedStyle(row ?? text);
      return [borderTopLeftRadius, borderBottomRightRadius];
    });
  expect(await corners('Monday run')).toEqual(['16px', '0px']);
  expect(await corners('Intervals')).toEqual(['0px', '0px']);
  expect(await corners('Long run')).toEqual(['0px', '16px']);
  /** How far the other rows are from the first one. */
  const distances = async () => {
    const [first = 0, ...others] = await Promise.all(
      ['Monday run', 'Recovery walk', 'Intervals', 'Long run'].map(
        async (name) => (await page.getByText(name, { exact: true }).boundingBox())?.y ?? 0,
      ),
    );
    return others.map((top) => top - first);
  };
  const before = await distances();
  await page.getByRole('button', { name: 'Show one' }).click();
  await expect.poll(() => corners('Monday run')).toEqual(['16px', '16px']);
  await rest(page);
  await page.getByRole('button', { name: 'Show all' }).click();
  // With other distances, a row would cover the line above it.
  await expect.poll(distances).toEqual(before);
});

test('header controls act, and disabled ones don’t', async ({ page }) => {
  await open(page, 'headers');
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Save' }).first().click();
  await expect(page.getByText('Controls pressed 2 times')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Save' }).last()).toBeDisabled();
});

test('a long title in a header doesn’t cover the buttons beside it', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await open(page, 'headers');
  const title = await page.getByRole('heading', { name: 'Herzfrequenz' }).boundingBox();
  const reset = await page.getByText('Zurücksetzen').boundingBox();
  expect(title?.x).toBeGreaterThanOrEqual(16 + 24 + 8);
  expect((title?.x ?? 0) + (title?.width ?? 0)).toBeLessThanOrEqual(Math.ceil(reset?.x ?? 0) - 8);
});

test('when the window is made narrower, nothing stays wider than it', async ({ page }) => {
  const wide = { width: 430, height: 844 };
  for (const family of ['largeHeader', 'imageHeader', 'inputs', 'pages', 'progress', 'overlays']) {
    await page.setViewportSize(wide);
    await open(page, family);
    await page.getByRole('main').locator('*').first().waitFor();
    await page.setViewportSize({ width: 320, height: 568 });
    const findWider = () =>
      page
        .getByRole('main')
        .locator('div')
        .evaluateAll(
          (parts) => parts.filter((part) => part.getBoundingClientRect().width > innerWidth).length,
        );
    await expect.poll(findWider, { message: family }).toBe(0);
  }
  await open(page, 'largeHeader');
  await expect(page.getByRole('button', { name: 'Inbox' })).toBeInViewport({ ratio: 1 });
});

test('quick presses on the arrow lead through the weeks up to the last one', async ({ page }) => {
  await open(page, 'headers');
  const next = page.getByRole('button', { name: 'Next week' });
  await expect(next).toBeVisible();
  await expect(page.getByRole('button', { name: 'Previous week' })).toBeHidden();
  for (const name of ['Next week', 'Two weeks ahead', 'Three weeks ahead']) {
    await next.click();
    await expect(page.getByRole('heading', { name })).toBeVisible();
  }
  await expect(next).toBeHidden();
  await page.getByRole('button', { name: 'Previous week' }).click();
  await expect(page.getByRole('heading', { name: 'Two weeks ahead' })).toBeVisible();
});

test('a scale names the bounds between its bands', async ({ page }) => {
  await open(page, 'progress');
  const bounds = page.getByText(/^\d+$/);
  await expect(bounds).toHaveText(['10', '20', '30', '10', '20', '30', '10', '20', '30']);
});

test('the milestones of a bar stand side by side', async ({ page }) => {
  await open(page, 'progress');
  const topOf = async (milestone: string) =>
    (await page.getByText(milestone, { exact: true }).first().boundingBox())?.y;
  expect(await topOf('20 km')).toBe(await topOf('0 km'));
});

test('a bar has a tick at each milestone that is reached', async ({ page }) => {
  await open(page, 'progress');
  const ticksAt = (milestone: string) =>
    page
      .getByText(milestone, { exact: true })
      .locator('xpath=../..')
      .evaluateAll((dots) => dots.map((dot) => dot.querySelector('svg') !== null));
  // On three bars, which show -1, 4 and 25 km.
  await expect.poll(() => ticksAt('2 km')).toEqual([false, true, true]);
  await expect.poll(() => ticksAt('20 km')).toEqual([false, false, true]);
});

test('the header over a picture is opaque once the picture is scrolled away, and transparent again when it is back', async ({
  page,
}) => {
  await open(page, 'imageHeader');
  const title = page.getByText('Hills before breakfast').last();
  const opacity = () =>
    title.evaluate((text) => Number(getComputedStyle(text.parentElement ?? text).opacity));
  expect(await opacity()).toBe(0);
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 500);
  await expect.poll(opacity).toBe(1);
  await page.mouse.wheel(0, -500);
  await expect.poll(opacity).toBe(0);
});

test('the header over a picture leads back', async ({ page }) => {
  await open(page, 'imageHeader');
  await page.getByTestId('button_headerGoBack').click();
  await expect(page.getByTestId('backs')).toHaveText('Went back 1 times');
});

test('tabs move their line to the chosen one and keep it in sight', async ({ page }) => {
  await open(page, 'bars');
  const snacks = page.getByRole('tab', { name: 'Zwischenmahlzeiten' });
  await snacks.click();
  await expect(snacks).toHaveAttribute('aria-selected', 'true');
  const line = page.getByRole('tablist').last().locator('> div > :last-child');
  for (const part of [snacks, line]) {
    await expect.poll(async () => Math.abs((await middleOf(part)) - 195)).toBeLessThan(2);
  }
});

test('tabs are equally wide, unless a small screen would cut off a long word', async ({ page }) => {
  await open(page, 'bars');
  const widthOf = async (name: string) =>
    (await page.getByRole('tab', { name }).first().boundingBox())?.width;
  const [plan, list] = ['Plan alimenticio', 'Lista de la compra'] as const;
  expect(await widthOf(list)).toBe(await widthOf(plan));
  await page.setViewportSize({ width: 320, height: 568 });
  await page.reload();
  expect(await widthOf('Breakfast')).toBe(await widthOf('Snacks'));
  for (const word of [plan, list]) {
    const text = page.getByRole('tab', { name: word }).getByText(word);
    expect(await text.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
  }
});

test('small controls leave room for a thumb', async ({ page }) => {
  await open(page, 'headers');
  for (const name of ['Back', 'Close', 'Next week']) {
    const { height = 0 } = (await page.getByRole('button', { name }).first().boundingBox()) ?? {};
    expect(height, name).toBe(44);
  }
});

test('nothing slides where motion is reduced', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await open(page, 'bars');
  const line = page.getByRole('tablist').first().locator('> :last-child');
  await expect(line).toHaveCSS('transition-duration', '0s');
  await open(page, 'controls');
  const knob = page.getByTestId('button_toggleWarmUp').locator('div div');
  await expect(knob).toHaveCSS('transition-duration', '0s');
});

test('a button of an action bar reports its key', async ({ page }) => {
  await open(page, 'bars');
  await page.getByTestId('button_start').first().click();
  await expect(page.getByText('Selected: start')).toBeVisible();
  await page.getByTestId('button_nutrition:log').click();
  await expect(page.getByText('Selected: consumed')).toBeVisible();
});

test('links only open web pages and e-mails', async ({ page, context }) => {
  await open(page, 'articles');
  for (const [link, opened] of [
    ['the first half hour', 'https://example.com/breathing'],
    ['Write to us', 'mailto:coach@example.com'],
    ['win a prize', 'a broken link'],
  ] as const) {
    await page.getByRole('link', { name: link }).click();
    await expect(page.getByText(`Opened: ${opened}`)).toBeVisible();
  }
  expect(await page.evaluate(() => 'isHacked' in window)).toBe(false);
  expect(context.pages()).toHaveLength(1);

  await open(page, 'bars');
  await page.getByRole('link', { name: 'javascript:document.body.remove()' }).click();
  await expect(page.getByText('Opened: a broken link')).toBeVisible();
});

test('no script and no frame in an article is loaded', async ({ page, context }) => {
  const requests: string[] = [];
  context.on('request', (request) => requests.push(request.url()));
  await open(page, 'articles');
  await page.getByRole('link', { name: 'Write to us' }).waitFor();
  await page.waitForLoadState('networkidle');
  expect(await page.evaluate(() => 'isHacked' in window)).toBe(false);
  await expect(page.locator('iframe, object, script:not([src*="/_expo/"])')).toHaveCount(0);
  expect(requests.filter((url) => url.includes('example.com'))).toEqual([]);
});

test('the card of an article opens it', async ({ page }) => {
  await open(page, 'articles');
  await page.getByTestId('button_articleCard').first().click();
  await expect(page.getByText('Opened: article 7 from topReads')).toBeVisible();
});

test('an article appears although its first download failed', async ({ page }) => {
  let failures = 0;
  await page.route(
    /ArticleBody/,
    (route) => {
      failures += 1;
      return route.abort();
    },
    { times: 1 },
  );
  await open(page, 'articles');
  await expect(page.getByRole('heading', { name: 'Before you start', level: 2 })).toBeVisible();
  expect(failures).toBe(1);
});

test('the headings of an article are no bolder than others', async ({ page }) => {
  await open(page, 'articles');
  // This typeface is bold already. If it were also set to bold, a browser would make it even bolder.
  await expect(page.getByText('Before you start')).toHaveCSS('font-weight', '400');
});

test.describe('the animation for a plan that is being made', () => {
  test.beforeEach(async ({ page }) => {
    await page.clock.install();
    await open(page, 'calculating');
    await expect(page.getByText('Ready 0 times')).toBeVisible();
  });

  test('ends once, two and a half seconds after its start', async ({ page }) => {
    await page.clock.runFor(2300);
    await expect(page.getByRole('progressbar')).toHaveText('100%');
    await expect(page.getByText('Ready 0 times')).toBeVisible();
    await page.clock.runFor(3000);
    await expect(page.getByText('Ready 1 times')).toBeVisible();
  });

  test('ticks each step when its turn has come', async ({ page }) => {
    await page.clock.pauseAt(Date.now() + 60_000);
    await page.getByRole('button', { name: 'Again' }).click();
    const tickOf = (step: string) => page.getByText(step).locator('xpath=../*[last()]');
    await page.clock.runFor(1200);
    await expect(tickOf('Estimating your needs')).toHaveCSS('opacity', '1');
    await expect(tickOf('Your personalized plan is ready!')).toHaveCSS('opacity', '0');
    await page.clock.runFor(400);
    await expect(tickOf('Your personalized plan is ready!')).toHaveCSS('opacity', '1');
  });

  test('doesn’t report its end if its screen was left before', async ({ page }) => {
    await page.clock.runFor(2300);
    await page.getByRole('button', { name: 'Leave' }).click();
    await page.clock.runFor(3000);
    await expect(page.getByText('Ready 0 times')).toBeVisible();
  });
});

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test.describe(`the countdown before a workout (motion: ${reducedMotion})`, () => {
    test.beforeEach(async ({ page }) => {
      await page.emulateMedia({ reducedMotion });
      await page.addInitScript(() => {
        const felt: unknown[] = [];
        Object.assign(window, { felt });
        Object.defineProperty(navigator, 'vibrate', { value: (pattern: unknown) => felt.push(pattern) });
      });
      await page.clock.install();
      await open(page, 'countIn');
      await page.clock.pauseAt(Date.now() + 60_000);
      await page.getByRole('button', { name: 'Start a workout' }).click();
    });

    test('lets the workout begin after three seconds at most', async ({ page }) => {
      await page.clock.runFor(2400);
      await expect(page.getByText('Go!')).toHaveCSS('opacity', '1');
      // The keyboard can't reach the workout before it has begun.
      const end = page.getByRole('button', { name: 'End the workout', includeHidden: true });
      await end.focus();
      await expect(end).not.toBeFocused();
      await page.clock.runFor(500);
      await expect(page.getByText('Go!')).toHaveCount(0);
      await end.focus();
      await expect(end).toBeFocused();
    });

    test('can be felt at each beat', async ({ page }) => {
      await page.clock.runFor(2900);
      await expect(page.getByText('Go!')).toHaveCount(0);
      const [press, beat, success] = [10, 40, [20, 60, 30]];
      expect(await page.evaluate('felt')).toEqual([press, beat, beat, beat, beat, success]);
    });
  });
}

test('a press in a list of 1,000 rows draws its row again and nothing else', async ({ page }) => {
  const readDrawings = await countDrawings(page);
  await open(page, 'longList');
  const row = page.getByRole('checkbox', { name: 'Run 7, 30 min' });
  await row.waitFor();
  await page.waitForTimeout(500);
  expect((await readDrawings('run7')).outside).toBeGreaterThan(0);
  await row.click();
  await expect(row).toBeChecked();
  await page.waitForTimeout(500);
  const { inside, outside } = await readDrawings('run7');
  expect(outside).toBe(0);
  expect(inside).toBeGreaterThan(0);
  expect(inside).toBeLessThan(40);
});
