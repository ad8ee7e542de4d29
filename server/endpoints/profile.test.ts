/*
 * Checks the profile endpoints from outside, by sending HTTP requests to one server that all tests
 * in the file share. The records are reset before each test and the owner signs in again, so a
 * test can change anything without affecting the next. Further accounts sign in where a test needs
 * them. Expectations look at the response, its status or headers, the outbox, or a second read
 * that shows whether a change was kept.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {editorOf} from '../page/testing';
import {smartFileId} from '../seed/smartFiles';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
// Signing in has to follow the reset, so that `owner` describes the records that the test starts
// with.
beforeEach(async () => {
  await server.reset();
  owner = await server.signIn('owner');
});
afterAll(() => server.close());

test("a member sees the company that the request names, but can't open another business's company", async () => {
  const [studio, paper] = owner.user.companies;
  const nameIn = async (ctxc: string) =>
    (await owner.get(`m/users/${owner.id}`, {ctxc, ctxu: owner.id, no_cache: 1})).body.company?.company_name;
  expect([await nameIn(studio._id), await nameIn(paper._id)]).toEqual(['Juniper Lane Studio', 'Harbor Paper']);

  const member = await server.signIn('member');
  // Naming a company in `ctxc` only selects among the caller's own ones. For another one the
  // answer is 403, not a fallback to the default company.
  expect((await member.get(`m/users/${member.id}`, {ctxc: paper._id})).status).toBe(403);
  expect((await member.get(`users/${owner.id}`)).status).toBe(403);
});

test('only the owner and super admins can change the brand', async () => {
  const path = `companies/${owner.user.company._id}`;
  const admin = await server.signIn('admin');
  await admin.post('users/validate-login-2fa', {code: '123456'});
  const member = await server.signIn('member');
  expect((await admin.put(path, {brand_color: '#112233'})).body.brand_color).toBe('#112233');
  expect((await member.put(path, {brand_color: '#000000'})).status).toBe(403);

  const profile = `m/users/${member.id}`; // the form sends the company's name with everything else
  // The name is the one that the company already has, so it doesn't count as a change and the
  // member isn't refused. The city ends up in `network`.
  const changed = await member.put(profile, {full_name: 'Ines R.', company_name: 'Juniper Lane Studio', city: 'Napa'});
  expect(changed.body).toMatchObject({full_name: 'Ines R.', network: {city: 'Napa'}});
  // A name that differs is a real change to the company, which this member may not make.
  expect((await member.put(profile, {company_name: 'Mine'})).status).toBe(403);
});

test("the owner's new website becomes the company's, and a colleague's only changes their own profile", async () => {
  const flow = editorOf(owner, smartFileId('Garden wedding'));
  const shown = async () => ((await flow.view()).file.company as {website_url: string}).website_url;
  const before = await shown();
  const member = await server.signIn('member');
  const [own, another] = ['https://ines.example', 'https://mara.example'];
  // The same field has two targets: everyone's website goes into their own `network`, but only the
  // company owner's is also written to the company.
  expect((await member.put(`m/users/${member.id}`, {website_url: own})).body.network.website_url).toBe(own);
  expect(await shown()).toBe(before);
  await owner.put(`m/users/${owner.id}`, {website_url: another});
  expect(await shown()).toBe(another);
});

test.each([
  {place: 'America/New_York', default_timezone: 'EDT'},
  {place: 'America/Denver', default_timezone: 'MDT'},
  {place: 'Europe/Berlin', default_timezone: 'PDT'}, // projects can't have a European time zone
])('in $place, a new project gets the time zone $default_timezone', async ({place, default_timezone}) => {
  vi.stubEnv('TZ', place);
  const {company} = (await owner.get(`users/${owner.id}`)).body;
  // Restored before the expectation, so that a failing row doesn't leave its time zone to the next
  // one.
  vi.unstubAllEnvs();
  expect(company.default_timezone).toBe(default_timezone);
});

test('a response header asks for new terms until the member accepts them', async () => {
  const fresh = await server.signIn('new');
  const header = async () => (await fresh.get(`users/${fresh.id}`)).headers.get('QN-TOS-Acceptance-Needed');
  expect(await header()).toBe('true');
  expect((await fresh.get(`users/${fresh.id}/unaccepted_tos`)).body.acceptance_type).toBe('blocking');
  await fresh.put(`users/${fresh.id}/accept_terms_of_service`);
  // `headers.get` returns null for a header that is absent, so this checks that it is gone and not
  // merely "false".
  expect(await header()).toBeNull();
});

test('a member needs the emailed code to change the phone number for login codes', async () => {
  const path = `users/${owner.id}`;
  await owner.post(`${path}/2fa_verification_by_email`);
  expect(await server.outbox()).toMatchObject([{body: 'Your Quillnest code is 123456.'}]);
  const change = (email_code: string) =>
    owner.put(`${path}/2fa_phone_number`, {phone_number_for_two_factor_auth: '4155550100', email_code});
  // The wrong code comes first and the right one is still accepted after it. The answer then holds
  // the last four digits only.
  expect((await change('111111')).body.error_type).toBe('QNTwoFactorAuthError');
  expect((await change('123456')).body).toEqual({phone_number_for_two_factor_auth: '0100'});
});

// Rows without a `status` expect 400. The last body has 2 ** 25 = 33,554,432 letters and is
// refused for its size with 413, while the 9,000 nested arrays are refused for their depth.
test.each([
  {body: '{"key": ', message: 'The body is not JSON.'},
  {body: '[1]', message: 'The body has to be a JSON record.'},
  {body: '{"key": {"$gt": ""}}', message: '"key" has to be a text.'},
  {body: '{"key": "a", "ctxc": {"toString": 1}}', message: '"ctxc" has to be a text.'},
  {body: `{"key": "a", "value": ${'['.repeat(9000)}${']'.repeat(9000)}}`, message: 'The body has too many levels.'},
  {body: `{"key": "${'a'.repeat(2 ** 25)}"}`, message: 'This is too large to be sent.', status: 413},
])('an invalid request body gets a readable error: $message', async ({body, message, status = 400}) => {
  // Plain `fetch` sends the text exactly as it stands, which the malformed bodies need.
  const response = await fetch(`${server.url}/api/v2/users/${owner.id}/ui_persistence`, {
    method: 'PUT',
    body,
    headers: {...owner.headers, 'Content-Type': 'application/json'},
  });
  expect([response.status, (await response.json()).error_message]).toEqual([status, message]);
});

test('an app with the wrong API version gets the right one in the error', async () => {
  // The version comes after the spread, so it replaces one that the owner's headers may already
  // hold.
  const headers = {...owner.headers, 'QN-Api-Client-Version': '99'};
  const response = await fetch(`${server.url}/api/v2/users/${owner.id}`, {headers});
  expect(await response.json()).toMatchObject({
    error_type: 'QNWrongAPIVersionError',
    error_data: {server_api_version: '100'},
  });
});
