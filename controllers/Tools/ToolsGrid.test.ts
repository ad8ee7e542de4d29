/*
 * Checks which tools the grid offers to a plain member, an owner and an administrator. One server
 * serves the whole file, while storage and feature gates are reset before each test, so that no
 * test depends on the one before it. Each test signs in, updates the data that the tools depend
 * on, and compares the complete grid.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {StatsigController} from '@/core/StatsigController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {signInMember} from '@/model/testing';
import {storage} from '@/platform/storage';
import {ids} from '@/server/seed/ids';
import {startForTests} from '@/server/testing';
import {ToolsGrid} from './ToolsGrid';

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
  await server.connectApp();
});
beforeEach(async () => {
  storage.clear();
  await StatsigController.init(); // closes all feature gates, because no experiments are stored
});
afterAll(() => server.close());

/**
 * Reduces the grid to section titles with their tool names in one string, so the order of tools
 * within a section is compared too. The order of the sections isn't, because `toEqual` ignores the
 * order of keys.
 */
const shown = () =>
  Object.fromEntries(ToolsGrid.getGridItems().map(({title, data}) => [title, data.map(({text}) => text).join(', ')]));

test("a member who doesn't own the company sees the tools that everyone has", async () => {
  await signInMember(server, 'member');
  await CompanyController.updateCurrentCompany();
  expect(shown()).toEqual({
    PRODUCTIVITY: 'Tasks, Scheduler, Contacts, Time tracker, Library, Breathe, Refer & Earn, Blog',
    FINANCE: 'Payments, Reports',
    'LEAD CAPTURE': 'Contact forms',
  });
});

test("feature flags, feature gates and the member's role add tools in the right order", async () => {
  const {user} = await signInMember(server, 'owner');
  await StatsigController.updateUserData(user);
  // Opportunities is absent from COMMUNITY because `IS_IPHONE` is false in this test run.
  expect(shown()).toEqual({
    PRODUCTIVITY: 'Tasks, Scheduler, Contacts, Time tracker, My templates, Library, Breathe, Refer & Earn, Blog',
    FINANCE: 'Dashboard, Payments, Reports, Profit & Loss',
    'LEAD CAPTURE': 'Contact forms, Lead Forms, Gift cards',
    COMMUNITY: 'Directory',
  });
});

test("an administrator who doesn't own the company also sees Profit & Loss, but no tools that their account lacks", async () => {
  // This has to come before the sign-in, which uses the stored login.
  await server.set('login', ids.admin, {needs_code: false});
  const {user} = await signInMember(server, 'admin');
  await StatsigController.updateUserData(user);
  await CompanyController.updateCurrentCompany();
  expect(shown()).toEqual({
    PRODUCTIVITY: 'Tasks, Scheduler, Contacts, Time tracker, My templates, Library, Breathe, Refer & Earn, Blog',
    FINANCE: 'Payments, Reports, Profit & Loss',
    'LEAD CAPTURE': 'Contact forms',
  });
});
