/*
 * Checks that `LatestSearch` hands out only the result of the newest search, and that a search
 * which failed or was forgotten doesn't stay behind.
 */
import {expect, test, vi} from 'vitest';
import {LatestSearch, type SearchRequest} from './LatestSearch';

const respondTo = (text: string) => async (req: SearchRequest) => ({req, text});

test('of two searches in the same millisecond, only the second one returns a result', async () => {
  // With the clock fixed at 1000, the first id is 1000 and the second has to become 1001.
  vi.spyOn(Date, 'now').mockReturnValue(1000);
  const search = new LatestSearch();
  let finishFirst = () => {};
  const first = search.run(async req => {
    await new Promise<void>(resolve => {
      finishFirst = resolve;
    });
    return {req, text: 'Ros'};
  });
  const second = search.run(respondTo('Rose'));
  // The first search answers only now, when the second has already taken its place.
  finishFirst();
  expect(await first).toBeUndefined();
  expect(await second).toMatchObject({text: 'Rose'});
  expect(search.isPending).toBe(false);
});

test('a failed search is no longer pending, and a cancelled one returns nothing', async () => {
  const search = new LatestSearch();
  await expect(search.run(() => Promise.reject(new Error('Offline')))).rejects.toThrow('Offline');
  expect(search.isPending).toBe(false);

  const late = search.run(respondTo('Rose'));
  // This comes in time even though the answer is ready at once, because `run` still has to await
  // it.
  search.forget();
  expect(await late).toBeUndefined();
});
