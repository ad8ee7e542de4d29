import {LoadingStatus} from '@/constants/LoadingStatus';
import {DatadogLogger} from '@/core/DatadogLogger';
import {monthStart} from '@/core/date/dayKeys';
import {isDeletedAfterAll} from '@/core/isDeleted';
import {toSnakeCaseKeys} from '@/core/toSnakeCaseKeys';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import {notices} from '@/navigation/notices';
import {rootStore} from '@/stores/rootStore';
import {CalendarService} from './CalendarService';
import {changeMeetingOnce} from './changeMeetingOnce';
import {createMeetingOnce} from './createMeetingOnce';
import {type CalendarItemEvent, meetingFrom} from './entries/CalendarItemEvent';
import {loadEntries} from './loadEntries';
import {mergeResponse} from './mergeResponse';
import {notifyMeetingFailure} from './notifyMeetingFailure';
import {QNCalendarUtils} from './QNCalendarUtils';
import {RequestController} from './RequestController';
import {refreshEntries} from './refreshEntries';
import {refreshCompanySettings} from './teamCalendars';
import {updateMemberFilters} from './updateMemberFilters';

const {calendarStore} = rootStore;
const memberId = () => UserStoreAccessors.getConnectedUserId();

const months = RequestController();
let failure: ReturnType<typeof notices.failure> | undefined;

async function loadMonth(day: string): Promise<void> {
  const userId = memberId();
  const missing = QNCalendarUtils.calculateMinMaxDate(day, calendarStore);
  if (!userId || !missing) return;
  failure?.hide();
  failure = undefined;
  const isCurrent = calendarStore.requests.start();
  const {events: before} = calendarStore;
  calendarStore.askFor(missing);
  if (calendarStore.loadingStatus !== LoadingStatus._UNSET) {
    calendarStore.setCalendarLoadingStatus(LoadingStatus._LOADING);
  }
  const {entries, isComplete, late} = await loadEntries(userId, missing.minDate, missing.maxDate);
  if (!isCurrent()) return loadMonth(day); // the company or the member has changed meanwhile

  mergeResponse(entries, before);
  void late.then(events => events && isCurrent() && mergeResponse(events, before));
  if (isComplete) calendarStore.updateBoundDates(missing);
  calendarStore.setCalendarLoadingStatus(isComplete ? LoadingStatus._IDLE : LoadingStatus._ERROR);
  if (isComplete) return;
  failure = notices.failure('Some calendar events could not be loaded. Tap to try again.', () =>
    CalendarController.refreshEventsForMonthByDate(day),
  );
}

/** Adds the meeting in the server's response to the calendar, unless the member has switched companies meanwhile. */
async function keep(response: Promise<object>) {
  const isCurrent = calendarStore.requests.start();
  const meeting = meetingFrom(await response);
  if (isCurrent()) calendarStore.mergeEvents([meeting]);
  return meeting;
}

export const CalendarController = {
  /** Lists the team's calendars at once, and again with the company's latest settings, which may fail to load. */
  async onCalendarLoaded() {
    updateMemberFilters(CompanyController.getConnectedCompany());
    await tryAndLog('The settings of the team calendars', refreshCompanySettings);
    updateMemberFilters(CompanyController.getConnectedCompany());
  },

  /** Loads the month of a day, and all months between it and those that are already loaded. */
  refreshEventsForMonthByDate(day: string) {
    months.executeRequest({id: monthStart(day), req: () => loadMonth(day)});
  },

  /** Loads all loaded months again. A month that the member opens meanwhile doesn't wait for this. */
  refreshLoadedMonths: () => void refreshEntries(),

  /** Resolves to `undefined` if the meeting was not saved. The member has seen an error message then. */
  async createOrUpdateMeeting(meeting: {id?: string}): Promise<CalendarItemEvent | undefined> {
    const userId = memberId();
    if (!userId) return undefined;
    const body = toSnakeCaseKeys<object>(meeting);
    try {
      return await keep(meeting.id ? changeMeetingOnce(userId, meeting.id, body) : createMeetingOnce(userId, body));
    } catch (error) {
      notifyMeetingFailure(error, meeting.id ? 'update' : 'create');
    }
  },

  async refreshMeeting(meetingId: string) {
    const userId = memberId();
    return userId ? keep(CalendarService.getCalendarItem(userId, meetingId)) : undefined;
  },

  /** Removes the meeting from the calendar at once, and adds it again if the server could not delete it. */
  async deleteMeeting(meeting: CalendarItemEvent, notify: boolean) {
    const userId = memberId();
    if (!userId) return;
    const isCurrent = calendarStore.requests.start();
    calendarStore.deletedIds.add(meeting.id);
    calendarStore.removeEvent(meeting.id);
    try {
      await CalendarService.deleteMeeting(userId, meeting.id, notify);
      DatadogLogger.log('finished deleting meeting');
    } catch (error) {
      if (await isDeletedAfterAll(error, () => CalendarService.getCalendarItem(userId, meeting.id))) return;
      calendarStore.deletedIds.delete(meeting.id);
      if (!isCurrent()) return;
      if (!calendarStore.events[meeting.id]) calendarStore.mergeEvents([meeting]);
      notifyMeetingFailure(error, 'delete');
    }
  },
};
