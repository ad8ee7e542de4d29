import type {SetupGuideDataKeys} from '@/constants/SetupGuideDataKeys';
import {keepSetupGuideData} from './guideEntries';

/** Notes one fact about the first steps, such as the test project. Never fails. */
export const setSetupGuideUiPersistenceData = (key: SetupGuideDataKeys, value: string | undefined) =>
  keepSetupGuideData({[key]: value});
