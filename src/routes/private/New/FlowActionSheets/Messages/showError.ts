import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface Refusal {
  title: string;
  text: string;
}

/** Tells over the builder's sheets why something cannot be done. */
export const showError = (refusal: Refusal) =>
  void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.GeneralErrorActionSheet}, refusal);
