import {withTimeout} from '@/core/withTimeout';

const MAX_MS = 60_000;

interface RunsScripts {
  // biome-ignore lint/suspicious/noExplicitAny: each kind of target has its own overloads
  evaluate(...given: any[]): Promise<any>;
}

/** Adds a time limit to `evaluate` of a page, frame or locator, as Playwright has none. */
export function limited<Target extends RunsScripts>(target: Target) {
  const evaluate = target.evaluate.bind(target);
  target.evaluate = (...given) => withTimeout(evaluate(...given), MAX_MS);
  return target;
}
