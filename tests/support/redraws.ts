import type {Page} from '@playwright/test';

/** What React hands to its developer tools: one drawn component, and what it was before. */
interface Fiber {
  tag: number;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  stateNode: unknown;
}

declare const redrawn: string[];

/** Notes the text of every component that is drawn anew. To be called before the page opens. */
export const watchRedraws = (page: Page) =>
  page.addInitScript(() => {
    const found: string[] = [];
    const FUNCTIONS = [0, 11, 14, 15]; // plain, with a ref, and the two that compare their properties
    const HAS_RUN = 1;

    const elementOf = (fiber: Fiber | null): Element | undefined => {
      if (!fiber) return undefined;
      return fiber.stateNode instanceof Element ? fiber.stateNode : elementOf(fiber.child);
    };
    const look = (fiber: Fiber) => {
      const before = fiber.alternate;
      if (!before) return; // new, not drawn anew
      if (FUNCTIONS.includes(fiber.tag) && fiber.flags & HAS_RUN) found.push(elementOf(fiber)?.textContent ?? '');
      if (fiber.child === before.child) return; // nothing below it has changed
      for (let child = fiber.child; child; child = child.sibling) look(child);
    };
    Object.assign(globalThis, {
      redrawn: found,
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        inject: () => 1,
        onCommitFiberRoot: (_: number, root: {current: Fiber}) => look(root.current),
        onCommitFiberUnmount() {},
        onPostCommitFiberRoot() {},
      },
    });
  });

/** The texts noted since the last call. */
export const takeRedraws = (page: Page): Promise<string[]> => page.evaluate(() => redrawn.splice(0));
