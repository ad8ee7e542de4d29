import {withTimeout} from '@/core/withTimeout';

const MAX_MS = 60_000;

interface RunsScripts {
  // biome-ignore lint/suspicious/noExplicitAny: its overloads stay those of the page, frame or locator
  evaluate(...given: any[]): Promise<any>;
}

/** A page, frame or locator whose scripts have a limit: Playwright sets none for them. */
export function limited<Target extends RunsScripts>(target: Target) {
  const evaluate = target.evaluate.bind(target);
  target.evaluate = (...given) => withTimeout(evaluate(...given), MAX_MS);
  return target;
}
