/*
 * Builds the list of colleagues' calendars that the member can show or hide, and records a change
 * to one of them. The saved toggles decide which calendars are listed; the company supplies the
 * names, and the position in the list gives the color. The result goes to the calendar store,
 * which holds the visibility in use.
 */
import {Colors} from '@/constants/Colors';
import {UIPersistenceKeys} from '@/constants/UIPersistenceKeys';
import {isOtherUser} from '@/model/controllers/isOtherUser';
import {isSuperAdmin} from '@/model/controllers/isSuperAdmin';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import type {NonRealmCompany} from '@/model/entities/NonRealmCompany';
import {rootStore} from '@/stores/rootStore';
import {QNCalendarUtils} from './QNCalendarUtils';

const {_CALENDAR_VIEW, CALENDAR_VIEW} = UIPersistenceKeys;
/**
 * A key without a real member behind it. It is skipped when listing and dropped when the toggles
 * are next saved.
 */
const WITHOUT_ID = 'team_undefined';
/**
 * Taking this off a key leaves the member's id.
 */
const PREFIX = QNCalendarUtils.getSharedCalendarId('');

type Toggles = Record<string, boolean>;

const heldToggles = () =>
  UiPersistenceUtils.getUIPersistenceValue(_CALENDAR_VIEW)?.value[CALENDAR_VIEW._TOGGLED_TEAM_MEMBERS] as
    | Toggles
    | undefined;

/**
 * Goes through the matrix row by row and starts again after the last color. With 3 rows of 4
 * colors, position 6 gives row 1, column 2, and position 12 is back at the first color. All rows
 * must be as long as the first.
 */
function colorAt(position: number) {
  const rows = Colors.CALENDAR_COLORS_MATRIX;
  return rows[Math.floor(position / rows[0].length) % rows.length][position % rows[0].length];
}

function calendarsOf(company: NonRealmCompany, toggles: Toggles) {
  const keys = Object.keys(toggles).filter(key => key !== WITHOUT_ID);
  const ownerKey = QNCalendarUtils.getSharedCalendarId(company.ownerId ?? '');
  // Admins can always choose the owner's calendar. The owner can't, because their own meetings have a separate filter.
  if (isSuperAdmin() && isOtherUser(company.ownerId) && toggles[ownerKey] === undefined) keys.unshift(ownerKey);

  // Toggles of people who are no longer in the company are left out. They still count in
  // `position`, so a missing member doesn't shift the colors of those after them.
  const calendars = keys.flatMap((key, position) => {
    const member = company.getTeamMemberById(key.replace(PREFIX, ''));
    if (!member) return [];
    // The owner's calendar may be missing in `toggles`.
    const value = toggles[key] ?? rootStore.calendarStore.isMemberProviderVisible(key);
    return [[key, {name: member.fullName ?? '', color: colorAt(position), value}] as const];
  });
  return Object.fromEntries(calendars);
}

/** Lists the colleagues' calendars that the member has shown or hidden before, on any device. */
export function updateMemberFilters(company?: NonRealmCompany | null) {
  const {calendarStore} = rootStore;
  const toggles = heldToggles();
  // Without a company or saved toggles the list is emptied, so no calendars of an earlier company
  // remain.
  calendarStore.setMemberCalendarVisibility(company && toggles ? calendarsOf(company, toggles) : {});
  calendarStore.setMemberIntegrationSupported();
}

export function updateMemberCalendarVisibilityWrapper(userId: string, key: string, isShown: boolean) {
  const {[WITHOUT_ID]: _, ...toggles} = heldToggles() ?? {};
  // Only a key that is already among the saved toggles is saved. For another one, such as an
  // owner's calendar added for an admin, just the store changes.
  if (key in toggles) {
    const changed = {[CALENDAR_VIEW._TOGGLED_TEAM_MEMBERS]: {...toggles, [key]: isShown}};
    // Not awaited, so the calendar reacts to the tap without waiting for the save.
    void UiPersistenceUtils.createOrUpdateUIPersistence(_CALENDAR_VIEW, changed, userId);
  }
  rootStore.calendarStore.updateMemberCalendarVisibility(key, isShown);
}
