/*
 * Plays through what clients, helpers and strangers can see and do with a file. The owner first
 * prepares a project or file through the member's endpoints. Requests without the owner's login
 * then open the file or act on it, and `to` says in whose name. Many tests compare these answers
 * with what the member sees, because both sides have to agree on who signs and who pays.
 */
import {expect, test} from 'vitest';
import {instant} from '../days';
import {personId} from '../seed/contacts';
import {ids, projectId} from '../seed/ids';
import {smartFileId} from '../seed/smartFiles';
import {idOf} from '../storage/ids';
import type {ClientView} from './protocol';
import {dataOf, demoEditor, editorOf} from './testing';

const demo = demoEditor();

const titlesOf = ({pages}: ClientView) => pages.map(({title}) => title);

test('the link of a test email always shows the current draft, and changes nothing', async () => {
  const {server, owner} = demo;
  const flow_id = smartFileId('Gala offer');
  // With is_preview, the email carries a link for trying out the draft. The file itself stays
  // unpublished, which the last check of this test relies on.
  const message = {flow_id, recipients_ids: [owner.id], is_preview: true, email: {subject: 'Test', html_body: 'Look'}};
  await owner.runTask('share_flow', message);
  const [{attached_file}] = await server.outbox();
  const link = new URL(attached_file?.url ?? '');
  // The query of the emailed link is kept while the file id can be swapped. That way the same link
  // can be tried on a different file further down.
  const open = async (flow = flow_id, headers = {}) =>
    dataOf({body: await (await fetch(`${server.url}/flow/${flow}${link.search}`, {headers})).text()});

  const {view} = await open();
  // A preview names no clients and skips the warning about a missing client, so the draft can be
  // read before the project has one.
  expect([view.clients, view.expired]).toEqual([[], undefined]);
  await editorOf(owner, flow_id).send('add_page', {pageTitle: 'One more thing'});
  // The page was added after the email went out. The link isn't tied to the draft as it was then,
  // and being logged in as the owner makes no difference.
  expect(titlesOf((await open(flow_id, owner.headers)).view)).toEqual([...titlesOf(view), 'One more thing']);

  expect(await open(smartFileId('Garden wedding'))).toHaveProperty('message');
  expect(dataOf(await server.get(`/flow/${flow_id}`, {preview: 'guessed'}))).toHaveProperty('message');
  // Previews are for reading. Acting doesn't look at the preview query, so an unpublished file is
  // simply not found.
  expect((await server.post(`/flow/${flow_id}/acts${link.search}`, {act: 'view'})).status).toBe(404);
  expect((await owner.get(`m/flow/${flow_id}`)).body).toMatchObject({status: 'draft', first_published_at: null});
});

test('a file that was shared before the project had a client is signed by the client who is added later', async () => {
  const {server, owner} = demo;
  const sent = {template_id: idOf('template Elopement'), event: {event_name: 'Garden party'}};
  const {_id, workspace_id} = (await owner.post('flow/instance', sent)).body;
  const file = editorOf(owner, _id);
  await file.ask('publish_flow');
  // This page comes after publishing, so it belongs to the draft. Near the end, the test checks
  // that the changes of signers didn't publish it by accident.
  await file.send('add_page', {pageTitle: 'Not out yet'});
  const look = async (): Promise<ClientView> => dataOf(await server.get(`/flow/${_id}`)).view;
  const signersIn = ({blocks}: Pick<ClientView, 'blocks'>) =>
    blocks.flatMap(({signatures = []}) => signatures.map(({full_name}) => full_name));
  // Until a client joins, the contract holds a place for one under the name "Client", next to the
  // member's own signature.
  expect([(await look()).clients, signersIn(await look())]).toEqual([[], ['Client', 'Mara Lind']]);
  expect((await look()).expired).toBe("This file isn't ready yet. Please contact Juniper Lane Studio.");
  expect((await file.view()).lacksClient).toBe(true);
  // Nobody known has opened the file yet, so these visits don't move its status on from sent.
  expect((await owner.get(`m/flow/${_id}`)).body.status).toBe('sent');
  await owner.put(`flow/${_id}/configuration`, {require_authentication: true});
  // With a code required and no client to send it to, there is nothing to offer but the message
  // that the link doesn't work.
  expect(dataOf(await server.get(`/flow/${_id}`))).toHaveProperty('message');
  await owner.put(`flow/${_id}/configuration`, {require_authentication: false});

  const members = `workspaces/${workspace_id}/members`;
  const add = async (person: object) => (await owner.post(members, person)).body._id as string;
  const petra = await add({_id: personId('Petra Novak')});
  // The client is removed and added again before anyone looks. The free place must end up with
  // this person once, and not go back to the placeholder.
  await owner.delete(`${members}/${petra}`);
  await add({_id: petra});
  expect(signersIn(await look())).toEqual(['Petra Novak', 'Mara Lind']);
  expect([(await look()).expired, (await file.view()).lacksClient]).toEqual([undefined, false]);
  const ada = await add({email: 'ada@mail.example', full_name: 'Ada Moss'});
  // The place is already taken, so a second client doesn't become a signer just by joining.
  expect(signersIn(await look())).toEqual(['Petra Novak', 'Mara Lind']);
  await owner.delete(`${members}/${petra}`); // the wrong client is removed after the right one was added
  await add({_id: petra});
  // Removing the first client hands the unsigned place to the one who stayed. When the first
  // client returns, the place isn't handed back, and the member sees the same signers.
  expect([signersIn(await look()), signersIn(await file.view())]).toEqual([
    ['Ada Moss', 'Mara Lind'],
    ['Ada Moss', 'Mara Lind'],
  ]);
  expect(titlesOf(await look())).not.toContain('Not out yet');

  const {blocks} = await look();
  const block_id = blocks.find(({type}) => type === 'contract_block')?.block_id;
  const sign = (to: string) => server.post(`/flow/${_id}/acts`, {act: 'sign', to, block_id, signature: 'Ada'});
  // Being in the project isn't enough to sign. The person who came back is no longer named on the
  // contract and gets a conflict, while the named signer succeeds.
  expect([(await sign(petra)).status, (await sign(ada)).status]).toEqual([409, 200]);
});

const FLORIST = personId('Wren Alder');

test.each([
  {who: 'florist', _id: FLORIST},
  {who: 'planner with a business in Quillnest', _id: ids.birthday},
])('a $who who marries signs and pays as a client, even after having helped in the project', async ({_id: bride}) => {
  const {server, owner} = demo;
  const sent = {template_id: smartFileId('Wedding collection'), event: {event_name: 'Garden party'}};
  const {_id, workspace_id} = (await owner.post('flow/instance', sent)).body;
  const file = editorOf(owner, _id);
  await file.ask('publish_flow');
  await owner.post('contact/', {email: 'birthday@demo.example'});
  const join = (system_user_type: string) =>
    owner.post(`workspaces/${workspace_id}/members`, {_id: bride, system_user_type});
  const look = async (): Promise<ClientView> => dataOf(await server.get(`/flow/${_id}`, {to: bride})).view;
  // Returns who is asked to sign first and who is asked to pay. The two come from different
  // places, the contract block and the report of the invoice header, so they could drift apart.
  const askedIn = ({blocks, reports}: Pick<ClientView, 'blocks' | 'reports'>) => {
    const header = blocks.find(({type}) => type === 'invoice_header_block')?.block_id ?? '';
    return [blocks.find(({signatures}) => signatures)?.signatures?.[0].signee_id, reports[header].billToUser];
  };
  // The order matters: the role of client is taken back by the role of vendor. The signature then
  // falls back to the placeholder id 'client', and nobody is billed.
  for (const role of ['client', 'vendor']) await join(role);
  expect([(await look()).clients, askedIn(await look())]).toEqual([[], ['client', null]]);
  await join('client');
  const view = await look();
  // Joining as a client once more has to fill both places again, for the client and for the member
  // alike.
  expect([view.visitor?._id, askedIn(view), askedIn(await file.view())]).toEqual([
    bride,
    [bride, bride],
    [bride, bride],
  ]);

  const act = (name: string, facts: object) => server.post(`/flow/${_id}/acts`, {act: name, to: bride, ...facts});
  const block_id = view.blocks.find(({type}) => type === 'contract_block')?.block_id;
  expect((await act('sign', {block_id, signature: 'The bride'})).status).toBe(200);
  const schedule = view.blocks.find(({type}) => type === 'payment_schedule_block')?.block_id ?? '';
  // The payment's id is taken from the report that the page gets, as a browser would do it. The
  // contract is signed first, then the first payment is made.
  const [payment] = view.reports[schedule].paymentBlocks as {blockId: string}[];
  expect((await act('pay', {payment: payment.blockId, method: 'card'})).status).toBe(200);
});

test('a collaborator who is a client elsewhere can open and answer a file that the member shares with them', async () => {
  const {server, owner} = demo;
  const ruth = personId('Ruth Grant');
  // In this project the person is a vendor. That they are a client of a different project must not
  // get in the way.
  await owner.post(`workspaces/${projectId('Petra & Milo')}/members`, {_id: ruth, system_user_type: 'vendor'});
  const questions = {
    template_id: smartFileId('Questions before the day'),
    workspace_id: projectId('Petra & Milo'),
  };
  const {_id} = (await owner.post('flow/instance', questions)).body;
  await editorOf(owner, _id).ask('publish_flow');
  const {view}: {view: ClientView} = dataOf(await server.get(`/flow/${_id}`, {to: ruth}));
  expect(view.visitor?._id).toBe(ruth);
  const question = view.blocks.find(({type}) => type === 'question_block');
  // Answers are keyed by the variable that the question is connected to, not by the id of its
  // block.
  const answers = {[question?.connected_variable_id ?? '']: 'At the farm'};
  const sent = {act: 'answer', to: ruth, page_id: question?.page_id, answers};
  expect((await server.post(`/flow/${_id}/acts`, sent)).status).toBe(200);
});

test.each([false, true])(
  'a helper can open a file in their name only if it was emailed to them; with a code: %s',
  async isLocked => {
    const {server, owner} = demo;
    const workspace_id = projectId('Petra & Milo');
    const flow_id = smartFileId('Garden wedding');
    const add = async (full_name: string): Promise<string> => {
      const person = {full_name, email: `${full_name}@books.example`, system_user_type: 'vendor'};
      return (await owner.post(`workspaces/${workspace_id}/members`, person)).body._id;
    };
    const [ida, jon] = [await add('ida'), await add('jon')];
    const message = {flow_id, email: {subject: 'Invoice', html_body: 'Please pay'}};
    await owner.runTask('share_flow', {...message, recipients_ids: [ida]});
    // The second helper's email is only planned. Until it goes out, it doesn't count as having
    // been sent to them.
    await owner.runTask('share_flow', {...message, recipients_ids: [jon], scheduled_at: instant(1)});
    await owner.put(`flow/${flow_id}/configuration`, {require_authentication: isLocked});

    const open = async (to: string) => dataOf(await server.get(`/flow/${flow_id}`, {to}));
    // With a code, the answer has a visitor and a pass but no view. Without one, the visitor is
    // inside the view. The default is read just when the first is absent, so both runs can share
    // this line.
    const {pass, view, visitor = view.visitor} = await open(ida);
    const stranger = await open(jon);
    // The stranger isn't recognised in either run. With a code there is no visitor in the answer,
    // and without one the view's visitor is null.
    expect([visitor._id, stranger.visitor ?? stranger.view?.visitor ?? null]).toEqual([ida, null]);
    // Both runs send the pass and the code, but they are read only if the file requires a code.
    const look = {act: 'view', to: ida, pass, code: '123456'};
    const {body} = await server.post(`/flow/${flow_id}/acts`, look);
    expect(body.view.visitor._id).toBe(ida);
    await owner.delete(`workspaces/${workspace_id}/members/${ida}`);
    const after = await server.post(`/flow/${flow_id}/acts`, look);
    // Leaving the project ends the access that the email gave. With a code, the old pass is
    // refused with 403. Without one, the file still opens, but in nobody's name.
    expect([after.status, after.body.view?.visitor ?? null]).toEqual([isLocked ? 403 : 200, null]);
  },
);

test('a florist counts as a client of an older project only if the member says so', async () => {
  const {server, owner} = demo;
  const project = projectId('Petra & Milo');
  const [petra, milo] = ['Petra Novak', 'Milo Hart'].map(personId);
  // Puts the project into the older form, in which members are listed but nothing says who is a
  // collaborator. The florist is among the members without anyone having called her a client.
  await server.set('project', project, {member_ids: [ids.owner, FLORIST, petra], collaborator_ids: null});
  await owner.runTask('publish_flow', {flow_id: smartFileId('Garden wedding')});
  const clients = async () =>
    dataOf(await server.get(`/flow/${smartFileId('Garden wedding')}`)).view.clients.map(({_id}: {_id: string}) => _id);
  // Each call creates a new invoice, so this shows who would be billed from now on, not who was
  // billed earlier.
  const billed = async () =>
    (await owner.post(`workspaces/${project}/workspace_files`, {file_type: 'invoice'})).body.bill_to?._id;
  expect([await clients(), await billed()]).toEqual([[petra], petra]);
  await owner.post(`workspaces/${project}/members`, {_id: milo});
  // A second client joins the list, but new invoices still go to the first one.
  expect([await clients(), await billed()]).toEqual([[petra, milo], petra]);
  const join = (system_user_type: string, _id = FLORIST) =>
    owner.post(`workspaces/${project}/members`, {_id, system_user_type});
  await join('client');
  await join('vendor', milo); // contracts may still need his signature
  // Naming the florist a client is what adds her, at the end of the list. The client who was
  // turned into a vendor stays in it.
  expect([await clients(), await billed()]).toEqual([[petra, milo, FLORIST], petra]);
  await join('vendor');

  const file = demo.open('Garden wedding');
  await file.send('update_contact', {userId: FLORIST});
  await file.ask('publish_after_share');
  // The florist is a vendor again by now, yet remains listed like the other client above. Updating
  // her contact and publishing once more don't change that either.
  expect(await clients()).toEqual([petra, milo, FLORIST]);
});

test("someone who has left the project can't act in the name of the client who stays", async () => {
  const {server, owner} = demo;
  const flow_id = smartFileId('Garden wedding');
  await owner.runTask('publish_flow', {flow_id});
  const [petra, milo] = ['Petra Novak', 'Milo Hart'].map(personId);
  await owner.delete(`workspaces/${projectId('Petra & Milo')}/members/${milo}`);
  const visitor = async (query = {}) => dataOf(await server.get(`/flow/${flow_id}`, query)).view.visitor?._id;
  // A name that no longer belongs to the project leads to nobody, even though one client is left.
  // That client is assumed only if the link gives no name.
  expect([await visitor({to: milo}), await visitor()]).toEqual([undefined, petra]);
  const answer = (to?: string) => server.post(`/flow/${flow_id}/acts`, {act: 'answer', page_id: 'page-1', to});
  expect([(await answer(milo)).status, (await answer()).status]).toEqual([409, 200]);
});

test("a client who joins later doesn't change a complete contract, not even an optional signature", async () => {
  const {server, owner} = demo;
  const flow_id = smartFileId('Wedding booking');
  const {blocks, workspace_id} = (await owner.get(`m/flow/${flow_id}`)).body;
  const spare = {signee_id: 'client', full_name: 'Client', is_client: true, signed_on: null, required: false};
  // The spare signature is added to the blocks in place, so the same object serves as the stored
  // data and, at the end, as the expected result.
  for (const {signatures} of blocks) signatures?.push(spare);
  await server.set('smart_file', flow_id, {blocks});
  await owner.post(`workspaces/${workspace_id}/members`, {_id: personId('Milo Hart')});
  expect((await owner.get(`m/flow/${flow_id}`)).body.blocks).toEqual(blocks);
});

test.each([false, true])('clients can read an expired file, but not act on it; with a code: %s', async isLocked => {
  const {server, owner} = demo;
  const flow_id = smartFileId('Elopement offer');
  await owner.put(`flow/${flow_id}/configuration`, {require_authentication: isLocked});
  const {pass, view} = dataOf(await server.get(`/flow/${flow_id}`));
  const act = (name: string) => server.post(`/flow/${flow_id}/acts`, {act: name, pass, code: '123456'});
  const expired = expect.stringContaining('This date is no longer available');

  // With a code, the first answer has just a pass, so the file is read through the 'view' act.
  // Without one, opening it already returned the view.
  const seen: ClientView = isLocked ? (await act('view')).body.view : view;
  expect([seen.expired, titlesOf(seen)]).toEqual([expired, ['Services', 'Contract']]);
  expect(await editorOf(owner, flow_id).view()).toMatchObject({expired});
  // Expiry is checked before the visitor and before the details of an act. That is why these
  // requests can leave out blocks, payments and signatures and still get the same refusal.
  for (const name of ['answer', 'choose', 'sign', 'book', 'pay']) {
    expect(await act(name)).toMatchObject({status: 409, body: {error_message: expired}});
  }
});
