import type { Page } from '@playwright/test';

/** The fields of React's own record of a component that are needed here. */
interface Fiber {
  tag: number;
  type: unknown;
  flags: number;
  stateNode: unknown;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

export interface Drawings {
  /** How many components were drawn again inside the element, itself included. */
  inside: number;
  /** How many others were drawn again. */
  outside: number;
}

/**
 * Counts the components that React draws again, in a built page, too. Call it before the page is opened. The function
 * that it returns counts what was drawn since its last call, inside and outside of the element with that test id.
 */
export async function countDrawings(page: Page): Promise<(testId: string) => Promise<Drawings>> {
  await page.addInitScript(listenToReact);
  return (testId) =>
    page.evaluate((id) => {
      const tops = (globalThis as unknown as { drawnTops: (Element | null)[] }).drawnTops.splice(0);
      const inside = tops.filter((top) => top?.closest(`[data-testid="${id}"]`)).length;
      return { inside, outside: tops.length - inside };
    }, testId);
}

/**
 * Runs in the page, not in the test, and before React does. React then calls this hook after each drawing: it is made
 * for the developer tools.
 */
function listenToReact() {
  const drawnTops: (Element | null)[] = [];
  const hasWorked = 1;
  const element = 5;

  const topOf = (fiber: Fiber | null): Element | null => {
    for (let part = fiber; part; part = part.child) {
      if (part.tag === element) return part.stateNode as Element;
    }
    return null;
  };

  // If React hasn't touched a component, its record is still the same object.
  const compare = (fiber: Fiber, before: Fiber | null) => {
    if (fiber === before) return;
    const isComponent =
      typeof fiber.type === 'function' || (typeof fiber.type === 'object' && fiber.type !== null);
    if (isComponent && fiber.flags & hasWorked) drawnTops.push(topOf(fiber));
    if (fiber.child === before?.child) return;
    const earlier = new Set<Fiber>();
    for (let child = before?.child ?? null; child; child = child.sibling) earlier.add(child);
    for (let child = fiber.child; child; child = child.sibling) {
      if (earlier.has(child)) continue;
      compare(child, child.alternate && earlier.has(child.alternate) ? child.alternate : null);
    }
  };

  Object.assign(globalThis, {
    drawnTops,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount: () => {},
      onPostCommitFiberRoot: () => {},
      onCommitFiberRoot: (_: number, root: { current: Fiber }) =>
        compare(root.current, root.current.alternate),
    },
  });
}
