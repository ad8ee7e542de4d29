/*
 * Contains what each step of the newer guide does when its button is pressed. Steps that need the
 * test file get it through `getTestFileId`, which creates it if necessary, and they wait behind a
 * loading overlay. If that work fails, the action ends there and the step stays open. The two
 * steps that send an email complete themselves and then show a success sheet.
 */
import {NOTIFICATIONS_TAB_COMPONENT} from '@/constants/NotificationTypes';
import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {openCompanyBrandScreen} from '@/controllers/Company/openCompanyBrandScreen';
import {showAddBankDetails} from '@/controllers/Finance/showAddBankDetails';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {UserService} from '@/core/UserService';
import {FlowController} from '@/model/controllers/FlowController';
import {UserController} from '@/model/controllers/UserController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {withLoadingOverlay} from '@/navigation/withLoadingOverlay';
import {Navigation} from '@/platform/navigation';
import {getSetupGuideData} from './guideEntries';
import {setItemCompleted} from './setItemCompleted';
import {getTestFileId, isTestProjectThere} from './testFileOfGuide';

const {ADD_BRAND_ELEMENTS, ADD_SERVICES, SEND_TEST_FILE, TEST_PROJECT, ADD_BANK_DETAILS, GET_QUILLNEST_DESKTOP} =
  SetupGuideStepsKeys;

async function openTestFile() {
  // The overlay only reports whether the work succeeded, so the id leaves the callback through
  // this variable and is read after a success.
  let flowId = '';
  const isThere = await withLoadingOverlay('The test file', async () => {
    flowId = await getTestFileId();
  });
  // The project's id is read only now, because `getTestFileId` may just have created a new
  // project.
  if (isThere) await showFlow({flowId, workspaceId: getSetupGuideData().testProjectId, isOpeningStandaloneFile: true});
}

async function sendTestFile() {
  const isSent = await withLoadingOverlay('The test', async () => FlowController.sendTestFlow(await getTestFileId()));
  if (!isSent) return;
  // Not awaited: the step is marked at once, and saving it never rejects, so the success sheet
  // needn't wait for the server.
  void setItemCompleted(SEND_TEST_FILE);
  await ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.SendTestSuccessActionSheet},
    {
      testSentTitle: 'Your test file was emailed!',
      testSentSubTitle: 'Check your email and open the file to view\n the client experience.',
      onActionButtonPressed() {},
    },
  );
}

/** If the test project was deleted, it is created again, with its file. */
async function showProjects(componentId: string) {
  // An existing project gives `true` and nothing is created. Otherwise `getTestFileId` makes the
  // file and its project, and its id counts as success.
  const isReady = await withLoadingOverlay(
    'The test project',
    async () => (await isTestProjectThere()) || getTestFileId(),
  );
  if (!isReady) return;
  // The first tab is selected while the guide still covers the tabs, so the member finds it open
  // when the guide closes.
  await Navigation.mergeOptions(NOTIFICATIONS_TAB_COMPONENT, {bottomTabs: {currentTabIndex: 0}});
  await NavigationAdapter.dismissModal(componentId, 'setupGuide');
}

async function sendDesktopLink() {
  const userId = UserController.getConnectedUserID() ?? '';
  // The step is completed only after the email was sent, so after a failure the member can press
  // again.
  if (!(await withLoadingOverlay('The link for the desktop', () => UserService.sendDesktopEmail(userId)))) return;
  void setItemCompleted(GET_QUILLNEST_DESKTOP);
  await ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.DesktopEmailSuccessActionSheet});
}

/** If a function doesn't complete its step, the member completes it on the screen that opens. */
export const setupGuideActions: Record<SetupGuideStepsKeys, (componentId: string) => unknown> = {
  [ADD_BRAND_ELEMENTS]: openCompanyBrandScreen,
  [ADD_SERVICES]: openTestFile,
  [SEND_TEST_FILE]: sendTestFile,
  [TEST_PROJECT]: showProjects,
  // Wrapped so that the function receives the source of the visit and not the component id, which
  // the functions listed directly get.
  [ADD_BANK_DETAILS]: () => showAddBankDetails('setup_guide'),
  [GET_QUILLNEST_DESKTOP]: sendDesktopLink,
};
