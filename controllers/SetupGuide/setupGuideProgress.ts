import {rootStore} from '@/stores/rootStore';

const CONGRATULATIONS = {
  title: "Congratulations, you're all set up and ready to soar! 🚀",
  picture: 'to-do-list',
  isSetupGuideCompleted: true,
} as const;

/** The first open step, or a card that there is none. */
export const getNextStep = () => rootStore.setupGuideStore.incompleteSteps[0] ?? CONGRATULATIONS;

/** A whole number of per cent, as a text. */
export function getProgressBarState() {
  const items = Object.values(rootStore.setupGuideStore.setupGuideData.setupGuideItems);
  const done = items.reduce((sum, {isCompleted, percentageValue}) => sum + (isCompleted ? percentageValue : 0), 0);
  return (done * 100).toFixed(0);
}
