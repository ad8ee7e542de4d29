/*
 * Checks which categories a member can search, depending on the cohort and the flag, and which
 * screen a tapped contact opens. No screen really opens: `showModal` is replaced, and the tests
 * read the name and props of the first screen in its last call.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {rootStore} from '@/stores/rootStore';
import {SearchViewController} from './SearchViewController';

const showModal = vi.spyOn(NavigationAdapter, 'showModal').mockResolvedValue();
// biome-ignore lint/suspicious/noExplicitAny: each screen takes props of its own
const opened = (): {name: string; passProps: any} | undefined =>
  showModal.mock.lastCall?.[0].stack.children[0].component as never;

beforeEach(() => {
  // `opened` reads the last call, so one left from an earlier test could hide that nothing was
  // opened.
  showModal.mockClear();
});

// The flag changes the categories only for `_NONE`. The other cohorts have a fixed list, and
// `_UNDEFINED` falls to the default, which has no files.
test.each([
  [UserFlowsCohorts._UNDEFINED, true, ['projects', 'contacts']],
  [UserFlowsCohorts._NONE, false, ['projects', 'files', 'contacts']],
  [UserFlowsCohorts._NONE, true, ['projects', 'FILES', 'contacts']],
  [UserFlowsCohorts._BETA, true, ['projects', 'FILES', 'contacts']],
  [UserFlowsCohorts._T1, true, ['projects', 'SMART FILES', 'contacts']],
])('a member of %s, smart files on: %s, can find %j', async (cohort, hasFlows, types) => {
  rootStore.featureFlagStore.setUserFlowsCohort(cohort);
  rootStore.featureFlagStore.setFlowsEnabledNew(hasFlows);
  await SearchViewController.showSearchAllModal();
  expect(opened()).toMatchObject({name: PrivateRoutes.SearchAll, passProps: {data: {types}}});
});

test('a contact opens on its own page, or in a sheet if that page is turned off', async () => {
  const contact = {type: 'Contact', contactId: 'c1', orig: {systemUserType: 'client', phoneNumber: '4155550188'}};
  const hasPage = vi.spyOn(ClientWorkspaceController, 'getIsClientWorkspaceEnabled').mockReturnValue(true);
  await SearchViewController.searchItemSelected(contact, 'contacts_page');
  expect(opened()).toMatchObject({
    name: PrivateRoutes.ClientWorkspace,
    passProps: {contactId: 'c1', source: 'contacts_page'},
  });

  // The same spy now returns false, so the same contact takes the other branch of `openContact`.
  hasPage.mockReturnValue(false);
  await SearchViewController.searchItemSelected(contact, 'contacts_page');
  expect(opened()?.name).toBe(PrivateRoutes.UserActionSheet);
  // The sheet gets a user entity instead of the plain `orig`, so the role and the formatted number
  // are read through its methods.
  const presetUser = opened()?.passProps.data.presetUser;
  expect([presetUser.isClient(), presetUser.getPhoneNumber()]).toEqual([true, '(415) 555 0188']);
});
