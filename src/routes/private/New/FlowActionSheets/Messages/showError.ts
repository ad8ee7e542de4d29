import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface Refusal {
  title: string;
  text: string;
}

/** Explains why something isn't possible, in a sheet over the builder's sheets. */
export const showError = (refusal: Refusal) =>
  void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.GeneralErrorActionSheet}, refusal);
