import type {ValueOf} from './ValueOf';

/** In the order in which they are shown. */
export const SetupGuideStepsKeys = {
  ADD_BRAND_ELEMENTS: 'brand_elements',
  ADD_SERVICES: 'add_services',
  SEND_TEST_FILE: 'send_test_file',
  TEST_PROJECT: 'test_project',
  ADD_BANK_DETAILS: 'connect_bank',
  GET_QUILLNEST_DESKTOP: 'visit_desktop',
} as const;

export type SetupGuideStepsKeys = ValueOf<typeof SetupGuideStepsKeys>;
