/*
 * Tests classic files through the requests that the app makes, from totals and versions to
 * payments, refunds, signatures and expiry. The tests share one server, but its data is reset and
 * the owner signs in again before each of them, so a test may change seeded files without
 * affecting the next. Seeded records are found by their titles, from which the helpers derive the
 * ids. Sending and refunding run as tasks, so their failures show in the task's state or error
 * message and not in an HTTP status.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {instant} from '../days';
import {stageId} from '../records/stages';
import {classicFileId} from '../seed/classicFiles';
import {ids} from '../seed/ids';
import {projectId} from '../seed/projects';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  await server.reset();
  owner = await server.signIn('owner');
});
afterAll(() => server.close());

/**
 * Reads the file anew on each call, so a test can use it before and after a change to compare the
 * two states.
 */
const fileNamed = async (title: string) => (await owner.get(`workspace_files/${classicFileId(title)}`)).body;

test('an invoice subtracts the discount first, then adds both taxes to the taxable items', async () => {
  const {vendor_proposal: sheet} = await fileNamed('Wedding invoice');
  // 4080 + 2560 in packages, and separate items of 480 + 600 (taxable) and 450 (not taxable)
  expect(sheet).toMatchObject({sub_total: 8170, discount_absolute: 817});
  expect(sheet.primary_tax_total).toBe(590.58); // 8.5 % of 7720 less 10 %
  // Both taxes apply to the same base: 7720 less 10 % is 6948, of which 8.5 % is 590.58, and 86.85
  // is 1.25 %. The second tax isn't charged on top of the first, and the total is 8030.43.
  expect(sheet.total_price).toBe(8170 - 817 + 590.58 + 86.85);
});

test('a file with a new draft still has the version that clients got', async () => {
  const file = await fileNamed('Dinner proposal');
  // The outer fields describe the draft, version 2, while `active_content` and the path
  // `versions/1` show what clients have. The outer `sent_on` is filled although a draft has no
  // date of its own, so it has to come from the sent version.
  expect(file).toMatchObject({file_version: 2, active_file_version: 1, status_cd: 5, sent_on: expect.any(String)});
  expect(file.file_version_container).toMatchObject({draft_editable: true, active_content: {status_cd: 10}});
  const {body} = await owner.get(`workspace_files/${file._id}/versions/1`);
  expect(body).toMatchObject({file_version: 1, status_type: 'agreement_signed'});
});

test('sending a draft sets its date, adds it to the feed and moves the project out of the inquiry stage', async () => {
  const project = (await owner.get(`m/workspaces/${projectId('Lindqvist Engagement Session')}`)).body;
  const file_id = classicFileId('Engagement proposal');
  const email = {subject: 'Our offer', html_body: '<p>Here it is</p>'};
  const message = {file_id, recipients_ids: [project.members[1]._id], email, is_resend: false};
  // the app sends the time of a classic file in milliseconds
  await owner.runTask('send_file', {...message, scheduled_send_date: Date.parse('2100-01-01T10:00:00Z')});
  // A message that is planned for 2100 only waits, so no version is active yet. The same message
  // without a date is sent at once by the next task, which makes version 1 active.
  expect(await fileNamed('Engagement proposal')).toMatchObject({status_cd: 5, active_file_version: null});
  await owner.runTask('send_file', message);
  expect(await fileNamed('Engagement proposal')).toMatchObject({status_cd: 6, active_file_version: 1});
  const {feed} = (await owner.get(`workspaces/${project._id}/feed`)).body;
  expect(feed.feed_items[0]).toMatchObject({
    type: 'workspace_file_email',
    data: {workspace_files: [{_id: file_id, file_type: 'proposal'}]},
  });
  const {stage_id} = (await owner.get(`m/workspaces/${project._id}`)).body;
  expect(stage_id).toBe(stageId(ids.studio, '_FOLLOW_UP_'));
});

test('a scheduled email sends the version of the file that it was written for', async () => {
  const title = 'Dinner proposal';
  const {_id: file_id} = await fileNamed(title);
  // Discarding the draft makes version 1 the last one again, so that is the version the message
  // below is written for.
  await owner.delete(`workspace_files/${file_id}/draft`);
  const project = (await owner.get(`m/workspaces/${projectId('Okafor Anniversary Dinner')}`)).body;
  const email = {subject: 'Again', html_body: '<p>Here it is again</p>'};
  const later = {
    file_id,
    recipients_ids: [project.members[1]._id],
    email,
    scheduled_send_date: Date.parse('2100-01-01'),
  };
  await owner.runTask('send_file', later);
  // Version 2 comes into being while the message waits. If sending took the last version instead
  // of the planned one, the file would end with 2 as its active version and no draft.
  await owner.post(`workspace_files/${file_id}/draft`);

  const feed = async () => (await owner.get(`workspaces/${project._id}/feed`)).body.feed.feed_items;
  const [message] = await feed();
  // Moving the time into the past replaces the wait. The feed is then read only for its effect: it
  // gives the server the occasion to send what is due, and the result is ignored.
  await server.set('feed_item', message._id, {scheduled_for: instant(-1)});
  await feed();
  expect(await server.outbox()).toHaveLength(1);
  expect(await fileNamed(title)).toMatchObject({file_version: 2, status_cd: 5, active_file_version: 1});
});

test("a member can't refund more than was paid, or a payment that is still open", async () => {
  const {payments_container, _id} = await fileNamed('Wedding proposal');
  const [paid, open] = payments_container.payments;
  // With `expected_to_be_charged: false` the payment stays paid and just records the refund. Other
  // tests pass true to open the payment again.
  const refund = (payment_id: string, amount_to_refund: number) =>
    owner.runTask('refund_payment', {
      workspace_file_id: _id,
      payment_id,
      amount_to_refund,
      expected_to_be_charged: false,
    });

  expect((await refund(paid._id, 1000)).pending_task_state).toBe('finished');
  // The first refund leaves less than 1000 of the payment, so the same request fails the second
  // time. The refund data below still says 1000, which shows that the failed task added nothing.
  expect((await refund(paid._id, 1000)).pending_task_state).toBe('aborted');
  expect((await refund(open._id, 10)).pending_task_error_message).toBe('Only a paid payment can be refunded.');
  const path = `companies/${owner.user.company._id}/refund_payment_data`;
  const {body} = await owner.get(path, {file_id: _id, payment_id: paid._id});
  expect(body).toEqual({refund_data: {is_refunded: true, is_pending: false, refunded_amount: 1000}});
});

// `file_type` is there only for the name of the test. An invoice stays done and booked after a
// correction, whereas a proposal goes back to being sent, even though its last payment has been
// made.
test.each([
  {title: 'Retainer invoice', file_type: 'invoice', status_type: 'payment_done', isBooked: true},
  {title: 'Wedding proposal', file_type: 'proposal', status_type: 'proposal_sent', isBooked: false},
])('a paid $file_type that is corrected and sent again is $status_type', async ({title, status_type, isBooked}) => {
  const {_id, bill_to, payments_container} = await fileNamed(title);
  const byHand = {is_paid: true, charge_date: '2030-01-05', charge_description: 'check'};
  await owner.put(`workspace_files/${_id}/payments/${payments_container.payments.at(-1)._id}`, byHand);
  await owner.post(`workspace_files/${_id}/draft`);
  const email = {subject: 'Corrected', html_body: '<p>Here it is</p>'};
  const message = {file_id: _id, recipients_ids: [bill_to._id], email};
  // The first round sends the draft and the second sends the same file as a reminder of it. Both
  // have to leave version 2 with the same status, so sending again mustn't create a version or
  // reset anything.
  for (const is_resend of [false, true]) {
    expect((await owner.runTask('send_file', {...message, is_resend})).pending_task_state).toBe('finished');
    expect(await fileNamed(title)).toMatchObject({file_version: 2, status_type, is_booked_version: isBooked});
  }
});

test('a file that is copied from another one has its own items and its own image', async () => {
  const source = await fileNamed('Wedding invoice');
  const {body: copy} = await owner.post(`workspaces/${source.couple_card_id}/workspace_files`, {
    file_type: 'invoice',
    base_file_id: source._id,
  });
  // Gathers the ids of the packages, the services inside them, the separate services and the
  // image, which are the parts that a copy needs for itself.
  const idsIn = ({vendor_proposal: {vendor_packages, package_services}, workspace_file_image}: typeof source) =>
    [
      ...vendor_packages.flatMap((held: typeof source) => [held, ...held.base_services]),
      ...package_services,
      workspace_file_image,
    ].map(({_id}) => _id);
  // A set drops duplicates, so it reaches twice the length only if the source and the copy have no
  // id in common and neither repeats one.
  expect(new Set([...idsIn(source), ...idsIn(copy)]).size).toBe(2 * idsIn(source).length);
  expect(copy.vendor_proposal.total_price).toBe(source.vendor_proposal.total_price);

  // Images are changed by their own id, without naming a file. If the copy shared the image of its
  // source, this request would move the picture in both files.
  await owner.put(`images/${copy.workspace_file_image._id}`, {position_x: 20});
  expect((await fileNamed('Wedding invoice')).workspace_file_image).toEqual(source.workspace_file_image);
  expect((await owner.get(`workspace_files/${copy._id}`)).body.workspace_file_image.position_x).toBe(20);
});

test('a contract loses the names of its project and client when it is copied to another project or saved as a template', async () => {
  const source = await fileNamed('Wedding contract');
  // Creates a contract in the given project and returns its printed text without tags. Removing
  // the tags joins neighbouring blocks, which is why a sentence can follow a full stop without a
  // space, and entities such as the one for the ampersand remain.
  const wordsFor = async (project: string, origin: object) => {
    const path = `workspaces/${project}/workspace_files`;
    const {_id} = (await owner.post(path, {file_type: 'agreement', ...origin})).body;
    return (await owner.get(`/app/api/file/${_id}`)).body.html.replace(/<[^>]*>/g, '');
  };
  const copy = {base_file_id: source._id};
  expect(await wordsFor(source.couple_card_id, copy)).toBe(
    'We will photograph Hollis &amp; June at .Hollis Grant agrees to make all payments by their due dates.',
  );
  // In another project the names of the couple and the client become empty, but the words around
  // them stay, hence the double space after "photograph". In the source's own project, above, the
  // names are kept.
  expect(await wordsFor(projectId('Rosewood Gala'), copy)).toBe(
    'We will photograph  at . agrees to make all payments by their due dates.',
  );

  const path = `companies/${ids.studio}/templates/agreement`;
  // `workspace_id` carries the id of the file here, not that of a project. The new template is
  // expected at the end of the list.
  const {agreements} = (await owner.post(path, {workspace_id: source._id, title: 'Ours'})).body;
  expect(agreements.at(-1)).toMatchObject({file_title: 'Ours', html: expect.not.stringContaining('Hollis')});
});

test("guests of a project can read another business's file, but can't send it", async () => {
  expect(await fileNamed('Festival fee')).toMatchObject({owner: {full_name: 'Bea Winter'}});
  // Being able to read the file isn't enough to send it: the task fails because the file belongs
  // to another company. A user with no part in the project gets a 404 below, as if the file didn't
  // exist.
  const task = await owner.runTask('send_file', {file_id: classicFileId('Festival fee'), recipients_ids: [owner.id]});
  expect(task.pending_task_error_message).toBe('This file belongs to another business.');
  const stranger = await server.signIn('new');
  expect((await stranger.get(`workspace_files/${classicFileId('Wedding invoice')}`)).status).toBe(404);
});

const paths = (title: string) => `workspace_files/${classicFileId(title)}`;

test('changing the items, packages, discount and tax of a draft updates its totals', async () => {
  const file = paths('Engagement proposal');
  const {body: before} = await owner.post(`${file}/proposal/services?name=&price=0`);
  const item = before.vendor_proposal.package_services.at(-1);
  expect(item).toMatchObject({name: '', price: 0, order: 2});

  // The numbers arrive as text, as from a form. The quantity and unit price give 2.5 × 100 = 250,
  // which together with the 450 of the other items makes the subtotal of 700 below.
  await owner.put(`${file}/proposal/services/${item._id}`, {
    name: 'Prints',
    quantity: '2.5',
    price_per_unit: '100',
    price: 250,
    taxable: true,
  });
  await owner.put(`${file}/proposal`, {discount: '50', discount_type: 'absolute'});
  // Asks what the tax would be without saving it. Only the new item is taxable, and it bears its
  // share of the discount: 250 × 650 / 700 is 232.14, of which 10 % is 23.21. The total after
  // saving is then 700 - 50 + 23.21 = 673.21.
  expect((await owner.get(`${file}/proposal/tax`, {tax: 10, tax_type: 'relative', tax_or_svc: 'tax'})).body).toEqual({
    result: 23.21,
  });
  const {body: taxed} = await owner.put(`${file}/proposal`, {tax: 10, tax_type: 'relative'});
  expect(taxed.vendor_proposal).toMatchObject({sub_total: 700, discount_absolute: 50, total_price: 673.21});

  const [saved] = (await owner.get(`companies/${owner.user.company._id}`)).body.vendor_packages;
  const {body: packed} = await owner.post(`${file}/proposal/packages/${saved._id}`);
  const [copy] = packed.vendor_proposal.vendor_packages;
  // `base_price` already covers the whole quantity. Two packages of 1000 are sent as 2000 and have
  // to add 2000 to the subtotal, not 4000.
  const {body: doubled} = await owner.put(`${file}/proposal/packages/${copy._id}`, {
    quantity: 2,
    base_price: saved.total_price * 2,
  });
  expect(doubled.vendor_proposal.sub_total).toBe(700 + saved.total_price * 2);
  const inner = `${file}/proposal/packages/${copy._id}/services/${copy.base_services[0]._id}`;
  const {body: pictured} = await owner.put(`${inner}/image`, {image: {_id: 'x', cloudinary_public_id: 'juniper/lake'}});
  expect(pictured.vendor_proposal.vendor_packages[0].base_services[0].package_service_image.cloudinary_public_id).toBe(
    'juniper/lake',
  );
  expect((await owner.delete(inner)).body.vendor_proposal.vendor_packages[0].base_services).toHaveLength(1);
  // Without the package the whole proposal has to equal the one from before it was added, so
  // nothing of the package may linger in the totals. This path says `package` and has no
  // `proposal`, unlike the one for adding.
  expect((await owner.delete(`${file}/package/${copy._id}`)).body.vendor_proposal).toEqual(taxed.vendor_proposal);
  // Null removes the discount but not the tax, which now applies to the full 250: 700 + 25 = 725.
  const {body: emptied} = await owner.put(`${file}/proposal`, {discount: null, discount_type: 'absolute'});
  expect(emptied.vendor_proposal).toMatchObject({discount: null, total_price: 725});
});

// Values that make no sense give 400, an unknown item 404 and another company's file 403. The 409
// rows fail because of the state of the file: the retainer invoice was sent and has no draft to
// edit, and the engagement proposal has a single version, which dropDraft won't remove. The
// invoice refuses a signature before it looks at the signer. `as const` keeps the methods as
// literal types, so that they can pick a function below.
test.each([
  ['PUT', 'Engagement proposal', 'proposal', {tax: 'much'}, 400],
  ['PUT', 'Engagement proposal', 'proposal', {discount: -5}, 400],
  ['PUT', 'Engagement proposal', 'proposal', {tax_type: 'other'}, 400],
  ['PUT', 'Engagement proposal', 'proposal/services/nothing', {price: 5}, 404],
  ['PUT', 'Engagement proposal', 'auto_expiration', {auto_expiration: {period: 'never'}}, 400],
  ['PUT', 'Engagement proposal', 'accepted_payment_method', {accepted_payment_method: 'shells'}, 400],
  ['PUT', 'Our contract', 'proposal', {tax: 5}, 400],
  ['POST', 'Wedding invoice', 'agreement/signature', {signee_id: 'anybody'}, 400],
  ['PUT', 'Retainer invoice', 'proposal', {tax: 5}, 409],
  ['POST', 'Retainer invoice', 'payments', {}, 409],
  ['DELETE', 'Engagement proposal', 'draft', {}, 409],
  ['PUT', 'Festival fee', 'block', {}, 403],
] as const)('the server refuses the request %s %s/%s with the body %o', async (method, title, path, body, status) => {
  const send = {PUT: owner.put, POST: owner.post, DELETE: owner.delete}[method];
  expect((await send(`${paths(title)}/${path}`, body)).status).toBe(status);
});

test('a member plans payments, marks one as paid, refunds it and opens it again', async () => {
  const file = paths('Engagement proposal');
  const project = (await owner.get(`m/workspaces/${projectId('Lindqvist Engagement Session')}`)).body;
  await owner.put(`events/${project.event._id}`, {event_date: '2040-03-31'});
  // Sets the amount and due date of one payment and returns that payment as the response shows it,
  // found by id and not by position.
  const planned = async (payment: string, amount: number, date_calc_info: object) => {
    const {body} = await owner.put(`${file}/payments/${payment}`, {
      amount_calc_info: {value: String(amount)},
      date_calc_info,
    });
    return body.payments_container.payments.find(({_id}: {_id: string}) => _id === payment);
  };
  const [first, second] = (await fileNamed('Engagement proposal')).payments_container.payments;
  const monthBefore = {
    calc_type: 'relative',
    calc_operator_type: 'before',
    date_unit_type: 'month',
    related_value_type: 'event_date',
    value: '1',
  };
  // One month before 31 March would be 31 February, so the date falls back to the last day of that
  // month, the 29th in the leap year 2040.
  expect(await planned(first._id, 100, monthBefore)).toMatchObject({
    grand_total: 100,
    due_date: '2040-02-29',
    date_calc_info: monthBefore,
  });
  // Amounts are rounded to cents, so 199.995 becomes 200.
  expect(await planned(second._id, 199.995, {calc_type: 'absolute', value: '2030-05-01'})).toMatchObject({
    amount: 200,
    due_date: '2030-05-01',
  });
  // A relative due date follows the event: moved to 31 May, it gives 30 April, again the last day
  // of a shorter month.
  await owner.put(`events/${project.event._id}`, {event_date: '2040-05-31'});
  const {body: added} = await owner.post(`${file}/payments`);
  expect(added.payments_container.payments[0].due_date).toBe('2040-04-30');
  // A new payment takes what the plan doesn't cover yet: 450 - 100 - 200 = 150. `payment_index`
  // counts from 1, so the third payment has 3.
  expect(added.payments_container.payments[2]).toMatchObject({amount: 150, payment_index: 3});

  // The body mixes in fields that contradict the request, such as `grandTotal: 1` and `isPaid:
  // false`. They must have no effect: the payment keeps its 100 and becomes paid.
  const paid = {
    id: first._id,
    grandTotal: 1,
    isPaid: false,
    charge_date: '2030-01-05',
    charge_description: 'cash',
    is_paid: true,
  };
  const {body: marked} = await owner.put(`${file}/payments/${first._id}`, paid);
  expect(marked.payments_container.payments[0]).toMatchObject({
    is_paid: true,
    is_manual: true,
    grand_total: 100,
    charge_description: 'cash',
  });
  expect((await owner.put(`${file}/payments/${first._id}`, paid)).status).toBe(409);
  expect((await owner.delete(`${file}/payments/${first._id}`)).status).toBe(409);

  expect(
    (await owner.put(`${file}/payments/${first._id}/refund`, {refunded_amount: 40})).body.payments_container.payments[0]
      .refund_data.refunded_amount,
  ).toBe(40);
  // After a refund of 40 from 100 only 60 is left, so 61 is refused.
  expect((await owner.put(`${file}/payments/${first._id}/refund`, {refunded_amount: 61})).status).toBe(400);
  const undo = {
    workspace_file_id: classicFileId('Engagement proposal'),
    payment_id: first._id,
    amount_to_refund: 60,
    expected_to_be_charged: true,
  };
  // The feed is read before the second refund, while the partial one is still its newest entry.
  // That entry names the client as its user, although the member made the refund.
  const {feed} = (await owner.get(`workspaces/${project._id}/feed`)).body;
  const client = {full_name: (await fileNamed('Engagement proposal')).bill_to.full_name};
  expect(feed.feed_items[0].data).toMatchObject({
    action_type: 'partial_refund',
    user: client,
    payment: {amount: 40, tip_paid: 0},
  });
  // Returning the remaining 60 and expecting a new charge makes the payment open again. Only then
  // can it be deleted, which was refused with 409 while it was paid.
  await owner.runTask('refund_payment', undo);
  const [again] = (await fileNamed('Engagement proposal')).payments_container.payments;
  expect(again).toMatchObject({is_paid: false, charge_date: null, payment_status: 'UNPAID'});
  expect((await owner.delete(`${file}/payments/${first._id}`)).body.payments_container.payments).toHaveLength(2);
});

test('a payment that is made while the member edits a new version counts in both versions', async () => {
  const file = paths('Retainer invoice');
  const {body: draft} = await owner.post(`${file}/draft`);
  expect(draft).toMatchObject({file_version: 2, active_file_version: 1, status_cd: 5});
  // The draft has a payment plan with an id of its own, but the payments in it keep their ids.
  // This is how one payment can be marked as paid in both versions.
  expect(draft.payments_container._id).not.toBe(draft.file_version_container.active_content.payments_container._id);
  const [payment] = draft.payments_container.payments;
  await owner.put(`${file}/payments/${payment._id}`, {
    is_paid: true,
    charge_date: '2030-01-05',
    charge_description: 'check',
  });
  // The discarding is allowed although a payment was made, because version 1 holds that payment
  // too and shows it as paid afterwards.
  const {body: dropped} = await owner.delete(`${file}/draft`);
  expect(dropped).toMatchObject({
    file_version: 1,
    status_type: 'payment_done',
    payments_container: {payments: [{is_paid: true}]},
  });
});

test('a paid payment keeps the amount that the client was asked for, and returns to a draft from which it was deleted', async () => {
  const file = paths('Dinner proposal'); // two payments of 1200, and a draft of a second version
  const plan = async (path = file) => (await owner.get(path)).body.payments_container.payments;
  const [first, second] = await plan();
  const amount_calc_info = {value: '1500'};
  // These two changes affect only the draft: the first payment rises to 1500 there, while
  // `asked_amount` keeps the 1200 of the version that clients have, and the second one disappears.
  await owner.put(`${file}/payments/${first._id}`, {amount_calc_info, date_calc_info: first.date_calc_info});
  await owner.delete(`${file}/payments/${second._id}`);
  expect(await plan()).toMatchObject([{amount: 1500, asked_amount: 1200}]);

  const byHand = {is_paid: true, charge_date: '2030-01-05', charge_description: 'check'};
  // The second payment is paid first, although the draft no longer has it. It has to return to the
  // draft in its old place, and the first one has to fall back from 1500 to the 1200 that the
  // client was asked for.
  for (const {_id} of [second, first]) await owner.put(`${file}/payments/${_id}`, byHand);
  const isPaid = {amount: 1200, grand_total: 1200, is_paid: true};
  const paid = [
    {...isPaid, _id: first._id, payment_index: 1},
    {...isPaid, _id: second._id, payment_index: 2},
  ];
  expect(await plan()).toMatchObject(paid);
  expect(await plan(`${file}/versions/1`)).toMatchObject(paid);
});

test("a draft can't be discarded while it is the only version with a payment that was made", async () => {
  const file = paths('Retainer invoice');
  await owner.post(`${file}/draft`);
  // Skips the payment that version 1 already has. The added one exists only in the draft, so once
  // it is paid, discarding the draft would lose it.
  const [, added] = (await owner.post(`${file}/payments`)).body.payments_container.payments;
  await owner.put(`${file}/payments/${added._id}`, {amount_calc_info: {value: 100}});
  const paid = {is_paid: true, charge_date: '2030-01-05', charge_description: 'check'};
  await owner.put(`${file}/payments/${added._id}`, paid);
  const {status, body} = await owner.delete(`${file}/draft`);
  expect([status, body.error_message]).toEqual([409, 'A payment has been made on this version. Undo it first.']);

  // Refunding the full 100 and expecting a new charge opens the payment again, after which nothing
  // stands in the way of discarding the draft.
  const undo = {payment_id: added._id, amount_to_refund: 100, expected_to_be_charged: true};
  await owner.runTask('refund_payment', {workspace_file_id: classicFileId('Retainer invoice'), ...undo});
  expect((await owner.delete(`${file}/draft`)).body.file_version).toBe(1);
});

test('a new version of a proposal stays sent until another payment is made', async () => {
  const file = paths('Wedding proposal');
  const {_id: file_id, bill_to, payments_container} = await fileNamed('Wedding proposal');
  const [paid, open] = payments_container.payments;
  await owner.post(`${file}/draft`);
  const email = {subject: 'Our offer', html_body: '<p>Here it is</p>'};
  await owner.runTask('send_file', {file_id, recipients_ids: [bill_to._id], email, is_resend: false});
  const status = async () => (await fileNamed('Wedding proposal')).status_type;
  expect(await status()).toBe('proposal_sent');

  // A reminder and a partial refund both touch the payments but don't move the file on. If the
  // status were worked out again from the payment made before version 2, the proposal would
  // wrongly count as paid.
  expect((await owner.post(`${file}/payments/${open._id}/reminders`)).status).toBe(200);
  const refund = {payment_id: paid._id, amount_to_refund: 10, expected_to_be_charged: false};
  await owner.runTask('refund_payment', {workspace_file_id: file_id, ...refund});
  expect(await status()).toBe('proposal_sent');
  const byHand = {is_paid: true, charge_date: '2030-01-05', charge_description: 'check'};
  await owner.put(`${file}/payments/${open._id}`, byHand);
  expect(await status()).toBe('payment_done');
});

test('a member can remind a client of a payment only once a day', async () => {
  const {payments_container} = await fileNamed('Retainer invoice');
  const path = `${paths('Retainer invoice')}/payments/${payments_container.payments[0]._id}/reminders`;
  expect((await owner.post(path)).body.payments_container.payments[0].allow_send_reminder).toBe(false);
  // The second request on the same day is refused, and the outbox below confirms that only one
  // mail went out.
  expect((await owner.post(path)).status).toBe(409);
  expect((await server.outbox()).map(({subject}) => subject)).toEqual(['Payment reminder: Retainer invoice']);
});

test('a file expires and is reopened, and changes to its image, settings and signers are saved', async () => {
  const file = paths('Elopement proposal');
  await owner.put(`${file}/auto_expiration`, {auto_expiration: {period: 'four_weeks'}});
  expect((await fileNamed('Elopement proposal')).is_canceled).toBe(true); // sent five weeks ago
  await owner.put(`${paths('Wedding proposal')}/auto_expiration`, {auto_expiration: {period: 'one_week'}});
  expect((await fileNamed('Wedding proposal')).is_canceled).toBe(false); // signed and paid by its client
  // Unblocking also clears the expiry, because its date has passed and would close the file again
  // at once.
  expect((await owner.put(`${file}/unblock`)).body).toMatchObject({is_canceled: false, auto_expiration: null});
  expect((await owner.put(`${file}/block`)).body.is_canceled).toBe(true);
  const {members} = (await owner.get(`m/workspaces/${(await owner.get(file)).body.couple_card_id}`)).body;
  const recipients_ids = members.map(({_id}: {_id: string}) => _id);
  // Sending opens a blocked file again, without a separate request to unblock it. The path
  // consists of the collection and the id, so the part after the slash is the file's id.
  await owner.runTask('send_file', {file_id: file.split('/')[1], recipients_ids, email: {subject: 'Again'}});
  expect((await owner.get(file)).body.is_canceled).toBe(false);

  const {body} = await owner.put(`${file}/image`, {
    cloudinary_public_id: 'juniper/beach',
    position_x: 1,
    _type: 'WorkspaceFileImage',
  });
  const image = body.workspace_file_image;
  // The image received an id when it was saved to the file. Changing it by that id has to show in
  // the file as well, which the next check reads back.
  expect((await owner.put(`images/${image._id}`, {...image, position_x: 20})).body).toMatchObject([
    {_id: image._id, position_x: 20},
  ]);
  expect((await fileNamed('Elopement proposal')).workspace_file_image.position_x).toBe(20);

  await owner.put(file, {file_title: 'For two'});
  await owner.put(`${file}/accepted_payment_method`, {accepted_payment_method: null});
  await owner.put(`${file}/update_auto_payment`, {status: 'pending_approval'});
  // The owner joins the one signer that the proposal already has, which makes two.
  const {body: signed} = await owner.post(`${file}/agreement/signature`, {signee_id: owner.id});
  expect(signed.agreement.contract_signatures).toHaveLength(2);
  expect(signed).toMatchObject({
    file_title: 'For two',
    accepted_payment_method: null,
    payments_container: {auto_payment: {status: 'pending_approval'}},
  });
});
