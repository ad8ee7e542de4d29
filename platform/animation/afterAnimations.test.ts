/*
 * Checks with fake timers which announced animations hold back `afterAnimations`.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {afterAnimations, announce} from './afterAnimations';

const moveFor = (ms: number) => {
  const end = new Promise<void>(resolve => setTimeout(resolve, ms));
  announce(end);
  return end;
};

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('`afterAnimations` waits for an animation that has just started, but not for a long or a repeated one', async () => {
  const playOn = (): void => void moveFor(300).then(playOn);
  playOn();
  void moveFor(3500);
  await vi.advanceTimersByTimeAsync(900);

  let isStill = false;
  void afterAnimations().then(() => {
    isStill = true;
  });
  // This one starts after the call and still counts. The wait ends between 690 and 710 ms,
  // although the 300 ms loop and the 3500 ms animation go on.
  void moveFor(700);
  await vi.advanceTimersByTimeAsync(690);
  expect(isStill).toBe(false);
  await vi.advanceTimersByTimeAsync(20);
  expect(isStill).toBe(true);
});
