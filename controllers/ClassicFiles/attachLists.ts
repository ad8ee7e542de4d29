import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {pushOrShow} from '@/navigation/pushOrShow';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ScreenLayout} from '@/navigation/ScreenProps';
import {FILE_KINDS, type FileType, routeOf} from './fileKinds';

export interface AttachListData {
  workspaceId?: string | null;
  /** False if the member is choosing a file to attach to an email. */
  isOpeningStandaloneFile?: boolean;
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

export function pushAttachFile(fileType: FileType, data: AttachListData, componentId?: string) {
  const {title, screens} = FILE_KINDS[fileType];
  const component = listScreen(
    routeOf(fileType, 'AttachList'),
    `${componentId ? 'Attach' : 'Select'} ${title}`,
    leaveButton(Boolean(componentId), screens.ATTACH_LIST),
    {...data, fileType},
  );
  return pushOrShow(componentId, component);
}

export function pushAttachExpendedFileList(
  fileType: FileType | 'flow',
  componentId: string,
  title: string,
  data: object,
) {
  const isFlow = fileType === 'flow';
  const {_BACK} = (isFlow ? Screens.WORKSPACE_FILE.FLOW : FILE_KINDS[fileType].screens).ATTACH_LIST_EXPENDED;
  const leave = leaveButton(true, {_BACK, _CLOSE: _BACK});
  const name = isFlow ? PrivateRoutes.FlowAttachExpendedList : routeOf(fileType, 'AttachExpendedList');
  const component = listScreen(name, title, leave, data);
  return NavigationAdapter.push(componentId, {component});
}
