import {expect, test, vi} from 'vitest';
import {AppEventBus} from './AppEventBus';

test('listeners hear alone: one may leave while it is called, one may fail', async () => {
  const onFailure = vi.spyOn(AppEventBus, 'onListenerFailure').mockImplementation(() => {});
  const heard: string[] = [];
  const first = AppEventBus.instance.addListener('news', () => {
    heard.push('first');
    first.remove();
    third.remove();
  });
  AppEventBus.instance.addListener('news', () => {
    throw new Error('second');
  });
  const third = AppEventBus.instance.addListener('news', () => heard.push('third'));
  AppEventBus.instance.addListener<string>('news', payload => heard.push(`fourth ${payload}`));

  AppEventBus.syncEmit('news', 'a');
  expect(heard).toEqual(['first', 'fourth a']);

  const emitted = AppEventBus.asyncEmit('news', 'b');
  expect(heard).toHaveLength(2);
  await emitted;
  expect(heard).toEqual(['first', 'fourth a', 'fourth b']);
  expect(onFailure).toHaveBeenCalledTimes(2);
});
