/*
 * Checks projects over HTTP: the pipeline with its stages and pages, what guests and strangers may
 * see, messages and their delivery, new projects and notes. One server serves all tests, and each
 * starts from reset records with the owner signed in, so names, counts and dates in the
 * expectations refer to the seeded projects. Where a state can't be reached quickly through
 * requests, such as a due date that has passed, a test writes it straight into the records with
 * `server.set`. Other accounts play the guest, the colleague or the stranger, and the same request
 * is often compared between them.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {day, instant} from '../days';
import {newPayment} from '../records/payments';
import {stageId} from '../records/stages';
import {personId} from '../seed/contacts';
import {eventId, ids, projectId} from '../seed/ids';
import {idOf} from '../storage/ids';
import {Records} from '../storage/Records';
import {startForTests} from '../testing';

/**
 * `server` is only declared further down, which is fine because a type query isn't evaluated at
 * run time.
 */
type Signed = Awaited<ReturnType<typeof server.signIn>>;
type Project = {_id: string; event: {event_name: string; event_date: string | null}; members: {email: string}[]};

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Signed;
beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  await server.reset();
  owner = await server.signIn('owner');
});
afterAll(() => server.close());

/**
 * Reads the stages anew on each call, so a test can compare the counts before and after a change.
 */
const stagesOf = async () => {
  const {body} = await owner.get('workspaces/pipeline', {counts_only: true, user_id: owner.id});
  return body.user_pipeline_stages as {_id: string; name: string; counts: {active: number; inactive: number}}[];
};
/**
 * Gives undefined if no stage has the name, which is why callers use `?.`; a comparison with
 * expected counts then fails.
 */
const stageNamed = async (name: string) => (await stagesOf()).find(stage => stage.name === name);
/**
 * Builds the path from the project's name. `rest` has to start with a slash.
 */
const path = (name: string, rest = '') => `workspaces/${projectId(name)}${rest}`;

test("the pipeline counts active and archived projects separately, and doesn't count untracked ones", async () => {
  // Each stage becomes one text, active before archived, so "_INQUIRY_ 4+1" means four active
  // projects and one archived. Comparing the whole list checks the order of the stages as well.
  const counts = (await stagesOf()).map(({name, counts: {active, inactive}}) => `${name} ${active}+${inactive}`);
  expect(counts).toEqual([
    '_INQUIRY_ 4+1',
    '_FOLLOW_UP_ 0+0',
    '_MEETING_ 1+0',
    '_PROPOSAL_SENT_ 2+1',
    '_PROPOSAL_SIGNED_ 1+0',
    '_CONTRACT_SIGNED_ 1+0',
    '_RETAINER_PAID_ 2+1',
    '_PLANNING_ 51+0',
    'Album design 1+0',
    '_CLOSED_ 2+0',
  ]);
});

test('the pages of the pipeline list every active project once, in the requested order', async () => {
  // Collects pages until the server marks one as the last, which is the only way out of the loop.
  // With 65 projects and 25 per page, that takes three requests: 25, 25 and 15.
  const pageThrough = async (sorting: object) => {
    const seen: Project[] = [];
    for (let page = 1; ; page++) {
      const {body} = await owner.get('workspaces/pipeline', {page, perPage: 25, show_archive: false, ...sorting});
      seen.push(...body.data);
      if (body.last_page) return seen;
    }
  };
  const byName = (await pageThrough({sort_by: 'event_name'})).map(({event}) => event.event_name);
  // The active counts of the test above add up to the same number: 4 + 1 + 2 + 1 + 1 + 2 + 51 + 1
  // + 2 = 65.
  expect(byName).toHaveLength(65);
  // `sort` works in place, so it gets a copy. Otherwise the list would be compared with itself.
  expect(byName).toEqual([...byName].sort((a, b) => a.localeCompare(b)));

  // By date, the list has three parts: projects from today on with the nearest first, then those
  // without a date, then past ones with the latest first.
  const byDate = await pageThrough({sort_by: 'event_date', sort_desc: false});
  const dates = byDate.map(({event}) => event.event_date);
  const undated = dates.indexOf(null);
  // Two projects have no date, so the past ones start two places after the first null. With 3 past
  // ones, 65 - 2 - 3 = 60 lie ahead.
  const [ahead, behind] = [dates.slice(0, undated), dates.slice(undated + 2)];
  expect(dates.slice(undated, undated + 2)).toEqual([null, null]);
  // The dates are texts with year, month and day in that order, so sorting them as text also sorts
  // them by time.
  expect(ahead).toEqual([...ahead].sort());
  expect(behind).toEqual([...behind].sort().reverse());
  expect([ahead[0], behind.length]).toEqual([day(0), 3]); // the wedding of today first, the past ones last
  // Descending is the exact mirror of the whole list, undated and past projects included.
  // `reverse` changes `byDate` itself, so this has to stay its last use.
  expect(await pageThrough({sort_by: 'event_date', sort_desc: true})).toEqual(byDate.reverse());
});

test("a project whose client has signed is shown as booked in the calendar and in the client's contact, whatever its stage", async () => {
  // Asks for the calendar of one day, given as its distance from today.
  const plan = async (on: number) => (await owner.get(`users/${owner.id}/calendar_events`, {date: day(on)})).body;
  const named = (event_name: string) => expect.objectContaining({event_name});
  expect((await plan(62)).booked_events).toContainEqual(named('Okafor Anniversary Dinner'));
  expect((await plan(75)).lead_events).toContainEqual(named('Rosewood Gala'));

  // The contact is found by a search first, because its own page needs the `contact_id` from the
  // result.
  const {data} = (await owner.get(`user/${owner.id}/contacts`, {text: 'Chidi'})).body;
  const {workspaces} = (await owner.get(`contacts/${data[0].user.contact_id}`)).body;
  expect(workspaces).toContainEqual(
    expect.objectContaining({workspace_id: projectId('Okafor Anniversary Dinner'), is_booked: true}),
  );
});

test('moving a project to another stage or into the archive updates the counts', async () => {
  // The stage starts with one active project. Rosewood Gala joins it (2+0), is archived there
  // (1+1) and becomes active again (2+0).
  const meeting = await stageNamed('_MEETING_');
  await owner.put(path('Rosewood Gala', `/stages/${meeting?._id}`));
  expect((await stageNamed('_MEETING_'))?.counts).toEqual({active: 2, inactive: 0});

  const {body} = await owner.put(path('Rosewood Gala', '/block'), {notify_members: true, reason: 'Spam'});
  // Archiving keeps the stage, which is why the project then counts as inactive in the same one.
  expect(body).toMatchObject({active_state: false, workspace_pipeline_data: {current_stage: {stage_id: meeting?._id}}});
  expect((await stageNamed('_MEETING_'))?.counts).toEqual({active: 1, inactive: 1});
  expect(await server.outbox()).toMatchObject([{to: 'rosalind.achterberg@mail.example'}]);

  // The project is already in this stage, but putting it there again also takes it out of the
  // archive.
  await owner.put(path('Rosewood Gala', `/stages/${meeting?._id}`));
  expect((await stageNamed('_MEETING_'))?.counts).toEqual({active: 2, inactive: 0});
});

test("guests from another business can read a project and write messages, and strangers can't find it", async () => {
  const festival = path('Garden Festival');
  const {body} = await owner.get(`m/${festival}`);
  // The owner is a guest here, so the event is read-only and its lead source is withheld.
  expect(body.event).toMatchObject({event_name: 'Garden Festival', is_in_view_mode: true, lead_source: null});
  expect((await owner.put(`events/${body.event._id}`, {event_name: 'Mine'})).status).toBe(403);

  // The project is put into the first stage to show that a guest's message leaves it there. A
  // message from the business itself would move it on.
  const inquiry = stageId(ids.plannersOffice, '_INQUIRY_');
  await server.set('project', projectId('Garden Festival'), {stage_id: inquiry});
  const {body: sent} = await owner.post(`${festival}/message`, {subject: 'Hello', html_body: '<p>Hi</p>'});
  expect(sent.couple_card.stage_id).toBe(inquiry);
  // The feed starts with the newest item, so the first one is the message just sent.
  const [{_id}] = sent.couple_card.feed.feed_items;
  const {body: seen} = await owner.put(`${festival}/feed_items/seen`, {item_ids: [_id]});
  expect(seen).toMatchObject([{_id, seen_at: expect.any(String)}]);
  // The answer to marking an item as seen has the time, but the feed that the same guest loads
  // next doesn't.
  expect((await owner.get(`${festival}/feed`)).body.feed.feed_items[0]).not.toHaveProperty('seen_at');

  const stranger = await server.signIn('new');
  for (const name of ['Garden Festival', 'Hollis & June']) {
    // Strangers get 404 for a project, not 403, so the answer doesn't reveal that it exists.
    // Asking for the pipeline of a company that isn't theirs gives 403.
    expect((await stranger.get(`m/${path(name)}`)).status).toBe(404);
  }
  expect((await stranger.get('workspaces/pipeline', {ctxc: body.creator_company_id})).status).toBe(403);
});

test("a guest sees what was sent and what they have scheduled themselves, and the business's team sees everything", async () => {
  const project = projectId('Garden Festival');
  const planner = await server.signIn('birthday');
  // The member is moved into the planner's business before signing in, so the session starts with
  // that company. This makes them the colleague who has to see as much as the planner.
  await server.set('user', ids.member, {
    company_ids: [ids.plannersOffice],
    default_company_id: ids.plannersOffice,
  });
  const colleague = await server.signIn('member');
  // The lead's answers, the reason for archiving and the two event fields below are notes of the
  // business. The guest has to get them empty.
  const budget = {_id: idOf('budget'), data_key: 'budget', text: 'Your budget?', value: '9000'};
  await server.set('project', project, {new_lead_data: [budget], archived_reason: 'OutsideBudget'});
  const inquiry = {event_budget: '9000', how_client_hear_about: 'A friend'};
  await planner.put(`events/${eventId('Garden Festival')}`, inquiry);

  // Creates a file through the API and then overwrites stored fields directly, which allows states
  // such as "published in the past" without going through the steps that lead there.
  const flow = async (title: string, changes = {}) => {
    const {body} = await planner.post('flow/instance', {workspace_id: project});
    await server.set('smart_file', body._id, {title, ...changes});
    return body._id as string;
  };
  // The published version is empty, so a guest who gets any pages has been shown the draft.
  const seen = {pages: [], blocks: [], variables: [], questions: []};
  const published = {first_published_at: instant(-2), status: 'sent', scheduled_to_be_sent: instant(2)};
  const former_answers = [{question: 'Who pays?', answer: 'My aunt'}];
  // Three files cover the cases: one is published, one has never been, and one is deleted again,
  // which leaves an entry in the feed.
  const out = await flow('Stand', {...published, published_revision: seen, former_answers});
  const idea = await flow('Idea', {first_published_at: null});
  await planner.delete(`flow/${await flow('Mistake')}`);
  const {body: fee} = await planner.post(`workspaces/${project}/workspace_files`, {file_type: 'invoice'});
  // The new invoice hasn't been sent, so the owner's list holds just the one that was sent before.
  const [{_id: sentFee}] = (await owner.get(`m/workspaces/${project}`)).body.workspace_files;
  // Opens a new draft of the sent invoice and changes its title without sending it. The guest
  // still has to get version 1 with no title.
  await planner.post(`workspace_files/${sentFee}/draft`);
  await planner.put(`workspace_files/${sentFee}`, {header_title: 'Half of it'});
  await planner.post(`workspace_files/${fee._id}/payments`);
  const [payment] = (await planner.get(`workspace_files/${fee._id}`)).body.payments_container.payments;
  // Marking the payment as paid adds an entry to the feed that only the business may see.
  await planner.put(`workspace_files/${fee._id}/payments/${payment._id}`, {is_paid: true});

  // The date is far enough ahead that the messages stay scheduled. The planner's mustn't reach the
  // guest, whereas the guest's own has to be visible to both sides.
  const plan = {scheduled_at: '2100-01-01T10:00:00.000Z', html_body: 'Later'};
  const {body: planned} = await planner.post(`workspaces/${project}/message`, {...plan, subject: 'Another florist'});
  const [{_id: hidden}] = planned.couple_card.feed.feed_items;
  await planner.post(`workspaces/${project}/message`, {subject: 'Hello', html_body: 'Hello'});
  const {couple_card} = (await owner.post(`workspaces/${project}/message`, {...plan, subject: 'My prints'})).body;

  // Reduces a feed to short labels: the subject for messages, and the kind of action for entries
  // that have none.
  const told = ({feed}: {feed: {feed_items: {data: {subject?: string; action_type?: string}}[]}}) =>
    feed.feed_items.map(({data}) => data.subject ?? data.action_type);
  const whole = (await owner.get(`m/workspaces/${project}`)).body;
  // The feed reaches a guest in three ways: with the answer to a message, with the project and by
  // itself. All three have to leave out the same items.
  for (const response of [couple_card, whole, (await owner.get(`workspaces/${project}/feed`)).body]) {
    expect(told(response)).toEqual(['My prints', 'Hello']);
  }
  // `toMatchObject` also compares the length of an array, so this proves that the unpublished file
  // isn't in the list.
  expect(whole.flows).toMatchObject([{_id: out, pages: [], has_pending_changes: false, scheduled_to_be_sent: null}]);
  expect(whole.workspace_files).toMatchObject([{_id: sentFee, file_version: 1, header_title: null}]);
  expect((await owner.get(`workspace_files/${sentFee}`)).body).toMatchObject({file_version: 1, header_title: null});
  // Version 2 is the unsent draft, which the guest can't get by asking for its number either.
  expect((await owner.post(`/app/api/file/${sentFee}/tickets`, {version: 2})).status).toBe(404);
  for (const path of [`m/flow/${idea}`, `workspace_files/${fee._id}`]) expect((await owner.get(path)).status).toBe(404);
  // Marking a hidden message as seen gives an empty list and no error.
  expect((await owner.put(`workspaces/${project}/feed_items/seen`, {item_ids: [hidden]})).body).toEqual([]);
  expect((await owner.get(`/app/api/flow/${out}`)).body).not.toHaveProperty('formerAnswers');
  expect(whole).toMatchObject({new_lead_data: [], archived_reason: null});
  expect(whole.event).toMatchObject({event_budget: null, how_client_hear_about: null});
  expect((await owner.get(`flow/${out}/contract_fields`)).status).toBe(403);

  for (const member of [planner, colleague]) {
    const {body} = await member.get(`m/workspaces/${project}`);
    // Newest first, the business sees all five entries, including its own scheduled message and
    // the two actions that the guest doesn't get.
    expect(told(body)).toEqual(['My prints', 'Hello', 'Another florist', 'set_as_paid', 'flow_deleted']);
    // Two flows, because the deleted one is gone and the unpublished one counts here; two
    // invoices, the sent one and the new one.
    expect([body.flows.length, body.workspace_files.length]).toEqual([2, 2]);
    expect(body).toMatchObject({new_lead_data: [budget], archived_reason: 'OutsideBudget', event: inquiry});
    expect((await member.get(`/app/api/flow/${out}`)).body.formerAnswers).toEqual(former_answers);
    expect((await member.get(`flow/${out}/contract_fields`)).status).toBe(200);
  }
});

test('a guest who opens a file just as a bank transfer arrives also gets the published version', async () => {
  const planner = await server.signIn('birthday');
  const {body: file} = await planner.post('flow/instance', {workspace_id: projectId('Garden Festival')});
  // The transfer is stored as pending with a charge date in the past. The only request after that
  // is the guest's, so the payment has to turn into a paid one while the file is being read.
  const value = newPayment({amount: 100, due_date: null, is_pending: true, charge_date: instant(-9)});
  const variables = [{variable_id: 'v', type: 'payment_variable', value}];
  const published_revision = {pages: [], blocks: [], variables, questions: []};
  // The payment is in the draft and in the published version alike. The guest gets the latter, so
  // the update has to reach that copy and not only the draft.
  await server.set('smart_file', file._id, {first_published_at: instant(-9), variables, published_revision});
  const {body} = await owner.get(`m/flow/${file._id}`);
  expect(body).toMatchObject({pages: [], has_pending_changes: false, variables: [{value: {is_paid: true}}]});
});

test('a new project gets its client, and accepts every date format that the app sends', async () => {
  // The date becomes 2030-03-05, and "TBD" becomes null. Further down, an empty text clears the
  // date, while "soon" is refused with 400.
  const given = {event_name: 'Moss Opening', event_date: 'Tue, Mar 5, 2030', event_end_date: 'TBD'};
  const client = {full_name: 'Ada Moss', email: 'ada@moss.example', notes: null, company: 'Moss'};
  const {body: project} = await owner.post('workspace/vendor_inquiries', {...given, ...client});
  expect(project.event).toMatchObject({event_date: '2030-03-05', event_end_date: null});
  expect(project.members.map(({email}: {email: string}) => email)).toEqual(['owner@demo.example', 'ada@moss.example']);

  // The name isn't sent here and has to stay as it was.
  const {body: event} = await owner.put(`events/${project.event._id}`, {event_date: '', event_type: 'Portrait'});
  expect(event).toMatchObject({event_name: 'Moss Opening', event_date: null, event_type: 'Portrait'});
  expect((await owner.put(`events/${project.event._id}`, {event_date: 'soon'})).status).toBe(400);

  // The person with whom a project is created isn't listed as a collaborator, even if the request
  // calls them a vendor.
  const florist = {event_name: 'Alder Wedding', _id: personId('Wren Alder'), system_user_type: 'vendor'};
  expect((await owner.post('workspace/vendor_inquiries', florist)).body.collaborator_ids).toEqual([]);

  // The business doesn't know this person, so their id is refused. The search afterwards shows
  // that no project without a client was left behind.
  const stranger = {event_name: 'Half made', _id: ids.new};
  expect((await owner.post('workspace/vendor_inquiries', stranger)).status).toBe(404);
  expect((await owner.get('search/couple_cards/half')).body).toEqual([]);
});

test('a guest sees the people of a project with the business that runs it, even if they have another one, too', async () => {
  // `ctxc` makes the project belong to the owner's second company, so the owner has to appear with
  // that one in the list of members.
  const job = {ctxc: ids.paper, event_name: 'Menus', email: 'ada@moss.example'};
  const {body: project} = await owner.post('workspace/vendor_inquiries', job);
  const guest = await server.signIn('birthday');
  const planner = {ctxc: ids.paper, email: guest.user.email, system_user_type: 'vendor'};
  await owner.post(`workspaces/${project._id}/members`, planner);
  const {members} = (await guest.get(`m/workspaces/${project._id}`)).body;
  const companies = members.map(({company}: {company: {_id: string} | null}) => company?._id);
  // The members come in the order in which they joined: the owner, the client, who has no company,
  // and the planner.
  expect(companies).toEqual([ids.paper, undefined, ids.plannersOffice]);
});

test('a message is sent to all other members, and moves the project out of the inquiry stage', async () => {
  const message = {subject: 'Your day', html_body: '<p>Shall we <b>meet</b>?</p>'};
  const {body} = await owner.post(path('Nadia & Owen', '/message'), message);
  expect(body.send_results).toMatchObject([{success: true}]);
  // The plain text is the message without its tags. The height is 2 for a b element inside a p
  // element.
  expect(body.couple_card.feed.feed_items[0]).toMatchObject({
    type: 'workspace_email',
    data: {plain_text: 'Shall we meet?', html_body_tree_height: 2},
  });
  expect(body.couple_card.workspace_pipeline_data.current_stage.stage_id).toBe((await stageNamed('_FOLLOW_UP_'))?._id);
  // There is one mail, to the client; the sender gets none.
  expect(await server.outbox()).toMatchObject([{to: 'nadia.petrov@mail.example', subject: 'Your day'}]);

  const member = await server.signIn('member'); // a member of the company, but not of the project
  expect((await member.post(path('Nadia & Owen', '/message'), message)).status).toBe(404);
});

test('a message is sent to nobody if the email service refuses one of the addresses', async () => {
  // This address accepts the message, but its delivery fails. That shows up as one failed result
  // and doesn't stop the other two.
  await owner.post(path('Petra & Milo', '/members'), {email: 'undelivered@demo.example'});
  const lost = await owner.post(path('Petra & Milo', '/message'), {subject: 'Hi', html_body: 'Hi'});
  expect(lost.body.send_results.map(({success}: {success: boolean}) => success)).toEqual([true, true, false]);

  // This address is refused by the service itself, and then the whole message fails, also for the
  // recipients who got the previous one.
  await owner.post(path('Petra & Milo', '/members'), {email: 'dead@demo.example'});
  // Counted after the first message, so that an equal count shows that the refused one added
  // nothing.
  const before = (await server.outbox()).length;
  const refused = await owner.post(path('Petra & Milo', '/message'), {subject: 'Hi', html_body: 'Hi'});
  expect([refused.status, refused.body.error_type]).toEqual([500, 'Postmark::InactiveRecipientError']);
  expect(await server.outbox()).toHaveLength(before);
});

test('the feed, which the app loads after each message, loads no files of the project', async () => {
  // The spy sits on the prototype and so also sees the calls of the server's own `Records`, whose
  // first argument names the kind that is read.
  const read = vi.spyOn(Records.prototype, 'all');
  const {feed} = (await owner.get(path('Petra & Milo', '/feed'))).body;
  const kinds = read.mock.calls.map(([{name}]) => name);
  // Restored before the expectations, so that a failing one doesn't leave the spy to later tests.
  read.mockRestore();
  // Without this, an empty feed would pass the check below without having proved anything.
  expect(feed.feed_items.length).toBeGreaterThan(0);
  expect(kinds).not.toContain('smart_file');
});

test('a member can delete a scheduled message until it is sent', async () => {
  // An immediate message to this address would be refused as a whole. A scheduled one is accepted,
  // and the address only fails on delivery.
  await owner.post(path('Petra & Milo', '/members'), {email: 'dead@demo.example'});
  const write = async () => {
    const later = {subject: 'Later', html_body: 'Later', scheduled_at: '2100-01-01T10:00:00.000Z'};
    const {body} = await owner.post(path('Petra & Milo', '/message'), later);
    return body.couple_card.feed.feed_items[0];
  };
  const first = await write();
  expect(await server.outbox()).toEqual([]);
  await owner.delete(path('Petra & Milo', `/feed/${first._id}`));

  const second = await write();
  // Moves the sending time into the past instead of waiting. Loading the feed in the next step is
  // what sends the message.
  await server.set('feed_item', second._id, {scheduled_for: instant(-1)});
  const {body} = await owner.get(path('Petra & Milo', '/feed'));
  expect(body.feed.feed_items.map(({_id}: {_id: string}) => _id)).not.toContain(first._id);
  // Two mails, both from the second message. The first was deleted before it was due and must not
  // be sent.
  expect(await server.outbox()).toHaveLength(2);
  const {email_tracking} = body.feed.feed_items.find(({_id}: {_id: string}) => _id === second._id);
  expect(email_tracking.map(({status}: {status: string}) => status)).toEqual(['sent', 'sent', 'failed']);
  // Once sent, a message can't be deleted any more: the answer is 409, although one recipient
  // failed.
  expect((await owner.delete(path('Petra & Milo', `/feed/${second._id}`))).status).toBe(409);
});

test("a member can add and change notes about a project, and can't open it after deleting it", async () => {
  const {body} = await owner.get(`m/${path('Rosewood Gala')}`);
  const notes = `events/${body.event._id}/company_notes`;
  // A note is created empty and gets its text in a second request, which needs the id from this
  // answer.
  const [note] = (await owner.post(notes, {notes: ''})).body.private_notes;
  expect((await owner.put(notes, {note_id: note._id, notes: 'Bring the ladder'})).body.private_notes).toMatchObject([
    {text: 'Bring the ladder'},
  ]);
  await owner.delete(path('Rosewood Gala'));
  // The owner of a deleted project gets 410, unlike the 404 that strangers get for a project that
  // exists.
  expect((await owner.get(`m/${path('Rosewood Gala')}`)).status).toBe(410);
});
