/*
 * Runs the actions of the newer guide against a test server, through `onPress` of the built steps
 * as the screen would. `SetupGuideHelper.init` has to run after the sign-in and before `stepOf`,
 * because the steps come from the store. The tests delete the test file or its project on the
 * server, let requests fail and switch companies, and then check that a replacement is made only
 * when it is needed. Counting the server's requests shows that nothing was created twice.
 */
import {beforeEach, expect, test} from 'vitest';
import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {connectFeatures} from '@/controllers/App/connectFeatures';
import {enterCompany} from '@/controllers/Company/enterCompany';
import {PersistenceController} from '@/core/PersistenceController';
import {FlowController} from '@/model/controllers/FlowController';
import {serverWithMember, signInMember} from '@/model/testing';
import {shownAlerts} from '@/platform/dialogs/index.node';
import {ids} from '@/server/seed/ids';
import {rootStore} from '@/stores/rootStore';
import {getSetupGuideData} from './guideEntries';
import {SetupGuideHelper} from './SetupGuideHelper';
import {createTestFileIfNeeded, getTestFileId} from './testFileOfGuide';

const {SEND_TEST_FILE, TEST_PROJECT, GET_QUILLNEST_DESKTOP} = SetupGuideStepsKeys;
const server = serverWithMember();
beforeEach(() => PersistenceController.deleteAll()); // resets the completed steps, which stay in memory
const stepOf = (key: string) => rootStore.setupGuideStore.setupGuideData.setupGuideItems[key];

test.each([
  {step: SEND_TEST_FILE, path: 'client_pending_task', subject: /test/},
  {step: GET_QUILLNEST_DESKTOP, path: 'm/users/*', subject: /on your computer/},
])('$step is completed when its email was sent, and a failure shows an error', async ({step, path, subject}) => {
  const {email} = (await signInMember(server, 'new')).user;
  await SetupGuideHelper.init();
  // Two calls at the same time share one pending promise, which the count of template imports
  // below confirms.
  await Promise.all([createTestFileIfNeeded(), createTestFileIfNeeded()]);

  // Only a POST fails, so reads under the same path still work.
  await server.failNext(path, 503, {method: 'POST'});
  await stepOf(step).onPress('guide');
  // `splice` also empties the list, so that the check after the second press sees new alerts only.
  expect(shownAlerts.splice(0)).toMatchObject([{title: 'Oops...'}]);
  // The action returns before `setItemCompleted` if its request has failed.
  expect(stepOf(step).isCompleted).toBe(false);

  await stepOf(step).onPress('guide');
  expect(shownAlerts).toEqual([]);
  // The action doesn't wait for the save on the server, but the step is marked before that save
  // begins, so the result is visible here already.
  expect(stepOf(step).isCompleted).toBe(true);
  expect(await server.outbox()).toContainEqual(
    expect.objectContaining({to: email, subject: expect.stringMatching(subject)}),
  );
  const made = (await server.requests()).filter(({path}) => path.endsWith('import_onboarding_flow_template'));
  expect(made).toHaveLength(1);
});

test('a member who has deleted the test project gets one new test file and can send it', async () => {
  const member = await signInMember(server, 'new');
  await SetupGuideHelper.init();
  const first = await getTestFileId();
  // The project is deleted on the server only, so the guide's entry still holds the old ids.
  await member.delete(`workspaces/${FlowController.getFlowWithId(first)?.workspaceId}`);

  const [second, sameAgain] = await Promise.all([getTestFileId(), getTestFileId()]);
  expect(second).not.toBe(first);
  expect(sameAgain).toBe(second);
  await stepOf(SEND_TEST_FILE).onPress('guide');
  expect(await server.outbox()).toHaveLength(1);
  // One request for the first file and one for its replacement. The two calls at the same time
  // caused a single one.
  expect((await server.requests()).filter(({path}) => path.endsWith('flow/instance'))).toHaveLength(2);

  // A failed refresh must not count as a missing file, or a third file would be created here.
  await server.failNext(`m/flow/${second}`);
  expect(await getTestFileId()).toBe(second);
});

test('a deleted test project is created again, and a deleted test file is created again in the same project', async () => {
  connectFeatures();
  const member = await signInMember(server, 'new');
  await SetupGuideHelper.init();
  const file = await getTestFileId();
  const {testProjectId: first} = getSetupGuideData();
  await member.delete(`flow/${file}`);
  // The project still exists, so this step doesn't look for the deleted file and the project's id
  // stays.
  await stepOf(TEST_PROJECT).onPress('guide');
  expect(getSetupGuideData().testProjectId).toBe(first);

  // Sending needs the file, so it is made again now, and the existing project is handed over to
  // hold it.
  await stepOf(SEND_TEST_FILE).onPress('guide');
  expect(await server.outbox()).toHaveLength(1);
  expect(FlowController.getFlowWithId(await getTestFileId())?.workspaceId).toBe(first);

  await member.delete(`workspaces/${first}`);
  await stepOf(TEST_PROJECT).onPress('guide');
  const {testProjectId: second} = getSetupGuideData();
  expect(second).not.toBe(first);
  // The new id must belong to a project on the server, not just stand in the guide's entry.
  expect((await member.get(`m/workspaces/${second}`)).status).toBe(200);
});

test("each of the member's companies has its own test file and keeps it", async () => {
  connectFeatures();
  const first = await getTestFileId();
  const {testProjectId} = getSetupGuideData();
  await enterCompany(ids.paper);
  await SetupGuideHelper.init();
  // The entry's top-level ids belong to the first company and are visible here until this company
  // has its own. Both checks compare the company, so neither the project nor the file is accepted
  // and new ones are made.
  await stepOf(TEST_PROJECT).onPress('guide');
  expect(getSetupGuideData().testProjectId).not.toBe(testProjectId);
  const second = await getTestFileId();
  expect(FlowController.getFlowWithId(second)).toMatchObject({companyId: ids.paper});

  for (const [companyId, flowId] of [
    [ids.studio, first],
    [ids.paper, second],
  ]) {
    await enterCompany(companyId);
    // The first of the next two calls meets the failed refresh and the second one a working
    // server. Both must give the file of the company that was entered.
    await server.failNext('m/flow/*');
    expect(await getTestFileId()).toBe(flowId);
    expect(await getTestFileId()).toBe(flowId);
    // The project's id has to change together with the company, as the file's does.
    expect(getSetupGuideData().testProjectId).toBe(FlowController.getFlowWithId(flowId)?.workspaceId);
  }
});
