/*
 * Compares the whole days since the start of the member's trial with a configured limit.
 */
import {ApiKeys} from '@/core/ApiKeys';
import {daysBetween} from '@/core/date/daysBetween';
import {UserController} from '@/model/controllers/UserController';

/** Accounts without a start date count as new. */
export function getIsInSetupGuideDaysLimit() {
  const startDate = UserController.getConnectedUser().account?.trial?.startDate;
  // Without a configured limit this is 0, so a trial that has already begun counts as outside.
  const limit = ApiKeys.getApiKeysWrapper()?.DAYS_TO_DISPLAY_SETUP_GUIDE ?? 0;
  return !startDate || Math.trunc(daysBetween(new Date(startDate), new Date())) < limit;
}
