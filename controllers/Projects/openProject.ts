import {Colors} from '@/constants/Colors';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {IS_ANDROID} from '@/platform/device';
import {type ProjectRecord, projectRecord} from './projectRecord';
import {projectScreen} from './projectScreen';

interface OpenOptions {
  /** The page to open on: a value of `SHOW_WORKSPACE.OPENED_ON`. */
  selectedView?: string;
  isNewInquiry?: boolean;
  contactId?: string;
}

interface ShowProject extends OpenOptions {
  workspace: ProjectRecord;
  /** The id of the screen onto which the project is pushed. */
  componentId?: string;
  user?: {name: string};
  appPath?: string;
  /** The screen shows this record itself, not the model's record with the same id. */
  isDirect?: boolean;
  /** A value of `NavigationAdapter.ORDER`; without one the project opens as a modal. */
  order?: string;
}

const {_MODAL} = NavigationAdapter.ORDER;

export async function showWorkspaceModal({componentId, workspace, order = _MODAL, ...request}: ShowProject) {
  const {user, appPath, selectedView, isDirect, isNewInquiry, contactId} = request;
  const record = workspace as NonRealmWorkspace;
  const isModal = order === _MODAL;
  const component = projectScreen(workspace.id, {
    ...WorkspaceController.getWorkspaceModalData(record, {isMinified: !!user, appPath, selectedView, isDirect}),
    backgroundColor: IS_ANDROID ? Colors.BLACK._ONE : Colors.BLUE._NAVY,
    isNewInquiry,
    contactId,
  });
  if (isModal) await NavigationAdapter.showModal({stack: {children: [{component}]}});
  else await NavigationAdapter.push(componentId ?? '', {component});
}

/** `isRecord`: the JSON is a project's record itself, such as a row of the pipeline. */
export function showWorkspaceWithJsonData(
  json: object,
  appPath: string,
  {isRecord, ...options}: OpenOptions & {isRecord?: boolean} = {},
) {
  const {full_name} = json as {full_name?: string};
  return showWorkspaceModal({
    ...options,
    workspace: isRecord ? (json as ProjectRecord) : projectRecord(json),
    user: full_name ? {name: full_name} : undefined,
    appPath,
    isDirect: true,
  });
}

/** Rejects if the project can't be loaded. Then nothing opens. */
export async function showWorkspaceWithJustId(workspaceId: string, isNewInquiry?: boolean) {
  const workspace = await WorkspaceController.getWorkspace(workspaceId);
  await showWorkspaceModal({workspace, appPath: 'deepLink', isNewInquiry});
}
