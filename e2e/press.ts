import type { Page } from '@playwright/test';

export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();

/**
 * Waits until the same button can be pressed again. A press that comes sooner is taken for the second half of a double
 * press, and ignored.
 */
export const rest = (page: Page) => page.waitForTimeout(500);
