import type {Records} from '../storage/Records';
import {companies} from './companies';
import type {Project} from './projects';
import {users} from './users';

type Led = Pick<Project, 'company_id' | 'creator_id' | 'member_ids'>;

/**
 * The member who gets the messages and meetings of a project's clients: its creator if they still take part in it, or
 * else a colleague who does, or the company's owner.
 */
export function responsibleFor(records: Records, {company_id, creator_id, member_ids}: Led): string {
  if (member_ids.includes(creator_id)) return creator_id;
  const colleague = records.several(users, member_ids).find(({company_ids}) => company_ids.includes(company_id));
  return colleague?._id ?? records.get(companies, company_id)?.owner_id ?? creator_id;
}
