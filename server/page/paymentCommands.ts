/** A cover waits for each of these: when one fails, the app is told by "payment_action_error". */
export const PAYMENT_COMMANDS = [
  'create_payment_block',
  'update_payment_block',
  'mark_as_paid',
  'mark_as_refunded',
  'undo_mark_as_paid',
  'send_payment_reminder',
  'view_payment_receipt',
  'view_payment_details',
];
