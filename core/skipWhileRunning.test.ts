import {expect, test, vi} from 'vitest';
import {skipWhileRunning} from './skipWhileRunning';

test('a step that comes too early is left out, also after one that failed, and none follows the last', async () => {
  const once = skipWhileRunning();
  const step = vi.fn(async () => undefined);
  await Promise.all([once(step), once(step)]);
  expect(step).toHaveBeenCalledTimes(1);

  await expect(once(() => Promise.reject(new Error('refused')))).rejects.toThrow('refused');
  await once(step);
  expect(step).toHaveBeenCalledTimes(2);

  await once(async () => true);
  await once(step);
  expect(step).toHaveBeenCalledTimes(2);
});
