/*
 * Checks which menu actions a payment offers, and in what order, for combinations of payment state
 * and edit permission.
 */
import {expect, test} from 'vitest';
import {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import {paymentActions} from './paymentActions';

/**
 * Added to a payment that was marked as paid by hand, this must remove the undo action.
 */
const refund_data = {is_refunded: true, refunded_amount: 20};

// The pending case sets allow_mark_as_paid as well, to show that the receipt takes precedence.
test.each([
  {raw: {}, canEdit: true, actions: ['markAsPaid', 'delete']},
  {raw: {is_pending: true, allow_mark_as_paid: true}, canEdit: true, actions: ['receipt']},
  {raw: {is_paid: true}, canEdit: false, actions: ['receipt']},
  {raw: {is_paid: true, is_manual: true}, canEdit: true, actions: ['receipt', 'undo']},
  {raw: {is_paid: true, is_manual: true, refund_data}, canEdit: true, actions: ['receipt']},
  {raw: {allow_send_reminder: true, allow_mark_as_paid: true}, canEdit: false, actions: ['remind', 'markAsPaid']},
  {raw: {}, canEdit: false, actions: []},
])('the menu of a payment with $raw, editable: $canEdit, offers $actions', ({raw, canEdit, actions}) => {
  // Each case builds a new payment, so no state carries over between them.
  expect(paymentActions(new NonRealmPayment().specialUpdate({_id: 'p', ...raw}), canEdit)).toEqual(actions);
});
