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
  /** Shown in place of the file's own screen. */
  screenName?: RouteName;
  /** Of the project that a new file brings. */
  eventName?: string;
  isOnboarding?: boolean;
  /** Goes on from the test invoice of a sign-up, in place of closing it. */
  onOnboardingDone?(componentId: string): void;
}

interface FileRequest {
  workspaceId?: string;
  /** False when the file is chosen for a letter that is being written. */
  isOpeningStandaloneFile?: boolean;
  extraParams?: ExtraParams;
}

/** What the screen of a file is given. */
export interface FileScreenData extends FileRequest {
  fileType: FileType;
  /** Absent for a file that `getEntity` is to create. */
  id?: string;
  isModal: boolean;
  type: 'blank' | 'recent' | 'template' | 'draft';
  /** To be put back when something else has taken their place. */
  leftButtons?: ButtonOptions[];
  /** Loads the file, or creates it. Called once, when the screen shows. */
  getEntity(): Promise<{fileId: string; workspaceId?: string; created?: boolean}>;
}

interface NewFileRequest extends FileRequest {
  /** Of the screen onto which the file is pushed. */
  componentId: string;
  fileType: FileType;
  /** The file starts as a copy of one of these. */
  template?: {id: string};
  recentFile?: {id: string};
  /** A new project is made without asking. */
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

/** Opens a file on a stack, or in a modal of its own. One of another business shows in the hosted page. */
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

/** Asks for the project when none is known, and shows the screen at once: it creates the file. */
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
        if (isOpen) NavigationAdapter.pop(chooserId); // the way back would ask again, and a tap there make a second file
      },
    },
    'What project is this for?',
    componentId,
  );
}
