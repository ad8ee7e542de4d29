/*
 * Tests what a signature on a contract preserves and what removes it, by driving a demo server as
 * a client, as the member who owns the file and as a colleague. A typical test edits the draft,
 * publishes it, signs as a client, changes something and then compares what the contract reads.
 * Two views matter throughout: seen gives the published page that clients get, and file.view gives
 * the editor's draft. Publishing carries changes from the draft to the page, while a client's
 * signature reaches both.
 */
import {createHash} from 'node:crypto';
import {expect, test} from 'vitest';
import {itemsOf} from '../../records/invoices';
import type {Block} from '../../records/smartFiles';
import {personId} from '../../seed/contacts';
import {projectId} from '../../seed/ids';
import {smartFileId} from '../../seed/smartFiles';
import type {ClientView, View} from '../protocol';
import {dataOf, demoEditor, editorOf} from '../testing';

const demo = demoEditor();
const [PETRA, MILO] = ['Petra Novak', 'Milo Hart'].map(personId);

/**
 * Takes the first block of the type and expects that there is one, since the cast hides a missing
 * block from the type checker.
 */
const find = ({blocks}: View, type: string) => blocks.find(block => block.type === type) as Block;

/**
 * Puts the field values, in their order and without ids, next to the recaps in one flat object.
 * Comparing two results with toEqual therefore covers all that the contract fills in, including
 * amounts, but not its html.
 */
function readIn(view: View) {
  const report = view.reports[find(view, 'contract_html_block').block_id];
  const fields = report.fieldValues as Record<string, {value: string}>;
  return {fields: Object.values(fields).map(({value}) => value), ...(report.recaps as object)};
}

const seen = async (title: string): Promise<ClientView> =>
  dataOf(await demo.server.get(`/flow/${smartFileId(title)}`)).view;

/**
 * Loads the page first, because a signature has to carry the reading of the text that the client
 * sees. Entries in sent come last, so a test can add fields or replace the reading with an older
 * one. The response is returned unchecked, as some tests expect a refusal.
 */
async function sign(title: string, to: string, sent: object = {}) {
  const view = await seen(title);
  const {block_id} = find(view, 'contract_block');
  const {reading} = view.reports[block_id];
  return demo.server.post(`/flow/${smartFileId(title)}/acts`, {
    ...{act: 'sign', to, block_id, reading, signature: 'Signed'},
    ...sent,
  });
}

/**
 * The first contract field shows this name, so renaming the project changes the text of a contract
 * that isn't preserved.
 */
const rename = (event_name: string) =>
  demo.server.set('project', projectId('Petra & Milo'), {event: {event_name, event_date: null}});

/**
 * Adds a second client to the contract, for tests in which one client has signed and another
 * hasn't.
 */
async function openForTwo() {
  const title = 'Garden wedding';
  const file = demo.open(title);
  const {blocks} = await file.view();
  const contract = find({blocks} as View, 'contract_block');
  const place = blocks.find(({content}) => content?.signee_id === PETRA) as Block;
  // The contract is the same object as in blocks, so these two changes are stored with the list
  // below. The signatures are then in the order first client, member, second client, which the
  // expected arrays rely on.
  contract.signatures?.push({signee_id: MILO, full_name: 'Milo Hart', is_client: true, signed_on: null});
  contract.children.push('milo');
  // The second client's place is a copy of the first one's, with its own id and signee. That id
  // must match the child added above.
  await demo.server.set('smart_file', smartFileId(title), {
    blocks: [...blocks, {...place, block_id: 'milo', content: {signee_id: MILO}}],
  });
  return {title, file};
}

/**
 * With 'draft' the member signs the version being edited, with 'active' the published one. The
 * place is looked up in the draft in both cases.
 */
async function signAsOwner(file: ReturnType<typeof demo.open>, updateType: 'draft' | 'active') {
  const own = (await file.view()).blocks.find(({content}) => content?.signee_id === demo.owner.id)?.block_id;
  const signature = {signature: 'Mara Lind', signatureType: 'typed', updateType};
  expect((await file.send('update_signature', {...signature, blockId: own})).status).toBe(200);
}

const signDraft = (file: ReturnType<typeof demo.open>) => signAsOwner(file, 'draft');

/**
 * The command takes a list of names and values, so {fill_type: 'client_optional'} is sent as one
 * entry with paramName 'fill_type'.
 */
async function setField(file: ReturnType<typeof demo.open>, fieldId: string, changes: Record<string, string>) {
  const {block_id: blockId} = find(await file.view(), 'contract_html_block');
  const dataToUpdate = Object.entries(changes).map(([paramName, newValue]) => ({paramName, newValue}));
  await file.send('update_smart_field', {blockId, fieldId, dataToUpdate});
}

/**
 * Makes a field that has no value yet and that clients must fill in. Signing without a value for
 * it is refused.
 */
const toFillIn = {name: 'CUSTOM:Place', fill_type: 'client_required'};

test("a client can't sign with a text that is too long for its field", async () => {
  const {title, file} = await openForTwo();
  await setField(file, 'f1', toFillIn);
  await file.ask('publish_flow');
  // One character above the limit. The same text with 1,000 characters is accepted below, so the
  // two requests fix the exact boundary.
  const refused = await sign(title, PETRA, {fields: {f1: 'a'.repeat(1001)}});
  expect(refused).toMatchObject({status: 413, body: {error_message: expect.stringContaining('1,001 characters')}});
  // The refused request must not leave a signature behind. The empty objects match any signature,
  // but the list still has to have three.
  expect(find(await seen(title), 'contract_block').signatures).toMatchObject([{signed_on: null}, {}, {}]);
  expect((await sign(title, PETRA, {fields: {f1: 'a'.repeat(1000)}})).status).toBe(200);
  expect(readIn(await seen(title)).fields[0]).toHaveLength(1000);
});

test('a contract keeps the text that its clients have signed, whatever changes in the file', async () => {
  const {title, file} = await openForTwo();
  await signDraft(file);
  await file.ask('publish_flow');

  await rename('The garden party'); // the member's signature alone doesn't preserve the text
  const read = readIn(await seen(title));
  expect(read).toMatchObject({fields: ['The garden party', 'The walled garden']});
  expect((await sign(title, PETRA)).status).toBe(200);

  // From here on a client has signed, so neither the new name nor the new price may show in the
  // contract, in the draft or after publishing.
  await rename('Somebody else');
  const [item] = itemsOf(find(await file.view(), 'services_block'));
  await file.send('edit_text', {blockId: item._id, field: 'item_price', value: '9000'});
  expect(readIn(await file.view())).toEqual(read);
  await file.ask('publish_flow');
  expect(readIn(await seen(title))).toEqual(read);
  // The second client signs the same preserved text, although the file has changed in the
  // meantime.
  expect((await sign(title, MILO)).status).toBe(200);
  expect(readIn(await seen(title))).toEqual(read);

  // Copies start without the preserved text: a template and an edit copy made from the signed file
  // read the present name. The search through the whole JSON also finds an old text that is stored
  // but not shown.
  const now = {fields: ['Somebody else', 'The walled garden']};
  const {_id} = (await demo.owner.post('flow/', {flow_id: smartFileId(title), title: 'Again'})).body;
  const {newSmartFileId} = (await file.ask('edit_copy')).navigate_to_edit;
  const copy = await editorOf(demo.owner, newSmartFileId).view();
  const template = await editorOf(demo.owner, _id).view();
  expect([readIn(copy), JSON.stringify([copy, template])]).toEqual([
    expect.objectContaining(now),
    expect.not.stringContaining('The garden party'),
  ]);

  const text = find(await file.view(), 'contract_html_block');
  const value = `${text.content?.html}<p>And a dog.</p>`;
  // Editing the contract's own text ends the preservation, so the draft reads the present values.
  // Undo has to bring back the signed text with its old values, and redo the new one.
  await file.send('edit_text', {blockId: text.block_id, field: 'html', value});
  expect(readIn(await file.view())).toMatchObject(now);
  await file.send('edit_action', {action: 'undo'});
  expect(readIn(await file.view())).toEqual(read);
  await file.send('edit_action', {action: 'redo'});
  await file.send('publish_after_share');
  const latest = readIn(await seen(title));
  expect(latest).toMatchObject(now);
  const places = find(await seen(title), 'contract_block').signatures;
  // Publishing the new text voids all three signatures, but each place remembers that it was
  // signed before.
  expect(places).toMatchObject([{was_signed: true}, {was_signed: true}, {was_signed: true}]);
  expect((await sign(title, MILO)).status).toBe(200);
  // One signature on the new text is enough to preserve it again, so this name must not appear.
  await rename('Once more');
  expect(readIn(await seen(title))).toEqual(latest);
});

test("clients don't have to type a filled field again, and a field that they empty stays empty", async () => {
  const title = 'Garden wedding';
  const file = demo.open(title);
  const {block_id: blockId} = find(await file.view(), 'contract_html_block');
  for (const [fieldId, newValue] of Object.entries({f1: 'client_required', f2: 'client_optional'})) {
    await file.send('update_smart_field', {blockId, fieldId, dataToUpdate: [{paramName: 'fill_type', newValue}]});
  }
  await file.ask('publish_flow');
  // The required field f1 isn't sent, yet signing succeeds, because it already has a value. The
  // optional f2 is sent empty, and that is kept as the client's answer.
  expect((await sign(title, PETRA, {fields: {f2: ''}})).status).toBe(200);
  expect(readIn(await seen(title)).fields).toEqual(['Petra & Milo', '']);

  await file.send('edit_text', {blockId, field: 'html', value: '<p>At <span data-field="f2"></span></p>'});
  await file.send('publish_after_share');
  // Read before signing, to show that the second signature adds nothing of the earlier answers to
  // the new text.
  const read = readIn(await seen(title));
  expect((await sign(title, PETRA)).status).toBe(200);
  // The new text keeps its filled field, although the client had emptied that field in the earlier text.
  expect(readIn(await seen(title))).toEqual(read);
});

/**
 * One boolean for each place, in the order of the signatures. An empty place has null as its date.
 */
const signedIn = (view: View) => find(view, 'contract_block').signatures?.map(({signed_on}) => signed_on !== null);

test('after the member has signed, clients can only fill in empty fields, and must fill in the required ones', async () => {
  const {title, file} = await openForTwo();
  await setField(file, 'f1', toFillIn);
  await setField(file, 'f2', {fill_type: 'client_optional'});
  await signDraft(file);
  await file.ask('publish_flow');

  const changed = expect.stringContaining('has changed since you opened it');
  const missing = 'Please complete the contract’s required fields.';
  // The value that f2 has already. Sending it back unchanged is allowed, as a page may submit all
  // its fields.
  const standing = {f2: 'The walled garden'};
  // Gives the error message of the reply, so undefined stands for a signature that was accepted.
  const signAs = async (to: string, fields: object) => (await sign(title, to, {fields})).body.error_message;
  expect(await signAs(PETRA, standing)).toBe(missing);
  // The member has signed a text in which f2 has a value, so a client may not replace it, while
  // the empty f1 is still open to them.
  expect(await signAs(PETRA, {f1: 'Elm Street', f2: 'The beach'})).toEqual(changed);
  expect(await signAs(PETRA, {f1: 'Elm Street', ...standing})).toBeUndefined();
  // The answer and the signature have to arrive in the published version and in the draft alike.
  for (const view of [await seen(title), await file.view()]) {
    expect([readIn(view).fields, signedIn(view)]).toEqual([
      ['Elm Street', 'The walled garden'],
      [true, true, false],
    ]);
  }
  // What the first client filled in is now part of the signed text, so the second client can
  // repeat it but not change it.
  expect(await signAs(MILO, {f1: 'Oak Street'})).toEqual(changed);
  expect(await signAs(MILO, {f1: 'Elm Street'})).toBeUndefined();
});

test('a client can sign although a required field was deleted from the text', async () => {
  const {title, file} = await openForTwo();
  await setField(file, 'f1', toFillIn);
  const {block_id: blockId} = find(await file.view(), 'contract_html_block');
  // The field f1 is still set up as required, but the new text has no place for it, so it must not
  // hold up the signature.
  await file.send('edit_text', {blockId, field: 'html', value: '<p>At <span data-field="f2"></span></p>'});
  await file.ask('publish_flow');
  expect((await sign(title, PETRA)).status).toBe(200);
});

test("a client can't sign if the member has closed a field that the client has filled in", async () => {
  const {title, file} = await openForTwo();
  await file.ask('publish_flow');
  const before = await seen(title);
  // Kept from before the change, to act as a page that was open while the member closed the field.
  const {reading} = before.reports[find(before, 'contract_block').block_id];
  await setField(file, 'f1', {fill_type: 'vendor_required'});
  await file.ask('publish_flow');
  // The old reading comes with a value for a field that clients can't fill in any more, which is a
  // conflict. A freshly loaded page without that value can sign.
  expect((await sign(title, PETRA, {reading, fields: {f1: 'Petra and Milo'}})).status).toBe(409);
  expect((await sign(title, PETRA)).status).toBe(200);
});

test('a page that was opened with an older version can sign the text that it shows, but no other', async () => {
  const {title, file} = await openForTwo();
  await file.ask('publish_flow');
  const view = await seen(title);
  const text = find(view, 'contract_html_block');
  const {fieldValues, recaps} = view.reports[text.block_id];
  const fields = Object.fromEntries(
    Object.entries(fieldValues as Record<string, {value: string}>).map(([id, {value}]) => [id, value]),
  );
  // Builds the reading by hand as the older page did: a hash over the html, the field values and
  // the recaps. The order of the keys matters, because JSON.stringify keeps it and another order
  // would give another hash.
  const read = JSON.stringify([[text.content?.html], {fields, recaps}]);
  const reading = createHash('sha256').update(read).digest('base64url');
  expect((await sign(title, PETRA, {reading})).status).toBe(200);
  await file.send('edit_text', {blockId: text.block_id, field: 'html', value: '<p>Something else</p>'});
  await file.send('publish_after_share');
  // The same reading no longer fits once the contract has another text, so the second client is
  // refused.
  expect((await sign(title, MILO, {reading})).status).toBe(409);
});

/**
 * A second member with an own session, since the effect of a change depends on who makes it.
 */
const openAsColleague = async (title: string) => editorOf(await demo.server.signIn('member'), smartFileId(title));

async function setPrice(file: ReturnType<typeof demo.open>, value: string) {
  const [item] = itemsOf(find(await file.view(), 'services_block'));
  await file.send('edit_text', {blockId: item._id, field: 'item_price', value});
}

test('changed amounts remove the signatures of colleagues, but not after a client has signed', async () => {
  const title = 'Garden wedding';
  const file = demo.open(title);
  const colleague = await openAsColleague(title);
  await signDraft(file);
  await setPrice(file, '3000'); // the member who changes amounts keeps their signature
  await rename('The garden party');
  // Neither a new project name nor a new page changes an amount, so the member's signature stays.
  // The file has two places here, the client's first and the member's second.
  await colleague.send('add_page', {pageTitle: 'Thank you'});
  expect(signedIn(await file.view())).toEqual([false, true]);
  await setPrice(colleague, '2000');
  expect(signedIn(await file.view())).toEqual([false, false]);
  // Undoing the price also restores the signature that the price had removed.
  await colleague.send('edit_action', {action: 'undo'});
  expect(signedIn(await file.view())).toEqual([false, true]);

  await file.ask('publish_flow');
  await setPrice(colleague, '2000');
  // No client has signed, so no email is needed.
  expect((await colleague.ask('publish_flow')).publish_flow.publishType).toBe('flowPublished');
  expect(signedIn(await seen(title))).toEqual([false, false]);
  await setPrice(colleague, '1000');
  // Signs the published version, while the draft already has the colleague's price of 1000. The
  // two versions therefore differ in the member's signature.
  await signAsOwner(file, 'active');
  expect([signedIn(await seen(title)), signedIn(await file.view())]).toEqual([
    [false, true],
    [false, false],
  ]);
  expect((await sign(title, PETRA)).status).toBe(200); // the draft now has the text that both have signed
  await colleague.send('publish_after_share');
  // The same kind of change removed a signature above, but now a client has signed, so both
  // signatures stay in both versions.
  await setPrice(colleague, '500');
  expect([signedIn(await seen(title)), signedIn(await file.view())]).toEqual([
    [true, true],
    [true, true],
  ]);
});

test('a client chooses from an offer that the member has already signed, and signs it', async () => {
  const title = 'Choose your day';
  const file = demo.open(title);
  await signDraft(file);
  await file.ask('publish_flow');
  const offer = find(await seen(title), 'services_selection_block');
  // Chooses each item in turn after the member has signed. The choices must neither be refused nor
  // remove the member's signature.
  for (const {_id} of itemsOf(offer)) {
    const chosen = {act: 'choose', block_id: offer.block_id, items: [_id], to: PETRA};
    expect((await demo.server.post(`/flow/${smartFileId(title)}/acts`, chosen)).status).toBe(200);
  }
  expect((await sign(title, PETRA)).status).toBe(200);
  expect(signedIn(await seen(title))).toEqual([true, true]);
});

test("a client who changes a field removes the member's signature from the draft", async () => {
  const {title, file} = await openForTwo();
  await file.ask('publish_flow');
  // Signed after publishing, so the member's signature is in the draft alone and the client
  // doesn't see it.
  await signDraft(file);
  expect((await sign(title, PETRA, {fields: {f1: 'Petra and Milo'}})).status).toBe(200);
  const view = await file.view();
  // The client's own value replaces the text that the member had signed in the draft, so that
  // signature goes and the client's comes in.
  expect([readIn(view).fields[0], signedIn(view)]).toEqual(['Petra and Milo', [true, false, false]]);
});

test('a signed contract lists what the client chooses later, but not what the member adds', async () => {
  const title = 'Choose your day';
  const file = demo.open(title);
  await file.ask('publish_flow');
  expect((await sign(title, PETRA)).status).toBe(200);
  // Nothing is chosen at the time of signing, so the recap that appears at the end can't come from
  // the preserved text.
  expect(readIn(await seen(title))).not.toHaveProperty('services_recap');
  const offer = find(await seen(title), 'services_selection_block');
  const chosen = {act: 'choose', block_id: offer.block_id, items: [itemsOf(offer)[0]._id]};
  await demo.server.post(`/flow/${smartFileId(title)}/acts`, {...chosen, to: PETRA});
  const {block_id: blockId} = find(await file.view(), 'services_block');
  // The name is sent in base64 here, but as plain text in the next test, where the recap shows it
  // unchanged.
  await file.send('invoice_services_create_new', {blockId, name: btoa('Album')});
  await file.send('publish_after_share');
  // The chosen item is listed, and the album that the member added isn't, although both are
  // published by now.
  expect(readIn(await seen(title))).toHaveProperty('services_recap', [['The whole day', '$3,600.00']]);
});

// Both cases replace the chosen service. Without a signature the recap follows the file and shows
// the new service, which has no price yet. With one it keeps the chosen service and its price.
test.each([
  {contract: 'nobody has signed', signer: null, read: ['On land and sea.', '$0.00']},
  {contract: 'was signed before its text was stored', signer: PETRA, read: ['Half a day', '$2,400.00']},
])('the recap of services after the member has replaced one, in a contract that $contract', async ({signer, read}) => {
  const title = 'Choose your day';
  const file = demo.open(title);
  await file.ask('publish_flow');
  const offer = find(await seen(title), 'services_selection_block');
  const chosen = {act: 'choose', block_id: offer.block_id, items: [itemsOf(offer)[1]._id]};
  await demo.server.post(`/flow/${smartFileId(title)}/acts`, {...chosen, to: PETRA});
  expect(readIn(await seen(title))).toHaveProperty('services_recap', [['Half a day', '$2,400.00']]);
  if (signer) {
    await sign(title, signer);
    // Takes the stored text out of the blocks, which leaves a signed contract as it was before
    // such texts were stored.
    const blocks = (await file.view()).blocks.map(({as_signed, ...block}) => block);
    await demo.server.set('smart_file', smartFileId(title), {blocks});
  }

  const services = find(await file.view(), 'services_block');
  await file.send('delete_block', {blockId: itemsOf(services)[0]._id});
  await file.send('invoice_services_create_new', {blockId: services.block_id, name: 'On land and sea.'});
  await file.send('publish_after_share');
  expect(readIn(await seen(title))).toHaveProperty('services_recap', [read]);
});

test('a contract that was signed before its text was stored continues to follow its file', async () => {
  const title = 'Garden wedding, booked';
  await rename('The garden party');
  const read = readIn(await seen(title));
  expect(read).toMatchObject({fields: ['The garden party', 'The walled garden']});
});

test('a file names a collaborator as its client if the business has no other client there', async () => {
  const title = 'Wedding offer';
  // Gives the client's name from two places, the fields offered in the editor and the invoice
  // header, which have to agree.
  const named = async () => {
    const {body} = await demo.owner.get(`flow/${smartFileId(title)}/contract_fields`);
    const {value} = body.find(({label}: {label: string}) => label === 'Client name');
    const view = await seen(title);
    return [value, view.reports[find(view, 'invoice_header_block').block_id].billToName];
  };
  const join = (...collaborator_ids: string[]) =>
    demo.server.set('project', projectId('Petra & Milo'), {collaborator_ids});
  // Both people are collaborators, so there is no other client and the first one is named. With
  // one collaborator, the other person is the client and is named instead.
  await join(PETRA, MILO);
  expect(await named()).toEqual(['Petra Novak', 'Petra Novak']);
  await join(PETRA);
  expect(await named()).toEqual(['Milo Hart', 'Milo Hart']);

  const prints = demo.open('Print order');
  const collaborator_ids = ['Nora Whitaker', 'Theo Cole'].map(personId);
  const {workspace_id} = (await demo.owner.get(`m/flow/${smartFileId('Print order')}`)).body;
  // Here too everyone listed is a collaborator, and the invoice bills the first of them.
  await demo.server.set('project', workspace_id, {collaborator_ids});
  const view = await prints.view();
  expect(view.reports[find(view, 'invoice_header_block').block_id].billToName).toBe('Nora Whitaker');
});
