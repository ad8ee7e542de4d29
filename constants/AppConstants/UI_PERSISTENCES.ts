/**
 * Names saved pieces of interface state; 'setupGuideCompletedSteps' is a different string from the
 * similar key in ASYNC_STORAGE, so the two don't share an entry.
 */
export const UI_PERSISTENCES = {
  _COMPLETED_SETUP_GUIDE_STEPS: 'setupGuideCompletedSteps',
  _SETUP_GUIDE_DATA: 'setupGuideData',
} as const;
