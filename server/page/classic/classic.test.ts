/*
 * Tests classic files through HTTP requests to a server that is started once and reset before each
 * test. Most tests use the demo's wedding contract: they create a draft of it where they need to
 * edit, send commands as the studio's owner, and read the returned view, messages or printed page.
 * Some replace the file's versions directly, to reach states that would take many requests.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {newClassicFile, newPaymentsContainer} from '../../records/newClassicFile';
import {newPayment} from '../../records/payments';
import {classicFileId} from '../../seed/classicFiles';
import {personId} from '../../seed/contacts';
import {ids, projectId} from '../../seed/ids';
import {startForTests} from '../../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
// Tests edit, sign and discard the same contract, so each needs the demo data as it was. The reset
// comes first, because the owner signs in to the new data.
beforeEach(async () => {
  await server.reset();
  owner = await server.signIn();
});
afterAll(() => server.close());

const id = classicFileId('Wedding contract');
const send = (eventName: string, eventData: object = {}, file = id) =>
  owner.post(`/app/api/file/${file}/commands`, {eventName, eventData});
/**
 * Returns the event data of the first message, `{result, missing}`, where `missing` lists the
 * labels of the fields that are still empty.
 */
const validity = async (file = id) => (await send('file_validate_agreement', {}, file)).body.messages[0].eventData;
const facts = {company_id: ids.studio, owner_id: ids.owner, file_title: 'Ours'};
/** The location is the only field that the member has to fill in in the demo contract. */
const place = {
  field_name: '{field_name:event_location, field_qn_data_type:vendor_field, field_required:true}',
  place: 1,
};

// The order matters: the first edit is refused because the contract has no draft yet. The lake's
// angle brackets show that a value is escaped before it becomes part of the HTML.
test("a contract is valid once the member has filled in their fields, and can't be edited after it was sent", async () => {
  expect((await send('file_edit_agreement_field', {...place, field_value: 'the lake'})).status).toBe(409);

  await owner.post(`workspace_files/${id}/draft`);
  expect(await validity()).toEqual({result: false, missing: ['Project Location']});
  const {view} = (await send('file_edit_agreement_field', {...place, field_value: 'the <lake>'})).body;
  expect(view.html).toContain('>Hollis &amp; June</span> at <span');
  expect(view.html).toContain('>the &lt;lake&gt;</span>.');
  expect(await validity()).toEqual({result: true, missing: []});

  // The page may still show the version that was sent.
  const old = {eventData: place, version: 1};
  // Both commands name version 1 although a draft exists. The header command changes nothing, so
  // it returns the old text without the lake, while the edit is refused.
  const command = (eventName: string) => owner.post(`/app/api/file/${id}/commands`, {eventName, ...old});
  expect((await command('file_update_header')).body.view.html).not.toContain('lake');
  expect((await command('file_edit_agreement_field')).status).toBe(409);
});

// Three conditions are met one after the other. First the empty location prevents signing, with
// the same words that the view shows. Once it is filled in, the owner still gets a 409, because
// they aren't a signer. After they were added, the signature counts for them alone.
test('members can only sign for themselves, and only once the contract is complete', async () => {
  await owner.post(`workspace_files/${id}/draft`);
  const {signingFault} = (await owner.get(`/app/api/file/${id}`)).body;
  expect(signingFault).toBe('Before anyone can sign, fill in: Project Location.');
  expect((await send('file_sign_completed', {signature: 'Mara'})).body.error_message).toBe(signingFault);
  await send('file_edit_agreement_field', {...place, field_value: 'the lake'});
  expect((await send('file_sign_completed', {signature: 'Mara'})).status).toBe(409);
  await owner.post(`workspace_files/${id}/agreement/signature`, {signee_id: owner.id});
  const {view, messages} = (await send('file_sign_completed', {signature: 'Mara'})).body;
  // The first signer stays unsigned, so signing as the owner didn't touch the other entry.
  expect(view.signatures).toMatchObject([{signed_on: null}, {name: 'Mara Lind', value: 'Mara', isOwn: true}]);
  expect(messages).toEqual([{eventName: 'qn_app_file_updated', eventData: {}}]);
});

test('a draft keeps its signatures unless its text changes', async () => {
  await owner.post(`workspace_files/${id}/draft`);
  await owner.post(`workspace_files/${id}/agreement/signature`, {signee_id: owner.id});
  await send('file_edit_agreement_field', {...place, field_value: "Milo's & <June's>"});
  await send('file_sign_completed', {signature: 'Mara'});
  // Saves the field and returns whether the text still contains Milo, and the owner's signature,
  // which is the second one in the list.
  const save = async (field_value: string, field_name = place.field_name) => {
    const {view} = (await send('file_edit_agreement_field', {place: 1, field_name, field_value})).body;
    return [view.html.includes('Milo'), view.signatures[1].value];
  };
  // The editor writes the field's key with other spaces.
  expect(await save("Milo's & <June's>", place.field_name.replaceAll(', ', ','))).toEqual([true, 'Mara']);
  // Other words in the field remove the signature, so its value is undefined.
  expect(await save('the lake')).toEqual([false, undefined]);
});

// A payment only lifts the block once the version was sent. For a draft, a paid deposit makes no
// difference, and the empty fields still count.
test.each([
  {state: 'sent, but not signed', sent_on: '2030-01-05', is_paid: false, isHeldUp: true},
  {state: 'sent and paid', sent_on: '2030-01-05', is_paid: true, isHeldUp: false},
  {state: 'a draft after a deposit', sent_on: null, is_paid: true, isHeldUp: true},
])('empty fields prevent signatures in a file that is $state: $isHeldUp', async ({sent_on, is_paid, isHeldUp}) => {
  const payments = [newPayment({amount: 100, due_date: null, is_paid})];
  const content = {payments_container: newPaymentsContainer({_id: 'plan', payments})};
  const [version] = newClassicFile({...facts, file_type: 'proposal', content}).versions;
  // The version is written directly with its `sent_on`, because the combination of sent and paid
  // is what matters here, not the way to it.
  await server.set('classic_file', id, {versions: [{...version, sent_on}]});
  const {signingFault, isDraft} = (await owner.get(`/app/api/file/${id}`)).body;
  expect([Boolean(signingFault), isDraft]).toEqual([isHeldUp, !sent_on]);
  // Whether the field can be edited depends on `sent_on` alone: both sent files answer 409, paid
  // or not, and the draft answers 200.
  const {status} = await send('file_edit_agreement_field', {...place, place: 0, field_value: 'here'});
  expect(status).toBe(sent_on ? 409 : 200);
});

// A new agreement or proposal starts with one field to fill in, `Terms`, so it isn't valid yet. A
// questionnaire has none and is valid at once.
test.each([
  {file_type: 'agreement', missing: ['Terms']},
  {file_type: 'proposal', missing: ['Terms']},
  {file_type: 'questionnaire', missing: []},
])('a new $file_type has text, and the member has to fill in $missing', async ({file_type, missing}) => {
  const path = `workspaces/${projectId('Hollis & June')}/workspace_files`;
  const {body: file} = await owner.post(path, {file_type});
  expect((await owner.get(`/app/api/file/${file._id}`)).body.html).toMatch(/^<(p|h2)>/);
  expect(await validity(file._id)).toEqual({result: !missing.length, missing});
});

// Empty HTML has no open fields, so a check for those alone would let the owner sign. The fault
// has to come from the missing text.
test('nobody can sign a contract without text', async () => {
  const agreement = {_id: 'empty', contract_signatures: [{signee_id: owner.id, signed_on: null}]};
  const {versions} = newClassicFile({...facts, file_type: 'agreement', content: {html: '', agreement}});
  await server.set('classic_file', id, {versions});
  const {hasContract, signingFault} = (await owner.get(`/app/api/file/${id}`)).body;
  expect({hasContract, signingFault}).toEqual({
    hasContract: true,
    signingFault: expect.stringContaining('no text yet'),
  });
  expect((await send('file_sign_completed', {signature: 'Mara'})).status).toBe(409);
});

// The ticket's path is requested by `server`, which isn't signed in, unlike `owner`. A made-up
// ticket and a member of another studio both get a 404.
test('a ticket opens the printed page without a session', async () => {
  const {path} = (await owner.post(`/app/api/file/${id}/tickets`, {version: 1})).body;
  const {body: printed} = await server.get(path);
  expect(printed).toContain('We will photograph');
  // The dot in `<.td>` stands for the slash, which would have to be escaped in the expression. The
  // date is matched by its form, because its value depends on the demo data.
  expect(printed).toMatch(/<td>Hollis Grant<.td><td>Signed on \w{3} \d\d, \d{4}, \d\d:\d\d UTC</);
  expect(printed).toContain('<strong>Juniper Lane Studio</strong><small>For Hollis Grant</small>');
  expect((await server.get('/print/made-up')).status).toBe(404);
  const stranger = await server.signIn('new');
  expect((await stranger.post(`/app/api/file/${id}/tickets`)).status).toBe(404);
});

test('a printed file names a client who has left the project only if they have signed or paid', async () => {
  const {body: invoice} = await owner.post(`workspaces/${projectId('Petra & Milo')}/workspace_files`, {
    file_type: 'invoice',
  });
  // Reads the name from the line below the studio's, or undefined if the page has no such line.
  const named = async (file: string) =>
    /<small>For ([^<]+)/.exec((await owner.get(`workspace_files/${file}/print/all`)).body)?.[1];
  expect(await named(invoice._id)).toBe('Petra Novak');
  for (const [project, client] of [
    ['Petra & Milo', 'Petra Novak'],
    ['Hollis & June', 'Hollis Grant'],
  ]) {
    expect((await owner.delete(`workspaces/${projectId(project)}/members/${personId(client)}`)).status).toBe(200);
  }
  // Petra has neither signed nor paid the new invoice, so her name is gone once she has left.
  // Hollis has signed the contract, so his stays.
  expect([await named(invoice._id), await named(id)]).toEqual([undefined, 'Hollis Grant']);
});

// Version 2 is the draft, next to the sent version 1. The same request works before the draft is
// discarded and gets a 404 afterwards.
test("a draft that a colleague has discarded can't be printed", async () => {
  await owner.post(`workspace_files/${id}/draft`);
  const print = () => owner.post(`/app/api/file/${id}/tickets`, {version: 2});
  expect((await print()).status).toBe(200);
  await owner.delete(`workspace_files/${id}/draft`);
  expect(await print()).toMatchObject({status: 404, body: {error_message: 'This version could not be found.'}});
});

test('a link to the server itself is printed as members read it', async () => {
  await owner.post(`workspace_files/${id}/draft`);
  const link = `${server.url}/schedule/noon`;
  const {view} = (await send('file_edit_agreement_field', {...place, field_value: link})).body;
  expect(view.html).toContain(`>${link}<`);
  const {path} = (await owner.post(`/app/api/file/${id}/tickets`)).body;
  // A file is printed in two ways, with a ticket or by a signed-in member, and both have to show
  // the link's full address as its text.
  for (const {body} of [await server.get(path), await owner.get(`workspace_files/${id}/print/all`)]) {
    expect(body).toContain(`>${link}<`);
  }
});

test('clients read all details of a price list, on the page and on paper', async () => {
  const invoice = classicFileId('Wedding invoice');
  const [{title, rows}] = (await owner.get(`/app/api/file/${invoice}`)).body.proposal;
  expect(title).toBe('Pricing');
  // The package's price is the sum of its parts: $3,600.00 + $480.00 = $4,080.00. Its description
  // and each part take one line of `detail`.
  const inPackage = [
    'From getting ready to the last dance, and the album',
    '• The whole day, $3,600.00 – Ten hours, two photographers',
    '• Linen album, $480.00',
  ];
  expect(rows[0]).toEqual({name: 'Wedding, complete', detail: inPackage.join('\n'), value: '$4,080.00'});
  // The detail only shows a calculation where there is a quantity: 2 × $300.00 gives $600.00. The
  // album, with one price, has an empty detail.
  expect(rows.slice(2, 4)).toEqual([
    {name: 'Linen album', detail: '', value: '$480.00'},
    {name: 'Additional hour', detail: '2 × $300.00 per hour', value: '$600.00'},
  ]);
  // The printed page has to contain each text of the rows on the page, so nothing is left out on
  // paper.
  const {body: printed} = await owner.get(`workspace_files/${invoice}/print/all`);
  for (const {name, detail, value} of rows)
    for (const text of [name, detail ?? '', value]) expect(printed).toContain(text);
  expect(printed).toMatch(/<td>\w{3}\u00A0\d\d,\u00A0\d{4}<.td><td>\$300\.00</); // the date doesn't wrap
});
