/** Rejects when the work is not done in time, and names the one who waited. It goes on all the same. */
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
