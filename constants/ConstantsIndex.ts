/*
 * Gathers the constants under one entry point. Most names are passed straight through with `export
 * from`, which creates no local variable. The analytics tables are imported instead, because they
 * are put together into a new object here.
 */
import {ANALYTICS_EVENT_NAMES} from './Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from './Analytics/ANALYTICS_PAGES';
import {ANALYTICS_UNIQUE_EVENTS} from './Analytics/ANALYTICS_UNIQUE_EVENTS';

/** All constants, for tools. The app must not import this file: it would load all of them at its start. */
export {ABTests} from './ABTests';
export {ActionStatus} from './ActionStatus';
export {ActionTypes} from './ActionTypes';
export {Blocks} from './Blocks';
export {CalculationTypes, CalculationTypesArray} from './CalculationTypes';
export {Colors} from './Colors';
export {Crashes} from './Crashes';
export {EntityUINames} from './EntityUINames';
export {FirebaseErrors} from './FirebaseErrors';
export {getMomentTimezone} from './getMomentTimezone';
export {ImageCropRations} from './ImageCropRations';
export {Intercoms} from './Intercoms';
export {LiveAnimations} from './LiveAnimations';
export {NewBrandColors} from './NewBrandColors';
export {PushTypes} from './PushTypes';
export {Regex} from './Regex';
export {Screens} from './Screens';
export {TestIds} from './TestIds';
export {Timezones} from './Timezones';
export {Translations} from './Translations';
export {UIPersistenceKeys} from './UIPersistenceKeys';

/**
 * Groups the three tables under one name, so a tool reads `Analytics.ANALYTICS_PAGES` and not a
 * separate export. The tables are shared by reference, not copied.
 */
export const Analytics = {ANALYTICS_EVENT_NAMES, ANALYTICS_PAGES, ANALYTICS_UNIQUE_EVENTS};
