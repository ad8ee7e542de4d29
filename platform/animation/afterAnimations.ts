/**
 * Every animation that shows or hides something is shorter than this. `afterAnimations` doesn't wait longer for an
 * animation that only decorates the screen.
 */
const MAX_MS = 1000;

const running = new Set<Promise<unknown>>();
const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** Makes `afterAnimations` wait for this animation. Not for animations that repeat endlessly. */
export function announce(animation: Promise<unknown>) {
  const end = Promise.race([animation, wait(MAX_MS)]);
  running.add(end);
  const forget = () => running.delete(end);
  end.then(forget, forget);
}

/**
 * Resolves when all running animations have ended, including those that the current code starts with its next render.
 */
export async function afterAnimations(): Promise<void> {
  await wait(20); // new animations start with the next render
  await Promise.allSettled(running);
}
