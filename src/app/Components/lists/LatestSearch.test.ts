import {expect, test, vi} from 'vitest';
import {LatestSearch, type SearchRequest} from './LatestSearch';

const answerTo = (text: string) => async (req: SearchRequest) => ({req, text});

test('two searches in one millisecond: the second answers, whichever comes first', async () => {
  vi.spyOn(Date, 'now').mockReturnValue(1000);
  const search = new LatestSearch();
  let letGo = () => {};
  const first = search.run(async req => {
    await new Promise<void>(resolve => {
      letGo = resolve;
    });
    return {req, text: 'Ros'};
  });
  const second = search.run(answerTo('Rose'));
  letGo();
  expect(await first).toBeUndefined();
  expect(await second).toMatchObject({text: 'Rose'});
  expect(search.isPending).toBe(false);
});

test('a failed search is over, and a forgotten one says nothing', async () => {
  const search = new LatestSearch();
  await expect(search.run(() => Promise.reject(new Error('Offline')))).rejects.toThrow('Offline');
  expect(search.isPending).toBe(false);

  const late = search.run(answerTo('Rose'));
  search.forget();
  expect(await late).toBeUndefined();
});
