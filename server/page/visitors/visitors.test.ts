/*
 * Runs one test server for all tests and checks what happens when visitors send forms or book
 * sessions on the public pages. Visitor requests go through `server` without signing in, and the
 * results are read back through `owner`, a signed-in client. A page's view supplies the question
 * ids or the free times, a post to the page's `/inquiries` path creates records, and a search or
 * the calendar then finds them. The server is reset before each test, so a test can't count on
 * records that an earlier one made.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {day, instant} from '../../days';
import {stageId} from '../../records/stages';
import {classicFileId} from '../../seed/classicFiles';
import {personId} from '../../seed/contacts';
import {demoEmail} from '../../seed/demoSignIn';
import {eventId, ids, projectId} from '../../seed/ids';
import {idOf} from '../../storage/ids';
import {startForTests} from '../../testing';
import {meetingAt} from '../clientActions/book';
import type {VisitorPage} from '../protocol';
import {dataOf, editorOf} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  // The reset comes first, so that the sign-in below belongs to the fresh data.
  await server.reset();
  owner = await server.signIn();
});
afterAll(() => server.close());

/**
 * The id comes from the title alone, without asking the server, so a title has to match the seeded
 * form letter by letter.
 */
const form = (title: string) => `/flow/${idOf(`lead form ${title}`)}`;
const ada = {full_name: 'Ada Moss', email: 'ada@mail.example'};

const given = async (path: string): Promise<VisitorPage> => dataOf(await server.get(path));

/**
 * Searches the events, then loads the project of the one result. The length check makes this a
 * test for duplicates too: it fails if a second project matches the term, so tests that create
 * several projects must give them different names.
 */
async function projectNamed(term: string) {
  const {body} = await owner.post('search/events', {term, with_metadata: true});
  expect(body.results).toHaveLength(1);
  return (await owner.get(`m/workspaces/${body.results[0].properties.workspace.id}`)).body;
}

test('a lead form that a visitor sends becomes a project with an inquiry, and starts the automation', async () => {
  const path = form('Family sessions');
  // The first block of this form has to be a question, because its variable id is the key under
  // which the answer is sent.
  const [question] = (await given(path)).view.blocks;
  const answers = {[question.connected_variable_id ?? '']: 'Three generations'};
  expect((await server.post(`${path}/inquiries`, {...ada, answers})).status).toBe(200);

  const project = await projectNamed('Ada Moss');
  expect(project.members.map(({email}: {email: string}) => email)).toContain(ada.email);
  const {body: inquiry} = await owner.get(`fetch_inquiry_by_workspace/${project._id}`);
  // The form's own answers come after the entries about the visitor, so the answer is the last
  // one.
  expect(inquiry.questions.at(-1)).toEqual({question: question.content?.question, answer: 'Three generations'});
  const {body: tasks} = await owner.get(`tasks/workspaces/${project._id}`, {filter_by: 'approvals'});
  expect(tasks).toMatchObject([{source: 'workflow', type: 'email', workflow_name: 'Thank every new lead'}]);
  // The email is a workflow step that waits for approval, so the owner approves it before the
  // outbox is read.
  await owner.put(`workspaces/${project._id}/workflow_step/${tasks[0]._id}`, {approval_status: 'approved'});
  expect(await server.outbox()).toContainEqual(
    expect.objectContaining({to: ada.email, subject: 'Thank you for reaching out'}),
  );
  const {body: told} = await owner.get('m/notifications', {page: '0', limit: '1'});
  expect(told.mobile_notifications[0]).toMatchObject({
    type: 'public_flow_submitted',
    mobile_data: {full_name: 'Ada Moss', workspace_id: project._id},
  });
});

test('half an emoji in the name of a visitor is replaced before it is stored', async () => {
  const path = `/widget/juniper-lane/cf_id/${idOf('contact form Weddings')}`;
  expect((await server.post(`${path}/inquiries`, {...ada, full_name: 'Ada \ud83d', answers: {}})).status).toBe(200);
  expect((await projectNamed('Ada')).event.event_name).toContain('Ada \ufffd');
});

test('an inquiry shows the questions that the visitor has read, even if the form has changed since', async () => {
  const path = form('Family sessions');
  const flow = idOf('lead form Family sessions');
  // This is read before the form is edited, so `content` keeps the old wording, like a page that a
  // visitor opened earlier.
  const [{block_id: blockId, connected_variable_id: id = '', content}] = (await given(path)).view.blocks;
  const file = editorOf(owner, flow);
  await file.send('edit_text', {blockId, field: 'question', value: 'Who must not be in the pictures?'});
  await file.send('publish_flow');
  const questions = {[id]: content?.question, gone: 'Where?'};
  const answers = {[id]: 'Three generations', gone: 'At home'};
  // Each call needs its own name, because `projectNamed` accepts only one match, while the email
  // address stays the same. The slice drops the two entries that come before the form's own
  // answers.
  const askedOf = async (full_name: string, sent: object) => {
    expect((await server.post(`${path}/inquiries`, {...ada, full_name, answers, ...sent})).status).toBe(200);
    const {_id} = await projectNamed(full_name);
    return (await owner.get(`fetch_inquiry_by_workspace/${_id}`)).body.questions.slice(2);
  };
  // The published form has no question with the id `gone`, but its answer is kept because the
  // visitor's page sent the question along with it.
  expect(await askedOf('Ada Moss', {questions})).toEqual([
    {question: content?.question, answer: 'Three generations'},
    {question: 'Where?', answer: 'At home'},
  ]);
  // Without sent questions, the answer is paired with the wording that is published now. The
  // answer to `gone` is dropped, as nothing tells what was asked.
  const now = {question: 'Who must not be in the pictures?', answer: 'Three generations'};
  expect(await askedOf('Bo Reed', {})).toEqual([now]); // an older page, which doesn't send its questions
  const made = Array.from({length: 99}, (_, index) => [`made up ${index}`, 'Is it paid?']);
  // This question has 1,200 characters (6 × 200). The expected result shows that a text of this
  // length isn't taken over: the published wording is stored instead. Of the 99 made-up pairs,
  // only a part may be kept, so that the whole list stays under 60.
  const long = {[id]: 'Long? '.repeat(200)};
  const all = {questions: {...long, ...Object.fromEntries(made)}, answers: {...answers, ...Object.fromEntries(made)}};
  const kept = await askedOf('Cy Voss', all); // made up, and not sent by a page
  expect(kept[0]).toEqual(now);
  expect(kept.length).toBeLessThan(60);
});

// 20,001 letters are one more than the longest answer that the test below sends with success. The
// last row has a short answer, so only its name of 101 letters can cause the refusal. `names` is
// the label that the error message must quote, which tells the visitor what to shorten.
test.each([
  {path: form('Family sessions'), letters: 20_001, names: 'Who will be in the pictures?'},
  {
    path: `/widget/juniper-lane/cf_id/${idOf('contact form Weddings')}`,
    letters: 20_001,
    names: 'What date do you have in mind?',
  },
  {path: form('Family sessions'), full_name: 'A'.repeat(101), letters: 3, names: 'Your name'},
])(
  'a form with a text that is too long is refused, and nothing is saved: $names',
  async ({path, names, letters, ...own}) => {
    const [question] = (await given(path)).view.blocks;
    // `visitor` is spread last, so a row's own `full_name` replaces Ada's. Both attempts carry the
    // same `sending` value.
    const send = (answer: string, visitor: object = {}) =>
      server.post(`${path}/inquiries`, {
        ...{...ada, sending: 'one', ...visitor},
        answers: {[question.connected_variable_id ?? '']: answer},
      });
    const refused = await send('a'.repeat(letters), own);
    expect(refused).toMatchObject({status: 413, body: {error_message: expect.stringContaining(`under “${names}”`)}});
    const whole = 'a'.repeat(20_000);
    // This has the same `sending` value as the refused attempt. It must still be saved, so a
    // refusal may not count as a form that was already received.
    expect((await send(whole)).status).toBe(200);
    const project = await projectNamed('Ada Moss');
    const {body: inquiry} = await owner.get(`fetch_inquiry_by_workspace/${project._id}`);
    // Comparing first and checking only the boolean keeps a failed test from printing 20,000
    // letters.
    expect(inquiry.questions[2].answer === whole).toBe(true);
  },
);

test.each(['Summer minis', 'Workshops'])(`visitors can't open the form "%s"`, async title => {
  // Without `manual`, fetch would follow the redirect, and the test would see neither the status
  // 302 nor the Location header.
  const response = await fetch(server.url + form(title), {redirect: 'manual'});
  expect([response.status, response.headers.get('Location')]).toEqual([302, '/public/404']);
  // A redirect of the page alone isn't enough: a post straight to its path has to fail as well.
  expect((await server.post(`${form(title)}/inquiries`, ada)).status).toBe(404);
});

test('a person that the business knows keeps their name, and an invalid email address is refused', async () => {
  const path = `/widget/juniper-lane/cf_id/${idOf('contact form Weddings')}`;
  const send = (visitor: object) => server.post(`${path}/inquiries`, {...visitor, answers: {}});
  expect((await send({full_name: 'Mallory', email: 'client@demo.example'})).status).toBe(200);
  // The project is found by the name that was typed, but its member is recognized by the email
  // address and keeps the stored name. So a visitor can't rename a known person by typing another
  // name.
  expect((await projectNamed('Mallory')).members.at(-1)).toMatchObject({full_name: 'Priya Nair'});
  expect((await send({...ada, email: 'ada'})).status).toBe(400);
});

test('a session can be booked only once, and appears in the calendar', async () => {
  const path = `/schedule/${idOf('session Intro call')}`;
  // The free times are lists grouped in an object. This takes the first time of the first list.
  const [[time]] = Object.values((await given(path)).view.freeTimes);
  // `time` is fixed outside the function, so the second call asks for the very same time and gets
  // a conflict, 409.
  const book = () => server.post(`${path}/inquiries`, {...ada, time});
  expect((await book()).status).toBe(200);
  expect((await book()).status).toBe(409);
  // 86,400,000 milliseconds are one day, so the range from `time` to `next` includes the booked
  // session.
  const next = new Date(Date.parse(time) + 86_400_000).toISOString();
  const {body} = await owner.get(`users/${ids.owner}/calendar_items`, {from_date: time, to_date: next});
  expect(body.calendar_items).toContainEqual(expect.objectContaining({title: 'Intro call with Ada Moss'}));
  const {mobile_notifications} = (await owner.get('m/notifications', {page: '0', limit: '1'})).body;
  expect(mobile_notifications[0].mobile_data).toMatchObject({title: 'Intro call', client_name: 'Ada Moss'});
});

const introCall = idOf('session Intro call');

/**
 * Books the first time that is free now and returns its calendar item. The page is read again on
 * each call, so a second booking gets a later choice instead of a conflict. The item is found by
 * its start, and items without a client are skipped, since something else may start at the same
 * time.
 */
async function bookIntroCall(visitor: object) {
  const path = `/schedule/${introCall}`;
  const [[time]] = Object.values((await given(path)).view.freeTimes);
  expect((await server.post(`${path}/inquiries`, {...visitor, time})).status).toBe(200);
  const {calendar_items} = (await owner.get(`users/${ids.owner}/calendar_items`)).body;
  return calendar_items.find((item: {date_time_start: string; client_id: string | null}) => {
    return item.client_id && item.date_time_start === time;
  });
}

const itemPath = ({_id}: {_id: string}) => `users/${ids.owner}/calendar_items/${_id}`;

test('a visitor who books several sessions has one project for them, and is told about changes', async () => {
  // The elements are awaited from left to right, so the first booking is complete before the
  // second one looks for a free time.
  const [first, second] = [await bookIntroCall(ada), await bookIntroCall(ada)];
  expect([first.event_name, second.workspace_id]).toEqual(['Ada Moss', first.workspace_id]);
  // The second booking joins the project without adding another pair of entries to the inquiry.
  expect((await owner.get(`fetch_inquiry_by_workspace/${first.workspace_id}`)).body.questions).toHaveLength(2);
  const [date_time_start, date_time_end] = ['2100-05-01T10:00:00.000Z', '2100-05-01T10:30:00.000Z'];
  await owner.put(itemPath(first), {date_time_start, date_time_end, notify: true});
  await owner.delete(itemPath(second), {notify: true});
  // An array in toMatchObject must also match in length, so this proves that the two changes sent
  // one email each and that the bookings themselves sent none.
  expect(await server.outbox()).toMatchObject([
    {to: ada.email, subject: 'Rescheduled: Intro call with Ada Moss'},
    {to: ada.email, subject: 'Canceled: Intro call with Ada Moss'},
  ]);
});

// The visitor always types the name Ada, so the project "Ada" stands for a new one. A booking
// joins an existing project only if the person is a client of exactly one that is neither archived
// nor finished. With none, several, or a role other than client, a new project is made.
test.each([
  {who: 'a client of one project', email: 'ruth.grant@mail.example', project: 'Hollis & June'},
  {who: 'a client of an archived project', email: 'ruth.grant@mail.example', project: 'Ada', isArchived: true},
  {who: 'a client of a finished project', email: 'ruth.grant@mail.example', project: 'Ada', finished: 'Hollis & June'},
  {
    who: 'a client who comes back',
    email: 'ruth.grant@mail.example',
    project: 'Hollis & June',
    finished: 'Petra & Milo',
  },
  {who: 'a client of several projects', email: 'petra.novak@mail.example', project: 'Ada'},
  {who: 'another business that helps in projects', email: 'wren.alder@mail.example', project: 'Ada'},
  {who: 'a member of another business', email: demoEmail('new'), project: 'Ada'},
  {who: 'a colleague', email: demoEmail('member'), project: 'Ada'},
])('a session that is booked by $who belongs to $project', async ({email, project, isArchived, finished}) => {
  // In the row of the client who comes back, this adds Ruth to Petra & Milo and closes that
  // project. Hollis & June is then her only open one, so the booking must choose it.
  if (finished) {
    await owner.post(`workspaces/${projectId(finished)}/members`, {email});
    await owner.put(`workspaces/${projectId(finished)}/stages/${stageId(ids.studio, '_CLOSED_')}`);
  }
  if (isArchived) await server.set('project', projectId('Hollis & June'), {active_state: false});
  const meeting = await bookIntroCall({full_name: 'Ada', email});
  expect(meeting.event_name).toBe(project);
  // A second booking lands in the same project, even if the first one had to create it. It must
  // not create one each time.
  expect((await bookIntroCall({full_name: 'Ada', email})).workspace_id).toBe(meeting.workspace_id);
  const {members} = (await owner.get(`m/workspaces/${meeting.workspace_id}`)).body;
  const known = members.find((member: {email: string}) => member.email === email);
  // The title has the member's name as stored in the project, which differs from the typed "Ada"
  // for people who are already known.
  expect(meeting.title).toBe(`Intro call with ${known?.full_name}`);
});

test('the client and the hosts hear about changes to a session, and so do the clients of a connected project', async () => {
  // The owner is one of the hosts too, but also makes the changes below. That is why the owner's
  // address is missing from the expected lists.
  const held = {user_id: ids.member, schedule_behaviour_type: 'single', shared_member_ids: [ids.owner, ids.admin]};
  await server.set('booking_session', introCall, held);
  const ruth = 'ruth.grant@mail.example';
  const holders = [demoEmail('member'), demoEmail('admin')];
  const booked = await bookIntroCall({full_name: 'Ruth', email: ruth});
  // Remembers the length of the outbox before the change and returns only the recipients added by
  // it, in the order of sending.
  const toldOf = async (change: () => Promise<unknown>) => {
    const before = (await server.outbox()).length;
    await change();
    return (await server.outbox()).slice(before).map(({to}) => to);
  };
  const connect = (name: string) => owner.put(itemPath(booked), {workspace_id: projectId(name), notify: true});
  expect(await toldOf(() => connect('Hollis & June'))).toEqual([ruth, ...holders]);
  const couple = ['petra.novak@mail.example', 'milo.hart@mail.example'];
  // Ruth isn't a client of this project, but she booked the session, so she is still told, along
  // with the hosts and the couple.
  expect(await toldOf(() => connect('Petra & Milo'))).toEqual([ruth, ...holders, ...couple]);
  // This marks Ruth as removed from the project that the session is now connected to, so the
  // cancellation no longer goes to her.
  await server.set('project', projectId('Petra & Milo'), {deleted_member_ids: [booked.client_id]});
  expect(await toldOf(() => owner.delete(itemPath(booked), {notify: true}))).toEqual([...holders, ...couple]);
});

// Ruth Grant leaves in every row, and `left` names those who leave with her. If June goes too,
// only Hollis is told; if nobody else goes, both are. In the last row both are still there, but a
// new member has Ruth's name under another address, and that member alone is told.
test.each([
  {who: 'the other parent', left: ['June Abara'], told: ['hollis.grant@mail.example']},
  {who: 'all other clients', left: [], told: ['hollis.grant@mail.example', 'june.abara@mail.example']},
  {who: 'a new client with the same name', left: [], namesake: true, told: ['ruth@mail.example']},
])('if the client who has booked a session has left, changes are sent to $who', async ({left, namesake, told}) => {
  const booked = await bookIntroCall({full_name: 'Ruth', email: 'ruth.grant@mail.example'});
  const path = `workspaces/${projectId('Hollis & June')}/members`;
  for (const name of ['Ruth Grant', ...left]) await owner.delete(`${path}/${personId(name)}`);
  if (namesake) await owner.post(path, {full_name: 'Ruth Grant', email: 'ruth@mail.example'});
  await owner.put(itemPath(booked), {date_time_start: instant(20), date_time_end: instant(20), notify: true});
  expect((await server.outbox()).map(({to}) => to)).toEqual(told);
});

test("a colleague's session adds the colleague to the project, and everyone is told once", async () => {
  await server.set('booking_session', introCall, {user_id: ids.member});
  const {workspace_id} = await bookIntroCall(ada);
  const {members} = (await owner.get(`m/workspaces/${workspace_id}`)).body;
  // The owner and the colleague come before the client in the list of members.
  expect(members.map(({_id}: {_id: string}) => _id).slice(0, 2)).toEqual([ids.owner, ids.member]);
  // Signs in as the given person and keeps only the types of the notifications about this project,
  // so that others can't disturb the comparison.
  const toldTo = async (name: 'owner' | 'member') => {
    const {mobile_notifications} = (await (await server.signIn(name)).get('m/notifications')).body;
    return mobile_notifications
      .filter(({mobile_data}: {mobile_data: {workspace_id?: string}}) => mobile_data.workspace_id === workspace_id)
      .map(({type}: {type: string}) => type);
  };
  // Whole lists are compared, so a second notification to either person would fail the test.
  expect([await toldTo('owner'), await toldTo('member')]).toEqual([['new_inquiry'], ['session_scheduled']]);
});

test('after a project is deleted, future meetings that clients know about stay in the calendar', async () => {
  // `workspace_id` is taken out here, because the meetings planned below need it too. `booked`
  // keeps the other fields, including the `_id` that `itemPath` reads.
  const {workspace_id, ...booked} = await bookIntroCall(ada);
  const tomorrow = {date_time_start: instant(1, '20:00'), date_time_end: instant(1, '21:00'), workspace_id};
  // `details` is spread last, so the past meeting can replace the dates of tomorrow.
  const plan = async (details: object) =>
    (await owner.post(`users/${ids.owner}/calendar_item`, {title: 'Tasting', ...tomorrow, ...details})).body;
  // The three meetings differ in one respect each: `told` is ahead and was announced, `own` is
  // ahead but was never announced, and `past` was announced but is over. Only the first one has to
  // survive.
  const told = await plan({notify: true});
  const own = await plan({});
  const past = await plan({notify: true, date_time_start: instant(-1), date_time_end: instant(-1)});
  // The new title leaves out the client's name, so the "(Ada Moss)" expected below can only come
  // from the deletion.
  await server.set('meeting', booked._id, {title: 'Intro call'});
  await owner.delete(`workspaces/${workspace_id}`);
  const left = await Promise.all([booked, told, own, past].map(async item => (await owner.get(itemPath(item))).status));
  expect(left).toEqual([200, 200, 404, 404]);
  expect((await owner.get(itemPath(booked))).body).toMatchObject({
    title: 'Intro call (Ada Moss)',
    workspace_id: null,
    event_id: null,
  });
  expect((await owner.get(itemPath(told))).body.title).toBe('Tasting (Ada Moss)');
  // A meeting that has lost its project can still be connected to another one.
  expect((await owner.put(itemPath(booked), {workspace_id: projectId('Petra & Milo')})).status).toBe(200);
});

test.each([{isFinished: false}, {isFinished: true}])(
  "a meeting of a deleted project moves to the client's only other project; finished: $isFinished",
  async ({isFinished}) => {
    // This booking joins Hollis & June, Ruth's one project. The lead form then creates a second
    // project, to which the meeting is moved. When that one is deleted, Hollis & June is the only
    // project left for it.
    const booked = await bookIntroCall({full_name: 'Ruth', email: 'ruth.grant@mail.example'});
    const path = `/flow/${idOf('lead form Family sessions')}/inquiries`;
    await server.post(path, {full_name: 'Ruth', email: 'ruth.grant@mail.example', answers: {}});
    const project = await projectNamed('Ruth');
    await owner.put(itemPath(booked), {workspace_id: project._id});
    const closed = `workspaces/${projectId('Hollis & June')}/stages/${stageId(ids.studio, '_CLOSED_')}`;
    // A finished project doesn't attract new bookings, but it does take back a meeting whose
    // project is deleted.
    if (isFinished) await owner.put(closed);
    await owner.delete(`workspaces/${project._id}`);
    expect((await owner.get(itemPath(booked))).body).toMatchObject({event_name: 'Hollis & June'});
  },
);

/**
 * The start times to look for on the day under test. A row that expects all of them expects a day
 * without a free time.
 */
const HOURS = ['09:00', '11:00', '14:00', '16:00'];

// A time is blocked if the call would overlap the project. The end is exclusive: 2 PM to 4 PM
// leaves 16:00 free, but an end at 16:30 takes it. A start alone blocks the call it falls into, so
// 11:15 takes 11:00. An end before the start means the next morning, so 5 PM on day 3 to 9:15
// takes 09:00 on day 4. Equal times, no readable start, or an event from day 3 to day 5 block
// nothing. An unknown time zone is read as local time.
test.each([
  {hours: ['2 PM', '4 PM'], taken: ['14:00']},
  {hours: ['14:00', '16:30'], taken: ['14:00', '16:00']},
  {hours: ['11:15 am', ''], taken: ['11:00']},
  {hours: ['', ''], taken: []},
  {hours: ['to be decided', '10:00 pm'], taken: []},
  {hours: ['9:00 am', 'late'], taken: ['09:00']},
  {hours: ['12:00 pm', '2:30 pm'], event_timezone: 'EDT', taken: ['09:00', '11:00']},
  {hours: ['9:00 am', '5:00 pm'], event_timezone: 'Nowhere', taken: HOURS},
  {hours: ['5:00 pm', '9:15 am'], on: 3, taken: ['09:00']},
  {hours: ['5:00 pm', '9:15 am'], on: 3, until: 4, taken: ['09:00']},
  {hours: ['9:00 am', '5:00 pm'], on: 3, until: 5, taken: []},
  {hours: ['9:00 am', '9:00 am'], taken: []},
  {hours: ['9:00 am', '5:00 pm'], name: 'Nadia & Owen', taken: []},
  {hours: ['9:00 am', '5:00 pm'], stage_id: stageId(ids.studio, '_INQUIRY_'), taken: HOURS}, // a client has signed
  // A client has signed a classic file.
  {hours: ['9:00 am', '5:00 pm'], name: 'Okafor Anniversary Dinner', taken: HOURS},
  {hours: ['9:00 am', '5:00 pm'], name: 'Okafor Anniversary Dinner', file: {is_canceled: true}, taken: []},
  {hours: ['9:00 am', '5:00 pm'], active_state: false, taken: []},
  {hours: ['9:00 am', '5:00 pm'], member_ids: [ids.owner], taken: []},
])('a project from $hours.0 to $hours.1 blocks $taken', async ({hours, taken, on = 4, until, ...details}) => {
  // The rows are in local time, so the zone is pinned. In the EDT row, 12:00 pm to 2:30 pm in the
  // east is 9:00 to 11:30 here, which takes 09:00 and 11:00.
  vi.stubEnv('TZ', 'America/Los_Angeles');
  // What remains in `project` after this, such as `stage_id`, `active_state` or `member_ids`, is
  // written to the project record as it is.
  const {event_timezone = null, name = 'Hollis & June', file, ...project} = details;
  await server.set('booking_session', introCall, {user_id: ids.member});
  if (file) await server.set('classic_file', classicFileId('Dinner proposal'), file);
  // The session's host is a member by default. The row with only the owner in `member_ids`
  // replaces that, and the project no longer blocks the host's time.
  await server.set('project', projectId(name), {
    member_ids: [ids.member],
    ...project,
    event: {
      _id: eventId(name),
      event_name: name,
      event_date: day(on),
      event_end_date: until === undefined ? null : day(until),
      event_time_start: hours[0],
      event_time_end: hours[1],
      event_timezone,
    },
  });
  const [free] = Object.values((await given(`/schedule/${introCall}`)).view.freeTimes);
  // If day 4 has no free time at all, none of its hours is in the list, and so all four count as
  // missing.
  const missing = HOURS.filter(hour => !free.includes(instant(4, hour)));
  // The zone is restored before the assertion, so a mismatch can't leave it set for the next
  // tests.
  vi.unstubAllEnvs();
  expect(missing).toEqual(taken);
});

test('an afternoon session is stored on its local day, even if it is already the next day in UTC', () => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  const session = {user_id: ids.owner, session_duration: {unit_count: 30, unit_type: 'minutes'}};
  // Midnight in UTC on February 1 is 16:00 on January 31 in Los Angeles, and 30 minutes later it
  // is still that day.
  const days = meetingAt(session, '2030-02-01T00:00:00.000Z');
  vi.unstubAllEnvs();
  expect(days).toMatchObject({date_start: '2030-01-31', date_end: '2030-01-31'});
});

test('a form that is sent again after a lost response counts once', async () => {
  const send = (sending: string) => server.post(`${form('Family sessions')}/inquiries`, {...ada, sending, answers: {}});
  const first = await send('one');
  // The repeated request gets the first response again, body included, so the visitor's page can
  // go on as if nothing was lost.
  expect(await send('one')).toMatchObject({status: 200, body: first.body});
  // This fails if the second request has created another project.
  await projectNamed('Ada Moss');
});
