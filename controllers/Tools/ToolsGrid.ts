/*
 * Builds the sections of the tools grid for the connected member, and the press handlers that open
 * each tool. `getGridItems` calls one builder per section, and the builders drop the tools that a
 * flag, gate, role or platform rules out. Nothing is cached, so a changed flag or task count shows
 * up only when the grid is built again. Most handlers come from `tracked`, which logs the press
 * before it opens the tool; the others call their opener directly.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {ShowReferralSource} from '@/constants/ShowReferralSource';
import {TestIds} from '@/constants/TestIds';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {OpportunitiesViewController} from '@/controllers/Community/OpportunitiesViewController';
import {CompanyViewController} from '@/controllers/Company/CompanyViewController';
import {showYearInReviewPage} from '@/controllers/Contacts/termsScreens';
import {FinanceToolsViewController} from '@/controllers/Finance/FinanceToolsViewController';
import {openBanking} from '@/controllers/Finance/openBanking';
import {getIsLeadFormsEnabled} from '@/controllers/LeadForms/getIsLeadFormsEnabled';
import {openLeadFormsScreen} from '@/controllers/LeadForms/LeadFormsOpeners';
import {openCompanyLibrary} from '@/controllers/Library/CompanyLibraryOpeners';
import {SearchViewController} from '@/controllers/Search/SearchViewController';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {TasksViewController} from '@/controllers/Tasks/TasksViewController';
import {TimeTrackerViewController} from '@/controllers/TimeTracker/TimeTrackerViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {StatsigController} from '@/core/StatsigController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {openReferralPage} from '@/navigation/openReferralPage';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {IS_IPHONE} from '@/platform/device';
import {rootStore} from '@/stores/rootStore';
import {openMyTemplatesScreen} from './openMyTemplatesScreen';
import {showContentScreen} from './showContentScreen';
import {showZenMode} from './showZenMode';

/**
 * `onPress` returns nothing, so a handler has to drop the promise of its opener, which is what
 * `void` does in the handlers below.
 */
export interface ToolsGridItem {
  text: string;
  icon: string;
  notifications?: number;
  isNew?: boolean;
  onPress(): void;
}

export interface ToolsGridSection {
  title: string;
  addMarginTop: boolean;
  data: ToolsGridItem[];
}

const page = ANALYTICS_PAGES._TOOLS;

/**
 * Takes its arguments in three steps: the event, then the name and the opener, and finally the
 * press itself. A press on Tasks logs `_TAPPED` with the name "view_tasks" and this page, then
 * opens the tasks. Logging comes first, so the press counts even if opening fails. The opener runs
 * as a plain function without `this`; a method that needs its object must be wrapped, as
 * `trackTime` does.
 */
const tracked = (event: string) => (name: string, open: () => unknown) => () => {
  QNAnalyticsController.newTrackWithProperties(event, name, {page});
  void open();
};
/**
 * Both must be defined above `ToolsGrid`, which calls `onTap` while the module loads. The section
 * builders and `only` can stand below it, because they run only when a grid is requested.
 */
const onTap = tracked(ANALYTICS_EVENT_NAMES._TAPPED);
const onAction = tracked(ANALYTICS_EVENT_NAMES._ACTION);

export const ToolsGrid = {
  getGridItems(): ToolsGridSection[] {
    const {hasNetworkUser} = UserController.getConnectedUser();
    // The sections appear in this order. COMMUNITY is spread from a list of one or none, so a
    // member without a network user gets no such heading, instead of an empty section.
    return [
      {title: 'PRODUCTIVITY', addMarginTop: false, data: productivity()},
      {title: 'FINANCE', addMarginTop: true, data: finance()},
      {title: 'LEAD CAPTURE', addMarginTop: true, data: leadCapture()},
      ...(hasNetworkUser ? [{title: 'COMMUNITY', addMarginTop: true, data: community()}] : []),
    ];
  },

  onTasksPress: onTap('view_tasks', TasksViewController.openTasksModal),

  // Logs no tap itself, but gives the page to the picker. The chosen session's link then goes to
  // the clipboard.
  onSchedulingPress() {
    const onSelect = (link: string) => void ShareController.copyTextToClipboard(link, 'Session link copied');
    void CalendarViewController.showSessionPicker({onSelect}, page);
  },

  openYearInReview: onTap(ANALYTICS_PAGES.YEAR_IN_REVIEW, showYearInReviewPage),
};

/**
 * `tasksCount` is read here once, as a plain number, so a grid that was built earlier keeps its
 * old count.
 */
const productivity = (): ToolsGridItem[] => [
  {
    text: 'Tasks',
    icon: 'tasks',
    notifications: TasksController.tasksCount,
    onPress: ToolsGrid.onTasksPress,
  },
  {text: 'Scheduler', icon: 'scheduler', onPress: ToolsGrid.onSchedulingPress},
  {text: 'Contacts', icon: 'contacts', onPress: onTap('view_contacts', SearchViewController.showSearchContactModal)},
  {text: 'Time tracker', icon: 'time-tracker', onPress: onTap(ANALYTICS_PAGES.TIME_TRACKER._TRACK_TIME, trackTime)},
  ...only(rootStore.featureFlagStore.isFlowsEnabled, {
    text: 'My templates',
    icon: 'templates',
    onPress: onAction('view_my_templates', () =>
      openMyTemplatesScreen({workspaceId: null, isOpeningStandaloneFile: true}),
    ),
  }),
  {text: 'Library', icon: 'library', onPress: onAction('view_library', openLibrary)},
  {text: 'Breathe', icon: 'breathe', onPress: onTap('view_zen', showZenMode)},
  {text: 'Refer & Earn', icon: 'refer', onPress: () => void openReferralPage(ShowReferralSource.TOOLS)},
  {text: 'Blog', icon: 'blog', isNew: true, onPress: () => void showContentScreen()},
];

function finance(): ToolsGridItem[] {
  // Taking these methods off their controller is possible only as long as they don't use `this`,
  // because `tracked` calls them without it.
  const {showPaymentsTool, showReportsTool, showProfitAndLossTool} = FinanceToolsViewController;
  const {_PAYMENTS, _REPORTS, _PROFIT_AND_LOSS} = ANALYTICS_PAGES.FINANCE;
  // Either role is enough. The company is asked only about a member who isn't the owner.
  const isInCharge = UserController.getConnectedUser().isCompanyOwner || CompanyController.isSuperAdmin();
  return [
    ...only(StatsigController.getFeatureGate('finance_mobile_dashboard'), {
      text: 'Dashboard',
      icon: 'dashboard',
      isNew: true,
      // Without `onTap`, a press on this tile logs nothing here; the same goes for Refer & Earn,
      // Blog and the two pickers under LEAD CAPTURE.
      onPress: () => void openBanking(),
    }),
    {text: 'Payments', icon: 'payments', onPress: onTap(_PAYMENTS, showPaymentsTool)},
    {text: 'Reports', icon: 'reports', onPress: onTap(_REPORTS, showReportsTool)},
    ...only(isInCharge, {
      text: 'Profit & Loss',
      icon: 'profit-loss',
      onPress: onTap(_PROFIT_AND_LOSS, showProfitAndLossTool),
    }),
  ];
}

/**
 * Contact forms are there for everyone, while the other two depend on separate conditions, so a
 * member can have either one without the other.
 */
const leadCapture = (): ToolsGridItem[] => [
  {
    text: 'Contact forms',
    icon: 'contact-forms',
    onPress: () => void CompanyViewController.showContactFormsPicker(page),
  },
  ...only(getIsLeadFormsEnabled(), {
    text: 'Lead Forms',
    icon: 'lead-forms',
    onPress: onAction('view_lead_forms', openLeadFormsScreen),
  }),
  ...only(UserController.getConnectedUser().giftCardFeatureAllowed, {
    text: 'Gift cards',
    icon: 'gift-cards',
    onPress: () => void CompanyViewController.showGiftCardPicker(page),
  }),
];

/**
 * Runs only for members with a network user. Opportunities comes first on an iPhone; elsewhere
 * Directory is the only tool, so this section is never empty.
 */
const community = (): ToolsGridItem[] => [
  ...only(IS_IPHONE, {
    text: 'Opportunities',
    icon: 'opportunities',
    onPress: onTap('view_opportunities', OpportunitiesViewController.showOpportunities),
  }),
  {
    text: 'Directory',
    icon: 'directory',
    onPress: onTap('view_discover', OpportunitiesViewController.showDiscoverScreen),
  },
];

/**
 * Returns a list to spread, so that a hidden tool leaves no gap: a truthy condition gives
 * `[tool]`, and false, null or undefined gives `[]`. The tool object is created in both cases, so
 * building it must not have side effects.
 */
const only = (isShown: unknown, tool: ToolsGridItem) => (isShown ? [tool] : []);

function trackTime() {
  return TimeTrackerViewController.showTrackTimeSheet();
}

/**
 * Opens the library under the route meant for the tools grid, with a help button on the right of
 * the top bar.
 */
function openLibrary() {
  const help = {
    id: Screens.COMPANY_LIBRARY._QUESTION_MARK,
    testID: TestIds.COMPANY._LIBRARY._QUESTION_MARK_BUTTON,
    icon: ICON_IMAGE.NAV_BAR._QUESTION_MARK,
    color: Colors.GREY._TWO,
    accessibilityLabel: 'Help',
  };
  return openCompanyLibrary({screen: PrivateRoutes.LibraryToolScreenView, topBarOptions: {rightButtons: [help]}});
}
