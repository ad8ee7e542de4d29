/*
 * Adds an entry about a smart file to its project's feed, with the user as its sender; keys in
 * `data` replace standard ones of the same name.
 */
import type {Records} from '../storage/Records';
import {addFeedItem} from './feedItems';
import {projects} from './projects';
import type {SmartFile} from './smartFiles';
import type {User} from './users';

export function noteFlowActivity(
  records: Records,
  file: SmartFile,
  user: Pick<User, '_id' | 'full_name'>,
  action_type: string,
  data = {},
) {
  const project = records.get(projects, file.workspace_id ?? undefined);
  // A file without a stored project has no feed, so nothing is noted.
  if (!project) return;
  addFeedItem(records, project, {
    type: 'activity',
    sender_id: user._id,
    data: {
      object_type: 'flow',
      action_type,
      on_object_id: file._id,
      title: file.title,
      user: {_id: user._id, full_name: user.full_name},
      ...data,
    },
  });
}
