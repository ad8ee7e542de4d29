import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {CantDeleteData} from './cantDeleteTexts';

/** Explains why a block can't be deleted, in a sheet over the block's own sheet. */
export const showCantDeleteActionSheet = (data: CantDeleteData) =>
  void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.CantDeleteActionSheet}, data);
