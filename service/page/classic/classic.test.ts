import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {classicFileId} from '../../seed/classicFiles';
import {projectId} from '../../seed/ids';
import {startForTests} from '../../testing';

let service: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof service.signIn>>;
beforeAll(async () => {
  service = await startForTests();
});
beforeEach(async () => {
  await service.reset();
  owner = await service.signIn();
});
afterAll(() => service.close());

const id = classicFileId('Wedding contract');
const send = (eventName: string, eventData: object = {}) =>
  owner.post(`/app/api/file/${id}/commands`, {eventName, eventData});
const isValid = async () => (await send('file_validate_agreement')).body.messages[0].eventData.result;

test('a contract is valid once the member has filled in what is theirs; a signed one stays as it is', async () => {
  const field = {
    field_name: '{field_name:event_location, field_qn_data_type:vendor_field, field_required:true}',
    place: 1,
  };
  expect((await send('file_edit_agreement_field', {...field, field_value: 'the lake'})).status).toBe(409);

  await owner.post(`workspace_files/${id}/draft`);
  expect(await isValid()).toBe(false);
  const {view} = (await send('file_edit_agreement_field', {...field, field_value: 'the <lake>'})).body;
  expect(view.html).toContain('>Hollis &amp; June</span> at <span');
  expect(view.html).toContain('>the &lt;lake&gt;</span>.');
  expect(await isValid()).toBe(true);

  // The page may show the version that was sent meanwhile.
  const old = {eventData: field, version: 1};
  const command = (eventName: string) => owner.post(`/app/api/file/${id}/commands`, {eventName, ...old});
  expect((await command('file_update_header')).body.view.html).not.toContain('lake');
  expect((await command('file_edit_agreement_field')).status).toBe(409);
});

test('members sign for themselves, where there is a place for them', async () => {
  await owner.post(`workspace_files/${id}/draft`);
  expect((await send('file_sign_completed', {signature: 'Mara'})).status).toBe(409);
  await owner.post(`workspace_files/${id}/agreement/signature`, {signee_id: owner.id});
  const {view, messages} = (await send('file_sign_completed', {signature: 'Mara'})).body;
  expect(view.signatures).toMatchObject([{signed_on: null}, {name: 'Mara Lind', value: 'Mara', isOwn: true}]);
  expect(messages).toEqual([{eventName: 'qn_app_file_updated', eventData: {}}]);
});

test('a contract that says nothing is signed by nobody', async () => {
  const path = `workspaces/${projectId('Hollis & June')}/workspace_files`;
  const {body: file} = await owner.post(path, {file_type: 'agreement'});
  await owner.post(`workspace_files/${file._id}/agreement/signature`, {signee_id: owner.id});
  expect((await owner.get(`/app/api/file/${file._id}`)).body).toMatchObject({hasContract: true, isContractBlank: true});
  const sign = {eventName: 'file_sign_completed', eventData: {signature: 'Mara'}};
  expect((await owner.post(`/app/api/file/${file._id}/commands`, sign)).status).toBe(409);
});

test('a ticket opens the printed page without a session, and nothing else does', async () => {
  const {path} = (await owner.post(`/app/api/file/${id}/tickets`, {version: 1})).body;
  expect((await service.get(path)).body).toContain('We photograph');
  expect((await service.get('/print/made-up')).status).toBe(404);
  const stranger = await service.signIn('new');
  expect((await stranger.post(`/app/api/file/${id}/tickets`)).status).toBe(404);
});
