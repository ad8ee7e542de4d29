import {dayFrom} from '../http/dayFrom';
import {type Call, forMembers} from '../http/endpoints';
import {escapeHtml} from '../http/escapeHtml';
import {badRequest, notFound} from '../http/HttpError';
import type {Input} from '../http/Input';
import {setBooking} from '../page/clientActions/book';
import {everywhereIn} from '../page/editing/history';
import {bookingSessions} from '../records/bookingSessions';
import {bookingOf, hasBegun} from '../records/bookings';
import {servedClientsOf, successorOf} from '../records/clients';
import {companies, companyNameOf} from '../records/companies';
import {contactWith} from '../records/contacts';
import {noteMeetingActivity} from '../records/meetingActivity';
import {type Meeting, meetingResponse, meetings, timeOfMeeting} from '../records/meetings';
import {send} from '../records/outbox';
import {followProgress} from '../records/progress';
import {type Project, projects} from '../records/projects';
import {revisionOf, smartFiles} from '../records/smartFiles';
import {users} from '../records/users';
import {newId} from '../storage/ids';
import type {Records} from '../storage/Records';
import {ownProjectFor} from './access';
import {ownSmartFileFor} from './smartFiles';

type Connections = Pick<Meeting, 'company_id' | 'flow_id' | 'client_id'>;

const TEXTS = [
  'title',
  'type',
  'description',
  'location',
  'timezone',
  'flow_id',
  'client_id',
  'video_conference_type',
  'video_meeting_id',
  'video_meeting_link',
  'phone_call_number',
] as const;

/** An instant as ISO 8601 or as "Wed May 01 2024 09:30:00 GMT+0200". */
function instantFrom(text: string) {
  const time = Date.parse(text);
  if (Number.isNaN(time)) throw badRequest(`"${text}" is no date and time.`);
  return new Date(time).toISOString();
}

/** The calendar day of a date text, in the time zone that the text itself names. */
const dayIn = (text: string) => dayFrom(text.replace(/^(\w{3} \w{3} \d{1,2} \d{4}).*/, '$1')) ?? '';

function timesFrom(input: Input, held: Meeting | undefined) {
  const textOf = (key: 'date_start' | 'date_end' | 'date_time_start' | 'date_time_end') =>
    input.textOr(key, '') || held?.[key] || '';
  const start = textOf('date_time_start') || textOf('date_start');
  const end = textOf('date_time_end') || textOf('date_end') || start;
  const times = {
    all_day: input.flag('all_day', held?.all_day),
    date_start: dayIn(textOf('date_start') || start),
    date_end: dayIn(textOf('date_end') || end),
    date_time_start: instantFrom(start),
    date_time_end: instantFrom(end),
  };
  const endsEarly = times.all_day ? times.date_end < times.date_start : times.date_time_end < times.date_time_start;
  if (endsEarly) throw badRequest('The meeting ends before it starts.');
  return times;
}

function projectFrom(call: Call, held: Meeting | undefined) {
  const id = call.input.textOr('workspace_id', null) ?? (call.input.has('workspace_id') ? null : held?.workspace_id);
  return id ? ownProjectFor(call, id) : undefined;
}

/** A meeting doesn't count as moved if only its time zone changes, or its end on the same day. */
const isMoved = (held: Meeting, meeting: Meeting) =>
  timeOfMeeting({...held, timezone: meeting.timezone}) !== timeOfMeeting(meeting);

const paragraph = (text: string) => text && `<p>${escapeHtml(text).replace(/\r?\n/g, '<br>')}</p>`;

/** The clients who are invited to a session because the client who booked it was removed from the project. */
function successorsOf(records: Records, {_id, deleted_member_ids}: Project, client_id: string) {
  const booker = records.get(users, client_id);
  if (!booker || !deleted_member_ids.includes(client_id)) return [];
  const clients = servedClientsOf(records, {workspace_id: _id}).filter(client => client._id !== client_id);
  const successor = successorOf(booker, clients);
  return (successor ? [successor] : clients).map(client => client._id);
}

function holdersOf(records: Records, {session_id, owner_id}: Meeting) {
  const session = records.get(bookingSessions, session_id ?? undefined);
  // otherwise each member hosts their own sessions
  const team = session?.schedule_behaviour_type === 'single' ? session.shared_member_ids : [];
  return [owner_id, ...team];
}

/**
 * The people who are invited to a meeting. A session from the booking page is for the client who booked it and for the
 * members who host it. The other people of the project are only invited if a member has added the session to the
 * project, or if the client who booked it was removed.
 */
function inviteesOf(records: Records, project: Project, meeting: Meeting) {
  const {session_id, client_id, flow_id, booked_into} = meeting;
  if (!session_id || !client_id || flow_id) return project.member_ids;
  const others = booked_into === project._id ? successorsOf(records, project, client_id) : project.member_ids;
  return [...new Set([client_id, ...holdersOf(records, meeting), ...others])];
}

/** The verb says what was done, such as "Rescheduled". */
function announce(call: Call, project: Project | undefined, meeting: Meeting, action_type: string, verb: string) {
  const {records, caller, input} = call;
  if (!project) return;
  noteMeetingActivity(records, meeting, caller, action_type);
  if (!input.flag('notify')) return;
  const others = records
    .several(users, inviteesOf(records, project, meeting))
    .filter(({_id}) => _id !== caller._id && !project.deleted_member_ids.includes(_id));
  const sender = companyNameOf(records, meeting.company_id);
  const {title, location, video_meeting_link, description} = meeting;
  const place = [timeOfMeeting(meeting), location].filter(Boolean).join(', ');
  const details = action_type === 'meeting_canceled' ? [] : [video_meeting_link ?? '', description.trim()];
  const subject = `${verb}: ${title}`;
  const body = [`${sender} ${verb.toLowerCase()} this meeting:`, place, ...details].map(paragraph).join('');
  for (const {email} of others) send(records, {channel: 'email', to: email, subject, body});
}

/** Moves or cancels a session also in the smart file in which a client has booked it. */
function followInFile(records: Records, {flow_id, date_time_start: before}: Meeting, date_time_start: string | null) {
  const file = records.get(smartFiles, flow_id ?? undefined);
  if (!file || date_time_start === before) return;
  const seen = revisionOf(file, true);
  const scheduler = seen.blocks.find(
    block => block.type === 'schedule_container_block' && bookingOf(seen, block).date_time_start === before,
  );
  if (!scheduler) return;
  const status = date_time_start ? 'scheduled' : 'default';
  const place = {file, everywhere: everywhereIn(records, file)};
  setBooking(place, scheduler, {...bookingOf(seen, scheduler), status, date_time_start});
  followProgress(place);
  records.put(smartFiles, file);
}

/** Saving a meeting changes its file and may email its client, so both have to belong to this business. */
function checkConnections(call: Call, held: Meeting | undefined, {company_id, flow_id, client_id}: Connections) {
  const {records} = call;
  // older meetings may name a deleted file
  if (flow_id && records.get(smartFiles, flow_id)) ownSmartFileFor(call, flow_id);
  const isNew = client_id && client_id !== held?.client_id;
  if (isNew && !contactWith(records, company_id, client_id)) throw notFound('This client');
}

function save(call: Call, held?: Meeting) {
  const {records, caller, company, input} = call;
  const project = projectFrom(call, held);
  const company_id = held?.company_id ?? company._id;
  const sent = TEXTS.map(key => [key, input.textOr(key, null) ?? held?.[key] ?? '']);
  const texts: Pick<Meeting, (typeof TEXTS)[number]> = Object.fromEntries(sent);
  checkConnections(call, held, {...texts, company_id});
  const meeting = records.put(meetings, {
    ...texts,
    _id: held?._id ?? newId(),
    company_id,
    owner_id: held?.owner_id ?? caller._id,
    session_id: held?.session_id ?? null,
    is_announced: held?.is_announced || (!!project && input.flag('notify')),
    booked_into: held?.booked_into,
    workspace_id: project?._id ?? null,
    event_id: project?.event._id ?? null,
    ...timesFrom(input, held),
  });
  const change = held && isMoved(held, meeting) ? 'Rescheduled' : 'Updated';
  const [action, verb] = held ? ['meeting_updated', change] : ['meeting_scheduled', 'Scheduled'];
  if (held) followInFile(records, held, meeting.date_time_start);
  announce(call, project, meeting, action, verb);
  return meetingResponse(records, meeting);
}

function meetingFor({records, caller, params}: Call) {
  const meeting = records.get(meetings, params.item);
  if (!meeting || !caller.company_ids.includes(meeting.company_id)) throw notFound('This meeting');
  return meeting;
}

/** If the company shares its calendar, the meetings of the team are included. */
export function meetingsBetween({records, caller, company}: Call, from: string, before: string) {
  const isShared = company.company_settings.share_team_members_calendar;
  return records
    .all(meetings, {company_id: company._id, date_start: {from: '', before}}, {sortBy: 'date_time_start'})
    .filter(({date_end, owner_id}) => date_end >= from && (isShared || owner_id === caller._id))
    .map(meeting => meetingResponse(records, meeting));
}

/** The caller's meetings in all of their businesses, without those that colleagues have on their own. */
export function ownMeetingsBetween(call: Call, from: string, before: string) {
  const {records, caller} = call;
  const attends = (meeting: Meeting) => {
    const project = records.get(projects, meeting.workspace_id ?? undefined);
    const invitees = project ? inviteesOf(records, project, meeting) : [];
    return [...holdersOf(records, meeting), ...invitees].includes(caller._id);
  };
  return records
    .several(companies, caller.company_ids)
    .flatMap(company => meetingsBetween({...call, company}, from, before))
    .filter(attends);
}

export const meetingEndpoints = forMembers({
  'GET users/:user/calendar_items': call => {
    const from = dayFrom(call.input.textOr('from_date', null)) ?? '';
    const before = dayFrom(call.input.textOr('to_date', null)) ?? '9999';
    return {calendar_items: meetingsBetween(call, from, before)};
  },
  'POST users/:user/calendar_item': call => call.records.together(() => save(call)),
  'GET users/:user/calendar_items/:item': call => meetingResponse(call.records, meetingFor(call)),
  'PUT users/:user/calendar_items/:item': call => call.records.together(() => save(call, meetingFor(call))),
  'DELETE users/:user/calendar_items/:item': call =>
    call.records.together(() => {
      const meeting = meetingFor(call);
      call.records.remove(meetings, meeting._id);
      if (!hasBegun(meeting.date_time_start)) followInFile(call.records, meeting, null);
      const project = call.records.get(projects, meeting.workspace_id ?? undefined);
      announce(call, project, meeting, 'meeting_canceled', 'Canceled');
      return {};
    }),
});
