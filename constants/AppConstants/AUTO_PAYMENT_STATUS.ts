/**
 * Lists the three states of automatic payment; pending approval is a state of its own, so "not
 * active" doesn't imply 'inactive'.
 */
export const AUTO_PAYMENT_STATUS = {
  _INACTIVE: 'inactive',
  _PENDING_APPROVAL: 'pending_approval',
  _ACTIVE: 'active',
} as const;
