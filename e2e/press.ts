import type { Page } from '@playwright/test';

export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();

/** A press that follows another on the same button sooner counts as its second half. */
export const rest = (page: Page) => page.waitForTimeout(500);
