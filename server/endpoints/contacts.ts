import {partition} from 'es-toolkit';
import {toSnakeCaseKeys} from '@/core/toSnakeCaseKeys';
import {type Call, forMembers} from '../http/endpoints';
import {conflict, notFound} from '../http/HttpError';
import {Input, type Json} from '../http/Input';
import {collaboratorsOf} from '../records/clients';
import {contactResponse} from '../records/contactResponse';
import {
  acquaintanceOf,
  addContact,
  CONTACT_TEXTS,
  type Contact,
  contacts,
  contactWith,
  findPerson,
} from '../records/contacts';
import {accountWithEmail, logins} from '../records/logins';
import {projects} from '../records/projects';
import {namesOf, type User, users, usersWithEmail} from '../records/users';
import {newId} from '../storage/ids';
import {plainText} from '../storage/plainText';
import type {Records} from '../storage/Records';

const alreadyKnown = (email: string) =>
  conflict(`${email} is already your contact and can not be added a second time.`);

const personalChanges = (input: Input): Partial<User> => ({
  ...(input.textOr('full_name', '') && namesOf(input.text('full_name'))),
  ...input.changes('job_title'),
});

/** The contact's own company. Some requests only send its name, others an object, which may have camelCase keys. */
const businessIn = (input: Input) =>
  typeof input.all.company === 'string'
    ? new Input({company_name: input.all.company})
    : new Input(toSnakeCaseKeys<Json>(input.record('company')));

/** The changes to what only the caller's business stores about the person. */
const privateChanges = (input: Input): Partial<Contact> => ({
  ...input.changes(...CONTACT_TEXTS),
  ...businessIn(input).changes('company_name', 'company_type', 'website_url'),
});

/** Creates a person whom no business has as a contact yet. */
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

/** Joins two notes with a line break. If one contains the other, only the longer one is kept. */
function joined(known: string | null, told: string) {
  if (!known || told.includes(known)) return told;
  return known.includes(told) ? known : `${known}\n${told}`;
}

/** Only the first name counts, because couples often share an email address and a surname. */
const isAnother = ({first_name}: User, full_name: string) =>
  full_name !== '' && plainText(namesOf(full_name).first_name) !== plainText(first_name);

/** Like `isAnother`, but the surname counts, too, because other businesses may know the person by another surname. */
const isCalledOtherwise = (client: User, full_name: string) =>
  isAnother(client, full_name) || !plainText(client.full_name).includes(plainText(full_name));

/**
 * Adds details about another person who uses the same email address. They replace nothing in the contact: they only
 * fill empty fields, and the rest goes into the notes.
 */
function besides(contact: Contact, full_name: string, {notes, ...told}: Partial<Contact>): Partial<Contact> {
  const [missing, others] = partition(Object.entries(told), ([key]) => !contact[key as keyof Contact]);
  const isNews = ([key, text]: [string, unknown]) => key !== 'company_type' && text !== contact[key as keyof Contact];
  const differing = others.filter(isNews).map(([, text]) => text);
  const named = joined(contact.notes, [full_name, ...differing].join(', '));
  return {...Object.fromEntries(missing), notes: notes ? joined(named, notes) : named};
}

export function keepContact({records, input}: Call, company_id: string, client: User) {
  const told: Partial<Contact> = Object.fromEntries(Object.entries(privateChanges(input)).filter(([, text]) => text));
  const known = contactWith(records, company_id, client._id);
  const contact = known ?? addContact(records, {company_id, client_id: client._id});
  const full_name = input.textOr('full_name', '').trim();
  const isNews = known ? isAnother : isCalledOtherwise;
  if (isNews(client, full_name)) return records.change(contacts, contact._id, besides(contact, full_name, told));
  if (told.notes) told.notes = joined(contact.notes, told.notes);
  return records.change(contacts, contact._id, told);
}

function responseFor({records, company}: Call, user: User, contact: Contact) {
  return {_id: contact._id, user: acquaintanceOf(records, user, company._id)};
}

function create(call: Call) {
  const {records, company, input} = call;
  const email = input.text('email').toLowerCase();
  const known = findPerson(records, company._id, email);
  if (known && contactWith(records, company._id, known._id)) throw alreadyKnown(email);

  const user = known ?? addPersonNamed(records, input);
  return responseFor(call, user, keepContact(call, company._id, user));
}

const isInProject = ({records, company}: Call, {_id}: User) =>
  records.all(projects, {company_id: company._id}).some(({member_ids}) => member_ids.includes(_id));

/** When a member changes the details of a person in a project, that person becomes a contact. */
const contactInProject = (call: Call, user: User) =>
  isInProject(call, user) ? addContact(call.records, {company_id: call.company._id, client_id: user._id}) : undefined;

/** An email address that only other businesses know can still be used here. */
const isKnownHere = (call: Call, user: User) =>
  user.company_ids.includes(call.company._id) ||
  contactWith(call.records, call.company._id, user._id) !== undefined ||
  isInProject(call, user);

/**
 * Whether the contact helps in one of the company's projects. Helpers need an account to open the project. Changing the
 * contact's email to that of an account isn't enough: the project would still belong to the contact.
 */
const isHelper = ({records, company}: Call, {_id, system_user_type}: User) =>
  system_user_type !== 'client' ||
  records.all(projects, {company_id: company._id}).some(project => collaboratorsOf(records, project).includes(_id));

/** Name, job title and email would also change for other businesses that have the person as a contact. */
function checkUnshared({records, caller}: Call, user: User, changes: Partial<User>) {
  const isChanged = (['full_name', 'job_title', 'email'] as const).some(
    key => key in changes && (changes[key] || null) !== (user[key] || null),
  );
  const isShared = records
    .all(contacts, {client_id: user._id})
    .some(({company_id}) => !caller.company_ids.includes(company_id));
  if (isChanged && isShared) {
    throw conflict('Another business has this contact too, so their name and email can’t be changed.');
  }
}

const inOneLine = (name: string) => name.trim().replace(/\s+/g, ' ');

function isRenamed({full_name}: User, input: Input) {
  const name = inOneLine(input.textOr('full_name', ''));
  return name !== '' && name !== inOneLine(full_name);
}

function change(call: Call) {
  const {records, company, input} = call;
  const user = records.get(users, input.text('_id'));
  const contact = user && (contactWith(records, company._id, user._id) ?? contactInProject(call, user));
  if (!user || !contact) throw notFound('This contact');

  const email = input.textOr('email', null)?.trim().toLowerCase() || user.email;
  const canLogIn = records.get(logins, user._id) !== undefined;
  if (email !== user.email) {
    if (canLogIn) throw conflict('This email is used to log into Quillnest and cannot be changed.');
    if (usersWithEmail(records, email).some(other => isKnownHere(call, other))) throw alreadyKnown(email);
    if (accountWithEmail(records, email) && isHelper(call, user)) {
      throw conflict(`${email} is used to log into Quillnest.`);
    }
  }
  if (canLogIn && isRenamed(user, input))
    throw conflict('This contact uses Quillnest, so only they can change their name.');
  const changes = canLogIn ? {} : {...personalChanges(input), email};
  checkUnshared(call, user, changes);
  const changed = records.change(users, user._id, changes);
  return responseFor(call, changed, records.change(contacts, contact._id, privateChanges(input)));
}

export function peopleKnownTo({records, company}: Call, term: string) {
  const wanted = plainText(term.trim());
  return records
    .all(contacts, {company_id: company._id})
    .flatMap(contact => {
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
    if (!contact || !caller.company_ids.includes(contact.company_id)) throw notFound('This contact');
    return contactResponse(records, contact);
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
