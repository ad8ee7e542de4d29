import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** The businesses that the member belongs to, to go over to another one. */
export const showSelectCompanyActionSheet = () =>
  ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.CompanySelectActionSheet},
    {
      title: 'Select Company',
      isBigHeader: false,
      analytics: {eventName: 'select_company', pageName: 'Company Select Screen View'},
    },
  );
