import { writeFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { drawRunner } from './drawRunner';

/** Pictures a second of the film, which Chromium plays in place of its camera. */
const rate = 30;

/** Writes a film of four steps. Chromium repeats it without end. */
export async function recordRunner(page: Page, file: string, stepsPerMinute: number) {
  // The transpiler adds calls of a helper named `__name`, which the page doesn't have.
  await page.evaluate('globalThis.__name = (value) => value');
  await page.evaluate(`globalThis.drawRunner = ${drawRunner}`);
  const pictures = await page.evaluate(record, {
    count: (rate * 240) / stepsPerMinute,
    rate,
    stepsPerMinute,
  });
  await writeFile(file, Buffer.concat(pictures.map((picture) => Buffer.from(picture, 'base64'))));
}

/** Runs in the page, not in the test. */
function record({ count, rate, stepsPerMinute }: { count: number; rate: number; stepsPerMinute: number }) {
  const draw: typeof drawRunner = Reflect.get(globalThis, 'drawRunner');
  const canvas = document.createElement('canvas');
  canvas.width = 480;
  canvas.height = 640;
  const pen = canvas.getContext('2d');
  return Array.from({ length: count }, (_, picture) => {
    if (pen) draw(pen, picture / rate, stepsPerMinute);
    return canvas.toDataURL('image/jpeg').split(',')[1] ?? '';
  });
}
