/*
 * Keeps the address book of a business. A person is one user record that several businesses may
 * share, while each business has a contact record of its own that points to it and holds its
 * private notes. A single POST address both creates and changes, depending on whether an _id is
 * sent, and runs inside one transaction of the records. Changes to the shared half are checked
 * against other businesses first; the private half is written without that check.
 */
import {toSnakeCaseKeys} from '@/core/toSnakeCaseKeys';
import {type Call, forMembers} from '../http/endpoints';
import {Input, type Json} from '../http/Input';
import {conflict, notFound} from '../http/Refusal';
import {contactAnswer} from '../records/contactAnswer';
import {acquaintanceOf, addContact, type Contact, contacts, contactWith, personMeantBy} from '../records/contacts';
import {logins} from '../records/logins';
import {projects} from '../records/projects';
import {namesOf, type User, users, usersWithEmail} from '../records/users';
import {newId} from '../storage/ids';
import {plainText} from '../storage/plainText';
import type {Records} from '../storage/Records';

/**
 * Only builds the refusal; whoever calls it has to throw it.
 */
const alreadyKnown = (email: string) =>
  conflict(`${email} is already your contact and can not be added a second time.`);

/**
 * An empty full_name spreads nothing, so a name can be replaced here but not blanked.
 */
const personalChanges = (input: Input): Partial<User> => ({
  ...(input.textOr('full_name', '') && namesOf(input.text('full_name'))),
  ...input.changes('job_title'),
});

/** The person's own business: its name alone, or a record, which some calls bring in the app's spelling. */
const businessIn = (input: Input) =>
  typeof input.all.company === 'string'
    ? new Input({company_name: input.all.company})
    : new Input(toSnakeCaseKeys<Json>(input.record('company')));

/** What only the caller's business knows about the person. */
export const privateChanges = (input: Input): Partial<Contact> => ({
  ...input.changes('phone_number', 'address', 'notes', 'website_url'),
  ...businessIn(input).changes('company_name', 'company_type', 'website_url'),
});

/** Somebody whom no business has known until now. */
export function addPersonNamed(records: Records, input: Input, system_user_type: User['system_user_type'] = 'client') {
  const email = input.text('email').toLowerCase();
  return records.put(users, {
    _id: newId(),
    ...namesOf(email.split('@')[0]),
    email,
    system_user_type,
    company_ids: [],
    ...personalChanges(input),
  });
}

/**
 * The outer _id is that of the contact, not of the user, and it is the one that GET
 * contacts/:contact expects.
 */
function answer({records, company}: Call, user: User, contact: Contact) {
  return {_id: contact._id, user: acquaintanceOf(records, user, company._id)};
}

function create(call: Call) {
  const {records, company, input} = call;
  const email = input.text('email').toLowerCase();
  const known = personMeantBy(records, company._id, email);
  // Being known is no obstacle in itself: somebody whom only another business has as a contact
  // passes and gets a second contact record here.
  if (known && contactWith(records, company._id, known._id)) throw alreadyKnown(email);

  // A person who exists already keeps their name and job title; what the call says about these is
  // used only for somebody new.
  const user = known ?? addPersonNamed(records, input);
  const contact = addContact(records, {company_id: company._id, client_id: user._id, ...privateChanges(input)});
  return answer(call, user, contact);
}

/** Whoever takes part in a project can be made a contact by writing something down about them. */
function contactInProject({records, company}: Call, {_id}: User) {
  // Membership in one project of this business is enough. Otherwise the result is undefined, which
  // the caller turns into "not found".
  const isThere = records.all(projects, {company_id: company._id}).some(({member_ids}) => member_ids.includes(_id));
  return isThere ? addContact(records, {company_id: company._id, client_id: _id}) : undefined;
}

/** Whom another business knows, too, is called there as here. */
function checkUnshared({records, caller}: Call, user: User, changes: Partial<User>) {
  // Keys that were not sent do not count, and an empty text equals null, so sending job_title ''
  // for somebody without a job title is no change.
  const isChanged = (['full_name', 'job_title', 'email'] as const).some(
    key => key in changes && (changes[key] || null) !== (user[key] || null),
  );
  // Compared with all businesses of the caller, not just the current one: a person shared between
  // two of the caller's own can still be renamed.
  const isShared = records
    .all(contacts, {client_id: user._id})
    .some(({company_id}) => !caller.company_ids.includes(company_id));
  if (isChanged && isShared) {
    throw conflict('Another business knows this person, too, so their name and e-mail cannot be changed.');
  }
}

function change(call: Call) {
  const {records, company, input} = call;
  // The _id of this call is that of the user, unlike the _id in the answer.
  const user = records.get(users, input.text('_id'));
  const contact = user && (contactWith(records, company._id, user._id) ?? contactInProject(call, user));
  if (!user || !contact) throw notFound('This contact');

  // An empty e-mail means "leave it", since a user is looked up by e-mail elsewhere.
  const email = input.textOr('email', user.email)?.toLowerCase() || user.email;
  const canLogIn = records.get(logins, user._id) !== undefined;
  if (email !== user.email) {
    if (canLogIn) throw conflict('This e-mail is used to log into Quillnest and cannot be changed.');
    if (usersWithEmail(records, email).length) throw alreadyKnown(email);
  }
  // For somebody with a login the personal part is dropped without a refusal, and only the private
  // changes below take effect.
  const changes = canLogIn ? {} : {...personalChanges(input), email};
  checkUnshared(call, user, changes);
  const changed = records.change(users, user._id, changes);
  return answer(call, changed, records.change(contacts, contact._id, privateChanges(input)));
}

/** The people of the company's address book, by name. */
export function peopleKnownTo({records, company}: Call, term: string) {
  // Both sides go through plainText so that they compare alike. An empty term is contained in
  // every text and so finds everybody.
  const wanted = plainText(term.trim());
  return records
    .all(contacts, {company_id: company._id})
    .flatMap(contact => {
      // A contact whose user record is gone is left out; the pair keeps both records together for
      // the callers.
      const user = records.get(users, contact.client_id);
      return user ? {contact, user} : [];
    })
    .filter(({user}) => plainText(`${user.full_name} ${user.email}`).includes(wanted))
    .sort((a, b) => a.user.full_name.localeCompare(b.user.full_name));
}

export const contactEndpoints = forMembers({
  'POST contact/': call => call.records.together(() => (call.input.textOr('_id', '') ? change(call) : create(call))),
  'GET contacts/:contact': ({records, caller, params}) => {
    const contact = records.get(contacts, params.contact);
    // Somebody else's contact gets the same answer as one that does not exist, so the reply does
    // not tell them apart.
    if (!contact || !caller.company_ids.includes(contact.company_id)) throw notFound('This contact');
    return contactAnswer(records, contact);
  },
  'GET user/:user/contacts': call => {
    const {limit, offset} = call.input.page();
    const found = peopleKnownTo(call, call.input.textOr('text', ''));
    return {
      data: found
        .slice(offset, offset + limit)
        .map(({user}) => ({user: acquaintanceOf(call.records, user, call.company._id)})),
    };
  },
});
