import type {Records} from '../storage/Records';
import {companies} from './companies';
import type {Project} from './projects';
import {users} from './users';

type Led = Pick<Project, 'company_id' | 'creator_id' | 'member_ids'>;

/**
 * The member who gets the messages and meetings of a project's clients: its creator, or else a colleague, if they still
 * take part in the project and belong to the company. If nobody does, it is the company's owner.
 */
export function responsibleFor(records: Records, {company_id, creator_id, member_ids}: Led): string {
  const colleagues = records.several(users, member_ids).filter(({company_ids}) => company_ids.includes(company_id));
  const member = colleagues.find(({_id}) => _id === creator_id) ?? colleagues[0];
  return member?._id ?? records.get(companies, company_id)?.owner_id ?? creator_id;
}
