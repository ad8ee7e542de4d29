/*
 * Finds the times at which a client can book a session, and books one of them. sessionOf settles
 * who holds the session and how long it takes, and freeTimesOf drops each candidate that collides
 * with a meeting or a booked project. book checks the requested time against that same list just
 * before it stores the meeting and then the booking in the file, so a page that was opened long
 * ago can't take a time that is gone.
 */
import {day, dayAt, instant} from '../../days';
import {conflict} from '../../http/HttpError';
import {type BookingSession, bookingSessions} from '../../records/bookingSessions';
import {bookingOf} from '../../records/bookings';
import {contactWith} from '../../records/contacts';
import {noteMeetingActivity} from '../../records/meetingActivity';
import {type Meeting, meetings} from '../../records/meetings';
import {bookedHoursOf} from '../../records/projectHours';
import {projects} from '../../records/projects';
import {responsibleFor} from '../../records/responsibleFor';
import type {Block, Booking, SmartFile} from '../../records/smartFiles';
import {newId} from '../../storage/ids';
import type {Records} from '../../storage/Records';
import type {ClientActionContext} from './ClientActionContext';

const DAYS_AHEAD = 10;
const HOURS = ['09:00', '11:00', '14:00', '16:00'];
const MINUTES = 60_000;

type Bookable = Pick<BookingSession, 'user_id' | 'session_duration'> & Partial<BookingSession>;

/**
 * The session with this name that the member responsible for the project offers. If they have none, the session takes
 * as long as that of the project's creator, or half an hour.
 */
function sessionOf(records: Records, {workspace_id}: SmartFile, session_name: string): Bookable {
  const project = records.get(projects, workspace_id ?? undefined);
  const user_id = project ? responsibleFor(records, project) : '';
  const sessionWith = (member = '') => records.first(bookingSessions, {user_id: member, session_name});
  const session = sessionWith(user_id) ?? sessionWith(project?.creator_id);
  // The order of the spreads matters: a session that was found replaces the half hour, and user_id
  // comes last, so that a session borrowed from the creator is still held by the responsible
  // member. Without a session there is no _id, and meetingAt then stores null as session_id.
  return {session_duration: {unit_count: 30, unit_type: 'minutes'}, ...session, user_id};
}

const endOf = ({session_duration}: Bookable, start: string) =>
  new Date(Date.parse(start) + session_duration.unit_count * MINUTES).toISOString();

/** From tomorrow on. The session may take place during its own project. */
export function freeTimesOf(records: Records, session: Bookable, workspace_id?: string | null) {
  const taken = records.all(meetings, {owner_id: session.user_id});
  // Starts a day early, because an event can go on after midnight, or be in another time zone.
  const span = {from: day(-1), before: day(DAYS_AHEAD + 3)};
  const busy = bookedHoursOf(records, session.user_id, span).filter(({project_id}) => project_id !== workspace_id);
  // Two spans collide if each starts before the other ends, so spans that only touch are fine:
  // with a meeting from 10:00 to 11:00, an hour from 11:00 on is free, while one from 10:30 on
  // isn't. All-day events are compared by their dates, and their last date is busy too.
  const isFree = (start: string) => {
    const end = endOf(session, start);
    const firstDay = dayAt(new Date(start));
    const lastDay = dayAt(new Date(Date.parse(end) - 1)); // an event until midnight doesn't use the next day
    const isMeeting = taken.some(({all_day, date_start, date_end, date_time_start, date_time_end}) =>
      all_day ? date_start <= lastDay && firstDay <= date_end : date_time_start < end && start < date_time_end,
    );
    return !isMeeting && !busy.some(hours => hours.start < end && start < hours.end);
  };
  // Ten days with four hours each give 40 candidates in order of time. The days start at 1, which
  // leaves out today.
  return Array.from({length: DAYS_AHEAD}, (_, days) => HOURS.map(hour => instant(days + 1, hour)))
    .flat()
    .filter(isFree);
}

export const freeTimes = (records: Records, file: SmartFile, session_name: string) =>
  freeTimesOf(records, sessionOf(records, file, session_name), file.workspace_id);

export function meetingAt(session: Bookable, start: string): Omit<Meeting, 'company_id' | 'title'> {
  const date_time_end = endOf(session, start);
  return {
    _id: newId(),
    owner_id: session.user_id,
    type: session.session_type ?? 'other',
    description: '',
    location: '',
    timezone: '',
    all_day: false,
    date_start: dayAt(new Date(start)),
    date_end: dayAt(new Date(date_time_end)),
    date_time_start: start,
    date_time_end,
    workspace_id: null,
    event_id: null,
    flow_id: null,
    client_id: null,
    video_conference_type: null,
    video_meeting_id: null,
    video_meeting_link: null,
    phone_call_number: null,
    session_id: session._id ?? null,
  };
}

const meetingFor = ({records, file, visitor}: ClientActionContext, title: string, start: string): Meeting => ({
  ...meetingAt(sessionOf(records, file, title), start),
  company_id: file.company_id,
  title,
  workspace_id: file.workspace_id,
  event_id: records.get(projects, file.workspace_id ?? undefined)?.event._id ?? null,
  flow_id: file._id,
  client_id: visitor._id,
  phone_call_number: contactWith(records, file.company_id, visitor._id)?.phone_number ?? null,
});

export function setBooking(act: Pick<ClientActionContext, 'everywhere'>, scheduler: Block, value: Booking) {
  act.everywhere(({blocks, variables}) => {
    const same = blocks.find(({block_id}) => block_id === scheduler.block_id);
    // If the member has deleted the block from one of the revisions, that revision stays as it is.
    if (!same) return;
    // A block may have no variable yet. The new id is derived from the block_id, so that all
    // revisions arrive at the same one.
    same.connected_variable_id ??= `schedule-${same.block_id}`;
    same.chosen_on = value.status === 'scheduled' ? new Date().toISOString() : null;
    const variable = variables.find(({variable_id}) => variable_id === same.connected_variable_id);
    if (variable) variable.value = value;
    else variables.push({variable_id: same.connected_variable_id, type: 'schedule_container_variable', value});
  });
}

export function book(act: ClientActionContext) {
  const {records, file, seen, visitor, input} = act;
  const scheduler = seen.blocks.find(({block_id}) => block_id === input.text('block_id'));
  if (scheduler?.type !== 'schedule_container_block') throw conflict('There is nothing to book here.');
  // The booking is read from the revision that the client sees, so a second booking is refused
  // even if the member's draft no longer has the block.
  const {session_name, status} = bookingOf(seen, scheduler);
  const date_time_start = input.text('time');
  if (status === 'scheduled') throw conflict('You’ve already booked a time.');
  if (!freeTimes(records, file, session_name).includes(date_time_start)) {
    throw conflict('This time has just been taken. Please choose another one.');
  }
  const meeting = records.put(meetings, meetingFor(act, session_name, date_time_start));
  setBooking(act, scheduler, {status: 'scheduled', session_name, date_time_start});
  noteMeetingActivity(records, meeting, visitor, 'meeting_scheduled');
}
