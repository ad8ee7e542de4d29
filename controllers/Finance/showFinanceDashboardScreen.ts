import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {NewBrandColors} from '@/constants/NewBrandColors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** The member's bank account. */
export const showFinanceDashboardScreen = () =>
  openModal({
    name: PrivateRoutes.FinanceDashboard,
    closeId: Screens.TOOLS.FINANCE.DASHBOARD._BACK,
    testID: TestIds.FINANCE_DASHBOARD._BACK_BUTTON,
    closeColor: Colors.WHITE._ONE,
    options: {
      modalPresentationStyle: 'fullScreen',
      statusBar: DESIGN.STATUS_BAR._DARK,
      topBar: {
        elevation: 0,
        background: {color: NewBrandColors._OFF_BLACK._ONE},
        title: {...DESIGN._WHITE_TITLE, text: 'Finance'},
      },
    },
  });
