/*
 * Tests proposals and invoices over HTTP, against one in-memory server that all tests share.
 * Before each test the data is reset and the owner signs in again, so no test builds on the
 * changes of another. Files are looked up by title, and sending and refunding run as pending tasks
 * that are polled to their end.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {classicFileId} from '../seed/classicFiles';
import {projectId} from '../seed/projects';
import {startForTests} from '../testing';

let service: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof service.signIn>>;
beforeAll(async () => {
  service = await startForTests();
});
beforeEach(async () => {
  await service.reset();
  owner = await service.signIn('owner');
});
afterAll(() => service.close());

/**
 * Fetches the file anew on each call, so a call after a task shows what the task has changed.
 */
const fileNamed = async (title: string) => (await owner.get(`workspace_files/${classicFileId(title)}`)).body;

test('an invoice adds up: the discount first, then both taxes on what is taxable', async () => {
  const {vendor_proposal: sheet} = await fileNamed('Wedding invoice');
  // 4080 + 2560 in packages; 480 + 600 taxable and 450 untaxed beside them
  expect(sheet).toMatchObject({sub_total: 8170, discount_absolute: 817});
  expect(sheet.primary_tax_total).toBe(590.58); // 8.5 % of 7720 less 10 %
  // The second tax is 1.25 % of the same 6948, which makes 86.85. Neither tax is charged on the
  // other, and the total is 8030.43.
  expect(sheet.total_price).toBe(8170 - 817 + 590.58 + 86.85);
});

test('a file that is open for changes still shows clients what they got', async () => {
  const file = await fileNamed('Dinner proposal');
  expect(file).toMatchObject({file_version: 2, active_file_version: 1, status_cd: 5, sent_on: null});
  expect(file.file_version_container).toMatchObject({draft_editable: true, active_content: {status_cd: 10}});
  // Version 2 is the open draft; version 1 stays readable under its own number, still signed.
  const {body} = await owner.get(`workspace_files/${file._id}/versions/1`);
  expect(body).toMatchObject({file_version: 1, status_type: 'agreement_signed'});
});

test('sending a draft gives it a date and a place in the feed', async () => {
  const project = (await owner.get(`m/workspaces/${projectId('Lindqvist Engagement Session')}`)).body;
  const file_id = classicFileId('Engagement proposal');
  const email = {subject: 'Our offer', html_body: '<p>Here it is</p>'};
  // `runTask` returns once the task is no longer running, so the file and the feed can be read
  // right after it.
  await owner.runTask('send_file', {file_id, recipients_ids: [project.members[1]._id], email, is_resend: false});
  expect(await fileNamed('Engagement proposal')).toMatchObject({status_cd: 6, active_file_version: 1});
  const {feed} = (await owner.get(`workspaces/${project._id}/feed`)).body;
  expect(feed.feed_items[0]).toMatchObject({
    type: 'workspace_file_email',
    data: {workspace_files: [{_id: file_id, file_type: 'proposal'}]},
  });
});

test('money goes back once, and never more than was paid', async () => {
  const {payments_container, _id} = await fileNamed('Wedding proposal');
  const [paid, open] = payments_container.payments;
  const refund = (payment_id: string, amount_to_refund: number) =>
    owner.runTask('refund_payment', {
      workspace_file_id: _id,
      payment_id,
      amount_to_refund,
      expected_to_be_charged: false,
    });

  // A failed task doesn't make `runTask` throw, so refusals show only in the state and message of
  // the task.
  expect((await refund(paid._id, 1000)).pending_task_state).toBe('finished');
  expect((await refund(paid._id, 1000)).pending_task_state).toBe('aborted');
  expect((await refund(open._id, 10)).pending_task_error_message).toBe('Only a paid payment can be refunded.');
  const path = `companies/${owner.user.company._id}/refund_payment_data`;
  // Still 1000 and not 2000, so the aborted second attempt has added nothing.
  const {body} = await owner.get(path, {file_id: _id, payment_id: paid._id});
  expect(body).toEqual({refund_data: {is_refunded: true, is_pending: false, refunded_amount: 1000}});
});

test("another business's file can be read by those who take part, and not be sent", async () => {
  expect(await fileNamed('Festival fee')).toMatchObject({owner: {full_name: 'Bea Winter'}});
  const task = await owner.runTask('send_file', {file_id: classicFileId('Festival fee'), recipients_ids: [owner.id]});
  expect(task.pending_task_error_message).toBe('This file belongs to another business.');
  const stranger = await service.signIn('new');
  // The stranger gets 404, as if there were no such file, while a participant may read one that
  // belongs to somebody else.
  expect((await stranger.get(`workspace_files/${classicFileId('Wedding invoice')}`)).status).toBe(404);
});
