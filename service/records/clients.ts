import type {Records} from '../storage/Records';
import {projects} from './projects';
import type {SmartFile} from './smartFiles';
import {users} from './users';

/** The clients of the project that a file belongs to, as they joined it. */
export function clientsOf(records: Records, {workspace_id}: Pick<SmartFile, 'workspace_id'>) {
  const project = records.get(projects, workspace_id ?? undefined);
  return records.several(users, project?.member_ids ?? []).filter(user => user.system_user_type === 'client');
}

export const firstClientOf = (records: Records, file: Pick<SmartFile, 'workspace_id'>) => clientsOf(records, file)[0];
