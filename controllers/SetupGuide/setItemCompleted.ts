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

/** Completes a step: at once on the screen, and then on the server for the member's other devices. Never rejects. */
export async function setItemCompleted(step: SetupGuideStepsKeys) {
  if (rootStore.setupGuideStore.setupGuideData.setupGuideItems[step]?.isCompleted) return;
  mark(step);
  await keepCompletedStep(step);
  mark(step); // the guide may have been loaded in the meantime, from a record without this step
}
