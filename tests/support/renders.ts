import type {Page} from '@playwright/test';

/** What React reports to its developer tools: a rendered component, and in `alternate` its previous state. */
interface Fiber {
  tag: number;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  stateNode: unknown;
}

declare const rendered: string[];

/** Records the text of every component that renders again. Call it before the page opens. */
export const watchRenders = (page: Page) =>
  page.addInitScript(() => {
    const found: string[] = [];
    const FUNCTIONS = [0, 11, 14, 15]; // function components: plain, with `forwardRef`, and the two kinds with `memo`
    const HAS_RUN = 1;

    const elementOf = (fiber: Fiber | null): Element | undefined => {
      if (!fiber) return undefined;
      return fiber.stateNode instanceof Element ? fiber.stateNode : elementOf(fiber.child);
    };
    const look = (fiber: Fiber) => {
      const before = fiber.alternate;
      if (!before) return; // rendered for the first time
      if (FUNCTIONS.includes(fiber.tag) && fiber.flags & HAS_RUN) found.push(elementOf(fiber)?.textContent ?? '');
      if (fiber.child === before.child) return; // no child has changed
      for (let child = fiber.child; child; child = child.sibling) look(child);
    };
    Object.assign(globalThis, {
      rendered: found,
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        inject: () => 1,
        onCommitFiberRoot: (_: number, root: {current: Fiber}) => look(root.current),
        onCommitFiberUnmount() {},
        onPostCommitFiberRoot() {},
      },
    });
  });

/** Returns the texts that were recorded since the last call. */
export const takeRenders = (page: Page): Promise<string[]> => page.evaluate(() => rendered.splice(0));
