let last = Promise.resolve();

/** Commands wait in one line: each has posted its messages before the next begins. */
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
