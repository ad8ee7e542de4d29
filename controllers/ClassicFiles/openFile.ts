import {WebViewScreens} from '@/bridge/WebViewScreens';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {pushAttachToWorkspace} from '@/controllers/Projects/attachProject';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {pushOrShow} from '@/navigation/pushOrShow';
import type {RouteName, ScreenLayout} from '@/navigation/ScreenProps';
import type {ButtonOptions} from '@/platform/navigation/types';
import {createFile, noteOpened} from './createFile';
import {FILE_KINDS, type FileType, routeOf} from './fileKinds';
import {fileTopBar, type ShownFile} from './fileTopBar';
import {refreshWorkspaceFile} from './storedFiles';

interface ExtraParams {
  /** The route of another screen that opens instead of the file's own one. */
  screenName?: RouteName;
  /** The name of the project that is created together with a new file. */
  eventName?: string;
  isOnboarding?: boolean;
  /** During the sign-up, this opens the next step after the test invoice. Without it, the invoice closes. */
  onOnboardingDone?(componentId: string): void;
}

interface FileRequest {
  workspaceId?: string;
  /** False if the member is choosing a file to attach to an email. */
  isOpeningStandaloneFile?: boolean;
  extraParams?: ExtraParams;
}

export interface FileScreenData extends FileRequest {
  fileType: FileType;
  /** Missing if `getEntity` creates the file. */
  id?: string;
  isModal: boolean;
  type: 'blank' | 'recent' | 'template' | 'draft';
  /** The usual buttons. The screen restores them after it has shown others in their place. */
  leftButtons?: ButtonOptions[];
  /** Called once, after the screen has opened. */
  getEntity(): Promise<{fileId: string; workspaceId?: string; created?: boolean}>;
}

interface NewFileRequest extends FileRequest {
  componentId: string;
  fileType: FileType;
  /** The new file is a copy of this template or recent file. */
  template?: {id: string};
  recentFile?: {id: string};
  /** Creates a new project for the file, without asking the member to choose one. */
  skipChooser?: boolean;
}

function showFileScreen(
  fileType: FileType,
  file: ShownFile,
  data: Omit<FileScreenData, 'fileType' | 'isModal' | 'leftButtons'>,
  componentId?: string,
) {
  const isModal = !componentId;
  const topBar = fileTopBar(fileType, file, isModal);
  const component = {
    name: data.extraParams?.screenName ?? routeOf(fileType, 'Interact'),
    passProps: {data: {...data, fileType, isModal, leftButtons: topBar.leftButtons}},
    options: {
      modalPresentationStyle: 'fullScreen',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      statusBar: FILE_KINDS[fileType].isPayable ? DESIGN.STATUS_BAR._DARK : DESIGN.STATUS_BAR._LIGHT,
      topBar,
    },
  } as ScreenLayout;
  return pushOrShow(componentId, component);
}

/** The web page shows a file that belongs to another company. */
export async function openExistingFile(file: NonRealmWorkspaceFile, request: FileRequest = {}, componentId?: string) {
  if (!file.isOwnerMode()) return WebViewScreens.showFileInWebView(file.id);
  const {workspaceId = file.workspaceId} = request;
  const getEntity = async () => {
    await refreshWorkspaceFile(file.id);
    noteOpened(file.id);
    return {workspaceId, fileId: file.id};
  };
  const data = {...request, workspaceId, id: file.id, type: 'draft' as const, getEntity};
  return showFileScreen(file.type as FileType, file, data, componentId);
}

function startOf({template, recentFile}: Pick<NewFileRequest, 'template' | 'recentFile'>): FileScreenData['type'] {
  if (template) return 'template';
  return recentFile ? 'recent' : 'blank';
}

/** Opens the screen of a new file, which then creates the file. Without a project, first lets the member choose one. */
export async function openNewFile({componentId, skipChooser, ...request}: NewFileRequest) {
  const open = (workspaceId?: string, projectName?: string) => {
    const {fileType, template, recentFile, ...rest} = request;
    const name = projectName ?? request.extraParams?.eventName ?? 'Draft';
    const source = {templateId: template?.id, baseFileId: recentFile?.id};
    const data = {
      ...rest,
      workspaceId,
      type: startOf(request),
      getEntity: () => createFile({fileType, workspaceId, name, ...source}),
    };
    return showFileScreen(fileType, {title: `${name} ${FILE_KINDS[fileType].name}`}, data, componentId);
  };

  const {workspaceId, fileType} = request;
  if (workspaceId) return open(workspaceId, WorkspaceController.getWorkspaceById(workspaceId)?.eventName ?? undefined);
  if (skipChooser) return open();
  await pushAttachToWorkspace(
    {
      type: fileType,
      async onWorkspaceChosenCallback(project, id, chooserId) {
        const isOpen = await open(id ?? undefined, project?.eventName ?? undefined);
        // Otherwise "back" would return to this list, where a tap creates a second file.
        if (isOpen) NavigationAdapter.pop(chooserId);
      },
    },
    'What project is this for?',
    componentId,
  );
}
