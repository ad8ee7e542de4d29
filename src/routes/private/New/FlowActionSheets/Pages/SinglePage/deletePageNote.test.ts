/*
 * Checks which warning deletePageNote returns for invoice, payment and scheduler pages, and that
 * it returns undefined when nothing else is affected. The scheduler samples build on each other by
 * spreading, so each differs from its base only in the flags named.
 */
import {expect, test} from 'vitest';
import type {ReportedPage} from '@/bridge/PageReports';
import {deletePageNote} from './deletePageNote';

/**
 * The title doubles as page_id, so titles have to differ between samples used together.
 */
const page = (title: string, flags: object): ReportedPage => ({
  page_id: title,
  title,
  order: 1,
  root_block_id: 'root',
  ...flags,
});
const invoice = page('Your invoice', {isInvoiceContainerBlock: true});
const payment = page('Pay', {isPayContainerBlock: true});
const open = page('Book', {isScheduleContainerBlock: true, isSchedulePageIsDefault: true});
const paid = {...open, isSchedulePageIsRequireToPay: true};
const booked = {...open, isSchedulePageIsDefault: false, scheduleSessionName: 'Tasting'};
const ahead = {...booked, isSchedulePageWithFutureMeeting: true};

// The first pattern ends right after a space, so no sentence about free sessions may follow
// without a scheduler. With the paid scheduler in the list, that sentence must follow after a
// blank line.
test.each([
  {deleted: invoice, others: [payment], note: /payment block on “Pay” page in this file\. $/},
  {deleted: invoice, others: [payment, paid], note: /“Pay” page in this file\. \n\nThen, .*\(without payment\)\.$/},
  {deleted: payment, others: [invoice], note: /invoice on “Your invoice” page/},
  {deleted: ahead, others: [], note: /^Your session —Tasting— will be canceled and your client will be notified/},
  {deleted: booked, others: [], note: /^Your session —Tasting— will be removed from your calendar\.$/},
])('before "$deleted.title" is deleted, the member reads what else is deleted: $note', ({deleted, others, note}) => {
  expect(deletePageNote(deleted, [deleted, ...others])).toMatch(note);
});

// The paid scheduler is the only other page, so the invoice and the payment have no counterpart
// here.
test.each([invoice, payment, open, page('Welcome', {})])('deleting "$title" deletes nothing else', deleted => {
  expect(deletePageNote(deleted, [deleted, paid])).toBeUndefined();
});
