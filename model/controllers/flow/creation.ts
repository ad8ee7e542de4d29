/*
 * Creates smart files from a template or from blank, in a given project or in one that the server
 * makes. Both exported functions go through `create`, which sends the request, loads the full
 * record into the store and returns a view of it. Screens that show projects are told to refresh
 * without being waited for.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {NEW_INQUIRY_DEFAULT_TIMEZONE} from '@/constants/AppConstants/NEW_INQUIRY_DEFAULT_TIMEZONE';
import {SetupGuideDataKeys} from '@/constants/SetupGuideDataKeys';
import {AppEventBus} from '@/core/AppEventBus';
import {tryAndLog} from '@/core/tryAndLog';
import {IS_IPHONE} from '@/platform/device';
import {connectedCompany} from '../company/connectedCompany';
import {features} from '../features';
import {getWorkspace} from '../workspace/fetching';
import {refreshOpenProject} from './changes';
import {type Creation, createFlowOnce} from './createFlowOnce';
import {refreshFlow} from './fetching';
import {type FlowView, generateAndStoreFlowEnt, getFlowWithId} from './lookup';

type FromTemplate = Pick<Creation, 'workspaceId' | 'services'> & {
  templateId: string;
  isOnboarding?: boolean;
  title?: string;
};

const DRAFT = 'Draft';

/** Without a project, the server creates one for the file, with these details. */
function getFlowCreationExtraMetadata(eventName: string, workspaceId?: string) {
  const flow_source = IS_IPHONE ? 'manual_ios_app' : 'manual_android_app';
  if (workspaceId) return {flow_source};
  const company = connectedCompany();
  // The fallback also replaces an empty time zone, and only the fallback is put in lower case.
  return {
    flow_source,
    event: {
      event_name: eventName,
      event_type: company?.type,
      event_source: `onboarding_${IS_IPHONE ? 'ios' : 'android'}_app`,
      timezone: company?.defaultTimezone || NEW_INQUIRY_DEFAULT_TIMEZONE.toLowerCase(),
    },
  };
}

/** If the full record can't be loaded, uses the response to the creation instead. */
async function createFlowWrapper(creation: Creation, eventName: string) {
  const created = await createFlowOnce(creation, eventName);
  // `refreshFlow` resolves with null instead of rejecting, so a failed load doesn't make the
  // creation fail. Either way the record ends up in the store, which `create` relies on.
  const record = (await refreshFlow({flowId: created._id, extended: true})) ?? generateAndStoreFlowEnt(created);
  void refreshOpenProject();
  if (!creation.workspaceId) void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED); // the server has made a project, too
  return record;
}

async function create(creation: Creation, eventName: string) {
  const params = getFlowCreationExtraMetadata(eventName, creation.workspaceId);
  // The name goes both to the server and to `createFlowOnce`, which searches for the new project
  // by it if the response is lost. The two must stay the same.
  const {id} = await createFlowWrapper({...creation, params}, eventName);
  return getFlowWithId(id, true) as FlowView;
}

export async function createFlowInWorkspaceFromTemplate({isOnboarding, title, ...creation}: FromTemplate) {
  // An empty title also becomes the draft name, and onboarding ignores the title.
  const flow = await create(creation, isOnboarding ? 'Test project' : title || DRAFT);
  if (isOnboarding) {
    await features.setupGuide.setSetupGuideUiPersistenceData(SetupGuideDataKeys.TEST_PROJECT_ID, flow.workspaceId);
  }
  return flow;
}

export async function createFlowInWorkspaceFromBlank(workspaceId?: string, title = DRAFT) {
  // Without a template or project, the key in `createFlowOnce` is `flow [null,"Draft",null]`, so
  // the title is all that tells such creations apart.
  const flow = await create({workspaceId}, title);
  await tryAndLog('The project of a new smart file', () => getWorkspace(flow.workspaceId ?? ''));
  return flow;
}
