import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {openRegistrationInvoiceRecap} from '@/controllers/ClassicFiles/openRegistrationInvoiceRecap';
import {openCompanyBrandScreen} from '@/controllers/Company/openCompanyBrandScreen';
import {showAddBankDetails} from '@/controllers/Finance/showAddBankDetails';
import {openEditProfileScreen} from '@/controllers/Profile/openEditProfileScreen';
import {openCreateEventModal} from '@/controllers/Projects/createProjectScreen';
import {showWorkspaceModal} from '@/controllers/Projects/openProject';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {SetupGuideController} from './SetupGuideController';
import {SetupGuideViewController} from './SetupGuideViewController';

const {TASK} = SETUP_GUIDE;
const SAMPLE_PROJECT = 'Example Project with Quillnest';
const OPENING_MS = 2000;

/** Some steps are done once the member has seen what they open. */
async function checkOnceSeen(step: string) {
  await wait(OPENING_MS);
  SetupGuideController.setItemChecked(step);
}

function findProject() {
  const projects = NonRealmWorkspaceManager.instance;
  const [sample] = projects.getFilteredEntities(({eventName}) => eventName === SAMPLE_PROJECT);
  return sample ?? projects.getAllEntities('createdAt')[0];
}

const actions: Record<string, (componentId: string) => unknown> = {
  [TASK._PERSONALIZE_ACCOUNT]() {
    void openEditProfileScreen();
    return checkOnceSeen(TASK._PERSONALIZE_ACCOUNT);
  },
  [TASK._VISIT_DESKTOP]: SetupGuideViewController.openPoster,
  [TASK._CHECK_PROJECT]() {
    const workspace = findProject();
    if (!workspace) return openCreateEventModal('setup_guide');
    void showWorkspaceModal({workspace});
    return checkOnceSeen(TASK._CHECK_PROJECT);
  },
  [TASK._BRAND_ELEMENTS]() {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'add_brand', {page: 'setup guide'});
    return openCompanyBrandScreen();
  },
  [TASK._CONNECT_BANK]: () => showAddBankDetails('setup_guide'),
  [TASK._SEND_INVOICE]: openRegistrationInvoiceRecap,
};

/** Leads to where a step of the guide is taken. `componentId` is the guide's own, onto whose stack screens are pushed. */
export const onTypePress = (step: string, componentId: string) => actions[step]?.(componentId);
