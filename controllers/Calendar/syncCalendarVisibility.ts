import {UIPersistenceKeys} from '@/constants/UIPersistenceKeys';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {rootStore} from '@/stores/rootStore';

const {_CALENDAR_VIEW, CALENDAR_VIEW} = UIPersistenceKeys;

/** The calendar shows what the member chose last, on whichever device that was. */
export function syncCalendarVisibility() {
  const chosen = UiPersistenceUtils.getUIPersistenceValue(_CALENDAR_VIEW)?.value;
  if (!chosen) return;
  rootStore.calendarStore.setIsFilterPayments(chosen[CALENDAR_VIEW._SHOW_PAYMENTS] === true);
  rootStore.calendarStore.setIsFilterTentativeProjects(chosen[CALENDAR_VIEW._SHOW_LEAD_EVENTS] === true);
}
