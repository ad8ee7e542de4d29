import type {Records} from '../storage/Records';
import {servedClientsOf} from './clients';
import {type Project, projects} from './projects';

/** The active project to which whatever a client books belongs. Of several, none is meant for sure. */
export function onlyProjectOf(records: Records, company_id: string, client_id: string): Project | undefined {
  const [project, ...others] = records
    .all(projects, {company_id, active_state: true})
    .filter(({member_ids}) => member_ids.includes(client_id))
    .filter(({_id}) => servedClientsOf(records, {workspace_id: _id}).some(client => client._id === client_id));
  return others.length ? undefined : project;
}
