/*
 * Finds the function that opens a link, given the link's path with its ids replaced by
 * placeholders. `getActionHandler` looks in two tables, one for everyone and one for signed-in
 * members, and returns the entry with its matching support level. Most entries come from small
 * factories, which differ in where the id comes from and whether the work is awaited. The result
 * of `process` decides whether the link counts as opened, so a link without a usable id has to
 * return false.
 */
import {DEEP_LINKING_SUPPORTED} from '@/constants/DEEP_LINKING_SUPPORTED';
import {makeRoom, openWithFailureNotice} from '@/controllers/App/openWithFailureNotice';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {showFile} from '@/controllers/ClassicFiles/showFile';
import {openCompanyBrandScreen} from '@/controllers/Company/openCompanyBrandScreen';
import {AppViewController} from '@/controllers/Create/AppViewController';
import {FinanceToolsViewController} from '@/controllers/Finance/FinanceToolsViewController';
import {showAddBankDetails} from '@/controllers/Finance/showAddBankDetails';
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {openEditProfileScreen} from '@/controllers/Profile/openEditProfileScreen';
import {openCreateEventModal} from '@/controllers/Projects/createProjectScreen';
import {showWorkspaceWithJustId} from '@/controllers/Projects/openProject';
import {rateTheApp} from '@/controllers/Settings/rateTheApp';
import {openGuide} from '@/controllers/SetupGuide/openGuide';
import {SetupGuideViewController} from '@/controllers/SetupGuide/SetupGuideViewController';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {openCreateTaskModal} from '@/controllers/Tasks/openTaskEditor';
import {ToolsGrid} from '@/controllers/Tools/ToolsGrid';
import {parseDate} from '@/core/date/parseDate';
import {TestFairyController} from '@/core/TestFairyController';
import {UserController} from '@/model/controllers/UserController';
import {showAlert} from '@/platform/dialogs';
import {createFromMarketing, createFromTemplate, startBranding} from './creatingLinks';
import type {IncomingLink, LinkHandler} from './LinkHandler';
import {resolveShortLink} from './resolveShortLink';
import {selectTab} from './selectTab';

type Process = LinkHandler['process'];

const RATING_AFTER_MS = 1000;

/** For links that open a screen. Counts as opened at once, as the screen shows its own errors. */
const opens =
  (open: (link: IncomingLink) => unknown): Process =>
  link => {
    // Not awaited: the `true` below means that opening has started, not that it has finished.
    void openWithFailureNotice(() => open(link));
    return true;
  };

/** For links with an id. The last group of `pattern` matches the id. */
const opensById =
  (pattern: RegExp, open: (id: string) => unknown): Process =>
  ({link}) => {
    // For ".../event/A/workspace/B/activity" the match is the whole text followed by "B", so
    // `at(-1)` gives "B". Without a match the id is undefined, nothing opens and the link counts
    // as failed.
    const id = pattern.exec(link)?.at(-1);
    if (id) void openWithFailureNotice(() => open(id));
    return !!id;
  };

/** For old links, which have the id in their metadata instead of the URL. */
const opensFromMetaData =
  (name: string, open: (id: string) => unknown): Process =>
  ({metaData}) => {
    const id = metaData?.[name];
    // Metadata can come from a link that anybody has made, so the value may be missing or of
    // another type. Allowing only word characters keeps out slashes and dots: "../users/42"
    // returns false before `open` is called.
    if (typeof id !== 'string' || !/^\w+$/.test(id)) return false;
    void openWithFailureNotice(() => open(id));
    return true;
  };

/** For links that create something. `create` returns whether it has worked. */
const creates =
  (create: Process): Process =>
  async link =>
    (await makeRoom()) && create(link);

/**
 * Members and visitors both get here, since the link is in `forAnyone`. A signed-in member sees
 * only the alert and keeps the session.
 */
function openLogin() {
  if (!UserController.getConnectedUserID()) return LoginNavigation.onLoginClicked({email: ''});
  showAlert('Oops...', 'This link takes you to the login screen, but it appears you are already logged in 😃');
}

function dateIn(link: string) {
  // Takes the text up to the next "&" or "#". From
  // "?dateTimeStart=2030-05-04T10:00:00%2B02:00&from=letter" it takes
  // "2030-05-04T10:00:00%2B02:00", and decoding turns "%2B" into the "+" of the time zone. Without
  // the parameter, the text is empty.
  const [, text = ''] = /[?&]dateTimeStart=([^&#]*)/.exec(link) ?? [];
  try {
    return parseDate(decodeURIComponent(text));
  } catch {
    // `decodeURIComponent` throws on a malformed escape such as "%zz". The caller then uses the
    // current time instead of failing.
    return undefined;
  }
}

const openCalendar: Process = ({DLSubValue, link}) => {
  // A campaign value has priority: if there is one, the date in the link is ignored and the
  // calendar opens at the current time. With neither a value nor a date, nothing opens.
  const isDated = !DLSubValue && link.includes('dateTimeStart');
  const date = (isDated && dateIn(link)) || new Date();
  if (DLSubValue || isDated) void openWithFailureNotice(() => CalendarViewController.openCalendarModal(date));
  return isDated;
};

/**
 * Checked first and open to visitors. A path that is in both tables would be handled by this one.
 */
const forAnyone: Record<string, Process> = {
  '/app/login': opens(openLogin),
  '/app/mobile-app-support': opens(TestFairyController.reportAnIssue),
};

/**
 * The keys must equal the output of `patternOf` exactly: same case, no query, no trailing slash,
 * and "{id}" or "{token}" where the link has one. As the lookup is exact, the order of the entries
 * doesn't matter, but each regular expression must fit its own key.
 */
const forMembers: Record<string, Process> = {
  '/app/link/resolve/{id}/{token}': resolveShortLink,
  '/app/event/{id}/workspace/{id}/activity': opensById(/app\/event\/\w+\/workspace\/(\w+)\/activity/, id =>
    showWorkspaceWithJustId(id, true),
  ),
  '/app/event/{id}/workspace/{id}': opensById(/app\/event\/\w+\/workspace\/(\w+)/, id => showWorkspaceWithJustId(id)),
  '/app/workspace': opensFromMetaData('workspaceId', id => showWorkspaceWithJustId(id)),
  '/app/workspace/{id}': opensById(/app\/workspace\/(\w+)/, id => showWorkspaceWithJustId(id)),
  '/app/workspace_file/{id}': opensById(/app\/workspace_file\/(\w+)/, id => showFile(id)),
  '/app/legacy/file': opensFromMetaData('file_id', id => showFile(id)),
  '/app/flow/{id}/responses': opensById(/app\/flow\/(\w+)\/responses/, flowId =>
    showFlow({flowId, isModal: true, isOpeningStandaloneFile: true}),
  ),
  '/app/reports/payments': opens(FinanceToolsViewController.showPaymentsTool),
  '/app/signup/branding': creates(startBranding),
  '/app/year_in_review': opens(ToolsGrid.openYearInReview),
  '/app/setup_checklist': opens(openGuide),
  '/app/desktop_prompt': opens(() => SetupGuideViewController.openPoster()),
  '/app/brand_elements': opens(openCompanyBrandScreen),
  '/app/projects': opens(() => selectTab('projects')),
  '/app/tools': opens(() => selectTab('tools')),
  '/app/tools_tasks': opens(ToolsGrid.onTasksPress),
  '/app/tools_scheduler': opens(ToolsGrid.onSchedulingPress),
  '/app/create_menu': opens(() => AppViewController.showCreateModal()),
  '/app/create_basic_invoice': creates(createFromTemplate),
  '/app/create_basic_contract': creates(createFromTemplate),
  '/app/create_basic_contract_with_invoice': creates(createFromTemplate),
  '/app/calendar': openCalendar,
  '/app/create_task': opens(() => openCreateTaskModal()),
  '/app/create_project': opens(() => openCreateEventModal('pipeline')),
  '/app/notifications': opens(() => selectTab('notifications')),
  '/app/bank_account': opens(() => showAddBankDetails('deep_linking')),
  '/app/edit_profile': opens(openEditProfileScreen),
  '/app/rate_the_app': opens(() => void setTimeout(rateTheApp, RATING_AFTER_MS)),
  '/app/open_create_smatf': opens(() => AppViewController.createNewFile()),
  '/app/create_new_smatf': creates(createFromMarketing),
};

const {_SUPPORTED_AUTHENTICATED, _SUPPORTED_NOT_AUTHENTICATED} = DEEP_LINKING_SUPPORTED;

export function getActionHandler(pattern: string): LinkHandler | undefined {
  // `hasOwn` leaves out inherited properties. A plain lookup of "constructor" would find a
  // function that isn't a handler. For a pattern in neither table the result is undefined, and
  // `generateDecision` falls back to its unsupported handler.
  if (Object.hasOwn(forAnyone, pattern)) {
    return {supported: _SUPPORTED_NOT_AUTHENTICATED, process: forAnyone[pattern]};
  }
  if (Object.hasOwn(forMembers, pattern)) return {supported: _SUPPORTED_AUTHENTICATED, process: forMembers[pattern]};
}
