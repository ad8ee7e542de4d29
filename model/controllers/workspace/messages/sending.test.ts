/*
 * Sends project messages against a test server and checks what the member and the recipients get.
 * A typical test first queues a fault on the server, then sends through
 * `_sendEmailWithNoAttachment` or `_sendMessageWrapper`, and finally compares the notices, the
 * outbox and sometimes the feed. Most of the faults probe one promise: a message arrives once,
 * whether a request fails, its response is lost or the member taps again. The tests share one
 * server and one `workspace` variable, which are reset and loaded anew before each test.
 */
import {afterAll, beforeAll, beforeEach, describe, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {wait} from '@/core/wait';
import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NonRealmWorkspaceFileManager} from '@/model/entities/NonRealmWorkspaceFileManager';
import {signInMember, watchNotices} from '@/model/testing';
import {classicFileId} from '@/server/seed/classicFiles';
import {ids} from '@/server/seed/ids';
import {projectId} from '@/server/seed/projects';
import {smartFileId} from '@/server/seed/smartFiles';
import {startForTests} from '@/server/testing';
import {CompanyController} from '../../CompanyController';
import {features} from '../../features';
import {PipelineStagesController} from '../../PipelineStagesController';
import {getWorkspace} from '../fetching';
import {deleteWorkspaceFeedItem} from './deleteWorkspaceFeedItem';
import {feedNow} from './lookOutFor';
import type {MessagePayload} from './Message';
import {_sendEmailWithNoAttachment, _sendMessageWrapper} from './sending';

// Pauses end at once, so repeated looks at the feed take no time. One test also replaces a single
// pause with something that happens on the server meanwhile.
vi.mock('@/core/wait', () => ({wait: vi.fn(async () => {})}));

const HOLLIS = projectId('Hollis & June');
const EMAIL = {subject: 'The album', html: '<p>It is ready.</p>'};
const {_SEND_MESSAGE, _SEND_MESSAGE_AND_ARCHIVE} = EVENT.HANDLE_WORKSPACE_EVENTS;

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof signInMember>>;
/**
 * Some tests assign another project to this. The helpers read it when they are called, so they
 * follow along.
 */
let workspace: NonRealmWorkspace;
const notices = watchNotices();
const rated = vi.spyOn(features.rateApp, 'onTriggerInitiated');

beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  // The order matters: the member signs in to the fresh data, the project is loaded as that
  // member, and the notices are cleared last so that a test sees only its own.
  await server.reset();
  owner = await signInMember(server);
  await PipelineStagesController.updatePipelineStages();
  workspace = await getWorkspace(HOLLIS);
  notices.clear();
  rated.mockClear();
});
afterAll(() => server.close());

type Data = Partial<MessagePayload['data']>;
type Job = {task_type: string; task_data: object};

/**
 * `data` is spread last, so a test can replace the text, the recipients or the project.
 */
const message = (data: Data = {}, type: MessagePayload['type'] = _SEND_MESSAGE): MessagePayload => ({
  type,
  data: {...EMAIL, workspace, recipientsArr: workspace.members, ...data},
});
const sendPlain = (data?: Data, type?: MessagePayload['type']) =>
  _sendEmailWithNoAttachment(message(data, type), false);

async function emailsSent() {
  const emails = (await server.outbox()).filter(({subject}) => subject === EMAIL.subject);
  // The outbox has one letter per recipient, so letters divided by different addresses gives the
  // number of sends: 6 letters to 3 addresses are 2 sends. If only one of the 3 got a second
  // letter, the result is 4 / 3, which also fails a comparison with 1. With an empty outbox, 0 / 0
  // is NaN, which becomes 0.
  return emails.length / new Set(emails.map(({to}) => to)).size || 0;
}

const uploads = {
  isHaveAttached: () => true,
  fileAttachments: [{url: 'https://files.example/plan.pdf', name: 'plan.pdf'}],
};
/**
 * A function, because the flow can be looked up only once the entities are loaded, not while the
 * tests are being defined.
 */
const smartFile = () => {
  const QNFlow = NonRealmFlowsManager.instance.getById(smartFileId('Wedding collection'));
  return {isHaveAttached: () => true, isAttachedQNFlow: true, QNFlow};
};
const classicFile = () => {
  const QNFile = NonRealmWorkspaceFileManager.instance.getById(classicFileId('Wedding contract'));
  return {isHaveAttached: () => true, isAttachedQNFile: true, QNFile};
};

/**
 * `call` is the request that starts the send, and so the one to disturb. Uploads go with the
 * message itself, whereas smart and classic files go by a task.
 */
const ways = [
  {way: 'without attachments', attached: () => undefined, call: `workspaces/${HOLLIS}/message`},
  {way: 'with an upload', attached: () => uploads, call: `workspaces/${HOLLIS}/message`},
  {way: 'with a smart file', attached: smartFile, call: 'client_pending_task'},
  {way: 'with a classic file', attached: classicFile, call: 'client_pending_task'},
];

describe.each(ways)('an email $way', ({attached, call}) => {
  const send = async (data: Data = {}) => {
    if (attached()) await _sendMessageWrapper(message({...data, attachmentObj: attached()}));
    else await sendPlain(data);
  };

  test('arrives once, and calls the composer back', async () => {
    const callback = vi.fn();
    await send({callback});
    expect(notices.texts()).toEqual(['Sending message...', 'Message sent']);
    expect(callback).toHaveBeenCalledTimes(1);
    expect(await emailsSent()).toBe(1);
  });

  test('is sent once after a failure, however often the member taps RETRY', async () => {
    // The failure hits only the POST that sends, so RETRY can still load the feed, find no copy
    // there and send.
    await server.failNext(call, 500, {method: 'POST'});
    await send();
    expect(notices.texts().at(-1)).toBe('Failed sending message');
    expect(await emailsSent()).toBe(0);

    const {onRetry} = notices.shown.at(-1) ?? {};
    // Both taps call the same function, which `deliver` wraps in `once`, so they start a single
    // attempt.
    onRetry?.();
    onRetry?.();
    await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('Message sent'));
    expect(await emailsSent()).toBe(1);
  });

  test('counts as sent although all later requests fail', async () => {
    const callback = vi.fn();
    // These paths are read after the send. `deliver` runs each follow-up through `tryAndLog`, so
    // their failures must neither replace the success notice nor keep the composer from being
    // called back.
    for (const path of [`m/workspaces/${HOLLIS}`, 'workspaces/pipeline', 'users/*']) {
      await server.failNext(path, 503, {method: 'GET', times: 5});
    }
    await send({callback});
    expect(notices.texts()).toEqual(['Sending message...', 'Message sent']);
    expect(callback).toHaveBeenCalledTimes(1);
  });
});

// Only the last two ways choose their recipients with `clientsOf`, so only they are tested here.
test.each(ways.slice(2))('an email $way is not sent to a colleague whose record has another company', async row => {
  await CompanyController.updateCurrentCompany();
  await owner.post(`workspaces/${HOLLIS}/members`, {_id: ids.admin});
  workspace = await getWorkspace(HOLLIS);
  // Both colleagues now seem to belong to another company. Comparing companies would let them
  // through as clients, so just the lookup in the team can keep them out.
  for (const _id of [ids.owner, ids.admin]) {
    NonRealmUserManager.instance.createOrUpdateEntityNew(_id, {_id, company: {_id: ids.paper}});
  }
  await _sendMessageWrapper(message({attachmentObj: row.attached()}));
  const reached = (await server.outbox()).map(({to}) => to);
  // Shows that the email did go out. Otherwise the checks for the colleagues would pass even if
  // nothing was sent.
  expect(reached).toContain('hollis.grant@mail.example');
  for (const member of ['owner', 'admin']) expect(reached).not.toContain(`${member}@demo.example`);
});

test.each(ways)('an email $way counts as sent if only the response was lost', async ({attached, call}) => {
  // With 'afterwards', the server does the work and only its answer is lost. The app sees a failed
  // request and has to find the copy in the feed.
  await server.dropNext(call, {method: 'POST', drop: 'afterwards'});
  // With `_sendMessageWrapper`, an email without attachments would count as the first tap of "a double tap" below.
  if (attached()) await _sendMessageWrapper(message({attachmentObj: attached()}));
  else await sendPlain();
  expect(notices.texts().at(-1)).toBe('Message sent');
  expect(await emailsSent()).toBe(1);
});

// A missing code and 504 both make `hasArrivedAnyway` look at the feed repeatedly, because a task
// may still be running.
test.each([
  {what: 'a lost response', next: {drop: true}},
  {what: 'the error of a proxy', next: {status: 504}},
])('an email with a file counts as sent if its task is running after $what', async ({next}) => {
  // `next` is spread last, so its `drop: true` replaces the false here, while the row with 504
  // keeps it and gets an error response instead.
  await server.dropNext('client_pending_task', {method: 'POST', drop: false, ...next});
  // The task finishes while the app checks the feed.
  vi.mocked(wait).mockImplementationOnce(async () => {
    // Takes the task from the request that the server recorded and runs it during the first pause.
    // So the first look at the feed finds nothing, and a later one finds the copy.
    const [{task_type, task_data}] = (await server.requests()).flatMap(({path, body}) =>
      path.endsWith('client_pending_task') ? (body as Job) : [],
    );
    await owner.runTask(task_type, task_data);
  });
  await _sendMessageWrapper(message({attachmentObj: smartFile()}));
  expect(notices.texts()).toEqual(['Sending message...', 'Message sent']);
  expect(await emailsSent()).toBe(1);
});

/**
 * `bringsTheSame` compares pictures by this id, so 'a' and 'b' count as different although each
 * email has one picture.
 */
const photo = (cloudinary_public_id: string) => ({
  isHaveAttached: () => true,
  imageAttachments: [{url: `https://pictures.example/${cloudinary_public_id}.jpg`, cloudinary_public_id}],
});

// The first email fails, and a second with the same text arrives. RETRY of the first must not take
// the second for its own copy. The rows differ in what tells them apart: the attached flow, or the
// id of the picture.
test.each([
  {what: 'the file', first: smartFile, call: 'client_pending_task', next: () => photo('a')},
  {what: 'the photo', first: () => photo('a'), call: `workspaces/${HOLLIS}/message`, next: () => photo('b')},
])('RETRY sends the email again if an existing one has the same text, but not $what', async ({first, call, next}) => {
  await server.failNext(call, 500, {method: 'POST'});
  await _sendMessageWrapper(message({attachmentObj: first()}));
  const {onRetry} = notices.shown.at(-1) ?? {};
  await _sendMessageWrapper(message({attachmentObj: next()}));
  // Otherwise the wait below would end at once with the success notice of the second email.
  notices.clear();
  onRetry?.();
  await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('Message sent'));
  const emails = (await server.outbox()).filter(({subject}) => subject === EMAIL.subject);
  // Counts the letters to a single address, because the two emails may go to different groups of
  // people, and `emailsSent` would then give a fraction.
  expect(emails.filter(({to}) => to === emails.at(-1)?.to)).toHaveLength(2);
});

test('RETRY does not send an email if it cannot check whether it has already arrived', async () => {
  await server.dropNext(`workspaces/${HOLLIS}/message`, {method: 'POST', drop: 'afterwards'});
  // The email has arrived, but the lost feed requests hide that from the first send and from the
  // first RETRY. A check that fails must count as a failed attempt, not as a reason to send again.
  await server.dropNext(`workspaces/${HOLLIS}/feed`, {times: 3});
  await sendPlain();
  notices.retry();
  // The first two notices belong to the original send.
  await vi.waitFor(() => expect(notices.texts().slice(2)).toEqual(['Sending message...', 'Failed sending message']));
  notices.retry();
  await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('Message sent'));
  expect(await emailsSent()).toBe(1);
});

// The path in the plural reports the state of tasks, and the one in the singular starts a task.
// Only the reports are disturbed here, so the task itself has been accepted, and starting it again
// would send a second email.
test.each([
  {what: 'some requests for its state got lost', next: {times: 3}},
  {what: 'all responses about its state got lost', next: {times: 20, drop: 'afterwards' as const}},
  {what: 'the server does not list it at first', next: {drop: false, status: 200, body: []}},
])('a task is not started again if $what', async ({next}) => {
  await server.dropNext('client_pending_tasks', next);
  await _sendMessageWrapper(message({attachmentObj: smartFile()}));
  expect(notices.texts()).toEqual(['Sending message...', 'Message sent']);
  expect(await emailsSent()).toBe(1);
});

test('a task that the server aborts shows the reason, and sends nothing', async () => {
  // With status 200, `failNext` gives a prepared answer. Both the start and the state of the task
  // are made up here, so no real task runs.
  await server.failNext('client_pending_task', 200, {body: {task_id: 't1'}});
  const task = {pending_task_state: 'aborted', pending_task_error_message: 'The file is empty'};
  await server.failNext('client_pending_tasks', 200, {body: [task]});
  await _sendMessageWrapper(message({attachmentObj: smartFile()}));
  expect(notices.texts().at(-1)).toBe('The file is empty');
  expect(await emailsSent()).toBe(0);
});

test('a double tap sends the message only once', async () => {
  // Both calls start before either has finished, like two quick taps.
  await Promise.all([_sendMessageWrapper(message()), _sendMessageWrapper(message())]);
  await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('Message sent'));
  // This pair goes past the wrapper and meets the `sending` set instead. The second call gets
  // false, and `deliver` ends it without a notice.
  await Promise.all([sendPlain({subject: 'Twice'}), sendPlain({subject: 'Twice'})]);
  expect(await emailsSent()).toBe(1);
  const twice = (await server.outbox()).filter(({subject}) => subject === 'Twice');
  // As many addresses as letters means that nobody got two.
  expect(new Set(twice.map(({to}) => to)).size).toBe(twice.length);
});

test('a scheduled email is in the feed and can be deleted, with or without notices', async () => {
  // 86,400,000 ms is one day. The time is passed both as text and in milliseconds, and `isInTime`
  // compares the latter.
  const scheduledAt = new Date(Date.now() + 86_400_000).toISOString();
  await sendPlain({scheduledAt, scheduledSendDate: Date.parse(scheduledAt)});
  expect(notices.texts()).toEqual(['Scheduling message', 'Message set to be sent later']);
  expect(await emailsSent()).toBe(0);

  const waiting = workspace.feed?.items?.find(({subject}) => subject === EMAIL.subject);
  const removal = {workspaceId: HOLLIS, feedItemId: waiting?.id ?? ''};
  notices.clear();
  // One failure is for the quiet deletion and one for the loud one. Each time the feed still lists
  // the email, so the result is false: it will still be sent.
  await server.failNext(`workspaces/${HOLLIS}/feed/*`, 503, {method: 'DELETE', times: 2});
  expect(await deleteWorkspaceFeedItem(removal)).toBe(false);
  expect(notices.texts()).toEqual([]);
  const refreshed = vi.fn();
  // Listens before the loud deletion starts, so that its refresh can't be missed.
  const screen = AppEventBus.instance.addListener(EVENT.MODAL._REFRESH_WORKSPACE, refreshed);
  expect(await deleteWorkspaceFeedItem({...removal, isLoudDelete: true})).toBe(false);
  expect(notices.texts().at(-1)).toBe('Failed removing scheduled send of email');
  // The refresh must not replace the notice.
  await vi.waitFor(() => expect(refreshed.mock.lastCall).toEqual([{isQuiet: true}]));
  screen.remove();
  // The deletion works, but its response is lost. The item is no longer in the feed, so this
  // counts as a success.
  await server.dropNext(`workspaces/${HOLLIS}/feed/*`, {method: 'DELETE', drop: 'afterwards'});
  expect(await deleteWorkspaceFeedItem({...removal, isLoudDelete: true})).toBe(true);
  expect(notices.texts().at(-1)).toBe('Scheduled send of email was removed');
});

const inMinutes = (minutes: number) => {
  const date = new Date(Date.now() + minutes * 60_000);
  return {scheduledAt: date.toISOString(), scheduledSendDate: date.getTime()};
};
/**
 * Minutes from when this file is loaded: in an hour, in a day, and a minute ago. `hasGoneOut`
 * treats a copy with the last of these times as sent.
 */
const [TODAY, TOMORROW, PASSED] = [60, 1440, -1].map(inMinutes);
const LATER = 'Message set to be sent later';

// One way by direct request and one by task are enough here, because the feed is checked in the
// same way for both.
describe.each([ways[0], ways[2]])(
  'an email $way that came back to the composer although it had arrived',
  ({attached}) => {
    const send = async (data: Data) => {
      if (attached()) await _sendMessageWrapper(message({...data, attachmentObj: attached()}));
      else await sendPlain(data);
      return notices.texts().at(-1);
    };

    // `text` and `isOut` follow from the copy that is found. One for today (60 minutes) is 1380
    // minutes away from tomorrow (1440), so it is deleted and replaced. If the times are the same,
    // it counts as arrived. If it has already gone out, nothing is sent, and even a new time ends
    // with 'Message sent'.
    test.each<{first: string; was: Data; next: string; is: Data; text: string; isOut: boolean}>([
      {first: 'for today', was: TODAY, next: 'now', is: {}, text: 'Message sent', isOut: true},
      {first: 'for today', was: TODAY, next: 'for tomorrow', is: TOMORROW, text: LATER, isOut: false},
      {first: 'for today', was: TODAY, next: 'for today', is: TODAY, text: LATER, isOut: false},
      {first: 'for a time that has come', was: PASSED, next: 'now', is: {}, text: 'Message sent', isOut: true},
      {first: 'now', was: {}, next: 'for tomorrow', is: TOMORROW, text: 'Message sent', isOut: true},
    ])('is sent once if it was first sent $first, and then $next', async ({was, is, text, isOut}) => {
      // Taken before the first send, so that its copy isn't among the known messages. Passing it
      // on makes `deliver` check the feed before it sends.
      const firstSentAfter = feedNow(workspace);
      await send(was);
      expect(await send({...is, firstSentAfter})).toBe(text);
      expect(await emailsSent()).toBe(isOut ? 1 : 0);
      const copies = workspace.feed?.items?.filter(({subject}) => subject === EMAIL.subject) ?? [];
      expect(copies).toHaveLength(1);
      // The remaining copy must have the new time, which shows that the right one was kept.
      if (!isOut) expect(copies[0].scheduledFor?.getTime()).toBe(is.scheduledSendDate);
    });
  },
);

test('an email is not sent while its first copy cannot be deleted', async () => {
  const firstSentAfter = feedNow(workspace);
  await sendPlain(TODAY);
  // The copy for today can't be taken back, so `hasArrived` rejects and the new email is held
  // back. By the time of RETRY the deletion works, and the email goes out once.
  await server.failNext(`workspaces/${HOLLIS}/feed/*`, 503, {method: 'DELETE'});
  await sendPlain({firstSentAfter});
  expect(notices.texts().at(-1)).toBe('Failed sending message');
  expect(await emailsSent()).toBe(0);
  notices.retry();
  await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('Message sent'));
  expect(await emailsSent()).toBe(1);
});

test('a reply that declines an inquiry archives it', async () => {
  // Another project than usual, because this one is still an inquiry. `message` picks it up from
  // the shared variable.
  workspace = await getWorkspace(projectId('Nadia & Owen'));
  await sendPlain({reason: 'Unavailable'}, _SEND_MESSAGE_AND_ARCHIVE);
  expect(notices.texts()).toEqual(['Sending message & archiving project...', 'Message sent & project archived']);
  expect(workspace.isArchived).toBe(true);
});

test('an inquiry moves to the next stage after a reply, and the lists are updated', async () => {
  workspace = await getWorkspace(projectId('Nadia & Owen'));
  const inquiry = workspace.stageId;
  const countInStage = () => PipelineStagesController.projectsCountByStageId(inquiry ?? '');
  const before = countInStage();
  // Counts at the moment of the event. The lists must not be told before the number in the old
  // stage has dropped by one, or they would show the old number.
  const countInLists = vi.fn(countInStage);
  const lists = AppEventBus.instance.addListener(EVENT.PIPELINE._UPDATED, countInLists);
  await _sendMessageWrapper(message({attachmentObj: uploads}));
  await vi.waitFor(() => expect(countInLists).toHaveReturnedWith(before - 1));
  lists.remove();
  expect(notices.texts().at(-1)).toBe('Message sent & project moved to next stage');
  expect(workspace.stageId).not.toBe(inquiry);
});

test('shows the addresses that could not be reached', async () => {
  // Only the first recipient gets the email. The pattern below expects at least two addresses, so
  // the project needs three members or more.
  const send_results = workspace.members?.map(({id}, place) => ({id, success: place === 0}));
  await server.failNext(`workspaces/${HOLLIS}/message`, 200, {body: {send_results}});
  await sendPlain();
  expect(notices.texts().at(-1)).toMatch(
    /^Message sent, however there was an issue to send it to the following recipient's: \S+@\S+, \S+@/,
  );

  const refusal = {error_type: 'Postmark::InactiveRecipientError', error_message: 'inactive'};
  await server.failNext(`workspaces/${HOLLIS}/message`, 500, {body: refusal});
  await sendPlain({subject: 'Again'});
  expect(notices.shown.at(-1)).toMatchObject({
    text: 'Looks like some or all of the recipient email addresses had an issue',
  });
  // A second attempt would go to the same addresses, and this notice comes without RETRY.
  expect(notices.shown.at(-1)?.onRetry).toBeUndefined();
});

test('sends nothing without recipients', async () => {
  // An empty list is refused before any request is made, and the thrown string appears as it is.
  await sendPlain({recipientsArr: workspace.members?.slice(0, 0)});
  expect(notices.texts().at(-1)).toBe('Error sending email - workspace has no other members');
});

test('a member who has left the project sees why the email was not sent', async () => {
  // A 404 for the message gets its own explanation instead of the general failure text.
  await server.failNext(`workspaces/${HOLLIS}/message`, 404);
  await sendPlain();
  expect(notices.texts().at(-1)).toBe('You can’t send a message unless you are a member of this project');
});
