/*
 * Handles messages about new inquiries by choosing when the inquiry is loaded. In the foreground
 * it is loaded before the banner; otherwise its project is opened from the message's data and
 * loaded afterwards. Either way `present` decides between banner and direct opening, and a rating
 * trigger follows the opening.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {textOf} from '@/controllers/Notifications/notificationData';
import {showWorkspaceWithJsonData} from '@/controllers/Projects/openProject';
import {RateAppController} from '@/controllers/RateApp/RateAppController';
import {AppEventBus} from '@/core/AppEventBus';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {Push} from './parsePush';
import {present} from './present';

const RATING_AFTER_MS = 2000;

async function fetchInquiry({data}: Push) {
  await WorkspaceController.getWorkspace(textOf(data, 'workspace_id'));
  await PipelineStagesController.updatePipelineStages();
}

async function open(push: Push, isFetched: boolean) {
  await showWorkspaceWithJsonData(push.data, isFetched ? 'inAppPushClick' : 'push', {isNewInquiry: true});
  // Skipped if the load has already happened before the banner.
  if (!isFetched) await tryAndLog('Fetching a new inquiry', () => fetchInquiry(push));
  setTimeout(() => void RateAppController.onTriggerInitiated(ERateAppTriggers.NewInquiry), RATING_AFTER_MS);
}

/** Loads a new inquiry before the banner is shown, so that its project opens at once and is already in the pipeline. */
export async function presentInquiry(push: Push) {
  const companyId = textOf(push.data, 'company_id');
  const isOfThisCompany = !companyId || companyId === CompanyController.getConnectedCompanyId();
  // An opened message must not wait for a load. One of another company can't be loaded before the
  // switch, so it is fetched in `open`, after `openInCompany` has switched.
  const isFetchedFirst = !push.isOpened && isOfThisCompany;
  if (isFetchedFirst) {
    // Awaited, so the banner appears only after the project and the stages have been loaded.
    await fetchInquiry(push);
    void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);
  }
  present(push, {open: () => open(push, isFetchedFirst), isOfProject: true});
}
