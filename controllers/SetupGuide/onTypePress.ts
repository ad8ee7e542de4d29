/*
 * Runs the step of the setup guide that the member has pressed. A table maps the key of the step
 * to the function that opens its screen, and a key without an entry does nothing. The steps for
 * the profile and for the project are checked off here after a pause, while the other entries only
 * hand over to their controllers. The project step first has to find a project, and shows a notice
 * if that fails.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {PIPELINE} from '@/constants/AppConstants/PIPELINE';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {openWithFailureNotice} from '@/controllers/App/openWithFailureNotice';
import {openRegistrationInvoiceRecap} from '@/controllers/ClassicFiles/openRegistrationInvoiceRecap';
import {openCompanyBrandScreen} from '@/controllers/Company/openCompanyBrandScreen';
import {showAddBankDetails} from '@/controllers/Finance/showAddBankDetails';
import {openEditProfileScreen} from '@/controllers/Profile/openEditProfileScreen';
import {openCreateEventModal} from '@/controllers/Projects/createProjectScreen';
import {showWorkspaceModal} from '@/controllers/Projects/openProject';
import {PipelineProjectsController} from '@/controllers/Projects/PipelineProjectsController';
import type {ProjectRecord} from '@/controllers/Projects/projectRecord';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {SetupGuideController} from './SetupGuideController';
import {SetupGuideViewController} from './SetupGuideViewController';

const {TASK} = SETUP_GUIDE;
const {_KEY: ACTIVE} = PIPELINE.ACTIVE_PROJECTS;
const SAMPLE_PROJECT = 'Example Project with Quillnest';
const OPENING_MS = 2000;

/** For steps that are completed as soon as the member has seen the screen that they open. */
async function checkOnceSeen(step: string) {
  // The screen is opened without being awaited, so this pause runs from the moment of opening and
  // the step isn't checked off before the member sees the screen.
  await wait(OPENING_MS);
  SetupGuideController.setItemChecked(step);
}

/** The model has only the projects that were opened before, so the list of active projects is searched, too. */
async function findProject(): Promise<ProjectRecord | undefined> {
  // These functions are called without their controller, so they must not depend on `this`.
  const {fetchIfNeeded, getProjectsByStageId, didLoadAllStage} = PipelineProjectsController;
  await fetchIfNeeded(ACTIVE);
  const held = NonRealmWorkspaceManager.instance;
  // The list still contains deleted projects until it is loaded again.
  const listed = getProjectsByStageId(ACTIVE).filter(({id}) => !held.getById(id)?.isEntityDeleted);
  // Projects of the model come first, in the order of their creation, so a listed one is the
  // fallback. A project may occur in both parts, which doesn't matter because a single one is
  // picked.
  const projects = [...held.getAllEntities('createdAt'), ...listed];
  // An empty result means "no projects" only after the stage has loaded. Otherwise the error leads
  // to the notice of `openWithFailureNotice`, and a member who has projects isn't offered the form
  // for a first one.
  if (!projects.length && !didLoadAllStage(ACTIVE)) throw new Error('The projects did not load');
  return projects.find(({eventName}) => eventName === SAMPLE_PROJECT) ?? projects[0];
}

async function openProject() {
  const workspace = await findProject();
  // Returns without checking the step off, so it stays open until a later press finds a project.
  if (!workspace) return openCreateEventModal('setup_guide');
  void showWorkspaceModal({workspace, isDirect: true});
  return checkOnceSeen(TASK._CHECK_PROJECT);
}

/**
 * Functions that are listed directly, without a wrapper, receive the component id as their first
 * argument.
 */
const actions: Record<string, (componentId: string) => unknown> = {
  [TASK._PERSONALIZE_ACCOUNT]() {
    void openEditProfileScreen();
    return checkOnceSeen(TASK._PERSONALIZE_ACCOUNT);
  },
  [TASK._VISIT_DESKTOP]: SetupGuideViewController.openPoster,
  [TASK._CHECK_PROJECT]: () => openWithFailureNotice(openProject),
  [TASK._BRAND_ELEMENTS]() {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'add_brand', {page: 'setup guide'});
    return openCompanyBrandScreen();
  },
  [TASK._CONNECT_BANK]: () => showAddBankDetails('setup_guide'),
  [TASK._SEND_INVOICE]: openRegistrationInvoiceRecap,
};

/** `componentId` is the guide's own screen, onto which others are pushed. */
export const onTypePress = (step: string, componentId: string) => actions[step]?.(componentId);
