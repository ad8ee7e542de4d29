import {isEqual} from 'es-toolkit/predicate/isEqual';
import {createOnce} from '@/core/createOnce';
import {CalendarService} from './CalendarService';
import {meetingFrom} from './entries/CalendarItemEvent';
import {nameOfTimes, timesOf} from './meetingTimes';

/** A meeting's fields in one format, so that a sent change can be compared with the server's record. */
function contentOf(record: object): Record<string, unknown> {
  const meeting = meetingFrom(record);
  const {eventId, eventName, ...fields} = meeting.fields;
  return {...fields, times: nameOfTimes(timesOf(meeting))};
}

const plain = (value: unknown) => (typeof value === 'string' ? value.trim() : value || '');

function hasTaken(meeting: object, changes: object) {
  const held = contentOf(meeting);
  const wanted = contentOf({...meeting, ...changes});
  return Object.keys(wanted).every(name => isEqual(plain(wanted[name]), plain(held[name])));
}

/** If the response gets lost, looks for the change on the server, so that the guests don't get two emails. */
export const changeMeetingOnce = (userId: string, id: string, changes: object) =>
  createOnce<object>({
    name: `meeting ${id} ${JSON.stringify(changes)}`,
    create: () => CalendarService.editMeeting(userId, id, changes),
    knownIds: () => [],
    idsOf: () => [],
    async find() {
      const meeting = await CalendarService.getCalendarItem(userId, id);
      return hasTaken(meeting, changes) ? meeting : undefined;
    },
  });
