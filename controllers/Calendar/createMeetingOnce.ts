import {createOnce} from '@/core/createOnce';
import {addDays} from '@/core/date/dayKeys';
import {rootStore} from '@/stores/rootStore';
import {CalendarService} from './CalendarService';
import {meetingFrom} from './entries/CalendarItemEvent';

/** By what a meeting is found again. */
const placeOf = (meeting: object) => {
  const {title, start} = meetingFrom(meeting);
  return `meeting ${title} ${start?.toISOString()}`;
};

/** A meeting that is there after one request, however often its answer gets lost: its guests are written to once. */
export const createMeetingOnce = (userId: string, meeting: object) =>
  createOnce<object>({
    name: `meeting ${JSON.stringify(meeting)}`,
    place: placeOf(meeting),
    create: () => CalendarService.createMeeting(userId, meeting),
    knownIds: () => Object.keys(rootStore.calendarStore.events),
    idsOf: item => [meetingFrom(item).id],
    async find(known) {
      const {date = ''} = meetingFrom(meeting);
      const {calendar_items} = await CalendarService.getCalendarItems(userId, date, addDays(date, 1));
      return calendar_items.find(item => placeOf(item) === placeOf(meeting) && !known.has(meetingFrom(item).id));
    },
  });
