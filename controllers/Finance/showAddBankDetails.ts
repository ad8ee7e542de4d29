import {WebAppNavigationCommands} from '@/bridge/WebAppNavigationCommands';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {BankStatus} from '@/constants/BankStatus';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {attempt} from '@/core/attempt';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {rootStore} from '@/stores/rootStore';

const page = 'view_bank_details';

const showValueProposition = () =>
  openModal({
    name: PrivateRoutes.BankAccountValuePropositionScreen,
    closeId: Screens.SETTINGS.BANK_ACCOUNT.VALUE_PROPOSITION._BACK,
    options: {layout: {componentBackgroundColor: Colors.WHITE._ONE}, topBar: {elevation: 0}},
  });

/** The member may have changed the account on the page that closes. */
async function readStatusAgain() {
  const before = CompanyStoreController.getBankVerificationStatus();
  CompanyStoreController.resetBankVerificationStatus();
  await CompanyController.updateCurrentCompany();
  if (!CompanyStoreController.isCompletedBankVerification()) return;

  SetupGuideController.instance.setItemChecked(SETUP_GUIDE.TASK._CONNECT_BANK);
  if (before !== BankStatus._COMPLETED) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'connect_bank_account', {page});
  }
}

const showBankDetails = () =>
  WebViewScreens.showDefaultWebView({
    title: 'Bank account',
    action: WebAppNavigationCommands.goToBankDetails(),
    analyticsData: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: page, pageName: page},
    onClose: () => void attempt('Reading the bank status', readStatusAgain),
  });

/** Where the bank account is added or changed. A business without one reads first what it is good for. */
export function showAddBankDetails(source: string) {
  const status = CompanyStoreController.getBankVerificationStatus();
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'connect_bank_account', {
    page: source,
    status,
  });
  rootStore.settingsStore.setIsAddBankDetailsSession(true);
  return status === BankStatus._NO_BANK ? showValueProposition() : showBankDetails();
}
