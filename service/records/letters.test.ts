/*
 * Drives the demo service through letters that wait for their time while people leave the project,
 * and checks whom these reach in the end. Both tests schedule a letter far ahead, change the
 * members, and only then have letItGo bring its time forward.
 */
import {expect, test} from 'vitest';
import {demoEditor} from '../page/testing';
import {personId} from '../seed/contacts';
import {projectId} from '../seed/ids';
import {smartFileId} from '../seed/smartFiles';

const demo = demoEditor();
const project = projectId('Petra & Milo');
const [petra, milo] = ['Petra Novak', 'Milo Hart'].map(personId);

type Item = {_id: string; scheduled_for?: string; email_tracking?: {recipient_name: string; status: string}[]};

const feed = async (): Promise<Item[]> => (await demo.owner.get(`workspaces/${project}/feed`)).body.feed.feed_items;

/** Lets the time of the waiting letter come; answers whom it has reached. */
async function letItGo() {
  // Takes the first letter that still waits, so a test may leave only one of them waiting.
  const waiting = (await feed()).find(({scheduled_for}) => scheduled_for);
  // A moment long past makes the letter due. No call asks for the sending: the next reading of the
  // feed has to show it done.
  await demo.service.set('feed_item', waiting?._id ?? '', {scheduled_for: '2020-01-01T10:00:00.000Z'});
  // Looked up by id, since a letter that has gone out no longer has a scheduled_for to be found
  // by.
  const letter = (await feed()).find(({_id}) => _id === waiting?._id);
  return letter?.email_tracking?.map(({recipient_name, status}) => `${recipient_name}: ${status}`);
}

const remove = (person: string) => demo.owner.delete(`workspaces/${project}/members/${person}`);

test('a letter for later leaves out who was removed from the project since, unless they are back', async () => {
  const {owner, service} = demo;
  const later = {subject: 'Later', html_body: 'Later', scheduled_at: '2100-01-01T10:00:00.000Z'};
  await owner.post(`workspaces/${project}/message`, later);
  for (const person of [petra, milo]) await remove(person);
  await owner.post(`workspaces/${project}/members`, {_id: milo});
  expect(await letItGo()).toEqual(['Petra Novak: failed', 'Milo Hart: sent']);
  // The list must match in length too, so this also shows that nothing went to Petra.
  expect(await service.outbox()).toMatchObject([{to: 'milo.hart@mail.example'}]);
});

test.each([
  {removed: [petra], told: ['Petra Novak: failed', 'Milo Hart: sent'], isSent: true},
  {removed: [petra, milo], told: ['Petra Novak: failed', 'Milo Hart: failed'], isSent: false},
])('a file counts as sent: $isSent, when its letter has $told', async ({removed, told, isSent}) => {
  const {owner} = demo;
  const letter = {recipients_ids: [petra, milo], email: {subject: 'Here it is', html_body: ''}};
  const flow_id = smartFileId('Garden wedding');
  await owner.runTask('share_flow', {...letter, flow_id, scheduled_at: '2100-01-01T10:00:00.000Z'});
  for (const person of removed) await remove(person);
  expect(await letItGo()).toEqual(told);
  const {body} = await owner.get(`m/flow/${flow_id}`);
  // One recipient who is reached is enough for “sent”; with none the file is expected to be a
  // draft still. The plan to send it is over in both cases.
  expect(body).toMatchObject({status: isSent ? 'sent' : 'draft', scheduled_to_be_sent: null});
});
