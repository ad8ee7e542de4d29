/** The work itself isn't stopped. The error is created before the wait, so that its stack trace shows the caller. */
export async function withTimeout<Result>(work: Result | Promise<Result>, limitInMs: number) {
  const tooLate = new Error(`no end after ${limitInMs} ms`);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(tooLate), limitInMs);
  });
  try {
    return await Promise.race([work, limit]);
  } finally {
    clearTimeout(timer);
  }
}
