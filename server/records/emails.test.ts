/*
 * Tests who receives a scheduled email when members change before it is sent, how attachments keep
 * their type, and when an archived project becomes active again. A typical email test schedules a
 * message far ahead, changes the members or the project, moves the date into the past and then
 * reads the feed, by which time the email must have been handled. The checks compare the feed's
 * tracking or the whole outbox, so each case needs an outbox without emails from the one before.
 */
import {expect, test} from 'vitest';
import {instant} from '../days';
import type {View} from '../page/protocol';
import {dataOf, demoEditor} from '../page/testing';
import {personId} from '../seed/contacts';
import {projectId} from '../seed/ids';
import {smartFileId} from '../seed/smartFiles';

const demo = demoEditor();
const project = projectId('Petra & Milo');
const [petra, milo, wren] = ['Petra Novak', 'Milo Hart', 'Wren Alder'].map(personId);
const WREN = {_id: wren, system_user_type: 'vendor'};

type Item = {_id: string; scheduled_for?: string; email_tracking?: {recipient_name: string; status: string}[]};

const feed = async (): Promise<Item[]> => (await demo.owner.get(`workspaces/${project}/feed`)).body.feed.feed_items;

/**
 * The date is changed in the stored item, and the next read of the feed must already show the
 * delivery. Sending clears `scheduled_for` but keeps the `_id`, so the item is found again by its
 * id. Only the first waiting item is moved; a test with several has to set their dates itself.
 */
async function makeScheduledEmailDue() {
  const waiting = (await feed()).find(({scheduled_for}) => scheduled_for);
  await demo.server.set('feed_item', waiting?._id ?? '', {scheduled_for: instant(-1)});
  const message = (await feed()).find(({_id}) => _id === waiting?._id);
  return message?.email_tracking?.map(({recipient_name, status}) => `${recipient_name}: ${status}`);
}

const remove = (person: string) => demo.owner.delete(`workspaces/${project}/members/${person}`);

const join = (person: object) => demo.owner.post(`workspaces/${project}/members`, person);

/**
 * The date is so far ahead that the message keeps waiting until a test changes it.
 */
const later = {subject: 'Later', html_body: 'Later', scheduled_at: '2100-01-01T10:00:00.000Z'};

test('a scheduled email goes to the clients who take part when it is sent, and not to those who were removed', async () => {
  const {owner, server} = demo;
  await owner.post(`workspaces/${project}/message`, later);
  for (const person of [petra, milo]) await remove(person);
  await owner.post(`workspaces/${project}/members`, {_id: milo});
  await owner.post(`workspaces/${project}/members`, {email: 'petra.n@mail.example'});
  // The people it was written to come first, then the other current members. Petra keeps her own
  // entry, as failed, because petra.n is added as a new member and not in her place. Milo was
  // removed too, but counts as a member again after rejoining.
  expect(await makeScheduledEmailDue()).toEqual(['Petra Novak: failed', 'Milo Hart: sent', 'petra.n: sent']);
  const outbox = await server.outbox();
  expect(outbox.map(({to}) => to)).toEqual(['milo.hart@mail.example', 'petra.n@mail.example']);
});

const MILO = 'milo.hart@mail.example';
const ADA = {email: 'ada@mail.example', full_name: 'Ada Moss'};
const PETRA_CORRECTED = {email: 'petra@mail.example', full_name: 'Petra Novak'};
const WREN_CORRECTED = {email: 'wren@mail.example', full_name: 'Wren Alder', system_user_type: 'vendor'};

// `leave` defaults to the first person in `to`. Someone with the same name takes the place of the
// person who left, so the corrected Petra comes before Milo. Ada replaces both partners, and the
// duplicate is dropped, so she gets one email. While Milo is still there, Ada gets nothing,
// because a file doesn't go to other members as a message does. A client never replaces the
// florist, so the last list is empty.
test.each([
  {
    what: 'a client whose address was wrong',
    to: [petra, milo],
    joins: PETRA_CORRECTED,
    told: ['petra@mail.example', MILO],
  },
  {what: 'a couple, replaced by one', to: [petra, milo], leave: [petra, milo], joins: ADA, told: ['ada@mail.example']},
  {what: 'one of several, while another joins', to: [petra, milo], joins: ADA, told: [MILO]},
  {what: 'a florist whose address was wrong', to: [wren], joins: WREN_CORRECTED, told: ['wren@mail.example']},
  {what: 'a florist, with one client left', to: [wren], leave: [wren, milo], told: []},
])('a file that was scheduled for $what, is sent to $told', async ({to, leave = to.slice(0, 1), joins, told}) => {
  const {owner, server} = demo;
  // Wren takes part in each case, so the lists without her address also show that a collaborator
  // doesn't get a file written to others.
  await join(WREN);
  const message = {recipients_ids: to, email: {subject: 'Here it is', html_body: ''}};
  const flow_id = smartFileId('Garden wedding');
  await owner.runTask('share_flow', {...message, flow_id, scheduled_at: later.scheduled_at});
  for (const person of leave) await remove(person);
  if (joins) await join(joins);
  await makeScheduledEmailDue();
  expect((await server.outbox()).map(({to: address}) => address)).toEqual(told);
});

test('attached documents keep their file type, whichever key the app sends it with', async () => {
  // `file_type` wins over `type`, so the third file is 'xls' and not 'document'. With neither key,
  // the type is an empty string.
  const general_files = [{type: 'pdf'}, {file_type: 'docx'}, {file_type: 'xls', type: 'document'}, {}];
  const {body} = await demo.owner.post(`workspaces/${project}/message`, {subject: 'Prices', general_files});
  const {files} = body.couple_card.feed.feed_items[0].data;
  expect(files.map(({file_type}: {file_type: string}) => file_type)).toEqual(['pdf', 'docx', 'xls', '']);
});

test('a scheduled email goes to clients who joined later, but not to collaborators who joined later', async () => {
  await remove(milo);
  await join(WREN);
  await demo.owner.post(`workspaces/${project}/message`, later);
  await join({_id: milo});
  await join({email: 'baker@mail.example', full_name: 'Bo Baker', system_user_type: 'vendor'});
  // Milo comes last because he wasn't among the recipients when the message was written, and is
  // added as a current member. Bo Baker is left out as a collaborator to whom it wasn't written.
  expect(await makeScheduledEmailDue()).toEqual(['Petra Novak: sent', 'Wren Alder: sent', 'Milo Hart: sent']);
});

test("the scheduled message of a guest who was removed isn't sent, and that of a colleague is", async () => {
  const {owner, server} = demo;
  const guest = await server.signIn('birthday');
  for (const sender of [guest, await server.signIn('member')]) {
    await join({email: sender.user.email, system_user_type: 'vendor'});
    await sender.post(`workspaces/${project}/message`, later);
    // Each sender is removed only after writing, so both messages are already waiting when their
    // senders leave.
    await remove(sender.id);
  }
  const planned = (await feed()).filter(({scheduled_for}) => scheduled_for);
  for (const {_id} of planned) await server.set('feed_item', _id, {scheduled_for: instant(-1)});
  await owner.get(`m/workspaces/${project}`);
  const waiting = (await feed()).filter(({scheduled_for}) => scheduled_for);
  // `toMatchObject` also compares the length of the array, so this proves that the guest's message
  // is the only one left. The colleague still belongs to the project's business, so leaving the
  // project doesn't stop that message.
  expect(waiting).toMatchObject([{sender_id: guest.id}]);
  expect((await server.outbox()).length).toBeGreaterThan(0);
});

test("emails of a project that was given up, or that are a week late, aren't sent, and colleagues can delete them", async () => {
  const {owner, server} = demo;
  const write = async (scheduled_for: string) => {
    await owner.post(`workspaces/${project}/message`, later);
    // Looking for the original date finds the message just written, because the date of an earlier
    // one has already been changed.
    const {_id = ''} = (await feed()).find(one => one.scheduled_for === later.scheduled_at) ?? {};
    await server.set('feed_item', _id, {scheduled_for});
    return _id;
  };
  const late = await write(instant(-8));
  await owner.put(`workspaces/${project}/block`, {reason: 'Budget'});
  // Eight days is beyond the week in which overdue emails are sent automatically. The second email
  // is within that week, so only the archived project holds it back.
  const waiting = [late, await write(instant(-1))];
  const colleague = await server.signIn('member');
  await owner.get(`m/workspaces/${project}`);
  for (const _id of waiting) {
    // Delivery would have cleared `scheduled_for`, so a remaining value shows that the email is
    // still waiting and can be deleted.
    expect((await feed()).find(one => one._id === _id)?.scheduled_for).toBeTruthy();
    expect((await colleague.delete(`workspaces/${project}/feed/${_id}`)).status).toBe(200);
  }
  expect(await server.outbox()).toEqual([]);
});

// Of these reasons, only 'Budget' is undone by the first payment. The overdue message goes out if
// the project was completed, but not if it was given up. For 'Budget', the outbox must still be
// empty after the project has become active again.
test.each([
  {reason: 'Budget', isBack: true, isWritten: false},
  {reason: 'ProjectWasCancelled', isBack: false, isWritten: false},
  {reason: 'Completed', isBack: false, isWritten: true},
])(
  'a project that was archived as $reason becomes active again when a client accepts its offer: $isBack',
  async row => {
    const {owner, server} = demo;
    const dinner = projectId('Okafor Anniversary Dinner');
    const path = `/flow/${smartFileId('Anniversary offer')}`;
    const {view} = dataOf(await server.get(path));
    const offer = view.blocks[0];
    const payments = Object.values<{paymentBlocks?: {blockId: string}[]}>(view.reports).flatMap(
      ({paymentBlocks = []}) => paymentBlocks,
    );
    const act = (name: string, sent: object) =>
      server.post(`${path}/acts`, {act: name, to: view.clients[0]._id, method: 'card', ...sent});
    const isActive = async () => (await owner.get(`m/workspaces/${dinner}`)).body.active_state;
    const archive = () => owner.put(`workspaces/${dinner}/block`, {reason: row.reason});

    await archive();
    // This date is already past, so the message is due at once, while the project is archived.
    await owner.post(`workspaces/${dinner}/message`, {...later, scheduled_at: instant(-1)});
    await act('choose', {block_id: offer.block_id, items: [offer.content.items[0]._id]});
    // Choosing an item isn't enough to bring the project back; the payment that follows decides
    // it.
    expect(await isActive()).toBe(false);
    await act('pay', {payment: payments[0].blockId});
    expect(await isActive()).toBe(row.isBack);
    expect((await server.outbox()).length > 0).toBe(row.isWritten);

    // The offer has been accepted by now, so a second payment leaves the project archived in each
    // row, even for 'Budget'.
    await archive();
    await act('pay', {payment: payments[1].blockId});
    expect(await isActive()).toBe(false);
  },
);

test('a canceled project becomes active again when a client signs', async () => {
  const {owner, server} = demo;
  const title = 'Choose your day';
  await demo.open(title).send('publish_flow');
  // A payment doesn't undo this reason in the table above, but a signature does.
  await owner.put(`workspaces/${project}/block`, {reason: 'ProjectWasCancelled'});
  const path = `/flow/${smartFileId(title)}`;
  const {blocks} = dataOf(await server.get(path)).view as View;
  const block_id = blocks.find(({type}) => type === 'contract_block')?.block_id;
  const signed = await server.post(`${path}/acts`, {act: 'sign', to: petra, block_id, signature: 'Petra'});
  expect(signed.status).toBe(200);
  expect((await owner.get(`m/workspaces/${project}`)).body.active_state).toBe(true);
});

test('a project that was given up becomes active again when a client who had already signed pays', async () => {
  const {owner, server} = demo;
  const path = `/flow/${smartFileId('Wedding offer')}`;
  const reports = Object.values<{paymentBlocks?: {blockId: string}[]}>(dataOf(await server.get(path)).view.reports);
  const payment = reports.find(({paymentBlocks}) => paymentBlocks)?.paymentBlocks?.[0].blockId;
  await owner.put(`workspaces/${project}/block`, {reason: 'Budget'});
  expect((await server.post(`${path}/acts`, {act: 'pay', to: petra, method: 'card', payment})).status).toBe(200);
  expect((await owner.get(`m/workspaces/${project}`)).body.active_state).toBe(true);
});

// One successful delivery is enough for the file to count as sent. Nobody joins here, so those who
// were removed keep their own failed entries.
test.each([
  {removed: [petra], told: ['Petra Novak: failed', 'Milo Hart: sent'], isSent: true},
  {removed: [petra, milo], told: ['Petra Novak: failed', 'Milo Hart: failed'], isSent: false},
])(
  'a file counts as sent: $isSent, when its scheduled email has the results $told',
  async ({removed, told, isSent}) => {
    const {owner} = demo;
    const message = {recipients_ids: [petra, milo], email: {subject: 'Here it is', html_body: ''}};
    const flow_id = smartFileId('Garden wedding');
    await owner.runTask('share_flow', {...message, flow_id, scheduled_at: '2100-01-01T10:00:00.000Z'});
    for (const person of removed) await remove(person);
    expect(await makeScheduledEmailDue()).toEqual(told);
    const {body} = await owner.get(`m/flow/${flow_id}`);
    // The scheduled mark is cleared in both cases; otherwise a file that reached nobody would
    // still look as if it were waiting.
    expect(body).toMatchObject({status: isSent ? 'sent' : 'draft', scheduled_to_be_sent: null});
  },
);
