import {createOnce} from '@/core/createOnce';
import {addDays} from '@/core/date/dayKeys';
import {formDrafts} from '@/core/formDrafts';
import {isSessionChanged} from '@/core/isSessionChanged';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {rootStore} from '@/stores/rootStore';
import {CalendarService} from './CalendarService';
import {meetingFrom} from './entries/CalendarItemEvent';

/** Stored on the device from the request that creates a meeting until its response arrives. */
interface Note {
  name: string;
  known: string[];
}

/** Title and start of a meeting. They find it on the server if the response with its id got lost. */
const placeOf = (meeting: object) => {
  const {title, start} = meetingFrom(meeting);
  return `meeting ${title} ${start?.toISOString()}`;
};

const nameOf = (meeting: object) => `meeting ${JSON.stringify(meeting)}`;

/** If the response got lost, first looks for the meeting on the server: its guests must not get two invitations. */
export async function createMeetingOnce(userId: string, meeting: object) {
  const name = nameOf(meeting);
  const place = placeOf(meeting);
  const {date = ''} = meetingFrom(meeting);

  async function find(known: ReadonlySet<string>) {
    const {calendar_items = []} = await CalendarService.getCalendarItems(userId, date, addDays(date, 1));
    return calendar_items.find(item => {
      const {id, fields} = meetingFrom(item);
      return placeOf(item) === place && !known.has(id) && (fields.ownerId ?? userId) === userId;
    });
  }

  async function create() {
    const note = formDrafts.read<Note>(place);
    // The first attempt may have notified the guests, so a member often switches that off for the second one.
    const isRepeated = !!note && [name, nameOf({...meeting, notify: true})].includes(note.name);
    const made = isRepeated && (await find(new Set(note.known)));
    if (made) return made;
    if (!isRepeated) {
      const known = rootStore.calendarStore.entriesByDay[date] ?? [];
      formDrafts.keep(place, {name, known: known.map(({id}) => id)} satisfies Note);
      formDrafts.saveNow();
    }
    return CalendarService.createMeeting(userId, meeting);
  }

  try {
    const made = await createOnce<object>({
      name,
      place,
      create,
      knownIds: () => Object.keys(rootStore.calendarStore.events),
      idsOf: item => [meetingFrom(item).id],
      find,
    });
    formDrafts.forget(place);
    return made;
  } catch (failure) {
    if (!mayHaveSucceeded(failure) && !isSessionChanged(failure)) formDrafts.forget(place);
    throw failure;
  }
}
