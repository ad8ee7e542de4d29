/*
 * Checks what a member sees while moving between two companies on a test server: the studio, where
 * each test begins, and the paper company. The tests fill stores and caches in the studio, switch
 * with `enterCompany`, and then look for leftovers. Some make a request fail during the switch and
 * expect the former company back. `shown` collects the visible state so that it can be compared
 * before and after, and `listsAreThere` waits for what `enterCompany` loads in the background. The
 * last test checks the public links of the connected company.
 */
import {autorun} from 'mobx';
import {beforeEach, expect, test, vi} from 'vitest';
import {refreshCompanySettings} from '@/controllers/Calendar/teamCalendars';
import {TimeTrackerController} from '@/controllers/TimeTracker/TimeTrackerController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {getWorkspace} from '@/model/controllers/workspace/fetching';
import {serverWithMember} from '@/model/testing';
import {personId} from '@/server/seed/contacts';
import {ids} from '@/server/seed/ids';
import {projectId} from '@/server/seed/projects';
import {rootStore} from '@/stores/rootStore';
import {enterCompany} from './enterCompany';
import {contactFormLink, giftCardLink} from './publicLinks';

const THEO = {team_theo: {name: 'Theo Park', color: '', value: true}};

const server = serverWithMember();

// Stores and caches are shared by all tests here, and several tests end in the paper company.
// Entering the studio again gives each test the same start.
beforeEach(async () => {
  await enterCompany(ids.studio);
  await listsAreThere();
});

/**
 * `enterCompany` starts loading the lists without waiting for them, so this polls until they have
 * arrived. It expects at least one task, so it suits the studio but would time out for a company
 * without tasks.
 */
const listsAreThere = () =>
  vi.waitFor(() => {
    expect(rootStore.leadForms.isLoading).toBe(false);
    expect(rootStore.flowTemplatesStore.isLoading).toBe(false);
    expect(rootStore.countStore.tasksCount).toBeGreaterThan(0);
    expect(rootStore.notificationsStore.notificationsTabData.status).toBe('ready');
  });

/**
 * `companyName` comes from the connected company and `memberOf` from the member's record. These
 * are separate sources that can drift apart, so both are checked.
 */
const shown = () => ({
  companyName: CompanyController.getConnectedCompany()?.name,
  signedInto: rootStore.userStore.companyName,
  memberOf: UserController.getConnectedUser().companyId,
  images: rootStore.companyStore.companyImages.length,
  templates: rootStore.flowTemplatesStore.allMyTemplates.length,
  folders: rootStore.flowTemplatesStore.folders.length,
  leadForms: rootStore.leadForms.leadFormsList.length,
  tasks: rootStore.countStore.tasksCount,
  isTeamSeen: rootStore.userStore.shareTeamMembersCalendar,
  colleagues: rootStore.calendarStore.memberCalendarsVisibility,
  hasItsNotification: rootStore.notificationsStore.notificationsTabData.listViewData.some(({id}) => id === 'paid'),
});

test('after a switch, no data of the former company is shown', async () => {
  rootStore.notificationsStore.setNotificationsTabData({listViewData: [{id: 'paid', dataProps: {}}]});
  rootStore.alternateOnboardingStore.setAlternateOnboardingData({onboardingTemplate: {_id: 'of the studio'}});
  // `enterCompany` leaves `isTeamSeen` at null. Reading the settings again gives it a value, so
  // that the switch has something to clear.
  await refreshCompanySettings();
  rootStore.calendarStore.setMemberCalendarVisibility(THEO);
  expect(shown()).toMatchObject({
    companyName: 'Juniper Lane Studio',
    memberOf: ids.studio,
    images: 6,
    isTeamSeen: true,
    hasItsNotification: true,
  });

  await enterCompany(ids.paper);

  // There is no wait for the lists here: this is the state just as `enterCompany` leaves it, when
  // old data would be most likely to show.
  expect(shown()).toMatchObject({
    companyName: 'Harbor Paper',
    memberOf: ids.paper,
    hasItsNotification: false,
    tasks: 0,
    isTeamSeen: null,
  });
  // Looks for one image of the studio by name, because the new company may already have images of
  // its own.
  expect(rootStore.companyStore.companyImages.filter(({name}) => name === 'vineyard')).toEqual([]);
  expect(rootStore.calendarStore.memberCalendarsVisibility).toEqual({});
  expect(rootStore.alternateOnboardingStore.alternateOnboardingData.onboardingTemplate).toBeUndefined();
  expect(rootStore.flowTemplatesStore.allMyTemplates).toEqual([]);
});

test('notes about a client are not shown in another company', async () => {
  const client = personId('Ruth Grant');
  // Loading the project also puts its people into the cache, including the client with the
  // studio's notes.
  const project = await getWorkspace(projectId('Hollis & June'));
  expect(UserController.getCachedUser(client)?.notes).toBe('Mother of Hollis. Pays the retainer.');

  await server.failNext(`companies/${ids.paper}`);
  await expect(enterCompany(ids.paper)).rejects.toBeDefined();
  // `toBe` asks for the same object, not an equal one: after a failed switch, the held records
  // themselves go back into the cache, so screens that hold them stay up to date.
  expect(WorkspaceController.getWorkspaceById(project.id)).toBe(project);
  expect(UserController.getCachedUser(client)?.notes).toBe('Mother of Hollis. Pays the retainer.');

  await enterCompany(ids.paper);
  // The client now belongs to a project in the paper company too. Loading that project must create
  // a new record: merging into the old one would keep the studio's notes, because the response has
  // none to replace them.
  await server.set('project', projectId('Thank-you Cards for June'), {member_ids: [client]});
  await getWorkspace(projectId('Thank-you Cards for June'));
  expect(UserController.getCachedUser(client)).toMatchObject({name: 'Ruth Grant', notes: undefined});
  expect(WorkspaceController.getWorkspaceById(project.id)).toBeUndefined();
});

test('screens keep following the member’s record after a switch and after a failed switch', async () => {
  let shownName: string | null | undefined;
  // Stands in for a screen: it runs again when the connected user or that user's name changes. If
  // a switch put another record in place unnoticed, the next rename would not reach `shownName`.
  const stop = autorun(() => {
    shownName = UserController.getConnectedUser().name;
  });
  const rename = (name: string) => Object.assign(UserController.getConnectedUser(), {name});
  await enterCompany(ids.paper);
  rename('Nora Vale');
  expect(shownName).toBe('Nora Vale');

  await server.failNext(`companies/${ids.studio}`, 503, {times: 1});
  await expect(enterCompany(ids.studio)).rejects.toBeDefined();
  rename('Nora Moss');
  expect(shownName).toBe('Nora Moss');
  stop();
});

test('time tracking continues after a switch, and its project is only shown in its own company', async () => {
  const tracker = TimeTrackerController.instance;
  tracker.setTrackedWorkspace({id: 'p1', eventName: 'Hollis & June'});
  tracker.startTrackTime();
  await enterCompany(ids.paper);
  expect(tracker.trackedWorkspace).toBeNull();
  // The app asks before it saves these hours for another company.
  expect(tracker.foreignWorkspace?.eventName).toBe('Hollis & June');
  // The recording outlasts both switches. Back in its own company, its project moves from
  // `foreignWorkspace` to `trackedWorkspace` again.
  await enterCompany(ids.studio);
  expect(tracker.trackedWorkspace).toMatchObject({workspaceId: 'p1'});
  expect(tracker.foreignWorkspace).toBeNull();
  // The tracker is a single shared instance, so a running recording would carry over into the
  // following tests.
  tracker.discardRecording();
});

// The two cases stop the switch at different steps: the first before the new member's record is
// there, the second when that record is already in use and must be undone.
test.each([
  ['the member', 'users/*'],
  ['the company', `companies/${ids.paper}`],
])('if %s cannot be loaded, the former company is restored', async (_, path) => {
  await refreshCompanySettings();
  rootStore.calendarStore.setMemberCalendarVisibility(THEO);
  // Taken before the next request, which changes `companyId` in the member's record. Taken later,
  // it would hold the wrong company as the state to go back to.
  const before = shown();
  // The response for this project puts the other company into the member's record.
  await getWorkspace(projectId('Thank-you Cards for June'));
  expect(UserController.getConnectedUser().companyId).toBe(ids.paper);
  await server.failNext(path, 503, {times: 1});

  await expect(enterCompany(ids.paper)).rejects.toBeDefined();

  // The failed switch has emptied the lists, and they load again in the background, so comparing
  // at once would find them empty.
  await listsAreThere();
  expect(shown()).toEqual(before);
});

test('public links use the domain that clients know', () => {
  const company = CompanyController.getConnectedCompany();
  if (!company) throw new Error('no company');
  const form = {id: 'a1'};
  expect(contactFormLink(company, form)).toBe(`${server.url}/widget/juniper-lane/cf_id/a1`);

  company.companyCustomDomains = [{fullHostName: 'clients.juniperlane.example', validationStatus: 'active'}];
  expect(giftCardLink(company, form)).toBe('https://clients.juniperlane.example/giftcard/a1');
  // A domain that is still pending is not used. The link falls back to the company's subdomain,
  // which in the seed data is the same host as the active domain above.
  company.companyCustomDomains = [{fullHostName: 'new.juniperlane.example', validationStatus: 'pending'}];
  expect(giftCardLink(company, form)).toBe('https://clients.juniperlane.example/giftcard/a1');
  // With no prefix left there is no subdomain either, so the app's general address is used.
  company.companyUrlPrefixes = [];
  expect(giftCardLink(company, form)).toBe(`${server.url}/giftcard/a1`);
});
