/*
 * Follows a classic contract through its page: filling in, checking, signing and printing. The
 * tests talk to a running service over HTTP and send most steps as named commands to one address.
 * They build on the demo's wedding contract, which starts out sent and has one field left for the
 * member, so tests that edit it first turn it into a draft.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {newClassicFile} from '../../records/newClassicFile';
import {classicFileId} from '../../seed/classicFiles';
import {ids, projectId} from '../../seed/ids';
import {startForTests} from '../../testing';

let service: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof service.signIn>>;
beforeAll(async () => {
  service = await startForTests();
});
// Each test starts from fresh demo data and a new session, so drafts and signatures do not carry
// over to the next.
beforeEach(async () => {
  await service.reset();
  owner = await service.signIn();
});
afterAll(() => service.close());

const id = classicFileId('Wedding contract');
/**
 * Works on the wedding contract unless another file is named.
 */
const send = (eventName: string, eventData: object = {}, file = id) =>
  owner.post(`/app/api/file/${file}/commands`, {eventName, eventData});
/**
 * The outcome of the check comes back as the data of the first message, not as the status.
 */
const validity = async (file = id) => (await send('file_validate_agreement', {}, file)).body.messages[0].eventData;
/** Where it takes place is the one thing that the demo's contract leaves to the member. */
const place = {
  field_name: '{field_name:event_location, field_qn_data_type:vendor_field, field_required:true}',
  place: 1,
};

test('a contract is valid once the member has filled in what is theirs; a signed one stays as it is', async () => {
  // The contract has been sent, so it cannot be edited until the next step makes a draft.
  expect((await send('file_edit_agreement_field', {...place, field_value: 'the lake'})).status).toBe(409);

  await owner.post(`workspace_files/${id}/draft`);
  // The answer names the missing field by its label, not by its field_name.
  expect(await validity()).toEqual({result: false, missing: ['Project Location']});
  // The angle brackets show that what a member types is escaped before it becomes part of the
  // page.
  const {view} = (await send('file_edit_agreement_field', {...place, field_value: 'the <lake>'})).body;
  expect(view.html).toContain('>Hollis &amp; June</span> at <span');
  expect(view.html).toContain('>the &lt;lake&gt;</span>.');
  expect(await validity()).toEqual({result: true, missing: []});

  // The page may show the version that was sent meanwhile.
  const old = {eventData: place, version: 1};
  // Names version 1, the one before the draft: the page still gets that version's words without
  // the lake, but editing it is refused.
  const command = (eventName: string) => owner.post(`/app/api/file/${id}/commands`, {eventName, ...old});
  expect((await command('file_update_header')).body.view.html).not.toContain('lake');
  expect((await command('file_edit_agreement_field')).status).toBe(409);
});

test('members sign for themselves, where there is a place for them, once the contract is complete', async () => {
  await owner.post(`workspace_files/${id}/draft`);
  const {signingFault} = (await owner.get(`/app/api/file/${id}`)).body;
  expect(signingFault).toBe('Fill in what is missing before somebody signs: Project Location.');
  // The refusal uses the very sentence that the page was given beforehand as signingFault.
  expect((await send('file_sign_completed', {signature: 'Mara'})).body.error_message).toBe(signingFault);
  await send('file_edit_agreement_field', {...place, field_value: 'the lake'});
  // The contract is complete by now, so what still stands in the way is that the owner has no
  // place to sign.
  expect((await send('file_sign_completed', {signature: 'Mara'})).status).toBe(409);
  await owner.post(`workspace_files/${id}/agreement/signature`, {signee_id: owner.id});
  const {view, messages} = (await send('file_sign_completed', {signature: 'Mara'})).body;
  // The owner's signature is added behind the one that was there, which stays unsigned.
  expect(view.signatures).toMatchObject([{signed_on: null}, {name: 'Mara Lind', value: 'Mara', isOwn: true}]);
  expect(messages).toEqual([{eventName: 'qn_app_file_updated', eventData: {}}]);
});

// The missing list follows the type: a questionnaire has no terms to wait for and is valid at
// once.
test.each([
  {file_type: 'agreement', missing: ['Terms']},
  {file_type: 'proposal', missing: ['Terms']},
  {file_type: 'questionnaire', missing: []},
])('a blank $file_type has words, and waits for $missing', async ({file_type, missing}) => {
  const path = `workspaces/${projectId('Hollis & June')}/workspace_files`;
  const {body: file} = await owner.post(path, {file_type});
  // Even a blank file opens with a paragraph or heading instead of an empty page.
  expect((await owner.get(`/app/api/file/${file._id}`)).body.html).toMatch(/^<(p|h2)>/);
  expect(await validity(file._id)).toEqual({result: !missing.length, missing});
});

test('a contract that says nothing is signed by nobody', async () => {
  // The owner has a place to sign here, so the empty text is what remains to refuse the signature.
  const agreement = {_id: 'empty', contract_signatures: [{signee_id: owner.id, signed_on: null}]};
  const facts = {company_id: ids.studio, owner_id: owner.id, file_type: 'agreement', file_title: 'Empty'} as const;
  const {versions} = newClassicFile({...facts, content: {html: '', agreement}});
  // Puts the empty versions under the id of the wedding contract, so the same addresses keep
  // working.
  await service.set('classic_file', id, {versions});
  const {hasContract, signingFault} = (await owner.get(`/app/api/file/${id}`)).body;
  expect({hasContract, signingFault}).toEqual({
    hasContract: true,
    signingFault: expect.stringContaining('no text yet'),
  });
  expect((await send('file_sign_completed', {signature: 'Mara'})).status).toBe(409);
});

test('a ticket opens the printed page without a session, and nothing else does', async () => {
  const {path} = (await owner.post(`/app/api/file/${id}/tickets`, {version: 1})).body;
  // Asked through the service and not through the owner, so the path from the ticket is all that
  // the call brings along.
  expect((await service.get(path)).body).toContain('We photograph');
  expect((await service.get('/print/made-up')).status).toBe(404);
  // Somebody signed in to another account gets "not found" when asking for a ticket, just as for a
  // file that does not exist.
  const stranger = await service.signIn('new');
  expect((await stranger.post(`/app/api/file/${id}/tickets`)).status).toBe(404);
});
