const USUAL_MS = 60_000;

/** What never comes is an error that tells where it was waited for, and no bench without end. */
export async function inTime<Value>(awaited: Promise<Value>, limitInMs = USUAL_MS): Promise<Value> {
  const tooLate = new Error(`It did not come within ${limitInMs / 1000} s`);
  let timer: NodeJS.Timeout | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(tooLate), limitInMs);
  });
  try {
    return await Promise.race([awaited, limit]);
  } finally {
    clearTimeout(timer);
  }
}

interface RunsScripts {
  // biome-ignore lint/suspicious/noExplicitAny: its overloads stay those of the page, frame or locator
  evaluate(...given: any[]): Promise<any>;
}

/** A page, frame or locator whose scripts have a limit: Playwright sets none for them. */
export function limited<Target extends RunsScripts>(target: Target) {
  const evaluate = target.evaluate.bind(target);
  target.evaluate = (...given) => inTime(evaluate(...given));
  return target;
}
