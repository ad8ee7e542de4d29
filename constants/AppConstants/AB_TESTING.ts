/**
 * Holds the dotted key of the onboarding experiment about sending an invoice, nested by the area
 * it belongs to.
 */
export const AB_TESTING = {
  ONBOARDING: {
    _SEND_AN_INVOICE: 'ab.testing.onboarding.send.an.invoice',
  },
} as const;
