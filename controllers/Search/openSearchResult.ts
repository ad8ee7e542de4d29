import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {showFile} from '@/controllers/ClassicFiles/showFile';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {openClientWorkspace} from '@/controllers/ClientWorkspace/ClientWorkspaceOpeners';
import {openUserModalWithPresetUserEdited} from '@/controllers/Contacts/userSheets';
import {WorkspaceViewController} from '@/controllers/Projects/WorkspaceViewController';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {Log} from '@/core/Log';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';

/** A search result. Which fields are set depends on its type. */
export interface SearchResult {
  type: string;
  workspaceId?: string;
  eventId?: string;
  workspaceFileId?: string;
  flowId?: string;
  contactId?: string;
  orig?: {systemUserType?: string; phoneNumber?: string};
}

const {PROJECT, FILE, FLOW, CONTACT} = SEARCH.SEARCH_RESULTS.TYPES;

/** `page` is the name of the search screen in the analytics. */
export async function openSearchResult(result: SearchResult, page: string) {
  switch (result.type) {
    case PROJECT:
      return openProject(result, page);
    case FILE:
      return showFile(result.workspaceFileId ?? '');
    case FLOW:
      return showFlow({flowId: result.flowId ?? '', workspaceId: result.workspaceId, isOpeningStandaloneFile: true});
    case CONTACT:
      return openContact(result, page);
  }
}

/** If the result has only an event's id, the project is looked up once, and its id is kept in the result. */
async function openProject(result: SearchResult, page: string) {
  try {
    result.workspaceId ??= (await WorkspaceController.getWorkspaceByEventId(result.eventId ?? ''))?.id;
    if (result.workspaceId) await WorkspaceViewController.showWorkspaceWithJsonData(result, page);
  } catch (error) {
    Log.error('The project of an event was not found', error);
  }
}

function openContact({contactId = '', orig = {}}: SearchResult, page: string) {
  if (ClientWorkspaceController.getIsClientWorkspaceEnabled()) return openClientWorkspace(contactId, page);
  return openUserModalWithPresetUserEdited(orig, SEARCH.ANALYTICS_PATH);
}
