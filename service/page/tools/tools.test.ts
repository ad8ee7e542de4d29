/*
 * Tries the tools over HTTP against one service, started before the tests and closed after them.
 * It holds the order of the payment sections, the places their rows lead to, and who may turn
 * payouts on.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {startForTests} from '../../testing';
import type {Section} from '../protocol';

let service: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  service = await startForTests();
});
afterAll(() => service.close());

test('payments stand by their state and lead to their files', async () => {
  const owner = await service.signIn();
  const {sections}: {sections: Section[]} = (await owner.get('/app/api/tool/payments')).body;
  expect(sections.map(({title}) => title)).toEqual(['Late', 'Due soon', 'On their way', 'Later', 'Paid']);
  // The set drops repeats and the sorting makes the order of payments irrelevant: both kinds of
  // file have to occur.
  const taps = new Set(sections.flatMap(({rows}) => rows.map(({tap}) => tap?.eventName)));
  expect([...taps].toSorted()).toEqual(['qn_app_open_file', 'qn_app_open_flow']);
  // Every plain object inherits `toString`, so a careless lookup would find a tool here.
  expect((await owner.get('/app/api/tool/toString')).status).toBe(404);
});

test('only who is in charge turns payouts on', async () => {
  const member = await service.signIn('member');
  expect((await member.post('/app/api/bank_details', {legal_name: 'Mine'})).status).toBe(403);
  const owner = await service.signIn('birthday');
  expect((await owner.post('/app/api/bank_details', {legal_name: 'Ours'})).body.sections[0].title).toBe(
    'Payouts are on',
  );
});
