/*
 * Holds the logic of the attach screen: which kinds are blocked, and which screen or picker a tap
 * opens. A tap passes the block check first, then is tracked, and then goes to the file lists or
 * to the photo picker. The photo picker also receives a callback that opens the company library.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Screens} from '@/constants/Screens';
import {pushAttachFile} from '@/controllers/ClassicFiles/attachLists';
import {isFileType} from '@/controllers/ClassicFiles/fileKinds';
import {openAttachPhotoScreen} from '@/controllers/Emails/attachDevicePhotos';
import type {AttachData} from '@/controllers/Emails/ComposerViewController';
import {openCompanyLibrary} from '@/controllers/Library/CompanyLibraryOpeners';
import {openAttachList} from '@/controllers/SmartFiles/openAttachList';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {showAlert} from '@/platform/dialogs';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';

export interface AttachableKind {
  key: string;
  text: string;
  iconSvg: string;
  isNew?: boolean;
  /** True for smart files and classic files. An email can only have one of them. */
  isQNFile?: boolean;
  testID?: string;
}

const PAGE = 'attach_files';
const ANALYTICS = {
  mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
  eventName: 'attach files',
  pageName: 'Attach Files Screen View',
  props: {page: PAGE},
};

/**
 * The properties are spread after the page, so a "page" key among them would replace the default
 * one.
 */
const trackTap = (action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {page: PAGE, ...properties});

export function useAttachFilesViewController({componentId, data}: {componentId: string; data: AttachData}) {
  const {workspaceId, isOpeningStandaloneFile, attachmentList = [], companyLibrary} = data;
  // An entry counts as a file if it has a "value" property, whatever that holds. A list with only
  // entries that lack it gives false, as does a missing list, which defaults to an empty one.
  const hasFile = attachmentList.some(entry => 'value' in entry);
  const isBlocked = ({isQNFile}: AttachableKind) => !!isQNFile && hasFile;

  // The callbacks name dismiss before it is assigned. That works because they read it when they
  // are called, after the hook has returned; passing dismiss directly would throw here.
  const [dismiss] = useNavigationScreen(
    componentId,
    ANALYTICS,
    () => dismiss(),
    buttonId => buttonId === Screens.COMPOSER.FILES._CLOSE && dismiss(),
  );

  const openLibrary = () =>
    void openCompanyLibrary({
      screen: PrivateRoutes.AttachFromLibraryScreenView,
      passProps: {
        attachmentList,
        // Adds this screen's componentId to the files that the library hands back.
        onPressLibraryMainAction: (files: Parameters<typeof companyLibrary.onPressLibraryMainAction>[0]) =>
          companyLibrary.onPressLibraryMainAction(files, componentId),
      },
    });

  return {
    isBlocked,
    // The block check must stay first, so that a blocked tap is neither tracked nor opens
    // anything. File kinds and the flow key share one branch; any other key ends in the photo
    // picker.
    onPress(kind: AttachableKind) {
      if (isBlocked(kind)) return showAlert('Sorry, you can only attach one Quillnest file.');
      const {key} = kind;
      if (key === WORKSPACE_FILES._FLOW || isFileType(key)) {
        trackTap('add_file', {file_type: key});
        const list = {workspaceId, isOpeningStandaloneFile};
        return void (isFileType(key) ? pushAttachFile(key, list, componentId) : openAttachList(componentId, list));
      }
      trackTap('select attach files images');
      void openAttachPhotoScreen({componentId, workspaceId, isOpeningStandaloneFile}, openLibrary, PAGE);
    },
  };
}
