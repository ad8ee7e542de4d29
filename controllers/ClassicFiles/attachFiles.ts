import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {Colors} from '@/constants/Colors';
import {ComposerViewController} from '@/controllers/Composer/ComposerViewController';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import type {ScreenLayout} from '@/navigation/ScreenProps';
import {FILE_KINDS, type FileType, routeOf} from './fileKinds';

interface AttachListData {
  workspaceId?: string;
  /** False when the file is chosen for a letter that is being written. */
  isOpeningStandaloneFile: boolean;
}

const listScreen = (name: string, title: string, leave: ReturnType<typeof leaveButton>, data: object) =>
  ({
    name,
    passProps: {data},
    options: {
      modalPresentationStyle: 'pageSheet',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {
        visible: true,
        elevation: 1,
        noBorder: false,
        drawBehind: false,
        title: {text: title, ...DESIGN._TITLE},
        leftButtons: [{...leave, testID: 'e2e_rules'}],
      },
    },
  }) as ScreenLayout;

/** What a file of a kind may start from: nothing, drafts, recent files, templates. */
export async function pushAttachFile(fileType: FileType, data: AttachListData, componentId?: string) {
  const {title, screens} = FILE_KINDS[fileType];
  const component = listScreen(
    routeOf(fileType, 'AttachList'),
    `${componentId ? 'Attach' : 'Select'} ${title}`,
    leaveButton(Boolean(componentId), screens.ATTACH_LIST),
    {...data, isModal: !componentId},
  );
  if (componentId) await NavigationAdapter.push(componentId, {component});
  else await NavigationAdapter.showModal({stack: {children: [{component}]}});
}

/** The whole of one of its lists. */
export function pushAttachExpendedFileList(fileType: FileType, componentId: string, title: string, data: object) {
  const {_BACK} = FILE_KINDS[fileType].screens.ATTACH_LIST_EXPENDED;
  const leave = leaveButton(true, {_BACK, _CLOSE: _BACK});
  const component = listScreen(routeOf(fileType, 'AttachExpendedList'), title, leave, data);
  return NavigationAdapter.push(componentId, {component});
}

interface FileLetter {
  componentId: string;
  workspaceId: string;
  /** How the file was opened. */
  type: string;
  isOpeningStandaloneFile?: boolean;
}

/** Writes the letter with which a file goes to the client, in the words of last time. */
export const pushFileToMessageComposerScreen = (
  file: NonRealmWorkspaceFile,
  {componentId, workspaceId, type, isOpeningStandaloneFile}: FileLetter,
) =>
  ComposerViewController.pushMessageComposerScreen(componentId, {
    isOpeningStandaloneFile,
    type,
    workspaceId,
    qnFileWrapper: {fileId: file.id, type: file.type},
    getEmailTemplate: () => file.lastSentEmail,
    decisionType: IM_INTERESTED,
  });
