/*
 * Carries out what a member can choose at the end of onboarding: email the test file to
 * themselves, customize it or skip it. All three go through ensureTestFile, which reuses a valid
 * file from the onboarding store, so a member can send the file and then customize it without
 * getting a second one. The brand color and logo are read from the same store and saved
 * separately.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {getIsNewSetupGuideVariant} from '@/controllers/SetupGuide/getIsNewSetupGuideVariant';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {setItemCompleted} from '@/controllers/SetupGuide/setItemCompleted';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {withLoadingOverlay} from '@/navigation/withLoadingOverlay';
import {rootStore} from '@/stores/rootStore';
import {onboardingTemplateIds} from './onboardingTemplateIds';
import {ensureTestFile, openOnboardingTemplateFile} from './testFile';
import {trackTestFile} from './trackTestFile';

const {_ACTION, _SUCCESS, _ERROR} = ANALYTICS_EVENT_NAMES;
/** A member who skips the test file doesn't wait longer than this for it. */
const TEST_FILE_TIMEOUT_MS = 8000;

/**
 * A function, so that each use reads the current answers and not those from the time the module
 * was loaded.
 */
const data = () => rootStore.alternateOnboardingStore.alternateOnboardingData;
/**
 * Tells only that the store holds a file. Whether that file is still valid is checked by
 * ensureTestFile.
 */
const hasFile = () => !!data().onboardingSmartFile;

export async function sendTestFile(componentId: string) {
  trackTestFile(_ACTION, 'onboarding_sent_test_file');
  const send = async () => {
    try {
      await FlowController.sendTestFlow(await ensureTestFile());
    } catch (error) {
      trackTestFile(_ERROR, 'onboarding_send_test_failed', {error: JSON.stringify(error ?? {})});
      // Thrown again so that the success event and the completed step below are skipped and
      // withLoadingOverlay learns of the failure.
      throw error;
    }
    // Outside the try block, because the file has been sent by now: a failure to complete the step
    // must not be tracked as a failed sending.
    trackTestFile(_SUCCESS, 'onboarding_send_test');
    await setItemCompleted(SetupGuideStepsKeys.SEND_TEST_FILE);
  };
  // A falsy result ends the function here, so the success sheet opens only after a completed
  // sending.
  if (!(await withLoadingOverlay('Sending the test file', send))) return;
  const onActionButtonPressed = () =>
    void withLoadingOverlay('The setup guide', () => LoginNavigation.openSetupGuide(componentId));
  await ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.SendTestSuccessActionSheet},
    {onActionButtonPressed},
  );
}

export async function customizeTestFile(componentId: string) {
  trackTestFile(_ACTION, 'onboarding_go_to_builder');
  if (!(await withLoadingOverlay('The test file', ensureTestFile, !hasFile()))) return;
  openOnboardingTemplateFile({
    componentId,
    item: {id: onboardingTemplateIds.invoices},
    isOpeningStandaloneFile: true,
    isOnboarding: true,
    isPreview: false,
  });
}

/** Opens the setup guide, even if the test file can't be created. */
export const skipTestFile = (componentId: string) =>
  withLoadingOverlay(
    'Skipping the test file',
    async () => {
      // tryAndLog absorbs a failure and stops waiting after 8000 ms, so the next line runs in
      // either case.
      await tryAndLog('The test file', ensureTestFile, TEST_FILE_TIMEOUT_MS);
      await LoginNavigation.openSetupGuide(componentId);
    },
    !hasFile(),
  );

/** Saves the color and the logo that the member has tried on the test file as those of the company. */
export async function sendBrandColorAndLogo() {
  const {brandColor, brandLogo} = data();
  const {ADD_BRAND_ELEMENTS} = SetupGuideStepsKeys;
  // Without the new guide variant, the step is checked in any case. With it, the step needs a real
  // choice: a logo, or a color other than GREY._THREE. No logo and GREY._THREE leave it open.
  if (!getIsNewSetupGuideVariant()) SetupGuideController.setItemChecked(ADD_BRAND_ELEMENTS);
  else if (brandLogo || brandColor !== Colors.GREY._THREE) await setItemCompleted(ADD_BRAND_ELEMENTS);
  await CompanyController.updateCompanyColor(brandColor);
  if (brandLogo) CompanyController.updateCompanyLogo(brandLogo);
}
