/*
 * Runs the payment commands against a fake web page and plays the page's answers through the
 * builder's real event handler. Fake timers stand in for the waiting time, so the tests can check
 * the loading overlay, the error after a long silence and that no command is repeated. The
 * overlay's state and the list of alerts outlive a test, which is why both are reset around each
 * one.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {fakePage} from '@/bridge/testing';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {shownAlerts} from '@/platform/dialogs/index.node';
import {handleBuilderReceivedEvents} from './handleBuilderReceivedEvents';
import {InvoicePaymentsScheduleController as payments} from './InvoicePaymentsScheduleController';

let page: ReturnType<typeof fakePage>;
beforeEach(() => {
  vi.useFakeTimers();
  // Spying on a method that is already spied on returns the same spy, so its earlier calls must be
  // cleared for the "not called" check below.
  vi.clearAllMocks();
  vi.spyOn(NavigationAdapter, 'showLightBox').mockResolvedValue(true as never);
  shownAlerts.length = 0;
  page = fakePage();
  page.start();
  // Takes out what the page received while starting, so that sent() returns only the test's own
  // commands.
  page.hear();
});
afterEach(() => {
  LoadingViewController.dismissLoading();
  vi.useRealTimers();
});

const sent = () => page.hear().map(([, command]) => JSON.parse(String(command)));
const respond = (eventName: string, eventData?: object) =>
  handleBuilderReceivedEvents({eventName, eventData}, {flowId: 'f'} as never);

test.each([
  {
    // The app's camelCase fields must reach the page in snake_case, as the expected data shows.
    change: () => payments.updateInvoicePaymentAmount('b', {amountCalcType: 'fixed', fixedAmount: 250}),
    eventName: 'update_payment_block',
    eventData: {blockId: 'b', blockData: {amount_calc_type: 'fixed', fixed_amount: 250}},
  },
  {
    change: () => payments.updatePaymentMAP('b', {chargeDate: 'Dec 7, 2025', chargeDescription: 'Check'}, 'edit'),
    eventName: 'mark_as_paid',
    eventData: {
      paymentBlockId: 'b',
      paymentData: {charge_date: 'Dec 7, 2025', charge_description: 'Check'},
      origin: 'edit',
    },
  },
  {change: payments.addNewInvoicePaymentItem, eventName: 'create_payment_block', eventData: {}},
])('$eventName is sent once, with a loading overlay until the page responds', ({change, ...command}) => {
  change();
  expect(sent()).toEqual([command]);
  vi.advanceTimersByTime(500);
  expect(LoadingViewController.isWanted).toBe(true);

  respond('update_in_responses_done');
  // Well past the 20 seconds after which a missing response is reported, so an empty alert list
  // proves that the response ended the wait.
  vi.advanceTimersByTime(30_000);
  expect(LoadingViewController.isWanted).toBe(false);
  expect(shownAlerts).toEqual([]);
});

test('a fast response prevents the loading overlay', () => {
  payments.updateInvoicePaymentDueDate('b', {dateCalcType: 'midway'});
  respond('update_in_responses_done');
  vi.advanceTimersByTime(500);
  // The spy is checked because isWanted would be false after the response even if the overlay had
  // appeared briefly.
  expect(NavigationAdapter.showLightBox).not.toHaveBeenCalled();
});

test('a refused command and a missing response both show an error, and nothing is sent again', () => {
  payments.undoPaymentMAP('b', 'responses');
  respond('payment_action_error');
  expect(shownAlerts.at(-1)).toMatchObject({title: 'Oops...', message: 'An error occurred'});
  respond('payment_action_error', {isUnanswered: true, message: 'We didn’t get a response.'});
  expect(shownAlerts.pop()?.message).toBe('We didn’t get a response.');
  respond('payment_action_error', {isReason: true, message: 'It has expired.'});
  expect(shownAlerts.pop()?.message).toBe('It has expired.');

  payments.undoPaymentMAP('b', 'responses');
  vi.advanceTimersByTime(20_000);
  expect(shownAlerts.at(-1)?.message).toBe('We didn’t get a response. Check the payments before you try again.');
  // The first refusal's alert was only read, the next two were popped, and the timeout added one:
  // two remain.
  expect(shownAlerts).toHaveLength(2);
  expect(LoadingViewController.isWanted).toBe(false);
  // One for each of the two undo calls; neither the refusal nor the timeout sent another.
  expect(sent()).toHaveLength(2);
});
