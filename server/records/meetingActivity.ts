/*
 * Adds an entry about a meeting to its project's feed, naming the user both as sender and in the
 * data.
 */
import type {Records} from '../storage/Records';
import {addFeedItem} from './feedItems';
import type {Meeting} from './meetings';
import {projects} from './projects';
import type {User} from './users';

export function noteMeetingActivity(records: Records, meeting: Meeting, {_id, full_name}: User, action_type: string) {
  const project = records.get(projects, meeting.workspace_id ?? undefined);
  // Meetings without a stored project have no feed to write to.
  if (!project) return;
  // The entry holds the meeting itself, not just its id.
  addFeedItem(records, project, {
    type: 'activity',
    sender_id: _id,
    data: {
      object_type: 'calendar_item',
      action_type,
      on_object_id: meeting._id,
      calendar_item: meeting,
      performing_user_id: _id,
      performing_user_name: full_name,
    },
  });
}
