/*
 * Shows the company's bank details on a web page, or first the benefits of an account if there is
 * none. The web page can change the account without the app knowing, so closing it loads the
 * company again, and from the new status the setup guide and the tracking are updated. The status
 * is held in the company store, which is read before and after that loading.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {WebAppNavigationCommands} from '@/bridge/WebAppNavigationCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {BankStatus} from '@/constants/BankStatus';
import {Colors} from '@/constants/Colors';
import {LoginSource} from '@/constants/LoginSource';
import {LogoutController} from '@/controllers/App/LogoutController';
import {getIsNewSetupGuideVariant} from '@/controllers/SetupGuide/getIsNewSetupGuideVariant';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {rootStore} from '@/stores/rootStore';
import {showValueProposition} from './bankAccountScreens';

/**
 * Serves as event name and page name, so the opening of the page and a later success can be
 * matched.
 */
const page = 'view_bank_details';

/** Loads the bank account's status again, because the member may have changed the account on the web page. */
async function readStatusAgain() {
  // Must be read before the company is loaded, as the loading replaces the stored status. Read
  // afterwards, it would equal the new one, and no success would be tracked.
  const before = CompanyStoreController.getBankVerificationStatus();
  await CompanyController.updateCurrentCompany();
  if (!CompanyStoreController.isCompletedBankVerification()) return;

  // The newer setup guide reads this step from the company's record, which was just loaded.
  if (!getIsNewSetupGuideVariant()) SetupGuideController.setItemChecked(SETUP_GUIDE.TASK._CONNECT_BANK);
  // Tracks only the change: from 'exists_bank_issue' to 'completed' sends one event, while a visit
  // with an account that was already completed sends none.
  if (before !== BankStatus._COMPLETED) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'connect_bank_account', {page});
  }
}

/**
 * Can be called directly for a company that has an account. It then neither tracks the "connect"
 * action nor marks the session as one for adding bank details, which showAddBankDetails does.
 */
export function showBankDetails() {
  LogoutController.setLoginSessionSource(LoginSource._DEFAULT);
  return WebViewScreens.showDefaultWebView({
    title: 'Bank account',
    backgroundColor: Colors.WHITE._ONE,
    action: WebAppNavigationCommands.goToBankDetails(),
    analyticsData: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: page, pageName: page},
    onClose() {
      injectJavaScript(FlowBuilderCommands.closeBankDetailsModal());
      // Not awaited, so closing the page does not wait for the network. If the loading fails, the
      // steps after it are skipped, and the guide and the tracking stay as they are.
      void tryAndLog('Reading the bank status', readStatusAgain);
    },
  });
}

/** If the company has no account yet, first explains its benefits. */
export function showAddBankDetails(source: string) {
  // Read once, so the tracked status is the one that decides which screen opens.
  const status = CompanyStoreController.getBankVerificationStatus();
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'connect_bank_account', {
    page: source,
    status,
  });
  // Set before either screen opens, so it also covers members who see the benefits first.
  rootStore.settingsStore.setIsAddBankDetailsSession(true);
  return status === BankStatus._NO_BANK ? showValueProposition() : showBankDetails();
}
