/*
 * Takes one guard through its states in order: busy during a step, free again after a failure, and
 * closed for good after a step that resolves with true.
 */
import {expect, test, vi} from 'vitest';
import {skipWhileRunning} from './skipWhileRunning';

test('ignores a step while another one runs, but not after a failure, and ignores all steps after the last one', async () => {
  const once = skipWhileRunning();
  const step = vi.fn(async () => undefined);
  // The first call sets the busy flag synchronously, so the second returns without calling step.
  await Promise.all([once(step), once(step)]);
  expect(step).toHaveBeenCalledTimes(1);

  await expect(once(() => Promise.reject(new Error('refused')))).rejects.toThrow('refused');
  await once(step);
  expect(step).toHaveBeenCalledTimes(2);

  await once(async () => true);
  await once(step);
  expect(step).toHaveBeenCalledTimes(2);
});
