/*
 * Checks what happens to the stores in a restart, with damaged or full storage, and in a logout. A
 * restart is a second root store over the same storage, so it knows only what the first one has
 * saved. The tests change stores through a root from `started`, then look at the stores themselves
 * or, with `stored`, at the saved JSON. All tests share one storage, so it is emptied before each
 * of them.
 */
import {autorun} from 'mobx';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import {storage} from '@/platform/storage';
import {createRootStore} from './rootStore';

const stored = (key: string) => JSON.parse(storage.getItem(key) ?? 'null');

/**
 * No store exists yet when `hydrateStores` runs here. Each one reads its snapshot later, when the
 * test first uses it.
 */
async function started() {
  const stores = createRootStore();
  await stores.hydrateStores();
  return stores;
}

beforeEach(() => storage.clear());
afterEach(() => vi.restoreAllMocks());

test('the choices of the member are restored after a restart', async () => {
  const before = await started();
  before.userStore.setUserId('u1');
  before.loginStore.isLoggedIn = true;
  before.colorsStore.push('#5E30E3');
  before.calendarStore.setIsFilterPayments(false);
  before.calendarStore.setMemberCalendarVisibility({team_u2: {name: 'Ana', color: '#9759FF', value: true}});
  before.calendarStore.updateMemberCalendarVisibility('team_u2', false);
  before.preferencesStore.addIsoLocation({id: '-122.4,37.8', city: 'Oakland', state: 'CA', lat: 37.8, long: -122.4});
  before.pipelineStagesStore.updateStages('c1', []);

  const after = await started();
  expect(after.userStore.id).toBe('u1');
  expect(after.loginStore.isLoggedIn).toBe(true);
  expect(after.colorsStore.colors).toEqual(['#5E30E3']);
  expect(after.calendarStore.isFilterPayment).toBe(false);
  expect(after.calendarStore.isMemberProviderVisible('team_u2')).toBe(false);
  expect(after.preferencesStore.getLastSetLocation('feed')).toMatchObject({name: 'Oakland', location: {lng: -122.4}});
  expect(stored('PipelineStagesStore')).toEqual({stagesByCompany: {c1: []}});
});

// The first text breaks off, so `JSON.parse` throws. The other three are valid JSON, but contain
// none of the kept fields.
test.each(['{"id": "u1"', 'null', '5', '[]'])('with the damaged snapshot %s all stores still work', async text => {
  storage.setItem('PipelineStagesStore', text);
  storage.setItem('UserStore', text);
  storage.setItem('CountStore', '{"tasksCount": 3}');

  const stores = await started();
  expect(stores.userStore.id).toBeNull();
  expect(stores.countStore.tasksCount).toBe(3);

  // Saving starts even after a failed restore, so this change replaces the damaged text.
  stores.userStore.setUserId('u2');
  expect(stored('UserStore')).toMatchObject({id: 'u2'});
});

test('from a snapshot of another version, only the valid fields are restored', async () => {
  storage.setItem('CalendarStore', '{"isFilterMeetings": false, "providerCalendarsVisibility": null, "theme": "dark"}');
  storage.setItem('ApiKeyStore', '{"_keys": {"RECAPTCHA_KEY": "site"}, "_isSet": true}');
  // The store holds a list by default and the snapshot a text, so `fits` refuses the field and the
  // empty list stays.
  storage.setItem('ColorsStore', '{"colors": "#fff"}');

  const {calendarStore, apiKeyStore, colorsStore} = await started();
  expect(calendarStore.isFilterMeetings).toBe(false);
  expect(calendarStore.isGoogleProviderVisible('any')).toBe(false);
  // The snapshot has only one key, so the 30 must come from the store's own defaults.
  expect(apiKeyStore.apiKeys).toMatchObject({RECAPTCHA_KEY: 'site', DAYS_TO_DISPLAY_SETUP_GUIDE: 30});
  expect(colorsStore.colors).toEqual([]);

  // Each save writes only the kept fields, so the unknown `theme` is gone after the first change.
  calendarStore.setIsFilterProjects(false);
  expect(stored('CalendarStore')).not.toHaveProperty('theme');
});

test('if the storage is full, the stores keep working and are saved when there is space again', async () => {
  storage.setItem('CountStore', '{"tasksCount": 3}');
  const stores = await started();
  // `save` catches this error, so the action that changed the count doesn't fail.
  const setItem = vi.spyOn(storage, 'setItem').mockImplementation(() => {
    throw new Error('QuotaExceededError');
  });
  stores.countStore.setTasksCount(4);
  expect(stores.countStore.tasksCount).toBe(4);

  // A second call must not put the stored 3 back over the 4. `hydrate` skips a store that it has
  // already handled.
  await stores.hydrateStores();
  expect(stores.countStore.tasksCount).toBe(4);

  setItem.mockRestore();
  // The failed write isn't repeated by itself. The next change writes the whole snapshot, here
  // with 5.
  stores.countStore.setTasksCount(5);
  expect(stored('CountStore')).toEqual({tasksCount: 5});
});

test('the stores are only saved when a saved field changes, and once for each action', async () => {
  const setItem = vi.spyOn(storage, 'setItem');
  const stores = await started();
  // Nothing has been used or saved yet, so this logout doesn't even create a store.
  await stores.logout(); // as at every start that shows the walkthrough

  stores.editLinkStore.setUrl('quillnest.example');
  stores.alternateOnboardingStore.setAlternateOnboardingData({email: 'ana@example.com'});
  stores.timeTrackStore.updateTotalRecordedTime();
  // The count is already 0, so MobX sees no change and nothing is written.
  stores.countStore.setTasksCount(0);
  expect(setItem).not.toHaveBeenCalled();

  // Several saved fields change, but the reaction waits for the end of the action and writes once.
  stores.userStore.setUser({id: 'u1', name: 'Ana', email: 'ana@example.com', isUserCompanyActivated: () => true});
  expect(setItem).toHaveBeenCalledTimes(1);
});

test('changes are saved even if an action or a render has just created the store', async () => {
  storage.setItem('CountStore', '{"tasksCount": 3}');
  storage.setItem('CalendarStore', '{"isFilterMeetings": false}');
  const stores = await started();
  const draw = vi.fn();
  // The calendar store is created and restored inside this autorun. `untracked` in `hydrate` keeps
  // the fields read there from becoming its dependencies, so the change of `isFilterMeetings` must
  // not draw again.
  autorun(() => draw(stores.calendarStore.loadingStatus));
  stores.calendarStore.setIsFilterMeetings(true);
  expect(draw).toHaveBeenCalledTimes(1);

  // The count store is first created here, inside the logout's action: it is restored to 3 and
  // reset to 0. Its save reaction first runs after the action, when the snapshot differs from the
  // one taken at creation, so the 0 is written.
  await stores.logout();
  expect(stored('CountStore')).toEqual({tasksCount: 0});
  expect(stored('CalendarStore')).toMatchObject({isFilterMeetings: true});
});

test('no secret is saved on the device', async () => {
  const {userStore, financeStore, alternateOnboardingStore} = await started();
  userStore.setUser({id: 'u1', phoneNumberForTwoFactorAuth: 'secret', isUserCompanyActivated: () => true});
  userStore.setSecurityPhoneNumberCode('secret');
  financeStore.setCustomerToken('secret', 1);
  financeStore.setPhoneVerificationToken('secret');
  alternateOnboardingStore.setAlternateOnboardingData({password: 'secret'});

  // The finance and onboarding stores have no entry in `SNAPSHOTS`, so they leave no key. The user
  // store is saved, so its text is searched for the secret.
  expect(storage.getAllKeys()).toEqual(['UserStore']);
  expect(storage.getItem('UserStore')).not.toContain('secret');
});

test('a logout resets all stores except those that belong to the device', async () => {
  const stores = await started();
  stores.userStore.setUser({id: 'u1', companyId: 'c1', statsigStableId: 's1', isUserCompanyActivated: () => true});
  stores.featureFlagStore.setFlowsEnabledNew(true);
  stores.featureFlagStore.setUserFlowsCohort(UserFlowsCohorts._T1);
  stores.preferencesStore.updateShakeAndScreenShotReports(false);
  stores.preferencesStore.updateNotificationRadius(50);
  stores.alternateOnboardingStore.setAlternateOnboardingData({
    step: 5,
    password: 'secret',
    invoiceServices: [{displayName: 'Album', price: '300'}],
  });
  stores.persistenceStore.setUIPersistence([{key: 'calendarView', value: {}}]);
  stores.flowStore.createOrUpdate({id: 'f1', title: 'Wedding'});
  stores.apiKeyStore.setApiKeys({RECAPTCHA_KEY: 'site'});
  stores.sessionStore.setLogoutBlocked(true);
  // A response that arrives after the logout would bring back data of the earlier member, so this
  // check must give false by then.
  const isLateResponseWanted = stores.reusableSmartFileTemplatesStore.requests.start();
  await stores.logout();

  expect(stores.flowStore.flowHash).toEqual({});
  expect(isLateResponseWanted()).toBe(false);
  expect(stores.sessionStore.isLogoutBlocked).toBe(true);
  // Some stores are cleared only in part: the ids go, but `statsigStableId`, the cohort and the
  // choice about shake reports stay.
  expect(stores.userStore).toMatchObject({id: null, companyId: null, statsigStableId: 's1'});
  expect(stores.featureFlagStore).toMatchObject({flowsEnabledNew: 0, userFlowsCohort: UserFlowsCohorts._T1});
  expect(stores.preferencesStore).toMatchObject({isShakeAndScreenShotOn: false, notificationRadius: undefined});
  expect(stores.alternateOnboardingStore.alternateOnboardingData).toMatchObject({
    step: 1,
    password: '',
    invoiceServices: [{displayName: 'Album', price: '300'}],
  });
  expect(stores.persistenceStore.getUIPersistence()).toEqual([]);
  expect(stores.apiKeyStore.apiKeys.RECAPTCHA_KEY).toBe('site');
});

test('the keys of external services are still there after a logout has cleared the storage', async () => {
  const {apiKeyStore} = await started();
  apiKeyStore.setApiKeys({RECAPTCHA_KEY: 'site'});
  const {apiKeys} = apiKeyStore;
  storage.clear();
  // These are the values that the store already holds. They reach the emptied storage only because
  // the save reaction treats no two snapshots as equal.
  apiKeyStore.setApiKeys(apiKeys);

  expect((await started()).apiKeyStore).toMatchObject({isSet: true, apiKeys: {RECAPTCHA_KEY: 'site'}});
});
