/*
 * Derives from the store what the guide shows as its next step and as its progress.
 */
import {rootStore} from '@/stores/rootStore';

const CONGRATULATIONS = {
  title: "Congratulations, you're all set up and ready to soar! 🚀",
  picture: 'to-do-list',
  isSetupGuideCompleted: true,
} as const;

export const getNextStep = () => rootStore.setupGuideStore.incompleteSteps[0] ?? CONGRATULATIONS;

/** The progress in whole percent, as text. */
export function getProgressBarState() {
  const items = Object.values(rootStore.setupGuideStore.setupGuideData.setupGuideItems);
  // The weights are fractions: completed steps of 0.15 and 0.2 give "35". Without steps the result
  // is "0".
  const done = items.reduce((sum, {isCompleted, percentageValue}) => sum + (isCompleted ? percentageValue : 0), 0);
  return (done * 100).toFixed(0);
}
