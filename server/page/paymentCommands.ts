/** The app covers the screen until these commands have a response, so a failure has to send "payment_action_error". */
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
