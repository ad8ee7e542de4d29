/*
 * Checks that the "Smart file" row of the create menu opens the screen meant for the member's
 * cohort. The picker and the modal are stubbed, so the test reads the rows from the picker's
 * options, runs the row's callback and looks at the title of the modal.
 */
import {expect, test, vi} from 'vitest';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {rootStore} from '@/stores/rootStore';
import {AppViewController} from './AppViewController';

test.each([
  {cohort: UserFlowsCohorts._T1, opens: 'Start from...'},
  {cohort: UserFlowsCohorts._NONE, opens: 'Select Smart file'},
])('"Smart file" in the menu of the cohort $cohort opens "$opens"', async ({cohort, opens}) => {
  const picker = vi.spyOn(ActionSheetPresenter, 'showListPicker').mockReturnValue(undefined as never);
  const modal = vi.spyOn(NavigationAdapter, 'showModal').mockResolvedValue(undefined as never);
  rootStore.featureFlagStore.setUserFlowsCohort(cohort);
  // Without this flag, members outside the smart file cohorts have no "Smart file" row. It must be
  // set before getSections runs, since that call reads it.
  FeatureFlagController.instance.setFlowsEnabledFlag(true);

  void AppViewController.showCreateModal();
  const rows = picker.mock.lastCall?.[0].getSections?.().flatMap(({data}) => data) ?? [];
  rows.find(({title}) => title === 'Smart file')?.callBack(0);
  expect(modal.mock.lastCall?.[0]).toMatchObject({
    stack: {children: [{component: {options: {topBar: {title: {text: opens}}}}}]},
  });
});
