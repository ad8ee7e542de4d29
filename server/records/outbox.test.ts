/*
 * Checks the wording of a payment reminder for a day ahead, a day gone by, today and no day at
 * all. The two fixed dates lie so far off that their text doesn't depend on when the tests run.
 */
import {expect, test} from 'vitest';
import {day} from '../days';
import {idOf} from '../storage/ids';
import {reminderOf} from './outbox';

const start = 'Your payment of $1,200.00 to Juniper Lane Studio for “Wedding collection”';

test.each([
  {due_date: '2999-03-05', body: `${start} is due Mar 5, 2999. To pay, open the attached file.`},
  {due_date: '2020-12-25', body: `${start} was due Dec 25, 2020. To pay, open the attached file.`},
  {due_date: day(0), body: expect.stringContaining('” is due ')},
  {due_date: null, body: expect.stringContaining('” has no due date yet. ')},
])('a client is reminded of a payment for $due_date', ({due_date, body}) => {
  const file = {_id: idOf('smart file Wedding collection'), title: 'Wedding collection'};
  expect(reminderOf({amount: 1200, due_date}, 'Juniper Lane Studio', file).body).toEqual(body);
});
