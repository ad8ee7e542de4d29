/*
 * Runs the contract commands against a demo server: smart fields, recaps, signatures, signers and
 * contracts that come from templates. A test opens a seeded file by its title, looks up block ids
 * in the current view, sends commands, and then reads the view again to see what the server kept.
 * Replies are checked where the page depends on them, and the status where a command has to be
 * refused. Block ids and reports come from a view at one moment, so they are fetched again after a
 * change that matters to them.
 */
import {expect, test} from 'vitest';
import {personId} from '../../seed/contacts';
import {smartFileId} from '../../seed/smartFiles';
import {demoEditor, editorOf} from '../testing';

const demo = demoEditor();
const {open} = demo;

type Editor = ReturnType<typeof open>;

/**
 * Joins a block with its report from the same view, so that both describe one state. The index
 * counts the blocks of this type in the order of the view. A type that the file doesn't have makes
 * this throw, so a test can't go on with a missing block.
 */
async function find(file: Editor, type: string, at = 0) {
  const view = await file.view();
  const block = view.blocks.filter(one => one.type === type)[at];
  return {...block, report: view.reports[block.block_id] as Record<string, unknown>};
}

/**
 * Taps the field as the page does. Each call asks the server again, which is how the tests see the
 * effect of a change.
 */
const fieldOf = async (file: Editor, fieldId: string) => {
  const {block_id: blockId} = await find(file, 'contract_html_block');
  return (await file.ask('tap_smart_field', {blockId, fieldId})).smart_field_clicked;
};

test('a field shows its data until the member types something else', async () => {
  const file = open('Garden wedding');
  const {block_id: blockId} = await find(file, 'contract_html_block');
  const tapped = await fieldOf(file, 'f1');
  expect(tapped).toMatchObject({
    blockId,
    initialValue: 'Petra & Milo',
    smartFieldData: {type: 'field', field_id: 'f1'},
  });
  const entry = tapped.optionalFields.find(({name}: {name: string}) => name === 'full_nameclientclient');
  expect(entry).toMatchObject({label: 'Client name', value: 'Petra Novak', category: 'client'});

  // Sends all pairs in one command. The server applies them in this order, and each one sees the
  // result of those before it.
  const change = (...changes: [string, string][]) =>
    file.ask('update_smart_field', {
      blockId,
      fieldId: 'f1',
      dataToUpdate: changes.map(([paramName, newValue]) => ({paramName, newValue})),
    });
  // The name has to come before the value. Once the field has its new source, the sent value
  // equals what that source gives, so it is stored as empty and the field follows the client's
  // name. The last pair tries to change the id, which isn't among the properties that can be set.
  const chosen = await change(
    ['name', entry.name],
    ['default_value', entry.value],
    ['placeholder', entry.label],
    ['data_source_property', entry.label],
    ['field_id', 'stolen'],
  );
  expect(chosen).toHaveProperty('is_dirty_flow');
  // The field is still found as f1, so the new id was ignored.
  expect((await fieldOf(file, 'f1')).initialValue).toBe('Petra Novak');
  // Reads the value twice, from the field itself and from the option with the same name, because
  // the page's sheet takes it from the option.
  const shown = async () => {
    const {initialValue, optionalFields} = await fieldOf(file, 'f1');
    return [initialValue, optionalFields.find(({name}: {name: string}) => name === entry.name).initialValue];
  };
  // This text differs from the source, so it is stored. The empty value after it removes the
  // stored text, and the source shows again in both places.
  await change(['default_value', 'The couple']);
  expect(await shown()).toEqual(['The couple', 'The couple']);
  await change(['default_value', '']);
  expect(await shown()).toEqual(['Petra Novak', 'Petra Novak']);
});

test('a new field or recap is added at the caret, or at the end', async () => {
  const file = open('Choose your day');
  const {block_id: blockId, report} = await find(file, 'contract_html_block');
  expect(report).toMatchObject({isPaymentsRecapDisabled: false, isServicesRecapDisabled: false});
  // The mark for the caret is in the middle of the sentence, so the first command puts the field
  // exactly there. The second command sends no text and therefore no mark: its recap goes to the
  // end, outside of any paragraph.
  const html = '<p>At <span data-field="caret"></span> we meet.</p>';
  await file.send('add_smart_field', {blockId, smartFieldType: 'inline', name: 'field', html});
  await file.send('add_smart_field', {blockId, smartFieldType: 'block', name: 'payments_recap'});
  const {content} = await find(file, 'contract_html_block');
  expect(content?.html).toMatch(
    /^<p>At <span data-field="field-\w+"><\/span> we meet.<\/p><div data-recap="payments_recap"><\/div>$/,
  );
  // A recap exists just as an element in the text. It adds no definition, so the one entry is the
  // field's.
  expect(content?.fields).toHaveLength(1);

  const gala = await find(open('Gala offer'), 'contract_html_block');
  expect(gala.report).toMatchObject({isPaymentsRecapDisabled: true, isServicesRecapDisabled: false});
});

test("a file isn't valid while a field that only the member can fill in is empty", async () => {
  const file = open('Garden wedding');
  const {block_id: blockId} = await find(file, 'contract_html_block');
  const isValid = async () => (await file.ask('validate_flow', {shouldPublish: false})).flow_validation_only.isValid;
  expect(await isValid()).toBe(true);
  // Takes away the text of a field in a contract that was valid until now. The report of the
  // signature block then names the kind of field that is still empty.
  await file.send('update_smart_field', {
    blockId,
    fieldId: 'f2',
    dataToUpdate: [{paramName: 'default_value', newValue: ''}],
  });
  expect(await isValid()).toBe(false);
  const {report} = await find(file, 'signature_block');
  expect(report.isContractContentValid).toEqual({vendor_required: true});
});

test('members can only sign for themselves, and only a contract that has text', async () => {
  const file = open('Garden wedding, booked');
  // The first place belongs to the client and the second to the member who is signed in.
  const [client, member] = [await find(file, 'signature_block', 0), await find(file, 'signature_block', 1)];
  const typed = {signature: 'Mara Lind', signatureType: 'typed', updateType: 'active'};
  expect((await file.send('update_signature', {...typed, blockId: client.block_id})).status).toBe(403);
  // The type says that this is a drawing, but the value isn't a PNG data URL, so it is refused as
  // bad input before anything is signed.
  const script = {signature: 'data:text/html,<b>', signatureType: 'drawn', updateType: 'active'};
  expect((await file.send('update_signature', {...script, blockId: member.block_id})).status).toBe(400);
  // An active signature gets no reply messages, unlike a draft one, which is answered with an
  // update.
  expect((await file.send('update_signature', {...typed, blockId: member.block_id})).messages).toEqual([]);
  // Reads the file as clients see it. The client's signature was there already, so the member's
  // makes it two of two.
  const seen = (await demo.owner.get(`m/flow/${smartFileId('Garden wedding, booked')}`, {active: true})).body;
  expect(seen.actions[0].contract).toEqual({signatures_signed: 2, total_signatures: 2});

  const draft = open('Garden wedding');
  const {block_id: words} = await find(draft, 'contract_html_block');
  // A paragraph with nothing but a line break is markup without words, and doesn't count as text.
  // The member signs their own place below, so the conflict can't come from the check of the
  // signer.
  await draft.send('edit_text', {blockId: words, field: 'html', value: '<p><br></p>'});
  const {block_id: own} = await find(draft, 'signature_block', 1);
  expect((await draft.send('update_signature', {...typed, blockId: own})).status).toBe(409);
});

/**
 * Finds the place by the signer in the block's content, not by its position. It looks for the
 * owner, whichever editor is passed in. The reading stands for the contract as this view showed
 * it, and is sent back with a signature.
 */
async function ownPlace(file: Editor) {
  const {blocks, reports} = await file.view();
  const contract = blocks.find(({type}) => type === 'contract_block');
  const blockId = blocks.find(({content}) => content?.signee_id === demo.owner.id)?.block_id;
  return {blockId, reading: reports[String(contract?.block_id)].reading, signatures: contract?.signatures};
}

test("a member can't sign a draft if a colleague has changed its contract in the meantime", async () => {
  const title = 'Garden wedding';
  const file = open(title);
  // This reading is taken before the colleague's edit, which makes it out of date by the time the
  // member signs.
  const {blockId, reading} = await ownPlace(file);
  const colleague = editorOf(await demo.server.signIn('member'), smartFileId(title));
  const {block_id: words} = await find(file, 'contract_html_block');
  await colleague.send('edit_text', {blockId: words, field: 'html', value: '<p>Nothing is due.</p>'});

  const typed = {blockId, signature: 'Mara Lind', signatureType: 'typed', updateType: 'draft'};
  expect(await file.send('update_signature', {...typed, reading})).toMatchObject({
    status: 409,
    error_message: 'This contract has changed since you opened it. Please read it again.',
  });
  // Takes just the reading anew. The place and the signature stay the same, so the reading alone
  // decides between 409 and 200.
  const read = {...typed, reading: (await ownPlace(file)).reading};
  const taps = [await file.send('update_signature', read), await file.send('update_signature', read)];
  expect(taps.map(({status}) => status)).toEqual([200, 200]); // the first response may have been lost
});

test('a contract shows the current names of people, and a signature the name of its day', async () => {
  const title = 'Garden wedding';
  const file = open(title);
  // Saves the file as a template before anyone signs, so the template has no signature whose name
  // would have to be kept.
  const {_id: template_id} = (await demo.owner.post('flow/', {flow_id: smartFileId(title), title: 'Ours'})).body;
  const {blockId} = await ownPlace(file);
  const typed = {blockId, signature: 'M.', signatureType: 'typed', updateType: 'draft'};
  await file.send('update_signature', typed);
  // Both people are renamed after the member has signed. The client hasn't signed yet.
  await demo.owner.put(`m/users/${demo.owner.id}`, {full_name: 'Mara Moss'});
  await demo.server.set('user', personId('Petra Novak'), {full_name: 'Petra Hart'});

  const {body: made} = await demo.owner.post('flow/instance', {template_id, event: {event_name: 'Garden party'}});
  const names = async (one: Editor) => (await ownPlace(one)).signatures?.map(({full_name}) => full_name);
  // In the signed file, the member keeps the name from the signature, while the client's new name
  // shows at once. The template and the file made from it have no client, so they show a general
  // word, and the member's current name.
  expect(
    await Promise.all([file, editorOf(demo.owner, template_id), editorOf(demo.owner, made._id)].map(names)),
  ).toEqual([
    ['Petra Hart', 'Mara Lind'],
    ['Client', 'Mara Moss'],
    ['Client', 'Mara Moss'],
  ]);
  // Signing again replaces the whole signature, and its name with it.
  await file.send('update_signature', typed);
  expect(await names(file)).toEqual(['Petra Hart', 'Mara Moss']);
});

test("a changed contract has to be signed again, and a signed contract can't be deleted", async () => {
  const file = open('Garden wedding, booked');
  const contract = await find(file, 'contract_block');
  expect(contract.report).toMatchObject({isContractDisabled: true, isDeleteDisabled: true});
  expect((await file.send('delete_block', {blockId: contract.block_id})).status).toBe(409);
  const {block_id: blockId} = await find(file, 'contract_html_block');
  // The text is what was signed, so changing it clears both signatures in the draft.
  await file.send('edit_text', {blockId, field: 'html', value: '<p>It costs more now.</p>'});
  expect((await find(file, 'contract_block')).signatures).toMatchObject([{signed_on: null}, {signed_on: null}]);
  // The contract can't be exchanged for another one either, even though the draft no longer shows
  // a signature.
  expect((await file.send('apply_reusable_sf_template', {blockType: 'contract_block'})).status).toBe(409);
  // Undo brings back the text together with its signatures, so nobody has to sign the same words
  // twice.
  await file.send('edit_action', {action: 'undo'});
  expect((await find(file, 'contract_block')).signatures?.[0].signed_on).toBeTruthy();
});

test('the member chooses another signer, or removes one', async () => {
  const file = open('Garden wedding');
  const {block_id: blockId, report} = await find(file, 'signature_block');
  file.select(blockId, 'signature_block');
  // The used ids name the other signer, not the one who holds this place, so the page can tell who
  // is taken.
  expect(report).toMatchObject({
    signature: {signee_name: 'Petra Novak', required: true},
    usedSigneeIds: [demo.owner.id],
    canDeleteSignature: true,
  });
  const assign = (signeeId: string) => file.ask('update_assignee_of_contract', {blockId, signeeId});
  const {block_updated} = await assign(personId('Milo Hart'));
  expect(block_updated.block.signature).toMatchObject({signee_id: personId('Milo Hart'), signee_name: 'Milo Hart'});
  // A person who isn't in the project isn't assigned. The command still succeeds and replies with
  // the block as it is, which shows the signer from before.
  expect((await assign(personId('Hollis Grant'))).block_updated.block.signature.signee_name).toBe('Milo Hart');
  // The contract has two signers, so one can go. The one who is left can't be deleted, and the
  // report says so in advance.
  expect((await file.send('delete_block', {blockId})).status).toBe(200);
  const last = await find(file, 'signature_block');
  expect([last.report.canDeleteSignature, (await file.send('delete_block', {blockId: last.block_id})).status]).toEqual([
    false,
    409,
  ]);
});

test('a template shows how its contract begins, and what clients do in it', async () => {
  const {body: saved} = await demo.owner.post('flow/', {flow_id: smartFileId('Choose your day'), title: 'Choose'});
  const {_id: flow_id} = (await demo.owner.post('flow/', {flow_id: smartFileId('Garden wedding'), title: 'Garden'}))
    .body;
  const {body} = await demo.owner.get('flows/template/most_ranked', {filters: 'contract', page_number: 1});
  // The list can hold other templates as well, so this one is picked by its id. Its first line
  // shows the labels of the fields, because a template has no project to take data from.
  const garden = body.find(({_id}: {_id: string}) => _id === flow_id);
  expect(garden.action_block_data.per_block_data).toMatchObject([
    {first_line: 'We will photograph Project name at Venue.'},
  ]);
  expect(saved.action_block_types).toContain('service_selection_block'); // the app's name for this type of block
});

test('a contract from a template names the people of this project', async () => {
  const {body} = await demo.owner.get('flows/template/most_ranked', {filters: 'contract', page_number: 1});
  const template = body.find(({title}: {title: string}) => title === 'Elopement');
  const file = open('Garden wedding');
  const {block_id} = await find(file, 'contract_block');
  // The target is the selected block. The id in the command below is that of the contract inside
  // the template, not of the block that gets replaced.
  file.select(block_id, 'contract_block');
  await file.send('apply_reusable_sf_template', {
    template: {_id: template._id},
    blockId: template.action_block_data.per_block_data[0]._id,
    blockType: 'contract_block',
  });
  // The places are filled from this project: its client and the member, both unsigned.
  expect((await find(file, 'contract_block')).signatures).toMatchObject([
    {signee_id: personId('Petra Novak'), signed_on: null},
    {signee_id: demo.owner.id, signed_on: null},
  ]);
  expect((await find(file, 'signature_block')).report.signature).toMatchObject({signee_name: 'Petra Novak'});
  // Without a template the contract becomes blank. It keeps its block id, so it stays where it is
  // in the file, and no longer points to a source.
  const blank = await file.ask('apply_reusable_sf_template', {blockType: 'contract_block'});
  expect(blank.block_updated.block).toMatchObject({block_id, source_flow_id: null, isBlockOverlayOn: false});
});
