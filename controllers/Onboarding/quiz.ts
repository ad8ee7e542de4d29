/** The server gets the answers under these names. */
export const OnboardingIntentKeys = {INVOICES: 'invoices', CONTRACTS: 'contracts', TASKS: 'tasks'} as const;

export const QuizQuestionsKeys = {
  SELECT_INTENT: 'how_can_quillnest_help_you_the_most_quiz_app',
  SELECT_HDYHAU: 'how_did_you_hear_about_us_quiz_app',
} as const;
