/**
 * Sorts pipeline stages into leads, booked and a catch-all 'other', so a stage that is neither of
 * the first two still has a value.
 */
export const PIPELINE_STAGE_STATUS = {
  LEAD: 'lead',
  BOOKED: 'booked',
  OTHER: 'other',
} as const;
