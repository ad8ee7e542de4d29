/*
 * Pins the texts that notifications show, mostly as a table of type, data and expected message.
 * The rows cover alternative key names, missing values and the formats of amounts and dates. The
 * last tests cover unknown types, malformed data and the icon. The connected user and company are
 * replaced by fixed values, so no login or store data is needed.
 */
import {expect, test, vi} from 'vitest';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {textsOf} from './NotificationItemTexts';

// The city appears in the texts about opportunities as 'near Austin'. The cast allows a user with
// nothing but a location.
vi.spyOn(UserController, 'getConnectedUserEnt').mockReturnValue({location: {city: 'Austin'}} as never);
// Without a connected company, the amounts below are still expected in dollars.
vi.spyOn(CompanyController, 'getConnectedCompany').mockReturnValue(null);

/**
 * Passes no `message` beside `dataProps`, so the rows test the texts that are built from the data.
 */
const messageOf = (type: string, dataProps: Record<string, unknown>) => textsOf({id: '1', type, dataProps}).message;

const flow = {clientName: 'Ada', flowTitle: 'Offer'};
const ada = {fullName: 'Ada', event: {eventDate: '2024-06-05'}};
/**
 * 15:05 is expected as 3:05pm. The time zone is added only in the row that has one, and an all-day
 * meeting shows no time.
 */
const meeting = {clientName: 'Ada', title: 'Call', dateStart: '2025-03-07', dateTimeStart: '2025-03-07T15:05:00'};
/**
 * The number of IDs gives the '3 new opportunities', and the types are shown under display names:
 * 'florist' becomes 'Floral Design'. With `nTypes` 5 and two types listed, the text names both and
 * ends with '3 more', since 5 - 2 = 3.
 */
const posts = {opportunityIds: ['a', 'b', 'c'], matchingTypes: ['photographer', 'venue', 'florist']};

// Amounts differ by type. In 'payment_received' the tip is added to the sum, so 1500 and 50 give
// $1,550, while 'flow_payment_received' names a tip of 60 separately and leaves out a tip of 0. An
// amount of 99.5 gets two decimals, and an amount of 0 isn't shown. A date that can't be parsed is
// quoted as it was written. Data without the file's title falls back to its `message`.
test.each([
  ['flow_viewed', flow, 'Ada viewed Offer'],
  ['flow_viewed', {clientFullName: 'Ada', flowName: 'Offer'}, 'Ada viewed Offer'],
  ['flow_viewed', {clientName: 'Ada', message: 'A file was viewed'}, 'A file was viewed'],
  [
    'flow_countersign_ready',
    {...flow, missingMemberSignData: [{fullName: 'A'}, {fullName: 'B'}]},
    'Final required signature collected from Ada in Offer. Now awaiting a countersignature from A, B.',
  ],
  [
    'flow_payment_received',
    {...flow, amount: 1500, tip: 0, methodType: 'credit_card'},
    'Ada paid $1500 via credit card for Offer',
  ],
  [
    'flow_payment_received',
    {...flow, amount: 1200, tip: 60, methodType: 'cash', countDescription: '1 of 3'},
    'Ada paid $1200 and added $60 for Offer (1 of 3)',
  ],
  [
    'payment_received',
    {amount: 1500, tip: 50, paymentIndex: 1, methodType: 'bank_account', allowChargedInstantPayout: true},
    'Woohoo! $1,550 retainer paid via Bank Transfer Instant Deposit eligible!',
  ],
  ['payment_received', {amount: 99.5, paymentIndex: 2}, '$99.50 paid'],
  ['payment_received', {amount: 0}, 'Payment paid'],
  ['new_inquiry', ada, 'Inquiry for Jun 5, 2024'],
  ['new_inquiry', {event: {eventDate: 'next June'}}, 'Inquiry for "next June"'],
  [
    'new_hot_inquiry',
    {...ada, hotLead: {cvr: true, revenue: true}},
    "Get back to Ada—there's a strong chance of a high-value project for Jun 5, 2024.",
  ],
  ['new_hot_inquiry', {}, 'New hot inquiry'],
  ['new_feed_message', {firstName: 'Ada', msgText: 'See\n\tyou'}, 'Ada: "See you"'],
  ['session_scheduled', {...meeting, timezone: 'PST'}, 'Ada scheduled Call with you for Fri, 07 of Mar, at 3:05pm PST'],
  ['session_scheduled', {...meeting, allDay: true}, 'Ada scheduled Call with you for Fri, 07 of Mar'],
  ['session_canceled', meeting, 'Ada cancelled your meeting on Fri, 07 of Mar 2025, at 3:05pm'],
  ['hyper_relevant_opportunity', posts, '3 new opportunities near Austin for Photographer, Venue and Floral Design'],
  [
    'hyper_relevant_opportunity',
    {...posts, matchingTypes: ['photographer', 'venue'], nTypes: 5},
    '3 new opportunities near Austin for Photographer, Venue and 3 more',
  ],
  ['of_next_year', {projectName: 'Wedding'}, 'New notification'],
])('%s with %o shows: %s', (type, data, message) => expect(messageOf(type, data)).toBe(message));

test("a notification of an unknown type shows the server's message", () => {
  // The row with 'of_next_year' above has no message and gets the general text. With a message, an
  // unknown type can still say something useful.
  const message = 'Your drone has landed';
  expect(textsOf({id: '1', type: 'of_next_year', message, dataProps: {message}}).message).toBe(message);
});

test("unexpected data from a client doesn't break the list", () => {
  // `msgText` should be a string, but arrays and objects can arrive too. They must neither throw
  // nor be printed: the text then names the sender by full name and leaves out the quote.
  for (const msgText of [[1], {}, {a: []}]) {
    expect(messageOf('new_feed_message', {firstName: 'Ada', fullName: 'Ada Moss', msgText})).toBe(
      'New message from Ada Moss',
    );
  }
});

test('a hot inquiry without a reason but with a drafted reply has no icon', () => {
  // The data has a drafted reply but no `hotLead`, so there is no reason that an icon could stand
  // for.
  expect(textsOf({id: '1', type: 'new_hot_inquiry', dataProps: {autoSuggestion: true}}).icon).toBeUndefined();
});
