/*
 * Checks which button a client gets at the bottom of a page, and on which page a file opens. Each
 * test builds pages and blocks with `makeRevision`, adds the reports, answers and submitted pages
 * that the case needs, and passes them with a form to `nextStep` or `firstPage`. The views hold
 * only what these paths read, hence the casts through `unknown`. Most cases turn on whether the
 * page is the last one, since an optional step gives way to "Continue" only before that.
 */
import {expect, test} from 'vitest';
import {newItem} from '../../records/items';
import {
  contractPage,
  invoicePage,
  makeRevision,
  questionsPage,
  schedulerPage,
  servicesPage,
} from '../../records/smartFilePages';
import type {View} from '../protocol';
import {readAs} from './known';
import {firstPage, nextStep} from './nextStep';

/**
 * Spread into each test's form, which adds its own entries. The `visitorId` equals the `signee_id`
 * used below, so the signature is open to this visitor and its name is checked.
 */
const form = {enter: () => {}, freeTimes: {}, visitorId: 'petra'};

test.each([
  {required: true, typed: '', text: 'Sign contract', missing: 'Type your name to sign.'},
  {required: true, was_signed: true, typed: '', text: 'Approve revisions', missing: 'Type your name to sign.'},
  {required: false, typed: '', text: 'Continue'},
  {required: false, typed: 'Petra', text: 'Sign contract'},
])('an optional signature can be left out: $required, "$typed"', ({required, was_signed, typed, text, missing}) => {
  const signature = {signee_id: 'petra', full_name: 'Petra', is_client: true, signed_on: null, required, was_signed};
  // The questions page keeps the contract from being last. With an optional signature left empty
  // there are no steps, and `nextStep` then gives "Continue" here but undefined on a last page.
  const {pages, blocks} = makeRevision([contractPage([signature]), questionsPage('Questions', {})]);
  // The signature step reads `reading` from the contract's report and would throw if that report
  // were absent.
  const reports = Object.fromEntries(blocks.map(({block_id}) => [block_id, {fieldValues: {}}]));
  const view = {pages, blocks, reports, answers: {}, isSubmitted: []} as unknown as View;
  const place = blocks.find(({type}) => type === 'signature_block')?.block_id ?? '';
  const step = nextStep(pages[0].page_id, view, {...form, entries: {[place]: typed}});
  expect([step?.text, step?.missing?.text]).toEqual([text, missing]);
});

test.each([
  {page: 0, tapped: undefined, text: 'Continue'},
  {page: 0, tapped: 'ten', text: 'Book'},
  {page: 1, tapped: undefined, text: 'Send answers'},
  {page: 2, tapped: undefined, text: 'Book', missing: 'Please choose a time.'}, // this is the last page
])('a client who finds no time can continue without booking: page $page, $tapped', ({page, tapped, text, missing}) => {
  const questions = questionsPage('Questions', {'Who?': null});
  // A scheduler and a question on one page: the untapped scheduler can wait, so the answers step
  // is picked although the scheduler comes first.
  const both = {...schedulerPage('Call'), pieces: [...schedulerPage('Call').pieces, ...questions.pieces]};
  const {pages, blocks} = makeRevision([schedulerPage('Call'), both, schedulerPage('Call')]);
  const schedulers = blocks.filter(({type}) => type === 'schedule_container_block').map(({block_id}) => block_id);
  // Without this flag a scheduler asks for nothing, and every case would lose its "Book" step.
  const reports = Object.fromEntries(schedulers.map(id => [id, {isSchedulePageIsDefault: true}]));
  const freeTimes = Object.fromEntries(schedulers.map(id => [id, ['ten']]));
  // `schedulers[page]` relies on one scheduler per page, in page order. The entry must equal a
  // free time: "ten" is in the list, so "Book" has nothing missing.
  const entries = tapped ? {[schedulers[page]]: tapped} : {};
  const view = {pages, blocks, reports, answers: {}, isSubmitted: []} as unknown as View;
  const step = nextStep(pages[page].page_id, view, {...form, freeTimes, entries});
  expect([step?.text, step?.missing?.text]).toEqual([text, missing]);
});

test('the page sends which services it showed as chosen, even if the member has changed the invoice since', () => {
  const [first, second] = ['Menu A', 'Menu B'].map(name => newItem({name, price_per_unit: 50}));
  // Same name and price as the second service but another id, like an invoice line that was
  // replaced after the choice.
  const exchanged = {...second, _id: 'replaced'};
  const viewWith = (line: typeof first) => {
    const {pages, blocks} = makeRevision([servicesPage([first, second], 'today'), invoicePage([line], [])]);
    return {pages, blocks, reports: {}, answers: {}, isSubmitted: []} as unknown as View;
  };
  const sentWith = (entries: object) =>
    nextStep('page-1', viewWith(exchanged), {...form, entries: {...entries, 'block-1': [first._id]}})?.act;
  // The services were already chosen and nothing is entered, so no step remains and the invoice
  // page can follow.
  expect(nextStep('page-1', viewWith(exchanged), {...form, entries: {}})).toEqual({text: 'Continue'});
  // With no record of what was shown, `shown` is worked out from the invoice, where the replaced
  // line still counts as the second service.
  expect(sentWith({})).toMatchObject({items: [first._id], shown: [second._id]});
  // The recorded entry takes precedence over the invoice.
  expect(sentWith({'shown in block-1': [first._id]})).toMatchObject({shown: [first._id]});
});

test('only typed answers are sent, because someone else may answer the other questions', () => {
  const {pages, blocks} = makeRevision([questionsPage('Questions', {'Where?': null, 'Who?': null})]);
  const [where = '', who = ''] = blocks.map(({connected_variable_id}) => connected_variable_id);
  const view = {pages, blocks, answers: {[where]: 'Here', [who]: null}, isSubmitted: []} as unknown as View;
  const step = nextStep(pages[0].page_id, view, {...form, entries: {[who]: 'All', [readAs(who)]: 'Who comes?'}});
  // `toMatchObject` tolerates extra keys in objects but compares arrays in full, so `sends` is
  // what shows that the answered question is left out.
  expect(step).toMatchObject({sends: [who]});
  expect(step?.act).toMatchObject({answers: {[who]: 'All'}, questions: {[who]: 'Who comes?'}});
});

test.each([
  {answer: null, typed: undefined, isSent: false},
  {answer: null, typed: '', isSent: false},
  {answer: 'All', typed: '', isSent: true}, // an answer can be deleted
  {answer: null, sent: 'All', typed: '', isSent: true}, // also if the response got lost when it was sent
  {answer: null, typed: undefined, isLast: true, isSent: false, missing: 'Please answer at least one question.'},
])('clients can continue without answering a question: $answer, $typed', given => {
  const {answer, sent, typed, isLast, isSent, missing} = given;
  const {pages, blocks} = makeRevision([questionsPage('Questions', {'Who?': null}), contractPage([])]);
  const who = String(blocks[0].connected_variable_id);
  // Cutting the pages to one makes the questions page the last, where an empty form is reported as
  // missing instead of being skipped.
  const shown = isLast ? pages.slice(0, 1) : pages;
  const view = {pages: shown, blocks, answers: {[who]: answer}, isSubmitted: []} as unknown as View;
  const entries = typed === undefined ? {} : {[who]: typed};
  // The empty text is what the file had at first, and "All" is what was sent. One non-empty known
  // value is enough to send an emptied field.
  const known = sent === undefined ? {} : {[who]: ['', sent]};
  const step = nextStep(pages[0].page_id, view, {...form, entries, known});
  // The text is the same in each case. Without `act` and `missing` the button sends nothing and
  // blocks nothing, so the client just moves on.
  expect([step?.text, step?.act !== undefined, step?.missing?.text]).toEqual(['Send answers', isSent, missing]);
});

test.each([
  {states: ['PAID', 'DUE TODAY'], begins: 'Payment'},
  {states: ['PENDING', 'OVERDUE'], begins: 'Payment'},
  {states: ['PAID', 'OVERDUE'], isSkipped: true, begins: 'Payment'}, // answers are optional
  {states: ['PAID', 'OVERDUE'], isFree: true, begins: 'Questions'}, // the client still has to book a time
  {states: ['PAID', 'OVERDUE'], isJustPaid: true, begins: 'Questions'},
  {states: ['PAID', 'UPCOMING'], begins: 'Questions'},
  {states: ['PAID', 'UPCOMING'], isWanted: true, begins: 'Questions'},
  {states: ['OVERDUE', 'UNPAID'], begins: 'Questions'},
  {states: ['PAID', 'PAID'], begins: 'Questions'},
])('a file opens at the next payment if it is due and nothing else is left to do: $states', given => {
  const {states, begins, isFree = false, isJustPaid = false, isWanted = false, isSkipped = false} = given;
  const payments = {title: 'Payment', pieces: [{type: 'payment_schedule_block'}]};
  const {pages, blocks} = makeRevision([questionsPage('Questions', {'Who?': 'All'}), schedulerPage('Call'), payments]);
  // Found by position: the scheduler and the payment plan have to stay the last two blocks.
  const [scheduler, plan] = blocks.slice(-2).map(({block_id}) => block_id);
  const paymentBlocks = states.map((paymentStatus, index) => {
    const isEditable = !['PAID', 'PENDING'].includes(paymentStatus);
    return {blockId: `payment-${index}`, paymentStatus, amount: 100, isEditable, isJustPaid};
  });
  const reports = {[scheduler]: {isSchedulePageIsDefault: isFree}, [plan]: {paymentBlocks}};
  // An unsubmitted page with no answers still yields a step, but one without `act`, which
  // `firstPage` passes over. So PAID and OVERDUE open at the payment even when the questions were
  // skipped.
  const view = {pages, blocks, reports, answers: {}, isSubmitted: isSkipped ? [] : ['page-1']} as unknown as View;
  // Asking to pay early doesn't move the opening page, because `isNextPart` is worked out with
  // empty entries.
  const entries = isWanted ? {[plan]: {early: 'payment-1'}} : {};
  // Only the first step with an `act` counts. If the scheduler has one, it comes before the
  // payment and isn't a next part, so the file opens at its first page.
  expect(firstPage(view, [{...form, entries}]).title).toBe(begins);
});
