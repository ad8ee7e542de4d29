/*
 * Builds a member's calendar from projects, meetings and imported outside calendars, and also
 * lists their booking sessions and records worked time. Day plans and reports turn the request's
 * dates into a range whose end is excluded, fetch the projects in it and shape them with eventsOf.
 * Days are compared as text, which works because year-month-day strings sort in date order.
 */
import {day, dayAt} from '../days';
import {dayFrom} from '../http/dayFrom';
import {type Call, forMembers} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import {bookingSessions} from '../records/bookingSessions';
import {collaboratorsOf} from '../records/clients';
import {type OutsideEvent, outsideCalendars} from '../records/outsideCalendars';
import {eventResponse, isOwnProject} from '../records/projectResponse';
import {type Project, projects} from '../records/projects';
import {timeEntries} from '../records/timeEntries';
import {users} from '../records/users';
import {newId} from '../storage/ids';
import type {Where} from '../storage/Records';
import {ownMeetingsBetween} from './meetings';

/**
 * Parses and formats in UTC, so a change of the local clock can't shift the day: 2040-02-28 plus 1
 * is 2040-02-29. The date has to be valid, because toISOString throws otherwise.
 */
const daysAfter = (date: string, days: number) =>
  new Date(Date.parse(date) + days * 86_400_000).toISOString().slice(0, 10);

/** The projects that take place between `from` and the day before `before`, including those that began earlier. */
function projectsBetween({records}: Call, company_id: string | string[], from: string, before: string) {
  const own = {company_id, active_state: true};
  const dated = (where: Where) => records.all(projects, {...own, ...where}, {sortBy: 'event.event_date'});
  // Catches projects that are already running when the range starts: for a range from 2030-05-10,
  // one that lasts from 05-09 to 05-12 is found here.
  const begun = dated({
    'event.event_date': {from: '0', before: from},
    'event.event_end_date': {from, before: '9999'},
  });
  // Starts in the first list are earlier than `from` and those in the second aren't, so no project
  // appears twice and the joined list stays sorted by date.
  return [...begun, ...dated({'event.event_date': {from, before}})];
}

/**
 * Leaves out the caller's own company, because dayPlan adds its projects separately and would
 * otherwise list them twice. The other company ids come from the stored projects themselves.
 */
function projectsElsewhere(call: Call, from: string, before: string) {
  const {records, caller, company} = call;
  const companies = records.countBy(projects, {}, 'company_id').map(({values: [id]}) => String(id));
  const others = companies.filter(id => id !== company._id);
  const worksOn = (project: Project) =>
    project.member_ids.includes(caller._id) &&
    (isOwnProject(call, project) || collaboratorsOf(records, project).includes(caller._id));
  return projectsBetween(call, others, from, before).filter(worksOn);
}

const eventsOf = (call: Call, found: Project[]) =>
  found.map(project => ({
    ...eventResponse(call, project),
    workspace_id: project._id,
    is_team_member_event: !project.member_ids.includes(call.caller._id),
  }));

function rangeFrom({input}: Call) {
  const from = dayFrom(input.textOr('from_date', null)) ?? '0000';
  return {from, before: dayFrom(input.textOr('to_date', null)) ?? '9999'};
}

function calendarReport(call: Call) {
  const {from, before} = rangeFrom(call);
  const all = eventsOf(call, projectsBetween(call, call.company._id, from, before));
  // An event without a date counts as past, since an empty text sorts before every day.
  const isPast = ({event_date}: (typeof all)[number]) => (event_date ?? '') < day(0);
  return {future_events: all.filter(event => !isPast(event)), past_events: all.filter(isPast)};
}

function dayPlan(call: Call) {
  const date = dayFrom(call.input.text('date')) ?? '';
  // `end_date` is included in the plan, but the range excludes its end, hence the extra day.
  // Without an `end_date`, 2030-05-10 gives an end of 2030-05-11, which is a plan for one day.
  const before = daysAfter(dayFrom(call.input.textOr('end_date', null)) ?? date, 1);
  const all = eventsOf(call, [
    ...projectsBetween(call, call.company._id, date, before),
    ...projectsElsewhere(call, date, before),
  ]);
  return {
    lead_events: all.filter(({is_booked}) => !is_booked),
    booked_events: all.filter(({is_booked}) => is_booked),
    meetings: ownMeetingsBetween(call, date, before),
  };
}

const dayOf = ({date, dateTime}: OutsideEvent['start']) => date ?? (dateTime ? dayAt(new Date(dateTime)) : '');

const calendarsOf = ({records, caller}: Call) => records.all(outsideCalendars, {user_id: caller._id});

export const calendarEndpoints = forMembers({
  'GET users/:user/calendar_events': dayPlan,
  'GET reporting/users/:user/reports/calendar': calendarReport,

  'GET users/:user/calendar_provider': call => {
    const calendar_imports = calendarsOf(call).map(({events, user_id, ...calendar}) => calendar);
    return calendar_imports.length ? {calendar_provider: {calendar_importer: {calendar_imports}}} : {};
  },
  'GET users/:user/calendar_provider/calendar_importer/events/:from/:to': call => {
    const [from, to] = [call.params.from.slice(0, 10), call.params.to.slice(0, 10)];
    // An event is kept when it overlaps the range, even if it starts before `from` or ends after
    // `to`.
    return Object.fromEntries(
      calendarsOf(call).map(({calendar_id, events}) => [
        calendar_id,
        events.filter(event => dayOf(event.start) <= to && dayOf(event.end) >= from),
      ]),
    );
  },
  'PUT users/:user/calendar_provider/calendar_importer/calendar_import/:import': call => {
    const calendar = calendarsOf(call).find(({_id}) => _id === call.params.import);
    if (!calendar) throw notFound('This calendar');
    call.records.change(outsideCalendars, calendar._id, {enabled: call.input.flag('enabled')});
    return {};
  },

  'GET users/:user/session_configs': ({records, caller}) => ({
    session_configs: records.all(bookingSessions, {user_id: caller._id}).map(({shared_member_ids, ...session}) => ({
      ...session,
      shared_members: records
        .several(users, shared_member_ids)
        .map(({_id, first_name, last_name}) => ({_id, first_name, last_name})),
    })),
  }),

  'POST time_trackings/:company': ({records, caller, company, input}) => {
    const project_id = input.textOr('project_id', null);
    // The request names a project by the id of its event, and the time entry stores that same id.
    // Without one, the entry belongs to no project.
    const project = project_id ? records.first(projects, {'event._id': project_id}) : undefined;
    if (project_id && project?.company_id !== company._id) throw notFound('This project');
    return records.put(timeEntries, {
      _id: newId(),
      company_id: company._id,
      user_id: caller._id,
      project_id,
      description: input.textOr('description', ''),
      billable: input.flag('billable'),
      completed_on: input.textOr('completed_on', new Date().toISOString()),
      hours: input.number('hours').toFixed(2),
      rate: input.number('rate', 0).toFixed(2),
      invoiced_at: null,
    });
  },
});
