import {expect, test} from 'vitest';
import {AsyncUtils} from './AsyncUtils';

test('two changes at the same time keep the fields of each other and all other fields', async () => {
  await AsyncUtils.setComplexObject('form', {title: 'Plan', look: {color: 'red', sizes: [1, 2, 3]}});
  await Promise.all([
    AsyncUtils.mergeComplexObject('form', {look: {sizes: [4]}}),
    AsyncUtils.mergeComplexObject('form', {pages: 2}),
  ]);
  expect(await AsyncUtils.getComplexObject('form', null)).toEqual({
    title: 'Plan',
    look: {color: 'red', sizes: [4]},
    pages: 2,
  });
});

test('returns the results of all operations although one has failed', async () => {
  const failure = new Error('refused');
  const late = new Promise(resolve => setTimeout(() => resolve('late')));
  expect(await AsyncUtils.waitForAll([late, Promise.reject(failure), Promise.resolve('soon')])).toEqual([
    {v: 'late', success: true},
    {e: failure, success: false},
    {v: 'soon', success: true},
  ]);
});
