/*
 * Gathers the smart file helpers in one object, which is exported under two names, so both refer
 * to the same functions. Most of the work is in the imported modules; only two small lookups are
 * written here.
 */
import {setPaymentScheduleEditAmountInputText} from './smartFiles/amountInput';
import {blockRuleOf, getFormattedCircleImage, mapBlockTitle} from './smartFiles/blocks';
import {getGoToInvoiceDisplayTexts} from './smartFiles/hiddenColumns';
import * as paymentDates from './smartFiles/paymentDates';
import * as reusableTemplates from './smartFiles/reusableTemplates';
import * as templateOrder from './smartFiles/templateOrder';
import {toBinaryBase64} from './smartFiles/toBinaryBase64';

interface SchedulerPage {
  readonly isSchedulePageWithPastMeeting?: boolean;
  readonly isSchedulePageWithFutureMeeting?: boolean;
  readonly [key: string]: unknown;
}

/**
 * With equal names, the later entry wins, so a new export of a spread module can be hidden by an
 * entry further down.
 */
export const SmartFilesUtil = {
  ...reusableTemplates,
  ...paymentDates,
  ...templateOrder,
  blockRuleOf,
  getFormattedCircleImage,
  getGoToInvoiceDisplayTexts,
  mapBlockTitle,
  setPaymentScheduleEditAmountInputText,
  toBinaryBase64,

  /** The title of a selection sheet. `eventName` is the event that the web page gets when the member has selected. */
  getSmartFileSelectTitleByEvent: (eventName: string) => (eventName === 'on_unit_selection' ? 'Unit' : undefined),

  // A past meeting takes precedence if both flags are set. With neither flag, the result is
  // "not_set".
  getSchedulerSessionStatus(page: SchedulerPage) {
    if (page.isSchedulePageWithPastMeeting) return 'past_session';
    return page.isSchedulePageWithFutureMeeting ? 'future_session' : 'not_set';
  },
};

export {SmartFilesUtil as SmartFileUtils};
