import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from '@playwright/test';
import { startChromium } from './startChromium';

const recorder = `http://localhost:${Number(process.env.BACKEND_PORT ?? 4010) + 3}`;

test('a run loses no point that was stored, whenever the browser is killed', async () => {
  test.setTimeout(180_000);
  const profile = await mkdtemp(join(tmpdir(), 'tarvo-kill-'));
  let confirmed = 0;
  for (let life = 1; life <= 12; life++) {
    const { context, kill } = await startChromium(profile);
    const page = await context.newPage();
    const found = page.waitForEvent('console', (message) => message.text().startsWith('found'));
    page.on('console', (message) => {
      const [word, point] = message.text().split(' ');
      if (word === 'confirmed') confirmed = Number(point);
    });
    await page.goto(recorder);
    const run = JSON.parse((await found).text().slice('found '.length));
    if (confirmed > 0) {
      expect(run.points.length, `after life ${life - 1}`).toBeGreaterThanOrEqual(confirmed);
      expect(run.points).toEqual(Array.from(run.points, (_, index) => index + 1));
      expect(run.distance).toBe(run.points.length);
    }
    await page.waitForTimeout(300 + Math.random() * 1500);
    await kill();
  }
  expect(confirmed).toBeGreaterThan(100);
  await rm(profile, { recursive: true, force: true });
});
