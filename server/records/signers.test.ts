/*
 * Tests who signs a smart file, and whose name it shows, when clients join or leave the project
 * around the time of signing. Each test starts with a new file in a workspace of its own.
 * `sendToAda` adds the clients and publishes the file, then `join` and `leave` change the group,
 * and `named` and `sign` show what became of the signer. The owner's requests go through
 * `demo.owner`, those of the clients directly through `demo.server`.
 */
import {beforeEach, expect, test} from 'vitest';
import type {ClientView} from '../page/protocol';
import {dataOf, demoEditor, editorOf} from '../page/testing';
import {personId} from '../seed/contacts';
import {smartFileId} from '../seed/smartFiles';
import type {Block} from './smartFiles';

const demo = demoEditor();

const PETRA = {_id: personId('Petra Novak')};
const MILO = {_id: personId('Milo Hart')};
/**
 * Ada's first address has a typo in its domain. The corrected entry has the same full name, by
 * which she is recognized as the same client, while the other Ada shares just the first name.
 */
const ADA = {email: 'ada@mial.example', full_name: 'Ada Moss'};
const ADA_CORRECTED = {email: 'ada@mail.example', full_name: 'Ada Moss'};
const OTHER_ADA = {email: 'ada.berg@mail.example', full_name: 'Ada Berg'};

let members: string;
let file: ReturnType<typeof editorOf>;
let link: string;

// The tests change the members and sign, so each one needs a fresh project and file.
beforeEach(async () => {
  const sent = {template_id: smartFileId('Wedding collection'), event: {event_name: 'Summer course'}};
  const {_id, workspace_id} = (await demo.owner.post('flow/instance', sent)).body;
  members = `workspaces/${workspace_id}/members`;
  file = editorOf(demo.owner, _id);
  link = `/flow/${_id}`;
});

const join = async (person: object): Promise<string> => (await demo.owner.post(members, person)).body._id;
const leave = (person: string) => demo.owner.delete(`${members}/${person}`);
const look = async (): Promise<ClientView> => dataOf(await demo.server.get(link)).view;
const find = ({blocks}: Pick<ClientView, 'blocks'>, wanted: string) =>
  blocks.find(({type}) => type === wanted) as Block;

/** Adds clients, Ada as the last one, and publishes the file for Ada to sign. Returns her id. */
async function sendToAda(...others: object[]) {
  // The clients are added one after another, since parallel requests could arrive in a different
  // order.
  for (const person of others) await join(person);
  const ada = await join(ADA);
  // The signer is set on the signature block, not on the contract that contains it.
  const {block_id: blockId} = find(await file.view(), 'signature_block');
  await file.send('update_assignee_of_contract', {blockId, signeeId: ada});
  await file.send('publish_after_share');
  return ada;
}

/**
 * Returns the name in the contract and the name on the invoice, which have to agree. Without an
 * argument it reads the client's page, otherwise the view of the given editor.
 */
async function named(from?: typeof file) {
  const view = from ? await from.view() : await look();
  const {signatures = []} = find(view, 'contract_block');
  return [signatures[0].full_name, view.reports[find(view, 'invoice_header_block').block_id].billToName];
}

/**
 * Returns the HTTP status, so that a test can expect a refusal as well as a success.
 */
const sign = async (to: string) => {
  const {block_id} = find(await look(), 'contract_block');
  return (await demo.server.post(`${link}/acts`, {act: 'sign', to, block_id, signature: 'Ada'})).status;
};

test('a file keeps the name of the client who signs it, even after they were removed from a group of clients', async () => {
  const ada = await sendToAda(PETRA, MILO);
  expect(await named()).toEqual(['Ada Moss', 'Ada Moss']);
  // Two clients are left in the group and the other Ada makes a third, but none has Ada's full
  // name, so her place isn't passed on.
  await leave(ada);
  await join(OTHER_ADA);
  expect(await named()).toEqual(['Ada Moss', 'Ada Moss']);
  // Joining with the old id brings back the same person, who can then sign in her own place.
  await join({_id: ada});
  expect(await sign(ada)).toBe(200);
  await leave(ada);
  expect(await named()).toEqual(['Ada Moss', 'Ada Moss']);
});

test('a second contract, which is to be signed by another client, changes no name in the first one', async () => {
  await sendToAda(PETRA);
  const {block_id: siblingId} = find(await file.view(), 'contract_block');
  await file.send('create_block', {type: 'contract_block', siblingId});
  // The file isn't published again after the second contract was added, so the names are read in
  // the member's view instead of on the client's page.
  expect(await named(file)).toEqual(['Ada Moss', 'Ada Moss']);
});

test.each(['before', 'after'])(
  'a client whose corrected email is added %s the mistyped one is removed can sign the contract',
  async when => {
    const ada = await sendToAda(PETRA, MILO);
    if (when === 'after') await leave(ada);
    const corrected = await join(ADA_CORRECTED);
    if (when === 'before') await leave(ada);
    // The requests run in this order, so both refusals come before anybody has signed. Petra is
    // refused because the place belongs to Ada, and the mistyped Ada because she has left.
    expect([await sign(PETRA._id), await sign(ada), await sign(corrected)]).toEqual([409, 409, 200]);
  },
);

test('one of a couple replaces the other as signer, but not in a contract that was already signed', async () => {
  const ada = await sendToAda(PETRA);
  await leave(ada);
  // Petra is the one client left, so she takes the place although her name differs.
  expect(await named()).toEqual(['Petra Novak', 'Petra Novak']);
  expect(await sign(PETRA._id)).toBe(200);
  await join(ADA_CORRECTED);
  await leave(PETRA._id);
  expect(await named()).toEqual(['Petra Novak', 'Petra Novak']);
  // The copy is still unsigned, so it names the client who is in the project now, while the signed
  // file keeps Petra.
  const {newSmartFileId} = (await file.ask('edit_copy')).navigate_to_edit;
  expect(await named(editorOf(demo.owner, newSmartFileId))).toEqual(['Ada Moss', 'Ada Moss']);
});

test("the reminder for a client who was removed from a group goes to a client with the same name, or the member reads why it wasn't sent", async () => {
  // Gives the error that the app would show, or undefined if the reminder was sent.
  const remind = async () => {
    const view = await file.view();
    const {paymentBlocks} = view.reports[find(view, 'payment_schedule_block').block_id];
    const [{blockId: paymentBlockId}] = paymentBlocks as {blockId: string}[];
    return (await file.ask('send_payment_reminder', {paymentBlockId})).payment_action_error;
  };
  await leave(await sendToAda(PETRA, MILO));
  const message = 'Ada Moss has left this project, so no reminder was sent.';
  expect(await remind()).toMatchObject({message, isReason: true});
  expect(await demo.server.outbox()).toEqual([]);
  await join(ADA_CORRECTED);
  expect(await remind()).toBeUndefined();
  // `toMatchObject` also compares the length of an array, so exactly one email went out, and the
  // refused attempt before left none.
  expect(await demo.server.outbox()).toMatchObject([{to: ADA_CORRECTED.email}]);
});
