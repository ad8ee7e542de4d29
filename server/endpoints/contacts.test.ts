/*
 * Checks contacts and search through requests to a running test server, mostly as the owner of the
 * demo business. Other sign-ins play colleagues and unrelated businesses, to show what stays
 * private when several businesses know the same person. Such a person has one user record, while
 * notes, phone number and company belong to each business's own contact. The server is shared by
 * all tests, and its data is reset before each of them, so a test may change seeded people and
 * projects freely.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {personId} from '../seed/contacts';
import {ids, projectId} from '../seed/ids';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  // The reset comes before the sign-in, so the owner's session starts on the fresh data.
  await server.reset();
  owner = await server.signIn('owner');
});
afterAll(() => server.close());

/**
 * Takes the first hit, in order of full name, and the text is also searched for in emails. In the
 * result, `_id` is the person's id, which changes use, and `contact_id` is the one for
 * `contacts/`. Without a hit, this throws.
 */
const personNamed = async (text: string) => (await owner.get(`user/${owner.id}/contacts`, {text})).body.data[0].user;

test("a contact lists the business's projects with this person, and the person's role in each", async () => {
  const {contact_id} = await personNamed('Chidi');
  const {body} = await owner.get(`contacts/${contact_id}`);
  expect(body).toMatchObject({client_id: personId('Chidi Okafor'), first_name: 'Chidi', company_name: 'Okafor & Sons'});
  // Each project becomes one string such as "Bakery Opening,true,client", so name, archive state
  // and role have to match together. Other projects and their order don't matter.
  const rows = body.workspaces.map((row: {event: {event_name: string}; is_archived: boolean; user_type: string}) =>
    [row.event.event_name, row.is_archived, row.user_type].join(),
  );
  expect(rows).toEqual(
    expect.arrayContaining([
      'Okafor Anniversary Dinner,false,client',
      'Studio Open House,false,vendor',
      'Bakery Opening,true,client',
    ]),
  );
});

// The first email differs from the stored one only in case, and the second is the owner's own:
// people of the company count as known, too. Bea has an account, so her email and her name are
// each refused for that reason.
test.each([
  {change: {email: 'June.Abara@mail.example'}, message: 'is already your contact and can not'},
  {change: {email: 'owner@demo.example'}, message: 'is already your contact and can not'},
  {who: 'Bea', change: {email: 'bea@elsewhere.example'}, message: 'log into Quillnest'},
  {who: 'Bea', change: {full_name: 'Bea Summer'}, message: 'only they can change their name'},
])(
  "a member can't give a contact an email that is taken, or change an account's email or name: $change",
  async ({who = 'Hollis', change, message}) => {
    // Bea isn't a contact at first. Adding her by the email of her account makes her one, so that
    // the changes below get past the check for an existing contact.
    if (who === 'Bea') await owner.post('contact/', {full_name: 'Bea Winter', email: 'birthday@demo.example'});
    const {_id} = await personNamed(who);
    const {status, body} = await owner.post('contact/', {_id, ...change});
    // All these refusals have status 409, so only the message shows which rule applied.
    expect([status, body.error_message]).toEqual([409, expect.stringContaining(message)]);
  },
);

test("a member can add a contact only once and change it, and other businesses don't see its notes", async () => {
  const ada = {full_name: 'Ada Moss', email: 'ada@moss.example', phone_number: null, notes: 'Owes me a cake'};
  const {body: made} = await owner.post('contact/', {...ada, company: {company_name: 'Moss', company_type: null}});
  expect(made.user).toMatchObject({full_name: 'Ada Moss', contact_id: made._id, notes: 'Owes me a cake'});
  expect((await owner.post('contact/', ada)).status).toBe(409);
  // Changes are addressed to the person's `_id`, not to `made._id`, which is the contact's. The
  // email isn't sent, so the stored one has to stay.
  const {body: changed} = await owner.post('contact/', {_id: made.user._id, full_name: 'Ada Fern'});
  expect(changed.user).toMatchObject({full_name: 'Ada Fern', email: 'ada@moss.example'});

  const stranger = await server.signIn('new');
  const {body: theirs} = await stranger.post('contact/', {full_name: 'Ada', email: 'ada@moss.example'});
  // The other business gets its own contact for the same email, and with it empty notes. The
  // owner's contact can't be opened by its id either.
  expect(theirs.user.notes).toBeNull();
  expect((await stranger.get(`contacts/${made._id}`)).status).toBe(404);
});

test('a member can correct a mistyped email to one that strangers use, who get no access', async () => {
  const stranger = await server.signIn('new');
  const wedding = projectId('Hollis & June');
  // The first email belongs to an account, the second only to a contact of another business.
  // Neither is known to the owner's business, so both are allowed for Hollis, who is a client and
  // not a helper.
  for (const email of [stranger.user.email, 'zoe@falk.example']) {
    await (await server.signIn('new')).post('contact/', {full_name: 'Zoe Falk', email, notes: 'Owes me a cake'});
    const {_id, ...hollis} = await personNamed('Hollis');
    // The space and the capitals have to be removed before the email is compared and saved.
    const {status, body} = await owner.post('contact/', {_id, email: ` ${email.toUpperCase()}`});
    // Apart from the email, Hollis stays exactly as before: the same id, and none of the name or
    // notes that the other business has for this address.
    expect([status, body.user]).toEqual([200, {...hollis, _id, email}]);
    // Projects list their members by id, so sharing an email with Hollis doesn't open the wedding
    // to the account.
    expect((await stranger.get(`m/workspaces/${wedding}`)).status).toBe(404);
  }
});

test('a collaborator with a mistyped email is added again with the email of their account, and can open the project', async () => {
  const florist = await server.signIn('new');
  const wedding = projectId('Hollis & June');
  const add = (email: string) =>
    owner.post(`workspaces/${wedding}/members`, {email, full_name: 'Flo Rist', system_user_type: 'vendor'});
  const {_id} = (await add('flo@mistyped.example')).body;
  // A vendor needs an account to open the project, and correcting the email wouldn't link the
  // contact to one, so this is refused. An address without an account, as in the next request, is
  // accepted.
  expect((await owner.post('contact/', {_id, email: florist.user.email})).status).toBe(409);
  expect((await owner.post('contact/', {_id, email: 'flo@rist.example'})).status).toBe(200);
  // Only adding the account itself as a member gives it access.
  await add(florist.user.email);
  expect((await florist.get(`m/workspaces/${wedding}`)).status).toBe(200);
});

// For a new contact the surname counts as well, so "Zoé Berg" is noted although the first name
// matches. "Zoé" is part of the known name, and "ZOE falk " equals it once case, accents and outer
// spaces are ignored, so neither adds anything to the notes.
test.each([
  {typed: 'Ida Berg', noted: 'Ida Berg\nLikes tea'},
  {typed: 'Zoé Berg', noted: 'Zoé Berg\nLikes tea'},
  {typed: 'Zoé', noted: 'Likes tea'},
  {typed: 'ZOE falk ', noted: 'Likes tea'},
])(
  'a new contact whom another business calls Zoé Falk has the typed name in the notes if it differs: $typed',
  async ({typed, noted}) => {
    const email = 'falk@mail.example';
    // The other business has to come first, because the person then already exists under this name
    // when the owner adds them. The phone number still goes into the owner's empty field in every
    // case.
    await (await server.signIn('new')).post('contact/', {full_name: 'Zoé Falk', email});
    const {body} = await owner.post('contact/', {full_name: typed, email, phone_number: '555', notes: 'Likes tea'});
    expect(body.user).toMatchObject({full_name: 'Zoé Falk', phone_number: '555', notes: noted});
  },
);

test('a colleague with a note keeps their phone number, and a contact never gets the phone number of an account', async () => {
  const member = await server.signIn('member');
  // Phone number and address are set on the account itself, not on a contact, so the test can tell
  // where the later values come from.
  await server.set('user', member.id, {phone_number: '+1 555 0142', address: '7 Fern Street'});
  const {body: project} = await owner.post('events', {event_name: 'Fair'});
  await owner.post(`workspaces/${project._id}/members`, {_id: member.id});
  const {body} = await owner.post('contact/', {_id: member.id, notes: 'Has the keys'});
  const known = {phone_number: '+1 555 0142', address: '7 Fern Street', notes: 'Has the keys'};
  const found = await owner.post('search/contacts', {term: member.user.email, with_metadata: true});
  // The answer to the change, the contact's page and the search result have to agree, as each is a
  // separate way to read the same details.
  const responses = [body.user, (await owner.get(`contacts/${body._id}`)).body, found.body.results[0].properties];
  expect(responses).toMatchObject([known, known, known]);

  // Knowing the email of an account is enough to add it as a contact, but not to learn its phone
  // number or address.
  const {body: theirs} = await (await server.signIn('new')).post('contact/', {email: member.user.email});
  expect(theirs.user).toMatchObject({phone_number: null, address: null, notes: null});
});

test("a business that only knows a client's email sees no other details, and changes nothing for the client's business", async () => {
  const hollis = await personNamed('Hollis');
  const stranger = await server.signIn('new');
  const {body: project} = await stranger.post('events', {event_name: 'Bait'});
  const add = async (person: object) => (await stranger.post(`workspaces/${project._id}/members`, person)).status;
  // An id alone doesn't let a business add somebody it doesn't know. With the email, as in the
  // next line, it can.
  expect(await add({_id: personId('June Abara')})).toBe(404);
  expect(await add({email: hollis.email, phone_number: '+1 000'})).toBe(200);

  const {body} = await stranger.get(`user/${stranger.id}/contacts`, {text: 'Hollis'});
  // It is the same person, as the `_id` shows, but the stranger sees only the phone number they
  // typed themselves.
  expect(body.data).toMatchObject([{user: {_id: hollis._id, phone_number: '+1 000', address: null, notes: null}}]);
  // Email, name and job title are on the shared user record, so changing any of them would also
  // change what the owner's business sees.
  for (const change of [{email: 'mine@evil.example'}, {full_name: 'Somebody Else'}, {job_title: 'Thief'}]) {
    expect((await stranger.post('contact/', {_id: hollis._id, ...change})).status).toBe(409);
  }
  // Sending the name unchanged doesn't count as a change, so the request passes, and the new phone
  // number goes only into the stranger's own contact.
  const kept = {full_name: hollis.full_name, phone_number: '+1 001'};
  expect((await stranger.post('contact/', {_id: hollis._id, ...kept})).status).toBe(200);
  expect(await personNamed('Hollis')).toEqual(hollis);
  // Makes sure that there were details to hide: with an empty phone number and address, the checks
  // above would prove little.
  expect(hollis).toMatchObject({phone_number: '+1 (415) 555-0101', address: expect.stringContaining('Fern Street')});
});

test("a client of two of the member's own businesses can be renamed in both", async () => {
  const {_id, email} = await personNamed('Hollis');
  // These fields make the request act for the second business. Without them, adding Hollis again
  // would be a conflict.
  const paper = {ctxc: ids.paper, ctxu: owner.id};
  await owner.post('contact/', {email, ...paper});
  const rename = async (full_name: string, where = {}) =>
    (await owner.post('contact/', {_id, full_name, ...where})).body.user?.full_name;
  // The contact is shared, but only between businesses of the caller, so renaming is allowed from
  // either. A refused request has no `user` in its body and would give undefined here.
  expect([await rename('Hollis Abara'), await rename('Hollis Fern', paper)]).toEqual(['Hollis Abara', 'Hollis Fern']);
});

test('notes about a contact stay when others are added with the same email', async () => {
  const add = async (notes: string) => {
    const {body} = await owner.post(`workspaces/${projectId('Rosewood Gala')}/members`, {
      email: 'hollis.grant@mail.example',
      notes,
    });
    return body.notes;
  };
  expect(await add('Allergic to nuts')).toBe('Allergic to nuts');
  expect(await add('Brother of June')).toBe('Allergic to nuts\nBrother of June');
  // Notes that are already contained in the stored ones aren't repeated, and empty notes don't
  // erase them.
  for (const known of ['Brother of June', '']) expect(await add(known)).toBe('Allergic to nuts\nBrother of June');
});

test("a person who is added with their partner's email replaces nothing in the partner's contact, and is added to its notes once", async () => {
  const [email, phone_number, address] = ['falk@mail.example', '+1 555 0199', '7 Fern Street'];
  const add = async (person: object) =>
    (await owner.post(`workspaces/${projectId('Rosewood Gala')}/members`, {email, ...person})).body;
  await add({full_name: 'Zoé Falk', phone_number, notes: 'Likes tea'});
  const ida = {full_name: 'Ida Falk', phone_number: '+1 555 0100', address, notes: 'Calls late'};
  // Ida's first name differs from Zoé's, so her details are added beside his. The empty address is
  // filled with hers, the phone number is taken and so goes into the notes after her name, and her
  // own notes follow on a new line.
  const notes = 'Likes tea\nIda Falk, +1 555 0100\nCalls late';
  // The second request for Ida finds her line and her notes already there and adds nothing. A
  // blank name counts as no name, so the last request isn't taken for another person.
  for (const person of [ida, ida, {full_name: ' '}]) {
    expect(await add(person)).toMatchObject({full_name: 'Zoé Falk', phone_number, address, notes});
  }
  // For a contact that already exists, only the first name decides. "ZOE Berg" is therefore the
  // same person, whose phone number is replaced while the notes stay.
  const moved = {phone_number: '+1 555 0111', notes};
  expect(await add({full_name: 'ZOE Berg', phone_number: moved.phone_number})).toMatchObject(moved);
});

test("the app gets a collaborator without an account as a vendor, or members couldn't change or remove them", async () => {
  const wren = {_id: personId('Wren Alder'), system_user_type: 'vendor'};
  const {body} = await owner.post(`workspaces/${projectId('Rosewood Gala')}/members`, wren);
  expect(body).toMatchObject({...wren, has_network_user: false});
});

test("a collaborator's company is saved from an inquiry and from an invitation, and is part of search results", async () => {
  const company = {companyName: 'Fern Films', companyType: 'cinematography', websiteUrl: 'https://fern.example'};
  const inquiry = {event_name: 'Fern Day', full_name: 'Ada Fern', email: 'ada@fern.example', notes: 'Likes tea'};
  // This request sends the company with camelCase keys and the invitation below with snake_case
  // ones; both have to end up in the same fields.
  await owner.post('workspace/vendor_inquiries', {...inquiry, company: {...company, companyName: 'Fern'}});
  const {email} = inquiry;
  // The new name replaces "Fern", but the null type is skipped, so the type and website from the
  // inquiry remain.
  const business = {company_name: 'Fern Films', company_type: null};
  await owner.post(`workspaces/${projectId('Rosewood Gala')}/members`, {email, company: business});

  const {body} = await owner.post('search/contacts', {term: 'ada@fern', with_metadata: true});
  expect(body.results[0].properties).toMatchObject({
    system_user_type: 'client',
    client_id: body.results[0].properties.user_id,
    notes: 'Likes tea',
    company: {
      company_name: 'Fern Films',
      company_type: 'cinematography',
      company_type_name: 'Videography',
      website_url: 'https://fern.example',
    },
  });
  const {contact_id} = await personNamed('Ada');
  // The contact's page has the website at the top level, not inside `company` as in search
  // results.
  expect((await owner.get(`contacts/${contact_id}`)).body).toMatchObject({
    website_url: 'https://fern.example',
    notes: 'Likes tea',
  });
});

test('a search returns its results in pages, and finds words in the middle of a text', async () => {
  const search = async (kind: string, params: object) =>
    (await owner.post(`search/${kind}`, {with_metadata: true, offset: 0, page_size: 20, ...params})).body;
  const all = (await owner.get('search_all/contacts', {with_metadata: true, offset: 20, page_size: 20})).body;
  // With 25 results in all, a page of 20 that starts at offset 20 holds the last 5.
  expect([all.total_results, all.results.length]).toEqual([25, 5]);
  // Fractions in the paging values must not make the request fail: a page size of 2.5 gives 2
  // results.
  expect((await search('flows', {page_size: 2.5, offset: 1.5})).results).toHaveLength(2);

  const names = async (term: string, others = {}) =>
    (await search('events', {term, ...others})).results.map(
      ({properties}: {properties: {event_name: string}}) => properties.event_name,
    );
  expect(await names('& jUNE')).toEqual(['Hollis & June']);
  expect(await names('bakery')).toEqual(['Bakery Opening']);
  expect(await names('bakery', {hide_archived_workspaces: true})).toEqual([]);
  // The term is plain text to look for, so SQL in it finds nothing and does nothing. The searches
  // after it still need the projects.
  expect(await names("'; DROP TABLE project; --")).toEqual([]);

  const inquiry = {event_name: 'Émilie & Мария', full_name: 'Zoé O’Brien', email: 'zoe@mail.example'};
  await owner.post('workspace/vendor_inquiries', inquiry);
  // Accents, case and the shape of the apostrophe are ignored, also in Cyrillic, while the result
  // keeps the name as it was typed.
  expect(await names('emilie & мария')).toEqual([inquiry.event_name]);
  expect((await search('contacts', {term: "ZOE O'BRIEN"})).total_results).toBe(1);

  const {total_results, results} = await search('flows', {term: 'collection'}); // without the template of that name
  expect([total_results, results.map(({type}: {type: string}) => type)]).toEqual([1, ['Flow']]);
  expect((await search('workspace_files', {term: 'contract'})).total_results).toBe(1);
});

test("a member's search includes projects of other businesses in which they work, except when they are choosing a project", async () => {
  const find = async (params: object = {}) =>
    (await owner.post('search/events', {with_metadata: true, page_size: 100, ...params})).body;
  const namesIn = ({results}: {results: {properties: {event_name: string}}[]}) =>
    results.map(({properties}) => properties.event_name);
  const all = await find();
  // The page of 100 holds every result, so `all` can serve below as the complete list to compare
  // with.
  expect(all.total_results).toBe(all.results.length);
  expect(namesIn(all)).toContain('Garden Festival');

  // Reading in steps of 7 has to give the same names in the same order, so nothing is skipped or
  // repeated where one page ends and the next begins.
  const paged: string[] = [];
  for (let offset = 0; offset < all.total_results; offset += 7) {
    paged.push(...namesIn(await find({offset, page_size: 7})));
  }
  expect(paged).toEqual(namesIn(all));

  const garden = {term: 'garden fest'};
  // This flag is sent when a project is being chosen, and it also leaves out projects that belong
  // to other businesses.
  expect(await find({...garden, hide_archived_workspaces: true})).toEqual({total_results: 0, results: []});
  const festival = projectId('Garden Festival');
  // An empty list means that nobody collaborates, whereas null means that the list isn't known.
  // Only in the second case is the owner's membership enough to find the project.
  await server.set('project', festival, {collaborator_ids: []}); // the owner takes part as a client
  expect(await find(garden)).toMatchObject({total_results: 0});
  await server.set('project', festival, {collaborator_ids: null}); // older projects don't store their collaborators
  expect(await find(garden)).toMatchObject({total_results: 1});
  // With no stored collaborators, removing the owner from the members has to be enough to take the
  // project out of the search.
  await owner.delete(`workspaces/${festival}/members/${owner.id}`);
  expect(await find(garden)).toMatchObject({total_results: 0});
});
