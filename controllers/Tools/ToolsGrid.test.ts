import {afterAll, beforeAll, expect, test} from 'vitest';
import {StatsigController} from '@/core/StatsigController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {signInMember} from '@/model/testing';
import {ids} from '@/server/seed/ids';
import {startForTests} from '@/server/testing';
import {ToolsGrid} from './ToolsGrid';

let service: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  service = await startForTests();
});
afterAll(() => service.close());

const shown = () =>
  Object.fromEntries(ToolsGrid.getGridItems().map(({title, data}) => [title, data.map(({text}) => text).join(', ')]));

test('a new member who only works for a business sees what everybody has', async () => {
  await signInMember(service, 'member');
  await CompanyController.updateCurrentCompany();
  expect(shown()).toEqual({
    PRODUCTIVITY: 'Tasks, Scheduler, Contacts, Time tracker, Library, Breathe, Refer & Earn, Blog',
    FINANCE: 'Payments, Reports',
    'LEAD CAPTURE': 'Contact forms',
  });
});

test('flags, gates and the role add tools in their places', async () => {
  const {user} = await signInMember(service, 'owner');
  await StatsigController.init();
  await StatsigController.updateUserData(user);
  expect(shown()).toEqual({
    PRODUCTIVITY: 'Tasks, Scheduler, Contacts, Time tracker, My templates, Library, Breathe, Refer & Earn, Blog',
    FINANCE: 'Dashboard, Payments, Reports, Profit & Loss',
    'LEAD CAPTURE': 'Contact forms, Lead Forms, Gift cards',
    COMMUNITY: 'Directory',
  });
});

test('a manager sees the profit without owning the business, and no more than their account has', async () => {
  await service.set('login', ids.admin, {needs_code: false});
  await signInMember(service, 'admin');
  await CompanyController.updateCurrentCompany();
  expect(shown()).toEqual({
    PRODUCTIVITY: 'Tasks, Scheduler, Contacts, Time tracker, My templates, Library, Breathe, Refer & Earn, Blog',
    FINANCE: 'Dashboard, Payments, Reports, Profit & Loss',
    'LEAD CAPTURE': 'Contact forms',
  });
});
