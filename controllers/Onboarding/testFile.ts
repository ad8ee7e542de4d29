/*
 * Loads the template that fits the member's intent and makes the test file from it, with the
 * services and prices they typed. The onboarding store holds both results: getOnboardingTemplate
 * fills in the template, and createTestFile needs its id to add the file. ensureTestFile keeps a
 * file that is still valid, whereas updateInvoiceServices goes through a creation each time,
 * because the services have changed. A failed load shows up only as a missing template, which
 * getTemplateId turns into another request and then an error.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {SetupGuideDataKeys} from '@/constants/SetupGuideDataKeys';
import {setSetupGuideUiPersistenceData} from '@/controllers/SetupGuide/guideEntries';
import {openOnboardingTemplateFile as openTemplate} from '@/controllers/SmartFiles/newSmartFile';
import {parseAmount} from '@/core/common/parseAmount';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {wait} from '@/core/wait';
import {FlowController} from '@/model/controllers/FlowController';
import {UserController} from '@/model/controllers/UserController';
import {FlowService} from '@/model/services/FlowService';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {rootStore} from '@/stores/rootStore';
import {isForContracts} from './getIntent';
import {onboardingTemplateIds} from './onboardingTemplateIds';

const MS_UNTIL_COVER_GOES = 300;

const store = () => rootStore.alternateOnboardingStore;
const userId = () => UserController.getConnectedUserID() ?? '';

let running: Promise<void> | undefined;

async function importTemplate() {
  // Only the contracts answer selects the contract; tasks or the member's own words select the
  // invoice.
  const id = onboardingTemplateIds[isForContracts() ? 'contracts' : 'invoices'];
  try {
    const onboardingTemplate = await FlowService.downloadTemplateFlowFromGalleryAndApplyDesign(userId(), id);
    store().setAlternateOnboardingData({onboardingTemplate});
  } catch (error) {
    Log.log('getOnboardingSmartFile error', error);
  }
}

/** Never rejects. Calls during a running request wait for the same response. */
export function getOnboardingTemplate() {
  // Cleared after a failure as well. If the settled promise stayed here, later calls would get it
  // back and no new request would be sent.
  running ??= importTemplate().finally(() => {
    running = undefined;
  });
  return running;
}

/** If the first request has failed, this sends it again. */
async function getTemplateId() {
  // The request doesn't reject, so its success can be judged only by looking into the store again.
  if (!store().alternateOnboardingData.onboardingTemplate) await getOnboardingTemplate();
  const {onboardingTemplate} = store().alternateOnboardingData;
  if (!onboardingTemplate) throw new Error('The template of the test file did not load');
  return onboardingTemplate._id;
}

/**
 * Computed at each call from the current answers. A price such as '$1,200' becomes 1200, and one
 * without a readable amount is sent as null.
 */
const typedServices = () =>
  store().alternateOnboardingData.invoiceServices.map(({displayName, price}) => ({
    name: displayName,
    price: parseAmount(price) ?? null,
  }));

async function createTestFile(templateId: string, workspaceId?: string) {
  const creation = {templateId, workspaceId, isOnboarding: true, services: typedServices()};
  const onboardingSmartFile = await FlowController.createFlowInWorkspaceFromTemplate(creation);
  // Runs only after a successful creation, so a failure leaves the previous file in the store.
  store().setAlternateOnboardingData({onboardingSmartFile});
  return onboardingSmartFile;
}

/** Without `workspaceId`, the file gets a new project. */
export async function ensureTestFile(workspaceId?: string) {
  const {onboardingSmartFile: known} = store().alternateOnboardingData;
  // The store may still hold a file that is no longer valid; such a file is replaced. While a
  // valid one exists, `workspaceId` has no effect.
  const isThere = known && FlowController.isFlowValid(known.id);
  const {id} = isThere ? known : await createTestFile(await getTemplateId(), workspaceId);
  // Also runs for a known file, so an id that could not be saved the first time is saved by the
  // next call.
  await setSetupGuideUiPersistenceData(SetupGuideDataKeys.SETUP_GUIDE_TEST_FILE_ID, id);
  return id;
}

/** Resolves with false if this fails, but rejects if the template can't be loaded. */
export async function updateInvoiceServices() {
  LoadingViewController.showLoading();
  try {
    const templateId = await getTemplateId();
    return await tryAndLog('The services of the test file', async () => {
      // Must succeed before the creation, so that no file is made from a template with the old
      // services.
      await FlowService.updateFlowOnboardingTemplate(userId(), templateId, typedServices());
      await createTestFile(templateId);
    });
  } finally {
    // Not awaited: the caller gets the result at once, and the overlay goes 300 ms later, after a
    // rejection too.
    void wait(MS_UNTIL_COVER_GOES).then(LoadingViewController.dismissLoading);
  }
}

/**
 * Callers can't choose the webview action, because openOnboardingTemplateFile sets it itself.
 */
export type Opening = Omit<Parameters<typeof openTemplate>[0], 'webviewAction'>;

/** Opens the test file if `isOnboarding` is set, else a new file from a template of the gallery. */
export const openOnboardingTemplateFile = (opening: Opening) =>
  openTemplate({...opening, webviewAction: FlowBuilderCommands.goToFlowPreview});
