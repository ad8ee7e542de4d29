/*
 * Sends inquiries to a running service as a visitor would and checks what the business finds
 * afterwards. A typical test posts to the inquiries path of a public page through `service`, then
 * reads projects, tasks, notifications or the calendar through the signed-in `owner`. Both
 * variables are shared by the whole file, so the tests have to run one after another. One test
 * calls `meetingAt` directly, as it depends on the time zone of the process.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {ids} from '../../seed/ids';
import {idOf} from '../../storage/ids';
import {startForTests} from '../../testing';
import {meetingAt} from '../acts/book';
import type {VisitorPage} from '../protocol';
import {dataOf} from '../testing';

let service: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof service.signIn>>;
beforeAll(async () => {
  service = await startForTests();
});
// Several tests send as Ada Moss, and `projectNamed` accepts exactly one hit, so what earlier
// tests left has to be gone before the next one.
beforeEach(async () => {
  await service.reset();
  owner = await service.signIn();
});
afterAll(() => service.close());

const form = (title: string) => `/flow/${idOf(`lead form ${title}`)}`;
const ada = {full_name: 'Ada Moss', email: 'ada@mail.example'};

const given = async (path: string): Promise<VisitorPage> => dataOf(await service.get(path));

/**
 * The single hit is itself a check: no project or two for the term fail the test here, before the
 * first is read.
 */
async function projectNamed(term: string) {
  const {body} = await owner.post('search/events', {term, with_metadata: true});
  expect(body.results).toHaveLength(1);
  return (await owner.get(`m/workspaces/${body.results[0].properties.workspace.id}`)).body;
}

test('what a visitor sends with a live lead form is a project with its inquiry, and the automation has begun', async () => {
  const path = form('Family sessions');
  const [question] = (await given(path)).view.blocks;
  const answers = {[question.connected_variable_id ?? '']: 'Three generations'};
  expect((await service.post(`${path}/inquiries`, {...ada, answers})).status).toBe(200);

  const project = await projectNamed('Ada Moss');
  expect(project.members.map(({email}: {email: string}) => email)).toContain(ada.email);
  const {body: inquiry} = await owner.get(`fetch_inquiry_by_workspace/${project._id}`);
  expect(inquiry.questions.at(-1)).toEqual({question: question.content?.question, answer: 'Three generations'});
  const {body: tasks} = await owner.get(`tasks/workspaces/${project._id}`, {filter_by: 'approvals'});
  expect(tasks).toMatchObject([{source: 'workflow', type: 'email', workflow_name: 'Thank every new lead'}]);
  const {body: told} = await owner.get('m/notifications', {page: '0', limit: '1'});
  expect(told.mobile_notifications[0]).toMatchObject({
    type: 'public_flow_submitted',
    mobile_data: {full_name: 'Ada Moss', workspace_id: project._id},
  });
});

test.each(['Summer minis', 'Workshops'])('the form "%s" is not open to visitors', async title => {
  // If fetch followed the redirect, the 302 and its Location would be hidden behind the answer of
  // the page they lead to.
  const answer = await fetch(service.url + form(title), {redirect: 'manual'});
  expect([answer.status, answer.headers.get('Location')]).toEqual([302, '/public/404']);
  expect((await service.post(`${form(title)}/inquiries`, ada)).status).toBe(404);
});

test('somebody whom the business knows keeps their name, and an address that is none is refused', async () => {
  const path = `/widget/juniper-lane/cf_id/${idOf('contact form Weddings')}`;
  const send = (visitor: object) => service.post(`${path}/inquiries`, {...visitor, answers: {}});
  expect((await send({full_name: 'Mallory', email: 'client@demo.example'})).status).toBe(200);
  // The typed name finds the project, yet its last member goes by the name already known for that
  // email address.
  expect((await projectNamed('Mallory')).members.at(-1)).toMatchObject({full_name: 'Priya Nair'});
  expect((await send({...ada, email: 'ada'})).status).toBe(400);
});

test('a session is booked once, and stands in the calendar', async () => {
  const path = `/schedule/${idOf('session First talk')}`;
  // Takes the first time of the first entry. Without free times the destructuring throws before
  // anything is booked.
  const [[time]] = Object.values((await given(path)).view.freeTimes);
  const book = () => service.post(`${path}/inquiries`, {...ada, time});
  expect((await book()).status).toBe(200);
  expect((await book()).status).toBe(409);
  const next = new Date(Date.parse(time) + 86_400_000).toISOString();
  const {body} = await owner.get(`users/${ids.owner}/calendar_items`, {from_date: time, to_date: next});
  expect(body.calendar_items).toContainEqual(expect.objectContaining({title: 'First talk with Ada Moss'}));
  const {mobile_notifications} = (await owner.get('m/notifications', {page: '0', limit: '1'})).body;
  expect(mobile_notifications[0].mobile_data).toMatchObject({title: 'First talk', client_name: 'Ada Moss'});
});

test('a session in the afternoon stands on its own day, also where the day ends before that of Greenwich', () => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  const session = {user_id: ids.owner, session_duration: {unit_count: 30, unit_type: 'minutes'}};
  // Midnight in Greenwich is 16:00 on 31 January in Los Angeles, eight hours behind in winter.
  // After 30 minutes the session ends at 16:30, still on that day.
  const days = meetingAt(session, '2030-02-01T00:00:00.000Z');
  // Undone before the expectation, so that a failure does not leave the zone to later tests.
  vi.unstubAllEnvs();
  expect(days).toMatchObject({date_start: '2030-01-31', date_end: '2030-01-31'});
});

test('a form that is sent again because its answer got lost counts once', async () => {
  const send = (sending: string) =>
    service.post(`${form('Family sessions')}/inquiries`, {...ada, sending, answers: {}});
  const first = await send('one');
  expect(await send('one')).toMatchObject({status: 200, body: first.body});
  // The result is not needed: the call fails if the repeated sending has made a second project.
  await projectNamed('Ada Moss');
});
