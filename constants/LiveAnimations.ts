/**
 * Names two live animations by text ids; `as const` keeps each id a literal type.
 */
export const LiveAnimations = {
  SEND_TEST_FLOW_SUCCESS_SCREEN: 'send-test-flow-success',
  LEAD_FORMS: 'lead-forms',
} as const;
