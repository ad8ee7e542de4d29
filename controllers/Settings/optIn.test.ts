import {expect, test} from 'vitest';
import {wait} from '@/core/wait';
import {optIn} from './optIn';

test('an answer that was on its way while the member chose does not undo the choice', async () => {
  let shown = false;
  let isStored = false;
  const choice = optIn({
    name: 'drafts',
    async ask() {
      const opt_in = isStored;
      await wait(20);
      return {opt_in};
    },
    async send(isOn) {
      isStored = isOn;
    },
    keep: ({opt_in}) => {
      shown = opt_in;
    },
  });
  const asked = choice.check();
  await choice.update(true);
  await asked;
  expect(shown).toBe(true);
});

test('of two quick choices the newest reaches the server last; one that is refused goes back', async () => {
  let shown = false;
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
  await Promise.all([choice.update(true), choice.update(false)]);
  expect(shown).toBe(false);
});
