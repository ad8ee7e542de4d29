/*
 * Tests FlowController against a test server that is reset before each test, with a member signed
 * in. failNext makes the next matching request return a given answer, usually an error, while
 * dropNext loses the request, or with "afterwards" only its response. The tests then compare what
 * the member is told, what the stores hold and what the server has recorded. Many of them check
 * that a lost response leads neither to a duplicate nor to a false failure.
 */
import {afterAll, beforeAll, beforeEach, describe, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import {FlowService} from '@/model/services/FlowService';
import {shownAlerts} from '@/platform/dialogs/index.node';
import {projectId} from '@/server/seed/projects';
import {smartFileId} from '@/server/seed/smartFiles';
import {startForTests} from '@/server/testing';
import {reset} from '@/stores/reset';
import {rootStore} from '@/stores/rootStore';
import {signInMember, watchNotices} from '../testing';
import {CompanyController} from './CompanyController';
import {FlowController, removeFlowScheduledSend} from './FlowController';
import {features} from './features';
import {getWorkspace} from './workspace/fetching';

// Pauses made with this helper end at once, so the tests don't spend real time on them.
vi.mock('@/core/wait', () => ({wait: vi.fn(async () => {})}));

const COLLECTION = smartFileId('Wedding collection');
const DRAFT = smartFileId('Engagement offer');
const HOLLIS = projectId('Hollis & June');

const notices = watchNotices();
let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof signInMember>>;

beforeAll(async () => {
  server = await startForTests();
});
// The server and the flow store are both reset, so neither keeps files of the previous test. The
// notices are cleared after signing in, so that a test sees only its own. shownAlerts is emptied
// in place, because an imported binding can't be assigned.
beforeEach(async () => {
  await server.reset();
  reset(rootStore.flowStore);
  owner = await signInMember(server);
  notices.clear();
  shownAlerts.length = 0;
});
afterAll(() => server.close());

/**
 * Asks the server directly instead of the store, to show what was really saved.
 */
const onServer = async (id: string) => (await owner.get(`m/flow/${id}`)).body;
/**
 * Gives the body of the latest recorded request with this method, or undefined if there was none.
 */
const lastBody = async (method: string) =>
  (await server.requests()).filter(request => request.method === method).at(-1)?.body;

describe('a file that does not load', () => {
  test.each([
    {status: 503, isDeleted: false},
    {status: 404, isDeleted: true},
    {status: 410, isDeleted: true},
  ])('with $status counts as deleted: $isDeleted', async ({status, isDeleted}) => {
    // A file that was not loaded yet doesn't exist in the store but still counts as valid. Only a
    // sign of its deletion makes it invalid.
    expect([FlowController.isFlowExist(COLLECTION), FlowController.isFlowValid(COLLECTION)]).toEqual([false, true]);
    await FlowController.getFlow(COLLECTION);
    await server.failNext(`m/flow/${COLLECTION}`, status);
    expect(await FlowController.refreshFlow({flowId: COLLECTION})).toBeNull();
    // After a 503 the loaded file stays usable, because the server may only be down for a moment.
    // A 404 or 410 says that the file is gone.
    expect(FlowController.isFlowExist(COLLECTION)).toBe(!isDeleted);
    expect(FlowController.isFlowValid(COLLECTION)).toBe(!isDeleted);

    // failNext affected one request, so this one succeeds. It shows that a file marked as deleted
    // comes back once the server returns it again.
    await FlowController.refreshFlow({flowId: COLLECTION});
    expect(FlowController.isFlowExist(COLLECTION)).toBe(true);
  });

  test('cannot be opened', async () => {
    // Unlike refreshFlow, which returns null after a failure, getEntity rejects, so its callers
    // can rely on having a file.
    await expect(FlowController.getEntity('unknown')).rejects.toThrow('did not load');
    expect(await FlowController.getEntity(COLLECTION)).toMatchObject({id: COLLECTION, workspaceId: HOLLIS});
    // The entity may reach the manager a little later than getEntity returns, hence the waiting.
    await vi.waitFor(async () => expect(NonRealmFlowsManager.instance.getById(COLLECTION)).toBeDefined());
  });
});

test('a new name shows at once; after a failure, the member can try again', async () => {
  await FlowController.rename({id: DRAFT, title: 'Evening offer'});
  expect(notices.texts()).toEqual(['Renaming smart file...', 'Renamed to Evening offer']);
  expect(FlowController.getFlowWithId(DRAFT, true)?.title).toBe('Evening offer');

  await server.failNext(`flow/${DRAFT}`);
  await FlowController.rename({id: DRAFT, title: 'Late offer'});
  await server.failNext('flow/');
  await FlowController.createTemplate({id: DRAFT, title: 'x'});
  // The first two texts belong to the successful rename above, so they are skipped.
  expect(notices.texts().slice(2)).toEqual([
    'Renaming smart file...',
    'Failed renaming smart file',
    'Creating a template from file...',
    'Failed creating a template',
  ]);
  // The retry of the older notice is called first. Each notice must repeat its own action with its
  // own title, even if another action has failed since.
  notices.shown.find(({text}) => text === 'Failed renaming smart file')?.onRetry?.();
  await vi.waitFor(() => expect(FlowController.getFlowWithId(DRAFT, true)?.title).toBe('Late offer'));
  notices.shown.find(({text}) => text === 'Failed creating a template')?.onRetry?.();
  await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('x saved as a template'));
});

test('a rename and a new template are saved once if the response is lost, but the member can create several with one name', async () => {
  const {createTemplate} = FlowController;
  const title = 'Elopement'; // a template with this title already exists
  const ofThatName = async () =>
    (await CompanyController.fetchAllMyFlowTemplates()).filter(template => template.title === title).length;

  // This failure is an error answer and nothing is saved, so the number of templates with this
  // title stays 1.
  await server.failNext('flow/');
  await createTemplate({id: DRAFT, title});
  expect(notices.texts().at(-1)).toBe('Failed creating a template');
  await server.dropNext('flow/', {drop: 'afterwards'});
  await createTemplate({id: DRAFT, title});
  // One existed before and one was added: the second attempt was saved although its response was
  // lost, and the app must notice that instead of sending it again.
  expect(await ofThatName()).toBe(2);
  await server.dropNext('flow/', {drop: 'afterwards'});
  // With this request failing too, the app can't find out whether the template was saved, so it
  // has to report a failure.
  await server.failNext('company/*/flows');
  await createTemplate({id: DRAFT, title});
  // The retry belongs to the attempt that was in fact saved. It must recognize that template, so
  // the count goes from 2 to 3 and not to 4.
  notices.retry();
  await vi.waitFor(() => expect(notices.texts().at(-1)).toBe(`${title} saved as a template`));
  expect(await ofThatName()).toBe(3);
  await server.dropNext('flow/', {drop: 'afterwards'});
  await server.failNext('company/*/flows');
  await createTemplate({id: DRAFT, title});
  await createTemplate({id: DRAFT, title}); // a new template, because the file may have changed
  // The attempt with the lost response saved the fourth template. The call after it is a new
  // request by the member and not a retry, so it adds the fifth.
  expect(await ofThatName()).toBe(5);

  await server.dropNext(`flow/${DRAFT}`, {drop: 'afterwards'});
  // The title ends with a space, but the store holds it without one. The rename must count as
  // saved although the response is lost and the titles differ by that space.
  await FlowController.rename({id: DRAFT, title: 'Evening offer '});
  expect(FlowController.getFlowWithId(DRAFT, true)?.title).toBe('Evening offer');
  // The three failures are the error answer and the two attempts whose check failed as well. The
  // rename adds none.
  expect(notices.texts().filter(text => text?.startsWith('Failed'))).toHaveLength(3);
});

test('a file with payments or signatures cannot be deleted', async () => {
  await FlowController.refreshFlow({flowId: COLLECTION});
  await FlowController.delete({id: COLLECTION});
  // The refusal is shown as an alert, and the file has to stay in the store.
  expect(shownAlerts.at(-1)?.title).toBe('Smart file cannot be deleted');
  expect(FlowController.isFlowExist(COLLECTION)).toBe(true);

  const onDeleted = vi.fn();
  await FlowController.delete({id: DRAFT}, onDeleted);
  expect(onDeleted).toHaveBeenCalledTimes(1);
  expect(FlowController.isFlowValid(DRAFT)).toBe(false);
});

test('deletes a file at the next attempt if the response was lost, but not after the error page of a gateway', async () => {
  // The server deletes the file here, but the app doesn't learn of it.
  await server.dropNext(`flow/${DRAFT}`, {drop: 'afterwards'});
  await FlowController.delete({id: DRAFT});
  // A 404 with an HTML page doesn't come from the API, so it proves nothing about the file.
  // Treating it as a deletion would hide a file that may still exist.
  await server.failNext(`flow/${DRAFT}`, 404, {body: '<h1>No such site</h1>'});
  await FlowController.delete({id: DRAFT});
  expect(FlowController.isFlowValid(DRAFT)).toBe(true);

  const onDeleted = vi.fn();
  // Now the server itself answers that the file is gone. For a deletion that is success, so the
  // callback runs once.
  await FlowController.delete({id: DRAFT}, onDeleted);
  expect(onDeleted).toHaveBeenCalledTimes(1);
  expect(FlowController.isFlowValid(DRAFT)).toBe(false);
});

test('a changed setting does not change the others', async () => {
  await FlowController.getFlow(COLLECTION);
  // This setting exists only in the store. It would vanish if the update replaced the whole
  // configuration instead of merging the new part into it.
  rootStore.flowStore.createOrUpdate({id: COLLECTION, configuration: {onlyHere: true}});
  const autoExpiration = {unitCount: 2, unitType: 'week', startExpireCondition: 'after_sent', isForcedExpired: false};
  await FlowController.updateFlowConfiguration(COLLECTION, {autoExpiration});
  expect(FlowController.getFlowWithId(COLLECTION)?.configuration).toMatchObject({
    onlyHere: true,
    autoExpiration: {unitCount: 2},
  });
  // The request uses the field names of the server, so startExpireCondition becomes
  // start_expire_condition.
  expect(await lastBody('PUT')).toMatchObject({auto_expiration: {start_expire_condition: 'after_sent'}});
});

test('a response that was requested before a change does not undo it', async () => {
  const old = await FlowService.getFlow({flowId: COLLECTION});
  // Simulates a slow request: the setting changes while the file is being loaded, and then the
  // response from before the change arrives. The mock applies to one call only.
  vi.spyOn(FlowService, 'getFlow').mockImplementationOnce(async () => {
    await FlowController.updateFlowConfiguration(COLLECTION, {
      autoExpiration: {isForcedExpired: true, state: 'active'},
    });
    return old;
  });
  await FlowController.getFlow(COLLECTION);
  // The file stays expired, so the older response has not overwritten the newer change.
  expect(FlowController.getFlowWithId(COLLECTION, true)).toMatchObject({expired: true});
});

describe('a new file', () => {
  const templateId = smartFileId('Invitation suite');

  test('in an existing project does not create another project', async () => {
    const flow = await FlowController.createFlowInWorkspaceFromTemplate({templateId, workspaceId: HOLLIS, title: 'x'});
    expect(flow).toMatchObject({workspaceId: HOLLIS, status: 'draft'});
    // An event in the request would make the server create a project, so it must be absent if the
    // project is given.
    expect(await lastBody('POST')).not.toHaveProperty('event');
  });

  test('during the onboarding creates the test project', async () => {
    // Replaces the real saving, so the test checks only which key and project id are passed on.
    const remember = vi.spyOn(features.setupGuide, 'setSetupGuideUiPersistenceData').mockResolvedValue();
    const reloadProjects = vi.fn();
    const subscription = AppEventBus.instance.addListener(EVENT.PIPELINE._UPDATED, reloadProjects);
    const flow = await FlowController.createFlowInWorkspaceFromTemplate({templateId, isOnboarding: true});
    expect(remember).toHaveBeenCalledWith('testProjectId', flow.workspaceId);
    // The event can arrive after the creation has returned. The listener is removed afterwards so
    // that it doesn't react in later tests.
    await vi.waitFor(() => expect(reloadProjects).toHaveBeenCalled());
    subscription.remove();
    expect(await lastBody('POST')).toMatchObject({
      flow_source: 'manual_android_app',
      event: {event_name: 'Test project', event_source: 'onboarding_android_app'},
    });
  });

  test.each([
    {from: 'a template, in a project that the app has not seen,', creation: {templateId, workspaceId: HOLLIS}},
    {from: 'a template, with a test project,', creation: {templateId, isOnboarding: true}},
  ])('from $from is created once if the response is lost, and again at the next request', async ({creation}) => {
    const create = () => FlowController.createFlowInWorkspaceFromTemplate(creation);
    const before = await create();
    await server.dropNext('flow/instance', {drop: 'afterwards'});
    const lost = await create();
    const next = await create();
    // Three different ids show that the file with the lost response was found again, and that the
    // next request still made a new one.
    expect(new Set([before.id, lost.id, next.id]).size).toBe(3);
    // One request for each of the three calls: the lost one was not sent a second time, which
    // could have created a duplicate.
    expect((await server.requests()).filter(({path}) => path.endsWith('flow/instance'))).toHaveLength(3);

    // Here the request itself is lost, so there is no new file to find and the creation has to
    // fail.
    await server.dropNext('flow/instance');
    await expect(create()).rejects.toBeDefined();
  });

  test.each([
    {lost: 'request', drop: true},
    {lost: 'response', drop: 'afterwards' as const},
  ])('whose $lost was lost is not confused with another file that was created since', async ({drop}) => {
    const workspaceId = projectId('Petra & Milo');
    const copy = () => FlowController.createFlowInWorkspaceFromTemplate({templateId: DRAFT, workspaceId});
    // The list is read before the losses are set up, because otherwise this request would use up
    // the one meant for the app.
    const {flows: before = []} = await getWorkspace(workspaceId);
    await server.dropNext('flow/instance', {drop});
    // The app would look for the new file in the project. Losing this request as well leaves it
    // unsure whether the file exists.
    await server.dropNext(`m/workspaces/${workspaceId}`);
    await expect(copy()).rejects.toBeDefined();

    const blank = await FlowController.createFlowInWorkspaceFromBlank(workspaceId);
    // The blank file is also new in this project since the failed attempt. Its title shows that it
    // is not the requested copy.
    const wanted = await copy();
    expect([blank.title, wanted.title]).toEqual(['Petra & Milo', 'Engagement offer']);
    // Both cases end with two more files. If the request was lost, they are the blank file and the
    // copy made now; if the response was lost, the copy from the first attempt is found and no
    // second one is made.
    expect((await getWorkspace(workspaceId)).flows).toHaveLength(before.length + 2);
  });

  test('that the member has opened after its response was lost is not returned for the next request', async () => {
    const workspaceId = projectId('Petra & Milo');
    const copy = () => FlowController.createFlowInWorkspaceFromTemplate({templateId: DRAFT, workspaceId});
    const {flows: before = []} = await getWorkspace(workspaceId);
    await server.dropNext('flow/instance', {drop: 'afterwards'});
    await server.dropNext(`m/workspaces/${workspaceId}`);
    await expect(copy()).rejects.toBeDefined();

    const {flows = []} = await getWorkspace(workspaceId);
    // The file that the server created unnoticed is the one whose id was not in the earlier list.
    const found = flows.find(({id}) => !before.some(file => file.id === id));
    // Once the member has opened this file, it is known to them, so asking for another copy must
    // create one.
    await FlowController.getEntity(String(found?.id));
    expect((await copy()).id).not.toBe(found?.id);
  });

  test('exists although all further requests fail', async () => {
    // Only the requests after the creation fail. An error here would suggest that no file exists,
    // and the member would create it twice.
    await server.failNext('m/*', 503, {times: 2});
    const flow = await FlowController.createFlowInWorkspaceFromBlank();
    // onServer asks below "m/" too, so it gets the file only because the creation has already used
    // up both failures.
    expect((await onServer(flow.id)).title).toBe(flow.title);
    expect(FlowController.isFlowExist(flow.id)).toBe(true);
  });
});

describe('payments', () => {
  const paymentsOf = async (title: string) => {
    await FlowController.getFlow(smartFileId(title), true);
    return FlowController.getFlowWithId(smartFileId(title), true);
  };

  test('are updated separately, and can be paid out instantly', async () => {
    const flow = await paymentsOf('Print order');
    const payment = flow?.getPayments()[0];
    // Fails clearly if the seed data has no payments, and tells the compiler that both values
    // exist.
    if (!flow || !payment) throw new Error('no payment');
    const claimed = await FlowController.claimInstantDeposit({
      id: flow.id,
      paymentId: payment.id as string,
      paymentInvoiceId: payment.invoiceId,
      claimInstantDeposit: true,
      source: 'mobile deposit now flow',
    });
    expect(claimed?.getPaymentByInvoice(payment.invoiceId)?.isPaidAndInstant).toBe(true);
    // The first entry of getPayments() has the index 1, so payments are counted from one here.
    expect(claimed?.getPaymentAndExtraDataById(payment.invoiceId)).toMatchObject({
      paymentContainer: {paymentIndex: 1, totalPayments: 4},
    });
    // An unknown invoice leads to null and not to a rejection.
    expect(await FlowController.updateFlowPayment({flowId: flow.id, paymentInvoiceId: 'unknown'})).toBeNull();
  });

  test('of a recurring invoice are found by the id of their own invoice', async () => {
    const flowId = smartFileId('Album payments');
    const {body} = await owner.get(`flow/${flowId}/recurring_payments`, {past: true, future: true});
    // Takes the third payment, so that a mix-up with the first one or with the file would show.
    const {invoice: paymentInvoiceId} = body[2];
    await FlowController.updateFlowAndPayment({flowId, paymentInvoiceId});
    const flow = FlowController.getFlowWithId(flowId);
    expect(flow?.isRecurring(paymentInvoiceId)).toBe(true);
    expect(flow?.getPaymentAndExtraDataById(paymentInvoiceId).paymentContainer.totalPayments).toBe(6);
  });
});

test('loads templates page by page until a page is not full, and again when the member taps "Try again"', async () => {
  const store = rootStore.reusableSmartFileTemplatesStore;
  const path = 'flows/template/most_ranked';
  const page = (length: number) => ({body: Array.from({length}, (_, index) => ({_id: String(index)}))});
  // The canned answers are added one after the other, because they are served in this order: a
  // full page of 10, then a page of 7.
  for (const length of [10, 7]) await server.failNext(path, 200, page(length));

  await FlowController.getReusableSmartFileTemplates(['invoice'], true);
  await FlowController.getReusableSmartFileTemplates(['invoice'], false);
  await FlowController.getReusableSmartFileTemplates(['invoice'], false);
  // 10 + 7 = 17 templates. The second page was not full, so the third call sends no request, as
  // the two recorded pages below show.
  expect(store.smartFileTemplates).toHaveLength(17);
  const asked = (await server.requests()).filter(request => request.path.endsWith('most_ranked'));
  expect(asked.map(({query}) => [query['filters[]'], query.page_number])).toEqual([
    ['invoice', '1'],
    ['invoice', '2'],
  ]);

  await server.failNext(path);
  await FlowController.getReusableSmartFileTemplates(['invoice'], true);
  // A failed first page leaves an empty list and ends the loading state, so the screen doesn't
  // wait forever.
  expect(store).toMatchObject({isLoadingTemplates: false, smartFileTemplates: []});
  shownAlerts.at(-1)?.buttons[1].onPress?.();
  await vi.waitFor(() => expect(store.smartFileTemplates).not.toHaveLength(0));
});

test('returns packages before single items, and saved packages before those of earlier invoices', async () => {
  const named = (_id: string, type?: string) => ({_id, type});
  const results = [named('A', 'package'), named('B', 'service'), named('C', 'package')];
  await server.failNext(`search/${owner.id}/items`, 200, {body: {results, templates: [named('T')]}});
  const lists = await FlowController.getInvoiceServiceItems('');
  const ids = (items: object[]) => items.map(item => (item as {_id: string})._id).join('');
  // The packages A and C come before T and the single item B in allItems, while the list of
  // packages starts with T. Only B has another type, so it is alone in items.
  expect([lists.allItems, lists.packages, lists.items].map(ids)).toEqual(['ACTB', 'TAC', 'B']);
  expect((await server.requests()).at(-1)?.query.limit).toBe('105');

  // Some servers leave out empty lists.
  await server.failNext(`search/${owner.id}/items`, 200, {body: {results}});
  expect(ids((await FlowController.getInvoiceServiceItems('album')).allItems)).toBe('ACB');
});

test('sends a test email only to the member, with an escaped title', async () => {
  // The title contains characters with a meaning in HTML. The body must show them as text, or part
  // of the title would be read as a tag.
  await server.set('smart_file', COLLECTION, {title: 'Smith & Co <draft>'});
  await FlowController.getFlow(COLLECTION);
  await FlowController.sendTestFlow(COLLECTION);
  const [email] = (await server.outbox()).filter(({subject}) => subject?.includes('check out your test'));
  expect(email).toMatchObject({to: 'owner@demo.example', subject: 'Mara Lind, check out your test smart file'});
  expect(email.body).toContain('Smith &amp; Co &lt;draft&gt;');
});

test('stops waiting for a test email after a timeout', async () => {
  // Only the timers are replaced; dates and promises work as usual.
  vi.useFakeTimers({toFake: ['setTimeout', 'clearTimeout']});
  const silence = vi.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  // The expectation is attached before the clock moves. Otherwise the promise could reject while
  // nothing handles it.
  const sent = expect(FlowController.sendTestFlow(COLLECTION)).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(30_000);
  // The real fetch and timers return before the last await, so what follows doesn't hang on them.
  silence.mockRestore();
  vi.useRealTimers();
  await sent;
});

test.each([
  {
    isLoudDelete: true,
    fails: false,
    told: ['Deleting scheduled send of file', 'Scheduled send of Gala offer File was removed.'],
  },
  {isLoudDelete: false, fails: false, told: []},
  {isLoudDelete: false, fails: true, told: ['Failed removing scheduled send of Gala offer File']},
  {isLoudDelete: false, isResponseLost: true, fails: false, told: []},
])(
  'the scheduled sending of a file can be canceled, with the notices $told',
  async ({isLoudDelete, fails, isResponseLost, told}) => {
    const flowId = smartFileId('Gala offer');
    await server.set('smart_file', flowId, {scheduled_to_be_sent: '2100-01-01T10:00:00.000Z'});
    await FlowController.getFlow(flowId);
    if (fails) await server.failNext(`flow/${flowId}/remove_schedule_send`);
    if (isResponseLost) await server.dropNext(`flow/${flowId}/remove_schedule_send`, {drop: 'afterwards'});
    const onRemove = vi.fn();
    const emit = vi.spyOn(AppEventBus, 'asyncEmit');
    void removeFlowScheduledSend({flowId, onRemove, isLoudDelete});
    // After a failure the sign of completion is a notice, otherwise it is the callback, which must
    // run exactly once.
    await vi.waitFor(() => expect(fails ? notices.shown.length : onRemove.mock.calls.length).toBe(1));
    await vi.waitFor(() => expect(notices.texts()).toEqual(told));
    // Only the loud variant asks the open project to refresh. The quiet one leaves that to its
    // caller.
    expect(emit.mock.calls.some(([event]) => event === 'modalRefreshWorkspace')).toBe(isLoudDelete);
    // The date stays in the store only if the canceling failed. A lost response counts as
    // canceled.
    expect(!!FlowController.getFlowWithId(flowId)?.scheduledToBeSent).toBe(fails);
    emit.mockRestore();
  },
);

// The file is scheduled for 10:00:00 on March 1. Shared at 10:00:01, it was sent by the schedule,
// so the result is false. A share date in February is older than the schedule, so the sending was
// canceled and the result is true.
test.each([
  {shared_at: '2026-03-01T10:00:01.000Z', isTakenBack: false}, // the file was sent in the meantime
  {shared_at: '2026-03-01T10:00:01.000Z', isReloaded: true, isTakenBack: false},
  {shared_at: '2026-02-01T10:00:00.000Z', isTakenBack: true}, // a colleague has already canceled it
])(
  'detects whether a file that is no longer scheduled was canceled and not sent: $isTakenBack',
  async ({shared_at, isReloaded, isTakenBack}) => {
    const flowId = smartFileId('Gala offer');
    await server.set('smart_file', flowId, {scheduled_to_be_sent: '2026-03-01T10:00:00.000Z'});
    await FlowController.getFlow(flowId);
    // The server changes without the app knowing, so the store still has the old schedule. With
    // isReloaded the app has already seen the change and must reach the same result.
    await server.set('smart_file', flowId, {scheduled_to_be_sent: null, shared_at});
    if (isReloaded) await FlowController.getFlow(flowId);
    expect(await removeFlowScheduledSend({flowId})).toBe(isTakenBack);
  },
);
