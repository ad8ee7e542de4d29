import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {openEditScreen} from '@/navigation/openEditScreen';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** The name, colour and logo that clients see. */
export const openCompanyBrandScreen = () =>
  openEditScreen({
    name: PrivateRoutes.CompanyBrand,
    title: 'Brand elements',
    backId: Screens.SETTINGS.COMPANY_BRAND._CLOSE,
    saveId: Screens.SETTINGS.COMPANY_BRAND._SAVE,
    backgroundColor: Colors.WHITE._ONE,
  });
