/**
 * Names the kinds of message bar. Two strings leave the pattern of their keys: _FAILURE is
 * 'messageBarError', and _PAYMENT_PAID is 'payment_paid' without the common prefix.
 */
export const MESSAGE_BAR = {
  _CREATION: 'messageBarCreation',
  _INQUIRY: 'messageBarInquiry',
  _PAYMENT_PAID: 'payment_paid',
  _SUCCESS: 'messageBarSuccess',
  _FAILURE: 'messageBarError',
  _INFO: 'messageBarInfo',
  _INFO_NO_VIEW: 'messageBarInfoNoView',
} as const;
