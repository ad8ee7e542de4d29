let last = Promise.resolve();

/** Runs commands one after the other: each has posted its messages before the next one begins. */
export function enqueueCommand(work: () => unknown) {
  last = last.then(async () => {
    try {
      await work();
    } catch (error) {
      console.error(error);
    }
  });
  return last;
}
