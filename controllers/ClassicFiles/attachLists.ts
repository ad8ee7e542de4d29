import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {pushOrShow} from '@/navigation/pushOrShow';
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
export function pushAttachFile(fileType: FileType, data: AttachListData, componentId?: string) {
  const {title, screens} = FILE_KINDS[fileType];
  const component = listScreen(
    routeOf(fileType, 'AttachList'),
    `${componentId ? 'Attach' : 'Select'} ${title}`,
    leaveButton(Boolean(componentId), screens.ATTACH_LIST),
    {...data, isModal: !componentId},
  );
  return pushOrShow(componentId, component);
}

/** The whole of one of its lists. */
export function pushAttachExpendedFileList(fileType: FileType, componentId: string, title: string, data: object) {
  const {_BACK} = FILE_KINDS[fileType].screens.ATTACH_LIST_EXPENDED;
  const leave = leaveButton(true, {_BACK, _CLOSE: _BACK});
  const component = listScreen(routeOf(fileType, 'AttachExpendedList'), title, leave, data);
  return NavigationAdapter.push(componentId, {component});
}
