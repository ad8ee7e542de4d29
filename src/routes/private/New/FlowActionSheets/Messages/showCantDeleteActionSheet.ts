import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {CantDeleteData} from './cantDeleteTexts';

/** Says over a block's sheet why the block has to stay. */
export const showCantDeleteActionSheet = (data: CantDeleteData) =>
  void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.CantDeleteActionSheet}, data);
