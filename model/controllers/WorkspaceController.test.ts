/*
 * Tests the life of a project against a seeded test server: loading, creating, moving between
 * stages, archiving, deleting, its participants and its seen feed items. Each test signs in the
 * owner, calls WorkspaceController, and compares up to four traces: the entity in memory, the
 * record on the server, the notices shown and the events announced. Many tests make a request fail
 * or lose its response, to check that the app neither repeats a change that was saved nor reports
 * one that was not. The stages have to be loaded first, since the tests look them up by name.
 */
import {afterAll, beforeAll, beforeEach, describe, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {personId} from '@/server/seed/contacts';
import {eventId, projectId} from '@/server/seed/projects';
import {startForTests} from '@/server/testing';
import {signInMember, watchNotices} from '../testing';
import {PipelineStagesController} from './PipelineStagesController';
import {WorkspaceController} from './WorkspaceController';
import {checkIsDeletableWorkspace} from './workspace/ending';
import {localMoveWorkspaceToStage} from './workspace/stages';

/**
 * This project starts in RETAINER PAID and can't be deleted; the other one is an inquiry and can.
 */
const HOLLIS = projectId('Hollis & June');
const INQUIRY = projectId('Nadia & Owen');

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof signInMember>>;
const notices = watchNotices();
/**
 * Filled by the replaced asyncEmit below, in the order of the calls.
 */
const announced: [event: string, payload: unknown][] = [];

beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  await server.reset();
  owner = await signInMember(server);
  // Without this, stage() would find nothing and throw.
  await PipelineStagesController.updatePipelineStages();
  // Cleared after the sign-in, so a test sees only the notices and events that it caused itself.
  notices.clear();
  announced.length = 0;
  // Events are recorded instead of delivered. No listener reacts to them, so a test sees the
  // announcement but not its effects in the lists.
  vi.spyOn(AppEventBus, 'asyncEmit').mockImplementation(async (event, payload) => {
    announced.push([event, payload]);
  });
});
afterAll(() => server.close());

/**
 * Looks the stage up again on each call, so its counts are the current ones. An unknown name
 * throws here, which is clearer than a comparison with undefined later.
 */
const stage = (name: string) => {
  const found = PipelineStagesController.getStages().find(({nameCaps}) => nameCaps === name);
  if (!found) throw new Error(`no stage ${name}`);
  return found;
};
const sent = async (method: string) => (await server.requests()).filter(request => request.method === method);
const events = () => announced.map(([event]) => event).filter(event => event !== 'screen_logger');
/**
 * Asks the server directly and so shows what is stored, whatever the app has in memory.
 */
const onServer = async (id: string) => (await owner.get(`m/workspaces/${id}`)).body;

describe('the stages', () => {
  test('are sorted, and have the counts for the pipeline bar', () => {
    expect(PipelineStagesController.getStages().map(({nameCaps}) => nameCaps)).toContain('ALBUM DESIGN');
    expect(PipelineStagesController.getStages()[0]).toMatchObject({
      nameCaps: 'INQUIRY',
      type: 'inquiry',
      active: 4,
      inactive: 1,
    });
    // Archived projects are counted under the id "archived", although that is no stage of the
    // pipeline.
    expect(PipelineStagesController.projectsCountByStageId('archived')).toBe(3);
    expect(PipelineStagesController.projectsCountByStageId('unknown')).toBe(0);
    expect(PipelineStagesController.getNextStage(stage('INQUIRY').id)?.nameCaps).toBe('FOLLOW UP');
    // The last stage has no next one, but an empty id leads to the first stage.
    expect(PipelineStagesController.getNextStage(PipelineStagesController.getStages().at(-1)?.id)).toBeUndefined();
    expect(PipelineStagesController.getNextStage('')?.nameCaps).toBe('INQUIRY');
  });
});

describe('loading a project', () => {
  test('loads its people, event, feed and attachments', async () => {
    const project = await WorkspaceController.getWorkspace(HOLLIS);
    // Must be the same object and not an equal copy, so that a later change reaches every screen
    // that holds the project.
    expect(project).toBe(WorkspaceController.getWorkspaceById(HOLLIS));
    expect(project).toMatchObject({eventName: 'Hollis & June', isArchived: false, stageId: stage('RETAINER PAID').id});
    expect(WorkspaceController.getPrimaryClient(HOLLIS)?.isClient()).toBe(true);
    expect(project.feed?.items?.length).toBeGreaterThan(30);
    expect((await WorkspaceController.getWorkspaceAttachments(HOLLIS))?.fileAttachments?.length).toBeGreaterThan(3);
    expect(await WorkspaceController.getWorkspaceByEventId(eventId('Hollis & June'))).toBe(project);
  });

  // A 410 means that the project is gone for good, so the app drops it. A 503 may pass, so the
  // project stays in memory and the screen is told to do nothing.
  test.each([
    {fault: 'nothing', opened: 'its stage', action: 'reload', state: 'idle', isHeld: true},
    {fault: 410, action: 'deleted', isHeld: false},
    {fault: 503, action: 'none', isHeld: true},
  ])('a refresh with the error $fault tells the screen: $action', async ({fault, action, state, isHeld}) => {
    const project = await WorkspaceController.getWorkspace(HOLLIS);
    // The word "nothing" is no number, so the first row runs without a fault.
    if (typeof fault === 'number') await server.failNext(`m/workspaces/${HOLLIS}`, fault);
    const [response] = await WorkspaceController.refreshSpecificWorkspace(project, 'files', project.stageId);
    expect(response.action).toBe(action);
    // The rows with an error leave out the state, so undefined is expected for them.
    expect(response.entity?.isLoadingCompleted).toBe(state);
    expect(Boolean(WorkspaceController.getWorkspaceById(HOLLIS))).toBe(isHeld);
    expect(events().includes(EVENT.WORKSPACE._DELETED)).toBe(!isHeld); // the lists remove the project
    expect(events()).not.toContain(EVENT.PIPELINE._UPDATED);
  });

  test.each([
    {what: 'the member alone moves it', shown: 'PLANNING'},
    {what: 'the next request fails', fault: 503, shown: 'PLANNING'},
    {what: 'a colleague moves it again', colleague: 'COMPLETED', shown: 'COMPLETED'},
  ])(
    'a response that is older than a move to another stage does not undo it: $what',
    async ({fault, colleague, shown}) => {
      const project = await WorkspaceController.getWorkspace(HOLLIS);
      // Taken before the move, so it still has the old stage. The changed source serves as a mark
      // that shows later whether this response was used.
      const old = {...(await onServer(HOLLIS)), workspace_source: 'widget'};
      // Only the first call is replaced. It makes the move while the request is under way and then
      // returns the old record; later calls go to the server.
      const asked = vi.spyOn(WorkspaceService, 'getWorkspace').mockImplementationOnce(async () => {
        await WorkspaceController._moveWorkspaceToStage({workspace: project, newStage: stage('PLANNING')});
        if (colleague) await owner.put(`workspaces/${HOLLIS}/stages/${stage(colleague).id}`);
        if (fault) await server.failNext(`m/workspaces/${HOLLIS}`, fault);
        return old;
      });
      await WorkspaceController.getWorkspace(HOLLIS);
      // The app must ask again and not just keep its own stage: in the third row, the colleague's
      // later move to COMPLETED wins.
      expect(project).toMatchObject({stageId: stage(shown).id, isArchived: false});
      // If asking again fails, the old response is still used for the other fields, while the
      // stage stays as moved.
      if (fault) expect(project.workspaceSource).toBe('widget');
      expect(asked).toHaveBeenCalledTimes(2);
      // The spy would otherwise go on counting in the next row, and two calls would become four.
      asked.mockRestore();
    },
  );

  test('a project opens as an inquiry until it moves to another stage', async () => {
    const inquiry = await WorkspaceController.getWorkspace(INQUIRY);
    expect(WorkspaceController.isShowInquiryPage(inquiry)).toBe(true);
    expect(WorkspaceController.getWorkspaceModalData(inquiry)).toMatchObject({
      detailsType: 'inquiryDetails',
      identifier: 'full',
      selectedView: 'feed',
      extra: {workspaceId: INQUIRY, eventName: 'Nadia & Owen'},
    });
    // Changed only in memory. An archived project opens with its event details, even though its
    // stage is still the inquiry.
    inquiry.isArchived = true;
    expect(WorkspaceController.isShowInquiryPage(inquiry)).toBe(false);
    expect(WorkspaceController.getWorkspaceModalData(inquiry).detailsType).toBe('eventDetails');
  });

  test('an id from a link cannot change the URL of a request', async () => {
    const before = (await server.requests()).length;
    // Encoding doesn't change dots, and a URL drops "." and resolves ".." as a step up, so these
    // ids would lead to another address. They are rejected before a request is made.
    for (const id of ['', '..', '.'])
      await expect(WorkspaceController.getWorkspace(id)).rejects.toMatchObject({error: 1001});
    expect((await server.requests()).length).toBe(before);
    await expect(WorkspaceController.getWorkspace('../users/me')).rejects.toBeDefined();
    // The slashes are encoded, so the whole id stays one segment of the path and the server looks
    // for a project with that name.
    expect((await server.requests()).at(-1)?.path).toBe('/api/v2/m/workspaces/..%2Fusers%2Fme');
  });

  test('a search needs three letters and finds names with special characters', async () => {
    const before = (await server.requests()).length;
    // Two letters give an empty list without a request, as the count below confirms.
    expect(await WorkspaceController.getProjectsByString('ho')).toEqual([]);
    expect((await server.requests()).length).toBe(before);
    const found = {eventName: 'Hollis & June', workspaceId: HOLLIS, eventId: eventId('Hollis & June')};
    // An "&" that is not encoded would end the parameter in the URL, and the server would search
    // for "hollis " only.
    expect(await WorkspaceController.getProjectsByString('hollis & j')).toEqual([found]);
    expect(await WorkspaceController.getProjectsByString('a/b?c#d')).toEqual([]);
  });
});

describe('a new project', () => {
  const fields = {eventName: 'Ada & Lin', eventDate: 'Tue, Mar 5, 2030', eventEndDate: '', fullName: 'Ada Moss'};
  // The changes come last and so replace the default fields, for example only the name or the
  // date.
  const create = (changes = {}) =>
    WorkspaceController.createProject({...fields, email: 'ada@demo.example', ...changes});

  test('is stored with its client before its id is returned, and lists are updated after the counts', async () => {
    const id = (await create()) ?? '';
    const project = WorkspaceController.getWorkspaceById(id);
    // Months count from zero, so 2 is March. The date is midnight in local time.
    expect(project?.eventDate).toEqual(new Date(2030, 2, 5));
    expect(project?.getPrimaryClient({id: owner.id})?.email).toBe('ada@demo.example');
    // The date from the form is sent as 2030-03-05, and the empty end date as TBD.
    expect((await sent('POST')).at(-1)?.body).toMatchObject({event_date: '2030-03-05', event_end_date: 'TBD'});

    // The id is returned before the counts are loaded, so the events have to be awaited.
    await vi.waitFor(() => expect(events()).toContain(EVENT.PIPELINE._UPDATED));
    expect(events()).toContain(EVENT.WORKFLOW.PROJECT.CREATION._SUCCESS);
    expect(events()).toContain(EVENT.LOADING._DISMISS);
    // The seed has four active inquiries, and the new project is the fifth.
    expect(stage('INQUIRY').active).toBe(5);
  });

  test('hides the loading overlay although the counts cannot be loaded', async () => {
    // This is the request for the counts. The project is already stored by then, so its failure
    // must not look like a failed creation.
    await server.failNext('workspaces/pipeline');
    expect(await create()).toBeDefined();
    await vi.waitFor(() => expect(events()).toContain(EVENT.LOADING._DISMISS));
    expect(notices.texts()).toEqual([]);
  });

  test('can be tried again after a failure', async () => {
    await server.failNext('workspace/vendor_inquiries');
    // A failure gives undefined and a notice; the promise doesn't reject.
    expect(await create()).toBeUndefined();
    await vi.waitFor(() => expect(events()).toContain(EVENT.LOADING._DISMISS));
    expect(notices.texts()).toEqual(['Failed creating project']);
    // The fault was used up by the first attempt, so the repeated request gets through.
    notices.retry();
    await vi.waitFor(() => expect(events()).toContain(EVENT.WORKFLOW.PROJECT.CREATION._SUCCESS));
  });

  test('is found if the response was lost, and is never created twice', async () => {
    const creations = async () => (await sent('POST')).filter(({path}) => path.endsWith('vendor_inquiries')).length;
    // The server creates the project, but the app never gets the answer. It has to find the
    // project and return its id without a second POST.
    await server.dropNext('workspace/vendor_inquiries', {drop: 'afterwards'});
    const id = await create();
    expect(WorkspaceController.getWorkspaceById(id)?.eventName).toBe('Ada & Lin');
    expect([await creations(), notices.texts()]).toEqual([1, []]);
    // If the first creation were still to ask for the counts, it would use up the fault that is
    // set below for the second one.
    await vi.waitFor(() => expect(events()).toContain(EVENT.PIPELINE._UPDATED)); // the counts were requested

    await server.dropNext('workspace/vendor_inquiries', {drop: 'afterwards'});
    // Now the search for the lost project fails too, so the app can't know whether it was created
    // and reports an error.
    await server.failNext('workspaces/pipeline');
    expect(await create()).toBeUndefined();
    expect(notices.texts()).toEqual(['Failed creating project']);
    // Another name or another date is another project, so neither may be mistaken for the lost
    // one.
    const other = await create({eventName: 'Zoe & Max'});
    const otherDay = await create({eventDate: 'Wed, Mar 6, 2030'});
    // The same fields as in the failed attempt: this must return the project that the server
    // stored then.
    const second = await create();
    // Four different ids and undefined make five values. It shows that the last call found the
    // lost project and not the first one with the same name and date.
    expect(new Set([id, other, otherDay, second, undefined]).size).toBe(5);
    expect(WorkspaceController.getWorkspaceById(second)?.eventDate).toEqual(new Date(2030, 2, 5));
    // One POST each for the first, the lost, the renamed and the other-day project; the last call
    // sent none.
    expect(await creations()).toBe(4);
  });
});

describe('a move to another stage', () => {
  // Loads the project first, as the move needs the entity. The entity is returned so that tests
  // can see how it was changed in place.
  const move = async (name: string, onFinish?: () => void) => {
    const workspace = await WorkspaceController.getWorkspace(HOLLIS);
    await WorkspaceController._moveWorkspaceToStage({workspace, newStage: stage(name), onFinish});
    return workspace;
  };

  test('shows a notice and updates the counts; if the project is open, its screen shows the move', async () => {
    const onFinish = vi.fn();
    const workspace = await move('PLANNING', onFinish);
    expect(workspace.stageId).toBe(stage('PLANNING').id);
    expect((await onServer(HOLLIS)).stage_id).toBe(workspace.stageId);
    expect(notices.texts()).toEqual(['Moving to PLANNING', 'Project moved to PLANNING']);
    expect(stage('PLANNING').active).toBe(52);
    expect(onFinish).toHaveBeenCalledTimes(1);

    // Marks the project as open. The closing notice is then left out, and an event with the
    // project's id in its name tells the screen the new stage.
    WorkspaceController.workspaceAddedToFocus(HOLLIS);
    await move('COMPLETED');
    WorkspaceController.workspaceRemovedFromFocus();
    expect(notices.texts().at(-1)).toBe('Moving to COMPLETED');
    expect(announced).toContainEqual([`workspaceStageUpdatedRefresh_${HOLLIS}`, stage('COMPLETED').id]);
  });

  test('to the same stage does nothing, unless the project was archived', async () => {
    await move('RETAINER PAID');
    expect(notices.texts()).toEqual([]);
    const workspace = await WorkspaceController.getWorkspace(HOLLIS);
    await WorkspaceController._archiveWorkspace({data: {workspace, reason: 'Completed'}});
    expect(workspace.isArchived).toBe(true);
    // Archiving must not take the event away from the entity.
    expect(workspace.event).toBeDefined();
    expect(notices.texts()).toEqual(['Archiving project...', 'Project archived ']);

    // The stage is the same as before, but the project is archived, so the move has to go to the
    // server, where it makes the project active again.
    await move('RETAINER PAID');
    expect((await onServer(HOLLIS)).active_state).toBe(true);
    expect(workspace.isArchived).toBe(false);
  });

  test('can be tried again after a failure, and is kept if only the counts cannot be loaded', async () => {
    const path = `workspaces/${HOLLIS}/stages/${stage('PLANNING').id}`;
    await server.failNext(path);
    const workspace = await move('PLANNING');
    // After a failed request, the entity is in its old stage.
    expect(workspace.stageId).toBe(stage('RETAINER PAID').id);
    expect(notices.texts().at(-1)).toBe('Failed to move project stage');

    // Set before the retry, so the move itself works and only the counts fail. The success notice
    // has to appear anyway.
    await server.failNext('workspaces/pipeline');
    notices.retry();
    await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('Project moved to PLANNING'));
  });

  test('from a push message only changes the app, and an empty stage is ignored', async () => {
    const workspace = await WorkspaceController.getWorkspace(HOLLIS);
    const planning = stage('PLANNING').id;
    // The server already knows about this move, so only the entity changes. The empty stage after
    // it must not overwrite the new one.
    await localMoveWorkspaceToStage(HOLLIS, planning);
    await localMoveWorkspaceToStage(HOLLIS, '');
    expect(workspace.stageId).toBe(planning);
    await WorkspaceController.archiveWorkspace(HOLLIS);
    // The app may not hold the project that a message is about, so an unknown id must not throw.
    await WorkspaceController.archiveWorkspace('unknown');
    expect(workspace).toMatchObject({stageId: planning, isArchived: true});
    expect(await sent('PUT')).toEqual([]);
  });
});

test('a project can be archived again after a failure', async () => {
  const workspace = await WorkspaceController.getWorkspace(HOLLIS);
  await server.failNext(`workspaces/${HOLLIS}/block`);
  await WorkspaceController._archiveWorkspace({data: {workspace, reason: 'Spam'}});
  // The entity counts as archived only when the server has accepted it.
  expect(workspace.isArchived).toBe(false);
  expect(notices.texts().at(-1)).toBe('Failed to archive project');
  notices.retry();
  await vi.waitFor(() => expect(workspace.isArchived).toBe(true));
});

test('only deletes a project without payments or signatures', async () => {
  expect(await checkIsDeletableWorkspace(HOLLIS)).toBe(false);
  await WorkspaceController.removeWorkspace(HOLLIS, {workspaceName: 'Hollis & June'});
  expect(notices.texts()).toEqual(['Deleting Hollis & June…', 'Failed to delete']);
  // The event is announced although the server refuses the deletion, so it is no proof that the
  // project is gone.
  expect(events()).toContain(EVENT.WORKSPACE._DELETED);

  expect(await checkIsDeletableWorkspace(INQUIRY)).toBe(true);
  await WorkspaceController.removeWorkspace(INQUIRY);
  // No further notice follows a deletion that worked. Without a name in the options, the text uses
  // "Unnamed workspace".
  expect(notices.texts().at(-1)).toBe('Deleting Unnamed workspace…');
  await expect(WorkspaceController.getWorkspace(INQUIRY)).rejects.toMatchObject({details: {code: 410}});
});

test.each([
  {response: 'arrives', isListed: false},
  {response: 'is lost', next: {drop: 'afterwards'}, isListed: false},
  {response: 'is an error', next: {status: 503}, isListed: true},
] as const)(
  'after a deletion whose response $response, the project is still in the lists: $isListed',
  async ({next, isListed}) => {
    await WorkspaceController.getWorkspace(INQUIRY);
    // The row's settings come last and win: the second row loses the response after the deletion,
    // and the third gets an error with status 503. The method keeps the fault away from other
    // requests to the same path.
    if (next) await server.dropNext(`workspaces/${INQUIRY}`, {method: 'DELETE', drop: false, ...next});
    await WorkspaceController.removeWorkspace(INQUIRY);
    expect(notices.texts().includes('Failed to delete')).toBe(isListed);
    // After a lost response the project must be gone, because the server did delete it; after an
    // error it must still be there.
    expect(NonRealmWorkspaceManager.instance.getAllEntities().some(({id}) => id === INQUIRY)).toBe(isListed);
  },
);

describe('a new participant', () => {
  const notificationsText = {ongoing: 'Adding client...', done: 'Client added'};
  // The extra options come last, so a test can add a callback or replace the whole user.
  const add = (more = {}) =>
    WorkspaceController.addMemberToWorkspace({
      workspaceId: HOLLIS,
      user: {fullName: 'Ada Moss', email: 'ada@demo.example', systemUserType: 'client', address: ''},
      notificationsText,
      ...more,
    });
  const posts = async () => (await sent('POST')).filter(({path}) => path.endsWith('/members'));

  test('is in the project when the notice appears', async () => {
    const applyOnFinish = vi.fn();
    const added = await add({applyOnFinish});
    // The list of members has to be up to date once the promise resolves, without another load by
    // the test.
    expect(WorkspaceController.getWorkspaceById(HOLLIS)?.members?.some(({id}) => id === added?.id)).toBe(true);
    expect(added?.contactId).toBeDefined();
    expect(applyOnFinish).toHaveBeenCalledWith(added?.id);
    expect(notices.texts()).toEqual(['Adding client...', 'Client added']);
    expect((await posts())[0].body).toMatchObject({full_name: 'Ada Moss', address: null});
  });

  // The step after the addition can return false to hold back the success notice, for example
  // because it shows an error itself. Returning nothing, as in the test before, counts as success.
  test.each([
    {answer: true, told: ['Adding client...', 'Client added']},
    {answer: false, told: ['Adding client...']},
  ])('shows a success notice only if the step after it has worked: $answer', async ({answer, told}) => {
    expect(await add({applyOnFinish: async () => answer})).toBeDefined();
    expect(notices.texts()).toEqual(told);
  });

  test('is added only once if a later step fails and the member taps RETRY', async () => {
    // The member is added, but loading the project again fails.
    await server.failNext(`m/workspaces/${HOLLIS}`);
    expect(await add()).toBeDefined();
    expect(notices.texts().at(-1)).toBe('Failed adding participant');
    notices.retry();
    await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('Client added'));
    // RETRY goes on with the step that failed. Sending the POST again would add the participant a
    // second time.
    expect(await posts()).toHaveLength(1);
  });

  test('is found in the project after a lost response; a failed change of their role shows an error', async () => {
    await WorkspaceController.getWorkspace(HOLLIS);
    const lose = () => server.dropNext(`workspaces/${HOLLIS}/members`, {drop: 'afterwards'});
    await lose();
    // The capitals and the space at the end must not keep the app from recognising the stored
    // email.
    const user = {fullName: 'Ada Moss', email: 'Ada@Demo.example ', systemUserType: 'client'};
    const added = await add({user});
    expect(WorkspaceController.getWorkspaceById(HOLLIS)?.members?.at(-1)).toMatchObject({...added, name: 'Ada Moss'});
    expect(notices.texts()).toEqual(['Adding client...', 'Client added']);

    await lose();
    // The email is found in the project, but still with the role of a client. The change to vendor
    // isn't confirmed, so this counts as a failure.
    expect(await add({user: {...user, systemUserType: 'vendor'}})).toBeUndefined();
    expect(notices.texts().at(-1)).toBe('Failed adding participant');
  });

  test('has no RETRY button in the notice if the form is still open', async () => {
    await server.failNext(`workspaces/${HOLLIS}/members`);
    await add({hasForm: true});
    expect(notices.texts().at(-1)).toBe('Failed adding participant');
    // The member can send the open form again, so a second way to retry is left out.
    expect(notices.shown.at(-1)?.onRetry).toBeUndefined();
  });

  test('can be reported to a screen instead of showing notices', async () => {
    await server.failNext(`workspaces/${HOLLIS}/members`);
    const adding = EVENT.PAYABLE._ADD_BILL_TO;
    expect(await add({eventToSendOnAddId: adding})).toBeUndefined();
    // The screen gets true at the start and false at the end, and the notice about the ongoing
    // work is left out. The error is still shown as a notice.
    expect(announced.filter(([event]) => event === adding)).toEqual([
      [adding, true],
      [adding, false],
    ]);
    expect(notices.texts()).toEqual(['Failed adding participant']);
  });

  test('can be removed', async () => {
    const project = await WorkspaceController.getWorkspace(projectId('Okafor Anniversary Dinner'));
    await WorkspaceController.removeParticipantFromWorkspace(project.id, personId('Chidi Okafor'));
    expect(project.members?.some(({id}) => id === personId('Chidi Okafor'))).toBe(false);
    expect(notices.texts()).toEqual(['Successfully removed "Chidi"']);
  });

  test('counts as removed if the response was lost or a colleague has already removed them', async () => {
    const [project, client] = [projectId('Okafor Anniversary Dinner'), personId('Chidi Okafor')];
    // The star stands for the id of the member in the path.
    await server.dropNext(`workspaces/${project}/members/*`, {drop: 'afterwards'});
    await WorkspaceController.removeParticipantFromWorkspace(project, client);
    // The participant is already gone on the server by now. The wish is fulfilled either way, so
    // the member sees a success.
    await WorkspaceController.removeParticipantFromWorkspace(project, client);
    expect(notices.texts()).toEqual(Array(2).fill('Successfully removed "Chidi"'));
  });

  // In the first row the removal itself fails. In the second it works and only loading the project
  // again fails, which must not be reported as an error.
  test.each([
    [`workspaces/${HOLLIS}/members/*`, 'Failed removing participant'],
    [`m/workspaces/${HOLLIS}`, 'Successfully removed'],
  ])('is removed if the notice says so, although %s fails', async (path, notice) => {
    const {members = []} = await WorkspaceController.getWorkspace(HOLLIS);
    await server.failNext(path);
    await WorkspaceController.removeParticipantFromWorkspace(
      HOLLIS,
      members.find(member => member.isClient())?.id ?? '',
    );
    expect(notices.texts()).toEqual([expect.stringContaining(notice)]);
  });
});

describe('feed items that the member has seen', () => {
  // Leaves out the member's own items, since these are never reported as seen.
  const unseen = async (id: string) => {
    const {feed} = await WorkspaceController.getWorkspace(id);
    return (feed?.items ?? []).filter(({seenAt, senderId}) => !seenAt && senderId !== owner.id);
  };
  const calls = async () => (await sent('PUT')).filter(({path}) => path.endsWith('/seen'));

  test('are sent in one request for each project after the member has stopped scrolling', async () => {
    const [[first, second], [other]] = [await unseen(HOLLIS), await unseen(INQUIRY)];
    // Started only after the projects are loaded, and limited to the timeouts, so dates stay real.
    vi.useFakeTimers({toFake: ['setTimeout', 'clearTimeout']});
    WorkspaceController.markSingleFeedItemAsSeen(HOLLIS, first);
    vi.advanceTimersByTime(7000);
    // Comes 7 seconds after the first item and must still join its request, so the items have to
    // be held back for longer than that.
    WorkspaceController.markSingleFeedItemAsSeen(HOLLIS, second);
    WorkspaceController.markSingleFeedItemAsSeen(INQUIRY, other);
    vi.advanceTimersByTime(7000);
    // A repeated item must not appear twice in the request, and the member's own item below must
    // not appear at all.
    WorkspaceController.markSingleFeedItemAsSeen(HOLLIS, first);
    WorkspaceController.markSingleFeedItemAsSeen(HOLLIS, {id: 'own', senderId: owner.id, seenAt: undefined});
    // The clock is now at 15 seconds, 8 seconds after the last new items, and both requests must
    // have started.
    vi.advanceTimersByTime(1000);
    vi.useRealTimers();

    // The items get their time only after the requests, so the test waits for all three before it
    // looks at what was sent.
    await vi.waitFor(() => expect([first.seenAt, second.seenAt, other.seenAt]).not.toContain(undefined));
    expect((await calls()).map(({body}) => (body as {item_ids: string[]}).item_ids)).toEqual(
      expect.arrayContaining([[first.id, second.id], [other.id]]),
    );
  });

  test('are not sent after the member has switched the company', async () => {
    const [first] = await unseen(HOLLIS);
    vi.useFakeTimers({toFake: ['setTimeout', 'clearTimeout']});
    WorkspaceController.markSingleFeedItemAsSeen(HOLLIS, first);
    // Drops the items that are still waiting. Otherwise they would be sent in the name of the
    // company that the member has switched to.
    WorkspaceController.resetLocalCache();
    // Longer than the 15 seconds that were enough in the test before, so a timer that was left
    // over would have fired.
    vi.advanceTimersByTime(20_000);
    vi.useRealTimers();
    expect(await calls()).toEqual([]);
  });
});

test('a colleague who signs in on the same device sees the new stage of a project', async () => {
  const workspace = await WorkspaceController.getWorkspace(HOLLIS);
  await WorkspaceController._moveWorkspaceToStage({workspace, newStage: stage('PLANNING')});
  const planning = workspace.stageId;
  // Signs in without resetting the server, so the move is kept there while the entities of the
  // first member are removed.
  await signInMember(server, 'member');
  expect(NonRealmWorkspaceManager.instance.getById(HOLLIS)).toBeUndefined();
  // With the entity gone, the stage can come only from the server.
  expect((await WorkspaceController.getWorkspace(HOLLIS)).stageId).toBe(planning);
});
