/*
 * Checks, on files built in memory without the demo service, which status a file and its invoice
 * have after followProgress. Each case puts its pages before an invoice page whose payments have
 * the given amounts.
 */
import {expect, test} from 'vitest';
import {instant} from '../days';
import {newItem} from './items';
import {newSmartFile} from './newSmartFile';
import {newPayment} from './payments';
import {followProgress} from './progress';
import {actionsOf} from './smartFileActions';
import {contractPage, invoicePage, makeRevision, servicesPage} from './smartFilePages';

/**
 * Null leaves the signature open, any time closes it.
 */
const signedOn = (signed_on: string | null) =>
  contractPage([{signee_id: 'client', full_name: 'Client', is_client: true, signed_on}]);
const then = instant(-1);
const prints = newItem({name: 'Prints', price_per_unit: 0});

// A payment of 0 asks for nothing, so amounts of [0, 0] are expected to leave the invoice
// completed, whereas [0, 9] keep it and the file in progress. While a choice is still ahead, the
// invoice is “pending” even with [0].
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
  // The file must not start as a draft, for a draft stays one whatever its pages say.
  const made = newSmartFile({title: 'Offer', company_id: 'company', status: 'viewed'});
  const file = {...made, ...makeRevision([...pages, invoicePage([prints], payments)])};
  followProgress({file, everywhere: change => change(file, true)});
  expect(file.status).toBe(status);
  expect(actionsOf(file).find(({type}) => type === 'Invoice')?.status).toBe(invoice);
});
