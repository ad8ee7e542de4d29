/*
 * Tests connecting an automation to the open lead form against a test server. The result is read
 * in two places: the store's current form, which the member sees, and the requests that the server
 * has received. Each test starts from a reset server, a signed-in member and freshly fetched forms
 * and automations.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {CompanyController} from '@/model/controllers/CompanyController';
import {signInMember} from '@/model/testing';
import {startForTests} from '@/service/testing';
import {rootStore} from '@/stores/rootStore';
import {connectAutomation} from './connectAutomation';

let service: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  service = await startForTests();
});
beforeEach(async () => {
  await service.reset();
  const {user} = await signInMember(service);
  await CompanyController.updateCompany(user?.companyId ?? '');
  await Promise.all([CompanyController.fetchLeadForms(), CompanyController.fetchAutomations()]);
});
afterAll(() => service.close());

const connected = () => rootStore.leadForms.currentItem?.public_flow_workflow_id;
/**
 * Keeps only the requests that set a form's configuration, so the fetches of the setup don't
 * count.
 */
const configurations = async () =>
  (await service.requests()).filter(({path}) => path.endsWith('/configuration')).map(({path, body}) => ({path, body}));

test('an automation that is connected shows as connected, although the reload fails', async () => {
  const {leadForms} = rootStore;
  const [form] = leadForms.leadFormsList;
  const automation = String(leadForms.automationsList.at(-1)?._id);
  leadForms.setCurrentItem(form);

  // Only the reload meets this failure. The automation shows anyway because `connectAutomation`
  // updates the current form before it reloads.
  await service.failNext('company/*');
  await connectAutomation(automation);
  expect(connected()).toBe(automation);
  // A reload that works replaces the local guess with the server's own data, and the automation is
  // still there.
  await CompanyController.fetchLeadForms();
  expect(connected()).toBe(automation);
});

test('one that the server refuses does not, and without a lead form nothing is sent', async () => {
  const {leadForms} = rootStore;
  const automation = String(leadForms.automationsList.at(-1)?._id);
  // Without an open form the function throws before it calls the server, hence the empty list of
  // requests below.
  leadForms.setCurrentItem(undefined);
  await expect(connectAutomation(automation)).rejects.toBeDefined();
  expect(await configurations()).toEqual([]);

  const [form] = leadForms.leadFormsList;
  leadForms.setCurrentItem(form);
  // Read before the attempt, since the form may already have an automation, which the refusal has
  // to leave in place.
  const before = connected();
  await service.failNext(`flow/${form._id}/configuration`);
  await expect(connectAutomation(automation)).rejects.toBeDefined();
  expect(connected()).toBe(before);
});
