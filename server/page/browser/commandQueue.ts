let last = Promise.resolve();
let waiting = 0;

/** Whether a command is running or waiting. */
export const isQueueBusy = () => waiting > 0;

/** Runs commands one after the other: each has posted its messages before the next one begins. */
export function enqueueCommand(work: () => unknown) {
  waiting += 1;
  last = last.then(async () => {
    try {
      await work();
    } catch (error) {
      console.error(error);
    }
    waiting -= 1;
  });
  return last;
}
