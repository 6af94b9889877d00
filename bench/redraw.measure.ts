import type { Server } from 'node:http';
import { chromium } from '@playwright/test';
import { it } from 'vitest';
import { built } from '../scripts/build.mjs';
import { serveFolder } from '../scripts/serveFolder.mjs';
import { report } from './measures';

/**
 * Counts the components that React draws. React reports them to its developer tools, and in this browser the `hook`
 * takes their place.
 */
function countDrawn() {
  interface Fiber {
    flags: number;
    tag: number;
    alternate: Fiber | null;
    child: Fiber | null;
    sibling: Fiber | null;
    memoizedProps: { run?: number } | null;
  }
  const performedWork = 1;
  const functionLike = [0, 11, 14, 15];
  const isComponent = (fiber: Fiber) => functionLike.includes(fiber.tag);
  const drawn = new Set<Fiber>();
  const inRow = new Set<Fiber>();
  /** React keeps two records of each component and uses them in turn. Only one of the two is counted. */
  const add = (to: Set<Fiber>, fiber: Fiber) => {
    if (!fiber.alternate || !to.has(fiber.alternate)) to.add(fiber);
  };

  const visit = (fiber: Fiber | null, isInRow: boolean) => {
    for (let each = fiber; each; each = each.sibling) {
      const before = each.alternate;
      const isRow = isInRow || each.memoizedProps?.run === 3;
      if (isComponent(each) && isRow) add(inRow, each);
      if (isComponent(each) && before && each.flags & performedWork) add(drawn, each);
      // If a component still has the very same children, React has drawn nothing below it.
      if (isRow || each.child !== before?.child) visit(each.child, isRow);
    }
  };
  const hook = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
    onCommitFiberRoot(_id: number, root: { current: Fiber }) {
      visit(root.current.child, false);
    },
  };
  const forget = () => {
    drawn.clear();
    inRow.clear();
  };
  const count = () => ({ drawn: drawn.size, inRow: inRow.size });
  Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook, redraws: { forget, count } });
}

it('measures what is drawn again when one row of a long list changes', async () => {
  const server: Server = await serveFolder(built('gallery'), 4023);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(countDrawn);
  await page.goto('http://localhost:4023/#/longList');
  await page.getByTestId('run3').waitFor();
  await page.waitForTimeout(1000);
  await page.evaluate('redraws.forget()');
  await page.getByTestId('run3').click();
  await page.waitForTimeout(500);
  const { drawn, inRow } = (await page.evaluate('redraws.count()')) as { drawn: number; inRow: number };
  await browser.close();
  server.close();
  report({
    name: 'components drawn again when one row of 1,000 changes ÷ components of that row',
    ratio: drawn / inRow,
    bound: 1,
    figures: `${drawn} ÷ ${inRow}`,
  });
});
