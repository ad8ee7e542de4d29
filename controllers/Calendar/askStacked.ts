import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface StackedQuestion {
  title: string;
  subtitle: string;
  /** The first button is highlighted. */
  buttons: [string, string];
  analyticsPage: string;
  source: string;
}

/** Resolves to the index of the pressed button, or to `undefined` if the member closes the sheet. */
export const askStacked = (question: StackedQuestion) =>
  new Promise<number | undefined>((resolve, reject) => {
    ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.StackedButtons},
      {question, onAnswer: resolve, onClosed: () => resolve(undefined)},
    ).catch(reject);
  });
