import type {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {rootStore} from '@/stores/rootStore';
import {keepCompletedStep} from './guideEntries';

function mark(step: SetupGuideStepsKeys) {
  const {setupGuideStore} = rootStore;
  const {setupGuideItems} = setupGuideStore.setupGuideData;
  const item = setupGuideItems[step];
  if (!item || item.isCompleted) return;
  setupGuideStore.setSetupGuideData({setupGuideItems: {...setupGuideItems, [step]: {...item, isCompleted: true}}});
}

/** Marks a step as done: at once on the screen, then for all the member's devices. Never fails. */
export async function setItemCompleted(step: SetupGuideStepsKeys) {
  if (rootStore.setupGuideStore.setupGuideData.setupGuideItems[step]?.isCompleted) return;
  mark(step);
  await keepCompletedStep(step);
  mark(step); // the guide may have been loaded meanwhile, from a record that did not know it
}
