/*
 * Names the data entries of the setup guide: the time when its minimized widget was closed and the
 * ids of the test file and test project. The type is the union of these key texts, not of the data
 * stored under them.
 */
import type {ValueOf} from './ValueOf';

export const SetupGuideDataKeys = {
  CLOSE_MINIMIZED_WIDGET_TIMESTAMP: 'closeMinimizedWidgetTimestamp',
  SETUP_GUIDE_TEST_FILE_ID: 'setupGuideTestFileId',
  TEST_PROJECT_ID: 'testProjectId',
} as const;

export type SetupGuideDataKeys = ValueOf<typeof SetupGuideDataKeys>;
