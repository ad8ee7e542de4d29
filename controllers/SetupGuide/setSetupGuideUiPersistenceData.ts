import {keepSetupGuideData} from './guideEntries';

/** Notes one fact about the first steps, such as the test project. Never fails. */
export const setSetupGuideUiPersistenceData = keepSetupGuideData;
