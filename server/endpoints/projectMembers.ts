import {without} from 'es-toolkit';
import {type Call, forMembers} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import {revisionsOf} from '../page/editing/history';
import {collaboratorsOf} from '../records/clients';
import {acquaintanceOf, contactWith, findPerson} from '../records/contacts';
import {addFeedItem} from '../records/feedItems';
import {isFullySigned} from '../records/progress';
import {type Project, projects} from '../records/projects';
import {assignClients} from '../records/signers';
import {smartFiles} from '../records/smartFiles';
import {type User, users} from '../records/users';
import type {Records} from '../storage/Records';
import {ownProjectFor, projectFor} from './access';
import {addPersonNamed, keepContact} from './contacts';

/** An id is only accepted for people whom the business already knows. */
function personFrom({records, input}: Call, {company_id}: Project): User {
  if (!input.has('_id')) {
    const isVendor = input.textOr('system_user_type', '') === 'vendor';
    return (
      findPerson(records, company_id, input.text('email'), {isHelper: isVendor}) ??
      addPersonNamed(records, input, isVendor ? 'external' : 'client')
    );
  }
  const known = records.get(users, input.text('_id'));
  const isKnown = known?.company_ids.includes(company_id) || (known && contactWith(records, company_id, known._id));
  if (!known || !isKnown) throw notFound('This person');
  return known;
}

/** Assigns the project's clients to signatures that are still missing, also in files that clients already have. */
function seatInContracts(records: Records, {_id}: Project) {
  for (const file of records.all(smartFiles, {workspace_id: _id})) {
    for (const {blocks} of revisionsOf(records, file)) {
      const waiting = blocks.filter(block => block.signatures && !isFullySigned(block));
      for (const contract of waiting) assignClients(records, file, blocks, contract);
    }
    records.put(smartFiles, file);
  }
}

/** Someone in `deleted_member_ids` stays the signer of a contract until another client replaces them. */
function sendAway(
  records: Records,
  project: Project,
  member: string,
  deleted_member_ids = [...project.deleted_member_ids, member],
) {
  const member_ids = project.member_ids.filter(id => id !== member);
  const changed = records.change(projects, project._id, {member_ids, deleted_member_ids});
  seatInContracts(records, project);
  return changed;
}

/** Adds a person to a project. They become a contact of the business, unless they work there. */
export function addPerson(call: Call, current: Project) {
  const {records, caller, input} = call;
  const user = personFrom(call, current);
  const isColleague = user.company_ids.includes(current.company_id);
  const role = input.textOr('system_user_type', '') || user.system_user_type;
  const collaborators = collaboratorsOf(records, current);
  const isClientNow = current.member_ids.includes(user._id) && !isColleague && !collaborators.includes(user._id);
  // Contracts may wait for a client's signature, so adding them again as a collaborator doesn't change them.
  const staysClient = isClientNow && user.system_user_type === 'client';
  const isCollaborator = role !== 'client' && !isColleague && !staysClient;
  const others = collaborators.filter(id => id !== user._id);
  const collaborator_ids = isCollaborator ? [...others, user._id] : others;
  const hasRole = input.has('system_user_type');
  // A client who becomes a collaborator no longer has to sign contracts.
  const project =
    isClientNow && hasRole && isCollaborator
      ? sendAway(records, current, user._id, current.deleted_member_ids)
      : current;
  if (!isColleague) keepContact(call, project.company_id, user);
  if (project.member_ids.includes(user._id)) {
    const becomesClient = collaborators.includes(user._id) && !isCollaborator;
    // Contracts and invoices name the project's first client, so a new one moves to the end of the list.
    const member_ids = becomesClient ? [...without(project.member_ids, user._id), user._id] : project.member_ids;
    if (hasRole) records.change(projects, project._id, {collaborator_ids, member_ids});
  } else {
    const changed = records.change(projects, project._id, {
      member_ids: [...project.member_ids, user._id],
      deleted_member_ids: project.deleted_member_ids.filter(id => id !== user._id),
      collaborator_ids,
    });
    addFeedItem(records, changed, {
      type: 'activity',
      sender_id: caller._id,
      data: {
        object_type: 'couple_card',
        action_type: isColleague ? 'assigned_user' : 'added_user',
        on_object_id: project._id,
        user: {_id: caller._id, full_name: caller.full_name},
        target: {_id: user._id, full_name: user.full_name},
      },
    });
  }
  if (!isColleague && !isCollaborator) seatInContracts(records, project);
  return {user, response: acquaintanceOf(records, user, project.company_id)};
}

export const projectMemberEndpoints = forMembers({
  'POST workspaces/:project/members': call =>
    call.records.together(() => addPerson(call, ownProjectFor(call)).response),

  /** Members can always leave a project. Only the project's business can remove others. */
  'DELETE workspaces/:project/members/:member': call => {
    const {records, caller, params} = call;
    const project = params.member === caller._id ? projectFor(call) : ownProjectFor(call);
    if (!project.member_ids.includes(params.member)) throw notFound('This person');
    sendAway(records, project, params.member);
    return {};
  },
});
