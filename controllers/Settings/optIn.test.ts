/*
 * Checks `optIn` against small fake servers whose pauses force responses and changes to overlap.
 * The first test looks at every value that was shown, the second at the final state on both sides.
 */
import {expect, test} from 'vitest';
import {wait} from '@/core/wait';
import {optIn} from './optIn';

test.each([
  {slower: 'the response', sendMs: 0, askMs: 20},
  {slower: 'the change', sendMs: 20, askMs: 0},
])("a response without the latest change doesn't undo it when $slower is slower", async ({sendMs, askMs}) => {
  const shown = [false];
  let isStored = false;
  const choice = optIn({
    name: 'drafts',
    async ask() {
      // The value is read before the pause, so the response is as old as the request and may miss
      // a change made meanwhile.
      const opt_in = isStored;
      await wait(askMs);
      return {opt_in};
    },
    async send(isOn) {
      await wait(sendMs);
      isStored = isOn;
    },
    keep: ({opt_in}) => void shown.push(opt_in),
  });
  const before = choice.check();
  const chosen = choice.update(true);
  await Promise.all([before, chosen, choice.check()]);
  // The first entry is the starting value. After it, a single false would mean that the switch
  // jumped back.
  expect(shown.slice(1)).not.toContain(false);
});

test('of two quick changes the newest reaches the server last, and a refused change is undone', async () => {
  let shown = false;
  // The first change takes 20 ms and the second none. Sent side by side, true would arrive last
  // and stay on the server.
  const server = {isOn: false, pauses: [20, 0], isOut: false};
  const choice = optIn({
    name: 'drafts',
    ask: async () => ({opt_in: server.isOn}),
    async send(isOn) {
      await wait(server.pauses.shift() ?? 0);
      if (server.isOut) throw new Error('out of order');
      server.isOn = isOn;
    },
    keep: ({opt_in}) => {
      shown = opt_in;
    },
  });
  await Promise.all([choice.update(true), choice.update(false)]);
  expect([shown, server.isOn]).toEqual([false, false]);

  server.isOut = true;
  await choice.update(true);
  expect(shown).toBe(false);
  // Both changes are refused, so undoing the second must not bring back true from the first.
  await Promise.all([choice.update(true), choice.update(false)]);
  expect(shown).toBe(false);
});
