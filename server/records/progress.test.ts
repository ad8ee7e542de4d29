/*
 * Checks how the things that clients have done decide the status of a smart file, and when a
 * payment plan waits for their choice of services. The first test builds a file, lets
 * `followProgress` update it in place and then reads the status of the file and of its invoice
 * action. The second needs no file: it builds a revision and passes it to `isPlanAhead`.
 */
import {expect, test} from 'vitest';
import {instant} from '../days';
import {newItem} from './items';
import {newSmartFile} from './newSmartFile';
import {newPayment} from './payments';
import {followProgress, isPlanAhead} from './progress';
import {actionsOf} from './smartFileActions';
import {contractPage, invoicePage, makeRevision, servicesPage} from './smartFilePages';

const signedOn = (signed_on: string | null) =>
  contractPage([{signee_id: 'client', full_name: 'Client', is_client: true, signed_on}]);
const then = instant(-1);
const prints = newItem({name: 'Prints', price_per_unit: 0});

test.each([
  {case: 'nothing is to be paid', pages: [], amounts: [0], status: 'completed', invoice: 'completed'},
  {case: 'it is signed', pages: [signedOn(then)], amounts: [0, 0], status: 'completed', invoice: 'completed'},
  {case: 'it is not signed', pages: [signedOn(null)], amounts: [0], status: 'in_progress', invoice: 'completed'},
  {
    case: 'something is to be paid',
    pages: [signedOn(then)],
    amounts: [0, 9],
    status: 'in_progress',
    invoice: 'in_progress',
  },
  {
    case: 'a choice is made',
    pages: [servicesPage([prints], then)],
    amounts: [0],
    status: 'completed',
    invoice: 'completed',
  },
  {case: 'a choice is ahead', pages: [servicesPage([])], amounts: [0], status: 'in_progress', invoice: 'pending'},
])('with payments of $amounts a file is $status when $case', ({pages, amounts, status, invoice}) => {
  const payments = amounts.map(amount => newPayment({amount, due_date: null}));
  const made = newSmartFile({title: 'Offer', company_id: 'company', status: 'viewed'});
  // The revision's pages and blocks are spread onto the file itself. The file starts as `viewed`
  // because a draft would stay a draft, whatever clients have done.
  const file = {...made, ...makeRevision([...pages, invoicePage([prints], payments)])};
  // This `everywhere` applies the change once, to the file as its only revision.
  followProgress({file, everywhere: change => change(file, true)});
  expect(file.status).toBe(status);
  expect(actionsOf(file).find(({type}) => type === 'Invoice')?.status).toBe(invoice);
});

// A plan of $1000 is more than a total of $900, so it would wait, but a signature or a payment
// that wasn't made by hand counts as agreement. A deposit in cash doesn't, so $1000 against $100
// still waits. With a total of $0 the plan waits without any comparison.
test.each([
  {about: 'for nothing yet', total: 0, amounts: [500, 0], isAhead: true},
  {about: 'for more than the member’s own line', total: 100, amounts: [500, 500], isAhead: true},
  {about: 'for what is in the invoice', total: 1000, amounts: [500, 500], isAhead: false},
  {about: 'that a new line outgrows', total: 1100, amounts: [500, 500], isAhead: false},
  {about: 'of which something is paid', total: 900, amounts: [500, 500], paid: {is_paid: true}, isAhead: false},
  {
    about: 'with a deposit in cash',
    total: 100,
    amounts: [500, 500],
    paid: {is_paid: true, is_manual: true},
    isAhead: true,
  },
  {about: 'of a signed file', total: 900, amounts: [500, 500], signed: [signedOn(then)], isAhead: false},
  {about: 'once clients have chosen', total: 0, amounts: [500, 500], chosen_on: then, isAhead: false},
])(
  'a payment plan $about waits until clients choose services: $isAhead',
  ({total, amounts, paid, chosen_on, signed = [], isAhead}) => {
    // Only the first payment takes on `paid`. For the others false is spread, which adds nothing.
    const payments = amounts.map((amount, index) => newPayment({amount, due_date: null, ...(!index && paid)}));
    const line = newItem({name: 'Travel', price_per_unit: total});
    // The choice stays open in the rows without `chosen_on`. The invoice's only line sets the
    // total that the plan is compared with.
    const revision = makeRevision([...signed, servicesPage([prints], chosen_on), invoicePage([line], payments)]);
    expect(isPlanAhead(revision)).toBe(isAhead);
  },
);
