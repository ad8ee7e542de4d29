/*
 * Checks that merges at the same time don't lose each other's changes, and that a failed promise
 * doesn't hide the results of the others.
 */
import {expect, test} from 'vitest';
import {AsyncUtils} from './AsyncUtils';

test('two changes of a stored object at the same time are both saved, and its other fields stay', async () => {
  await AsyncUtils.setComplexObject('form', {title: 'Plan', look: {color: 'red', sizes: [1, 2, 3]}});
  await Promise.all([
    AsyncUtils.mergeComplexObject('form', {look: {sizes: [4]}}),
    AsyncUtils.mergeComplexObject('form', {pages: 2}),
  ]);
  // Nested objects are merged, but an array is replaced as a whole: [1, 2, 3] becomes [4].
  expect(await AsyncUtils.getComplexObject('form', null)).toEqual({
    title: 'Plan',
    look: {color: 'red', sizes: [4]},
    pages: 2,
  });
});

test('returns the results of all operations although one has failed', async () => {
  const failure = new Error('refused');
  // Settles last but stands first, which shows that results follow the input's order.
  const late = new Promise(resolve => setTimeout(() => resolve('late')));
  expect(await AsyncUtils.waitForAll([late, Promise.reject(failure), Promise.resolve('soon')])).toEqual([
    {v: 'late', success: true},
    {e: failure, success: false},
    {v: 'soon', success: true},
  ]);
});
