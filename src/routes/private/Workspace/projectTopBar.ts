/*
 * Builds the buttons at the right of a project's top bar and merges them into the options of the
 * given screen. Their ids are the ones that the project's view controller compares when a button
 * is pressed.
 */
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {Navigation} from '@/navigation/Navigation';

const {_DOTS, _CLIP} = Screens.PIPELINE.WORKSPACE;

const dots = {
  id: _DOTS,
  icon: ICON_IMAGE.NAV_BAR._THREE_DOTS,
  color: Colors.WHITE._ONE,
  testID: 'e2e_rules',
  accessibilityLabel: 'Project menu',
};

const clip = {
  id: _CLIP,
  icon: ICON_IMAGE.NAV_BAR._CLIP,
  color: Colors.WHITE._ONE,
  testID: TestIds.PROJECT.VIEW._CLIP_ATTACHMENT_BUTTON,
  accessibilityLabel: 'Attach files',
};

/** Guests don't get the menu. */
export function showProjectButtons(componentId: string, isGuest = false) {
  // The clip comes before the dots. A guest outside the cohort gets an empty list, a member inside
  // it gets both.
  const rightButtons = [...(FeatureFlagController.instance.isInFlowsCohort ? [clip] : []), ...(isGuest ? [] : [dots])];
  Navigation.mergeOptions(componentId, {topBar: {rightButtons}});
}
