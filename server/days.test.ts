/*
 * Checks that something done on a day keeps that day, whatever the time zones of server and phone
 * are. The first tests call the day helpers directly with a set clock. The last group takes a
 * payment through a test server on December 31 and compares the day in the client's view, the
 * payment details and the reports. Clock and zone are restored after each test.
 */
import {afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi} from 'vitest';
import {parseDate} from '@/core/date/parseDate';
import {dayOf, doneOn, instant, noonInUtc, past} from './days';
import {dataOf, editorOf} from './page/testing';
import {newPayment, paymentResponse} from './records/payments';
import {smartFileId} from './seed/smartFiles';
import {startForTests} from './testing';

/**
 * Only `Date` is faked. Real timers go on, so that code waiting for them can still finish while a
 * test awaits the server.
 */
const clocksAt = (zone: string, now: string) => {
  vi.stubEnv('TZ', zone);
  vi.useFakeTimers({toFake: ['Date'], now: new Date(now)});
};

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test('a past time of today is never in the future, even shortly after midnight', () => {
  vi.useFakeTimers({now: new Date('2030-03-05T00:05')});
  // At 00:05, 08:12 of today is still to come, so the result is the present moment. Yesterday's
  // 08:12 has passed and stays as it is.
  expect(past(0, '08:12')).toBe(new Date('2030-03-05T00:05').toISOString());
  expect(past(-1, '08:12')).toBe(instant(-1, '08:12'));
});

// `now` is before noon and `later` is 23:59, both on December 31 in the zone. Auckland is 13 hours
// ahead of UTC then, so 22:00 on December 30 in UTC is 11:00 on the 31st there.
test.each([
  {zone: 'Pacific/Auckland', now: '2040-12-30T22:00:00.000Z', later: '2040-12-31T10:59:00.000Z'},
  {zone: 'America/Los_Angeles', now: '2040-12-31T08:00:00.000Z', later: '2041-01-01T07:59:00.000Z'},
  {zone: 'UTC', now: '2040-12-31T00:00:00.000Z', later: '2040-12-31T23:59:00.000Z'},
])(
  'in $zone, something that was done today stays on this day and counts as done at noon at the latest',
  ({zone, now, later}) => {
    clocksAt(zone, now);
    expect([dayOf(now), dayOf(later), dayOf('2040-12-31')]).toEqual(['2040-12-31', '2040-12-31', '2040-12-31']);
    expect(doneOn('2040-12-31')).toBe(now);
    vi.setSystemTime(later);
    expect(new Date(doneOn('2040-12-31')).getHours()).toBe(12);

    const longAgo = noonInUtc('2040-12-07'); // the time with which payments marked as paid by hand used to be stored
    // In Auckland, noon in UTC on December 7 is already 01:00 on the 8th. Both forms still have to
    // give the 7th.
    const days = [longAgo, doneOn('2040-12-07')];
    expect(days.map(dayOf)).toEqual(['2040-12-07', '2040-12-07']);
    const answers = days.map(charge_date =>
      paymentResponse(newPayment({amount: 1, due_date: null, is_manual: true, charge_date})),
    );
    // The answers were made in the server's zone. Changing the zone only now has them read as by a
    // phone elsewhere.
    for (const phone of ['Pacific/Auckland', 'America/Los_Angeles']) {
      vi.stubEnv('TZ', phone);
      expect(answers.map(({charge_date}) => parseDate(charge_date)?.getDate())).toEqual([7, 7]);
    }
  },
);

describe('on the last day of a year', () => {
  let server: Awaited<ReturnType<typeof startForTests>>;
  beforeAll(async () => {
    server = await startForTests();
  });
  beforeEach(() => server.reset());
  afterAll(() => server.close());

  // In the first and fourth case, the date in UTC differs from the local one: 01:00 on January 1
  // in UTC is 17:00 on December 31 in Los Angeles. A day taken from the UTC text would be wrong
  // there.
  test.each([
    {zone: 'Pacific/Auckland', now: '2040-12-30T19:00:00.000Z'}, // in the morning
    {zone: 'Pacific/Auckland', now: '2040-12-31T10:30:00.000Z'},
    {zone: 'America/Los_Angeles', now: '2040-12-31T08:30:00.000Z'},
    {zone: 'America/Los_Angeles', now: '2041-01-01T01:00:00.000Z'}, // in the afternoon
    {zone: 'UTC', now: '2040-12-31T23:30:00.000Z'},
  ])('a payment is due, made and counted on that day, in $zone at $now', async ({zone, now}) => {
    clocksAt(zone, now);
    const owner = await server.signIn();
    const flow = smartFileId('Garden wedding');
    const file = editorOf(owner, flow);
    await file.send('publish_flow');
    const {view} = dataOf(await server.get(`/flow/${flow}`));
    const {block_id} = view.blocks.find(({type}: {type: string}) => type === 'payment_schedule_block');
    const [{blockId, ...asked}] = view.reports[block_id].paymentBlocks;
    expect(asked).toMatchObject({dueDate: 'Dec 31, 2040', paymentStatus: 'DUE TODAY'});

    const act = {act: 'pay', to: view.clients[0]._id, payment: blockId, method: 'card'};
    const paid = (await server.post(`/flow/${flow}/acts`, act)).body.view.reports[block_id].paymentBlocks[0];
    expect(paid).toMatchObject({paymentStatus: 'PAID', paidOn: '2040-12-31'});
    const {payment_details_data} = await file.ask('view_payment_details', {paymentBlockId: blockId});
    // The deposit is expected three days after the charge, which here falls into the next year.
    expect(payment_details_data.data).toMatchObject({chargeDate: 'Dec 31, 2040', depositDate: 'Jan 03, 2041'});

    const span = {from_date: '2040-12-31', to_date: '2041-01-01'};
    const {paid_payments} = (await owner.get(`reporting/users/${owner.id}/reports/payments`, span)).body;
    expect(paid_payments).toMatchObject([{flow_id: flow, payment_charge_date: '2040-12-31'}]);
    const tool = async (name: string) => (await owner.get(`/app/api/tool/${name}`)).body;
    // The payment has to count for December and for 2040, even where it is already 2041 in UTC.
    expect((await tool('profit-and-loss')).sections[0].rows[0]).toMatchObject({name: 'Dec 2040', detail: '1 payment'});
    const year = await tool('year-in-review');
    expect([year.title, year.sections[0].rows[2]]).toEqual(['Your 2040', {name: 'Payments', value: '1'}]);
  });
});
