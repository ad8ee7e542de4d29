/**
 * Maps edit policies to labels worded from the client's point of view.
 */
export const EDIT_POLICY_OPTIONS = {
  client_optional: 'Can edit',
  client_required: 'Must fill',
  vendor_required: "Can't edit",
} as const;
