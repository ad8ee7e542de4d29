/*
 * Runs two overlapping uploads through `throttleProgress` on a fake clock.
 */
import {expect, test, vi} from 'vitest';
import {throttleProgress} from './throttleProgress';

test('the first and last notifications of an upload are shown, and in between one per second', async () => {
  vi.useFakeTimers();
  const shown: string[] = [];
  const display = throttleProgress(async ({id, title}) => void shown.push(`${id} ${title}`));
  const step = (id: string, title: string, isOngoing = true) => display({id, title, isOngoing, channelId: 'uploads'});

  for (let tenth = 0; tenth <= 21; tenth++) {
    void step('a', `${tenth}`);
    if (tenth > 4) void step('b', `${tenth}`);
    await vi.advanceTimersByTimeAsync(100);
  }
  await step('a', 'done', false);
  await step('b', 'failed', false);
  vi.useRealTimers();
  // Upload a shows steps 0 to 2 freely; the next must come 1000 ms after step 2, hence 12. For b,
  // 5 to 7 lead to 17. The ends don't wait.
  expect(shown).toEqual(['a 0', 'a 1', 'a 2', 'b 5', 'b 6', 'b 7', 'a 12', 'b 17', 'a done', 'b failed']);
});
