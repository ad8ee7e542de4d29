const running = new Set<Promise<unknown>>();

/** Endless ones are not told. */
export function announce(animation: Promise<unknown>) {
  running.add(animation);
  const forget = () => running.delete(animation);
  animation.then(forget, forget);
}

/** Resolves when nothing moves any more, what the current step sets off included. */
export async function afterAnimations(): Promise<void> {
  await new Promise(resolve => setTimeout(resolve, 20)); // the next drawing starts them
  while (running.size) await Promise.allSettled(running);
}
