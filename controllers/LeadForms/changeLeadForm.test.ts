/*
 * Checks that changes of a lead form reach both the server and the store, against a real test
 * server that can fail, delay or lose responses. Each test opens a form as the store's current
 * item, runs a change and compares the form that the store holds afterwards. The server is started
 * once for the file and reset before each test.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {CompanyController} from '@/model/controllers/CompanyController';
import {signInMember} from '@/model/testing';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {connectAutomation, removeAutomation, turnOffLeadForm, turnOnLeadForm} from './changeLeadForm';

let server: Awaited<ReturnType<typeof startForTests>>;
const {leadForms} = rootStore;

beforeAll(async () => {
  server = await startForTests();
});
// The order matters: the reset clears what the last test left, the sign-in gives the company's id,
// and the lists are fetched for that company.
beforeEach(async () => {
  await server.reset();
  const {user} = await signInMember(server);
  await CompanyController.updateCompany(user?.companyId ?? '');
  await Promise.all([CompanyController.fetchLeadForms(), CompanyController.fetchAutomations()]);
});
afterAll(() => server.close());

/**
 * Returns a getter, because a change or a reload can put a new object in the store. It fails the
 * test if the form has disappeared.
 */
function openForm(title: string) {
  leadForms.setCurrentItem(leadForms.leadFormsList.find(form => form.title === title));
  return () => leadForms.currentItem ?? expect.fail('the form has gone');
}

test('a change of a lead form is shown even if the reload fails, and also after the next reload', async () => {
  const form = openForm('Wedding inquiries');
  const automation = String(leadForms.automationsList[0]._id);

  // The rows build on each other: the second removes the automation that the first connected, and
  // the fourth turns on what the third turned off.
  for (const [run, shown] of [
    [() => connectAutomation(form(), automation), {public_flow_workflow_id: automation}],
    [() => removeAutomation(form()), {public_flow_workflow_id: null}],
    [() => turnOffLeadForm(form()), {public_flow_status: 'inactive'}],
    [() => turnOnLeadForm(form()), {public_flow_status: 'live'}],
  ] as const) {
    // The change itself doesn't go to this path, so the failure hits the reload that follows it.
    await server.failNext('company/*');
    await run();
    expect(form()).toMatchObject(shown);
    // This reload succeeds, so the second check compares with what the server has really saved.
    await CompanyController.fetchLeadForms();
    expect(form()).toMatchObject(shown);
  }
});

test('a change that the server refuses rejects and leaves the form as it was', async () => {
  const form = openForm('Family sessions');
  const before = form();
  // Each refusal is set up right before its change, on the one path that this change uses.
  await server.failNext(`flow/${before._id}/configuration`);
  await expect(removeAutomation(before)).rejects.toBeDefined();
  await server.failNext(`public/${before._id}/deactivate`);
  await expect(turnOffLeadForm(before)).rejects.toBeDefined();
  expect(form()).toEqual(before);
});

test("a change whose response is lost counts as saved, and an older list doesn't undo it", async () => {
  const form = openForm('Wedding inquiries');
  // The server carries out the request and then drops the response. The rejection leaves the
  // outcome open, so `change` reloads the list and finds 'inactive' there.
  await server.dropNext(`public/${form()._id}/deactivate`, {drop: 'afterwards'});
  await turnOffLeadForm(form());
  expect(form().public_flow_status).toBe('inactive');

  const older = form();
  // Prepares a late list in which the form is still inactive, as it was before the next change.
  await server.delayNext('company/*', 200, {status: 200, body: [older]});
  const reloaded = CompanyController.fetchLeadForms();
  // The slow reload must have reached the server first; otherwise the reload inside
  // `turnOnLeadForm` could receive the outdated list.
  await vi.waitFor(async () => expect((await server.requests()).at(-1)?.path).toMatch(/company/));
  await turnOnLeadForm(older);
  await reloaded;
  expect(form().public_flow_status).toBe('live');
});
