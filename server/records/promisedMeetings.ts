import {memoize} from 'es-toolkit';
import {day} from '../days';
import type {Records} from '../storage/Records';
import {guestsOf} from './clients';
import {type Meeting, meetings} from './meetings';
import {onlyProjectOf} from './onlyProjectOf';
import type {Project} from './projects';
import {type User, users} from './users';

const isOver = ({all_day, date_end, date_time_end}: Meeting) =>
  all_day ? date_end < day(0) : date_time_end <= new Date().toISOString();

/** Adds people's names to the title of a meeting without a project, which otherwise doesn't show whom it is with. */
function titleWith({title}: Meeting, people: User[]) {
  const names = people.map(({full_name}) => full_name).filter(name => !title.includes(name));
  return names.length ? `${title} (${names.join(', ')})` : title;
}

/**
 * Keeps future meetings of a deleted project if a client has booked them or people were emailed about them. Otherwise
 * these people would come, and the member would no longer know about the meeting.
 */
export function keepPromisedMeetings(records: Records, deleted: Project) {
  const {_id, company_id} = deleted;
  const projectOf = memoize(
    (client_id: string) =>
      onlyProjectOf(records, company_id, client_id) ??
      onlyProjectOf(records, company_id, client_id, {isFinishedToo: true}),
  );
  for (const meeting of records.all(meetings, {workspace_id: _id})) {
    const {client_id, is_announced} = meeting;
    if (isOver(meeting) || !(client_id || is_announced)) continue;
    const project = client_id ? projectOf(client_id) : undefined;
    const people = client_id ? records.several(users, [client_id]) : guestsOf(records, deleted);
    records.change(meetings, meeting._id, {
      title: project ? meeting.title : titleWith(meeting, people),
      workspace_id: project?._id ?? null,
      booked_into: project?._id,
      event_id: project?.event._id ?? null,
      flow_id: null,
    });
  }
}
