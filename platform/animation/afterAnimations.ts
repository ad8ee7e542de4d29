/** No way in or out takes longer: what still moves by then is a picture that plays, and holds nobody up. */
const MAX_MS = 1000;

const running = new Set<Promise<unknown>>();
const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** Endless ones are not told. */
export function announce(animation: Promise<unknown>) {
  const end = Promise.race([animation, wait(MAX_MS)]);
  running.add(end);
  const forget = () => running.delete(end);
  end.then(forget, forget);
}

/** Resolves when all has come to rest that moves now, what the current step sets off included. */
export async function afterAnimations(): Promise<void> {
  await wait(20); // the next drawing starts them
  await Promise.allSettled(running);
}
