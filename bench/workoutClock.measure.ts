import type { Server } from 'node:http';
import { chromium } from '@playwright/test';
import { it } from 'vitest';
import { countDrawings } from '../e2e/countDrawings';
import { built } from '../scripts/build.mjs';
import { serveFolder } from '../scripts/serveFolder.mjs';
import { report } from './measures';

it('measures what is drawn again when the clock of a workout ticks', async () => {
  const server: Server = await serveFolder(built('gallery'), 4024);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await countDrawings(page);
  await page.goto('http://localhost:4024/#/workoutPlayer');
  await page.getByTestId('totalTime').waitFor();
  // After five seconds, the countdown to the exercise is over.
  await page.waitForTimeout(5000);
  const readTexts = () => page.evaluate<string[]>('drawnTops.splice(0).map((top) => top?.textContent ?? "")');
  await readTexts();
  await page.waitForTimeout(3000);
  const texts = await readTexts();
  const times = texts.filter((text) => /^[\d:]+$/.test(text));
  await browser.close();
  server.close();
  report({
    name: 'components drawn again by the clock of a workout with 30 exercises ÷ those that show a time',
    ratio: texts.length / times.length,
    bound: 1,
    figures: `${texts.length} ÷ ${times.length} in 3 seconds`,
  });
});
