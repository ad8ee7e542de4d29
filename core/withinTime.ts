/** Rejects when the work is not done in time. It goes on all the same. */
export async function withinTime<Result>(work: Result | Promise<Result>, limitInMs: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`no end after ${limitInMs} ms`)), limitInMs);
  });
  try {
    return await Promise.race([work, limit]);
  } finally {
    clearTimeout(timer);
  }
}
