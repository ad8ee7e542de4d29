/*
 * Checks that the event bus reaches the remaining listeners when one throws and others are removed
 * during the same event.
 */
import {expect, test, vi} from 'vitest';
import {AppEventBus} from './AppEventBus';

const NEWS = 'screen_logger';

test('a listener that fails, or removes others while it is called, does not stop the rest', async () => {
  const onFailure = vi.spyOn(AppEventBus, 'onListenerFailure').mockImplementation(() => {});
  const heard: string[] = [];
  const first = AppEventBus.instance.addListener(NEWS, () => {
    heard.push('first');
    first.remove();
    third.remove();
  });
  AppEventBus.instance.addListener(NEWS, () => {
    throw new Error('second');
  });
  const third = AppEventBus.instance.addListener(NEWS, () => heard.push('third'));
  AppEventBus.instance.addListener(NEWS, payload => heard.push(`fourth ${payload}`));

  // The first listener removes the third before its turn, so only the first and fourth are heard.
  AppEventBus.syncEmit(NEWS, 'a');
  expect(heard).toEqual(['first', 'fourth a']);

  const emitted = AppEventBus.asyncEmit(NEWS, 'b');
  // Still two entries: `asyncEmit` has called nobody until it is awaited.
  expect(heard).toHaveLength(2);
  await emitted;
  expect(heard).toEqual(['first', 'fourth a', 'fourth b']);
  expect(onFailure).toHaveBeenCalledTimes(2);
});
