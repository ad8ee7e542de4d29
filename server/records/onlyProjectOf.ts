import type {Records} from '../storage/Records';
import {servedClientsOf} from './clients';
import {type Project, projects} from './projects';
import {stages} from './stages';

/**
 * The active project to which a client's booking belongs. If the client takes part in several, this is only certain for
 * an inquiry that they have sent themselves.
 */
export function onlyProjectOf(
  records: Records,
  company_id: string,
  client_id: string,
  {isFinishedToo = false} = {},
): Project | undefined {
  const active = records
    .all(projects, {company_id, active_state: true})
    .filter(({member_ids}) => member_ids.includes(client_id))
    .filter(({stage_id}) => isFinishedToo || records.get(stages, stage_id)?.name !== '_CLOSED_');
  const [project, ...others] = active.filter(({_id}) =>
    servedClientsOf(records, {workspace_id: _id}).some(client => client._id === client_id),
  );
  if (project && !others.length) return project;
  return active.findLast(
    ({inquirer_id, workspace_source, stage_id}) =>
      inquirer_id === client_id &&
      workspace_source !== 'vendor_mobile' &&
      records.get(stages, stage_id)?.category !== 'booked',
  );
}
