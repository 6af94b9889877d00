import type { Page } from '@playwright/test';

/** A cue that was heard, "names/name_squats", and when, in seconds since the page was opened. */
export interface HeardCue {
  cue: string;
  second: number;
}

interface Phone {
  /** Metres a second, due north. */
  speed: number;
  heard: HeardCue[];
}

/**
 * For a page whose clock is moved forward. Neither the way that Chromium reports nor the sounds that it plays keep
 * pace with it, so a runner and a loudspeaker that do take their place. Call it before the page is opened.
 */
export async function keepPace(page: Page, speed: number) {
  await page.clock.install();
  await page.addInitScript(run, speed);
  await page.addInitScript(speak);
  return {
    run: (newSpeed: number) => page.evaluate((value) => void (phone.speed = value), newSpeed),
    readCues: () => page.evaluate(() => phone.heard),
  };
}
