/**
 * Names the setup guide experiment once, so that code looking it up can't mistype its string.
 */
export const ABTests = {
  SETUP_GUIDE: 'mobile_new_setup_guide',
} as const;
