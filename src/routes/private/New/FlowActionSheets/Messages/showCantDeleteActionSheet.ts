/*
 * Opens the sheet as an overlay with the given reason and discards whatever the presenter returns.
 */
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {CantDeleteData} from './cantDeleteTexts';

export const showCantDeleteActionSheet = (data: CantDeleteData) =>
  void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.CantDeleteActionSheet}, data);
