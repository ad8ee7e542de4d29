/** Longer than every animation that shows or hides something. `afterAnimations` doesn't wait longer for others. */
const MAX_MS = 1000;

const running = new Set<Promise<unknown>>();
const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** Not for animations that repeat endlessly. */
export function announce(animation: Promise<unknown>) {
  const end = Promise.race([animation, wait(MAX_MS)]);
  running.add(end);
  const forget = () => running.delete(end);
  end.then(forget, forget);
}

export async function afterAnimations(): Promise<void> {
  await wait(20); // new animations start with the next render
  await Promise.allSettled(running);
}
