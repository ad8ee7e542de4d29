import type {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {rootStore} from '@/stores/rootStore';
import {keepCompletedStep} from './guideEntries';

/** Marks a step as done: at once on the screen, then for all the member's devices. Never fails. */
export async function setItemCompleted(step: SetupGuideStepsKeys) {
  const {setupGuideStore} = rootStore;
  const {setupGuideItems} = setupGuideStore.setupGuideData;
  const item = setupGuideItems[step];
  if (item?.isCompleted) return;
  if (item) {
    setupGuideStore.setSetupGuideData({setupGuideItems: {...setupGuideItems, [step]: {...item, isCompleted: true}}});
  }
  await keepCompletedStep(step);
}
