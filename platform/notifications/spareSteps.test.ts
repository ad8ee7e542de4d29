/*
 * Checks with a fake clock which steps of two overlapping uploads get through `spareSteps`.
 */
import {expect, test, vi} from 'vitest';
import {spareSteps} from './spareSteps';

test('uploads begin and end on the screen, and move once a second', async () => {
  vi.useFakeTimers();
  const shown: string[] = [];
  const display = spareSteps(async ({id, title}) => void shown.push(`${id} ${title}`));
  const step = (id: string, title: string, isOngoing = true) => display({id, title, isOngoing, channelId: 'uploads'});

  // With a step every 100 ms, upload a shows 0, 10 and 20. Upload b starts at 5 and shows 15; 25
  // would come after the loop.
  for (let tenth = 0; tenth <= 21; tenth++) {
    void step('a', `${tenth}`);
    if (tenth > 4) void step('b', `${tenth}`);
    await vi.advanceTimersByTimeAsync(100);
  }
  await step('a', 'done', false);
  await step('b', 'failed', false);
  vi.useRealTimers();
  expect(shown).toEqual(['a 0', 'b 5', 'a 10', 'b 15', 'a 20', 'a done', 'b failed']);
});
