/*
 * Builds the sections of the calendar filters from the current state of `calendarStore` and
 * connects each row with the function that changes its filter. The rows hold the values as read
 * during the call, so a change shows only after `sectionsOf` has run again. Booked projects and
 * meetings are set directly in the store. The other rows go through `forMember`, which supplies
 * the ID of the connected user.
 */
import {Colors} from '@/constants/Colors';
import {
  updateFilterPayments,
  updateFilterTentativeProjects,
  updateMinimizeAllDayEvents,
} from '@/controllers/Calendar/CalendarFilter';
import {GoogleCalendarProviders} from '@/controllers/Calendar/GoogleCalendarProviders';
import {isShareTeamMembersCalendar} from '@/controllers/Calendar/teamCalendars';
import {updateMemberCalendarVisibilityWrapper} from '@/controllers/Calendar/updateMemberFilters';
import {isSuperAdmin} from '@/model/controllers/isSuperAdmin';
import {UserController} from '@/model/controllers/UserController';
import {rootStore} from '@/stores/rootStore';

export interface FilterRow {
  /** The calendar's ID. Two calendars can have the same name. */
  id?: string;
  title: string;
  color?: string;
  value: boolean;
  /** If this returns a promise, the switch is disabled until the promise resolves. */
  onValueChange(isOn: boolean): unknown;
}

interface FilterSection {
  title: string;
  subtitle?: string;
  data: FilterRow[];
}

type Keep = (userId: string, isOn: boolean) => unknown;

/**
 * The user's ID is read when the switch is tapped, not when the rows are built. Without one,
 * `keep` isn't called and the result is undefined. Otherwise its result is passed on, so that a
 * promise can disable the switch.
 */
const forMember = (keep: Keep) => (isOn: boolean) => {
  const userId = UserController.getConnectedUserID();
  return userId ? keep(userId, isOn) : undefined;
};

type Calendars = typeof rootStore.calendarStore.providerCalendarsVisibility;

/**
 * The keys of `calendars` become the row IDs. For example, `{a: {name: 'Work', value: true}}`
 * gives one row with the ID `a`, the title 'Work' and the switch on. An object without entries
 * gives no rows.
 */
const rowsOf = (calendars: Calendars, keep: (userId: string, key: string, isOn: boolean) => unknown): FilterRow[] =>
  Object.entries(calendars).map(([key, {name, color, value}]) => ({
    id: key,
    title: name,
    color,
    value,
    onValueChange: forMember((userId, isOn) => keep(userId, key, isOn)),
  }));

/** Call this in an `observer`, so that changes are rendered. */
export function sectionsOf(): FilterSection[] {
  // The store is read inside the function, because MobX tracks only what is read while the
  // observer renders.
  const {calendarStore: store} = rootStore;
  const google = rowsOf(
    store.providerCalendarsVisibility,
    GoogleCalendarProviders.updateProviderCalendarVisibilityWrapper,
  );
  const team = rowsOf(store.memberCalendarsVisibility, updateMemberCalendarVisibilityWrapper);
  // One of the three conditions is enough. Even then, the team section is left out while it has no
  // calendars, whereas the Google section stays and shows a hint instead.
  const canSeeTeam = isShareTeamMembersCalendar() || isSuperAdmin() || UserController.getConnectedUser().isCompanyOwner;

  // The sections appear in this order. Their titles serve as React keys in the list, so they must
  // be unique, as must the titles of rows without an `id` within a section.
  return [
    {
      title: 'QUILLNEST',
      data: [
        {
          title: 'Booked projects',
          color: Colors.BLUE._RUNNING,
          value: store.isFilterProjects,
          onValueChange: isOn => store.setIsFilterProjects(isOn),
        },
        {
          title: 'Meetings',
          color: Colors.ORANGE._THREE,
          value: store.isFilterMeetings,
          onValueChange: isOn => store.setIsFilterMeetings(isOn),
        },
        {
          title: 'Payments',
          color: Colors.GREEN._ONE,
          value: store.isFilterPayment,
          onValueChange: forMember(updateFilterPayments),
        },
        {
          title: 'Tentative projects',
          color: Colors.GREY._FOUR,
          value: store.isFilterTentativeProjects,
          onValueChange: forMember(updateFilterTentativeProjects),
        },
      ],
    },
    {
      title: 'GOOGLE CALENDARS',
      subtitle: google.length
        ? undefined
        : 'Go to your desktop and visit the Calendar tool to sync your Google Calendar.',
      data: google,
    },
    ...(team.length && canSeeTeam ? [{title: 'TEAM MEMBERS', data: team}] : []),
    {
      title: 'SETTINGS',
      data: [
        {
          title: 'Minimize all day events',
          color: Colors.BLACK._ONE,
          value: store.isMinimizeAllDayEvents,
          onValueChange: forMember(updateMinimizeAllDayEvents),
        },
      ],
    },
  ];
}
