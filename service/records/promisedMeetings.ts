/*
 * Detaches meetings that are still ahead from a project that is gone, and hands them to the
 * client's one other project where there is just one.
 */
import {day} from '../days';
import type {Records} from '../storage/Records';
import {type Meeting, meetings} from './meetings';
import {onlyProjectOf} from './onlyProjectOf';
import type {Project} from './projects';

/**
 * A meeting that takes all day is over only once its last day has passed; one with hours ends to
 * the moment.
 */
const isOver = ({all_day, date_end, date_time_end}: Meeting) =>
  all_day ? date_end < day(0) : date_time_end <= new Date().toISOString();

/** What others count on outlives its project, which is gone by now: they would come in vain. */
export function keepPromisedMeetings(records: Records, {_id, company_id}: Project) {
  for (const meeting of records.all(meetings, {workspace_id: _id})) {
    const {client_id, is_announced} = meeting;
    if (isOver(meeting) || !(client_id || is_announced)) continue;
    // The old project must no longer be active here, or it would count among the candidates.
    const project = client_id ? onlyProjectOf(records, company_id, client_id) : undefined;
    records.change(meetings, meeting._id, {
      workspace_id: project?._id ?? null,
      event_id: project?.event._id ?? null,
      flow_id: null,
    });
  }
}
