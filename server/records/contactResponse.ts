/*
 * Turns a business's contact into a response, together with the person's name and the projects
 * that they share with this business. Names and email come from the person's account record, while
 * notes and other texts come from the contact.
 */
import type {Records} from '../storage/Records';
import {collaboratorsOf} from './clients';
import {type Contact, waysToReach} from './contacts';
import {imageUrl} from './imageUrl';
import {isBooked} from './projectHours';
import {type Project, projects} from './projects';
import {stages} from './stages';
import {initialsOf, users} from './users';

function projectOfContact(records: Records, project: Project, userId: string) {
  // The stage may no longer be found; the project is then listed with an empty stage name.
  const stage = records.get(stages, project.stage_id);
  return {
    workspace_id: project._id,
    event: {event_name: project.event.event_name, event_image: {url: imageUrl(project.event.event_image)}},
    is_archived: !project.active_state,
    archived_reason: project.archived_reason ?? null,
    is_booked: isBooked(records, project),
    user_type: collaboratorsOf(records, project).includes(userId) ? 'vendor' : 'client',
    pipeline_stage: stage?.name ?? '',
  };
}

export function contactResponse(records: Records, contact: Contact) {
  const user = records.get(users, contact.client_id);
  // Only projects of the contact's own company are searched, so the person's projects with other
  // businesses don't show up. The latest activity comes first.
  const shared = records
    .all(projects, {company_id: contact.company_id}, {sortBy: 'event.last_activity_date', isDescending: true})
    .filter(({member_ids}) => member_ids.includes(contact.client_id));
  // waysToReach has to follow the contact, because its phone number and address replace empty ones
  // with those of a colleague's account.
  return {
    ...contact,
    ...waysToReach(user, contact.company_id, contact),
    first_name: user?.first_name ?? '',
    last_name: user?.last_name ?? '',
    initials: user ? initialsOf(user) : '',
    email: user?.email ?? null,
    workspaces: shared.map(project => projectOfContact(records, project, contact.client_id)),
  };
}
