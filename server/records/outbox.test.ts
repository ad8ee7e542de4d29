import {expect, test} from 'vitest';
import {day} from '../days';
import {reminderOf} from './outbox';

test.each([
  {due_date: '2999-03-05', body: 'Your payment of $1,200.00 for “Wedding collection” is due Mar 5, 2999.'},
  {due_date: '2020-12-25', body: 'Your payment of $1,200.00 for “Wedding collection” was due Dec 25, 2020.'},
  {due_date: day(0), body: expect.stringContaining('” is due ')},
  {due_date: null, body: expect.stringContaining('” is still due.')},
])('a client is reminded of a payment for $due_date', ({due_date, body}) => {
  expect(reminderOf({amount: 1200, due_date}, 'Wedding collection').body).toEqual(body);
});
