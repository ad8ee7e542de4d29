import {UIPersistenceKeys} from '@/constants/UIPersistenceKeys';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {rootStore} from '@/stores/rootStore';

const {_CALENDAR_VIEW, CALENDAR_VIEW} = UIPersistenceKeys;

/** Applies the filters that the member has chosen last, on any device. A filter without a choice doesn't change. */
export function syncCalendarVisibility() {
  const {calendarStore} = rootStore;
  const chosen = UiPersistenceUtils.getUIPersistenceValue(_CALENDAR_VIEW)?.value ?? {};
  const {[CALENDAR_VIEW._SHOW_PAYMENTS]: hasPayments, [CALENDAR_VIEW._SHOW_LEAD_EVENTS]: hasLeads} = chosen;
  if (typeof hasPayments === 'boolean') calendarStore.setIsFilterPayments(hasPayments);
  if (typeof hasLeads === 'boolean') calendarStore.setIsFilterTentativeProjects(hasLeads);
}
