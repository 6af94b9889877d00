import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/**
 * Colours of text and background that the theme uses together, although some are hard to read. Any other pair that is
 * hard to read is a mistake.
 */
const pairsOfTheTheme = [
  '#ffffff on #11ab51',
  '#11ab51 on #ffffff',
  '#11ab51 on #edfaf3',
  '#ffffff on #1776e5',
  '#ffffff on #d85243',
  '#d85243 on #ffffff',
  '#787a80 on #ffffff',
  '#11ab51 on #f5f6f7',
  '#0f9949 on #f5f6f7',
  '#787a80 on #f5f6f7',
  '#787a80 on #e6e8eb',
];

/** Finds what would keep people from using the page who see it badly, or not at all. */
export async function findFaults(page: Page) {
  const { violations } = await new AxeBuilder({ page }).analyze();
  const faults = violations.flatMap(({ id, nodes }) =>
    nodes.map(({ any: [check], target }) =>
      id === 'color-contrast' ? `${check?.data.fgColor} on ${check?.data.bgColor}` : `${id} at ${target}`,
    ),
  );
  return [...new Set(faults)].filter((fault) => !pairsOfTheTheme.includes(fault));
}
