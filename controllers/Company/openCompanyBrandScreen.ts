/*
 * Opens the screen for a company's brand elements, after making sure that there is a company to
 * edit. It uses the company in memory if there is one, and otherwise loads it behind an overlay.
 */
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {CompanyController} from '@/model/controllers/CompanyController';
import {openEditScreen} from '@/navigation/openEditScreen';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {withLoadingOverlay} from '@/navigation/withLoadingOverlay';

const {_CLOSE_BUTTON, _SAVE_BUTTON} = TestIds.COMPANY._BRAND;

/** Right after the app has started, the company may not have loaded yet. */
const hasBusiness = async () =>
  !!CompanyController.getConnectedCompany() ||
  withLoadingOverlay('The business', CompanyController.updateCurrentCompany);

export async function openCompanyBrandScreen() {
  // Without a company the function ends quietly, and the edit screen doesn't open.
  if (!(await hasBusiness())) return;
  await openEditScreen({
    name: PrivateRoutes.CompanyBrand,
    title: 'Brand elements',
    backId: Screens.SETTINGS.COMPANY_BRAND._CLOSE,
    saveId: Screens.SETTINGS.COMPANY_BRAND._SAVE,
    backgroundColor: Colors.WHITE._ONE,
    testIds: {back: _CLOSE_BUTTON, save: _SAVE_BUTTON},
  });
}
