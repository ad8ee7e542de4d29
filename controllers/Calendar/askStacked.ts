import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface StackedQuestion {
  title: string;
  subtitle: string;
  /** The first is the one that stands out. */
  buttons: [string, string];
  /** What the analytics call the question, and from where it is asked. */
  analyticsPage: string;
  source: string;
}

/** Resolves with the place of the pressed button, and with nothing when the member sends the question away. */
export const askStacked = (question: StackedQuestion) =>
  new Promise<number | undefined>((resolve, reject) => {
    ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.StackedButtons},
      {question, onAnswer: resolve, onClosed: () => resolve(undefined)},
    ).catch(reject);
  });
