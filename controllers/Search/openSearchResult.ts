import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {openDeepLink} from '@/controllers/App/openDeepLink';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {openClientWorkspace} from '@/controllers/ClientWorkspace/ClientWorkspaceOpeners';
import {WorkspaceViewController} from '@/controllers/Projects/WorkspaceViewController';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {formatPhoneNumber} from '@/core/common/phoneNumber';
import {Log} from '@/core/Log';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** What a search finds. The type tells which fields it has. */
export interface SearchResult {
  type: string;
  workspaceId?: string;
  eventId?: string;
  workspaceFileId?: string;
  flowId?: string;
  contactId?: string;
  /** The contact's record. */
  orig?: {systemUserType?: string; phoneNumber?: string};
}

const {PROJECT, FILE, FLOW, CONTACT} = SEARCH.SEARCH_RESULTS.TYPES;

/** `page` is the search from which the result is opened. */
export async function openSearchResult(result: SearchResult, page: string) {
  switch (result.type) {
    case PROJECT:
      return openProject(result, page);
    case FILE:
      return openDeepLink({workspaceFile: result.workspaceFileId});
    case FLOW:
      return showFlow({flowId: result.flowId, workspaceId: result.workspaceId, isOpeningStandaloneFile: true});
    case CONTACT:
      return openContact(result, page);
  }
}

/** A project that is found by its occasion alone is looked up once. */
async function openProject(result: SearchResult, page: string) {
  try {
    result.workspaceId ??= (await WorkspaceController.getWorkspaceByEventId(result.eventId ?? ''))?.id;
    if (result.workspaceId) await WorkspaceViewController.instance.showWorkspaceWithJsonData(result, page);
  } catch (error) {
    Log.error('The project of an event was not found', error);
  }
}

function openContact({contactId = '', orig = {}}: SearchResult, page: string) {
  if (ClientWorkspaceController.getIsClientWorkspaceEnabled()) return openClientWorkspace(contactId, page);
  const presetUser = {
    ...orig,
    isClient: () => orig.systemUserType === 'client',
    getPhoneNumber: () => formatPhoneNumber(orig.phoneNumber),
  };
  return ActionSheetPresenter.showActionSheetModal(
    {screen: PrivateRoutes.UserActionSheet},
    {appPath: SEARCH.ANALYTICS_PATH, removeVisible: false, viewCreativeProfileHidden: true, presetUser},
  );
}
