/*
 * Tests signing up, logging in and staying logged in through real requests to a server that is
 * started once and reset before each test. The first tests cover passwords, the limit on wrong
 * guesses, sessions and login codes. The later ones follow a new business from its sign-up to its
 * first contract, and a contact who gets an account of their own. Emails and text messages are
 * checked in the server's outbox, and states that would take months to reach are written straight
 * into the records.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import type {View} from '../page/protocol';
import {dataOf, editorOf} from '../page/testing';
import {itemsOf} from '../records/invoices';
import type {Block} from '../records/smartFiles';
import {personId} from '../seed/contacts';
import {projectId} from '../seed/ids';
import {idOf} from '../storage/ids';
import {hashToken} from '../storage/secrets';
import {startForTests} from '../testing';

/**
 * All tests share this server, so none may rely on records that another one made.
 */
let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
beforeEach(() => server.reset());
afterAll(() => server.close());

/**
 * Tests that sign up a business and then call `server.signIn` with its address register it with
 * this same password.
 */
const password = 'paper-and-quill';
const logIn = (email: string, given = password, fingerPrint?: string) =>
  server.post('users/tokens', {email, password: given, fingerPrint});

// The first two cases must look the same from outside, or the response would tell who has an
// account. An expired password gets its own error, but only after it was given correctly.
test.each([
  {email: 'owner@demo.example', given: 'wrong', status: 403, type: 'QNInvalidCredentialsError'},
  {email: 'nobody@demo.example', given: password, status: 403, type: 'QNInvalidCredentialsError'},
  {email: 'expired@demo.example', given: password, status: 403, type: 'QNPasswordExpiredError'},
  {email: '', given: password, status: 400, type: 'QNBadRequestError'},
])('"$email" can\'t log in with the password "$given": $type', async ({email, given, status, type}) => {
  expect(await logIn(email, given)).toMatchObject({status, body: {error_type: type}});
});

test('after five wrong passwords even the right one has to wait', async () => {
  // The eight guesses are sent at the same time. Each is counted before its password is compared,
  // so exactly five get as far as the comparison and the other three are turned away. Which five
  // is left open, so only their number is checked.
  const failedAttempts = await Promise.all([...'01234567'].map(guess => logIn('owner@demo.example', guess)));
  expect(failedAttempts.filter(({status}) => status === 403)).toHaveLength(5);
  // The capital letters must not open a fresh count, and the limit is checked before the password,
  // so the right one doesn't help either.
  const {status, body} = await logIn('OWNER@demo.example');
  expect([status, body.error_type]).toEqual([429, 'QNTooManyAttemptsError']);
  // The count belongs to one address, so other members aren't affected.
  expect((await logIn('member@demo.example')).status).toBe(200);
});

test("wrong passwords from other devices don't lock members out on a device that they have used before", async () => {
  // Without `given`, `logIn` falls back to the right password, so `from(device)` asks whether that
  // device may still log in.
  const from = async (device: string, given?: string) => (await logIn('owner@demo.example', given, device)).status;
  const guess = (device: string) => Promise.all([...'01234'].map(wrong => from(device, wrong)));
  // This successful login makes the phone a known device, which gives it a count of its own.
  expect(await from('own phone')).toBe(200);
  await guess('another');
  // Devices that the account doesn't know share one count, as do logins that name no device. The
  // guesses from one of them therefore block the others too.
  expect([await from('another'), await from('a third'), await from('')]).toEqual([429, 429, 429]);
  expect(await from('own phone')).toBe(200);
  // Being known doesn't lift the limit: five wrong passwords on the phone fill its own count.
  await guess('own phone');
  expect(await from('own phone')).toBe(429);
});

test("a session ends at the logout or after some months, and doesn't work with another user's id", async () => {
  const owner = await server.signIn('owner');
  // A valid token of the owner is combined with the id of another user, and the two must belong
  // together.
  const stolen = {...owner.headers, 'QN-Api-User-Id': (await server.signIn('member')).id};
  const response = await fetch(`${server.url}/api/v2/users/${owner.id}`, {headers: stolen});
  expect(response.status).toBe(401);

  expect((await owner.get(`users/${owner.id}`)).body.company.company_name).toBe('Juniper Lane Studio');
  // The logout removes the session's record, so the same token is refused right afterwards.
  await owner.delete('users/tokens', {email: 'owner@demo.example'});
  expect((await owner.get(`users/${owner.id}`)).body.error_type).toBe('QNUnauthorizedError');

  const forgotten = await server.signIn('owner');
  // Sessions are stored under the hash of their token, which is why the test can find the record
  // and move its creation years back.
  await server.set('session', hashToken(forgotten.user.authentication_token), {created_at: '2020-01-01T00:00:00Z'});
  expect((await forgotten.get(`users/${owner.id}`)).status).toBe(401);
});

test("a member can do nothing else until the login code is entered, and can't go on guessing codes", async () => {
  const admin = await server.signIn('admin');
  expect(admin.user).toMatchObject({login_2fa_enabled: true, is_temp_pass_login: false});
  // The status is 403 rather than 401, because the session exists and only waits for its code.
  expect((await admin.get(`users/${admin.id}`)).status).toBe(403);

  await admin.post('users/send-login-2fa', {type: 'call'});
  // The text message was already sent by the login itself; only the call was asked for.
  expect(await server.outbox()).toMatchObject([
    {channel: 'sms', to: '+14155550177'},
    {channel: 'call', to: '+14155550177'},
  ]);

  const guess = async (code: string) => (await admin.post('users/validate-login-2fa', {code})).body.error_type;
  expect(await guess('000000')).toBe('QNTwoFactorAuthError');
  // A successful response has no `error_type`, so undefined means that the code was accepted.
  expect(await guess('123456')).toBeUndefined();
  expect((await admin.get(`users/${admin.id}`)).status).toBe(200);

  // The limit also holds for a session that has already been let through: after five more wrong
  // codes even the right one is refused.
  for (let count = 0; count < 5; count++) await guess('000000');
  expect(await guess('123456')).toBe('QNTwoFactorAuthDosError');
});

test('a member with a temporary password needs no code, and a client can log in but do nothing else', async () => {
  const temporary = await server.signIn('temporary');
  // The account does have codes turned on, but the temporary password takes precedence, so the
  // next request works at once.
  expect(temporary.user).toMatchObject({login_2fa_enabled: true, is_temp_pass_login: true});
  expect((await temporary.get(`users/${temporary.id}`)).status).toBe(200);

  const client = await server.signIn('client');
  expect(client.user.system_user_type).toBe('client');
  // The login succeeds, yet endpoints for members stay closed to a client.
  expect((await client.get(`users/${client.id}`)).status).toBe(403);
});

test('a new business can sign up only once, and gets everything that it needs to start', async () => {
  const given = {name: 'Ada Moss', email: 'ada@moss.example', password: 'moss-and-fern', company_name: 'Moss'};
  const {body} = await server.post('users', {...given, company_type: 'florist', company_other: ''});
  expect(body).toMatchObject({
    full_name: 'Ada Moss',
    system_user_type: 'vendor',
    company: {company_name: 'Moss', account: {enable_flow_flag: true}},
    features_variations: {one_flow_templates: 'on', flows_folders: 'on', public_flows_enabled: 'on'},
    has_network_user: true,
    network: {company_name: 'Moss', company_type_name: 'Floral Design', vendor_type: 'florist'},
  });
  expect(body.authentication_token).toBeTruthy();
  // Searching the whole response as text also finds a password hash that slipped into a nested
  // object.
  expect(JSON.stringify(body)).not.toContain('hash');
  // The same address is refused although this request leaves out the type of the company.
  expect((await server.post('users', given)).status).toBe(409);
  expect((await logIn('ada@moss.example', 'moss-and-fern')).status).toBe(200);
});

test('a new business can get inquiries and send a contract, which begins in its own color', async () => {
  await server.post('users', {email: 'ada@moss.example', password, company_name: 'Moss', company_type: 'florist'});
  const ada = await server.signIn('ada@moss.example');
  const {_id: company, qn_url, contact_forms} = (await ada.get(`companies/${ada.user.company._id}`)).body;
  const listed = async (flow_type: string) => (await ada.get(`company/${company}/flows`, {flow_type})).body;
  const [leadForm] = await listed('public_flow');
  const visitor = {full_name: 'Jo Vale', email: 'jo@vale.example', answers: {}};
  // A new business has two kinds of public form, the lead form among its smart files and the
  // contact form of its company record. Both must open without a login and accept the same
  // answers.
  for (const form of [`/flow/${leadForm._id}`, `/widget/${qn_url}/cf_id/${contact_forms[0]._id}`]) {
    expect((await server.get(form)).status).toBe(200);
    expect((await server.post(`${form}/inquiries`, visitor)).body.title).toBe('Thank you!');
  }

  const templates = await listed('template');
  expect(templates.map(({title}: {title: string}) => title).toSorted()).toEqual(['Contract', 'Invoice']);
  // The color is set before the import, so the responses below can show that the import applies it
  // to the template.
  await ada.put(`companies/${company}/company_flow_theme`, {theme: {styles: {accent_color: '#2F6F5E'}}});
  for (const {_id, source_flow_id} of templates) {
    const filters = {id: [source_flow_id]};
    const {body} = await ada.put(`users/${ada.id}/onboarding_sequence/import_onboarding_flow_template`, {filters});
    // The returned `_id` is that of the template that is already there: importing it again must
    // not create another one. The count of two after the loop confirms this.
    expect(body).toMatchObject({_id, theme: {styles: {accent_color: '#2F6F5E'}}});
  }
  expect(await listed('template')).toHaveLength(2);
});

test('the services of a new business replace the examples in all its templates, but nothing that it has edited', async () => {
  await server.post('users', {email: 'ada@moss.example', password, company_name: 'Moss'});
  const ada = await server.signIn('ada@moss.example');
  const templates = async () => (await ada.get(`company/${ada.user.company._id}/flows`)).body;
  const [first, second] = await templates();
  // Names only the first template in the request, but then reads the services of all templates, so
  // that the effect on the others shows. Each result is one string for a template, such as
  // "Bouquet 90".
  const sell = async (name: string, price: number) => {
    const sent = {flow_template_id: first._id, selected_services: [{name, price}]};
    await ada.put(`users/${ada.id}/onboarding_sequence/update_onboarding_flow`, sent);
    const services = (await templates()).map(({blocks}: View) => blocks.find(({type}) => type === 'services_block'));
    return services.map((block: Block) =>
      itemsOf(block)
        .map(({name, price}) => `${name} ${price}`)
        .join(),
    );
  };
  expect(await sell('Bouquet', 90)).toEqual(['Bouquet 90', 'Bouquet 90']);
  // The second call replaces the service from the first one instead of adding to it.
  expect(await sell('Bouquet', 95)).toEqual(['Bouquet 95', 'Bouquet 95']);
  const description = {blockId: `${second._id}-0`, field: 'item_description', value: 'Tied'};
  // This edit marks the second template as the member's own work, although the name and price of
  // its service stay the same.
  await editorOf(ada, second._id).send('edit_text', description);
  // The first template still follows the new services, while the edited one keeps "Bouquet 95".
  expect(await sell('Wreath', 40)).toEqual(['Wreath 40', 'Bouquet 95']);
});

test("a new business's contract can be published before there is a client, and then names both parties", async () => {
  await server.post('users', {email: 'ada@moss.example', password, company_name: 'Moss & Fern'});
  const ada = await server.signIn('ada@moss.example');
  const templates = (await ada.get(`company/${ada.user.company._id}/flows`)).body;
  const {_id: template_id} = templates.find(({title}: {title: string}) => title === 'Contract');
  // No project is named here, so one is created from `event`, and its id comes back as
  // `workspace_id`.
  const {_id, workspace_id} = (await ada.post('flow/instance', {template_id, event: {event_name: 'Fair'}})).body;
  const file = editorOf(ada, _id);
  // Reads the values that are filled into the contract's text, the business first and then the
  // client. An empty string means that this party isn't known yet.
  const parties = ({blocks, reports}: View) => {
    const text = blocks.find(({type}) => type === 'contract_html_block');
    const fields = reports[text?.block_id ?? ''].fieldValues as Record<string, {value: string}>;
    return Object.values(fields).map(({value}) => value);
  };
  // The missing client must not count as an error, or the contract couldn't be published yet.
  expect((await file.ask('validate_flow', {shouldPublish: true})).flow_validation_status.isValid).toBe(true);
  await file.send('publish_after_share');
  expect(parties(await file.view())).toEqual(['Moss & Fern', '']);

  // The client joins after the file was published. The name has to appear without publishing
  // again, both for the member and for a visitor with the link.
  const jo = {email: 'jo@vale.example', full_name: 'Jo Vale', system_user_type: 'client'};
  await ada.post(`workspaces/${workspace_id}/members`, jo);
  for (const view of [await file.view(), dataOf(await server.get(`/flow/${_id}`)).view]) {
    expect(parties(view)).toEqual(['Moss & Fern', 'Jo Vale']);
  }
});

test('a contact can sign up; businesses go on using the contact, and only add the account if the person helps in a project', async () => {
  const email = 'ruth.grant@mail.example';
  const signUp = async (address = email) =>
    (await server.post('users', {email: address, password, company_name: 'Grant Tents'})).status;
  // A contact has a user record but no login, and gets the same 403 as an unknown address.
  expect((await logIn(email)).status).toBe(403);
  expect([await signUp(), await signUp()]).toEqual([200, 409]);
  const ruth = await server.signIn(email);
  const [owner, stranger] = [await server.signIn('owner'), await server.signIn('new')];
  // The status tells whether Ruth's new account can open the project: 200 if it can, 404 if not.
  const sees = async (project: string) => (await ruth.get(`m/workspaces/${project}`)).status;

  // Returns the id of the added person, which shows whether the business got its existing contact
  // or Ruth's account.
  const add = async (member: typeof owner, project: string, role = 'client') =>
    (await member.post(`workspaces/${project}/members`, {email, system_user_type: role})).body._id;
  const visit = `/flow/${idOf('lead form Family sessions')}/inquiries`;
  // The inquiry uses Ruth's address under another name and creates a project, which the search
  // below finds by that name.
  await server.post(visit, {full_name: 'Ruth again', email, answers: {}});
  const [{properties}] = (await owner.post('search/events', {term: 'Ruth again', with_metadata: true})).body.results;
  const own = [projectId('Hollis & June'), projectId('Rosewood Gala'), properties.workspace.id];
  // Adding her as a client still gives the contact, not the account that now has the same address.
  expect(await add(owner, own[1])).toBe(personId('Ruth Grant'));
  expect((await owner.post('contact/', {full_name: 'Ruth', email})).status).toBe(409);
  // Signing up with the address of a contact must not open the projects in which that contact is a
  // client.
  expect(await Promise.all(own.map(sees))).toEqual([404, 404, 404]);

  await signUp('sam@tents.example');
  const other = await server.signIn('sam@tents.example');
  const newProject = async (member: typeof owner) => (await member.post('events', {event_name: 'Fair'})).body._id;
  const [served, shared] = [await newProject(other), await newProject(stranger)];
  // The same holds for a business that signed up after she did: as a client she is the contact,
  // and her account sees nothing.
  expect([await add(other, served), await sees(served)]).toEqual([personId('Ruth Grant'), 404]);
  // Only the role of a vendor brings in the account itself, with its own id and access to the
  // project.
  expect([await add(stranger, shared, 'vendor'), await sees(shared)]).toEqual([ruth.id, 200]);
  await server.post('users/reset_link', {email});
  // The address now belongs to both a contact and an account, but the password link is sent once.
  expect((await server.outbox()).map(({to}) => to)).toEqual([email]);
});

test('a member can log in with a social account only if its provider confirms it', async () => {
  const tokenFor = async (email: string) => (await server.post('/outside/identity', {email, name: 'Lu'})).body.token;
  // Tries both ways with the same token. For an account that exists the sign-up logs in and
  // returns a user; otherwise it only returns the confirmed email, with which the app can go on.
  const ways = async (id_token: string) => {
    const login = await server.post('users/oauth/sso_login_user', {id_token, sso_type: 'google'});
    const signUp = await server.post('users/oauth/sso_signup_user', {id_token, sso_type: 'google', is_sso: true});
    return [login.status, signUp.body._id ? 'known' : signUp.body.email];
  };
  expect(await ways(await tokenFor('owner@demo.example'))).toEqual([200, 'known']);
  expect(await ways(await tokenFor('lu@home.example'))).toEqual([403, 'lu@home.example']);
  // A token that the provider didn't issue gives neither a login nor an email.
  expect(await ways('made-up')).toEqual([403, undefined]);
});

test("password links are only sent to members, and the response doesn't show who is one", async () => {
  // Both addresses get an identical response, so the difference shows only in the outbox.
  for (const email of ['owner@demo.example', 'nobody@demo.example']) {
    expect(await server.post('users/reset_link', {email})).toMatchObject({status: 200, body: {}});
  }
  expect((await server.outbox()).map(({to}) => to)).toEqual(['owner@demo.example']);
});
