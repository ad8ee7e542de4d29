/*
 * Hands a refusal's title and text to the general error sheet and discards the presenter's result.
 */
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export interface Refusal {
  title: string;
  text: string;
}

export const showError = (refusal: Refusal) =>
  void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.GeneralErrorActionSheet}, refusal);
