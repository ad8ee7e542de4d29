/*
 * Brings people into projects and takes them out again. Adding first finds or creates the person,
 * then makes sure that the business has them as a contact, and last changes the project and its
 * feed. The project keeps present and former members in two lists, and an id moves from one to the
 * other. Adding needs the business's own project, while leaving needs only access to it.
 */
import {type Call, forMembers} from '../http/endpoints';
import type {Input} from '../http/Input';
import {notFound} from '../http/Refusal';
import {acquaintanceOf, addContact, contactWith} from '../records/contacts';
import {addFeedItem} from '../records/feedItems';
import {type Project, projects} from '../records/projects';
import {namesOf, type User, users, userWithEmail} from '../records/users';
import {newId} from '../storage/ids';
import {ownProjectFor, projectFor} from './access';

/** The person that the call names, by id or e-mail; somebody new gets a record. */
function personFrom({records, input}: Call): User {
  // An id takes precedence, and the e-mail is read only without one.
  const known = input.has('_id') ? records.get(users, input.text('_id')) : userWithEmail(records, input.text('email'));
  if (known) return known;
  // An unknown id is refused rather than made into a new record, as only an e-mail is enough to
  // create somebody.
  if (input.has('_id')) throw notFound('This person');

  // Stored in lower case, as the other place that creates people does.
  const email = input.text('email').toLowerCase();
  return records.put(users, {
    _id: newId(),
    ...namesOf(input.textOr('full_name', '') || email.split('@')[0]),
    email,
    phone_number: input.textOr('phone_number', null),
    address: input.textOr('address', null),
    system_user_type: input.textOr('system_user_type', '') === 'vendor' ? 'external' : 'client',
    company_ids: [],
  });
}

/** Either the name or a whole record of the company. */
const companyNameFrom = (input: Input) =>
  typeof input.all.company === 'string' ? input.all.company : input.within('company').textOr('company_name', null);

/** Brings a person into a project, as a contact of the business unless they work there. */
export function addPerson(call: Call, project: Project) {
  const {records, caller, input} = call;
  const user = personFrom(call);
  // Either the call or the stored record can make somebody a collaborator, so a known external
  // person stays one even when the call does not say "vendor".
  const isCollaborator = input.textOr('system_user_type', '') === 'vendor' || user.system_user_type === 'external';
  const isColleague = user.company_ids.includes(project.company_id);
  // Colleagues belong to the business and get no contact; for an existing contact, the notes and
  // company name of the call are not written.
  if (!isColleague && !contactWith(records, project.company_id, user._id)) {
    addContact(records, {
      company_id: project.company_id,
      client_id: user._id,
      notes: input.textOr('notes', null),
      company_name: companyNameFrom(input),
    });
  }
  // Adding somebody twice changes nothing and leaves no second feed item, but still answers with
  // the person.
  if (!project.member_ids.includes(user._id)) {
    // Coming back takes the id out of the former members, so that nobody is in both lists.
    const changed = records.change(projects, project._id, {
      member_ids: [...project.member_ids, user._id],
      deleted_member_ids: project.deleted_member_ids.filter(id => id !== user._id),
      collaborator_ids: isCollaborator ? [...project.collaborator_ids, user._id] : project.collaborator_ids,
    });
    // The feed item is given the changed project, which already has the new member in it.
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
  return {user, answer: acquaintanceOf(records, user, project.company_id)};
}

export const projectMemberEndpoints = forMembers({
  'POST workspaces/:project/members': call => addPerson(call, ownProjectFor(call)).answer,

  /** Whoever takes part may leave; only the business itself sends others away. */
  'DELETE workspaces/:project/members/:member': call => {
    const {records, caller, params} = call;
    const project = params.member === caller._id ? projectFor(call) : ownProjectFor(call);
    // Refuses people who are not members, which also keeps a second removal from listing an id
    // twice among the former members.
    if (!project.member_ids.includes(params.member)) throw notFound('This person');
    records.change(projects, project._id, {
      member_ids: project.member_ids.filter(id => id !== params.member),
      deleted_member_ids: [...project.deleted_member_ids, params.member],
    });
    return {};
  },
});
